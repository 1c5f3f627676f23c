/*
 * Checks when `Overlay` calls `onShow` and `onHide` and when its content leaves the tree. Fake
 * timers step through the default fade of 200 ms, while the callbacks write their order into one
 * shared list.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Overlay, PlainOverlay } from './Overlay';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const calls: string[] = [];
const overlay = (visible: boolean, useAnimation = true) => (
  <Overlay
    visible={visible}
    useAnimation={useAnimation}
    onShow={() => calls.push('show')}
    onHide={() => calls.push('hide')}
  >
    <Text>内容</Text>
  </Overlay>
);
const pass = (time: number) => act(() => jest.advanceTimersByTime(time));
// Empties the array in place, because the callbacks hold on to this same array.
beforeEach(() => calls.splice(0));

test('reports each fade when it ends', () => {
  render(overlay(false));
  expect(screen.queryByText('内容')).toBeNull();
  screen.rerender(overlay(true));
  expect(calls).toEqual([]);
  pass(300);
  // Rendering again with an unchanged `visible` must not report a second show.
  screen.rerender(overlay(true));
  screen.rerender(overlay(false));
  // Halfway through the fade of 200 ms the content is still mounted and `onHide` is still due.
  pass(100);
  expect([calls, screen.queryByText('内容') !== null]).toEqual([['show'], true]);
  pass(200);
  expect([calls, screen.queryByText('内容')]).toEqual([['show', 'hide'], null]);
});

test('an interrupted fade is reported before the next one', () => {
  render(overlay(false));
  screen.rerender(overlay(true));
  pass(100);
  // Stopping the first fade at 100 ms runs its end callback, so 'show' arrives without more time
  // passing.
  screen.rerender(overlay(false));
  expect(calls).toEqual(['show']);
  pass(100);
  screen.rerender(overlay(true));
  expect(calls).toEqual(['show', 'hide']);
  pass(300);
  expect(calls).toEqual(['show', 'hide', 'show']);
  expect(screen.getByText('内容')).toBeOnTheScreen();
});

test('without animation it shows and hides at once', () => {
  // A layer that starts visible has no change to report, so only 'hide' is expected.
  render(overlay(true, false));
  screen.rerender(overlay(false, false));
  expect([calls, screen.queryByText('内容')]).toEqual([['hide'], null]);
});

test('the plain overlay can be pressed too', () => {
  const onPress = jest.fn();
  render(
    <PlainOverlay visible onPress={onPress}>
      <Text>内容</Text>
    </PlainOverlay>,
  );
  fireEvent.press(screen.getByText('内容'));
  expect(onPress).toHaveBeenCalledTimes(1);
});
