/*
 * Leads the guides of the gallery from their first step to the message that they are finished. One
 * test advances by buttons and by presses on the page, the other by the back key. Every step must
 * show its text before the next press.
 */
import { expect, hasTold, test } from './fixtures';

// Both words are names of locator methods, so `[press]()` calls either `click` or `tap` on the
// same element.
for (const press of ['click', 'tap'] as const) {
  test(`a guide walks over the page by ${press}, from element to element`, async ({ page }) => {
    await page.goto('/gallery?kit=library&name=guideManager');
    await page.getByText('逐项讲解')[press]();
    await page.getByRole('button', { name: '下一步' })[press]();
    await expect(page.getByText('按销量或库存排序, 也可以只看有货的商品')).toBeVisible();
    // A press beside the card and the element.
    await page.mouse.click(20, 700);
    await expect(page.getByText('仓库的通知会出现在这里。')).toBeVisible();
    await page.getByRole('button', { name: '下一步' })[press]();
    await page.getByRole('button', { name: '查找商品' })[press]();
    await hasTold(page, '引导已完成');
    await expect(page.getByRole('dialog')).toHaveCount(0);
  });
}

test('a window moves over the page to each element, and Android’s back key goes to the next one', async ({
  page,
}) => {
  await page.goto('/gallery?kit=library&name=guideManager&os=android');
  await page.getByText('开窗讲解').click();
  // The back key works only after the page has added its history entry.
  await page.waitForFunction(() => history.state?.phone);
  for (const text of ['请在 18:00 前完成备货', '按销量或库存排序', '仓库的通知会出现在这里']) {
    await expect(page.getByText(text)).toBeVisible();
    // Stands for the back key. It must advance the guide and not leave the page, or the next text
    // would never appear.
    await page.goBack();
  }
  await page.getByRole('button', { name: '查看' }).click();
  await hasTold(page, '引导已完成');
});
