/*
 * Checks that overlays from different kits stack in the order in which they were opened, and that
 * a text box still fits into a low window. The first test opens three overlays from within each
 * other, then goes back one at a time.
 */
import { expect, test } from './fixtures';

for (const os of ['ios', 'android']) {
  test(`the last opened overlay of any kit is on top, and the back key closes only that on ${os}`, async ({
    page,
  }) => {
    await page.goto(`/gallery?kit=phone&name=Layers&os=${os}`);
    const button = (name: string) => page.getByRole('button', { name, exact: true });
    const below: string[] = [];
    for (const [opener, own] of [
      ['EntrySheet', '提交'],
      ['DialogView', '确定'],
      ['popupPicker', '完成'],
    ] as const) {
      // A trial click fails if the button is cut off or covered.
      await button(opener).click();
      await button(own).click({ trial: true });
      // Role locators skip what is hidden from assistive technology. A count of 0 thus means that
      // the lower overlays are out of reach, not closed: the loop below finds them again.
      for (const name of below) await expect(button(name)).toHaveCount(0);
      below.push(own);
    }
    // Going from the last opened to the first, each button must be reachable again before the back
    // key closes its overlay.
    for (const name of below.toReversed()) {
      await button(name).click({ trial: true });
      await page.goBack();
      await expect(button(name)).toHaveCount(0);
    }
    // With all overlays gone, the page itself can be used again.
    await button('EntrySheet').click({ trial: true });
  });
}

test('a text box fits into a low, wide window', async ({ page }) => {
  await page.setViewportSize({ width: 480, height: 320 });
  await page.goto('/?login=13800000001&open=DistributionOrder');
  await page.getByRole('button', { name: '出库' }).first().click();
  await expect(page.getByRole('button', { name: '确定' })).toBeInViewport({ ratio: 1 });
});
