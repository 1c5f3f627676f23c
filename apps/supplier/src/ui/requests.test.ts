/*
 * Tests the hooks that load answers and send submits, by letting their promises succeed, fail or
 * hang and reading what the hook then returns. Many tests keep the `resolve` or `reject` of a
 * request in a variable, so that they decide when an answer arrives and in which order. Messages
 * go to a mocked `shortToast`, whose calls are shared by the whole file and so have to be emptied
 * between checks. Only the tests under 'what is sent' run on a fake clock.
 */
import { act, renderHook } from '@testing-library/react-native';
import { Modal } from '@zv/legacy-kit';
import { readingTime, shortToast } from '@zv/toasts';
import { useAnswer } from './useAnswer';
import { useLatest } from './useLatest';
import { unansweredWords, useGuarded, useSubmit } from './useSubmit';

// Only `shortToast` is replaced. `readingTime` stays the real value, because the tests below wait
// for exactly that long.
jest.mock('@zv/toasts', () => ({ ...jest.requireActual('@zv/toasts'), shortToast: jest.fn() }));

/**
 * The async variant also runs promise callbacks between timers. It needs the fake clock, so it
 * works only inside the `describe` below.
 */
const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

test.each([
  ['is shown on the page opens no message', undefined, 0],
  ['is not shown on the page opens a message', false, 1],
])('a failure that %s', async (_, showsFailure, times) => {
  const tell = jest.fn();
  renderHook(() => useAnswer(() => Promise.reject({ tell }), [], { showsFailure }));
  // Gives the rejected promise time to reach the hook; checked earlier, the count would be 0 in
  // both cases.
  await act(async () => {});
  expect(tell).toHaveBeenCalledTimes(times);
});

test('while a submit runs, further taps do nothing; after a failure the next tap runs it again', async () => {
  // Each call of `work` puts its own `reject` here, so `fail` ends the latest one.
  let fail = (_reason: Error) => {};
  const work = jest.fn((_amount: number) => new Promise((_resolve, reject) => (fail = reject)));
  const { result } = renderHook(() => useSubmit(work));
  // All amounts are sent within one `act`, so the second tap comes before the hook has rendered
  // again. A guard that relied on rendered state alone would let it through.
  const submit = (...amounts: number[]) =>
    act(async () => {
      for (const amount of amounts) void result.current[0](amount);
    });
  await submit(1, 2);
  // Only the amount 1 arrived, and the second value of the hook says that work is running.
  expect([work.mock.calls, result.current[1]]).toEqual([[[1]], true]);
  await act(async () => fail(new Error('offline')));
  expect(result.current[1]).toBe(false);
  await submit(3);
  expect(work).toHaveBeenLastCalledWith(3);
});

const told = jest.mocked(shortToast);
/**
 * `splice(0)` empties the record while reading it, so each call returns only the messages since
 * the one before.
 */
const wordsTold = () => told.mock.calls.splice(0).map(([words]) => words);

