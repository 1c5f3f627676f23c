/*
 * Pins down the rules that decide which questions are visible, when a sheet can be sent and which
 * answers are dropped, along with range editing and the state that a sheet opens with. Small
 * builders make the questions and answers; `b` and the goods depend on option 1 of `a`. The rules
 * that remove answers change their arguments, so their test compares the very objects passed in.
 */
import { changedRange } from './actText';
import type { ActEntry, AnswerList, Question } from './questions';
import {
  checkButtonEnable,
  checkHasAction,
  checkSelectAction,
  checkVisibleIf,
  deleteInputInVisibleAnswer,
  deleteSelectorInVisibleAnswer,
  getAnswerQuestionLen,
} from './rules';
import { openedSheet } from './sheetState';

const answer = (...questionOptionIds: (number | string)[]) => ({
  questionId: '',
  question: '',
  questionOptionIds,
});
/**
 * `q1` has its ids as numbers and `q2` as text; both match, since ids are compared as strings.
 */
const answers: AnswerList = { q1: answer(3, 7), q2: answer('12'), brand_size: answer(1) };
const yes = '({q1} contains 7)';
const no = '({q1} contains 4)';

// `or` binds more tightly than `and`: the fifth row reads as (yes or no) and no, which is false. A
// second blank before the id leaves `7)` to compare with `7`, and a missing blank cuts `12` to
// `1`.
test.each([
  [yes, true],
  [no, false],
  ['({q2} contains 12)', true],
  ['({q9} contains 7)', false],
  [`${yes} or ${no} and ${no}`, false],
  [`${no} and ${yes} or ${yes}`, false],
  [`${yes} and ${no} or ${yes}`, true],
  [`${yes}and${yes}`, true],
  // The letters "and" inside a key split the expression.
  ['({brand_size} contains 1)', false],
  // Blanks around the id matter.
  ['({q1} contains  7)', false],
  ['({q1} contains7)', false],
  ['({q2} contains12)', false],
  ['q1 is 7', false],
  [`${yes} or always`, true],
])('%s is %s', (expression, expected) => {
  expect(checkVisibleIf(answers, expression)).toBe(expected);
});

const question = (uniqueKey: string, showType: string, visibleIf?: string): Question => ({
  uniqueKey,
  showType,
  visibleIf,
  question: uniqueKey,
});
const withAct = (act: string, actText: string, whetherRequired: boolean | number = true) => ({
  ...answer(1),
  answerText: [{ optionId: 1, act, actText, whetherRequired }] satisfies ActEntry[],
});
const questions = [
  question('a', 'radio'),
  question('b', 'radio', '({a} contains 1)'),
  question('c', 'input'),
];
const goods = question('g', 'goodsInfo', '({a} contains 1)');

// Keys are only counted, so `a` and the unknown `x` match the two visible questions `a` and `c`. A
// required range passes when something follows its comma: `,8` does, `5,` and `5` don't.
test.each<[string, AnswerList, boolean]>([
  ['an answer is missing', { a: answer(1), c: answer() }, false],
  ['all have theirs', { a: answer(1), b: answer(1), c: answer() }, true],
  ['a hidden one needs none', { a: answer(2), c: answer() }, true],
  ['an unknown key counts as well', { a: answer(2), x: answer() }, true],
  ['a required text is empty', { a: withAct('input', ' '), b: answer(1), c: answer() }, false],
  ['an empty text that may be', { a: withAct('input', '', 0), b: answer(1), c: answer() }, true],
  ['a range without its end', { a: withAct('range', '5,', 1), b: answer(1), c: answer() }, false],
  ['a range of one number', { a: withAct('range', '5'), b: answer(1), c: answer() }, false],
  ['a range without its start', { a: withAct('range', ',8'), b: answer(1), c: answer() }, true],
  ['a range', { a: withAct('range', '5,8'), b: answer(1), c: answer() }, true],
])('whether a sheet can be sent: %s', (_, given, expected) => {
  expect(checkButtonEnable(questions, given)).toBe(expected);
});

test('goods that are hidden keep their answer, and the sheet can still be sent', () => {
  const list = [question('a', 'radio'), goods];
  expect(getAnswerQuestionLen(list, { a: answer(2) })).toBe(1);
  // The goods are hidden, so their key is left out, and one answer meets one visible question.
  expect(checkButtonEnable(list, { a: answer(2), g: answer() })).toBe(true);
  expect(checkButtonEnable(list, { g: answer() })).toBe(false);
});

