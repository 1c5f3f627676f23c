/*
 * Checks the light lists from the request to the text on screen, with prepared answers in place of
 * the server. The list tests cover paging, a failed pull, an empty answer and a failed one; the
 * card tests draw single records without any request. The last test follows the page views that
 * the two tabs report.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { History, LifeCycle } from '@zv/host';
import { createRef } from 'react';
import { FlatList, RefreshControl } from 'react-native';
import { answerServers } from '../../core/server/testing';
import { tracking } from '../../core/usage/tracking';
import { readFacts } from '../../ui/testing';
import type { LightRecord } from './api';
import { LightCard } from './LightCard';
import { LightList } from './LightList';
import { RedLight } from './RedLight';

jest.mock('../../core/server/postMethod');
jest.mock('../../core/usage/tracking', () => ({ tracking: { page: jest.fn() } }));

/**
 * An empty async act lets the promises of pending answers run and their state changes be drawn
 * before the next check.
 */
const settle = () => act(async () => {});

// The pairs of end and reason repeat only after 20 rows (5 ends times 4 reasons), so all 19
// differ: row 0 has end 0 and reason 0, row 5 has end 0 and reason 1.
test('warnings load page by page, and stay after a pull without network', async () => {
  // All are about the same goods at the same time: the end or the reason differs.
  const lights = Array.from({ length: 19 }, (_, at) => ({
    skuId: 7,
    startTime: 1,
    endTime: at % 5,
    lightReason: `原因${at % 4}`,
  }));
  let isOffline = false;
  const calls = answerServers({
    '/listRedLight'({ page }: { page: number }) {
      if (isOffline) throw new Error('offline');
      // Page 1 gives rows 0 to 9, page 2 the remaining 9, which is short and so ends the list.
      return lights.slice(10 * (page - 1), 10 * page);
    },
  });
  render(<LightList kind="red" />);
  await settle();
  await act(async () => void fireEvent(screen.UNSAFE_getByType(FlatList), 'endReached', {}));
  expect(screen.getByText('已加载到底')).toBeOnTheScreen();
  isOffline = true;
  await act(async () => void fireEvent(screen.UNSAFE_getByType(RefreshControl), 'refresh'));
  // The pull asked for page 1 again and failed, yet both pages loaded before it are still there.
  expect(screen.UNSAFE_getByType(FlatList).props.data).toHaveLength(19);
  expect(calls.map(({ page, pageSize, lightColor }) => [page, pageSize, lightColor])).toEqual([
    [1, 10, 2],
    [2, 10, 2],
    [1, 10, 2],
  ]);
});

// No data and a refused answer must read differently, since only the second offers another try.
test.each([
  ['暂无数据', null],
  ['加载失败，点击重试', { ret: 0 }],
])('a supplier reads %s after the answer %j', async (text, answer) => {
  answerServers({ '/listRedLight': answer });
  render(<LightList kind="yellow" />);
  await settle();
  expect(screen.getByText(text)).toBeOnTheScreen();
});

test('a light tells what it is about, and from when to when it is on', () => {
  // Months count from 0, so 2 is March. The dates are built in local time, which keeps the
  // expected days the same in every time zone.
  const [startTime, endTime] = [1, 31].map(day => new Date(2026, 2, day).getTime() / 1000);
  const goods = { skuId: 7, skuName: '番茄', warehouseName: '一号仓', lightReason: '品质问题率过高' };
  render(<LightCard light={{ ...goods, startTime, endTime }} lit="#FF9600" />);
  expect(readFacts()).toMatchObject({
    '7-番茄': '一号仓',
    亮灯原因: '品质问题率过高',
    亮灯时间: '2026-03-01至2026-03-31',
  });
});

// Each case passes onRisk, so the warning label has to follow from lightColor 3 alone. No case has
// times, which leaves the bare 至 between two blanks.
test.each<[LightRecord, string, boolean]>([
  [{ verticalLine: 1, lightColor: 3 }, '质量', true],
  [{ verticalLine: 2, lightColor: 1 }, '晚点', false],
  [{ verticalLine: 3, lightColor: 1 }, '缺货', false],
])('%j is of the kind %s', (light, kind, isRisky) => {
  render(<LightCard light={light} lit="#FF9600" onRisk={() => {}} />);
  expect(screen.getByText(kind)).toBeOnTheScreen();
  expect(screen.queryByText('停采预警') !== null).toBe(isRisky);
  expect(screen.getByText('亮灯时间:至')).toBeOnTheScreen();
});

test('the page reports the list that it shows each time that it appears', async () => {
  answerServers({ '/listRedLight': [] });
  const ref = createRef<LifeCycle>();
  render(<RedLight ref={ref} history={{} as History} params={{ supplierId: 71 }} />);
  await settle();
  ref.current?.componentDidAppear?.();
  // The second press hits the tab that is already open and must add no report. Appearing again
  // then reports RedView, not the first tab.
  fireEvent.press(screen.getByRole('tab', { name: '停采信息' }));
  fireEvent.press(screen.getByRole('tab', { name: '停采信息' }));
  await settle();
  ref.current?.componentDidAppear?.();
  const shown = { sweb_supplier_id: 71 };
  expect(jest.mocked(tracking.page).mock.calls).toEqual([
    ['YellowView', shown],
    ['RedView', shown],
    ['RedView', shown],
  ]);
});
