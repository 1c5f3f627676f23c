/*
 * Shows a question that is answered by typing, with its head above a text area. The text comes
 * from `value`, and what the text area reports goes to `onChange` unaltered, so the owner has to
 * keep it.
 */
import { TextArea } from '../forms/TextArea/TextArea';
import { View } from '../primitivesIndex';
import { QuestionHead, type QuestionProps } from './QuestionHead';
import { questionBoxLooks } from './textBoxLooks';

interface Props extends QuestionProps {
  value?: string;
  /** Draws a line under it. */
  hasNext: boolean;
  onChange: (text: string) => void;
}

export function TextQuestion({ value, hasNext, onChange, ...question }: Props) {
  const { data, index, displayForm, mStyles } = question;
  // A missing limit, null or 0 gives 100.
  const maxLength = data.questionExt?.maxLength || 100;
  return (
    <>
      <View
        style={[{ marginTop: index === 0 ? 0 : 16 }, displayForm === 'page' && mStyles.pageSelectorViewStyle]}
      >
        <QuestionHead {...question} />
        <TextArea
          showIcon={false}
          {...{ value, maxLength }}
          styles={questionBoxLooks(maxLength)}
          onGetText={onChange}
        />
      </View>
      {displayForm === 'page' && hasNext && <View style={mStyles.borderStyle} />}
    </>
  );
}
