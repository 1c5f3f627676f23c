/*
 * Turns a sheet and the host's answers into the state of an open sheet, and builds the answer
 * records for choices, texts and goods. `openedSheet` walks through the questions once, fills the
 * records that belong to each kind and decides last whether the sheet can be sent. The chosen ids
 * and the goods flags are shared between the state and the answers instead of copied, so changing
 * such an array in place changes both.
 */
import { changeable, entriesOf, isEmpty } from '../common/commonUtils';
import {
  type ActEntry,
  type Answer,
  type AnswerList,
  type AnswerSheet,
  isChoice,
  type Option,
  type OptionId,
  type Question,
} from './questions';
import { checkButtonEnable } from './rules';

/** The acts of a question's options, by their ids. */
export interface ActEntries {
  /**
   * Object keys are strings, so the ids 1 and `'1'` lead to the same entry.
   */
  [optionId: OptionId]: ActEntry;
}

export interface SheetState {
  answerList: AnswerList;
  /** The chosen options in the grids. */
  checkSelect: { [uniqueKey: string]: OptionId[] };
  /** The texts in the text boxes. */
  editObject: { [uniqueKey: string]: string };
  checkInput: { [uniqueKey: string]: ActEntries };
  goodCheckSelect: { [uniqueKey: string]: boolean[] };
  buttonEnable: boolean;
}

function actOf({ id, act, optionExt }: Option, given: Answer['answerText']): ActEntry {
  const entries = entriesOf(Array.isArray(given) ? given : []);
  // If an option has several entries, the last one counts.
  const entry = entries.findLast(({ optionId }) => String(optionId) === String(id));
  // A given entry keeps its own `whetherRequired`, whatever the option says; only a new entry
  // takes it from the option.
  return entry
    ? Object.assign(changeable(entry), { optionId: id })
    : { optionId: id, act: act!, whetherRequired: optionExt?.whetherRequired ?? false, actText: '' };
}

/** Servers may return the ids of options as texts. */
const ownIds = (options: readonly Option[], given: Answer['questionOptionIds']): OptionId[] =>
  entriesOf(given as OptionId[]).map(
    id => options.find(option => String(option.id) === String(id))?.id ?? id,
  );

const actsOf = (options: readonly Option[], given: Answer['answerText']): ActEntries =>
  Object.fromEntries(
    options.filter(({ act }) => !isEmpty(act)).map(option => [option.id, actOf(option, given)]),
  );

/** The given flags, with false for goods that have none. There are at least three. */
function flagsFor({ aggregation }: Question, given?: boolean[] | null): boolean[] {
  const flags = changeable(given ?? []);
  // Two flags for four goods get two more. Flags beyond the number of goods aren't cut off.
  while (flags.length < Math.max(3, aggregation?.length ?? 0)) flags.push(false);
  return flags;
}

export const goodsAnswer = (
  { surveyId, strategyId, uniqueKey, question }: Question,
  questionOptionIds: boolean[],
): Answer => ({ questionOptionIds, surveyId, strategyId, questionId: uniqueKey, question });

/** The acts of the chosen options, in the order of choosing. */
export const chosenActs = (chosen: readonly OptionId[], acts: ActEntries = {}): ActEntry[] =>
  chosen.flatMap(id => acts[id] ?? []);

function extOf(sheet: AnswerSheet, question: Question): Pick<Answer, 'answerExt'> {
  const key = sheet.dynamicQuestionAdditionalInfoKey;
  if (isEmpty(key)) return {};
  // With the key `strategyId`, a question whose value is 5 gives `{"strategyId":5}`, and one
  // without the field gives `{}`.
  return { answerExt: JSON.stringify({ [key!]: question[key as keyof Question] }) };
}

export function choiceAnswer(
  sheet: AnswerSheet,
  question: Question,
  chosen: OptionId[],
  acts: ActEntries = {},
): Answer {
  const { surveyId, strategyId, uniqueKey, question: text } = question;
  // Chosen options without an act add nothing, and an empty list is stored as an empty text.
  const entries = chosenActs(chosen, acts);
  return {
    questionOptionIds: chosen,
    surveyId,
    strategyId,
    questionId: uniqueKey,
    question: text,
    answerText: entries.length > 0 ? entries : '',
    ...extOf(sheet, question),
  };
}

/**
 * The answer has no option ids, so a `contains` condition on this question doesn't hold.
 */
export function textAnswer(sheet: AnswerSheet, question: Question, answerText: string): Answer {
  const { surveyId, strategyId, uniqueKey, question: text } = question;
  return {
    answerText,
    surveyId,
    strategyId,
    questionId: uniqueKey,
    question: text,
    ...extOf(sheet, question),
  };
}

/** The initial state of a sheet. Answers stay in the host's own record, unless that is frozen. */
export function openedSheet(sheet: AnswerSheet, given: AnswerList = {}): SheetState {
  const answerList = changeable(given);
  for (const [key, answer] of Object.entries(answerList)) {
    // An empty entry has to go, or `checkButtonEnable` would count its key as an answer.
    if (answer) answerList[key] = changeable(answer);
    else delete answerList[key];
  }
  const state: SheetState = {
    answerList,
    checkSelect: {},
    editObject: {},
    checkInput: {},
    goodCheckSelect: {},
    buttonEnable: false,
  };
  const questions = entriesOf(sheet.questionList);
  for (const question of questions) {
    const key = question.uniqueKey;
    const answer = answerList[key];
    if (isChoice(question)) {
      const options = entriesOf(question.questionOptionResponse);
      const chosen = ownIds(options, answer?.questionOptionIds);
      // Written back with the options' own ids, because `checkSelectAction` compares strictly: a
      // given `'1'` becomes 1 when the option has 1.
      if (answer) answer.questionOptionIds = chosen;
      state.checkSelect[key] = chosen;
      state.checkInput[key] = actsOf(options, answer?.answerText);
    }
    if (question.showType === 'input') {
      state.editObject[key] = typeof answer?.answerText === 'string' ? answer.answerText : '';
    }
    if (question.showType === 'goodsInfo') {
      const flags = flagsFor(question, answer?.questionOptionIds as boolean[] | undefined);
      state.goodCheckSelect[key] = flags;
      // Goods get an answer before anything is pressed, with false for those that have no flag.
      answerList[key] = goodsAnswer(question, flags);
    }
  }
  // Goods let the sheet be sent at once, without a check of the other questions.
  state.buttonEnable =
    questions.some(({ showType }) => showType === 'goodsInfo') || checkButtonEnable(questions, answerList);
  return state;
}