test('hidden questions lose their answers, which can hide further questions', () => {
  const list = [
    question('c', 'checkbox', '({b} contains 1)'),
    question('b', 'radio', '({a} contains 1)'),
    question('a', 'radio'),
    question('d', 'input', '({c} contains 1)'),
    goods,
  ];
  // First `b` goes, because `a` holds 2. Without it `c` is hidden and goes in a second pass, and a
  // third finds nothing left to remove.
  const given = { a: answer(2), b: answer(1), c: answer(1), d: answer(), g: answer() };
  const checkSelect = { a: [2], b: [1], c: [1] };
  const editObject = { d: '少放冰' };
  deleteSelectorInVisibleAnswer(list, given, checkSelect);
  // Has to follow the removal of the choices: `d` is hidden only once `c` has lost its answer. The
  // goods are neither a choice nor a text, so `g` stays.
  deleteInputInVisibleAnswer(list, given, editObject);
  expect([Object.keys(given), checkSelect, editObject]).toEqual([
    ['a', 'g'],
    { a: [2], b: [], c: [] },
    { d: '' },
  ]);
});

test('acts are listed in the order of choosing', () => {
  const options = [
    { id: 1, optionName: '', act: 'input' },
    { id: 2, optionName: '', act: '' },
    { id: 3, optionName: '', act: 'range' },
  ];
  // Option 2 drops out because its act is empty.
  expect(checkSelectAction(options, [3, 2, 1]).map(({ id }) => id)).toEqual([3, 1]);
  expect([checkHasAction(options), checkHasAction(options, [2]), checkHasAction(options, [1])]).toEqual([
    false,
    false,
    true,
  ]);
});

// An emptied upper field keeps the comma after a lower bound, as in `5,`, whereas a range with
// both fields empty becomes the empty text.
test.each([
  ['', 'lower', '5a', '5'],
  ['5,8', 'lower', '', ',8'],
  ['5', 'upper', '8.456', '5,8.4'],
  ['', 'upper', '8', ',8'],
  ['5,8', 'upper', '', '5,'],
  [',8', 'upper', '', ''],
] as const)('the range "%s" with "%s" typed as "%s" is "%s"', (before, field, typed, after) => {
  expect(changedRange(before, field, typed, 3)).toBe(after);
});

describe('a sheet opens', () => {
  const choice: Question = {
    ...question('a', 'checkbox'),
    questionOptionResponse: [
      { id: 1, optionName: '其他', act: 'input', optionExt: { whetherRequired: 1 } },
      { id: 2, optionName: '没有' },
    ],
  };

  test('with the given answers, which stay in the host’s own record', () => {
    // The id is text here although the option has the number 1; the entry is found all the same
    // and takes over the number.
    const entry = { optionId: '1', act: 'input', whetherRequired: 1, actText: '破损' };
    const given: AnswerList = {
      a: { ...answer(1), answerText: [entry] },
      c: { ...answer(), answerText: '尽快' },
      g: { questionId: '', question: '', questionOptionIds: [false, true] },
    };
    const questionList = [choice, question('c', 'input'), { ...goods, aggregation: [{}, {}, {}, {}] }];
    const state = openedSheet({ questionList }, given);
    expect(state.answerList).toBe(given);
    expect(state.checkSelect.a).toBe(given.a!.questionOptionIds);
    expect(state.checkInput.a![1]).toBe(entry);
    expect(state.editObject).toEqual({ c: '尽快' });
    // Two given flags are filled up with false to match the four goods.
    expect(state.goodCheckSelect.g).toEqual([false, true, false, false]);
    expect(given.g!.questionOptionIds).toBe(state.goodCheckSelect.g);
  });

  // One goods question is enough to enable the button, even while `a` has no answer.
  test.each<[string, Question[], AnswerList | undefined, boolean]>([
    ['with nothing answered', [choice], undefined, false],
    ['complete', [choice], { a: answer(2) }, true],
    ['with goods', [choice, goods], undefined, true],
  ])('ready to be sent or not: %s', (_, questionList, given, expected) => {
    expect(openedSheet({ questionList }, given).buttonEnable).toBe(expected);
  });

  test('with an empty entry for every act', () => {
    // Goods without an `aggregation` still get three flags. Fields that aren't listed here, such
    // as `editObject`, aren't compared.
    expect(openedSheet({ questionList: [choice, goods] })).toMatchObject({
      checkSelect: { a: [] },
      checkInput: { a: { 1: { optionId: 1, act: 'input', whetherRequired: 1, actText: '' } } },
      answerList: { g: { questionOptionIds: [false, false, false], questionId: 'g' } },
    });
  });
});
