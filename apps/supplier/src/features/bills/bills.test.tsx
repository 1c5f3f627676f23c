/*
 * Runs the bill screens against mocked servers and checks both what the user sees and which
 * requests were sent. The open helpers set up the answers, render a screen and wait for its first
 * load; the tests then press buttons and compare the recorded calls. The filter hook and the
 * amount texts are tested directly, without a screen.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import type { History, LifeCycle } from '@zv/host';
import { PortalHost } from '@zv/legacy-kit';
import { tapTwice } from '@zv/phone/src/testing';
import { createRef } from 'react';
import { GetDateStr } from '../../core/format/dates';
import { answerServers } from '../../core/server/testing';
import { sessionStores } from '../../core/session/sessionStores';
import { readFacts } from '../../ui/testing';
import { unansweredWords } from '../../ui/useSubmit';
import { deduction, money } from './amounts';
import type { SupplierBill } from './api';
import { BillDetail } from './BillDetail';
import { BillManager } from './BillManager';
import { useBillFilters } from './useBillFilters';

// Jest lifts this above the imports, so the screens already load with the mocked postMethod.
jest.mock('../../core/server/postMethod');

/**
 * Used both as keys for the prepared answers and to pick requests out of the recorded calls.
 */
const paths = {
  list: '/pfcSupBill/mapListInfoWithPage',
  lines: '/pfcSupBill/listBillItemInfo',
  confirm: '/pfcSupBill/confirmBill',
  dispute: '/pfcSupBill/confirmErrorBill',
};
/**
 * A return, so its amounts are negative. It has a memo from the start, which lets one bill serve
 * tests of disputed and undisputed states.
 */
const bill: SupplierBill = {
  id: 7,
  billType: 4,
  billTypeStr: '退货账单',
  billDateStr: '2026-12-20',
  bizOccurDateStr: '2026-12-18',
  amountStr: '-10.00',
  rebateAmountStr: '-0.20',
  marketingAmountStr: '-0.30',
  billAmountStr: '-9.50',
  supplierMemo: '少记了两箱',
};

const history = { push: jest.fn(), goBack: jest.fn() } as unknown as History;
/**
 * A refusal with a message. The tests also use { code: 0 }, an answer without a message that
 * doesn't count as agreement either.
 */
const refused = { ret: 0, error: { msg: '账单状态已变更' } };
/**
 * The async act lets the promises started by the press settle, so a test can look at the result
 * right after awaiting it.
 */
const press = (name: string) => act(async () => void fireEvent.press(screen.getByRole('button', { name })));
const tab = (name: string) => act(async () => void fireEvent.press(screen.getByRole('tab', { name })));

beforeEach(() => jest.useFakeTimers());
// The history mock is shared by all tests; without this, calls to goBack from one test would count
// in the next.
afterEach(() => jest.clearAllMocks());

