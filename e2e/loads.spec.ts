/*
 * Guards against taps that hit something the user hasn't seen yet, because a load has just changed
 * the page. Each entry of `roads` brings a page to the moment before its last answer, and returns
 * the means to release that answer, to recognize it, and to press the button in question. The
 * shared test then taps twice: soon after the change, when nothing may happen, and a good second
 * later, when the same tap must work.
 */
import { expect, hasTold, type Locator, type Page, test } from './fixtures';
import { rest } from './touch';

/** Answers the calls in turn. The last answer waits until the returned function is called. */
async function answerInTurn(page: Page, path: string, ...answers: unknown[]) {
  // A promise runs its function at once, so the real resolver has replaced this empty one before
  // `deliver` is returned.
  let deliver = () => {};
  const isDue = new Promise<void>(resolve => {
    deliver = resolve;
  });
  await page.route(`**/${path}*`, async call => {
    // The last answer is never taken out of the list, so it serves any later calls too. With three
    // answers, two calls are answered at once and the third waits. With a single answer, the first
    // call already waits.
    const data = answers.length > 1 ? answers.shift() : await isDue.then(() => answers[0]);
    await call.fulfill({ json: { ret: 1, data } });
  });
  return deliver;
}

const open = (page: Page, os: string, route: string, params = {}) =>
  page.goto(
    `/?os=${os}&login=13800000001&open=${route}&params=${encodeURIComponent(JSON.stringify(params))}`,
  );

interface Road {
  /** Lets the load end. */
  deliver: () => void;
  /** Waits until the page shows what was loaded. */
  isLoaded: () => Promise<void>;
  button: Locator;
  /** Appears when the button has taken a tap. */
  effect: Locator;
}

