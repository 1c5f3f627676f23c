import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { History, Screen } from '@zv/host';
import { PortalHost } from '@zv/legacy-kit';
import { tapTwice } from '@zv/phone/src/testing';
import { DeviceEventEmitter } from 'react-native';
import { answerServers } from '../../core/server/testing';
import { ReceiptDetailPriceAdjust } from './adjustments/ReceiptDetailPriceAdjust';
import { ReceiptCompensationDetail } from './compensation/ReceiptCompensationDetail';
import { ReturnReceiptDetail } from './returns/ReturnReceiptDetail';
import { NewReceiptDetailService } from './service/NewReceiptDetailService';

jest.mock('../../core/server/postMethod');
jest.mock('../../core/server/clients');
jest.mock('../../core/usage/tracking', () => ({ tracking: { click: jest.fn(), page: jest.fn() } }));

function open(Shown: Screen, params: object) {
  const history = { push: jest.fn(), goBack: jest.fn() };
  const { unmount } = render(
    <PortalHost>
      <Shown history={history as unknown as History} params={params} />
    </PortalHost>,
  );
  return { goBack: history.goBack, unmount };
}
const pass = (milliseconds: number) => act(async () => jest.advanceTimersByTime(milliseconds));
const press = async (name: string) => {
  await act(async () => void fireEvent.press(screen.getAllByRole('button', { name }).at(-1)!));
  await pass(300);
};
const lost = () => Promise.reject({ isUnanswered: true });
const perhapsArrived = /可能已经提交/;
const refusal = (message: string) => ({ ret: 0, error: { msg: message, message } });
/** A call that the test answers itself. */
function later() {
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

  test('is refused only with a reason, which a refused answer leaves in its place', async () => {
    const calls = answerServers({ [path]: refusal('状态已变化') });
    const { goBack } = open(ReturnReceiptDetail, { item, isConfirm: 0 });
    await press('去确认');
    await check('否');
    await press('确认');
    expect(screen.getByText('请输入不同意退货原因后再进行确认！')).toBeTruthy();
    fireEvent.changeText(screen.getByLabelText('原因'), '长'.repeat(101));
    await press('确认');
    expect(screen.getByText('最多输入100字')).toBeTruthy();
    expect(calls).toEqual([]);
    fireEvent.changeText(screen.getByLabelText('原因'), '数量不符');
    await press('确认');
    expect(calls).toEqual([{ path, returnNo: 'TH1', confirmType: 2, reason: '数量不符' }]);
    expect(screen.getByDisplayValue('数量不符')).toBeTruthy();
    expect(goBack).not.toHaveBeenCalled();

    await press('关闭');
    await press('去确认');
    await check('否');
    expect(screen.getByLabelText('原因').props.value).toBe('');
  });

  test('is agreed to once, and its lists load again once when the page has gone', async () => {
    const refreshed = jest.fn();
    const listener = DeviceEventEmitter.addListener('refresh', refreshed);
    const { call, answers } = later();
    const calls = answerServers({ [path]: call });
    const { goBack, unmount } = open(ReturnReceiptDetail, { item, isConfirm: 1 });
    await press('去确认');
    await tapTwice(screen.getAllByRole('button', { name: '确认' }).at(-1)!);
    expect(calls).toEqual([{ path, returnNo: 'TH1', confirmType: 1, reason: undefined }]);
    await act(async () => answers[0]!(null));
    expect(goBack).toHaveBeenCalledTimes(1);
    expect(refreshed).not.toHaveBeenCalled();
    unmount();
    expect(refreshed).toHaveBeenCalledTimes(1);
    listener.remove();
  });
});

