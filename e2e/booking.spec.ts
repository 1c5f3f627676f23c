/*
 * Takes orders through the booking of a delivery: choosing an amount, a departure time and a slot,
 * showing the codes, signing in and finding the goods in stock. `openBookings` and `setOutEarly`
 * hold the steps that several tests repeat, and `scan` reads a code from the pixels of the screen,
 * as a real scanner would. The tests depend on known orders and booking numbers. The longest one
 * loads the page anew between its stages and expects its booking to be still there.
 */
import {
  BinaryBitmap,
  Code128Reader,
  HybridBinarizer,
  QRCodeReader,
  type Reader,
  RGBLuminanceSource,
} from '@zxing/library';
import { expect, hasTold, type Locator, type Page, test } from './fixtures';

/** The text that a scanner reads from a code on the screen. */
async function scan(page: Page, code: Locator, reader: Reader): Promise<string> {
  const box = (await code.boundingBox())!;
  // Readers need blank space around a code. The picture gains 20 points on the left and right but
  // only 10 above and below, so a code of 200 by 200 is taken as 240 by 220.
  const margin = 20;
  const picture = await page.screenshot({
    clip: {
      x: box.x - margin,
      y: box.y - margin / 2,
      width: box.width + 2 * margin,
      height: box.height + margin,
    },
  });
  // The picture is decoded in the page because Node has no canvas of its own. It travels as base64
  // text, since arguments of `evaluate` must be serializable.
  const { width, height, grey } = await page.evaluate(async data => {
    const image = await createImageBitmap(await (await fetch(`data:image/png;base64,${data}`)).blob());
    const canvas = new OffscreenCanvas(image.width, image.height).getContext('2d')!;
    canvas.drawImage(image, 0, 0);
    const pixels = canvas.getImageData(0, 0, image.width, image.height).data;
    // Each pixel is four values: red, green, blue and alpha. Keeping the indexes 0, 4, 8 and so on
    // leaves the red ones, which are enough as brightness for a dark code on a light ground, and
    // gives the width × height values that the source expects.
    return { width: image.width, height: image.height, grey: [...pixels].filter((_, at) => at % 4 === 0) };
  }, picture.toString('base64'));
  const source = new RGBLuminanceSource(Uint8ClampedArray.from(grey), width, height);
  // `decode` throws if it finds no code, so a caller that wants to try again has to catch that.
  return reader.decode(new BinaryBitmap(new HybridBinarizer(source))).getText();
}

/**
 * Closes the notice that greets a fresh load, then goes through the orders to the list of those
 * that can still be booked.
 */
async function openBookings(page: Page, os: string) {
  await page.goto(`/?os=${os}&login=13800000001`);
  await page.getByText('我知道了').click();
  await page.getByText('订单', { exact: true }).click();
  await page.getByText('预约送货', { exact: true }).click();
}

for (const [os, place] of [
  ['android', '首页'],
  ['ios', '更多'],
] as const) {
  test(`预约 on ${place} opens the orders that can be booked on ${os}`, async ({ page }) => {
    await page.goto(`/?os=${os}&login=13800000001`);
    await page.getByText('我知道了').click();
    // On ios the shortcut is reached through a further page. Its heading is awaited because
    // `last()` below picks from whatever is there at that moment.
    if (place === '更多') {
      await page.getByText(place, { exact: true }).click();
      await expect(page.getByRole('heading', { name: '快捷工具' })).toBeVisible();
    }
    await page.getByText('预约', { exact: true }).last().click();
    // Stricter than visible: the order must be on the screen without any further scrolling.
    await expect(page.getByText('订单ID 7101005').last()).toBeInViewport();
  });
}

/** The vehicle sets out in the first hour of the next day, early enough for every port. */
async function setOutEarly(page: Page) {
  await page.getByText('发车时间').click();
  const sheet = page.getByRole('dialog');
  // The mouse wheel acts on what lies under the pointer, hence the hover. The fourth slider holds
  // the hours, and -2000 is meant to overshoot its first row; the pattern at the end accepts any
  // date and minute but only the hour 00.
  await sheet.getByRole('slider').nth(3).hover();
  await page.mouse.wheel(0, -2000);
  await sheet.getByText('确定').click();
  await expect(page.getByText(/^[-\d]+ 00:\d\d$/)).toBeVisible();
}

