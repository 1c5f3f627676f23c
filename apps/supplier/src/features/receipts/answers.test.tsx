/*
 * Tests how the receipt pages send a supplier's answers and how they show amounts. `answerServers`
 * sets a reply for each path and returns the list of calls, `open` draws a page with a fake
 * history, and `press` taps a button and lets time pass. The main cases are the same for several
 * pages: two taps send one answer, a refusal keeps the page and the typed text, and a lost answer
 * is reported as perhaps received. The remaining tests read the shown facts and check units, cents
 * and rounding.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { History, Screen } from '@zv/host';
import { PortalHost } from '@zv/legacy-kit';
import { tapTwice } from '@zv/phone/src/testing';
import { DeviceEventEmitter } from 'react-native';
import { answerServers } from '../../core/server/testing';
import { readFacts } from '../../ui/testing';
import { ReceiptDetailPriceAdjust } from './adjustments/ReceiptDetailPriceAdjust';
import { ReceiptCompensationDetail } from './compensation/ReceiptCompensationDetail';
import { ReturnReceiptDetail } from './returns/ReturnReceiptDetail';
import { NewReceiptDetailService } from './service/NewReceiptDetailService';
import { NewReceiptServiceList } from './service/NewReceiptServiceList';
import { ReceiptDetailService } from './service/ReceiptDetailService';
import { ReceiptServiceList } from './service/ReceiptServiceList';
import { StorageReceiptDetails } from './stockIn/StorageReceiptDetails';

// Jest moves these calls above the imports, so the pages already load with the replaced modules.
jest.mock('../../core/server/postMethod');
jest.mock('../../core/server/clients');
jest.mock('../../core/usage/tracking', () => ({ tracking: { click: jest.fn(), page: jest.fn() } }));

/**
 * The fake `goBack` doesn't close anything, so a page can still be inspected after it has asked to
 * leave. `PortalHost` gives the kit's dialogs and toasts a place to be drawn in.
 */
function open(Shown: Screen, params: object) {
  const history = { push: jest.fn(), goBack: jest.fn() };
  const { unmount } = render(
    <PortalHost>
      <Shown history={history as unknown as History} params={params} />
    </PortalHost>,
  );
  return { goBack: history.goBack, unmount };
}
/**
 * Time stands still unless a test moves it. The async `act` also lets settled promises redraw the
 * page, which is why `pass(0)` is enough after a load.
 */
const pass = (milliseconds: number) => act(async () => jest.advanceTimersByTime(milliseconds));
/**
 * Takes the last match, because a page and the dialog above it can have buttons with the same
 * name.
 */
const press = async (name: string) => {
  await act(async () => void fireEvent.press(screen.getAllByRole('button', { name }).at(-1)!));
  // Gives an opening or closing dialog time to finish before the next step.
  await pass(300);
};
/**
 * A request without any reply, as opposed to `refusal`, in which the server did reply. The pages
 * must word the two differently.
 */
const lost = () => Promise.reject({ isUnanswered: true });
const perhapsArrived = /可能已经提交/;
/**
 * The message is given under both names, `msg` and `message`.
 */
