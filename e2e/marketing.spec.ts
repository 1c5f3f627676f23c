import { expect, test } from './fixtures';
import { tapTwice } from './touch';

test('a supplier applies for a coupon activity, and the platform takes it once', async ({ page }) => {
  await page.goto('/?os=ios&login=13800000001&open=MarketIndex');
  await page.getByRole('button', { name: '营销活动申请' }).click();
  const form = page.getByTestId('screen-MarketApply');
  await form.getByRole('tab', { name: '优惠券' }).click();
  const submit = form.getByRole('button', { name: '提交' }).last();

  await form.getByRole('button', { name: '活动城市:' }).last().click();
  await page.getByRole('checkbox', { name: '上海' }).click();
  await page.getByRole('checkbox', { name: '北京' }).click();
  await page.getByText('确认', { exact: true }).click();
  await expect(form.getByText('上海,北京')).toBeVisible();
  await form.getByRole('button', { name: '推广品类:' }).last().click();
  await page.getByRole('radio', { name: '蔬菜' }).click();
  await page.getByText('确认', { exact: true }).click();
  await form.getByLabel('手机号码:').last().fill('13800000001');
  await form.getByLabel('费用预算:').fill('5000');

  // The platform refuses what is incomplete, and nothing of it gets lost.
  await submit.click();
  await expect(page.getByText('请完整填写活动信息')).toBeVisible();
  await form.getByLabel('发券数量:').fill('800');
  const sent: string[] = [];
  page.on('request', request => {
    if (request.url().endsWith('/addSupplierPromotion')) sent.push(request.postData() ?? '');
  });
  await tapTwice(page, submit);
  await expect(page.getByText('提交成功')).toBeVisible();
  expect(sent).toHaveLength(1);
});
