/*
 * Covers a supplier's marketing pages: the application for a coupon activity, and the results of
 * an activity with tables, charts and tabs. The first test counts the requests that leave the
 * page. The second makes the same sideways movement in different places and checks which part of
 * the page answers to it.
 */
import { dragByFinger } from './drag';
import { expect, hasTold, test } from './fixtures';
import { rest, tapTwice } from './touch';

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
  // The cities stand in the order in which they were ticked.
  await expect(form.getByText('上海,北京')).toBeVisible();
  await form.getByRole('button', { name: '推广品类:' }).last().click();
  await page.getByRole('radio', { name: '蔬菜' }).click();
  await page.getByText('确认', { exact: true }).click();
  await form.getByLabel('手机号码:').last().fill('13800000001');
  await form.getByLabel('费用预算:').fill('5000');

  // The platform refuses an incomplete form, and all typed values stay.
  await submit.click();
  await hasTold(page, '请完整填写活动信息');
  // The number of coupons was the missing value, so the form is complete from here on.
  await form.getByLabel('发券数量:').fill('800');
  const sent: string[] = [];
  // Listens only after the refused attempt, so the list holds just what the double tap sends. A
  // second entry would mean that the activity was applied for twice.
  page.on('request', request => {
    if (request.url().endsWith('/addSupplierPromotion')) sent.push(request.postData() ?? '');
  });
  await tapTwice(page, submit);
  await hasTold(page, '提交成功');
  expect(sent).toHaveLength(1);
});

for (const os of ['android', 'ios']) {
  test(`a finger scrolls a table and follows a chart on ${os}, and turns the page only elsewhere`, async ({
    page,
  }) => {
    // On this narrow screen the first table is wider than the page, so there is something to
    // scroll.
    await page.setViewportSize({ width: 360, height: 740 });
    await page.goto(`/?os=${os}&login=13800000001&open=Marketing`);
    await page.getByRole('button', { name: '番茄满减周' }).first().click();
    const effect = page.getByTestId('screen-MarketingDetail');
    const isShown = (name: string) =>
      expect(effect.getByRole('tab', { name })).toHaveAttribute('aria-selected', 'true');

    const chart = effect.getByTestId('chart-touch').first();
    await dragByFinger(page, chart, { dx: -150 });
    // Only the day and its value are shown.
    await expect(chart.getByText(/^\d/)).toHaveCount(2);
    await dragByFinger(page, effect.getByText('累计').first(), { dx: -150 });
    // The column 环比 comes completely into view, which shows that the table took the swipe.
    await expect(effect.getByText('环比').first()).toBeInViewport({ ratio: 1 });
    await rest(page);
    // Two swipes have gone sideways by now, and the tab must still be the first one.
    await isShown('经营数据');

    // All columns of this table fit on the screen, so the swipe turns the page.
    await effect.getByRole('tab', { name: '商户数据' }).click();
    // The same distance as before, but here the next tab becomes the selected one.
    await dragByFinger(page, effect.getByText('活跃商户').first(), { dx: -150 });
    await isShown('费用金额');
  });
}
