/*
 * Draws the card in which the user completes an option that asks for more than a press, chosen by
 * the option's `act`. The shown text is read from `checkInput` and not kept here, so what a field
 * or a callback of the host reports goes through `save` to `saveAnswerText` and has to come back
 * with the next props. Text and range fields are drawn here, while the other acts rely on
 * callbacks of the answer sheet.
 */
import type { ReactNode } from 'react';
import { isEmpty, validTextOnChange } from '../common/commonUtils';
import { Card } from '../forms/Card/Card';
import { TextArea } from '../forms/TextArea/TextArea';
import { Header } from '../layout/Header/Header';
import { Platform } from '../primitivesIndex';
import type { QuestionProps } from './QuestionHead';
import type { AnswerList, AnswerSheet, OptionEntry, Question } from './questions';
import { RangeFields } from './RangeFields';
import type { SheetState } from './sheetState';
import { actBoxLooks } from './textBoxLooks';

export interface ActProps extends Pick<QuestionProps, 'data' | 'displayForm' | 'mStyles'> {
  answerSheet: AnswerSheet;
  /** The chosen option. */
  checkItem: OptionEntry;
  answerList: AnswerList;
  checkInput: SheetState['checkInput'];
  saveAnswerText: (question: Question, option: OptionEntry, text: string) => void;
}

/** The additional input for a chosen option. */
export function OptionExtendView(props: ActProps) {
  const { answerSheet, data, checkItem, displayForm, mStyles, answerList, checkInput, saveAnswerText } =
    props;
  const { act, optionName, optionExt } = checkItem;
  // `||` also replaces 0, so a limit of 0 becomes 50.
  const maxLength = optionExt?.maxLength || 50;
  const placeholder = optionExt?.placeHolder || '请输入';
  const actText = checkInput[data.uniqueKey]?.[checkItem.id]?.actText ?? '';
  // The host may call back without a text, which saves an empty one.
  const save = (text = '') => saveAnswerText(data, checkItem, text);

  function saveTyped(text: string) {
    save(Platform.OS === 'android' ? validTextOnChange({ inputType: 'chinese', text, maxLength }) : text);
  }

  const card = (content: ReactNode, titleStyle = mStyles.formCardTitle) => (
    <Card
      title={optionName}
      showLine={false}
      showTag={false}
      style={mStyles.formCard}
      titleStyle={titleStyle}
    >
      {content}
    </Card>
  );

  if (isEmpty(act)) return null;
  // Text and range come before the dialog check below, so a single choice gets these fields in a
  // dialog too.
  if (act === 'input') {
    return card(
      <TextArea
        value={actText}
        {...{ placeholder, maxLength }}
        showIcon={false}
        styles={actBoxLooks(maxLength)}
        onGetText={saveTyped}
      />,
    );
  }
  if (act === 'range') {
    const label = optionExt?.rangeDesc || '请输入';
    return card(
      <RangeFields
        value={actText}
        {...{ label, placeholder, maxLength }}
        fieldStyle={mStyles.rangeTextInput}
        onChange={save}
      />,
    );
  }
  // In a dialog, the host has performed the act of a single choice at the press.
  if (displayForm !== 'page' && data.showType !== 'checkbox') return null;
  if (act === 'calendar') {
    return card(
      <Header
        title="日期选择"
        arrow
        arrowText={actText || '请选择'}
        style={{ paddingHorizontal: 0 }}
        onPress={() => answerSheet.onItemAction?.(checkItem, answerList, save)}
      />,
    );
  }
  // The `{}` replaces the default title style, which applies only when the argument is undefined,
  // so the title above a host's view has no `formCardTitle`.
  return act === 'camera'
    ? card(answerSheet.actionCamera?.(checkItem, save))
    : card(answerSheet.actionView?.(checkItem, save), {});
}
