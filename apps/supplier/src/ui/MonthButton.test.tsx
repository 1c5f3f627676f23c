/*
 * Opens the month picker and confirms it without a change, once from the text button and once from
 * the icon.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { PortalHost } from '@zv/legacy-kit';
import { MonthButton } from './MonthButton';

test.each([
  ['2026-03', false, '2026-03'],
  ['2026-03-15', true, undefined],
])('a month is shown for %s, and chosen as YYYY-MM', (value, isIcon, shown) => {
  const onChange = jest.fn();
  const onOpen = jest.fn();
  render(<MonthButton {...{ value, isIcon, onChange, onOpen }} min="2019-11" max="2026-12" />, {
    wrapper: PortalHost,
  });
  expect(screen.queryByText('2026-03') !== null).toBe(shown !== undefined);
  fireEvent.press(screen.getByRole('button'));
  fireEvent.press(screen.getByText('确定'));
  // A value with a day, 2026-03-15, is still reported as 2026-03, and one opening calls `onOpen`
  // once.
  expect([onOpen.mock.calls.length, onChange.mock.calls]).toEqual([1, [['2026-03']]]);
});
