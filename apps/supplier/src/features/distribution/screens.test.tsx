/*
 * Draws the order list, the detail of a line and the lock-goods plans against a mocked
 * `postMethod`, and checks what they ask the server for and what they show. `open` draws a screen
 * and waits for its first answers; the tests then press tabs by their text and read the request
 * bodies from `post` or the drawn texts. They share that one mock, so calls are cleared where a
 * test counts from a certain moment on.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { History, LifeCycle } from '@zv/host';
import { PortalHost } from '@zv/legacy-kit';
import { createRef, type ReactElement } from 'react';
import { postMethod } from '../../core/server/postMethod';
import { sessionStores } from '../../core/session/sessionStores';
import { tracking } from '../../core/usage/tracking';
import { readFacts } from '../../ui/testing';
import { DistributionDetail } from './DistributionDetail';
import { DistributionOrder } from './DistributionOrder';
import { LockGoods } from './LockGoods';
import { sampleLine } from './testing';

// Jest lifts these mocks above the imports, so the screens already get them when they are loaded.
jest.mock('../../core/server/postMethod', () => ({ postMethod: jest.fn() }));
jest.mock('../../core/usage/tracking', () => ({ tracking: { click: jest.fn() } }));
const post = postMethod as jest.Mock;
const history = { push: jest.fn(), goBack: jest.fn() } as unknown as History;

/** Draws a screen and lets its first requests be answered. */
async function open(element: ReactElement) {
  render(element);
  // The empty `act` lets the promises of the mocked requests settle and their state be drawn.
  await act(async () => {});
}

beforeEach(() => jest.useFakeTimers());

/**
 * A text made of pieces has an array as its children. Flattened and joined, "3.25", " 元/ " and the
 * unit can be compared as one string.
 */
const texts = () => screen.getAllByText(/./).map(text => [text.props.children].flat(9).join(''));

test('direct sales first load only one tab, and each tab again whenever it is chosen', async () => {
  post.mockResolvedValue({ rows: [] });
  await open(
    <PortalHost>
      <DistributionOrder history={history} params={{}} />
    </PortalHost>,
  );
  // Requests to other paths are left out, and of each list request only the state is kept.
  const asked = () =>
    post.mock.calls.filter(([url]) => url.endsWith('OrderNew')).map(([, body]) => body.orderStatus);
  expect(asked()).toEqual([21]);
  // 已完成 is chosen twice, so 24 must be asked for twice: an earlier answer doesn't spare the second
  // request.
  for (const tab of ['已完成', '配送中', '已取消', '已完成']) {
    await act(async () => void fireEvent.press(screen.getByText(tab)));
  }
  expect(asked()).toEqual([21, 24, 23, 22, 24]);
  expect(jest.mocked(tracking.click).mock.calls).toEqual([
    ['n.4275.8644.0'],
    ['n.4275.8643.0'],
    ['n.4275.8645.0'],
    ['n.4275.8644.0'],
  ]);
  fireEvent.press(screen.getByText('锁货单'));
  expect(history.push).toHaveBeenCalledWith('LockGoods');
});

test('after a night the shown tab loads again under a half typed quantity, which closes with its tab', async () => {
  post.mockResolvedValue({ rows: [sampleLine()] });
  const ref = createRef<LifeCycle>();
  await open(
    <PortalHost>
      <DistributionOrder ref={ref} history={history} params={{}} />
    </PortalHost>,
  );
  const press = (text: string) => act(async () => void fireEvent.press(screen.getAllByText(text)[0]!));
  await press('配送中');
  await press('输入到货量');
  fireEvent.changeText(screen.getByLabelText('到货量'), '3');
  // The calls so far are dropped, so that call 0 below is the one that the return to the screen
  // causes.
  post.mockClear();
  await act(async () => ref.current?.componentDidAppear?.({ wasAway: true }));
  expect(post.mock.calls[0]![1]).toMatchObject({ orderStatus: 23 });
  expect(screen.getByLabelText('到货量').props.value).toBe('3');
  await press('待出库');
  expect(screen.queryByLabelText('到货量')).toBeNull();

  // The app spent the night on another page, and only that page was told.
  post.mockClear();
  // Without `wasAway` the screen can tell only from the clock that its list is old.
  const comeBack = () => act(async () => ref.current?.componentDidAppear?.());
  await comeBack();
  expect(post).not.toHaveBeenCalled();
  // This moves the mocked clock on by a day without running the timers in between.
  jest.setSystemTime(Date.now() + 24 * 60 * 60 * 1000);
  await comeBack();
  expect(post).toHaveBeenCalledTimes(1);
});