test('an order is booked, delivered and taken into the warehouse’s stock', async ({ page }) => {
  await openBookings(page, 'android');
  await page.getByText('订单ID 7101005').last().click();
  const amount = page.getByLabel('胡萝卜未预约量');
  // Books 120 of 200, so 80 must remain once the booking has been made.
  await amount.fill('120');
  await page.getByRole('checkbox', { name: '胡萝卜' }).click();
  await expect(page.getByText('合计预约量：120')).toBeVisible();
  await page.getByRole('button', { name: '预约', exact: true }).click();
  await expect(page.getByText('送货量：120')).toBeVisible();
  await setOutEarly(page);
  // The names of these buttons end in a time, which tells a slot from the plain 预约 button pressed
  // earlier.
  await page
    .getByRole('button', { name: /^预约 .+ \d+:\d+$/ })
    .first()
    .click();
  await hasTold(page, '预约成功');
  // The rest can go with another delivery.
  await expect(amount).toHaveValue('80');

  await page.getByText('已预约', { exact: true }).click();
  // Another test expects the same number for its own new booking, so each test has to start from
  // the same untouched data.
  await expect(page.getByText('预约单ID: 71010003')).toBeVisible();
  await page.getByText('预约码').last().click();
  // The sheet writes no space after the colon, unlike the list, so the text in the list behind it
  // can't satisfy this line.
  await expect(page.getByText('预约单ID:71010003')).toBeVisible();
  // Both codes must carry the same number. A failed scan counts as an empty text, which differs
  // from the number, so the polling goes on.
  for (const [code, reader] of [
    ['qrcode', new QRCodeReader()],
    ['barcode', new Code128Reader()],
  ] as const) {
    // Tries again while the sheet is still moving.
    await expect.poll(() => scan(page, page.getByTestId(code), reader).catch(() => '')).toBe('71010003');
  }

  await page.goto('/?os=android&login=13800000001&open=DeliverySignIn');
  const waiting = page.getByText('签到', { exact: true });
  await expect(waiting).toHaveCount(3);
  // The new booking is the last of the three that wait, as its number in the other tab confirms.
  await waiting.last().click();
  await hasTold(page, '签到成功');
  await expect(waiting).toHaveCount(2);
  await page.getByRole('tab', { name: '已签到' }).click();
  await expect(page.getByText('预约单ID: 71010003')).toBeVisible();

  // Once the warehouse has weighed them, they count among today's stock.
  await page.goto('/?os=android&login=13800000001');
  await page.getByText('订单', { exact: true }).click();
  // Going to the other tab and back makes each attempt look at the list afresh. The short timeout
  // inside ends an attempt early, so that the next one can begin.
  await expect(async () => {
    await page.getByText('待入库', { exact: true }).click();
    await page.getByText('已入库', { exact: true }).click();
    // Today is listed first. Yesterday has the same number of lines.
    await expect(page.getByText(/^订单行\d+$/).first()).toHaveText('订单行6', { timeout: 2000 });
  }).toPass();
});

test('a booking that is started again but not finished frees its lines for another one', async ({ page }) => {
  await openBookings(page, 'ios');
  // The order is missing here because its lines belong to booking 71010001.
  await expect(page.getByText('订单ID 7101006')).toBeHidden();
  await page.getByText('已预约', { exact: true }).click();
  // Starting again already dissolves the old booking. Leaving the form must therefore remove
  // 71010001 from the booked ones and bring order 7101006 back among the open ones.
  await page.getByText('重新预约').click();
  await expect(page.getByText('送货量：96')).toBeVisible();
  await page.getByRole('button', { name: '返回' }).click();
  await expect(page.getByText('预约单ID: 71010001')).toBeHidden();
  await page.getByText('待预约', { exact: true }).click();
  await expect(page.getByText('订单ID 7101006').last()).toBeVisible();
});

test('a booking whose answer is lost is still listed as booked', async ({ page }) => {
  await openBookings(page, 'ios');
  await page.getByRole('button', { name: '搜索' }).click();
  // The list behind the search shows the same order, so the locators are bound to this screen.
  const search = page.getByTestId('screen-SearchOrderGoods');
  await search.getByText('订单ID 7101005').click();
  const amount = search.getByLabel('胡萝卜未预约量');
  await amount.click();
  // The whole amount is selected, so typing replaces it.
  await expect
    .poll(() => amount.evaluate((field: HTMLInputElement) => field.selectionEnd))
    .toBeGreaterThan(0);
  // A start of 0 alone would also fit a caret at the front with nothing selected, so the end is
  // awaited first.
  await expect.poll(() => amount.evaluate((field: HTMLInputElement) => field.selectionStart)).toBe(0);
  await page.keyboard.type('12.7');
  // The digits after the point are dropped together with it; dropping only the point would give
  // 127.
  await expect(amount).toHaveValue('12');
  await search.getByRole('checkbox', { name: '胡萝卜' }).click();
  await search.getByRole('button', { name: '预约', exact: true }).click();
  await setOutEarly(page);
  // `fetch` lets the server carry out the booking, then `abort` makes the call fail for the page.
  // The booking exists although the app never gets its answer. The route must be in place before
  // the slot is pressed.
  await page.route('**/booking/bookingWarehousePort', async call => {
    await call.fetch();
    await call.abort();
  });
  await page
    .getByRole('button', { name: /^预约 .+ \d+:\d+$/ })
    .first()
    .click();
  await page.getByText('查看已预约').click();
  await expect(page.getByText('预约单ID: 71010003')).toBeVisible();
  await expect(page.getByText('12', { exact: true })).toBeVisible();
});
