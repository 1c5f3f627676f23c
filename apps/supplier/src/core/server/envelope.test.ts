import { shortToast } from '@zv/toasts';
import { agreed } from './envelope';

jest.mock('@zv/toasts', () => ({ shortToast: jest.fn() }));

test.each([
  ['code 1 is done', { code: 1 }, true, 0],
  ['another code is told', { code: 2 }, false, 1],
  ['so is none', null, false, 1],
  ['a refusal has been told already', { ret: 0, error: { msg: '已处理' } }, false, 0],
])('of what is sent, %s', async (_, answer, isDone, messages) => {
  jest.mocked(shortToast).mockClear();
  expect(await agreed(Promise.resolve(answer))).toBe(isDone);
  expect(shortToast).toHaveBeenCalledTimes(messages);
});
