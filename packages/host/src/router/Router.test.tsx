/*
 * Mounts a real container from `Router` and `Route` before each test and drives it through
 * `history`, presses, the back button and app states. The test screens write what the router tells
 * them into `calls`, whose order the tests compare. List has already written two entries when a
 * test begins, hence the slices from 2. The host's container is mocked and the clock is fake, so
 * slides, lazy loading and time limits move on only when a test advances them, mostly through
 * `settle`.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { breakage } from '@zv/boundary';
import { Modal } from '@zv/phone';
import { touchCounts } from '@zv/phone/src/testing';
import { finger } from '@zv/phone/src/testingDrag';
import { useState } from 'react';
import { AppState, type AppStateStatus, BackHandler, DeviceEventEmitter, Text, View } from 'react-native';
import { host } from '../modules';
import { history } from './history';
import { lazyScreen } from './lazyScreen';
import { type ScreenProps, useLifeCycle } from './lifeCycle';
import { Route, Router } from './Router';
import type { RouteTable, Screen } from './types';

const calls: string[] = [];

const written = (text: string): object => ({ text });

/** A screen that writes down what the router tells it. */
const reporting = (name: string) =>
  function Reporting({ ref, params, history: own }: ScreenProps) {
    useLifeCycle(ref, {
      componentDidAppear: () => calls.push(`${name} appears`),
      componentDidDisappear: () => calls.push(`${name} disappears`),
      componentReceiveResult: (result: never) => calls.push(`${name} gets ${JSON.stringify(result)}`),
      // `returned` tells a later showing from the first: List writes `active` at the start and
      // `active again` once the screen above it has closed.
      componentDidActive: (_name, returned) => calls.push(`${name} active${returned ? ' again' : ''}`),
    });
    // A press pushes Detail at once. A long press acts 1400 ms later, which leaves a test time to
    // close this screen before it uses its own history.
    return (
      <Text
        onPress={() => own.push('Detail', written('x'))}
        onLongPress={() =>
          setTimeout(() => {
            own.goBack();
            own.push('Fragile');
          }, 1400)
        }
      >{`${name} ${params.text ?? ''}`}</Text>
    );
  };

const List = reporting('List');
/** Throws when `fault` is set as it mounts, and after a touch. */
const Fragile = (props: ScreenProps) => {
  // The initial state is read once per mount, so clearing `fault` mends a broken screen only when
  // 重试 mounts it anew.
  const [isBroken, setBroken] = useState(fault);
  // The report must not contain this text: a test expects it to be called with the route name
  // alone.
  if (isBroken) throw new Error('13800000001');
  return (
    <View onTouchEnd={() => setBroken(true)} testID="fragile">
      <Sound {...props} />
    </View>
  );
};
const Sound = reporting('Fragile');
let fault = false;
const Pictures = () => {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Text onPress={() => setOpen(true)}>open</Text>
      <Modal visible={isOpen} onRequestClose={() => setOpen(false)} />
    </>
  );
};
const loadLate = jest.fn<Promise<Screen>, []>();
const Detail = reporting('Detail');
/**
 * `_globalConfig` stands first, so List is the default route only because `Router` skips that key.
 * The entries cover a bare component, a record with options and lazily loaded screens.
 */
const routes: RouteTable = {
  _globalConfig: {},
  List,
  Detail: { component: lazyScreen(async () => Detail), android: { fullScreen: true } },
  Third: { component: reporting('Third') },
  Fragile,
  Pictures,
  Late: lazyScreen(loadLate),
};

/**
 * 400 ms is enough here for a slide to end. The async form also lets promises resolve, which lazy
 * screens and the host's answers need.
 */
const settle = () => act(async () => void (await jest.advanceTimersByTimeAsync(400)));

let pressBack: (...nothing: never[]) => unknown;
// Keeps the newest handler, so `pressBack` reaches the container that was mounted last.
jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, handler) => {
  pressBack = handler;
  return { remove() {} };
});

/**
 * Unlike the back handler above, these listeners are really removed, so an unmounted container no
 * longer hears of state changes.
 */
