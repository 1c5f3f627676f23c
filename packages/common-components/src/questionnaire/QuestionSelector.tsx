/*
 * Lays out a choice question as its head, a grid of options and an extension for each chosen
 * option that has an act. The grid shows `checkValue` and reports a press through `onChange`
 * together with the question, while the extensions follow the ids in `answerList`. Nothing is
 * stored here, so the owner has to update both for the view to stay consistent.
 */
import { entriesOf, isEmpty } from '../common/commonUtils';
import { CheckBox } from '../forms/CheckBox/CheckBox';
import { View } from '../primitivesIndex';
import { type ActProps, OptionExtendView } from './OptionExtendView';
import { QuestionHead, type QuestionProps } from './QuestionHead';
import type { Option, OptionEntry, OptionId, Question } from './questions';
import { checkSelectAction } from './rules';

export interface ChoiceChange {
  /** The pressed option. */
  item: OptionEntry;
  value: OptionId[];
}

interface Props extends QuestionProps, Omit<ActProps, 'checkItem'> {
  checkValue?: readonly OptionId[];
  onChange?: (change: ChoiceChange, question: Question) => void;
}

/**
 * An option without the flag is offered, just like one with 1.
 */
const isOffered = ({ optionExt }: Option) =>
  isEmpty(optionExt?.whetherDisplay) || optionExt!.whetherDisplay === 1;

/** A question with its options, and the additional inputs for the chosen ones. */
export function QuestionSelector(props: Props) {
  const { data, index, displayForm, hasTitle, answerList, checkValue, mStyles, onChange } = props;
  const isPage = displayForm === 'page';
  const options = entriesOf(data.questionOptionResponse);
  const entries: OptionEntry[] = options
    .filter(isOffered)
    .map(option => ({ ...option, label: option.optionName, value: option.id }));
  // These ids are compared strictly with those of the options, so `'1'` would open no extension
  // for option 1.
  const chosen = answerList[data.uniqueKey]?.questionOptionIds;
  // Only a dialog's first question that starts with goods and has no title above loses the margin;
  // on a page the same question keeps 16.
  const isAtTop = index === 0 && !isPage && !hasTitle && Boolean(data.goodsInfo);
  return (
    <View
      style={[
        { marginTop: isAtTop ? 0 : 16 },
        isPage ? mStyles.pageSelectorViewStyle : mStyles.dialogSelectorViewStyle,
      ]}
    >
      <QuestionHead {...props} />
      <CheckBox
        type="normal"
        data={entries}
        // Includes options that are not shown.
        singleValues={options
          .filter(({ optionExt }) => optionExt?.whetherExclusive === 1)
          .map(({ id }) => id)}
        value={checkValue}
        multiple={data.showType === 'checkbox'}
        style={isPage ? mStyles.pageContentSelectorViewStyle : mStyles.contentSelectorViewStyle}
        onChange={change => onChange?.(change, data)}
      />
      {checkSelectAction(entries, chosen).map(option => (
        <OptionExtendView key={option.id} {...props} checkItem={option} />
      ))}
    </View>
  );
}
