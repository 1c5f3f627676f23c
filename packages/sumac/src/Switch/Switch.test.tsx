/*
 * Checks who owns the switch's state in each release, and when a change is reported. Fake timers
 * hold the knob in mid-slide, so a test can act before the slide ends.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { newer, older } from '../releases';
import { renderIn } from '../testing';
import { Switch } from './Switch';

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

/**
 * Longer than the 225 ms of a slide, so the knob has arrived afterwards.
 */
const slide = () => act(() => jest.advanceTimersByTime(300));
const toggle = () => screen.getByRole('switch');
const isOn = () => toggle().props.accessibilityState.checked;

test('the newer switch toggles itself and reports once the knob has arrived', () => {
  const onChange = jest.fn();
  renderIn(newer, <Switch onChange={onChange} />);
  for (let press = 0; press < 3; press += 1) {
    fireEvent.press(toggle());
    // The count still equals the number of earlier presses, because this press is reported only
    // after its slide.
    expect(onChange).toHaveBeenCalledTimes(press);
    slide();
  }
  expect(onChange.mock.calls).toEqual([[true], [false], [true]]);
});

test('a change while the knob slides starts from the state that it slides to', () => {
  const onChange = jest.fn();
  renderIn(newer, <Switch status={false} onChange={onChange} />);
  fireEvent.press(toggle());
  fireEvent.press(toggle());
  slide();
  // The second press interrupts the first slide, whose end callback still runs, so both changes
  // are reported in order.
  expect(onChange.mock.calls).toEqual([[true], [false]]);

  screen.rerender(<Switch status onChange={onChange} />);
  screen.rerender(<Switch status={false} onChange={onChange} />);
  slide();
  expect(isOn()).toBe(false);
  // Slides caused by `status` carry no callback, so the two presses remain the only reports.
  expect(onChange).toHaveBeenCalledTimes(2);
});

test('with `onPress` the switch does not toggle itself', () => {
  const onChange = jest.fn();
  const onPress = jest.fn();
  renderIn(newer, <Switch onChange={onChange} onPress={onPress} />);
  fireEvent.press(toggle());
  slide();
  expect([onPress.mock.calls, onChange.mock.calls, isOn()]).toEqual([[[]], [], false]);
});

test('the older switch only reports a press, and moves when `status` changes', () => {
  const onChange = jest.fn();
  renderIn(older, <Switch onChange={onChange} />);
  fireEvent.press(toggle());
  slide();
  // The inner empty array is one call without arguments; the knob waits for `status`.
  expect([onChange.mock.calls, isOn()]).toEqual([[[]], false]);
  screen.rerender(<Switch status onChange={onChange} />);
  slide();
  expect(isOn()).toBe(true);
});
