/*
 * Renders the sheet with small surveys, presses options by their text, and checks the record of
 * answers and the calls to the host. `show` passes an empty record to the sheet and returns that
 * same object, so a test can read what the sheet has written into it. The last group opens the
 * sheet as a popup instead, which needs a `Portal` and fake timers. The mocks are shared, so their
 * calls are cleared before each test.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { Portal } from '../overlays/Portal/Portal';
import { ZVModal } from '../ZVModal';
import { AnswerSheetContent } from './AnswerSheetContent';
import type { AnswerList, AnswerSheet, Option, Question } from './questions';

const onCommitAction = jest.fn();
const onItemAction = jest.fn();
const onClose = jest.fn();
beforeEach(() => jest.clearAllMocks());

/**
 * `more` is spread last and can replace the defaults. The question's text is its key and a
 * question mark, so 'b' is found on the screen as 'b?'.
 */
const question = (uniqueKey: string, showType: string, more?: Partial<Question>): Question => ({
  uniqueKey,
  showType,
  question: `${uniqueKey}?`,
  surveyId: 208,
  strategyId: 31,
  ...more,
});
/**
 * Ids count from 1 in the given order, so the second option has id 2 unless it brings its own
 * `id`.
 */
const options = (...given: (Partial<Option> & { optionName: string })[]): Partial<Question> => ({
  questionOptionResponse: given.map((option, index) => ({ id: index + 1, ...option })),
});

function show(
  questionList: Question[],
  displayForm: 'dialog' | 'page' = 'dialog',
  more?: Partial<AnswerSheet>,
) {
  const answers: AnswerList = {};
  const data = { questionList, onCommitAction, onItemAction, ...more };
  render(<AnswerSheetContent {...{ data, displayForm, onClose }} answerList={answers} />);
  return answers;
}
const press = (text: string) => fireEvent.press(screen.getByText(text));
/**
 * Reads the accessibility state, which is what the user is told, and not the answers. The two can
 * differ.
 */
const checked = () =>
  [...screen.queryAllByRole('radio'), ...screen.queryAllByRole('checkbox')]
    .filter(({ props }) => props.accessibilityState.checked)
    .map(({ props }) => props.accessibilityLabel);

test('answers show and hide other questions, and the sheet can be sent when all visible ones are answered', () => {
  const answers = show(
    [
      question('a', 'radio', options({ optionName: '缺货' }, { optionName: '到齐' })),
      question('b', 'input', { visibleIf: '({a} contains 1)', skuId: 42 } as Partial<Question>),
    ],
    'dialog',
    { dynamicQuestionAdditionalInfoKey: 'skuId' },
  );
  press('缺货');
  press('提交');
  // Option 1 has made `b` visible, and `b` has no answer yet, so the button does nothing.
  expect(onCommitAction).not.toHaveBeenCalled();
  const box = screen.getByDisplayValue('');
  fireEvent.changeText(box, '少了两箱');
  expect(answers.b).toEqual({
    answerText: '少了两箱',
    surveyId: 208,
    strategyId: 31,
    questionId: 'b',
    question: 'b?',
    answerExt: '{"skuId":42}',
  });
  press('提交');
  expect(onCommitAction.mock.calls).toEqual([[answers, onClose]]);
  fireEvent.changeText(box, '  ');
  // Text of blanks alone counts as no answer: `b` loses its entry, and the box becomes empty.
  expect([Object.keys(answers), box.props.value]).toEqual([['a'], '']);
  fireEvent.changeText(box, '少了两箱');
  press('到齐');
  expect(screen.queryByText('b?')).toBeNull();
  // Option 2 makes the condition of `b` false, so its answer goes together with the question.
  expect(Object.keys(answers)).toEqual(['a']);
});

