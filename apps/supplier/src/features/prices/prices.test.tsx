/*
 * Checks how typed prices are judged and added up, the list of current prices, and the whole way
 * of a quote from the list through the sheet to the server and back. The server calls are jest
 * mocks, so a test first sets their answers, then renders, and then reads the screen or the
 * recorded calls. Time is faked too: countdowns, the closing of the sheet and the change of day
 * wait until a test moves the clock. The hook before each test sets the same morning, no bids and
 * an accepted submit, and a test overrides what it needs.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { history } from '@zv/host';
import { PortalHost } from '@zv/legacy-kit';
import { putInViews, thing, touchCounts } from '@zv/phone/src/testing';
import { createRef } from 'react';
import { AppState, Keyboard, Platform } from 'react-native';
import { api } from '../../core/server/api';
import { readFacts } from '../../ui/testing';
import { unansweredWords } from '../../ui/useSubmit';
import { fetchQuotableGoods, type SpInfoItem } from './api';
import { CurrentPrice } from './CurrentPrice';
import { mistakeIn, totalOf } from './priceEntry';
import { Quotation } from './Quotation';
import { QuotationItem } from './QuotationItem';

// babel-jest lifts both jest.mock calls above the imports, so the components already get these
// objects when they load.
jest.mock('../../core/usage/tracking', () => ({ tracking: { click: jest.fn() } }));
// Only these four calls exist here. A component that used another one would find undefined and
// throw on calling it.
jest.mock('../../core/server/api', () => ({
  api: {
    srmSupPriceListCurrentPrice: jest.fn(),
    srmSupPriceListSpInfo: jest.fn(),
    queryBiddingStatus: jest.fn(),
    srmSupPriceSubmit: jest.fn(),
  },
}));

/**
 * Fires due timers inside act, so what they set is rendered before the next line. It does not wait
 * for promises; steps that depend on an answer use an async act instead.
 */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
/**
 * Changes only the type: this is the same function the components call, so an answer set on it
 * reaches them.
 */
const call = (name: keyof typeof api) => jest.mocked(api[name]);
/**
 * A refusal is an answer that resolves with ret 0 and an error. Calls that fail outright are
 * tested with a rejected promise instead.
 */
const refusal = (msg: string, code = 500) => ({ ret: 0, error: { code, msg } });

/**
 * One id fills both id fields and the name. The fields in more come last and win, even when
 * undefined, which is how a test leaves out offerNum.
 */
const goods = (id: number, more: Partial<SpInfoItem> = {}): SpInfoItem => ({
  supplierContentId: id,
  luStandardItemId: id,
  skuName: `商品${id}`,
  class1Str: '蔬菜',
  currentPrice: 3,
  priceUnit: '斤',
  skuIsOnline: 1,
  offerNum: 0,
  ...more,
});

/**
 * The rows stay the answer for later loads too, until a test sets another. Bids must be mocked
 * before this is called, since it returns only after the first load.
 */
async function showQuotation(...rows: SpInfoItem[]) {
  call('srmSupPriceListSpInfo').mockResolvedValue(rows);
  const list = createRef<{ refresh: () => void }>();
  render(
    <PortalHost>
      <Quotation ref={list} />
    </PortalHost>,
  );
  // The rows must therefore include goods(1); without it this waits until it times out.
  await screen.findByText('1-商品1');
  return list;
}

beforeEach(() => {
  // No test runs past midnight.
  jest.useFakeTimers({ now: new Date(2026, 11, 22, 9) });
  // This forgets the recorded calls but not the answers, so an answer set in one test would still
  // hold in the next. The two below are set back for that reason; the price lists get no default
  // and are set by the tests that load them.
  jest.clearAllMocks();
  call('queryBiddingStatus').mockResolvedValue([]);
  call('srmSupPriceSubmit').mockResolvedValue(null);
});

