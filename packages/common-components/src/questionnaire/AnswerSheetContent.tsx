/*
 * Holds the state of a survey and draws its questions as a dialog or as a page. `openedSheet`
 * builds that state once, so later props can bring new questions but don't reset the answers. A
 * change in a question goes to a handler, which writes into the state's records in place and then
 * calls `setState` to render them. The host shares the answer record, so handlers must change it
 * and not replace it. Answers leave through `onCommitAction`, either by the button or directly by
 * the press on a lone single choice.
 */
import { Component } from 'react';
import type { GoodRecord } from '../cards/goods/Good';
import { entriesOf, isEmpty, throttle } from '../common/commonUtils';
import { ScrollView, View } from '../primitivesIndex';
import { mergeStyles } from '../theme/resolve';
import { CommitButton } from './CommitButton';
import { GoodsQuestion } from './GoodsQuestion';
import { QuestionGoods } from './QuestionGoods';
import type { DisplayForm } from './QuestionHead';
import { type ChoiceChange, QuestionSelector } from './QuestionSelector';
import {
  type AnswerList,
  type AnswerSheet,
  isChoice,
  type OptionEntry,
  type OptionId,
  type Question,
} from './questions';
import {
  checkButtonEnable,
  deleteInputInVisibleAnswer,
  deleteSelectorInVisibleAnswer,
  visibleQuestions,
} from './rules';
import { CloseMark, type PopupTitle, SheetHeader, TipsBanner } from './SheetHeader';
import {
  choiceAnswer,
  chosenActs,
  goodsAnswer,
  openedSheet,
  type SheetState,
  textAnswer,
} from './sheetState';
import { defaultStyle, type SheetStyles } from './sheetStyles';
import { TextQuestion } from './TextQuestion';

export interface AnswerSheetProps {
  data: AnswerSheet;
  /** The initial answers. Changes are written into this record of the host. */
  answerList?: AnswerList;
  displayForm?: DisplayForm;
  popupTitle?: PopupTitle | null;
  /** The maximum height of the questions. */
  maxContentHeight?: number;
  styles?: SheetStyles;
  onClose?: () => void;
}

/** A short survey. Answers can show and hide further questions, and a button sends them. */
export class AnswerSheetContent extends Component<AnswerSheetProps, SheetState> {
  constructor(props: AnswerSheetProps) {
    super(props);
    this.state = openedSheet(props.data, props.answerList);
  }

  /**
   * Read from the props at each use, so questions that arrive after the opening take part at once.
   */
  private get questionList() {
    return entriesOf(this.props.data.questionList);
  }

  /** Throttled, so that a double tap sends only once. */
  private commit = throttle(() =>
    this.props.data.onCommitAction?.(this.state.answerList, this.props.onClose),
  );

  /**
   * Decides the layout. A missing `popupTitle` and one with an empty `afterActionName` both count
   * as no title.
   */
  private get hasTitle() {
    return !isEmpty(this.props.popupTitle?.afterActionName);
  }

  /**
   * Runs when the host reports the end of an act in a dialog. It closes the sheet without sending
   * the answers.
   */
  onActionCallBack(_option?: OptionEntry) {
    this.props.onClose?.();
  }

  /** Saves the text for an option's act. */
  saveAnswerText = (question: Question, option: OptionEntry, text: string) => {
    const { answerList, checkInput } = this.state;
    // Texts are kept by question and then by option id: the text for option 1 of `a` is
    // `checkInput.a[1].actText`.
    const acts = checkInput[question.uniqueKey];
    const entry = acts?.[option.id];
    if (entry) entry.actText = text;
    const answer = answerList[question.uniqueKey];
    // The answer's `answerText` is built anew from the chosen options' entries, so it follows the
    // edit. A question without a chosen option gets no text.
    if (answer && !isEmpty(answer.questionOptionIds)) {
      answer.answerText = chosenActs(answer.questionOptionIds as OptionId[], acts);
    }
    // A required text may just have been filled in or emptied, so this has to come after the
    // answer is updated.
    const buttonEnable = checkButtonEnable(this.questionList, answerList);
    this.setState({ answerList, checkInput, buttonEnable });
  };

  deleteAnswerText(question: Question, checkInput: SheetState['checkInput'], option: OptionEntry) {
    const entry = checkInput[question.uniqueKey]?.[option.id];
    // Only the text goes. The entry stays, so that the option can take a text when it is chosen
    // again.
    if (entry) entry.actText = '';
  }