const toStates = new Set<(state: AppStateStatus) => void>();
jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
  toStates.add(listener as never);
  return { remove: () => void toStates.delete(listener as never) } as never;
});
/** Takes the app through `states` and makes it active again after `minutes`. No timer runs meanwhile. */
const leave = (minutes: number, ...states: AppStateStatus[]) =>
  act(() => {
    const tell = (state: AppStateStatus) => {
      for (const listener of toStates) listener(state);
    };
    for (const state of states) tell(state);
    jest.setSystemTime(Date.now() + minutes * 60_000);
    tell('active');
  });

beforeAll(() => void jest.useFakeTimers());
afterAll(() => void jest.useRealTimers());
beforeEach(async () => {
  calls.length = 0;
  host.ZVRNContainer = { prepareBundle: jest.fn(), open: jest.fn(), close: jest.fn() };
  host.ZVLogin = { ...host.ZVLogin, dismissLoading: jest.fn() };
  const App = Router({ routes })(Route);
  render(<App />);
  await settle();
});

test('screens hear in order that they appear or disappear, and get a result before they appear', async () => {
  act(() => history.push('Detail', written('one')));
  // Detail is lazy and reports from inside the Suspense, so `Detail appears` is written only after
  // its promise has resolved.
  await settle();
  expect(screen.getByText('Detail one')).toBeTruthy();
  act(() => history.goBack({ doRefresh: true }));
  await settle();
  expect(screen.queryByText('Detail one')).toBeNull();
  expect(calls).toEqual([
    'List appears',
    'List active',
    'List disappears',
    'Detail appears',
    'Detail active',
    'Detail disappears',
    'List gets {"doRefresh":true}',
    'List appears',
    'List active again',
  ]);
});

test('two quick taps open one screen', async () => {
  const control = screen.getByText(/List/);
  // Both presses share one `act`, so the second still reaches List before Detail is drawn over it.
  act(() => {
    fireEvent.press(control);
    fireEvent.press(control);
  });
  await settle();
  // A second Detail would cover the first and hide it from a plain query, so hidden elements are
  // counted too.
  expect(screen.getAllByText('Detail x', { includeHiddenElements: true })).toHaveLength(1);
});

test('several screens close at once and the result reaches the one that remains', async () => {
  for (const name of ['Detail', 'Third', 'Detail']) {
    act(() => history.push(name));
    await settle();
  }
  // The stack is List, Detail, Third, Detail. Going back by 2 removes the upper two, and the first
  // Detail gets the result, which `JSON.stringify` writes with quotes.
  act(() => history.go(-2, 'city'));
  await settle();
  expect(calls).toContain('Detail gets "city"');
  // Nothing settles between these two calls, so Third is closed before it has slid in, together
  // with the Detail below it.
  act(() => history.push('Third'));
  act(() => history.goBackTo('List'));
  await settle();
  expect(screen.queryByText(/Detail|Third/)).toBeNull();
  expect(host.ZVRNContainer.close).not.toHaveBeenCalled();
});

test('a swipe from the edge closes a screen, but not while a full-screen picture covers it', async () => {
  act(() => history.push('Pictures'));
  await settle();
  // A function, so that each call asks the frame as it is drawn at that moment.
  const drawn = () => finger(screen.getByTestId('screen-Pictures')).start(20, 0);
  expect(drawn()).toBe(true);
  fireEvent.press(screen.getByText('open'));
  expect(drawn()).toBe(false);
});

test('a screen closed while it slides in slides out again', async () => {
  act(() => history.push('Third'));
  await act(async () => void (await jest.advanceTimersByTimeAsync(100)));
  act(() => history.goBack());
  // 200 ms after the push the closed screen is still sliding out. It may already count as covered,
  // so the query includes hidden elements.
  await act(async () => void (await jest.advanceTimersByTimeAsync(100)));
  expect(screen.getByText(/Third/, { includeHiddenElements: true })).toBeTruthy();
  await settle();
  expect(screen.queryByText(/Third/, { includeHiddenElements: true })).toBeNull();
});

test('a closed screen can no longer open or close others', async () => {
  act(() => history.push('Detail'));
  await settle();
  act(() => history.push('Third'));
  await settle();
  // The timer fires after 1400 ms, when Third is closed. If its history still worked, it would
  // close Detail and open Fragile.
  fireEvent(screen.getByText(/Third/), 'longPress');
  act(() => history.goBack());
  await act(async () => void (await jest.advanceTimersByTimeAsync(2000)));
  expect(screen.getByText(/Detail/)).toBeTruthy();
});

