/*
 * Exercises the legacy kit of the gallery: wheels, a calendar, sortable items, toasts and a
 * dialog. `open`, `row`, `settled` and `wheel` find the parts of a demo, and most tests then drag
 * something and compare the texts or positions. A sheet has to be settled before a drag, because
 * the drag works with a place that is measured once, at its beginning.
 */
import { dragByFinger, dragByMouse } from './drag';
import { expect, hasTold, type Locator, type Page, test } from './fixtures';

/**
 * One row of a wheel in points; the drags on wheels are multiples of it.
 */
const rowHeight = 44;
const open = (page: Page, name: string) => page.goto(`/gallery?kit=legacy&name=${name}`);
/**
 * Two levels above the label lies the whole row, which also contains the chosen value.
 */
const row = (page: Page, label: string) => page.getByText(label, { exact: true }).locator('../..');
/** Waits until a sheet has stopped sliding, before a drag. */
const settled = (place: Locator) => place.click({ trial: true });
const wheel = (page: Page, column: number) => page.getByRole('dialog').getByRole('slider').nth(column);

for (const [means, drag] of Object.entries({ mouse: dragByMouse, finger: dragByFinger })) {
  test(`a wheel turned by ${means} settles on a row, and the picker reports it`, async ({ page }) => {
    await open(page, 'Picker');
    await page.getByText('城市', { exact: true }).click();
    await settled(wheel(page, 0));
    // Not quite two rows: the wheel has to find its place by itself.
    await drag(page, wheel(page, 0), { dy: -2 * rowHeight, hold: true });
    const chosen = page.getByRole('dialog').getByText('广州').locator('..');
    const { y: top } = (await wheel(page, 0).boundingBox())!;
    // The chosen row must come to rest exactly 3 × 44 = 132 points below the top of the wheel. A
    // wheel that stopped between two rows would miss this.
    await expect.poll(async () => (await chosen.boundingBox())!.y - top).toBe(3 * rowHeight);
    await page.getByText('确定', { exact: true }).click();
    await expect(row(page, '城市')).toContainText('广州');
    await expect(page.getByRole('dialog')).toHaveCount(0);
  });
}

test('a new parent value gives the next wheel its own items; cancelling changes nothing', async ({
  page,
}) => {
  await open(page, 'Picker');
  await page.getByText('品类', { exact: true }).click();
  await settled(wheel(page, 0));
  // One row further in the first wheel changes the parent, so the second wheel has to offer items
  // of the new one.
  await dragByFinger(page, wheel(page, 0), { dy: -rowHeight, hold: true });
  await expect(page.getByRole('dialog').getByText('猪肉')).toBeVisible();
  await page.getByText('确定', { exact: true }).click();
  await expect(row(page, '品类')).toContainText('肉禽蛋 猪肉');

  await page.getByText('品类', { exact: true }).click();
  await settled(wheel(page, 0));
  // Turns the parent back and waits for its items, so there is a real change for the cancelling to
  // discard.
  await dragByFinger(page, wheel(page, 0), { dy: rowHeight, hold: true });
  await expect(page.getByRole('dialog').getByText('叶菜')).toBeVisible();
  await page.getByText('取消', { exact: true }).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(row(page, '品类')).toContainText('肉禽蛋 猪肉');
});

test('a range can begin in a month to which the finger has swiped', async ({ page }) => {
  // Installed before the page loads, so that the calendar opens in May 2024.
  await page.clock.install({ time: '2024-05-15T12:00:00' });
  await open(page, 'Calendar');
  await page.getByText('一段时间').click();
  const sheet = page.getByRole('dialog');
  const middle = sheet.getByRole('button', { name: '2024年5月14日' });
  await settled(middle);
  // A finger moving to the right brings the previous month, so 29 April can be pressed next.
  await dragByFinger(page, middle, { dx: 150 });
  await sheet.getByRole('button', { name: '2024年4月29日' }).click();
  await expect(sheet.getByText('请选择结束日期')).toBeVisible();
  // The chosen start must survive the turn to another month, or the range could not cross from
  // April into May.
  await sheet.getByRole('button', { name: '下个月' }).click();
  await sheet.getByRole('button', { name: '2024年5月3日' }).click();
  await expect(row(page, '一段时间')).toContainText('2024-04-29 至 2024-05-03');
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('a dragged item lets the others make room', async ({ page }) => {
  await open(page, 'DragSortable');
  const names = () => page.getByTestId('order-shift').textContent();
  await expect.poll(names).toBe('报价 订单 配送 对账 发票 资质 合同 通知 客服 设置');
  const item = page.getByText('订单', { exact: true }).first();
  // The parent of the text is its whole cell, so these are the distances to the next column and
  // the next row.
  const { width, height } = (await item.locator('..').boundingBox())!;
  // One column and one row further in a grid of four columns is 1 + 4 = 5 places on, so the item
  // goes from index 1 to 6 and those between move up by one.
  await dragByFinger(page, item, { dx: width, dy: height, hold: true });
  await expect.poll(names).toBe('报价 配送 对账 发票 资质 合同 订单 通知 客服 设置');
  // The last of the four columns can be reached.
  const third = page.getByText('对账', { exact: true }).first();
  // Goes from index 2 to 3 and changes places with 发票.
  await dragByFinger(page, third, { dx: width, dy: 0, hold: true });
  await expect.poll(names).toBe('报价 配送 发票 对账 资质 合同 订单 通知 客服 设置');
});

test('a toast covers the page, unless the caller says otherwise', async ({ page }) => {
  await open(page, 'Toast');
  const counter = page.getByRole('button', { name: /已点击/ });
  const { x, y } = (await counter.boundingBox())!;
  // Taps a bare place on the screen. A click on the button would wait until nothing covers it, and
  // so could never show that the toast catches the tap.
  const tap = () => page.touchscreen.tap(x + 20, y + 20);
  await page.getByText('成功', { exact: true }).click();
  await tap();
  await hasTold(page, '报价已提交');
  await expect(page.getByText('报价已提交')).toHaveCount(0);
  // Read after the toast has gone, so the tap was really caught and not just counted late.
  await expect(counter).toContainText('0 次');
  await page.getByText('不遮挡页面').click();
  await tap();
  await hasTold(page, '页面仍可操作');
  await expect(counter).toContainText('1 次');
});

test('a long text leaves the dialog’s button in reach on a small phone', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await open(page, 'Modal');
  await page.getByText('长说明', { exact: true }).click();
  const button = page.getByRole('dialog').getByRole('button', { name: '确定' });
  // A ratio of 1 asks for the whole button on the screen, not just its edge.
  await expect(button).toBeInViewport({ ratio: 1 });
  await button.click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});