  renderHeader(mStyles: SheetStyles) {
    const { popupTitle, onClose } = this.props;
    return popupTitle && <SheetHeader data={popupTitle} {...{ mStyles, onClose }} />;
  }

  renderRightClose(mStyles: SheetStyles) {
    const { popupTitle, onClose } = this.props;
    // With a title the header is drawn above the questions, so this separate mark serves untitled
    // sheets only.
    if (!popupTitle?.showCloseBtn || this.hasTitle) return null;
    return <CloseMark data={popupTitle} onClose={onClose} boxStyle={mStyles.noTitleCloseViewStyle} />;
  }

  renderButtonDom(mStyles: SheetStyles) {
    return (
      <CommitButton
        {...this.state}
        sheet={this.props.data}
        mStyles={mStyles}
        onPress={() => this.state.buttonEnable && this.commit()}
      />
    );
  }

  /**
   * The box shows `editObject` and not the answer, because an emptied box has no answer left to
   * read from.
   */
  renderInputView(question: Question, index: number, mStyles: SheetStyles) {
    const { answerList, editObject } = this.state;
    return (
      <TextQuestion
        key={question.uniqueKey}
        {...this.placeOf(question, index, mStyles)}
        value={editObject[question.uniqueKey]}
        hasNext={index < visibleQuestions(this.questionList, answerList).length - 1}
        onChange={text => this.onQuestionInputChange(question, answerList, editObject, text)}
      />
    );
  }

  renderQuestionsView(mStyles: SheetStyles) {
    // Indexes count only visible questions here: if the second of three is hidden, the third gets
    // index 1.
    const visible = visibleQuestions(this.questionList, this.state.answerList);
    return (
      <View style={this.hasTitle ? mStyles.contentQuestionViewStyle : mStyles.noTitleContentViewStyle}>
        {this.renderRightClose(mStyles)}
        <ScrollView
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          style={{ maxHeight: this.props.maxContentHeight }}
        >
          {visible.map((question, index) =>
            question.showType === 'goodsInfo'
              ? this.renderAggregationGoodInfo(question, index, mStyles)
              : this.renderQuestion(question, index, mStyles),
          )}
        </ScrollView>
        {this.renderButtonDom(mStyles)}
      </View>
    );
  }

  renderGood(goods?: GoodRecord | null) {
    return <QuestionGoods data={goods} />;
  }

  renderAggregationGoodInfo(question: Question, index: number, mStyles: SheetStyles) {
    const { answerList, goodCheckSelect } = this.state;
    // A flag's position is that of the goods in `aggregation`. The handler below changes this same
    // array, so quick presses add up.
    const flags = goodCheckSelect[question.uniqueKey] ?? [];
    return (
      <GoodsQuestion
        key={question.uniqueKey}
        {...this.placeOf(question, index, mStyles)}
        flags={flags}
        onToggle={position => {
          // A position without a flag counts as not chosen, so its first press gives true. The
          // flip must come before `goodsAnswer`, which reads the flags.
          flags[position] = !flags[position];
          // A question that arrived after the sheet had opened has no flags yet.
          goodCheckSelect[question.uniqueKey] = flags;
          answerList[question.uniqueKey] = goodsAnswer(question, flags);
          this.setState({ goodCheckSelect, answerList });
        }}
      />
    );
  }

  /** Questions about goods are not shown on a page. */
  renderPageQuestionsView(mStyles: SheetStyles) {
    // The full list is mapped here, so indexes keep their gaps, unlike in a dialog: if the second
    // of three is hidden, the third still has index 2.
    const visible = visibleQuestions(this.questionList, this.state.answerList);
    return (
      <View style={[{ maxHeight: this.props.maxContentHeight }, mStyles.pageContentViewStyle]}>
        {this.questionList.map(
          (question, index) => visible.includes(question) && this.renderQuestion(question, index, mStyles),
        )}
        {this.renderButtonDom(mStyles)}
      </View>
    );
  }

  renderContent() {
    const { data, displayForm, styles } = this.props;
    const mStyles: SheetStyles = mergeStyles(defaultStyle, styles);
    // This check comes first, so a page has neither header nor banner, even with a title.
    if (displayForm === 'page') return this.renderPageQuestionsView(mStyles);
    if (!this.hasTitle) return this.renderQuestionsView(mStyles);
    return (
      <View style={mStyles.contentViewStyle}>
        {this.renderHeader(mStyles)}
        <TipsBanner sheet={data} mStyles={mStyles} />
        {this.renderQuestionsView(mStyles)}
      </View>
    );
  }