// The last column names the part that is reported, undefined meaning none. '5.' passes but '.5'
// does not, as a digit must come before the point. With two wrong parts the first in the order of
// priceNames is named: '5' + '1.234' + 'x' gives 运费.
test.each([
  ['5.', '', '', undefined],
  ['12.34', '0', '0.00', undefined],
  ['', '', '', '裸价'],
  ['0.00', '', '', '裸价'],
  ['12.345', '', '', '裸价'],
  ['.5', '', '', '裸价'],
  ['-1', '1.234', '', '裸价'],
  ['5', '1.234', 'x', '运费'],
  ['5', '', '1,5', '包装加工费'],
])('the price %j + %j + %j: mistake in %s', (basePrice, transportationFee, packageProcessFee, wrong) => {
  const mistake = mistakeIn({ basePrice, transportationFee, packageProcessFee });
  // For a right price wrong is undefined, and && hands that on as the expected value.
  expect(mistake).toBe(wrong && `${wrong}格式不正确, 小数点后面保留两位数字且大于零`);
});

// In the last case '0.1元' is read as 0.1 and '.' as NaN, which counts as 0. The sum
// 0.30000000000000004 becomes 0.30 through toFixed(2).
test('the total adds up the numbers at the start of each text', () => {
  expect(totalOf({ basePrice: '10', transportationFee: '2.5', packageProcessFee: '' })).toBe('12.50');
  expect(totalOf({ basePrice: '10', transportationFee: '2.5', packageProcessFee: '0.3' })).toBe('12.80');
  expect(totalOf({ basePrice: '0.1元', transportationFee: '0.2', packageProcessFee: '.' })).toBe('0.30');
});

describe('current prices', () => {
  const row = (id: number, currentPrice: number | null, skuIsOnline: 0 | 1 = 1) =>
    goods(id, { currentPrice, skuIsOnline });
  // Loads through the ref, as a parent would, and hands back refresh for a second load. The async
  // act lets the mocked answer arrive and be drawn before refresh returns.
  const show = async () => {
    const list = createRef<{ refresh: () => void }>();
    render(
      <PortalHost>
        <CurrentPrice ref={list} />
      </PortalHost>,
    );
    const refresh = () => act(async () => list.current!.refresh());
    await refresh();
    return refresh;
  };

  // Price 0 reads ￥0 and null reads 暂无, so the two must not be mixed up by a test for falsy
  // values. After 未上线 is pressed the offline row 3 is there and row 1 is gone, still with a single
  // request.
  test('a price of 0 is shown, and the filter needs no new request', async () => {
    call('srmSupPriceListCurrentPrice').mockResolvedValue([row(1, 0), row(2, null), row(3, 7, 0)]);
    await show();
    expect(readFacts()).toMatchObject({ '1-商品1': '一级分类:蔬菜', '一级分类:蔬菜': '￥0' });
    expect(screen.getByText('暂无')).toBeTruthy();
    fireEvent.press(screen.getByText('未上线'));
    expect(screen.getByText('￥7.00')).toBeTruthy();
    expect(screen.queryByText('￥0')).toBeNull();
    expect(call('srmSupPriceListCurrentPrice')).toHaveBeenCalledTimes(1);
  });

  test('yesterday’s prices are not shown while today’s load', async () => {
    // The second request never settles, which holds the list between asking and answer, where old
    // prices could still be seen.
    call('srmSupPriceListCurrentPrice')
      .mockResolvedValueOnce([row(1, 7)])
      .mockReturnValue(new Promise(() => {}));
    const refresh = await show();
    expect(screen.getByText('￥7.00')).toBeTruthy();
    // Moves the date without firing timers, so the refresh that follows is what meets the new day.
    jest.setSystemTime(Date.now() + 24 * 3_600_000);
    await refresh();
    expect(screen.queryByText('￥7.00')).toBeNull();
    expect(call('srmSupPriceListCurrentPrice')).toHaveBeenCalledTimes(2);
  });

  test('a version that is no longer served ends the app', async () => {
    // Replaced so that pressing 确定 is only counted.
    const quit = jest.spyOn(history, 'quit').mockImplementation(() => {});
    call('srmSupPriceListCurrentPrice').mockResolvedValue(refusal('版本过低', -10000));
    await show();
    fireEvent.press(await screen.findByText('确定'));
    expect(quit).toHaveBeenCalledTimes(1);
  });
});