describe('what is sent', () => {
  const lost = { isUnanswered: true };
  beforeAll(() => void jest.useFakeTimers());
  beforeEach(() => void told.mockClear());
  // `useLatest` is tested below with a real `setTimeout`, which would never fire on the fake
  // clock.
  afterAll(() => void jest.useRealTimers());

  test('after a lost answer each tap asks before it sends again, until the server has taken one', async () => {
    const ask = jest.spyOn(Modal, 'alert').mockClear();
    const refused = { ret: 0, error: { message: '余额不足' } };
    // The first call is refused by the server, the second gets no answer. Only the second leaves
    // it open whether the work was done.
    const work = jest.fn().mockRejectedValueOnce(refused).mockRejectedValueOnce(lost);
    const { result } = renderHook(() => useSubmit(work, { asksAgain: true }));
    const tap = () => act(async () => void result.current[0]());
    // Presses the button with this text in the question opened last; the third argument of `alert`
    // holds the buttons.
    const answer = (choice: string) =>
      act(async () => ask.mock.lastCall![2]!.find(({ text }) => text === choice)!.onPress!());
    await tap();
    // After a refusal the next tap sends at once.
    expect([wordsTold(), ask.mock.calls.length]).toEqual([['余额不足'], 0]);
    await tap();
    expect(wordsTold()).toEqual([unansweredWords]);
    // Right after a lost answer a tap only repeats the message, so the question can't open before
    // this time is over.
    await pass(readingTime);
    // Calls 3 to 5 are refused, give nothing and give `true`; call 6 gives `true` again.
    work.mockRejectedValueOnce(refused).mockResolvedValueOnce(undefined).mockResolvedValue(true);
    await tap();
    // A second tap doesn't open the question twice.
    await tap();
    await answer('取消');
    expect([ask.mock.calls.length, work.mock.calls.length]).toEqual([1, 2]);
    // Neither the refusal of call 3 nor the empty result of call 4 ends the questions. With
    // `asked` at 4 the fourth question leads to call 5, which gives `true`.
    for (let asked = 2; asked <= 4; asked += 1) {
      await tap();
      await answer('确定');
      expect([ask.mock.calls.length, work.mock.calls.length]).toEqual([asked, asked + 1]);
    }
    // After that success the tap sends at once: still 4 questions, but 6 calls.
    await tap();
    expect([ask.mock.calls.length, work.mock.calls.length]).toEqual([4, 6]);
  });

  test.each([
    ['the work throws', () => Promise.reject({ ret: 0, error: { message: '已处理' } }), 1],
    ['the work gives false', async () => false, 1],
    ['the work gives nothing', async () => {}, 0],
  ])('only a refusal reloads the page, and the next tap sends at once: %s', async (_, work, times) => {
    // The reload fails as well, which must not keep the next tap from sending.
    const reload = jest.fn().mockRejectedValue(new Error('offline'));
    const send = jest.fn<Promise<unknown>, []>(work);
    const { result } = renderHook(() => useSubmit(send, { reload }));
    for (const taps of [1, 2]) {
      await act(async () => void result.current[0]());
      // `times` is the number of reloads for each tap: after two taps a refused work gives [2, 2],
      // one that gives nothing [2, 0].
      expect([send.mock.calls.length, reload.mock.calls.length]).toEqual([taps, taps * times]);
    }
  });

  // The last column is the time in milliseconds until a tap sends again. A reload that hangs can't
  // block the button for ever: after 8000 it is free.
  test.each([
    ['no reload', undefined, readingTime],
    ['a reload that succeeds', async () => {}, readingTime],
    ['a reload that fails', () => Promise.reject(), readingTime],
    ['a reload that never ends', () => new Promise(() => {}), 8000],
  ])('after a lost answer taps send nothing for a while, with %s', async (_, reload, time) => {
    const work = jest.fn().mockRejectedValue(lost);
    const { result } = renderHook(() => useSubmit(work, { reload }));
    const tap = () => act(async () => void result.current[0]());
    await tap();
    // Stops 10 ms before the end, so the two taps check both sides of the limit, for example at
    // 7990 and at 8000.
    await pass(time - 10);
    await tap();
    // The second tap repeats the message.
    expect([work.mock.calls.length, wordsTold()]).toEqual([1, [unansweredWords, unansweredWords]]);
    await pass(10);
    await tap();
    expect(work).toHaveBeenCalledTimes(2);
  });
});

test('when a tap that only reads fails, the user reads a message', async () => {
  const { result } = renderHook(() => useGuarded(() => Promise.reject({ isUnanswered: true })));
  told.mockClear();
  await act(async () => void result.current[0]());
  // A lost answer gets the plain failure message here, not `unansweredWords`, since reading again
  // can't do anything twice.
  expect(wordsTold()).toEqual(['请求失败']);
});

