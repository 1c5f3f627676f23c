/*
 * Runs the same answer through `accepted`, `taken` and `agreed` and compares their results. The
 * columns are the answer, its data, whether it was taken, whether it was agreed, and the number of
 * toasts.
 */
import { shortToast } from '@zv/toasts';
import { accepted, agreed, taken } from './envelope';

jest.mock('@zv/toasts', () => ({ shortToast: jest.fn() }));

test.each([
  ['data', { code: 1 }, { code: 1 }, true, true, 0],
  ['another code, which has no message', { code: 2 }, { code: 2 }, true, false, 1],
  ['a success without data', undefined, null, true, false, 1],
  [
    'a refusal, which has already been shown',
    { ret: 0, error: { msg: '稍后再试' } },
    undefined,
    false,
    false,
    0,
  ],
])('%s', async (_, answer, data, isTaken, isAgreed, messages) => {
  jest.mocked(shortToast).mockClear();
  // Of the three helpers only `agreed` shows a toast, so the count is 0 or 1.
  const call = () => Promise.resolve(answer);
  expect(await accepted(call())).toEqual(data);
  expect([await taken(call()), await agreed(call())]).toEqual([isTaken, isAgreed]);
  expect(shortToast).toHaveBeenCalledTimes(messages);
});
