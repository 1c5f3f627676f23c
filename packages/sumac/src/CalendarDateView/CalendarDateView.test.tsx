/*
 * Taps and inspects a month grid of March 2024. The grid keeps no selection of its own, so `draw`
 * plays the owner that passes every reported value back. The tests cover how ranges grow, where
 * the bounds cut off, which background wins on a square, and when the memoised grid draws again.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { Theme } from '../foundation/oldTheme';
import { newer } from '../releases';
import { renderIn } from '../testing';
import { CalendarDateView, type CalendarDateViewProps } from './CalendarDateView';

const day = (date: number, hour = 0) => new Date(2024, 2, date, hour);
const month = day(1);
const press = (date: number) => fireEvent.press(screen.getByText(String(date)));
/**
 * Blank cells before the 1st aren't buttons, so the button at index 0 is the 1st.
 */
const square = (date: number) =>
  StyleSheet.flatten(screen.getAllByRole('button')[date - 1].props.style).backgroundColor;

/** Draws a month whose owner accepts every selection. Returns the reported selections. */
function draw(props: Partial<CalendarDateViewProps>) {
  const reports: (Date | Date[])[] = [];
  const grid = (value: CalendarDateViewProps['value']) => (
    <CalendarDateView month={month} {...props} value={value} onChange={onChange} />
  );
  // Uses `view`, which is assigned further down. That works because no report comes before the
  // first tap.
  const onChange = (value: Date | Date[]) => {
    reports.push(value);
    // Without this the next tap would start from the old value, and a range could never get its
    // second end.
    view.rerender(grid(value));
  };
  const view = renderIn(newer, grid(props.value));
  return reports;
}

test('two taps in any order make a range, and the next one starts another', () => {
  const reports = draw({ type: 'range' });
  [10, 5, 20].forEach(press);
  // The third tap finds a complete range and starts over with one date.
  expect(reports).toEqual([[day(10)], [day(5), day(10)], [day(20)]]);
});

test('one day is chosen at a time, none outside the bounds', () => {
  // The lower bound is nine o'clock on the 5th. The 5th itself stands for midnight, so it falls
  // before the bound and its tap isn't reported.
  const reports = draw({ value: [day(7), day(9)], minDate: day(5, 9), maxDate: day(20) });
  // When one day is chosen at a time, just the first date of a list is shown.
  expect([square(7), square(8), square(9)]).toEqual([Theme.$primary_color, undefined, undefined]);
  [5, 21, 6, 20].forEach(press);
  expect(reports).toEqual([day(6), day(20)]);
});

test('the days inside a range have the colour of its band, but not its ends and disabled days', () => {
  // The 11th is both an end of the range and past the last allowed day, and the disabled look
  // wins.
  draw({ type: 'range', value: [day(8), day(11)], maxDate: day(10) });
  // The 9th and the 10th are at the ends of their rows, so the band's colour is on their squares.
  expect([8, 9, 10, 11].map(square)).toEqual([
    Theme.$primary_color,
    Theme.$primary_color_1,
    Theme.$primary_color_1,
    'transparent',
  ]);
});

test('is drawn again only for a changed property', () => {
  const renderDate = jest.fn();
  const props = { month, value: day(3), renderDate, onChange: () => {} };
  const view = renderIn(newer, <CalendarDateView {...props} />);
  expect(renderDate).toHaveBeenCalledTimes(31);
  view.rerender(<CalendarDateView {...props} />);
  expect(renderDate).toHaveBeenCalledTimes(31);
  // An equal date in a new object counts as a change, so the 31 days are drawn a second time,
  // which makes 62.
  view.rerender(<CalendarDateView {...props} value={day(3)} />);
  expect(renderDate).toHaveBeenCalledTimes(62);
});
