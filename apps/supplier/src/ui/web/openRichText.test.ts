/*
 * Checks that a page's key becomes both the address and the title which `WebViewLite` gets, using
 * a fake history.
 */
import type { History } from '@zv/host';
import { openRichText } from './openRichText';

test('an agreement opens by its number, under its own title', () => {
  const push = jest.fn();
  openRichText({ push } as unknown as History, 'loanConsent');
  expect(push).toHaveBeenCalledWith('WebViewLite', {
    url: 'http://localhost:5173/richText/1000861',
    title: '泽链贷个人信息告知同意函',
  });
});
