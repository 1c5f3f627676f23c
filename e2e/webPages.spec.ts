/*
 * Checks for both systems that a web page whose request fails shows a button to try again, and
 * that a press on it loads the page once requests pass.
 */
import { expect, test } from './fixtures';

for (const os of ['android', 'ios']) {
  test(`${os}: a web page that can't be loaded offers to try again`, async ({ page }) => {
    await page.route('**/richText/**', call => call.abort());
    if (os === 'ios') {
      // Simulates Firefox, which fires no event for a failed frame.
      await page.addInitScript(() => {
        const silence = (event: Event) =>
          (event.target as HTMLIFrameElement).contentDocument || event.stopImmediatePropagation();
        // Load events don't bubble, so `document` sees a frame's event only while capturing, which
        // is also before the frame's own listeners run.
        document.addEventListener('load', silence, { capture: true });
      });
    }
    await page.goto(`/?os=${os}&login=13800000001&open=PrivacyList`);
    await page.getByText('用户协议').click();
    const opened = page.getByTestId('screen-WebViewLite');
    const again = opened.getByRole('button', { name: '加载失败，点击重试' });
    await expect(again).toBeVisible();
    await page.unroute('**/richText/**');
    await again.click();
    await expect(opened.frameLocator('iframe').getByText('平台协议')).toBeVisible();
    await expect(again).toBeHidden();
  });
}
