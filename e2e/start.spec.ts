/*
 * Follows the app from its first start through consent, login, choice of company, expiry and
 * sign-out, and checks how screens open and close on top of the tabs. Tests about the login use
 * the form through logIn; the others sign in by address and may name a screen to open at once.
 * Slow or broken networks are imitated with routes, and the phone's back key with the browser's
 * history. A company name on the home tab is the usual sign that the login has finished.
 */
import { dragByFinger } from './drag';
import { expect, type Locator, type Page, test } from './fixtures';
import { rest, tapTwice } from './touch';

/**
 * Expects the login screen to be open and returns after choosing the account. It doesn't wait for
 * the result, because some accounts lead to a choice of company or a refusal.
 */
const logIn = async (page: Page, phone: string) => {
  await page.getByRole('button', { name: '账号 登录' }).click();
  await page.getByRole('button', { name: phone }).click();
};

const tabs = ['首页', '报价', '订单', '我的'];

test('the first start asks for consent and signs in; the next one opens the tabs directly', async ({
  page,
}) => {
  await page.goto('/');
  await expect(page.getByText('服务协议和隐私政策')).toBeVisible();
  await page.getByText('确定', { exact: true }).click();
  await expect(page.getByText('服务协议和隐私政策')).toBeHidden();
  await logIn(page, '13800000001');
  for (const tab of tabs) await expect(page.getByText(tab, { exact: true }).last()).toBeVisible();
  await expect(page.getByText('北京绿源蔬菜配送有限公司')).toBeVisible();

  // A reload keeps the browser's storage, so this is a second start with the consent and login
  // already given.
  await page.reload();
  await expect(page.getByText('北京绿源蔬菜配送有限公司')).toBeVisible();
  await expect(page.getByText('服务协议和隐私政策')).toBeHidden();
});

test('several accounts are offered by company, and can be switched from the home tab', async ({ page }) => {
  await page.goto('/?os=ios');
  await page.getByText('确定', { exact: true }).click();
  await logIn(page, '13800000002');
  await expect(page.getByText('果然好水果批发商行', { exact: true })).toBeVisible();
  await page.getByRole('button', { name: '上海' }).click();
  await expect(page.getByText('上海绿源蔬菜配送有限公司')).toBeVisible();

  // One dialog at a time.
  await expect(page.getByRole('button', { name: '同意签署' })).toBeVisible();
  // A count of zero means that the second dialog isn't even present behind the first.
  await expect(page.getByText('我知道了')).toHaveCount(0);
  await page.getByRole('button', { name: '同意签署' }).click();
  await page.getByText('我知道了').click();
  // The short city name on the home tab opens the choice. It is closed once without choosing, to
  // show that it can be opened again.
  await page.getByText('上海', { exact: true }).click();
  await page.getByRole('button', { name: '关闭' }).click();
  await page.getByText('上海', { exact: true }).click();
  await page.getByRole('button', { name: '杭州' }).click();
  await expect(page.getByText('果然好水果批发商行（杭州店）')).toBeVisible();
});

test('until the banners load, the menu keeps its place from the last start', async ({ page }) => {
  await page.goto('/?login=13800000001');
  const entry = page.getByText('预约', { exact: true });
  const place = async () => (await entry.boundingBox())?.y;
  // The position is only worth remembering once a banner is there, since the banners take part in
  // the layout above the menu.
  await expect(page.getByLabel('供应商调研').first()).toBeAttached();
  const atRest = await place();
  // A handler that does nothing leaves the request pending, so the page stays in the state before
  // the banners load.
  await page.route('**/home/indexNew', () => {});
  await page.reload();
  await expect(entry).toBeVisible();
  await expect(page.getByLabel('供应商调研')).toHaveCount(0);
  expect(await place()).toBe(atRest);
});

test('without a network the login is kept, and opens the tabs when the network is back', async ({ page }) => {
  await page.route('**/login/login', route => route.abort());
  await page.goto('/?login=13800000001');
  const again = page.getByRole('button', { name: '重试' });
  await expect(again).toBeVisible();
  // The pattern must equal the one given to route, or the requests would still be aborted.
  await page.unroute('**/login/login');
  await again.click();
  await expect(page.getByText('北京绿源蔬菜配送有限公司')).toBeVisible();
});