/** What would be sent by mistake, and the way to the moment before the load ends. */
const roads: Record<string, (page: Page) => Promise<Road>> = {
  'a delivery that comes into sight under a shorter one': async page => {
    // Numbered names make the end of a list recognizable: 货12 exists only in the tall delivery.
    const lines = (count: number) => Array.from({ length: count }, (_, at) => ({ skuName: `货${at + 1}` }));
    const deliveries = (count: number) =>
      [count, 1].map((count, at) => ({
        bookId: at + 1,
        wareHouse: { id: 1 },
        poList: [{ procurementOrderItemList: lines(count) }],
      }));
    // Both tabs load at the start.
    const [tall, short] = [deliveries(12), deliveries(1)];
    // The two loads at the start use up both tall answers. The press on the tab below causes the
    // third call, which waits with the short one.
    const deliver = await answerInTurn(page, 'booking/orders', tall, tall, short);
    // The handler never answers, so the request stays open and the cover that a tap brings up
    // doesn't go away.
    await page.route('**/signinFromApp*', () => {});
    await open(page, 'ios', 'DeliverySignIn');
    await page.getByText('预约单ID: 1').first().click();
    await page.getByRole('tab', { name: '未签到' }).click();
    return {
      deliver,
      isLoaded: () => expect(page.getByText('货12')).toBeHidden(),
      button: page.getByRole('button', { name: '签到' }).nth(1),
      effect: page.getByTestId('cover'),
    };
  },
  'the ports that are left after a refused booking': async page => {
    const ports = (receivePortName: string) => ({
      // The vehicle sets out earlier.
      usableReceivePortList: [{ receivePortName, beginStr: '23:59' }],
    });
    const deliver = await answerInTurn(page, 'preOccupyWarehousePort', ports('东门'), ports('西门'));
    await page.route('**/bookingWarehousePort*', () => {});
    // Playwright asks the route added last first. This one refuses the first booking and is then
    // used up, so the next booking reaches the handler above and stays open.
    await page.route(
      '**/bookingWarehousePort*',
      call => call.fulfill({ json: { ret: 0, error: { msg: '已被预约' } } }),
      { times: 1 },
    );
    await open(page, 'android', 'ReservationPort', { skuList: [] });
    await page.getByRole('button', { name: '预约 东门' }).click();
    await hasTold(page, '已被预约');
    const button = page.getByRole('button', { name: '预约 西门' });
    return {
      deliver,
      isLoaded: () => expect(button).toBeVisible(),
      button,
      effect: page.getByTestId('cover'),
    };
  },
  'that less can be booked': async page => {
    const orders = (bookingWeight: number) => [
      {
        fProcurementOrder: 1,
        globalWarehouse: 1,
        procurementOrderItemList: [
          { fProcurementOrder: 1, fProcurementItem: 1, bookingWeight: 200 },
          { fProcurementOrder: 1, fProcurementItem: 2, bookingWeight },
        ],
      },
    ];
    // The second item can first be booked with 100 and then with 50. The total is 200 + 100 = 300
    // before the load, and 200 after it, the first item alone.
    const deliver = await answerInTurn(page, 'booking/orders', orders(100), orders(50));
    await open(page, 'ios', 'SearchOrderGoods');
    await page.getByRole('checkbox', { name: '全选' }).click();
    const button = page.getByRole('button', { name: '预约', exact: true });
    await button.click();
    await page.getByText('送货量：300').waitFor();
    // Back on the list, the orders are requested again, and this second answer is the one that
    // waits.
    await page.goBack();
    return {
      deliver,
      isLoaded: () => expect(page.getByText('合计预约量：200')).toBeVisible(),
      button,
      effect: page.getByText('送货量：200'),
    };
  },
  'the account of another city': async page => {
    await open(page, 'android', 'Account');
    await page.getByRole('button', { name: '编辑' }).click();
    await page.getByRole('button', { name: '确定' }).click();
    const account = page.getByLabel('账号', { exact: true });
    await account.fill('6228480010012345678');
    // Added only after the form has been opened and filled, because a single answer would hold
    // back the very first call.
    const deliver = await answerInTurn(page, 'queryAccountInfo', { account: '121908765410902' });
    await page.getByText('全国').click();
    await page.getByText('上海', { exact: true }).click();
    return {
      deliver,
      isLoaded: () => expect(account).toHaveValue('121908765410902'),
      button: page.getByRole('button', { name: '提交' }),
      effect: page.getByText('请输入正确的开户行行号').first(),
    };
  },
  'the next change of the company’s account': async page => {
    // The two changes differ in both values, so the page can tell the second from the one just
    // confirmed.
    const change = (accountNameNew: string) => [{ accountNameNew, uT: accountNameNew }];
    const deliver = await answerInTurn(page, 'getAccountEditInfo', change('甲'), change('乙'));
    await page.route('**/confirmAccountEdit*', call => call.fulfill({ json: { ret: 1 } }));
    await open(page, 'ios', 'ContractModify');
    const button = page.getByRole('button', { name: '同意修改' });
    await button.click();
    await rest(page);
    // The confirmation is answered at once. The change that follows it is held back until
    // `deliver` is called.
    await page.getByRole('button', { name: '确认' }).click();
    return {
      deliver,
      isLoaded: () => expect(page.getByText('乙')).toBeVisible(),
      button,
      effect: page.getByText('确认同意修改？'),
    };
  },
  'which suppliers there are to choose from': async page => {
    const deliver = await answerInTurn(page, 'getSupInfoByPassport', [
      { name: '绿源', supList: [1, 2].map(id => ({ fSupplier: id, fCity: id, cityStr: `城市${id}` })) },
    ]);
    // The login stays open, so the button keeps its progress indicator after a tap.
    await page.route('**/login/login*', () => {});
    await page.goto('/?os=android');
    await page.getByText('确定', { exact: true }).click();
    await page.getByRole('button', { name: '账号 登录' }).click();
    await page.getByRole('button', { name: '13800000002' }).click();
    const button = page.getByRole('button', { name: '城市2' });
    return {
      deliver,
      isLoaded: () => expect(button).toBeVisible(),
      button,
      effect: button.getByRole('progressbar'),
    };
  },
};

for (const [name, start] of Object.entries(roads)) {
  test(`a tap that comes before the user has seen ${name} does nothing`, async ({ page }) => {
    // The clock has to be in place before the page loads, or the page's timers would run on real
    // time.
    await page.clock.install();
    const { deliver, isLoaded, button, effect } = await start(page);
    await rest(page);
    // From here on the page's time stands still, so that no tap is late on a busy machine.
    await page.clock.pauseAt(Date.now() + 3000);
    // The user may have touched the page just before. The cancelled touch presses nothing.
    const finger = await page.context().newCDPSession(page);
    const touch = (type: 'touchStart' | 'touchCancel', ...touchPoints: { x: number; y: number }[]) =>
      finger.send('Input.dispatchTouchEvent', { type, touchPoints });
    await touch('touchStart', { x: 188, y: 46 });
    await touch('touchCancel');
    deliver();
    await isLoaded();
    // The first tap comes 400 ms after the change and must be ignored. The second one comes 1000
    // ms later, at 1400 ms, and must count.
    await page.clock.runFor(400);
    // Measured after the load, because the button may just have moved.
    const { x, y } = (await button.boundingBox())!;
    await page.touchscreen.tap(x + 10, y + 10);
    await page.clock.runFor(1000);
    // The second that ran before this gives a wrongly accepted tap time to show its effect. The
    // check itself doesn't wait.
    expect(await effect.isVisible()).toBe(false);
    await page.touchscreen.tap(x + 10, y + 10);
    await page.clock.runFor(1000);
    await expect(effect).toBeVisible();
  });
}
