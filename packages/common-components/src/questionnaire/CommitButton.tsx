/*
 * Derives the button's look and label from the questions and answers, and draws nothing for a lone
 * radio that is sent by the press on it. It keeps no state and leaves to `onPress` whether a press
 * counts.
 */
import { entriesOf, isEmpty } from '../common/commonUtils';
import { Text, TouchableOpacity } from '../primitivesIndex';
import { type AnswerSheet, isChoice } from './questions';
import { checkHasAction } from './rules';
import type { SheetState } from './sheetState';
import type { SheetStyles } from './sheetStyles';

interface Props extends Pick<SheetState, 'answerList' | 'goodCheckSelect' | 'buttonEnable'> {
  sheet: AnswerSheet;
  mStyles: SheetStyles;
  onPress: () => void;
}

/** The button that sends the answers. It looks different for a sheet with a single question. */
export function CommitButton(props: Props) {
  const { sheet, answerList, goodCheckSelect, buttonEnable, mStyles, onPress } = props;
  const questions = entriesOf(sheet.questionList);
  // Hidden questions count too, so a radio with a follow-up that isn't visible yet keeps its
  // button.
  const only = questions.length === 1 ? questions[0] : undefined;
  // Flags of [false, true, false] give true; missing flags or only false ones give false.
  const isNext = Boolean(only && goodCheckSelect[only.uniqueKey]?.some(Boolean));

  let box = [mStyles.buttonViewStyle, buttonEnable ? mStyles.buttonEnableStyle : mStyles.buttonDisableStyle];
  let text = mStyles.buttonTextStyle;
  // This replaces the enabled or disabled look. A lone text question is always filled, one with
  // goods only after a choice.
  if (only && !isChoice(only)) {
    const isFilled = isNext || isEmpty(only.aggregation);
    box = [isFilled ? mStyles.buttonViewStyle : mStyles.buttonAggViewStyle];
    if (!isFilled) text = mStyles.buttonAggTextStyle;
  }
  // A choice without an act has been sent by the press on it, so no button is needed.
  const chosen = only && answerList[only.uniqueKey]?.questionOptionIds;
  if (only?.showType === 'radio' && !checkHasAction(entriesOf(only.questionOptionResponse), chosen))
    return null;

  const label = isEmpty(sheet.commitText) ? '提交' : sheet.commitText;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityState={{ disabled: !buttonEnable }}
      style={box}
      onPress={onPress}
    >
      <Text style={text}>{isNext ? '下一步' : label}</Text>
    </TouchableOpacity>
  );
}
