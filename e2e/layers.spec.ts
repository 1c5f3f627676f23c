import { expect, test } from './fixtures';

for (const os of ['ios', 'android']) {
  test(`what opens last lies on top, whichever kit draws it, and the back key closes it alone on ${os}`, async ({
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
      // A press needs its target in reach: not cut off, and under nothing else.
      await button(opener).click();
      await button(own).click({ trial: true });
      for (const name of below) await expect(button(name)).toHaveCount(0);
      below.push(own);
    }
    for (const name of below.toReversed()) {
      await button(name).click({ trial: true });
      await page.goBack();
      await expect(button(name)).toHaveCount(0);
    }
    await button('EntrySheet').click({ trial: true });
  });
}

test('a box to type in is whole in a low, wide window, too', async ({ page }) => {
  await page.setViewportSize({ width: 480, height: 320 });
  await page.goto('/?login=13800000001&open=DistributionOrder');
  await page.getByRole('button', { name: '出库' }).first().click();
  await expect(page.getByRole('button', { name: '确定' })).toBeInViewport({ ratio: 1 });
});