test('a press on a single choice sends it, and deselecting it does not', () => {
  const answers = show([
    question('a', 'radio', options({ optionName: '满意' }, { optionName: '其他', act: 'input' })),
  ]);
  expect(screen.queryByText('提交')).toBeNull();
  press('满意');
  expect(onCommitAction.mock.calls).toEqual([[answers, onClose]]);
  press('满意');
  // The second press deselects the option. That removes the entry of `a`, and an empty record
  // isn't sent.
  expect([onCommitAction.mock.calls.length, answers]).toEqual([1, {}]);
  // This option has an act, so the press alone sends nothing and the button appears.
  press('其他');
  press('提交');
  expect(onCommitAction).toHaveBeenCalledTimes(2);
  // A direct send doesn't pass through the throttled button, so it counts even right after the
  // press on 提交.
  press('满意');
  expect([onCommitAction.mock.calls.length, screen.queryByText('提交')]).toEqual([3, null]);
});

test('a deselected option loses its text; an option that isn’t shown can still be exclusive', () => {
  const answers = show([
    question(
      'a',
      'checkbox',
      options(
        { optionName: '破损', act: 'input', optionExt: { whetherRequired: true } },
        { optionName: '太晚' },
        { optionName: '不清楚', optionExt: { whetherExclusive: 1 } },
        { optionName: '停用', optionExt: { whetherDisplay: 0 } },
      ),
    ),
  ]);
  expect(screen.queryByText('停用')).toBeNull();
  press('太晚');
  press('破损');
  press('提交');
  // Options 2 and 1 are chosen, but option 1 requires a text that is still missing.
  expect(onCommitAction).not.toHaveBeenCalled();
  fireEvent.changeText(screen.getByPlaceholderText('请输入'), '纸箱湿了');
  const entry = { optionId: 1, act: 'input', whetherRequired: true, actText: '纸箱湿了' };
  // The ids keep the order of the presses, and only the option with an act has an entry in
  // `answerText`.
  expect(answers.a).toMatchObject({ questionOptionIds: [2, 1], answerText: [entry] });
  fireEvent.press(screen.getByRole('checkbox', { name: '破损' }));
  press('破损');
  // Without the reset at the deselection, the box would show 纸箱湿了 again.
  expect(screen.getByPlaceholderText('请输入').props.value).toBe('');
  press('不清楚');
  // Option 3 is exclusive, so it replaces 2 and 1, and the text of 1 leaves the answer with them.
  expect(answers.a).toMatchObject({ questionOptionIds: [3], answerText: '' });
});

describe('an act that the host performs', () => {
  const day = question('a', 'radio', options({ optionName: '改天送', act: 'calendar' }));

  test('in a dialog starts at the press and closes the sheet at its end; the option can be pressed again', () => {
    const answers = show([day]);
    press('改天送');
    // No option looks chosen, yet the answer keeps id 1: only the selection is reset.
    expect([checked(), answers.a!.questionOptionIds]).toEqual([[], [1]]);
    const [option, given, done] = onItemAction.mock.calls[0]!;
    expect([option.optionName, given]).toEqual(['改天送', answers]);
    expect(onClose).not.toHaveBeenCalled();
    done();
    expect(onClose).toHaveBeenCalledTimes(1);
  });

  test('on a page is shown under the options and fills in the answer', () => {
    const answers = show([day], 'page');
    press('改天送');
    // On a page the press only selects the option. The act starts with the press on 请选择.
    expect(onItemAction).not.toHaveBeenCalled();
    press('请选择');
    // The third argument takes a result here and stores it as `actText`; in a dialog it closes the
    // sheet.
    act(() => onItemAction.mock.calls[0]![2]('2026-12-24'));
    expect(screen.getByText('2026-12-24')).toBeTruthy();
    expect(answers.a!.answerText).toMatchObject([{ actText: '2026-12-24' }]);
  });
});

test.each([
  ['android', '箱'],
  ['ios', 'A1箱'],
] as const)('an option’s text on %s', (os, expected) => {
  jest.replaceProperty(Platform, 'OS', os);
  const answers = show([question('a', 'checkbox', options({ optionName: '破损', act: 'input' }))]);
  press('破损');
  fireEvent.changeText(screen.getByPlaceholderText('请输入'), 'A1箱');
  expect(answers.a!.answerText).toMatchObject([{ actText: expected }]);
  // Puts the real `Platform.OS` back, which would otherwise stay replaced for the tests below.
  jest.restoreAllMocks();
});

