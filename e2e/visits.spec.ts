/*
 * Takes one visit from check-in to a recorded deal, then opens that deal from the visit list to
 * see that its amount and note arrived. Each step needs the state that the step before it left.
 */
import { expect, hasTold, test } from './fixtures';

test('a merchant is visited, and its order is recorded with the amount', async ({ page }) => {
  await page.goto('/?os=ios&login=13800000001&open=Visit');
  await page.getByRole('button', { name: '同意' }).click();
  const visits = page.getByTestId('screen-Visit');
  // Without `exact`, a name also matches longer ones that contain it. A click fails if its locator
  // matches several buttons, so `first()` settles on one.
  const step = (name: string) => visits.getByRole('button', { name, exact: true }).first();
  await step('到店签到').click();
  await hasTold(page, '签到成功');
  await step('拜访完成').click();
  await hasTold(page, '拜访已完成');
  await expect(page.getByText('拜访已完成')).toBeHidden();
  await step('成交').click();

  const deal = page.getByTestId('screen-VisitDeal');
  await deal.getByRole('button', { name: '上传图片' }).click();
  await page.getByText('从相册选择').click();
  await page.getByText('IMG_营业执照.jpg').click();
  // Typed character by character, as a user does.
  await deal.getByPlaceholder('0.00').pressSequentially('20.08');
  await deal.getByLabel('备注').fill('先订一周试试');
  await deal.getByRole('button', { name: '提交' }).click();
  await hasTold(page, '提交成功');
  await expect(deal).toBeHidden();

  await visits.getByText('￥20.08').click();
  const detail = page.getByTestId('screen-VisitDealDetail');
  await expect(detail.getByText('￥20.08')).toBeVisible();
  await expect(detail.getByText('先订一周试试')).toBeVisible();
});