test('the phone’s back button closes the top screen, unless the screen prevents it', async () => {
  const press = () => act(() => void pressBack());
  act(() => history.push('Third'));
  await settle();
  const ask = jest.fn();
  // The block holds with or without a callback. `ask` is passed only in the second round, so one
  // call is expected.
  for (const whenTried of [undefined, ask]) {
    history.setPreventBack(true, whenTried);
    press();
    await settle();
    expect(screen.getByText(/Third/)).toBeTruthy();
  }
  expect(ask).toHaveBeenCalledTimes(1);
  history.setPreventBack(false);
  press();
  // The user goes on at once on the page below.
  expect(touchCounts()).toBe(true);
  await settle();
  expect(screen.queryByText(/Third/)).toBeNull();
});

test('opening an unknown route only logs a warning', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  // `_globalConfig` is a key of the table but no screen. In the next call the text `SupplierNew`
  // names no bundle, so the host isn't asked either.
  act(() => history.push('_globalConfig'));
  act(() => history.push('MarketList', {}, 'SupplierNew'));
  expect(warn).toHaveBeenCalledTimes(2);
  expect(host.ZVRNContainer.open).not.toHaveBeenCalled();
});

test('two quick taps open another bundle once, and the screen below gets its result', async () => {
  const Welcome = ['Welcome', {}, { componentName: 'main', bundleName: 'SupplierMain' }] as const;
  act(() => history.push(...Welcome));
  act(() => history.push(...Welcome));
  await settle();
  expect(host.ZVRNContainer.open).toHaveBeenCalledTimes(1);
  // The host sends this event when this container shows again; its payload becomes the result for
  // the top screen.
  act(() => DeviceEventEmitter.emit('ZVContainerShown', { agreed: true }));
  expect(calls.slice(2)).toEqual([
    'List disappears',
    'List gets {"agreed":true}',
    'List appears',
    'List active again',
  ]);
  // The count rises from 1 to 2 only: the first `replace` may open the bundle again, while the
  // second comes 400 ms later, with no container shown in between, and is ignored.
  for (let login = 0; login < 2; login += 1) {
    act(() => history.replace(...Welcome));
    await settle();
  }
  expect(host.ZVRNContainer.open).toHaveBeenCalledTimes(2);
});

// The last column is how many milliseconds pass before another bundle may open: none after a
// refusal, 10 seconds when the host shows nothing.
test.each([
  ['refuses', () => Promise.reject(new Error('No bundle')), 0],
  ['answers but shows nothing', () => Promise.resolve(), 10_000],
  ['doesn’t answer', () => new Promise<void>(() => {}), 10_000],
])(
  'if the host %s, another bundle can be opened later, and the login’s loading indicator goes',
  async (_how, answer, time) => {
    jest.spyOn(console, 'warn').mockImplementation();
    jest.mocked(host.ZVRNContainer.open).mockImplementation(answer);
    const open = () =>
      act(async () => history.replace('Welcome', {}, { componentName: 'main', bundleName: 'SupplierMain' }));
    await open();
    // Within the 10 seconds a second attempt is ignored. After a refusal it would go through and
    // spoil the count, so it is left out there.
    if (time) await open();
    expect(host.ZVRNContainer.open).toHaveBeenCalledTimes(1);
    await act(() => jest.advanceTimersByTimeAsync(time));
    expect(host.ZVLogin.dismissLoading).toHaveBeenCalledTimes(1);
    await open();
    expect(host.ZVRNContainer.open).toHaveBeenCalledTimes(2);
  },
);

test('the last page disappears when its container closes, and not when the app only goes to the background', async () => {
  // This host doesn't answer.
  jest.mocked(host.ZVRNContainer.close).mockReturnValue(new Promise(() => {}));
  act(() => void pressBack());
  await settle();
  expect(host.ZVRNContainer.close).toHaveBeenCalledTimes(1);
  // The page is still visible while the host hasn't closed the container, so it hears nothing
  // until the unmount.
  expect(calls).toEqual(['List appears', 'List active']);
  screen.unmount();
  expect(calls.slice(2)).toEqual(['List disappears']);
  // The page below may be signing in by now.
  jest.advanceTimersByTime(10_000);
  expect(host.ZVLogin.dismissLoading).not.toHaveBeenCalled();
});

