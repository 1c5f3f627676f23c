import { entriesOf, isEmpty } from '../common/commonUtils';
import {
  type ActEntry,
  type AnswerList,
  isChoice,
  type Option,
  type OptionId,
  type Question,
} from './questions';

type Questions = readonly Question[];

/**
 * Whether an expression like "({q1} contains 7) or ({q2} contains 3)" is true. It is split at the letters
 * "and" first, then at "or", even inside a word.
 */
export const checkVisibleIf = (answerList: AnswerList, expression: string): boolean =>
  checkAnd(answerList, expression.split('and'));

export const checkAnd = (answerList: AnswerList, conjuncts: readonly string[]): boolean =>
  conjuncts.every(conjunct => checkOr(answerList, conjunct.split('or')));

export const checkOr = (answerList: AnswerList, disjuncts: readonly string[]): boolean =>
  disjuncts.some(disjunct => isChosen(answerList, disjunct.trim()));

function isChosen(answerList: AnswerList, atom: string): boolean {
  const [left = '', right] = atom.split('contains');
  const answer = answerList[left.slice(left.indexOf('{') + 1, left.indexOf('}'))];
  if (!answer || right === undefined) return false;
  // Correct only with a single blank before the id. Otherwise no option matches.
  const id = right.trim().substring(0, right.indexOf(')') - 1);
  return (answer.questionOptionIds ?? []).some(chosen => String(chosen) === id);
}

const isHidden = (answerList: AnswerList, { visibleIf }: Question) =>
  !isEmpty(visibleIf) && !checkVisibleIf(answerList, visibleIf!);

export const visibleQuestions = (questionList: Questions, answerList: AnswerList) =>
  questionList.filter(question => !isHidden(answerList, question));

export const getAnswerQuestionLen = (questionList: Questions, answerList: AnswerList): number =>
  visibleQuestions(questionList, answerList).length;

/** The chosen options that have an act, in the order of choosing. */
export const checkSelectAction = <Kind extends Option>(
  options: readonly Kind[],
  chosenIds: readonly unknown[] = [],
): Kind[] => chosenIds.flatMap(id => options.filter(option => option.id === id && !isEmpty(option.act)));

export const checkHasAction = (options: readonly Option[], chosenIds?: readonly unknown[]): boolean =>
  checkSelectAction(options, chosenIds).length > 0;

function isLacking({ whetherRequired, act, actText }: ActEntry): boolean {
  const isRequired = typeof whetherRequired === 'number' ? whetherRequired !== 0 : whetherRequired === true;
  // A range needs its upper bound.
  return isRequired && (isEmpty(actText) || (act === 'range' && !/,./.test(actText)));
}

/** Whether every visible question has its answer, and every required act its text. */
export function checkButtonEnable(questionList: Questions, answerList: AnswerList): boolean {
  const hidden = questionList.filter(question => isHidden(answerList, question));
  // Goods keep their answer while they are hidden.
  const keys = Object.keys(answerList).filter(key => !hidden.some(({ uniqueKey }) => uniqueKey === key));
  return (
    keys.length === getAnswerQuestionLen(questionList, answerList) &&
    !keys.some(key => {
      const { answerText } = answerList[key]!;
      return Array.isArray(answerText) && entriesOf(answerText).some(isLacking);
    })
  );
}

/** Removes the choices of questions that are now hidden. */
export function deleteSelectorInVisibleAnswer(
  questionList: Questions,
  answerList: AnswerList,
  checkSelect: { [uniqueKey: string]: OptionId[] },
): void {
  const hidden = questionList.filter(question => isChoice(question) && isHidden(answerList, question));
  const hadAnswers = hidden.some(({ uniqueKey }) => uniqueKey in answerList);
  for (const { uniqueKey } of hidden) {
    delete answerList[uniqueKey];
    checkSelect[uniqueKey] = [];
  }
  // A removed answer can hide another question.
  if (hadAnswers) deleteSelectorInVisibleAnswer(questionList, answerList, checkSelect);
}

/** Removes the texts of questions that are now hidden. */
export function deleteInputInVisibleAnswer(
  questionList: Questions,
  answerList: AnswerList,
  editObject: { [uniqueKey: string]: string },
): void {
  for (const question of questionList) {
    if (question.showType !== 'input' || !isHidden(answerList, question)) continue;
    delete answerList[question.uniqueKey];
    editObject[question.uniqueKey] = '';
  }
}