test('a late answer never shows the money of one company under the name of the next', async ({ page }) => {
  // Builds the home tab's answer around one amount: 100 appears on the page as 100.00.
  const sum = (total: number) => ({
    json: { ret: 1, data: { supplierStatistics: { statisticsData: [{ weekStart: '12-14', def1: total }] } } },
  });
  const nothing = { json: { ret: 1, data: null } };
  // Empty answers keep messages and notices from opening dialogs over the home tab, so this test
  // has none to dismiss.
  await page.route(/forceMsgList|isFristNotice/, route => route.fulfill(nothing));
  await page.route('**/home/indexNew', route => route.fulfill(sum(100)));
  await page.goto('/?login=13800000002');
  await expect(page.getByText('100.00')).toBeVisible();

  // Does nothing until a request arrives; the handler below then stores how to answer it. Of
  // several handlers for a pattern the newest runs first, so this one takes over from the answer
  // with 100.
  let answerLate = () => Promise.resolve();
  await page.route('**/home/indexNew', route => {
    answerLate = () => route.fulfill(sum(200));
  });
  // Leaving the home tab and coming back makes it request its data again, still for the first
  // company. That request is the one held back.
  await page.getByText('报价', { exact: true }).click();
  await page.getByText('首页', { exact: true }).click();
  await page.getByText('北京', { exact: true }).click();
  // The next company gets no amount at all, so any 100.00 or 200.00 seen later must belong to the
  // previous one.
  await page.route('**/home/indexNew', route => route.fulfill(nothing));
  await page.getByRole('button', { name: '杭州' }).click();
  await expect(page.getByText('果然好水果批发商行（杭州店）')).toBeVisible();
  // The wait begins before the answer is sent, since the event could otherwise pass unnoticed.
  const late = page.waitForEvent('requestfinished', request => request.url().endsWith('/home/indexNew'));
  await answerLate();
  await late;
  await expect(page.getByText(/^[12]00\.00$/)).toHaveCount(0);
});

test('a refused passport returns to the login with the server’s message, each time', async ({ page }) => {
  await page.goto('/');
  await page.getByText('确定', { exact: true }).click();
  // The second round shows that a refusal leaves the login usable, and the good account afterwards
  // shows the same.
  for (let attempt = 0; attempt < 2; attempt += 1) {
    await logIn(page, '13800000003');
    await expect(page.getByText('该账号未开通供应商权限，请联系采购').first()).toBeVisible();
  }
  await logIn(page, '13800000001');
  await expect(page.getByText('北京绿源蔬菜配送有限公司')).toBeVisible();
});

test('a session that expires under an open screen leads to the login, and then to the tabs', async ({
  page,
}) => {
  await page.goto('/?login=13800000001&open=StockUp');
  await expect(page.getByText('历史平均销量').first()).toBeVisible();
  // Ends the sessions on the server while the page still shows its data; the app learns of it with
  // its next request.
  await page.request.post('/host/endSessions');
  // The home tab requests its data again.
  await page.goBack();
  await expect(page.getByRole('button', { name: '账号 登录' })).toBeVisible();
  await expect(page.getByText('登录已过期，请重新登录')).toBeVisible();
  await logIn(page, '13800000001');
  await expect(page.getByText('北京绿源蔬菜配送有限公司')).toBeVisible();
  await expect(page.getByRole('button', { name: '账号 登录' })).toBeHidden();
});

test('when the phone’s storage is full, the user can sign out and another one can sign in', async ({
  page,
}) => {
  await page.goto('/?login=13800000001');
  await page.getByText('我知道了').click();
  await page.getByText('我的', { exact: true }).click();
  // Replaces the method on the prototype, so from here on writes to localStorage and
  // sessionStorage both throw. It holds until the page is loaded again, and therefore covers the
  // sign-out and the next login.
  await page.evaluate(() => {
    Storage.prototype.setItem = () => {
      throw new Error('QuotaExceededError');
    };
  });
  await page.getByRole('button', { name: '退出当前账号' }).click();
  await logIn(page, '13800000002');
  await page.getByRole('button', { name: '杭州' }).click();
  await expect(page.getByText('果然好水果批发商行（杭州店）')).toBeVisible();
});

