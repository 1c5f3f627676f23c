/*
 * Tests the screen on which a port and time are chosen, with a mocked server and a stopped clock.
 * `occupy` answers with a day's free ports and a token, and `reserve` takes the booking that
 * carries this token. The tests cover what is sent, the check of the departure time, late answers,
 * and what happens to the old ports after a refusal or a lost connection. Each test must set up
 * `occupy` before it calls `open`, because opening the screen already asks for ports.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Picker } from '@zv/legacy-kit';
import { tapTwice } from '@zv/phone/src/testing';
import dayjs from 'dayjs';
import { api } from '../../../core/server/api';
import { readFacts } from '../../../ui/testing';
import { ReservationPort } from './ReservationPort';

jest.mock('../../../core/server/api', () => ({
  api: { preOccupyWarehousePort: jest.fn(), createReservationOrders: jest.fn() },
}));

const occupy = jest.mocked(api.preOccupyWarehousePort);
const reserve = jest.mocked(api.createReservationOrders);
const history = { goBack: jest.fn() };
const callback = jest.fn();
const showBooked = jest.fn();
/**
 * 22 December, as months count from 0. The 30.5 seconds matter: the requests must carry whole
 * seconds, and a port at 7:00 must still accept a departure at 7:00:30.
 */
const now = new Date(2026, 11, 22, 7, 0, 30, 500);
const seconds = (...time: [number, number, number, number?, number?, number?]) => +new Date(...time) / 1000;

const port = (beginStr: string, receivePortId = 1) => ({
  receivePortId,
  receivePortName: `${receivePortId}号口`,
  beginStr,
  endStr: '23:59',
  beginBookHour: 7,
  endBookHour: 8,
  appointmentConfigId: 9,
});
const usable = (token: string, ...usableReceivePortList: unknown[]) => ({ token, usableReceivePortList });
const settle = () => act(async () => {});
const pass = (milliseconds: number) => act(async () => jest.advanceTimersByTime(milliseconds));
/**
 * Presses the button of the port at this position. A press on a disabled button does nothing, so
 * tests also use it to show that nothing gets booked.
 */
const book = (index = 0) =>
  act(async () => {
    fireEvent.press(screen.getAllByText('预约')[index]!);
  });
/** Closes the dialog and waits until it is gone: nothing can be pressed under it. */
async function close(button = '确定') {
  fireEvent.press(screen.getByText(button));
  await pass(500);
}
/**
 * The screen's first date picker chooses the day, the second the departure.
 */
const dayPicker = () => screen.UNSAFE_getAllByType(Picker.DatePicker)[0]!.props;
const departurePicker = () => screen.UNSAFE_getAllByType(Picker.DatePicker)[1]!.props;

async function open() {
  // Without `amount`, as when a delivery is booked again.
  const skuList = [{ poiId: 11, skuId: 7, amount: 12 }];
  const params = { skuList, globalWarehouseId: 8, warehouseName: '一号仓', callback, showBooked };
  render(<ReservationPort history={history as never} params={params} />);
  await settle();
}

beforeEach(() => {
  jest.useFakeTimers({ now });
  // Also removes the answers that a test has set, so none reach the next test.
  jest.resetAllMocks();
});
afterEach(() => jest.useRealTimers());

test('a double tap books a port once, and the callback runs after the screen has closed', async () => {
  occupy.mockResolvedValue(usable('T1', port('7:00'), port('8:00', 2)));
  await open();
  expect(readFacts()).toMatchObject({ 一号仓: '送货量：12', 送货量: '12', '1号口': '7:00', '7:00': '23:59' });
  expect(screen.getByRole('button', { name: '预约 1号口 7:00' })).toBeTruthy();
  // Keeps the booking unanswered, so that both taps fall into the time while it runs.
  let answer: (data: null) => void = () => {};
  reserve.mockReturnValue(new Promise(resolve => (answer = resolve as never)) as never);
  await tapTwice(screen.getAllByText('预约')[0]!);
  // All of the port's fields are sent except `endStr`.
  const { endStr: _, ...sent } = port('7:00');
  expect(reserve.mock.calls).toEqual([
    [
      {
        ...sent,
        globalWarehouseId: 8,
        preBookingUUId: 'T1',
        date: seconds(2026, 11, 23, 7, 0, 30),
        skuList: [{ poiId: 11, skuId: 7, amount: 12 }],
        unloadType: 1,
        setOutTime: seconds(2026, 11, 23, 7, 0, 30),
      },
    ],
  ]);
  // `null` is the answer of a successful booking, while `{ ret: 0 }` is a refusal.
  await act(async () => answer(null));
  expect(screen.getByText('预约成功\n2026-12-23 7:00')).toBeTruthy();
  const [booked, other] = screen.getAllByText('预约');
  expect(other).toBeDisabled();
  expect(booked).toBeEnabled();
  // The booked port's button still looks enabled, but another press must not send a second
  // booking. The count at the end proves it.
  await book();
  // The screen closes 2000 ms after the success: nothing has happened at 1999, and one more
  // millisecond does it.
  await pass(1999);
  expect([history.goBack, callback].map(({ mock }) => mock.calls.length)).toEqual([0, 0]);
  await pass(1);
  // Jest numbers the calls of all mocks in one sequence, so the order of two different mocks can
  // be compared.
  expect(history.goBack.mock.invocationCallOrder[0]).toBeLessThan(callback.mock.invocationCallOrder[0]!);
  expect(reserve).toHaveBeenCalledTimes(1);
});