test('`useLatest` ignores answers and failures of older requests', async () => {
  const applied: string[] = [];
  const { result } = renderHook(() => useLatest());
  const apply = (answer: string) => applied.push(answer);
  const later = (answer: string) => new Promise<string>(resolve => setTimeout(resolve, 5, answer));
  const slow = result.current(later('slow'), apply);
  const failing = result.current(Promise.reject(new Error('old')), apply);
  const quick = result.current(Promise.resolve('quick'), apply);
  // Would throw if the failure of the older request reached its caller.
  await Promise.all([slow, failing, quick]);
  expect(applied).toEqual(['quick']);
  // The newest request does pass its failure on to the caller.
  await expect(result.current(Promise.reject(new Error('new')), apply)).rejects.toThrow('new');
});

test.each([
  ['keep', 'one'],
  ['clear', undefined],
] as const)('a failed reload with onFailure %s leaves %s', async (onFailure, left) => {
  const ask = jest.fn(async (): Promise<string | undefined> => 'one');
  const { result } = renderHook(() => useAnswer(ask, [], { onFailure }));
  const shown = () => [result.current.answer, result.current.hasFailed];
  // An answer of `undefined` counts as a failure just as a rejection does.
  for (const failure of [async () => undefined, () => Promise.reject({ tell: jest.fn() })]) {
    await act(() => result.current.reload());
    expect(shown()).toEqual(['one', false]);
    // Holds for one call only, so the next round starts with a reload that succeeds and clears
    // `hasFailed`.
    ask.mockImplementationOnce(failure);
    await act(() => result.current.reload());
    expect(shown()).toEqual([left, true]);
  }
});

test('`change` edits the answer on the page at once, and an older request doesn’t undo it', async () => {
  let answer = () => {};
  const ask = () => new Promise<string[]>(resolve => (answer = () => resolve(['one', 'two'])));
  const { result } = renderHook(() => useAnswer(ask, []));
  await act(async () => answer());
  act(() => void result.current.reload());
  act(() => result.current.change(rows => rows.slice(1)));
  // The reload asked before the change still answers with both rows, and 'one' must not come back.
  await act(async () => answer());
  expect([result.current.answer, result.current.isWaiting]).toEqual([['two'], false]);
});

test('`change` before the first answer asks again, since that answer may not know of the change', async () => {
  const answers: ((text: string) => void)[] = [];
  const { result } = renderHook(() =>
    useAnswer(() => new Promise<string>(answer => answers.push(answer)), []),
  );
  act(() => result.current.change(text => text));
  await act(async () => answers[0]!('old'));
  // The first answer is dropped, and the page stays empty until the second request is answered.
  expect(result.current.answer).toBeUndefined();
  await act(async () => answers[1]!('new'));
  expect(result.current.answer).toBe('new');
});

test('a new id removes the old answer at once, and a failed reload keeps the answer', async () => {
  // Keeps every request with its id, so the test can settle each by hand and count them at the
  // end.
  const answers: { id: number; resolve: (text?: string) => void; reject: () => void }[] = [];
  const ask = (id: number) =>
    new Promise<string | undefined>((resolve, reject) => answers.push({ id, resolve, reject }));
  const { result, rerender } = renderHook(({ id }: { id: number }) => useAnswer(() => ask(id), [id]), {
    initialProps: { id: 1 },
  });
  const shown = () => [result.current.answer, result.current.isWaiting, result.current.hasFailed];
  expect(shown()).toEqual([undefined, true, false]);
  await act(async () => answers[0]!.resolve('one'));
  expect(shown()).toEqual(['one', false, false]);
  rerender({ id: 2 });
  // Nothing of id 1 may show while id 2 loads, or the page would present the wrong record.
  expect(shown()).toEqual([undefined, true, false]);
  await act(async () => answers[1]!.resolve('two'));
  act(() => void result.current.reload());
  expect(shown()).toEqual(['two', true, false]);
  await act(async () => answers[2]!.reject());
  expect(shown()).toEqual(['two', false, true]);
  act(() => void result.current.reload());
  await act(async () => answers[3]!.resolve(undefined));
  expect(shown()).toEqual(['two', false, true]);
  // One request for each id and one for each of the two reloads; rendering again asks nothing
  // more.
  expect(answers.map(({ id }) => id)).toEqual([1, 2, 2, 2]);
});