  /**
   * A change ends in one of three ways. A lone radio without an act is sent at once. In a dialog,
   * a radio's act other than 'input' goes to the host. Everything else updates the sheet and waits
   * for the button. `chosen` is the complete new list of ids, while `option` is just the one
   * pressed.
   */
  onSelectorChange(
    question: Question,
    answerList: AnswerList,
    checkSelect: SheetState['checkSelect'],
    checkInput: SheetState['checkInput'],
    { item: option, value: chosen }: ChoiceChange,
  ) {
    const { data, displayForm, onClose } = this.props;
    const { uniqueKey, showType } = question;
    // The option was deselected, so its text is cleared before it can return with a later choice.
    if (!isEmpty(option.act) && !chosen.includes(option.id))
      this.deleteAnswerText(question, checkInput, option);
    checkSelect[uniqueKey] = chosen;
    if (chosen.length > 0) {
      answerList[uniqueKey] = choiceAnswer(data, question, chosen, checkInput[uniqueKey]);
    } else {
      // No choice means no entry, not an empty one: the count of keys below relies on that.
      delete answerList[uniqueKey];
    }

    // This counts hidden questions too, so a sheet with a follow-up that isn't visible yet doesn't
    // send at the press.
    if (isEmpty(option.act) && showType === 'radio' && this.questionList.length === 1) {
      // This render also removes the text box of the option that was chosen before.
      this.setState({ answerList, checkSelect });
      // With `a` as the only question, choosing gives one key and sends; deselecting gives none
      // and doesn't.
      if (Object.keys(answerList).length === 1) data.onCommitAction?.(answerList, onClose);
      return;
    }
    if (displayForm !== 'page' && showType === 'radio' && !isEmpty(option.act) && option.act !== 'input') {
      // The host performs the act, and the user can choose the option again to repeat it.
      checkSelect[uniqueKey] = [];
      // The host is called after the render that clears the selection. `answerList` was changed in
      // place above, so it already holds the choice.
      this.setState({ checkSelect }, () =>
        data.onItemAction?.(option, answerList, () => this.onActionCallBack(option)),
      );
      return;
    }
    // Both deletions come before `checkButtonEnable`, so that it judges only the answers that
    // remain. A press that hides an input also drops its text.
    deleteSelectorInVisibleAnswer(this.questionList, answerList, checkSelect);
    deleteInputInVisibleAnswer(this.questionList, answerList, this.state.editObject);
    const buttonEnable = checkButtonEnable(this.questionList, answerList);
    this.setState({ answerList, checkInput, buttonEnable, checkSelect });
  }

  onQuestionInputChange(
    question: Question,
    answerList: AnswerList,
    editObject: SheetState['editObject'],
    text: string,
  ) {
    const { uniqueKey } = question;
    if (isEmpty(text)) {
      delete answerList[uniqueKey];
      editObject[uniqueKey] = '';
    } else {
      answerList[uniqueKey] = textAnswer(this.props.data, question, text);
      editObject[uniqueKey] = text;
    }
    // A text can also change what is visible, so hidden inputs lose their answers before the
    // button is judged.
    deleteInputInVisibleAnswer(this.questionList, answerList, editObject);
    this.setState({ answerList, buttonEnable: checkButtonEnable(this.questionList, answerList), editObject });
  }

  render() {
    return this.renderContent();
  }

  private placeOf(data: Question, index: number, mStyles: SheetStyles) {
    return { data, index, mStyles, displayForm: this.props.displayForm, hasTitle: this.hasTitle };
  }

  private renderQuestion(question: Question, index: number, mStyles: SheetStyles) {
    if (question.showType === 'input') return this.renderInputView(question, index, mStyles);
    // Types other than 'input' and the choices draw nothing here; a dialog handles 'goodsInfo'
    // before it calls this.
    if (!isChoice(question)) return null;
    // These are the state's own records, and the handler changes them in place.
    const { answerList, checkSelect, checkInput } = this.state;
    return (
      <QuestionSelector
        key={question.uniqueKey}
        {...this.placeOf(question, index, mStyles)}
        {...{ answerList, checkInput }}
        answerSheet={this.props.data}
        saveAnswerText={this.saveAnswerText}
        checkValue={checkSelect[question.uniqueKey]}
        onChange={(change, changed) =>
          this.onSelectorChange(changed, answerList, checkSelect, checkInput, change)
        }
      />
    );
  }
}
