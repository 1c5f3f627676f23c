/*
 * Checks how long toasts stay and when their close functions run. Each test starts with fake
 * timers and a mounted host for the toasts, so time moves only through `pass`.
 */
import { act, render, screen } from '@testing-library/react-native';
import { PortalHost, portal, Toast } from '../index';

beforeEach(() => {
  jest.useFakeTimers();
  render(<PortalHost />);
});
afterEach(() => jest.useRealTimers());

/**
 * `act` lets the state changes that the timers set off be rendered before the next check.
 */
const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));

test('a toast runs its close function when its time is over, and leaves nothing behind', () => {
  const close = jest.fn();
  act(() => void Toast.success('报价已提交', 1, close));
  pass(0.9);
  expect(close).not.toHaveBeenCalled();
  expect(screen.getByTestId('toast').props.pointerEvents).toBe('auto');
  // At 1.05 s the close function has run, but the toast is still mounted and no longer takes
  // touches. It is gone once another 0.5 s have passed.
  pass(0.15);
  expect(close).toHaveBeenCalledTimes(1);
  expect(screen.getByTestId('toast').props.pointerEvents).toBe('none');
  pass(0.5);
  expect(screen.queryByTestId('toast')).toBeNull();
});

test('a new toast takes the place of the last, whose close function never runs', () => {
  const close = jest.fn();
  act(() => {
    Toast.warning('第一条', 1, close);
    // `undefined` leaves the time at its default: the toast is still there after 2.9 s and gone
    // after 3.9 s.
    Toast.show('第二条', undefined, false);
  });
  expect(screen.queryByText('第一条')).toBeNull();
  expect(screen.getByTestId('toast').props.pointerEvents).toBe('none');
  pass(2.9);
  expect(screen.getByText('第二条')).toBeTruthy();
  pass(1);
  expect(screen.queryByText('第二条')).toBeNull();
  expect(close).not.toHaveBeenCalled();
});

test('a toast without a time limit stays until it is hidden or removed', () => {
  let key = '';
  const load = () =>
    act(() => {
      // The returned key lets the portal remove this one toast, while `Toast.hide` needs no key.
      key = Toast.loading('上传中', 0);
    });
  load();
  pass(600);
  expect(screen.getByText('上传中')).toBeTruthy();
  act(() => portal.remove(key));
  expect(screen.queryByText('上传中')).toBeNull();
  load();
  act(() => Toast.hide());
  expect(screen.queryByText('上传中')).toBeNull();
});
