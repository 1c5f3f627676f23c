import { isEmpty } from '../common/commonUtils';
import { Text } from '../primitivesIndex';
import { QuestionGoods } from './QuestionGoods';
import type { Question } from './questions';
import type { SheetStyles } from './sheetStyles';

export type DisplayForm = 'dialog' | 'page';

export interface QuestionProps {
  data: Question;
  /** The question's index in the sheet. */
  index: number;
  displayForm?: DisplayForm;
  /** Whether the sheet shows a title. */
  hasTitle: boolean;
  mStyles: SheetStyles;
}

/** The text of a question, below the goods that it is about. */
export function QuestionHead({ data, index, displayForm, hasTitle, mStyles }: QuestionProps) {
  const { goodsInfo, question, tips } = data;
  const isPage = displayForm === 'page';
  return (
    <>
      <QuestionGoods data={goodsInfo} />
      <Text
        style={[
          mStyles.contentQuestionTextStyle,
          isPage ? mStyles.contentPageQuestionTextStyle : mStyles.contentDialogQuestionTextStyle,
          index === 0 && !hasTitle && !goodsInfo && mStyles.noTitleContentQuestionTextStyle,
        ]}
      >
        {question}
      </Text>
      {!isEmpty(tips) && <Text style={mStyles.contentQuestionTipsTextStyle}>{tips}</Text>}
    </>
  );
}