describe('the bill manager', () => {
  /** Opens the manager for a type of supplier. `comeBack` acts like the router when the user returns. */
  async function open(answers: object = {}, supplierType = 2) {
    // Must come before render, because the manager reads the supplier's type from this store.
    sessionStores.userInfo.syncUserInfo({ supplierType });
    // The given answers are spread last, so a test can replace the default list.
    const calls = answerServers({ [paths.list]: { rows: [bill] }, ...answers });
    const ref = createRef<LifeCycle>();
    render(
      <PortalHost>
        <BillManager ref={ref} history={history} params={{}} />
      </PortalHost>,
    );
    await act(async () => {});
    // Leaves out the path, so that a test compares just the sent fields.
    const asked = () => calls.filter(({ path }) => path === paths.list).map(({ path: _, ...sent }) => sent);
    // Passes true as the router does on a return; the manager reloads only then.
    const comeBack = () => act(async () => ref.current?.componentDidActive?.('BillManager', true));
    return { calls, asked, comeBack };
  }

  test('loads once for each choice: the type applies to all tabs, the days only to one', async () => {
    const { asked, comeBack } = await open();
    const first = {
      page: 1,
      billType: '',
      billDateGtStr: GetDateStr(-30),
      billDateLtStr: GetDateStr(1),
      status: 1,
    };
    expect(asked()).toEqual([first]);

    await press('全部账单');
    // Gives the drop-down time to open before an option is pressed.
    act(() => jest.advanceTimersByTime(1000));
    await act(async () => void fireEvent.press(screen.getByRole('radio', { name: '退货账单' })));
    // The first request ends tomorrow. If the user has not changed the tab yet, this one ends today.
    const returns = { ...first, billType: 4, billDateLtStr: GetDateStr() };
    await tab('待收款');
    await tab('待确认');
    await comeBack();
    // Four loads, one per step. The type choice reloads the first tab until today. The second tab
    // gets type 4 but keeps its own days until tomorrow. Going back to the first tab and returning
    // to the screen each repeat the first tab's filter.
    expect(asked().slice(1)).toEqual([returns, { ...first, billType: 4, status: 2 }, returns, returns]);
    expect(screen.getByRole('button', { name: '退货账单', expanded: false })).toBeTruthy();
  });

  test('a bill that was not confirmed stays, and a refused dispute keeps its text', async () => {
    const { calls } = await open({
      [paths.list]: { rows: [{ ...bill, id: 6 }, bill] },
      [paths.confirm]: { code: 0 },
      [paths.dispute]: refused,
    });
    // After each refusal the list reloads too.
    const answers = () => calls.filter(({ path }) => path !== paths.list);
    // The answer { code: 0 } is no agreement, so the last call is the reload and the buttons of
    // bill 7 remain for the next steps.
    await press('确认 账单ID 7');
    expect([answers(), calls.at(-1)!.path]).toEqual([
      [{ path: paths.confirm, id: 7, billType: 4 }],
      paths.list,
    ]);

    // The dispute of another bill is begun and cancelled.
    await press('有异议 账单ID 6');
    // Bill 6 is still remembered after this, so the request below proves that pressing bill 7
    // replaced it.
    await press('取消');
    await press('有异议 账单ID 7');
    const text = screen.getByPlaceholderText('输入异议内容,最多50个字');
    const send = () => act(async () => void fireEvent.press(screen.getByText('提交')));
    // The user is still typing the last word, so the text ends in Latin letters.
    fireEvent.changeText(text, `${'少'.repeat(49)}xiang`);
    // 49 characters and the 5 of xiang make 54, which is over the limit: the panel shows a toast
    // and sends nothing.
    await send();
    expect([screen.getByText('54/50'), screen.getByText('异议内容最多50字')]).toBeTruthy();
    // Still only the confirmation from above.
    expect(answers()).toHaveLength(1);
    fireEvent.changeText(text, '少'.repeat(50));
    await send();
    // Exactly 50 characters pass, as the check refuses only more than 50. The list sends no
    // billType with a dispute.
    expect(answers().at(-1)).toEqual({ path: paths.dispute, id: 7, supplierMemo: '少'.repeat(50) });
    expect(screen.getByDisplayValue('少'.repeat(50))).toBeTruthy();
    expect(screen.getByText('50/50')).toBeTruthy();
  });

  test('when the answer is lost, the list reloads to show whether the bill was confirmed', async () => {
    const { asked } = await open({ [paths.confirm]: () => Promise.reject({ isUnanswered: true }) });
    await press('确认');
    // The first load and the one after the lost answer.
    expect(asked()).toHaveLength(2);
    expect(screen.getByText(unansweredWords)).toBeTruthy();
  });

  test('a confirmed bill goes at once, and the next one can be confirmed while the list loads', async () => {
    let isFirst = true;
    // Only the first load is answered. Every later one stays pending, so a card can't disappear
    // through a reload, only through the event.
    const slowAfterwards = () => {
      if (!isFirst) return new Promise(() => {});
      isFirst = false;
      return { rows: [bill, { ...bill, id: 8 }] };
    };
    const { calls } = await open({ [paths.list]: slowAfterwards, [paths.confirm]: { code: 1 } });
    const confirmed = () => calls.filter(({ path }) => path === paths.confirm).map(({ id }) => id);
    await press('确认 账单ID 7');
    expect(screen.queryByText('ID：7')).toBeNull();
    await press('确认 账单ID 8');
    // The second confirmation went out although the reload after the first never ended.
    expect(confirmed()).toEqual([7, 8]);
  });

  test('a supplier of type 1 can read its bills, but not answer them', async () => {
    await open({}, 1);
    expect(screen.queryByText('确认')).toBeNull();
    expect(readFacts()).toMatchObject({
      退货账单: 'ID：7',
      'ID：7': '2026-12-20',
      订单金额: '-10.00',
      返利金额: '-0.20',
      营销费金额: '-0.30',
      账单金额: '-9.50',
    });
    // The press on the text reaches the card around it, which opens the detail page.
    fireEvent.press(screen.getByText('退货账单'));
    expect(history.push).toHaveBeenCalledWith('BillDetail', { supplierType: 1, item: bill, status: 1 });
    // The mock returns the same bill for every status, but the card shows the memo only on the tab
    // for status 3.
    await tab('问题账单');
    expect(screen.getByText('账单异议:少记了两箱')).toBeTruthy();
  });
});

