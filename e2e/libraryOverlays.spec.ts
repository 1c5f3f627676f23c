/*
 * Checks layers that lie over a page: stacked sheets that the back key closes one by one, and push
 * messages that leave the rest of the page usable.
 */
import { expect, hasTold, test } from './fixtures';

const open = (name: string, more = '') => `/gallery?kit=library&name=${name}${more}`;

test('Android’s back key closes only the topmost sheet', async ({ page }) => {
  await page.goto(open('ZVModal', '&os=android'));
  await page.getByText('底部').click();
  await page.getByText('再打开一层').click();
  // Both sheets contain this text, so its count is the number of open sheets.
  const sheets = page.getByText('配送说明');
  await expect(sheets).toHaveCount(2);
  await page.goBack();
  await expect(sheets).toHaveCount(1);
  await page.goBack();
  await expect(sheets).toHaveCount(0);
  await expect(page.getByText('底部')).toBeVisible();
});

test('push messages drop in with the first on top, and the page beside them can still be used', async ({
  page,
}) => {
  await page.goto(open('PushAlert'));
  await page.getByText('三条消息').click();
  await expect(page.getByText('新订单')).toBeVisible();
  await expect(page.getByText('到货提醒')).toBeHidden();
  // Pressed while the first message is still shown, which proves that the message doesn't block
  // the page.
  await page.getByText('短提示').click();
  await hasTold(page, '已提交，等待仓库确认');
  await page.getByRole('button', { name: '我知道了' }).click();
  // The next message comes into view once the one on top has been dismissed.
  await expect(page.getByText('到货提醒')).toBeVisible();
});