test('what Android’s host leaves out comes as null', async () => {
  screen.unmount();
  const App = Router({ routes })(Route);
  // `routeName` falls back to List and `params` to an empty record; without the latter, List would
  // fail on reading `text` of null.
  render(<App routeName={null} params={null} />);
  await settle();
  expect(screen.getByText(/List/)).toBeTruthy();
});

test('the top screen appears again after five minutes in the background, but not after a shorter time', async () => {
  act(() => history.push('Third'));
  await settle();
  calls.length = 0;
  leave(4, 'inactive', 'background');
  // An iPhone's app is `inactive` under the control centre and while the phone asks for a permission.
  leave(60, 'inactive');
  expect(calls).toEqual([]);
  // Exactly 5 minutes, 300,000 ms, equals the limit and counts. The 4 minutes before aren't added,
  // since each `active` clears the time of leaving.
  leave(5, 'inactive', 'background');
  expect(calls).toEqual(['Third appears', 'Third active again']);
  // Another container covers this one.
  act(() => history.push('Entry', {}, { componentName: 'Other', bundleName: 'other' }));
  await settle();
  calls.length = 0;
  leave(600, 'background');
  expect(calls).toEqual([]);
});

describe('a screen that breaks', () => {
  const press = async (name: string) => {
    fireEvent.press(screen.getByRole('button', { name }));
    await settle();
  };
  const open = async (name: string) => {
    act(() => history.push(name));
    await settle();
  };

  // Runs after the outer `beforeEach`, so List is already mounted when `fault` is set.
  beforeEach(() => {
    // React logs each error.
    jest.spyOn(console, 'error').mockImplementation();
    breakage.report = jest.fn();
    fault = true;
  });
  afterEach(() => {
    jest.mocked(console.error).mockRestore();
    fault = false;
  });

  test('can be tried again or closed, and only its name is reported', async () => {
    await open('Fragile');
    expect(jest.mocked(breakage.report).mock.calls).toEqual([['Fragile']]);
    await press('重试');
    expect(screen.getByText('页面出错了')).toBeTruthy();
    fault = false;
    await press('重试');
    // The failed attempts left only `List disappears`; Fragile wrote nothing until it mounted
    // whole.
    expect(calls.slice(2)).toEqual(['List disappears', 'Fragile appears', 'Fragile active']);
    fireEvent(screen.getByTestId('fragile'), 'touchEnd');
    await press('返回');
    // Skips the five entries checked so far. `Fragile disappears` is missing because the component
    // that would write it was gone before 返回 closed the screen.
    expect(calls.slice(5)).toEqual(['List appears', 'List active again']);
  });

  test('no longer blocks the phone’s back button', async () => {
    // The screen must mount whole to be able to forbid going back, and break only afterwards.
    fault = false;
    await open('Fragile');
    history.setPreventBack(true);
    fireEvent(screen.getByTestId('fragile'), 'touchEnd');
    act(() => void pressBack());
    await settle();
    expect(screen.queryByText('页面出错了')).toBeNull();
  });

  test('shows no 返回 when no screen is below it', async () => {
    screen.unmount();
    const App = Router({ routes })(Route);
    // Fragile becomes the first route, at index 0, so `isLowest` is true and 重试 is the only
    // button.
    render(<App routeName="Fragile" />);
    await settle();
    expect(screen.getAllByRole('button')).toHaveLength(1);
    fault = false;
    await press('重试');
    expect(screen.getByText(/Fragile/)).toBeTruthy();
  });

  test('because its modules did not load loads them again at 重试', async () => {
    // The push takes the first failure, the first 重试 the second, and the next 重试 gets Detail.
    // Three calls show that a failed load isn't kept.
    loadLate.mockRejectedValueOnce(new Error('offline')).mockRejectedValueOnce(new Error('offline'));
    loadLate.mockResolvedValueOnce(Detail);
    await open('Late');
    await press('重试');
    expect(screen.getByText('页面出错了')).toBeTruthy();
    await press('重试');
    expect(screen.getByText(/Detail/)).toBeTruthy();
    expect(loadLate).toHaveBeenCalledTimes(3);
  });
});

// @ts-expect-error The import gives a module, not the screen in it.
lazyScreen(() => import('./history'));