test('a port that opens before the vehicle sets out is refused', async () => {
  // The departure is 7:00 on the next day unless changed, so 6:59 is one minute too early.
  occupy.mockResolvedValue(usable('T1', port('6:59'), port('7:30', 2)));
  reserve.mockResolvedValue({ ret: 0 });
  await open();
  await book();
  expect(screen.getByText('预计发车时间不能超过预约送货时间，请重新选择')).toBeTruthy();
  expect(reserve).not.toHaveBeenCalled();
  await close();
  // A chosen day begins at 00:00, so that no seconds count.
  act(() => dayPicker().onOk(new Date(2026, 11, 24)));
  await settle();
  // One minute after the second port opens, so it is refused. The same minute, 7:30, is accepted
  // below.
  act(() => departurePicker().onOk(dayjs(new Date(2026, 11, 24, 7, 31))));
  await book(1);
  expect(reserve).not.toHaveBeenCalled();
  await close();
  act(() => departurePicker().onOk(dayjs(new Date(2026, 11, 24, 7, 30))));
  await book(1);
  expect(reserve).toHaveBeenCalledTimes(1);
  // The booking was sent this time, but the server refused it, so the screen stays open.
  expect(history.goBack).not.toHaveBeenCalled();
});

test('after a change of the day the old ports go at once, and late answers for other days are ignored', async () => {
  // Holds the requests' resolvers in the order of asking: 0 is the first day, 1 is the 24th, 2 is
  // the 25th.
  const answers: ((data: unknown) => void)[] = [];
  occupy.mockImplementation(() => new Promise(resolve => answers.push(resolve as never)) as never);
  await open();
  await act(async () => answers[0]!(usable('T1', port('8:00'))));
  act(() => dayPicker().onOk(new Date(2026, 11, 24)));
  expect(screen.queryByText('预约')).toBeNull();
  act(() => dayPicker().onOk(new Date(2026, 11, 25)));
  // The last request is answered first. The 24th's answer comes after it and must not replace the
  // 25th's ports.
  await act(async () => answers[2]!(usable('T3', port('10:00'))));
  await act(async () => answers[1]!(usable('T2', port('9:00'))));
  expect([screen.getByText('10:00'), screen.queryByText('9:00')]).toEqual([expect.anything(), null]);
  // The first day carries the present time of day, a chosen day starts at midnight.
  expect(occupy.mock.calls.map(([sent]) => sent?.date)).toEqual([
    seconds(2026, 11, 23, 7, 0, 30),
    seconds(2026, 11, 24),
    seconds(2026, 11, 25),
  ]);
});

test('ports that were refused can be asked for again', async () => {
  occupy.mockResolvedValueOnce({ ret: 0 }).mockResolvedValue(usable('T1', port('8:00')));
  await open();
  await act(async () => fireEvent.press(screen.getByText('加载失败，点击重试')));
  expect(screen.getByText('8:00')).toBeTruthy();
});

