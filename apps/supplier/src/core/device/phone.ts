import { shortToast } from '@zv/toasts';
import { Linking } from 'react-native';

/** 138****0001 */
export const splitNumber = (phone: string): string => phone.replace(/^(\d{3})\d{4}(\d{4})$/, '$1****$2');

/** Digits as people write them: 400-000-0000, +86 138 0000 0001. Nothing else may reach the dialler. */
const isPhoneNumber = (text: string) => /^\+?\d[\d\s()-]*$/.test(text.trim());

/** Opens the phone's dialler with a number. */
export async function callPhone(phone: string): Promise<void> {
  const address = `tel:${phone.replace(/\s/g, '')}`;
  // Doesn't check `canOpenURL` first: newer Androids say no unless the app's manifest lists the dialler.
  const isAble =
    isPhoneNumber(phone) &&
    (await Linking.openURL(address).then(
      () => true,
      // On an iPhone this also fails when the user cancels the call.
      () => Linking.canOpenURL(address).catch(() => false),
    ));
  if (!isAble) shortToast('不好意思，您的手机不支持');
}