describe('quoting', () => {
  // Fits the button of goods with a daily limit, such as 报价0/4, and that of a running bid. The
  // index counts these buttons in list order, from 0.
  const open = (index = 0) => fireEvent.press(screen.getAllByText(/^报价.*\/4$|不限次报价/)[index]!);
  const type = (text: string) => fireEvent.changeText(screen.getByLabelText('裸价'), text);
  const submit = () => fireEvent.press(screen.getByText('提交'));

  test('four quotes are the limit, except while a bid runs', async () => {
    // Goods 2 has two entries. The one with state 1 is the running bid, so its price 2.5 is shown
    // as ￥2.50 and not the 1 of the other.
    call('queryBiddingStatus').mockResolvedValue([
      { supplierContentId: 2, state: 2, price: 1 },
      { supplierContentId: 2, state: 1, price: 2.5 },
    ]);
    await showQuotation(
      goods(1, { offerNum: 4 }),
      goods(2, { offerNum: 4 }),
      goods(3, { offerNum: undefined }),
    );
    // The bids of all rows are asked for in one request, with the ids joined by commas.
    expect(call('queryBiddingStatus')).toHaveBeenCalledWith({ supplierContentIdStr: '1,2,3' });
    expect(screen.getByText('￥2.50')).toBeTruthy();
    // Goods 1 has used its four quotes. Goods 3 has no count at all, and that blocks the sheet as
    // well: it is not taken for 0.
    for (const full of [0, 2]) {
      open(full);
      expect(screen.getByText('报价次数已达上限')).toBeTruthy();
      expect(screen.queryByText('提交')).toBeNull();
    }
    // Goods 2 has four quotes too, but its bid lifts the limit.
    open(1);
    expect(screen.getByText('提交')).toBeTruthy();
  });

  test('a double tap sends one quote, and a refused one stays on the sheet', async () => {
    await showQuotation(goods(1));
    open();
    // The sheet shows them itself, since it covers the list.
    for (const text of ['1-商品1', '当前价格:￥3.00(计价单位:斤)'])
      expect(screen.getByText(text)).toBeTruthy();
    // Pasted with a blank behind it.
    type('3.5 ');
    let answer = (_: unknown) => {};
    // The promise is resolved by hand later, so both taps fall into the time when the first quote
    // is still unanswered.
    call('srmSupPriceSubmit').mockReturnValue(new Promise(resolve => (answer = resolve)) as never);
    const button = screen.getByText('提交');
    fireEvent.press(button);
    fireEvent.press(button);
    await act(async () => answer(refusal('报价过高')));
    // One call for two taps. The blank behind 3.5 is gone, and it has to go before the check,
    // since mistakeIn would refuse '3.5 '. Fees left out are sent as empty strings.
    expect(call('srmSupPriceSubmit').mock.calls).toEqual([
      [
        {
          supplierContentId: 1,
          basePrice: '3.5',
          transportationFee: '',
          packageProcessFee: '',
          status: 1,
        },
      ],
    ]);
    expect(screen.getByText('报价过高')).toBeTruthy();
    expect(screen.getByDisplayValue('3.5')).toBeTruthy();

    // An answer without data is a success too.
    call('srmSupPriceSubmit').mockResolvedValue(null);
    submit();
    await screen.findByText('报价成功');
    pass(500);
    expect(screen.queryByText('提交')).toBeNull();
    // The first load came with the list, the second follows the accepted quote. The refused one
    // caused none.
    expect(call('srmSupPriceListSpInfo')).toHaveBeenCalledTimes(2);
    // The sheet opens empty for the next quote.
    open();
    expect(screen.getByLabelText('裸价').props.value).toBe('');
  });

  test('a supplier without goods to quote reads that there are none', async () => {
    // Rows of null count as an empty list. showQuotation can't be used here, as it waits for a
    // row.
    call('srmSupPriceListSpInfo').mockResolvedValue(null);
    render(<Quotation />);
    expect(await screen.findByText('暂无数据')).toBeOnTheScreen();
  });

  test.each([
    ['quote', 2, '报价3/4'],
    ['bid', 1, '不限次报价'],
  ])('an accepted %s shows in its row at once, even if the reload fails', async (_kind, state, button) => {
    // The same goods in two roles: with state 2 the quote counts and 2 becomes 3 of 4; with state
    // 1 it is a running bid, whose button has no count.
    call('queryBiddingStatus').mockResolvedValue([{ supplierContentId: 1, state, price: 9 }]);
    await showQuotation(goods(1, { offerNum: 2, status: 2, statusStr: '无货' }));
    open();
    type('3.5');
    fireEvent.changeText(screen.getByLabelText('运费'), '0.3');
    // Reloads fail from here on, so the new count and ￥3.80 (3.5 + 0.3) can only come from the
    // accepted quote itself.
    call('srmSupPriceListSpInfo').mockRejectedValue(new Error());
    await act(async () => submit());
    pass(500);
    expect(readFacts()).toMatchObject({ 今日报价: '￥3.80' });
    expect(screen.getByText(button)).toBeOnTheScreen();
  });

  test('the sheet stays until the quote’s answer; when none comes, the goods show whether it has arrived', async () => {
    await showQuotation(goods(1));
    open();
    type('3.5');
    let lose = (_: unknown) => {};
    call('srmSupPriceSubmit').mockReturnValue(new Promise((_, reject) => (lose = reject)) as never);
    await act(async () => submit());
    // Until the answer is there the sheet offers no 取消 and a cover is up.
    expect([screen.queryByText('取消'), screen.getByTestId('cover')]).toEqual([null, expect.anything()]);
    // Set before the quote fails, because that failure leads to the reload. One quote at 3.5 in
    // this answer tells that the server did take it.
    call('srmSupPriceListSpInfo').mockResolvedValue([goods(1, { offerNum: 1, todayDeclarePrice: 3.5 })]);
    // Unlike a refusal, which keeps the sheet open, a missing answer closes it: the price may have
    // arrived, and the reloaded row shows it.
    await act(async () => lose({ isUnanswered: true }));
    pass(500);
    expect(screen.queryByText('提交')).toBeNull();
    expect([screen.getByText(unansweredWords), screen.getByText('报价1/4')]).toBeTruthy();
    expect(readFacts()).toMatchObject({
      一级分类: '蔬菜',
      当前价格: '￥3.00(计价单位:斤)',
      今日报价: '￥3.50',
    });
  });

  test('a reload sets each countdown anew, and a refused reload leaves them running', async () => {
    call('queryBiddingStatus').mockResolvedValue([1, 2].map(id => ({ supplierContentId: id, state: 1 })));
    // Both are running bids, but goods 2 has 0 seconds left and shows no countdown, hence one
    // match.
    const list = await showQuotation(goods(1, { remaindTime: 500 }), goods(2, { remaindTime: 0 }));
    expect(screen.getAllByText(/^\d+分\d+秒$/)).toHaveLength(1);
    // 70 seconds read as 1分10秒, replacing the 0 that goods 2 had before.
    call('srmSupPriceListSpInfo').mockResolvedValue([goods(2, { remaindTime: 70 })]);
    await act(async () => list.current!.refresh());
    expect(await screen.findByText('1分10秒')).toBeTruthy();
    // The goods would still load, but the bids are refused. That alone must leave the rows and
    // their countdown as they are.
    call('queryBiddingStatus').mockResolvedValue(refusal('系统繁忙'));
    await act(async () => list.current!.refresh());
    expect(screen.getByText('1分10秒')).toBeTruthy();
  });

  test('a button takes a tap right after a reload, although the bid has less time left', async () => {
    const button = thing('不限次报价');
    putInViews(button);
    call('queryBiddingStatus').mockResolvedValue([{ supplierContentId: 1, state: 1 }]);
    const list = await showQuotation(goods(1, { remaindTime: 500 }));
    // Lets 3 seconds go by, reloads with the changed goods, and tells whether a touch on the
    // button counts right afterwards.
    const countsAfter = async (more: Partial<SpInfoItem>) => {
      pass(3000);
      call('srmSupPriceListSpInfo').mockResolvedValue([goods(1, more)]);
      await act(async () => list.current!.refresh());
      return touchCounts(100, 300, button);
    };
    // Of 500 seconds 496 are left after 3: less time alone must not void the tap. In the next step
    // the price also goes from 3 to 4, and the tap no longer counts.
    expect(await countsAfter({ remaindTime: 496 })).toBe(true);
    expect(await countsAfter({ remaindTime: 493, currentPrice: 4 })).toBe(false);
  });

  describe('a bid that is over', () => {
    const bid = (id: number, remaindTime: number) => goods(id, { remaindTime });
    // Includes the load that comes with the list, so 2 means one reload.
    const loads = () => call('srmSupPriceListSpInfo').mock.calls.length;
    /** The phone's clock goes on, and its timers with it. */
    const passSeconds = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
    // Runs after the outer hook and so replaces its empty list of bids.
    beforeEach(() =>
      call('queryBiddingStatus').mockResolvedValue([1, 2].map(id => ({ supplierContentId: id, state: 1 }))),
    );

    test('reloads its row, and its price is not sent as one of the day’s quotes', async () => {
      await showQuotation(bid(1, 60), bid(2, 60));
      open();
      type('3.5');
      // From now on the server knows no bid and both goods have four quotes left. A submit would
      // be taken as an ordinary quote, although the price was typed for the bid.
      call('queryBiddingStatus').mockResolvedValue([]);
      call('srmSupPriceListSpInfo').mockResolvedValue([goods(1), goods(2)]);
      // When the countdown reaches 0, and after the reload.
      for (const seconds of [59.5, 5]) {
        await passSeconds(seconds);
        await act(async () => submit());
        expect([screen.getByText('竞价已结束，报价未提交'), screen.getByDisplayValue('3.5')]).toBeTruthy();
      }
      expect(call('srmSupPriceSubmit')).not.toHaveBeenCalled();
      fireEvent.press(screen.getByText('取消'));
      await passSeconds(1);
      // Both rows offer 报价0/4 again, and two bids that ended together caused a single reload.
      expect([screen.getAllByText('报价0/4').length, loads()]).toEqual([2, 2]);
    });

    test('takes no price while the server still calls it running', async () => {
      await showQuotation(bid(1, 60));
      open();
      type('3.5');
      // The bid still has state 1 but no time left, so the state alone must not let the price
      // through.
      call('srmSupPriceListSpInfo').mockResolvedValue([bid(1, 0)]);
      await passSeconds(63);
      await act(async () => submit());
      expect(screen.getByText('竞价已结束，报价未提交')).toBeOnTheScreen();
      expect([loads(), call('srmSupPriceSubmit').mock.calls.length]).toEqual([2, 0]);
    });

    test('takes a price again once the server has given it more time', async () => {
      await showQuotation(bid(1, 60));
      open();
      type('3.5');
      // The goods' answer is still a bid with 60 seconds. The reload after the end at 60 thus
      // starts a new countdown, and at 63 the price typed before is accepted.
      await passSeconds(63);
      await act(async () => submit());
      expect(call('srmSupPriceSubmit')).toHaveBeenCalledTimes(1);
    });

    test('is noticed after the phone slept, and a tap reloads the goods if that load failed', async () => {
      await showQuotation(bid(1, 60));
      // The reload after the end fails, and the one after that stays open, so the tap is judged
      // without fresh goods.
      call('srmSupPriceListSpInfo')
        .mockRejectedValueOnce(new Error())
        .mockReturnValue(new Promise(() => {}));
      // Jumps an hour without firing timers, like a phone that slept. The next second of timers
      // must notice that the 60 are over.
      jest.setSystemTime(Date.now() + 3_600_000);
      await passSeconds(1);
      expect(loads()).toBe(2);
      // The tap opens no sheet. It says that the bid is over and starts the third load.
      await act(async () => open());
      expect([screen.getByText('竞价已结束'), screen.queryByText('提交'), loads()]).toEqual([
        expect.anything(),
        null,
        3,
      ]);
    });

    test('doesn’t reload the goods for ever if the server never closes it', async () => {
      await showQuotation(bid(1, 1));
      // Each answer gives the bid one more second. Reloading at every end without a limit would
      // come to hundreds of loads in ten minutes.
      await passSeconds(600);
      expect(loads()).toBeLessThan(8);
    });
  });

  test('a row that scrolls back into view shows how much time its bid has left', async () => {
    call('queryBiddingStatus').mockResolvedValue([{ supplierContentId: 1, state: 1 }]);
    call('srmSupPriceListSpInfo').mockResolvedValue([goods(1, { remaindTime: 600 })]);
    const [item] = (await fetchQuotableGoods())!;
    // 310 of the 600 seconds pass before the row is mounted, leaving 290, or 4分50秒. The end must
    // be fixed when the goods are fetched; a countdown started on mounting would begin again at
    // 600.
    pass(310_000);
    render(<QuotationItem item={item!} showModal={jest.fn()} />);
    expect(screen.getByText('4分50秒')).toBeTruthy();
  });

  test('four quotes of yesterday don’t count today', async () => {
    await showQuotation(goods(1, { offerNum: 4 }));
    // The row on the screen still carries yesterday's four quotes. The first tap must not be
    // answered with the limit, and the second opens the sheet once 报价0/4 is there.
    jest.setSystemTime(Date.now() + 24 * 3_600_000);
    call('srmSupPriceListSpInfo').mockResolvedValue([goods(1)]);
    open();
    expect(screen.queryByText('报价次数已达上限')).toBeNull();
    await screen.findByText('报价0/4');
    open();
    expect(screen.getByText('提交')).toBeTruthy();
  });

  test('on Android the sheet closes with the keyboard, but stays when the user looks at another app', async () => {
    jest.replaceProperty(Platform, 'OS', 'android');
    const listen = jest.spyOn(Keyboard, 'addListener');
    await showQuotation(goods(1));
    open();
    // Takes the handler that was registered for the event, so the test can hide the keyboard by
    // calling it.
    const [, hidden] = listen.mock.calls.find(([name]) => name === 'keyboardDidHide')!;
    // Leaving the app hides the keyboard too. The handler has to tell this from a user who closes
    // it, or the typed price would be lost.
    AppState.currentState = 'background';
    act(() => hidden({} as never));
    pass(500);
    expect(screen.getByText('提交')).toBeTruthy();
    AppState.currentState = 'active';
    act(() => hidden({} as never));
    pass(500);
    expect(screen.queryByText('提交')).toBeNull();

    // The tab stays mounted under other screens, and must not close their keyboards.
    const dismiss = jest.spyOn(Keyboard, 'dismiss');
    act(() => hidden({} as never));
    expect(dismiss).not.toHaveBeenCalled();
    // Puts back the platform and the spies, so that no other test runs as Android.
    jest.restoreAllMocks();
  });
});