describe('after a refused port', () => {
  // A refusal comes in two forms: an answer with `ret` 0, or a rejection that carries the server's
  // message.
  const refusals = [
    ['refused', () => Promise.resolve({ ret: 0 })],
    ['failed', () => Promise.reject({ error: { message: '该时段已约满' } })],
  ] as const;

  /** Books a port and is refused. The new ports are loading until the returned function answers. */
  async function openRefused(refuse: () => Promise<unknown>) {
    let answer = (_ports: unknown) => {};
    // The first answer fills the screen. The second belongs to the reload after the refusal and
    // stays open until the test gives it.
    occupy
      .mockResolvedValueOnce(usable('T1', port('8:00'), port('8:30')))
      .mockReturnValueOnce(new Promise(resolve => (answer = resolve)) as never);
    // Only the first booking is refused, so any later one that gets through succeeds.
    reserve.mockImplementationOnce(refuse as never).mockResolvedValue(null);
    await open();
    await book();
    // Not every refusal is sure to show a dialog with this button, so it is closed only if it is
    // there.
    if (screen.queryByText('确定')) await close();
    return (ports: unknown) => act(async () => answer(ports));
  }

  test.each(refusals)('(%s) no port can be booked before the new ones have come', async (_, refuse) => {
    const answer = await openRefused(refuse);
    // The old ports are still on the screen, or `book` would find no button, but pressing them
    // must send nothing.
    await book();
    await book(1);
    expect(reserve).toHaveBeenCalledTimes(1);
    await answer(usable('T2', port('9:00')));
    expect([screen.queryByText('8:00'), screen.getByText('9:00')]).toEqual([null, expect.anything()]);
    await book();
    // The new token shows that the booking belongs to the new ports and not to the refused ones.
    expect(reserve).toHaveBeenLastCalledWith(expect.objectContaining({ preBookingUUId: 'T2' }));
  });

  test.each(refusals)(
    '(%s) the buttons work again after 8 s when the new ports don’t come',
    async (_, refuse) => {
      await openRefused(refuse);
      await pass(8000);
      // The reload is still unanswered, so this books an old port: the refused call and this one
      // make two.
      await book(1);
      expect(reserve).toHaveBeenCalledTimes(2);
    },
  );

  test.each(refusals)('(%s) another day’s ports can be booked at once', async (_, refuse) => {
    await openRefused(refuse);
    // Answers the request for the new day, while the reload of the old day stays unanswered. No 8
    // seconds pass here.
    occupy.mockResolvedValueOnce(usable('T3', port('10:00')));
    act(() => dayPicker().onOk(new Date(2026, 11, 24)));
    await settle();
    await book();
    expect(reserve).toHaveBeenLastCalledWith(expect.objectContaining({ preBookingUUId: 'T3' }));
  });

  test('the old ports go when the new ones can’t be loaded, because their token may have ended', async () => {
    const answer = await openRefused(refusals[0][1]);
    await answer({ ret: 0 });
    expect([screen.queryByText('8:00'), screen.getByText('加载失败，点击重试')]).toEqual([
      null,
      expect.anything(),
    ]);
  });
});

test('after a lost connection the user is offered to check the booked deliveries', async () => {
  occupy.mockResolvedValue(usable('T1', port('8:00')));
  // An error without a server's message leaves open whether the booking was made, so the dialog
  // must not say that it failed.
  reserve.mockRejectedValue(new Error('offline'));
  await open();
  await book();
  expect([screen.queryByText('预约失败'), screen.getByText('预约结果未知')]).toEqual([
    null,
    expect.anything(),
  ]);
  await close('查看已预约');
  // `showBooked` gets the screen's own `history`, and `callback` doesn't run. The old ports aren't
  // loaded again either, as the user is leaving.
  expect([showBooked.mock.calls, callback.mock.calls]).toEqual([[[history]], []]);
  expect(occupy).toHaveBeenCalledTimes(1);
});

// Each row holds the dialog's text, the error that leads to it, and the button that closes it.
test.each([
  ['预约结果未知', new Error('offline'), '取消'],
  ['该时段已约满', { error: { message: '该时段已约满' } }, '确定'],
])('after %s the new ports are loaded when the user closes the dialog', async (words, failure, answer) => {
  occupy.mockResolvedValueOnce(usable('T1', port('8:00'))).mockResolvedValue(usable('T2', port('9:00')));
  reserve.mockRejectedValue(failure);
  await open();
  await book();
  expect(screen.getByText(words)).toBeTruthy();
  // Still only the request from opening the screen: the reload waits until the dialog is closed.
  expect(occupy).toHaveBeenCalledTimes(1);
  await close(answer);
  expect([screen.queryByText('8:00'), screen.getByText('9:00')]).toEqual([null, expect.anything()]);
});