test('a bill that was confirmed on its own page leaves the list at once', async () => {
  sessionStores.userInfo.syncUserInfo({ supplierType: 2 });
  answerServers({ [paths.list]: { rows: [bill] }, [paths.lines]: [], [paths.confirm]: { code: 1 } });
  // The manager stays mounted behind the bill's page, as both must exist for the event to pass
  // between them.
  render(
    <PortalHost>
      <BillManager history={history} params={{}} />
      <BillDetail history={history} params={{ item: bill, status: 1, supplierType: 2 }} />
    </PortalHost>,
  );
  await act(async () => {});
  expect(screen.getByText('ID：7')).toBeOnTheScreen();
  // The card in the list has a 确认 too. The page is rendered second, so the last button is its own.
  await act(async () => void fireEvent.press(screen.getAllByRole('button', { name: '确认' }).at(-1)!));
  expect(screen.queryAllByText('ID：7')).toEqual([]);
});

test('days chosen on one tab stay there', () => {
  const { result } = renderHook(useBillFilters);
  act(() => result.current.openTab(2));
  act(() => result.current.chooseDays(['2026-11-01', '2026-11-05']));
  act(() => result.current.openTab(0));
  act(() => result.current.chooseType(4));
  // Opening tab 0 copied its own days, -30 to 1, before the type was chosen, so neither the days
  // of tab 2 nor the picker's first 0 got into its filter.
  expect(result.current.filters[0]!.billDateLtStr).toBe(1);
  act(() => result.current.openTab(2));
  expect(result.current.days).toEqual(['2026-11-01', '2026-11-05']);
  // Opening the tab added the type chosen elsewhere and left its days alone.
  expect(result.current.filters[2]).toEqual({
    billType: 4,
    billDateGtStr: '2026-11-01',
    billDateLtStr: '2026-11-05',
  });
});

