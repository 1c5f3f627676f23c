/*
 * Drives the stepper through its field and buttons, with both releases in the shared tests and
 * with one where their reporting differs. `draw` mounts it under an owner that stores each
 * reported number and passes it back, so a test sees the round trip from a key or a press to the
 * new text. The clock is faked, so a pause in typing passes only when a test moves time on.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { TextInput } from 'react-native';
import type { Release } from '../foundation/release';
import { newer, older } from '../releases';
import { releases, renderIn } from '../testing';
import { Stepper, type StepperProps } from './Stepper';

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

const field = () => screen.UNSAFE_getByType(TextInput);
const type = (text: string) => fireEvent.changeText(field(), text);
const press = (label: '减少' | '增加') => fireEvent.press(screen.getByLabelText(label));
/**
 * As long as the stepper's default `debounce`, so a waiting report falls due. `act` lets the state
 * updates render before the next expectation.
 */
const pause = () => act(() => jest.advanceTimersByTime(500));

/** Draws a stepper whose owner accepts every number. Returns what was reported. */
function draw(release: Release, start: number, props: StepperProps = {}) {
  // Filled while the test runs: the caller holds this same array and finds later reports in it.
  const reports: [number, string][] = [];
  function Owner() {
    const [value, setValue] = useState(start);
    const change = (next: number, kind: string) => {
      reports.push([next, kind]);
      setValue(next);
    };
    return <Stepper {...props} value={value} onChange={change} />;
  }
  renderIn(release, <Owner />);
  return reports;
}

describe.each(releases)('%s release', (name, release) => {
  test('buttons start from the shown number, add without rounding errors and stop at the limits', () => {
    // In floating point 0.2 + 0.1 is 0.30000000000000004. The second press on plus reports
    // nothing, since 0.3 has reached `max` and the button is disabled.
    const reports = draw(release, 0.2, { step: 0.1, decimalLength: 1, min: 0, max: 0.3 });
    press('增加');
    press('增加');
    press('减少');
    expect(reports).toEqual([
      [0.3, 'plus'],
      [0.2, 'minus'],
    ]);
    expect(field().props.value).toBe('0.2');
  });

  test('without `min` the release sets the lower limit', () => {
    const reports = draw(release, 2);
    press('减少');
    press('减少');
    press('减少');
    expect(reports.at(-1)).toEqual([name === 'older' ? 1 : 0, 'minus']);
  });

  test('a sign can be typed before its digits where the number may be negative', () => {
    const reports = draw(release, 5, { min: -10 });
    for (const text of ['', '-', '-5']) {
      type(text);
      expect(field().props.value).toBe(text);
      pause();
    }
    fireEvent(field(), 'blur');
    // The number is -5 by now. On blur the newer release restores that text without a report,
    // while the older one reads a lone sign as 0, which lies within the limits.
    type('-');
    pause();
    fireEvent(field(), 'blur');
    // Without digits the field goes back to its number, or to 0.
    expect(reports).toEqual(
      name === 'newer'
        ? [[-5, 'input']]
        : [
            [-5, 'input'],
            [0, 'input'],
          ],
    );
  });

  test('a disabled stepper takes no input', () => {
    const reports = draw(release, 5, { disabled: true });
    press('增加');
    expect([reports, field().props.editable]).toEqual([[], false]);
  });
});

test('the newer release reports typed text once, after a pause and within the limits', () => {
  const reports = draw(newer, 5);
  type('12');
  act(() => jest.advanceTimersByTime(400));
  // Typing again restarts the wait: 800 ms pass in total, but only 400 since the last key.
  type('1200');
  act(() => jest.advanceTimersByTime(400));
  expect(reports).toEqual([]);
  pause();
  expect(reports).toEqual([[999, 'input']]);
});

test('the newer release puts the value back into an empty field', () => {
  const reports = draw(newer, 5);
  type('');
  pause();
  expect(field().props.value).toBe('');
  fireEvent(field(), 'blur');
  expect([reports, field().props.value]).toEqual([[], '5']);
});

test('pressing a button discards a typed number that was not reported yet', () => {
  const reports = draw(newer, 5);
  type('7');
  // The press adds 1 to the typed 7, and the 7 itself must not be reported when its wait ends.
  press('增加');
  pause();
  expect(reports).toEqual([[8, 'plus']]);
});

test('the older release reports typed text when editing ends, and an empty field as the minimum', () => {
  const reports = draw(older, 5, { decimalLength: 2 });
  type('5');
  fireEvent(field(), 'endEditing');
  expect([reports, field().props.value]).toEqual([[], '5.00']);
  type('7.125');
  pause();
  expect(reports).toEqual([]);
  fireEvent(field(), 'submitEditing');
  // The older release limits a reported number but doesn't round it to `decimalLength`.
  expect(reports).toEqual([[7.125, 'input']]);
  type('');
  fireEvent(field(), 'blur');
  expect(reports.at(-1)).toEqual([1, 'input']);
});
