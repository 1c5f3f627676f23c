/*
 * Checks which presses the home tab accepts after a load has changed its layout. `open` mounts the
 * page with answers for its four requests, `comeBack` lets it appear again so that it loads anew,
 * and `touchCounts` tells whether a press would count. The tests share the page ref, the answers
 * and one fake clock, which has to move on between them.
 */
import { act, render, screen } from '@testing-library/react-native';
import type { History, LifeCycle } from '@zv/host';
import { putInViews, thing, touchCounts } from '@zv/phone/src/testing';
import { createRef } from 'react';
import { answerServers } from '../../core/server/testing';
import type { HomeData } from './api';
import { HomeTabPage } from './HomeTabPage';

jest.mock('../../core/server/postMethod');
jest.mock('../../core/update/update', () => ({ update: jest.fn() }));
jest.mock('../../ui/chart', () => ({ Chart: () => null }));

beforeAll(() => void jest.useFakeTimers());
// The touches of one test must not affect the next.
beforeEach(() => void jest.advanceTimersByTime(10_000));

const page = createRef<LifeCycle>();
/**
 * Tests replace single entries after `open` has passed this object on, and the next load gets the
 * new answer.
 */
let answers: Record<string, unknown>;

async function open(home: HomeData, loan: unknown = { ZEHENG_SHOW: 'yes' }) {
  answers = {
    '/home/indexNew': home,
    '/message/forceMsgList': {},
    '/procurementorder/isFristNotice': {},
    '/public/zehengShow': loan,
  };
  answerServers(answers);
  render(<HomeTabPage ref={page} history={{} as History} changeTab={() => {}} showCityView={() => {}} />);
  // The answers arrive through promises. The empty `act` lets them settle, so that the page has
  // rendered them before a test looks at it.
  await act(async () => {});
}

/** The app has been in the background for a while. */
async function comeBack() {
  // The touches still rest for a moment after the previous load. This wait outlasts it, so that a
  // test sees only the effect of the load that follows.
  await act(async () => jest.advanceTimersByTime(2000));
  await act(async () => page.current?.componentDidAppear?.({ wasAway: true }));
}

test('only if a load moves or changes the buttons below the menu, they take no touches for a moment', async () => {
  const [menu, button] = [thing('账单'), thing('去订单中心')];
  putInViews(button);
  const counts = () => [touchCounts(100, 100, menu), touchCounts(100, 500, button)];
  const orders = { key: 'poi', value: 1 };
  const lightData = { yellow: [{ skuId: 7, skuName: '黄瓜' }] };
  // Going from 2 bills to 3 only changes a figure, so the button stays put. Going from 3 to 0
  // changes what is shown, so its touches must rest.
  const bills = (billNum: number) => ({ key: 'bill', value: { billNum, billAmount: 5 } });
  await open({ waitTaskList: [orders] });
  expect(counts()).toEqual([true, true]);

  for (const [isUnmoved, home] of [
    [true, { waitTaskList: [{ ...orders, value: 9 }] }],
    [false, { waitTaskList: [orders], lightData }],
    [false, { waitTaskList: [bills(2), orders], lightData }],
    [true, { waitTaskList: [bills(3), orders], lightData }],
    [false, { waitTaskList: [bills(0), orders], lightData }],
    [false, { waitTaskList: [{ key: 'contract', value: 1 }], lightData }],
  ] as const) {
    answers['/home/indexNew'] = home;
    await comeBack();
    // The first entry stays true in each round: the menu lies above the change and must remain
    // usable.
    expect(counts()).toEqual([true, isUnmoved]);
  }
});

test('the user has time to see new notices before 我知道了 marks them as read', async () => {
  await open({});
  const counts: boolean[] = [];
  const buttons = new Set();
  for (const ids of [[1], [1], [1, 2]]) {
    answers['/message/forceMsgList'] = { forceMsgList: ids.map(id => ({ id, content: `第${id}条` })) };
    await comeBack();
    counts.push(touchCounts());
    buttons.add(screen.getByText('我知道了'));
  }
  // Notice 1 is new in the first round, known in the second and joined by notice 2 in the third,
  // so only the second round accepts a press at once.
  expect(counts).toEqual([false, true, false]);
  // A finger that already lies on the old button doesn't press the new one.
  expect(buttons.size).toBe(2);
  act(() => jest.advanceTimersByTime(500));
  expect(touchCounts()).toBe(true);
});

test('an iPhone’s menu doesn’t move before the server has answered about the loan’s banner', async () => {
  const home = { picInfoList: [{ pic_src: 'loan', pic_click: 'zeliandai', pic_name: '泽链贷' }] };
  // This opening ends with a banner on show. The next one can therefore keep room for it from the
  // start.
  await open(home);
  screen.unmount();
  act(() => jest.advanceTimersByTime(2000));
  let answer = (_loan: object) => {};
  // The loan's request stays pending until the test calls `answer`, while the other requests are
  // answered.
  await open(home, () => new Promise<object>(resolve => (answer = resolve)));
  // While the menu moves, touches are ignored.
  expect([screen.queryByLabelText('泽链贷'), touchCounts()]).toEqual([null, true]);
  await act(async () => answer({ ZEHENG_SHOW: 'yes' }));
  expect([screen.getByLabelText('泽链贷'), touchCounts()]).toEqual([expect.anything(), true]);
});