describe('a bill', () => {
  async function open(status: number, supplierType = 2, answers: object = {}) {
    const calls = answerServers({ [paths.lines]: [], ...answers });
    render(
      <PortalHost>
        <BillDetail history={history} params={{ item: bill, status, supplierType }} />
      </PortalHost>,
    );
    await act(async () => {});
    return calls;
  }

  // Each row gives the status, the supplier's type and the expected buttons. Status 3 offers 确认
  // even to type 1, which gets no button in status 1.
  test.each([
    [1, 2, ['有异议', '确认']],
    [1, 1, []],
    [3, 1, ['确认']],
    [2, 2, []],
    [5, 2, []],
  ])('in state %i offers a supplier of type %i %j', async (status, supplierType, steps) => {
    await open(status, supplierType);
    expect(screen.queryAllByText(/^(有异议|确认)$/).map(({ props }) => props.children)).toEqual(steps);
  });

  test('closes once it is confirmed, and stays after a refusal', async () => {
    // The mock reads this variable on each call, so one rendered page can first be refused and
    // then succeed.
    let answer: unknown = refused;
    const calls = await open(3, 2, { [paths.confirm]: () => answer });
    await press('确认');
    expect(history.goBack).not.toHaveBeenCalled();
    answer = { code: 1 };
    await tapTwice(screen.getByRole('button', { name: '确认' }));
    expect(history.goBack).toHaveBeenCalledTimes(1);
    // One refused confirmation and one from the double tap; the second tap sent nothing.
    expect(calls.filter(({ path }) => path === paths.confirm)).toHaveLength(2);
  });

  test('can’t be confirmed while its dispute is on the way', async () => {
    // The dispute never gets an answer, which freezes the page in the middle of sending.
    const calls = await open(1, 2, { [paths.dispute]: () => new Promise(() => {}) });
    await press('有异议');
    fireEvent.changeText(screen.getByPlaceholderText('输入异议内容,最多50个字'), '少记了两箱');
    await press('提交');
    expect(calls.map(({ path }) => path)).toEqual([paths.lines, paths.dispute]);
    // Neither 取消 nor 确认.
    expect(screen.queryByRole('button')).toBeNull();
  });

  test('shows how a line’s amount was made up', async () => {
    const line = {
      id: 31,
      skuDTO: { id: 5, name: '番茄', priceUnit: '斤' },
      amountStr: '100.00',
      weightStr: '40',
      priceStr: '2.50',
      fProcurementItem: 912,
      itemStatusStr: '未开票',
      rebateAmountStr: '2.00',
      rebateRateStr: '2%',
      rebateId: 3,
      marketingAmountStr: '1.50',
      marketingRateStr: '1.5%',
      marketingId: 4,
      supDiscountDTOList: [{ id: 1, sourceTypeStr: '品质扣款', sourceId: 9, amountStr: '12.50' }],
    };
    // A line without rebate and marketing ids and without a price unit. The line before it lacks
    // its product.
    const plain = { ...line, id: 33, skuDTO: { id: 6, name: '黄瓜' }, rebateId: null, marketingId: null };
    await open(2, 2, { [paths.lines]: [line, { ...line, id: 32, skuDTO: null }, plain] });
    await press('5-番茄');
    expect(readFacts()).toMatchObject({
      退货账单ID7: '-9.50',
      订单总额: '￥-10.00',
      返利总额: '￥-0.20',
      营销费总额: '￥-0.30',
      账单日期: '2026-12-20',
      业务日期: '2026-12-18',
      账单备注: '少记了两箱',
      账单行ID: '31',
      订单行ID: '912',
      发票状态: '未开票',
      订单金额: '￥100.00',
      数量: '40斤',
      单价: '￥2.50',
      返利金额: '￥2.00',
      '自动返利(ID3)': '2.00元|2%',
      营销费金额: '￥1.50',
      '自动营销费(ID4)': '1.50元|1.5%',
      '品质扣款(ID:9)': '12.50元',
    });
    await press('6-黄瓜');
    // The two missing ids read differently: the rebate shows 0, the marketing fee nothing.
    expect([screen.getByText('自动返利(ID0)'), screen.getByText('自动营销费(ID)')]).toHaveLength(2);
  });
});

// Number('1,234.50') is NaN, which isn't 0, so the text with its comma is kept. An empty text
// counts as 0 and a null is replaced by 0, so both read ￥0.00.
test.each([
  [money('1,234.50'), '￥1,234.50'],
  [money('0'), '￥0.00'],
  [money(''), '￥0.00'],
  [money(null), '￥0.00'],
  [deduction('', null), ''],
])('an amount reads %s', (text, expected) => {
  expect(text).toBe(expected);
});