test('given answers may contain ids as texts, null and frozen records', () => {
  const acts = options({ optionName: '破损', act: 'input' }, { optionName: '太晚' });
  const entry = { optionId: '1', act: 'input', whetherRequired: false, actText: '纸箱' };
  const server = {
    questionList: [
      question('a', 'checkbox', acts),
      question('b', 'input', { visibleIf: '({a} contains 9)' }),
    ],
    answerList: { a: { questionOptionIds: ['1'], answerText: [entry] }, b: null },
  };
  // The reviver works from the inside out, so children are done before their parent is frozen.
  // Arrays also get a null in front: `['1']` becomes `[null, '1']`.
  const { questionList, answerList } = JSON.parse(JSON.stringify(server), (_, value) =>
    Object.freeze(Array.isArray(value) ? [null, ...value] : value),
  );
  render(<AnswerSheetContent data={{ questionList, onCommitAction }} answerList={answerList} />);
  expect(checked()).toEqual(['破损']);
  fireEvent.changeText(screen.getByDisplayValue('纸箱'), '纸箱湿了');
  press('太晚');
  press('提交');
  // The ids are numbers now, the nulls are gone, and the hidden `b` is left out.
  expect(onCommitAction.mock.calls[0][0]).toEqual({
    a: expect.objectContaining({
      questionOptionIds: [1, 2],
      answerText: [{ ...entry, optionId: 1, actText: '纸箱湿了' }],
    }),
  });
});

test('goods can be chosen at once, and the button then says 下一步', () => {
  const answers = show([question('g', 'goodsInfo', { aggregation: [{ title: '番茄' }, { title: '土豆' }] })]);
  press('土豆');
  press('下一步');
  // The second of two taps.
  press('下一步');
  expect(onCommitAction).toHaveBeenCalledTimes(1);
  // The flags go by position, so 土豆 sets the second one. The list is one longer than the two
  // goods.
  expect(answers.g!.questionOptionIds).toEqual([false, true, false]);
  press('土豆');
  expect(screen.getByText('提交')).toBeTruthy();
});

test('goods can also be chosen in a question that arrives after the sheet has opened', () => {
  const questionList = [question('g', 'goodsInfo', { aggregation: [{ title: '番茄' }] })];
  // The sheet opens without questions, so its state has no flags for `g`, and the first press has
  // to create them.
  render(<AnswerSheetContent data={{}} />);
  screen.rerender(<AnswerSheetContent data={{ questionList }} />);
  press('番茄');
  expect(screen.getByText('下一步')).toBeTruthy();
  press('番茄');
  expect(screen.queryByText('下一步')).toBeNull();
});

describe('popUpAnswerSheet', () => {
  const rightAction = jest.fn();
  const open = (options: object) =>
    act(() => ZVModal.popUpAnswerSheet({ data: { questionList: [question('a', 'input')] }, ...options }));
  beforeEach(() => {
    jest.useFakeTimers();
    render(<Portal />);
  });
  afterEach(() => jest.useRealTimers());

  test('doesn’t open without a popupType', () => {
    open({});
    expect(screen.queryByText('a?')).toBeNull();
  });

  test.each(['center', 'bottom'])('opens at the %s, and only its close mark closes it', popupType => {
    open({ popupType, popupTitle: { afterActionName: '反馈', showCloseBtn: true, rightAction } });
    fireEvent.press(screen.getByTestId('modal-mask', { includeHiddenElements: true }));
    act(() => jest.advanceTimersByTime(400));
    // The press on the mask must have no effect, even after the time that a closing would take.
    expect(screen.getByText('反馈')).toBeTruthy();
    fireEvent.press(screen.getByLabelText('关闭'));
    expect(rightAction).toHaveBeenCalledTimes(1);
    act(() => jest.advanceTimersByTime(400));
    expect(screen.queryByText('反馈', { includeHiddenElements: true })).toBeNull();
  });
});
