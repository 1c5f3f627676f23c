/*
 * Checks that touches stop counting when the button's list opens or closes, but not when the
 * button is first drawn.
 */
import { render } from '@testing-library/react-native';
import { touchCounts } from '@zv/phone/src/testing';
import { DropDownButton } from './DropDownButton';

test('touches rest while its list opens or closes, and not because a page draws it late', () => {
  jest.useFakeTimers();
  const button = (isOpen: boolean) => <DropDownButton title="全部账单" isOpen={isOpen} onPress={() => {}} />;
  const { rerender } = render(button(false));
  // The first entry is taken right after mounting, the other two right after a change of `isOpen`.
  const counts = [touchCounts()];
  for (const isOpen of [true, false]) {
    jest.advanceTimersByTime(2000);
    rerender(button(isOpen));
    counts.push(touchCounts());
  }
  expect(counts).toEqual([true, false, false]);
  jest.useRealTimers();
});
