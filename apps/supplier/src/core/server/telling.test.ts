/*
 * Checks when `tellFailure` speaks and with which words. A message goes out through the failure's
 * own `tell` or the mocked `shortToast`, so both are watched. `loadingToast` stays real, because
 * what it remembers of the last thing sent decides whether an unawaited failure is silent.
 */
import { loadingToast, readingTime, shortToast } from '@zv/toasts';
import { tellFailure, thisPage, turnPage } from './telling';

jest.mock('@zv/toasts', () => ({ ...jest.requireActual('@zv/toasts'), shortToast: jest.fn() }));
const told = jest.mocked(shortToast);
const tell = jest.fn();

beforeEach(() => jest.clearAllMocks());

test('a failure shows its message on the page that sent the request, and on no other', () => {
  const lost = { isUnanswered: true, page: thisPage(), tell };
  tellFailure(lost);
  turnPage();
  tellFailure(lost);
  // Even an awaited failure is silent here, since the page is compared before anything else.
  tellFailure(lost, { awaits: true });
  expect([tell.mock.calls.length, told.mock.calls.length]).toEqual([1, 0]);
});

test.each([
  ['a refusal', { ret: 0, error: { message: '活动暂停' } }, '活动暂停'],
  ['a refusal by the supplier API', { ret: 0, error: { msg: '系统繁忙' } }, '系统繁忙'],
  ['a refusal without a reason', { ret: 0 }, '操作失败，请稍后再试'],
  ['a refusal by HTTP status', { status: 500, error: { message: '维护中' }, tell }, '维护中'],
  ['no answer', { isUnanswered: true, tell }, '请求失败'],
])('a user who waits for the answer always reads a message: %s', async (_what, failure, words) => {
  // Here the user still reads the outcome of something sent.
  await loadingToast.during(Promise.reject()).catch(() => {});
  tellFailure(failure);
  expect([tell.mock.calls, told.mock.calls]).toEqual([[], []]);
  // `awaits` passes over both the quiet time and the failure's own `tell`.
  tellFailure(failure, { awaits: true });
  expect(told.mock.calls).toEqual([[words]]);
});

test('other failures show no message until the user has read the outcome of something sent', async () => {
  const clock = jest.spyOn(Date, 'now');
  for (const end of [Promise.resolve(), Promise.reject()]) {
    tell.mockClear();
    // In the second round `Date.now` is already mocked, so this start lies well after the first
    // round's outcome was read.
    const start = Date.now() + 10 * readingTime;
    clock.mockReturnValue(start);
    await loadingToast.during(end).catch(() => {});
    // One millisecond too early stays silent, so the single `tell` comes from the second time.
    for (const time of [readingTime - 1, readingTime]) {
      clock.mockReturnValue(start + time);
      tellFailure({ tell });
    }
    expect(tell).toHaveBeenCalledTimes(1);
  }
  clock.mockRestore();
});