describe('a changed price', () => {
  const path = '/procurementorder/adjustPriceConfirm';
  const params = { id: 9, status: 1, confirmDeadline: 0 };

  test.each([-1, 0])('a refusal with ret %d is no success', async ret => {
    answerServers({ [path]: { ...refusal('已超过确认时间'), ret } });
    const { goBack } = open(ReceiptDetailPriceAdjust, params);
    await press('接受');
    expect(goBack).not.toHaveBeenCalled();
    expect(screen.queryByText('价格调整成功')).toBeNull();
  });

  test('gets one answer, whichever button is tapped while it is on its way; a lost one is no failure', async () => {
    const { call, answers } = later();
    const calls = answerServers({ [path]: call });
    const { goBack } = open(ReceiptDetailPriceAdjust, params);
    // Two fingers at once: under the question for a reason 接受 is out of reach.
    const [accept, refuse] = ['接受', '拒绝'].map(name => screen.getByRole('button', { name }));
    await act(async () => {
      for (const button of [refuse, accept, accept]) fireEvent.press(button!);
    });
    expect(screen.queryByRole('button')).toBeNull();
    expect(calls).toEqual([{ path, id: 9, confirmStatus: 1, confirmReason: undefined }]);
    await act(async () => answers[0]!(lost()));
    expect(screen.getByText(perhapsArrived)).toBeTruthy();
    expect(screen.queryByText('确认失败')).toBeNull();
    expect(goBack).not.toHaveBeenCalled();
  });

  test('each prompt for a reason starts empty; an empty one is sent as well', async () => {
    const calls = answerServers({ [path]: null });
    const { goBack } = open(ReceiptDetailPriceAdjust, params);
    await press('拒绝');
    fireEvent.changeText(screen.getByLabelText('拒绝原因'), '太低');
    await press('取消');
    expect(calls).toEqual([]);
    await press('拒绝');
    await press('确定');
    expect(calls).toEqual([{ path, id: 9, confirmStatus: 2, confirmReason: '' }]);
    expect(goBack).toHaveBeenCalledWith('refresh');
    expect(screen.getByText('价格调整未生效')).toBeTruthy();
  });

  test('a reason that was refused is still there', async () => {
    const calls = answerServers({ [path]: refusal('请稍后再试') });
    open(ReceiptDetailPriceAdjust, params);
    await press('拒绝');
    fireEvent.changeText(screen.getByLabelText('拒绝原因'), '太低');
    await press('确定');
    await press('拒绝');
    await press('确定');
    expect(calls.map(({ confirmReason }) => confirmReason)).toEqual(['太低', '太低']);
  });

  test('a decided one offers no answer', () => {
    open(ReceiptDetailPriceAdjust, { ...params, status: 5 });
    expect(screen.queryByRole('button', { name: '接受' })).toBeNull();
  });
});

describe('a compensation slip', () => {
  const rows = '/bills/deduction/detailByPage';
  const confirm = '/bills/deduction/confirm';
  const reject = '/bills/deduction/reject';
  const slip = { deductionNo: 'BC1', ext7: '10.5', deductionMoney: 3, itemStatus: 1, deductionStatus: 1 };

  test.each([
    [{}, '待确认', '应付 10.50', ['我有异议', '确认']],
    [{ deductionStatus: 0 }, '待确认', '应付 10.50', ['确认']],
    [{ itemStatus: 4 }, '异议处理中', '实付 3.00', ['确认']],
    [{ itemStatus: 5 }, '申诉结束', '实付 3.00', []],
    [{ itemStatus: 6 }, '已失效', '实付 3.00', []],
  ])('in the state %j it reads %s, %s and offers %j', async (state, tag, amount, offered) => {
    answerServers({ [rows]: { rows: [], total: 0 } });
    open(ReceiptCompensationDetail, { item: { ...slip, ...state } });
    await pass(0);
    expect(screen.getByText(tag)).toBeTruthy();
    expect(screen.getByText(amount)).toBeTruthy();
    const steps = ['我有异议', '确认'].filter(name => screen.queryByRole('button', { name }));
    expect(steps).toEqual(offered);
  });

  test('a dispute is sent once; the opener hears of it before the page closes', async () => {
    const order: string[] = [];
    const calls = answerServers({ [rows]: { rows: [], total: 0 }, [reject]: null });
    const { goBack } = open(ReceiptCompensationDetail, {
      item: slip,
      callback: () => order.push('callback'),
    });
    goBack.mockImplementation(() => order.push('goBack'));
    await press('我有异议');
    await press('确定');
    await press('我有异议');
    await press('确定');
    await pass(1000);
    expect(calls.filter(({ path }) => path === reject)).toHaveLength(1);
    expect(order).toEqual(['callback', 'goBack']);
  });

  test.each([
    [
      'a refused confirmation says why',
      () => Promise.reject(refusal('补偿单已失效')),
      ['确认失败', '补偿单已失效'],
    ],
    ['a lost one says that it may have arrived', lost, [perhapsArrived]],
  ])('%s, and the page stays', async (_, answer, words) => {
    answerServers({ [rows]: { rows: [], total: 0 }, [confirm]: answer });
    const { goBack } = open(ReceiptCompensationDetail, { item: slip });
    await press('确认');
    await press('确定');
    expect(words.map(text => screen.queryAllByText(text).length)).toEqual(words.map(() => 1));
    expect(screen.queryAllByText('确认失败')).toHaveLength(words.length - 1);
    expect(goBack).not.toHaveBeenCalled();
  });
});