test('the back key closes an open choice first, and then the screen', async ({ page }) => {
  await page.goto('/?login=13800000001&open=StockUp');
  const stockUp = page.getByTestId('screen-StockUp');
  await stockUp.getByText('北京新发地一号仓', { exact: true }).first().click();
  const option = stockUp.getByRole('radio').first();
  await expect(option).toBeVisible();
  // The first step back is used up by the open choice, so the screen needs a second one.
  await page.goBack();
  await expect(option).toBeHidden();
  await expect(stockUp).toBeVisible();
  await page.goBack();
  await expect(stockUp).toHaveCount(0);
});

test('the second tap of a double tap opens no other screen', async ({ page }) => {
  await page.goto('/?login=13800000001&open=DistributionOrder');
  // The second tap falls on whatever has appeared under the finger, and neither opening nor
  // closing may let it act there.
  await tapTwice(page, page.getByText('锁货单', { exact: true }));
  await tapTwice(page, page.getByTestId('screen-LockGoods').getByRole('button', { name: '返回' }));
  await expect(page.getByTestId('screen-LockGoods')).toHaveCount(0);
  await expect(page.getByTestId('screen-DistributionOrder')).toBeVisible();
});

test('on iOS a swipe from the left edge closes the screen, and a swipe elsewhere doesn’t', async ({
  page,
}) => {
  await page.goto('/?os=ios&login=13800000001&open=StockUp');
  const stockUp = page.getByTestId('screen-StockUp');
  // Waits until the screen has stopped moving, so the drag doesn't start during its opening.
  await stockUp.click({ trial: true });
  await dragByFinger(page, stockUp, { dx: 180 });
  // Gives the drag a starting point 6 pixels from the left edge, where there is no element to
  // name. The cast hides that just these two members exist, so a helper calling another one would
  // fail here.
  const leftEdge = {
    async waitFor() {},
    boundingBox: async () => ({ x: 6, y: 400, width: 0, height: 0 }),
  } as unknown as Locator;
  // A short pull of 40 pixels, even from the edge, must leave the screen entirely in view; the one
  // of 250 closes it.
  await dragByFinger(page, leftEdge, { dx: 40, hold: true });
  await expect(stockUp).toBeInViewport({ ratio: 1 });
  await dragByFinger(page, leftEdge, { dx: 250 });
  await expect(stockUp).toHaveCount(0);
});

test('without consent the app closes, and can be opened again', async ({ page }) => {
  await page.goto('/');
  await page.getByText('取消', { exact: true }).click();
  await page.getByRole('button', { name: '供应商' }).click();
  // The question comes back because the refusal wasn't stored as an answer.
  await expect(page.getByText('服务协议和隐私政策')).toBeVisible();
});

test('an address can sign in and open a screen above the tabs, and back returns to them', async ({
  page,
}) => {
  // The parameters are JSON with a whole address inside, so they are encoded before they become
  // part of the query.
  const params = JSON.stringify({ url: `${test.info().project.use.baseURL}/richText/7`, title: '帮助' });
  await page.goto(`/?login=13800000001&open=WebViewLite&params=${encodeURIComponent(params)}`);
  await expect(page.frameLocator('iframe').getByText('平台网页 7')).toBeVisible();
  await page.goBack();
  await expect(page.locator('iframe')).toHaveCount(0);
  await expect(page.getByText('北京绿源蔬菜配送有限公司')).toBeVisible();
});

test('a hot fix is downloaded before the user is asked', async ({ page }) => {
  await page.goto('/?login=13800000001&update=hotfix');
  // The question appears only after the download, so waiting for it also waits for the update to
  // be ready.
  await page.getByText('有新的热修复，请安装更新').waitFor();
  // A tap in the first half second of a question only asks again.
  await rest(page);
  await page.getByText('立即更新').click();
  // The host installs it and starts the app again.
  await page.waitForURL(({ searchParams }) => !searchParams.has('update'));
});
