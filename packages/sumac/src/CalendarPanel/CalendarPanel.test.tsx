/*
 * Checks a month of days through what a user taps and what is drawn. A small harness plays the
 * owner of the selection: it records each report and passes it back as the next `selectedDate`, so
 * a series of taps builds up as it would in an app. The month is always March 2024, and the
 * expected columns, blanks and row ends depend on that.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { newer } from '../releases';
import { renderIn } from '../testing';
import { drawnStyles, viewAround } from '../testingStyles';
import { CalendarPanel, type CalendarPanelProps, type CalendarSelection } from './CalendarPanel';

/**
 * Months count from 0, so 2 is March.
 */
const day = (date: number, hour = 0) => new Date(2024, 2, date, hour);
const days = (...dates: number[]) => dates.map(date => day(date));
const month = day(15);
// March 2024 begins on a Friday.
const blanks = 5;
/**
 * The IDs number the cells, blanks included: the 1st is cell 5 and the 10th is cell 14.
 */
const square = (date: number) => screen.getByTestId(`itemInnerWrapper${date - 1 + blanks}`);

/**
 * The returned array is filled by later taps, so read it after them.
 */
function draw(props: CalendarPanelProps) {
  const reports: CalendarSelection[] = [];
  const panel = (selectedDate: CalendarPanelProps['selectedDate']) => (
    <CalendarPanel currentMonth={month} {...props} selectedDate={selectedDate} onChange={onChange} />
  );
  // `view` is assigned further down, which works because a report only comes from a tap after the
  // first render.
  const onChange = (selection: CalendarSelection) => {
    reports.push(selection);
    view.rerender(panel(selection));
  };
  const view = renderIn(newer, panel(props.selectedDate));
  return reports;
}

// In the range row the 12th and then the 5th give 5 to 12, the 20th begins anew, and the 20th
// again makes a range of one day. In the bounds row the 10th is refused because its midnight lies
// before 9 o'clock, while the 20th itself is still allowed.
test.each<[string, CalendarPanelProps, number[], CalendarSelection[]]>([
  ['single', { type: 'single', selectedDate: days(3, 9) }, [3, 7], [day(3), day(7)]],
  ['range', { type: 'range' }, [12, 5, 20, 20], [days(12), days(5, 12), days(20), days(20, 20)]],
  ['mutiple', { type: 'mutiple', selectedDate: days(3, 9) }, [9, 7], [days(3), days(3, 7)]],
  ['an unknown type', { type: 'multiple' as never }, [9], []],
  ['bounds', { minDate: day(10, 9), maxDate: day(20) }, [10, 21, 20], [day(20)]],
])('taps: %s', (_name, props, taps, expected) => {
  const reports = draw(props);
  for (const date of taps) fireEvent.press(square(date));
  expect(reports).toEqual(expected);
});

test('the band joins a range from middle to middle and ends with each row', () => {
  draw({ type: 'range', selectedDate: days(12, 5), inRangeColor: 'mint' });
  // The width tells the band's halves from the day's own square, which has the same colour inside
  // a range.
  const halves = (date: number) =>
    drawnStyles(viewAround(square(date)))
      .filter(style => style.width === '50%' && style.backgroundColor === 'mint')
      .map(half => ('left' in half ? 'left' : 'right'))
      .join(' ');
  // The 9th is a Saturday and the 10th a Sunday, so the band stops at the right edge and goes on
  // at the left one.
  expect([4, 5, 6, 9, 10, 12, 13].map(halves)).toEqual([
    '',
    'right',
    'left right',
    'left',
    'right',
    'left',
    '',
  ]);
});

test('`renderDate` gets the state of each day', () => {
  const renderDate = jest.fn();
  draw({ type: 'range', selectedDate: days(5, 7), maxDate: day(6), renderDate });
  expect(renderDate).toHaveBeenCalledTimes(31);
  // These are the 5th to the 8th, as selected, disabled, inRange; the order of the keys in the
  // flags matters here. The 7th lies past `maxDate` but still ends the range.
  expect(renderDate.mock.calls.slice(4, 8).map(([, flags]) => Object.values(flags))).toEqual([
    [true, false, true],
    [false, false, true],
    [true, true, true],
    [false, true, false],
  ]);
});

test('weeks begin with `firstDayOfWeek`', () => {
  renderIn(newer, <CalendarPanel currentMonth={month} firstDayOfWeek={1} />);
  const labels = Array.from({ length: 7 }, (_, at) => screen.getByTestId(`weekLabel${at}`).props.children);
  expect(labels.join('')).toBe('一二三四五六日');
});
