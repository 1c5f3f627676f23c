/*
 * Drives the order list through a browser: answering lines as deliverable or not, a session that
 * ends during an answer, the scroll position after a reload, a narrow layout and the way from the
 * stock to its orders. Where a test needs special data or a refusal, it puts a route in front of
 * listSupOrder or confirmPurchaseOrder, registered before the load or tap that sends the request.
 * Starting with a login parameter skips the consent and the login form, so those tests begin by
 * dismissing 我知道了.
 */
import { expect, test } from './fixtures';
import { rest } from './touch';

test('after the login, answering all orders empties the list and removes the home tab’s task', async ({
  page,
}) => {
  await page.goto('/');
  await page.getByText('确定', { exact: true }).click();
  await page.getByRole('button', { name: '账号 登录' }).click();
  await page.getByRole('button', { name: '13800000001' }).click();
  await page.getByText('我知道了').click();
  await page.getByText('去订单中心').click();

  // One line cannot be delivered, everything else can.
  const orders = page.getByText(/^订单ID/);
  await expect(orders.first()).toBeVisible();
  // This tap clears a selection, as the total of ￥0 confirms. The tick that follows then selects a
  // single line, and 无货 applies to that one alone.
  await page.getByText('全选').click();
  await expect(page.getByText('￥0', { exact: true })).toBeVisible();
  await page.getByRole('checkbox').nth(1).click();
  await page.getByText('无货', { exact: true }).click();
  await expect(page.getByText('确认无货可能会产生罚款')).toBeVisible();
  await page.getByText('确定', { exact: true }).click();
  // The first order's amount is now 65 yuan lower.
  await expect(page.getByText('¥829.60').first()).toBeVisible();
  // The remaining lines are selected again without a tap, so 有货 below answers the whole rest at
  // once.
  await expect(page.getByRole('checkbox', { name: '全选' })).toBeChecked();
  await page.getByText('有货', { exact: true }).click();
  await expect(page.getByText('暂无数据').first()).toBeVisible();

  await page.getByText('待入库', { exact: true }).click();
  await expect(page.getByText('北京新发地一号仓').first()).toBeVisible();
  await page.getByText('首页', { exact: true }).click();
  await expect(page.getByText('总金额').first()).toBeVisible();
  await expect(page.getByText('今日有订单需确认')).toBeHidden();
});

test('a session that expires leads to the login, and a new one continues', async ({ page }) => {
  await page.goto('/?login=13800000001');
  await page.getByText('我知道了').click();
  await page.getByText('去订单中心').click();
  await expect(page.getByText(/^订单ID/).first()).toBeVisible();

  // The sessions end inside the handler, before the request goes on. That way the confirmation
  // itself meets the expired session, not some earlier request.
  await page.route('**/confirmPurchaseOrder*', async answer => {
    await page.request.post('/host/endSessions');
    await answer.continue();
  });
  await page.getByText('有货', { exact: true }).click();
  await expect(page.getByRole('button', { name: '账号 登录' })).toBeVisible();

  await page.getByRole('button', { name: '账号 登录' }).click();
  await page.getByRole('button', { name: '13800000001' }).click();
  await page.getByText('去订单中心').click();
  await expect(page.getByText(/^订单ID/).first()).toBeVisible();
});

for (const os of ['android', 'ios']) {
  test(`a line stays under the finger when colleagues have answered others above it on ${os}`, async ({
    page,
  }) => {
    /** Whether colleagues have answered two lines of each order, also of the visible one. */
    let isAnswered = false;
    await page.route('**/listSupOrder*', async call => {
      // The real answer serves as a template, so the made-up orders keep its other fields.
      const answer = await (await call.fetch()).json();
      const [first] = answer.data;
      const linesOf = (order: number) =>
        [1, 2, 3, 4].map(at => ({
          ...first.items[0],
          id: order * 10 + at,
          fProcurementOrder: order,
          skuName: `货${order}.${at}${isAnswered ? '新' : ''}`,
        }));
      // After the answer, orders 0 to 8 lose their first two lines and orders 9 to 11 keep four.
      // Above 货8.3 that removes 18 lines: 16 in orders 0 to 7 and two in its own order.
      const orders = Array.from({ length: 12 }, (_, at) => ({
        ...first,
        fProcurementOrder: at,
        items: linesOf(at).slice(isAnswered && at < 9 ? 2 : 0),
      }));
      await call.fulfill({ json: { ...answer, data: orders } });
    });
    await page.route('**/confirmPurchaseOrder*', call => {
      isAnswered = true;
      return call.fulfill({ json: { ret: 0, error: { code: 500, msg: '订单已被处理' } } });
    });
    await page.goto(`/?os=${os}&login=13800000001`);
    await page.getByText('我知道了').click();
    await page.getByText('去订单中心').click();
    // Goes down one order at a time, which also works for a list that adds rows only while it
    // scrolls.
    for (let order = 1; order <= 8; order++) await page.getByText(`货${order}.3`).scrollIntoViewIfNeeded();
    // Unlike the calls before, this one scrolls even if the line is already visible, and aligns it
    // with the top where the list is long enough.
    await page.getByText('货8.3').evaluate(line => line.scrollIntoView());
    await rest(page);
    const before = await page.getByText('货8.3').boundingBox();
    await page.getByText('有货', { exact: true }).click();
    // Asking for the name with 新 waits for the reloaded row. The old name would match the row from
    // before the reload, whose distance is zero at once.
    const distance = async () => (await page.getByText('货8.3新').boundingBox())!.y - before!.y;
    await expect.poll(async () => Math.abs(await distance())).toBeLessThan(2);
  });
}

test('on a narrow phone a long warehouse name wraps beside the amount', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  const name = '北京市大兴区新发地农产品批发市场东区一号冷冻冷藏保鲜仓'.repeat(2);
  await page.route('**/listSupOrder*', async call => {
    const answer = await (await call.fetch()).json();
    for (const { items } of answer.data) for (const line of items) line.warehouseName = name;
    await call.fulfill({ json: answer });
  });
  await page.goto('/?os=android&login=13800000001');
  await page.getByText('我知道了').click();
  await page.getByText('去订单中心').click();
  const place = await page.getByText(name).first().boundingBox();
  const amount = await page.getByText('¥894.60').first().boundingBox();
  // The right edge of the name may touch the left edge of the amount but not pass it.
  expect(place!.x + place!.width).toBeLessThanOrEqual(amount!.x);
});

test('a day in the stock opens its orders', async ({ page }) => {
  await page.goto('/?os=ios&login=13800000001');
  await page.getByText('我知道了').click();
  await page.getByText('订单', { exact: true }).click();
  await page.getByText('已入库', { exact: true }).click();
  await page
    .getByText(/^订单行\d+$/)
    .first()
    .click();
  await expect(page.getByText('入库单')).toBeVisible();
  await expect(page.getByText(/^入库量:/).first()).toBeVisible();
});
