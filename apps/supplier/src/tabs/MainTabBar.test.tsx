/*
 * Mounts the bar with two fake pages and checks what it tells them on a switch, after a crash and
 * after a change of supplier. Pages, click tracking and the route event all write to one log, so
 * the order between them can be compared. The session store is the same one that the bar reads,
 * which lets a test log in as another supplier.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type LifeCycle, useLifeCycle } from '@zv/host';
import { createRef, useState } from 'react';
import { DeviceEventEmitter, Text } from 'react-native';
import { thisPage } from '../core/server/telling';
import { sessionStores } from '../core/session/sessionStores';
import type { TabPageProps } from '../ui/tabs/tabPage';
import { MainTabBar } from './MainTabBar';

/**
 * Jest moves `jest.mock` calls above the imports and lets their factories use outer variables only
 * if the names begin with `mock`.
 */
const mockSeen: unknown[] = [];
let mockFault = false;
/**
 * A function declaration, because the `mainTabs` factory may run while the imports load, before
 * the constants above are set. The log and the fault flag are read only later, when a page renders
 * or reports.
 */
function mockPage(name: string) {
  return function Page({ ref, changeTab }: TabPageProps) {
    useLifeCycle(ref, {
      componentDidAppear: params => mockSeen.push([name, 'appears', params]),
      componentDidDisappear: () => mockSeen.push([name, 'disappears']),
      componentReceiveResult: (result: unknown) => mockSeen.push([name, 'receives', result]),
    });
    // Kept as long as the page is mounted, like lists and figures.
    const [company] = useState(sessionStores.userInfo.userInfo.name);
    // Thrown while rendering, since an error boundary does not catch errors from event handlers.
    if (mockFault) throw new Error('null has no time');
    return (
      <Text accessibilityLabel={`opened for ${company}`} onPress={() => changeTab(1, { page: 1 })}>
        {`page of ${name}`}
      </Text>
    );
  };
}
jest.mock('../core/usage/tracking', () => ({ tracking: { click: (id: string) => mockSeen.push(id) } }));
jest.mock('./mainTabs', () => ({
  mainTabs: [
    { path: 'Home', title: '首页', Icon: () => null, Page: mockPage('home') },
    { path: 'Order', title: '订单', Icon: () => null, Page: mockPage('orders'), spm: 'n.1' },
  ],
}));

/**
 * Empties the log as it reads it, so each check covers only what happened since the last one.
 */
const seen = () => mockSeen.splice(0);

test('a switch of tabs tells the old page, is tracked, and passes its params to the new page', () => {
  const bar = createRef<LifeCycle>();
  const announced = DeviceEventEmitter.addListener('ZV_ROUTE_CHANDED', path => mockSeen.push(path));
  render(<MainTabBar ref={bar} history={{} as never} showCityView={() => {}} />);
  // The first page is not told by the bar that it appears: no switch has left params to hand over.
  expect(seen()).toEqual([]);

  const home = thisPage();
  // Pressing the fake page calls `changeTab(1, { page: 1 })`. The old page must hear first, while
  // the bar's ref still points to it; the new one hears last, once mounted, with `switchTab` added
  // to its params.
  fireEvent.press(screen.getByText('page of home'));
  expect(seen()).toEqual([
    ['home', 'disappears'],
    'n.1',
    'Order',
    ['orders', 'appears', { page: 1, switchTab: true }],
  ]);
  expect(screen.queryByText('page of home')).toBeNull();
  // Failures of the home tab's requests are no longer shown.
  expect(thisPage()).not.toBe(home);

  // Pressing the tab that is already open runs the same sequence on the mounted page. `page: 1` is
  // gone because a press on the bar gives no params.
  fireEvent.press(screen.getByText('订单'));
  expect(seen()).toEqual([
    ['orders', 'disappears'],
    'n.1',
    'Order',
    ['orders', 'appears', { switchTab: true }],
  ]);
  // These calls stand for the router's. The bar forwards them to the open page without tracking a
  // click or sending the event, and passes no params to `componentDidAppear`.
  bar.current?.componentReceiveResult?.(7 as never);
  bar.current?.componentDidAppear?.();
  expect(seen()).toEqual([
    ['orders', 'receives', 7],
    ['orders', 'appears', undefined],
  ]);
  announced.remove();
});

test('if a page crashes, another tab can be chosen, and the page can be tried again', () => {
  // React reports errors caught by a boundary on the console, which would clutter the test output.
  const errors = jest.spyOn(console, 'error').mockImplementation();
  render(<MainTabBar history={{} as never} showCityView={() => {}} />);
  // Set after the home page has rendered, so the orders page is the one that throws.
  mockFault = true;
  fireEvent.press(screen.getByText('订单'));
  expect(screen.getByText('页面出错了')).toBeTruthy();
  mockFault = false;
  fireEvent.press(screen.getByText('首页'));
  expect(screen.getByText('page of home')).toBeTruthy();

  mockFault = true;
  fireEvent.press(screen.getByText('订单'));
  mockFault = false;
  // Drops what the switch logged, so the last entry below can only come from the retry.
  seen();
  fireEvent.press(screen.getByRole('button', { name: '重试' }));
  expect(screen.getByText('page of orders')).toBeTruthy();
  expect(seen().at(-1)).toEqual(['orders', 'appears', { switchTab: true }]);
  errors.mockRestore();
});

test('another supplier gets a new page on the same tab', () => {
  // `act` lets the observing bar render again before the next check.
  const logIn = (id: number, token: string) =>
    act(() => sessionStores.userInfo.syncUserInfo({ id, token, name: `company ${id}` }));
  logIn(1, 'first');
  render(<MainTabBar history={{} as never} showCityView={() => {}} />);
  fireEvent.press(screen.getByText('订单'));
  logIn(1, 'second');
  expect(screen.getByLabelText('opened for company 1')).toBeTruthy();
  logIn(2, 'third');
  // The fake page reads the company's name only when it mounts, so the new label proves a new
  // page, and its text proves that the orders tab stayed selected.
  expect(screen.getByLabelText('opened for company 2')).toHaveTextContent('page of orders');
});
