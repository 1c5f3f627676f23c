import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { host } from '../modules';
import { history } from './history';
import { type ScreenProps, useLifeCycle } from './lifeCycle';
import { Route, Router } from './Router';
import { lazyScreen } from './routes';
import type { RouteTable } from './types';

const calls: string[] = [];

/** A screen that writes down what the router tells it. */
const reporting = (name: string) =>
  function Reporting({ ref, params, history: own }: ScreenProps<{ text?: string }>) {
    useLifeCycle(ref, {
      componentDidAppear: () => calls.push(`${name} appears`),
      componentDidDisappear: () => calls.push(`${name} disappears`),
      componentReceiveResult: (result: never) => calls.push(`${name} gets ${JSON.stringify(result)}`),
      componentDidActive: (_name, returned) => calls.push(`${name} active${returned ? ' again' : ''}`),
    });
    return <Text onPress={() => own.push('Detail', { text: 'x' })}>{`${name} ${params.text ?? ''}`}</Text>;
  };

const List = reporting('List');
const Detail = reporting('Detail');
const routes: RouteTable = {
  _globalConfig: {},
  List,
  Detail: { component: lazyScreen(async () => Detail), android: { fullScreen: true } },
  Third: { component: reporting('Third') },
};

const settle = () => act(async () => void (await jest.advanceTimersByTimeAsync(400)));

beforeEach(async () => {
  jest.useFakeTimers();
  calls.length = 0;
  host.ZVRNContainer = { prepareBundle: jest.fn(), open: jest.fn(), close: jest.fn() };
  const App = Router({ routes })(Route);
  render(<App />);
  await settle();
});
afterEach(() => jest.useRealTimers());

test('screens are told in order, a result before the appearance it belongs to', async () => {
  act(() => history.push('Detail', { text: 'one' }));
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
    'List gets {"doRefresh":true}',
    'List appears',
    'List active again',
  ]);
});

test('two quick taps open one screen', async () => {
  const control = screen.getByText(/List/);
  act(() => {
    fireEvent.press(control);
    fireEvent.press(control);
  });
  await settle();
  expect(screen.getAllByText('Detail x')).toHaveLength(1);
});

test('several screens close at once and the result reaches the one that remains', async () => {
  for (const name of ['Detail', 'Third', 'Detail']) {
    act(() => history.push(name));
    await settle();
  }
  act(() => history.go(-2, 'city'));
  await settle();
  expect(calls).toContain('Detail gets "city"');
  act(() => history.goToRoot());
  await settle();
  expect(screen.queryByText(/Detail|Third/)).toBeNull();
});

test('a name that no table holds stays where it is; another bundle is the host’s to open', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  act(() => history.push('_globalConfig'));
  act(() => history.push('MarketList', {}));
  expect(warn).toHaveBeenCalledTimes(2);
  act(() => history.replace('Welcome', {}, { componentName: 'main', bundleName: 'SupplierMain' }));
  expect(host.ZVRNContainer.open).toHaveBeenCalledWith(
    expect.objectContaining({ componentName: 'main', routeName: 'Welcome', replace: true }),
  );
  act(() => history.goBack());
  expect(host.ZVRNContainer.close).toHaveBeenCalled();
});