const refusal = (message: string) => ({ ret: 0, error: { msg: message, message } });
/** A call that the test answers itself. */
function later() {
  // Each call adds its `resolve` to `answers`, so a test can look at the page while the request is
  // still open and then settle it by index.
  const answers: ((answer?: unknown) => void)[] = [];
  return { call: () => new Promise(resolve => answers.push(resolve)), answers };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

describe('a return', () => {
  const path = '/procurementorder/returnConfirmBySupplier';
  const item = { returnNo: 'TH1', status: 6, cT: 1, uT: 1, price: 1 };
  const check = (label: string) =>
    act(async () => void fireEvent.press(screen.getByRole('checkbox', { name: label })));

  test('can be refused only with a reason, which stays when the server refuses the answer', async () => {
    const calls = answerServers({ [path]: refusal('状态已变化') });
    const { goBack } = open(ReturnReceiptDetail, { item, isConfirm: 0 });
    await press('去确认');
    await check('否');
    await press('确认');
    expect(screen.getByText('请输入不同意退货原因后再进行确认！')).toBeTruthy();
    // One character over the limit of 100.
    fireEvent.changeText(screen.getByLabelText('原因'), '长'.repeat(101));
    await press('确认');
    expect(screen.getByText('最多输入100字')).toBeTruthy();
    // Neither the missing nor the overlong reason may reach the server.
    expect(calls).toEqual([]);
    fireEvent.changeText(screen.getByLabelText('原因'), '数量不符');
    await press('确认');
    expect(calls).toEqual([{ path, returnNo: 'TH1', confirmType: 2, reason: '数量不符' }]);
    expect(screen.getByDisplayValue('数量不符')).toBeTruthy();
    expect(goBack).not.toHaveBeenCalled();

    await press('关闭');
    await press('去确认');
    await check('否');
    // Closing the dialog discards the reason, unlike the refusal by the server just before, which
    // kept it.
    expect(screen.getByLabelText('原因').props.value).toBe('');
  });

  test('is agreed to once, and the lists reload once when the page has closed', async () => {
    const refreshed = jest.fn();
    const listener = DeviceEventEmitter.addListener('refresh', refreshed);
    const { call, answers } = later();
    const calls = answerServers({ [path]: call });
    const { goBack, unmount } = open(ReturnReceiptDetail, { item, isConfirm: 1 });
    await press('去确认');
    // The page's own button may match as well, so the last one is tapped, the one in the dialog.
    await tapTwice(screen.getAllByRole('button', { name: '确认' }).at(-1)!);
    expect(calls).toEqual([{ path, returnNo: 'TH1', confirmType: 1, reason: undefined }]);
    await act(async () => answers[0]!(null));
    expect(goBack).toHaveBeenCalledTimes(1);
    // The event must wait for the page to close. If it came with `goBack`, this count would
    // already be 1.
    expect(refreshed).not.toHaveBeenCalled();
    unmount();
    expect(refreshed).toHaveBeenCalledTimes(1);
    // Without this the listener would go on counting in later tests.
    listener.remove();
  });
});

// Both amounts use the price of 3.1: the expected 2.5 give 7.75 and the real 2 give 6.20.
test('a shipped return shows the expected and the real quantity', () => {
  const item = {
    returnNo: 'TH1',
    status: 5,
    expectWeight: 2.5,
    realWeight: 2,
    price: 3.1,
    cT: new Date(2026, 2, 1, 9).getTime() / 1000,
    uT: 1,
    returnReason: '有压伤',
    procurementOrder: 731,
    procurementItem: 912,
    curWareName: '一号仓',
    skuId: 7,
    skuName: '番茄',
    priceUnit: '斤',
  };
  open(ReturnReceiptDetail, { item });
  expect(readFacts()).toMatchObject({
    退货金额: '￥7.75',
    实际退货金额: '￥6.20',
    退货数量: '2.5',
    实际退货数量: '2',
    退货单ID: 'TH1',
    退货单状态: '已出库',
    退货时间: '2026-03-01 09:00:00',
    退货原因: '有压伤',
    采购单ID: '731',
    采购单行ID: '912',
    仓库名称: '一号仓',
    SKUID: '7',
    SKU名称: '番茄',
    计价单位: '斤',
  });
});

describe('a changed price', () => {
  const path = '/procurementorder/adjustPriceConfirm';
  // A deadline of 0 is long past. The buttons must still be there, since they depend on the status
  // of 1.
  const params = { id: 9, status: 1, confirmDeadline: 0 };

  // Both codes mean a refusal here, so `ret` 0 mustn't be taken for success.
  test.each([-1, 0])('a refusal with ret %d isn’t shown as a success', async ret => {
    answerServers({ [path]: { ...refusal('已超过确认时间'), ret } });
    const { goBack } = open(ReceiptDetailPriceAdjust, params);
    await press('接受');
    expect(goBack).not.toHaveBeenCalled();
    expect(screen.queryByText('价格调整成功')).toBeNull();
  });

  test('gets one answer, whichever buttons are tapped meanwhile; a lost answer isn’t called a failure', async () => {
    const { call, answers } = later();
    const calls = answerServers({ [path]: call });
    const { goBack } = open(ReceiptDetailPriceAdjust, params);
    // Two fingers tap at once. Once the dialog for the reason is open, it covers 接受.
    const [accept, refuse] = ['接受', '拒绝'].map(name => screen.getByRole('button', { name }));
    // The taps share one `act`, so the page isn't redrawn between them and `busy` can't yet have
    // disabled a button. The refusal still has to wait for its reason, so the first tap on 接受 is
    // the one that is sent.
    await act(async () => {
      for (const button of [refuse, accept, accept]) fireEvent.press(button!);
    });
    // While the answer is open, no button can be reached.
    expect(screen.queryByRole('button')).toBeNull();
    expect(calls).toEqual([{ path, id: 9, confirmStatus: 1, confirmReason: undefined }]);
    // Resolving with a rejected promise makes the call itself fail.
    await act(async () => answers[0]!(lost()));
    expect(screen.getByText(perhapsArrived)).toBeTruthy();
    expect(screen.queryByText('确认失败')).toBeNull();
    expect(goBack).not.toHaveBeenCalled();
  });

  test('two taps open one dialog; a cancelled reason is forgotten, and an empty one can be sent', async () => {
    const calls = answerServers({ [path]: null });
    const { goBack } = open(ReceiptDetailPriceAdjust, params);
    await tapTwice(screen.getByText('拒绝'));
    fireEvent.changeText(screen.getByLabelText('拒绝原因'), '太低');
    await press('取消');
    // Cancelling sends nothing.
    expect(calls).toEqual([]);
    await press('拒绝');
    await press('确定');
    // The reason is the empty text and not 太低, which shows that the cancelled text wasn't kept.
    expect(calls).toEqual([{ path, id: 9, confirmStatus: 2, confirmReason: '' }]);
    expect(goBack).toHaveBeenCalledWith('refresh');
    expect(screen.getByText('价格调整未生效')).toBeTruthy();
  });

  test('the reason is still there after the server has refused it', async () => {
    const calls = answerServers({ [path]: refusal('请稍后再试') });
    open(ReceiptDetailPriceAdjust, params);
    await press('拒绝');
    fireEvent.changeText(screen.getByLabelText('拒绝原因'), '太低');
    // The second round types nothing. The field must bring 太低 back by itself, and 确定 must send it
    // although no change was reported.
    await press('确定');
    await press('拒绝');
    await press('确定');
    expect(calls.map(({ confirmReason }) => confirmReason)).toEqual(['太低', '太低']);
  });

  test('can’t be answered once it is decided', () => {
    open(ReceiptDetailPriceAdjust, {
      ...params,
      status: 5,
      lastPriceStr: '3.20',
      priceStr: '2.90',
      diffPriceStr: '0.30',
      expectWeightStr: '40斤',
      instockWeightStr: '38斤',
      warehouseName: '一号仓',
      uTStr: '2026-03-01',
      orderTimeStr: '2026-03-02',
      reason: '行情',
      priceUnit: '斤',
      fProcurementOrder: 731,
      fProcurementItem: 912,
    });
    // The key for the warehouse ends in a space because the page's label does. It must match
    // exactly.
    expect(readFacts()).toMatchObject({
      调整前金额: '3.20',
      调整后金额: '2.90',
      调整额: '0.30',
      下单量: '40斤',
      实收量: '38斤',
      调整单ID: '9',
      '仓库名称 ': '一号仓',
      业务日期: '2026-03-01',
      账单日期: '2026-03-02',
      调整原因: '行情',
      计价单位: '斤',
      采购单ID: '731',
      采购单行ID: '912',
    });
    // State 5 has no foot, so there is nothing to answer with.
    expect(screen.queryByRole('button', { name: '接受' })).toBeNull();
  });
});

describe('a compensation slip', () => {
  const rows = '/bills/deduction/detailByPage';
  const confirm = '/bills/deduction/confirm';
  const reject = '/bills/deduction/reject';
  const refused = () => Promise.reject(refusal('补偿单已失效'));
  // `ext7` is the amount shown as 应付 and `deductionMoney` the one shown as 实付. They differ, so a
  // mix-up would be noticed.
  const slip = { deductionNo: 'BC1', ext7: '10.5', deductionMoney: 3, itemStatus: 1, deductionStatus: 1 };

  // Each row overrides the slip's state. `deductionStatus` 0 takes away the dispute but leaves 确认,
  // `itemStatus` 4 does the same and shows 实付, and 5 and 6 offer nothing.
  test.each([
    [{}, '待确认', '应付 10.50', ['我有异议', '确认']],
    [{ deductionStatus: 0 }, '待确认', '应付 10.50', ['确认']],
    [{ itemStatus: 4 }, '异议处理中', '实付 3.00', ['确认']],
    [{ itemStatus: 5 }, '申诉结束', '实付 3.00', []],
    [{ itemStatus: 6 }, '已失效', '实付 3.00', []],
  ])('in the state %j it reads %s, %s and offers %j', async (state, tag, amount, offered) => {
    const goods = { skuId: 7, skuName: '番茄', datekey: '2026-03-01', changeTypeStr: '降价' };
    answerServers({ [rows]: { rows: [{ ...goods, priceDiff: 0.3, saleAmount: 35 }], total: 1 } });
    open(ReceiptCompensationDetail, { item: { ...slip, ...state } });
    await pass(0);
    // These facts are the same in every state. The row keeps 应付补偿金额 of 10.50 even where the head
    // shows 实付 3.00.
    expect(readFacts()).toMatchObject({
      进价补偿单ID: 'BC1',
      '7-番茄': '应付补偿金额 ¥10.50',
      下单日期: '2026-03-01',
      差价: '¥0.30',
      调价后当日销量: '35.00',
      补偿类型: '降价',
    });
    expect(screen.getByText(tag)).toBeTruthy();
    expect(screen.getByText(amount)).toBeTruthy();
    // Filtering the fixed pair also keeps its order, so the result can be compared with the
    // offered list directly.
    const steps = ['我有异议', '确认'].filter(name => screen.queryByRole('button', { name }));
    expect(steps).toEqual(offered);
  });

  test('a dispute is sent once, and `callback` runs before the page closes', async () => {
    // Both callbacks write into one array, which proves their order and not just that they ran.
    const order: string[] = [];
    const calls = answerServers({ [rows]: { rows: [], total: 0 }, [reject]: null });
    const { goBack } = open(ReceiptCompensationDetail, {
      item: slip,
      callback: () => order.push('callback'),
    });
    goBack.mockImplementation(() => order.push('goBack'));
    await press('我有异议');
    await press('确定');
    // The fake `goBack` leaves the page open, so the dispute can be tried again. The second round
    // must not send anything.
    await press('我有异议');
    await press('确定');
    await pass(1000);
    expect(calls.filter(({ path }) => path === reject)).toHaveLength(1);
    expect(order).toEqual(['callback', 'goBack']);
  });

  test.each([
    ['refused confirmation says why', '确认', refused, ['确认失败', '补偿单已失效']],
    ['refused dispute says why', '我有异议', refused, ['申诉失败', '补偿单已失效']],
    ['lost confirmation says that it may have arrived', '确认', lost, [perhapsArrived]],
  ])('a %s, and the page stays', async (_, step, answer, words) => {
    // Both paths get the same answer, so the row's step alone decides which one is used.
    answerServers({ [rows]: { rows: [], total: 0 }, [confirm]: answer, [reject]: answer });
    const { goBack } = open(ReceiptCompensationDetail, { item: slip });
    await press(step);
    await press('确定');
    await pass(1000);
    expect(words.map(text => screen.queryAllByText(text).length)).toEqual(words.map(() => 1));
    // A refusal has two texts, of which one ends in 失败: 2 - 1 = 1. The lost answer has one text
    // and must show no failure: 1 - 1 = 0.
    expect(screen.queryAllByText(/失败$/)).toHaveLength(words.length - 1);
    expect(goBack).not.toHaveBeenCalled();
  });
});

describe('a service receipt', () => {
  const detail = '/bills/getChargeReceiptsDetail';
  const path = '/bills/chargeReceipts/appeal';
  const receipt = { serviceId: 1, bmsItemId: 45, appealable: true, items: [] };
  const params = { id: 1, businessType: 1, serviceChargeType: 1 };

  test('its appeal wants both fields, keeps them after a refusal, and leads back once accepted', async () => {
    // The reply is looked up at the time of the call, so assigning `answer` later changes what the
    // next appeal gets.
    let answer: () => unknown = () => Promise.reject(refusal('申诉数量不能大于报损数量'));
    const calls = answerServers({ [detail]: receipt, [path]: () => answer() });
    const { goBack } = open(NewReceiptDetailService, params);
    await pass(0);
    await press('申诉');
    const typeQuantity = (text: string) => fireEvent.changeText(screen.getByLabelText('报损数量'), text);
    // A full-width digit. It is accepted, and the appeal further down sends it as a plain 3. Here
    // the remark is still missing, so nothing is sent.
    typeQuantity('３');
    await press('提交');
    fireEvent.changeText(screen.getByLabelText('备注'), '①号箱完好');
    // The circled digit makes the field ignore the whole change, so it stays empty.
    expect(screen.getByLabelText('备注').props.value).toBe('');
    fireEvent.changeText(screen.getByLabelText('备注'), '长'.repeat(101));
    await press('提交');
    fireEvent.changeText(screen.getByLabelText('备注'), '一号箱完好');
    // Empty, mixed with a letter, negative, zero, and a point without digits: none is a quantity.
    for (const wrong of ['', '1.5a', '-3', '0', '.']) {
      typeQuantity(wrong);
      await press('提交');
    }
    // The one call is the load of the receipt. No appeal has been sent so far.
    expect(calls).toHaveLength(1);
    typeQuantity('３');
    await press('提交');
    expect(screen.getByText('申诉数量不能大于报损数量')).toBeTruthy();
    // The refusal keeps the form open with its remark, so the next tap can send it unchanged.
    expect(screen.getByDisplayValue('一号箱完好')).toBeTruthy();
    answer = () => null;
    await press('提交');
    expect(calls.at(-1)).toEqual({ path, bmsItemId: 45, adjustQuality: '3', adjustReason: '一号箱完好' });
    expect(screen.getByText('申诉已提交')).toBeTruthy();
    expect(goBack).toHaveBeenCalledTimes(1);
  });

  test('when the answer to an appeal is lost, the receipt reloads to show whether the appeal arrived', async () => {
    const appealed = { [detail]: { ...receipt, appealable: false } };
    answerServers({ [detail]: receipt });
    const { goBack } = open(NewReceiptDetailService, params);
    await pass(0);
    await press('申诉');
    fireEvent.changeText(screen.getByLabelText('报损数量'), '3');
    fireEvent.changeText(screen.getByLabelText('备注'), '一号箱完好');
    // Replaces the replies after the first load. The appeal gets no answer, but a new load shows
    // the receipt as already appealed.
    answerServers({ ...appealed, [path]: lost });
    await press('提交');
    expect(screen.getByText(perhapsArrived)).toBeTruthy();
    await pass(300);
    // The reloaded receipt offers no appeal, and the form is closed too, so the same appeal can't
    // be sent twice.
    for (const name of ['申诉', '提交']) expect(screen.queryByRole('button', { name })).toBeNull();
    expect(goBack).not.toHaveBeenCalled();
  });

  test('a deduction at the scales can’t be appealed', async () => {
    const items = [
      { poId: 731, wareName: '一号仓', price: 2.5, instockNum: 4, instockWeight: 38, skuUnit: '箱' },
    ];
    // Amounts come in cents and the weight in hundredths: 4065 reads 40.65 and 1250 reads 12.50斤.
    // The rate is a fraction, so 0.05 reads 5.00%.
    const deduction = { outWeightMoney: 4065, diffMoney: 1050, outWeight: 1250, advancedDeductionRate: 0.05 };
    answerServers({ [detail]: { ...receipt, ...deduction, items } });
    open(NewReceiptDetailService, { ...params, serviceChargeType: 0 });
    await pass(0);
    fireEvent.press(screen.getByText('采购单ID：731'));
    // The amount of 10.00 is the price times the number, 2.5 × 4, and doesn't use the weight of
    // 38.
    expect(readFacts()).toMatchObject({
      '【扣秤费】': '40.65',
      服务单ID: '1',
      扣秤比例: '5.00%',
      扣秤量: '12.50斤',
      '采购单ID：731': '一号仓',
      单价: '￥2.50',
      入库数量: '4.00箱',
      入库重量: '38.00箱',
      入库金额: '￥10.00',
    });
    // The receipt itself says `appealable`, yet a `serviceChargeType` of 0 must hide the button.
    expect(screen.queryByRole('button', { name: '申诉' })).toBeNull();
  });
});

describe('a service receipt of the older form', () => {
  const appeal = '/bills/chargeReceipts/appeal';
  const receipts = '/bills/chargesByDay';
  const day = { feeDay: '2026-12-22', poId: 731 };
  const receipt = { id: 1, bmsItemId: 45, chargeType: 1, businessType: 1 };
  // Wraps one receipt in the nesting of a day's answer. `more` adds or overrides fields of the
  // receipt.
  const charged = (more: object) => ({
    feeItem: [{ skuId: 7, skuName: '番茄', feeList: [{ ...receipt, ...more }] }],
  });
  // `screen` always stands for the page drawn last, and the default is read at each call. Passing
  // a stored page counts the buttons of an earlier one.
  const offered = (page = screen) => page.queryAllByRole('button', { name: '去申诉' }).length;
  async function sendAppeal() {
    await press('去申诉');
    fireEvent.changeText(screen.getByLabelText('报损数量'), '3');
    fireEvent.changeText(screen.getByLabelText('备注'), '一号箱完好');
    await press('提交');
  }

  // Covers both places from which an appeal can be sent, each with an accepted and a lost answer.
  test.each([
    ['in the list', false, null],
    ['in the list, whose answer is lost', false, lost],
    ['in its details', true, null],
    ['in its details, whose answer is lost', true, lost],
  ])('that is appealed %s is offered for no second appeal', async (_, inDetails, answer) => {
    const { call, answers } = later();
    answerServers({ [receipts]: charged({}), [appeal]: answer });
    open(ReceiptServiceList, day);
    await pass(0);
    await press('7-番茄');
    // Keeps hold of the list before the details are drawn, since `screen` then changes to them.
    const list = screen;
    if (inDetails) open(ReceiptDetailService, { ...receipt, ...day });
    // In the rows without details both counts look at the same page.
    expect([offered(list), offered()]).toEqual([1, 1]);
    // From here a new load of the receipts stays open until the test replies.
    answerServers({ [receipts]: call, [appeal]: answer });
    await sendAppeal();
    const now = charged({ gradeFee: { billStatus: 10 } });
    // After a lost answer the reply to the new load shows the appeal as received. After an
    // accepted one nothing is replied, and the button must be gone all the same.
    if (answer) await act(async () => answers.forEach(reply => void reply(now)));
    expect([offered(list), offered()]).toEqual([0, 0]);
    await pass(300);
    expect(screen.queryByRole('button', { name: '提交' })).toBeNull();
  });

  test('whose appeal in the details may have arrived is offered in the list only after another load', async () => {
    answerServers({ [receipts]: charged({}) });
    open(ReceiptServiceList, day);
    await pass(0);
    await press('7-番茄');
    const list = screen;
    open(ReceiptDetailService, { ...receipt, ...day });
    // The appeal and the load after it are both lost, so nobody can tell whether the appeal
    // arrived.
    answerServers({ [receipts]: lost, [appeal]: lost });
    await sendAppeal();
    // In doubt the list withholds the button and reports the failed load, so a second appeal isn't
    // invited.
    expect(offered(list)).toBe(0);
    expect(list.getByText(/加载失败/)).toBeTruthy();
  });
});

test('the total for one kind of goods comes in cents, and so do its losses', () => {
  const goods = { skuId: 7, skuName: '番茄', class1Name: '蔬菜', class2Name: '茄果', priceUnit: '斤' };
  const serviceTime = new Date(2026, 2, 1, 9).getTime() / 1000;
  // `amount` and `diffMoney` differ on purpose. The row must show the loss, 500 cents as ¥5.00,
  // and not the 88.
  const record = { id: 45, serviceTime, amount: '88', diffMoney: 500, businessType: 1, serviceChargeType: 1 };
  open(NewReceiptServiceList, { ...goods, count: 3, amount: 1250, serviceList: [record] });
  expect(readFacts()).toMatchObject({
    '7-番茄': '3单 | ¥12.50',
    分类: '蔬菜/茄果',
    计价单位: '斤',
    服务单ID: '45',
    '服务时间：2026-03-01 09:00:00': '¥5.00',
  });
});

// The ordered quantity comes as a finished text with two units, while the received one is joined
// from the number 18 and the unit 斤.
test('a day’s stock shows the received quantity beside the ordered one', () => {
  const line = {
    skuName: '番茄',
    warehouseName: '一号仓',
    instockAmount: '45.00',
    instockWeight: 18,
    skuPriceUnit: '斤',
    doubleUnitAmountView: '2箱|20斤',
    cTStr: '2026-02-28 15:00',
    instockTimeStr: '2026-03-01 07:10',
  };
  open(StorageReceiptDetails, {
    totalData: { instockDate: '2026-03-01', instockCount: 3, instockAmount: '99.50' },
    StorageReceiptDetailsData: [{ fProcurementOrder: 731, items: [line] }],
  });
  // A text can be the value of one pair and the name of the next, as 3单︱ is here. The spaces and
  // the upright bar must match the page exactly.
  expect(readFacts()).toMatchObject({
    '2026-03-01': '3单︱',
    '3单︱': '￥99.50',
    '[ 一号仓 ]': '订单ID：731',
    番茄: '￥45.00',
    下单量: '2箱|20斤 ',
    '下单量: 2箱|20斤 ': '入库量18斤',
    计价单位: '斤',
    下单时间: '2026-02-28 15:00',
    入库时间: '2026-03-01 07:10',
  });
});