describe('a service receipt', () => {
  const detail = '/bills/getChargeReceiptsDetail';
  const path = '/bills/chargeReceipts/appeal';
  const receipt = { serviceId: 1, bmsItemId: 45, appealable: true, items: [] };
  const params = { id: 1, businessType: 1, serviceChargeType: 1 };

  test('its appeal wants both fields, keeps them after a refusal, and leads back once accepted', async () => {
    let answer: () => unknown = () => Promise.reject(refusal('申诉数量不能大于报损数量'));
    const calls = answerServers({ [detail]: receipt, [path]: () => answer() });
    const { goBack } = open(NewReceiptDetailService, params);
    await pass(0);
    await press('申诉');
    const typeQuantity = (text: string) => fireEvent.changeText(screen.getByLabelText('报损数量'), text);
    typeQuantity('３');
    await press('提交');
    fireEvent.changeText(screen.getByLabelText('备注'), '①号箱完好');
    expect(screen.getByLabelText('备注').props.value).toBe('');
    fireEvent.changeText(screen.getByLabelText('备注'), '长'.repeat(101));
    await press('提交');
    fireEvent.changeText(screen.getByLabelText('备注'), '一号箱完好');
    for (const wrong of ['', '1.5a', '-3', '0', '.']) {
      typeQuantity(wrong);
      await press('提交');
    }
    expect(calls).toHaveLength(1);
    typeQuantity('３');
    await press('提交');
    expect(screen.getByText('申诉数量不能大于报损数量')).toBeTruthy();
    expect(screen.getByDisplayValue('一号箱完好')).toBeTruthy();
    answer = () => null;
    await press('提交');
    expect(calls.at(-1)).toEqual({ path, bmsItemId: 45, adjustQuality: '3', adjustReason: '一号箱完好' });
    expect(screen.getByText('申诉已提交')).toBeTruthy();
    expect(goBack).toHaveBeenCalledTimes(1);
  });

  test('after a lost appeal the receipt tells whether it has arrived', async () => {
    const appealed = { [detail]: { ...receipt, appealable: false } };
    answerServers({ [detail]: receipt });
    const { goBack } = open(NewReceiptDetailService, params);
    await pass(0);
    await press('申诉');
    fireEvent.changeText(screen.getByLabelText('报损数量'), '3');
    fireEvent.changeText(screen.getByLabelText('备注'), '一号箱完好');
    answerServers({ ...appealed, [path]: lost });
    await press('提交');
    expect(screen.getByText(perhapsArrived)).toBeTruthy();
    expect(screen.queryByRole('button', { name: '申诉' })).toBeNull();
    expect(goBack).not.toHaveBeenCalled();
  });

  test('a deduction at the scales can’t be appealed', async () => {
    answerServers({ [detail]: receipt });
    open(NewReceiptDetailService, { ...params, serviceChargeType: 0 });
    await pass(0);
    expect(screen.queryByRole('button', { name: '申诉' })).toBeNull();
  });
});