test('only role 1 sees what a line was bought for, with all figures once the goods have arrived', () => {
  // 38 arrived of 40 ordered, so the two weights can be told apart in the texts.
  const line = sampleLine({
    distributeWeight: 38,
    poId: 731,
    poiId: 912,
    purchaseWeightPrice: 3.25,
    totalPrice: 130,
    arriveAmount: 123.5,
  });
  const show = (orderStatus: number) => (
    <DistributionDetail history={history} params={{ infoDetail: { ...line, orderStatus } }} />
  );
  sessionStores.userInfo.syncUserInfo({ roleId: 1 });
  const view = render(show(23));
  expect(texts()).toEqual(expect.arrayContaining(['2箱/40斤', '3.25 元/ 斤', '130.00元']));
  // The line does hold these figures, but in state 23 they must stay hidden.
  expect(texts().filter(text => /到货量|731|912|123\.5/.test(text))).toEqual([]);
  view.rerender(show(24));
  expect(texts()).toEqual(
    expect.arrayContaining([
      '商户下单详情/20417300(商城单号)',
      '7 番茄（沙瓤，直径6-8厘米）',
      '5501 京华国际大酒店餐饮管理有限公司中央厨房采购部',
      '采购详情 731(采购单号)',
    ]),
  );
  expect(readFacts()).toMatchObject({
    商户电话: '13601239078',
    商户地址: '北京市丰台区南四环西路128号院3号楼',
    下单量: '2箱/40斤',
    到货量: '38 斤',
    配送时间: '2026-03-12 05:30',
    采购单行ID: '912',
    采购单价: '3.25 元/ 斤',
    下单总额: '130.00元',
    实际到货金额: '123.50 元',
  });
  // The mounted detail has to follow a change of the role by itself; it isn't drawn anew by the
  // test.
  act(() => sessionStores.userInfo.syncUserInfo({ roleId: 2 }));
  expect(texts().filter(text => /^采购|元/.test(text))).toEqual([]);
});

test('each tab of the lock-goods plans asks for its own states and has its own last line in each row', async () => {
  const plan = {
    planId: 5,
    supplierName: '绿源',
    skuId: 7,
    skuName: '番茄',
    totalNum: 100,
    priceUnit: '斤',
    price: 2.5,
    totalAmount: 250,
    totalDay: 21,
    ctStr: '2026-03-01',
    waitSendNumStr: '20斤',
    alreadySendNumStr: '80斤',
  };
  // The reset drops the calls and answers of earlier tests, because all calls are compared below.
  post.mockReset();
  post.mockResolvedValue({ rows: [plan] });
  await open(<LockGoods history={history} params={{}} />);
  // All three tabs load as soon as the screen opens, each with its first page.
  expect(post.mock.calls.map(([, body]) => body)).toEqual(
    ['2,3', '5', '6'].map(statusListStr => ({ statusListStr, page: 1 })),
  );
  expect(readFacts()).toMatchObject({
    锁货单ID: '5',
    绿源: '7/番茄',
    下单总量: '100/斤',
    单价: '2.50元',
    总金额: '250.00元',
    锁货天数: '21天',
    单据创建时间: '2026-03-01',
  });
  // Only "20斤" and "80斤" end this way; the total "100/斤" has a slash before its unit and isn't
  // caught.
  const footer = () => texts().filter(text => text.endsWith('0斤'));
  expect(footer()).toEqual([]);
  fireEvent.press(screen.getByText('异常关闭'));
  expect(footer()).toEqual(['待配送: 20斤', '已完成: 80斤']);
  fireEvent.press(screen.getByText('已完成'));
  expect(footer()).toEqual(['已完成: 80斤']);
});
