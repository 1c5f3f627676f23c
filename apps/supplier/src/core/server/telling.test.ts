import { shortToast } from '@zv/toasts';
import { shown, told } from './telling';

jest.mock('@zv/toasts', () => ({ shortToast: jest.fn() }));

test('the reason of a refusal is told over the page that asked, and over no other', async () => {
  for (const leave of [() => {}, () => (shown.tab += 1)]) {
    const call = told(Promise.reject({ error: { message: '活动暂停' } }));
    leave();
    await expect(call).rejects.toBeTruthy();
  }
  expect(jest.mocked(shortToast).mock.calls).toEqual([['活动暂停']]);
});
