/*
 * Covers the supplier's answers to receipts: refusing a return, rejecting a price change, picking
 * dates and appealing a charge. The first two tests enter through openReceipts and compare the
 * list before and after the answer. The last one takes control of the page's clock and holds back
 * reloaded data, so that a tap can be placed exactly when the list shifts.
 */
import { expect, hasTold, type Page, test } from './fixtures';
import { rest } from './touch';

async function openReceipts(page: Page, os: string, tab: string) {
  await page.goto(`/?os=${os}&login=13800000001`);
  await page.getByRole('button', { name: '我知道了' }).click();
  await page.getByText('单据', { exact: true }).click();
  await page.getByRole('tab', { name: tab }).click();
}

test('a return is refused with a reason, and the list shows the change', async ({ page }) => {
  await openReceipts(page, 'android', '退货单');
  // Locators are resolved at each use, so the last check reads the changed list and not the row as
  // it was here.
  const first = page.getByRole('button', { name: /^退货单ID/ }).first();
  await expect(first).toContainText('待供应商确认');
  const answer = page.getByRole('button', { name: '去确认' }).first();
  // Compares centres because the two parts may differ in height: a part at 100 that is 24 high has
  // its middle at 112.
  const middleOf = async (part: typeof answer) => {
    const { y, height } = (await part.boundingBox())!;
    return y + height / 2;
  };
  const countdown = page.getByText('后自动确认').first();
  expect(Math.abs((await middleOf(countdown)) - (await middleOf(answer)))).toBeLessThan(2);
  await answer.click();
  // The list has a button with the same name, so the search is limited to the detail screen.
  await page.getByTestId('screen-ReturnReceiptDetail').getByRole('button', { name: '去确认' }).click();
  await page.getByRole('checkbox', { name: '否' }).click();
  await page.getByRole('textbox', { name: '原因' }).fill('与司机核对过，数量无误');
  await page.getByRole('button', { name: '确认', exact: true }).click();
  await hasTold(page, '确认成功');
  await expect(first).toContainText('供应商确认不通过');
});

test('a changed price is rejected before its deadline, and the next one is too late', async ({ page }) => {
  await openReceipts(page, 'ios', '调整单');
  const details = page.getByRole('button', { name: '查看详情' });
  // Limited to the list, because the detail screen shows a countdown with the same ending.
  const waiting = page.getByTestId('screen-Receipt').getByText(/分后自动确认$/);
  await expect(waiting).toHaveCount(3);
  await details.first().click();
  await expect(page.getByText(/^1天5时\d+分后自动确认$/).last()).toBeVisible();
  await page.getByRole('button', { name: '拒绝' }).click();
  await page.getByRole('textbox', { name: '拒绝原因' }).fill('已按原价结算');
  await page.getByRole('button', { name: '确定' }).click();
  await hasTold(page, '价格调整未生效');
  await expect(waiting).toHaveCount(2);

  await details.nth(1).click();
  await page.getByRole('button', { name: '接受' }).click();
  await hasTold(page, '已超过确认时间，系统已自动确认');
  // The refusal leaves the detail screen open, with its buttons.
  await expect(page.getByRole('button', { name: '接受' })).toBeVisible();
});

test('the calendar’s usual ranges are visible in half a screen', async ({ page }) => {
  await page.setViewportSize({ width: 375, height: 400 });
  await page.goto('/?login=13800000001&open=Receipt');
  await page.getByRole('button', { name: '选择日期' }).click();
  // A ratio of 1 demands the whole button, not just an edge of it.
  await expect(page.getByRole('button', { name: '近半年' })).toBeInViewport({ ratio: 1 });
});

test('a tap on 去申诉 doesn’t appeal a receipt that has just come in above', async ({ page }) => {
  // The clock has to be installed before the page loads, so that the app's timers run on it.
  await page.clock.install();
  let loads = 0;
  const reloads: (() => void)[] = [];
  await page.route('**/chargesByDay*', async call => {
    const answer = await (await call.fetch()).json();
    const [goods] = answer.data.feeItem;
    answer.data.feeItem = [goods];
    loads += 1;
    // The first load is answered at once. Later ones get receipt 7001 in front and wait until the
    // test calls their resolver in reloads.
    if (loads > 1) {
      goods.feeList = [{ ...goods.feeList[0], id: 7001 }, ...goods.feeList];
      await new Promise<void>(resolve => reloads.push(resolve));
    }
    await call.fulfill({ json: answer });
  });
  const params = JSON.stringify({ feeDay: '2026-12-22', poId: 7101000 });
  await page.goto(`/?os=ios&login=13800000001&open=ReceiptServiceList&params=${encodeURIComponent(params)}`);
  await page.getByRole('button', { name: '20100-番茄' }).click();
  await page.getByRole('button', { name: '去申诉' }).click();
  await page.getByRole('textbox', { name: '报损数量' }).fill('1');
  await page.getByRole('textbox', { name: '备注' }).fill('已与仓库核对');

  // The appeal is refused so that the receipt can still be appealed after 取消.
  await page.route('**/chargeReceipts/appeal*', call =>
    call.fulfill({ json: { ret: 0, error: { code: 500, message: '稍后再试' } } }),
  );
  await page.getByRole('button', { name: '提交' }).click();
  await hasTold(page, '稍后再试');
  await page.getByRole('button', { name: '取消' }).click();
  const appeal = page.getByRole('button', { name: '去申诉' }).first();
  await rest(page);
  // The spot is measured before the new receipt arrives and then reused. Clicking the locator
  // would follow the button and miss the case being tested.
  const { x, y } = (await appeal.boundingBox())!;
  const tap = () => page.touchscreen.tap(x + 10, y + 10);

  // From here on the page's time stands still, so that the tap isn't late on a busy machine.
  await page.clock.pauseAt(Date.now() + 3000);
  for (const end of reloads) end();
  await expect(page.getByText('服务单ID：7001')).toBeVisible();
  // This tap comes right after the list has shifted and must open nothing, even after two seconds
  // of page time. The same spot then works, which shows that the tap was ignored because of its
  // timing and not its place.
  await tap();
  await page.clock.runFor(2000);
  await expect(page.getByRole('button', { name: '提交' })).toBeHidden();
  await tap();
  await page.clock.runFor(2000);
  await expect(page.getByRole('button', { name: '提交' })).toBeVisible();
});
