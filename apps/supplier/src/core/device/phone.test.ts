import { shortToast } from '@zv/toasts';
import { Linking } from 'react-native';
import { callPhone } from './phone';

jest.mock('@zv/toasts', () => ({ shortToast: jest.fn() }));

test.each([
  ['400-000-0000', 'tel:400-000-0000'],
  ['+86 138 0000 0001', 'tel:+8613800000001'],
  ['', undefined],
  ['*21*13800000001#', undefined],
  ['1;url=https://example.com', undefined],
])('%j opens %s', async (phone, address) => {
  jest.clearAllMocks();
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  // What newer Androids return.
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(false);
  await callPhone(phone);
  expect(open.mock.calls.flat()).toEqual(address ? [address] : []);
  expect(jest.mocked(shortToast).mock.calls.flat()).toEqual(address ? [] : ['不好意思，您的手机不支持']);
});

test.each([
  ['a phone without a dialler says so', false, ['不好意思，您的手机不支持']],
  ['a call that the user cancels on an iPhone shows no message', true, []],
])('%s', async (_name, hasDialler, words) => {
  jest.clearAllMocks();
  jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('Unable to open URL'));
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(hasDialler);
  await callPhone('400-000-0000');
  expect(jest.mocked(shortToast).mock.calls.flat()).toEqual(words);
});
