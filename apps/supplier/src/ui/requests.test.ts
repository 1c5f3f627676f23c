import { act, renderHook } from '@testing-library/react-native';
import { Modal } from '@zv/legacy-kit';
import { shortToast } from '@zv/toasts';
import { isSilenced, unansweredWords } from '../core/server/telling';
import { useAnswer } from './useAnswer';
import { useLatest } from './useLatest';
import { useGuarded, useSubmit } from './useSubmit';

jest.mock('@zv/toasts', () => ({ shortToast: jest.fn() }));
const mockShown = { route: 'Root' };
jest.mock('@zv/host', () => ({ ...jest.requireActual('@zv/host'), shownRoute: () => mockShown.route }));

test.each([
  ['shows in the place of the answer is not told besides', undefined, true],
  ['no page shows is told', false, false],
])('a failure that %s', async (_, showsFailure, isQuiet) => {
  const failure = new Error('offline');
  renderHook(() => useAnswer(() => Promise.reject(failure), [], { showsFailure }));
  await act(async () => {});
  expect(isSilenced(failure)).toBe(isQuiet);
});

test('a submit runs once however often it is tapped, and again after it has failed', async () => {
  let fail = (_reason: Error) => {};
  const work = jest.fn((_amount: number) => new Promise((_resolve, reject) => (fail = reject)));
  const { result } = renderHook(() => useSubmit(work));
  const submit = (amount: number) => act(() => void result.current[0](amount));
  submit(1);
  submit(2);
  expect([work.mock.calls, result.current[1]]).toEqual([[[1]], true]);
  await act(async () => fail(new Error('offline')));
  expect(result.current[1]).toBe(false);
  submit(3);
  expect(work).toHaveBeenLastCalledWith(3);
});

test('after a lost answer each tap asks before it sends again, until the server has taken one', async () => {
  jest.useFakeTimers();
  const takeAway = jest.fn();
  const told = jest.mocked(shortToast).mockClear().mockReturnValueOnce(takeAway);
  const ask = jest.spyOn(Modal, 'alert').mockClear();
  const lost = { isUnanswered: true };
  const refused = { ret: 0 };
  const work = jest.fn().mockRejectedValueOnce(refused).mockRejectedValueOnce(lost);
  const { result } = renderHook(() => useSubmit(work, { asksAgain: true }));
  const tap = () => act(async () => void result.current[0]());
  const agree = () => act(async () => ask.mock.lastCall![2]!.find(({ text }) => text === '确定')!.onPress!());
  await tap();
  // A refusal has been told, and the next tap sends at once.
  expect([told.mock.calls.length, ask.mock.calls.length]).toEqual([0, 0]);
  await tap();
  expect(told.mock.calls.map(([words]) => words)).toEqual([unansweredWords]);
  work.mockRejectedValueOnce(refused).mockResolvedValueOnce(undefined).mockResolvedValue(true);
  for (let asked = 1; asked <= 3; asked += 1) {
    await tap();
    expect([ask.mock.calls.length, work.mock.calls.length]).toEqual([asked, asked + 1]);
    expect(takeAway).toHaveBeenCalledTimes(asked - 1);
    await agree();
  }
  await tap();
  expect([ask.mock.calls.length, work.mock.calls.length]).toEqual([3, 6]);
  jest.useRealTimers();
});

test('a tap that only reads tells that nothing came, to who still waits for it', async () => {
  const told = jest.mocked(shortToast).mockClear();
  const work = jest.fn().mockRejectedValue({ isUnanswered: true });
  const { result } = renderHook(() => useGuarded(work));
  const tap = () => act(async () => void result.current[0]());
  await tap();
  expect(told.mock.calls).toEqual([['请求失败']]);
  work.mockImplementation(async () => {
    mockShown.route = 'BillManager';
    throw { isUnanswered: true };
  });
  await tap();
  expect(told).toHaveBeenCalledTimes(1);
});

test('after a lost answer nothing more goes out before the user has seen what became of it', async () => {
  jest.useFakeTimers();
  const told = jest.mocked(shortToast).mockClear();
  const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
  const work = jest.fn().mockRejectedValue({ isUnanswered: true });
  // What fails meanwhile puts no other words in the place of these.
  const reload = async () => expect(isSilenced(new Error('offline'))).toBe(true);
  const { result } = renderHook(() => useSubmit(work, { reload }));
  const tap = () => act(async () => void result.current[0]());
  await tap();
  await pass(3000);
  await tap();
  expect([work.mock.calls.length, told.mock.calls.map(([words]) => words)]).toEqual([
    1,
    [unansweredWords, unansweredWords],
  ]);
  await pass(1000);
  await tap();
  expect(work).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});

test('an answer or a failure that a newer request has overtaken changes nothing', async () => {
  const applied: string[] = [];
  const { result } = renderHook(() => useLatest());
  const apply = (answer: string) => applied.push(answer);
  const later = (answer: string) => new Promise<string>(resolve => setTimeout(resolve, 5, answer));
  const slow = result.current(later('slow'), apply);
  const failing = result.current(Promise.reject(new Error('old')), apply);
  const quick = result.current(Promise.resolve('quick'), apply);
  await Promise.all([slow, failing, quick]);
  expect(applied).toEqual(['quick']);
  await expect(result.current(Promise.reject(new Error('new')), apply)).rejects.toThrow('new');
});

test('an answer about something else is never shown, and a failure leaves what is known', async () => {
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
  expect(shown()).toEqual([undefined, true, false]);
  await act(async () => answers[1]!.resolve('two'));
  act(() => void result.current.reload());
  expect(shown()).toEqual(['two', true, false]);
  await act(async () => answers[2]!.reject());
  expect(shown()).toEqual(['two', false, true]);
  act(() => void result.current.reload());
  await act(async () => answers[3]!.resolve(undefined));
  expect(shown()).toEqual([undefined, false, false]);
  expect(answers.map(({ id }) => id)).toEqual([1, 2, 2, 2]);
});
