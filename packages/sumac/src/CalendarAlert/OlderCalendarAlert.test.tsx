/*
 * Opens the sheet through its trigger and checks what is reported, in which order, and whether the
 * sheet is still drawn. Fake timers let a test look at the moment between a tap and the end of the
 * slide. Selections and visibility changes share one list, which `draw` empties before each test.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Text, type ViewProps } from 'react-native';
import { Mask } from '../Mask/Mask';
import { older } from '../releases';
import { later, renderIn } from '../testing';
import { OlderCalendarAlert, type OlderCalendarAlertProps } from './OlderCalendarAlert';

beforeEach(() => void jest.useFakeTimers({ now: new Date(2024, 0, 31, 10) }));
afterEach(() => void jest.useRealTimers());

const day = (date: number) => new Date(2024, 0, date);
const calls: unknown[] = [];

function draw(props: OlderCalendarAlertProps) {
  calls.length = 0;
  renderIn(
    older,
    <OlderCalendarAlert
      onChange={value => calls.push(value)}
      onVisibleChange={visible => calls.push(visible)}
      {...props}
    >
      <Text>trigger</Text>
    </OlderCalendarAlert>,
  );
}
/**
 * A real tap sends a touch and then a press. The tests expect a single true, so the press must not
 * open the sheet a second time.
 */
async function open() {
  fireEvent(screen.getByText('trigger'), 'touchStart');
  fireEvent.press(screen.getByText('trigger'));
  await later(1000);
}
/**
 * The same number can occur in several months of the pager, and the first match is in the earliest
 * one.
 */
const press = (date: string) => fireEvent.press(screen.getAllByText(date)[0]);

test('a range is reported once both ends are chosen, and then the sheet slides away', async () => {
  draw({ type: 'range', autoClose: true });
  expect(screen.queryByText('2024年01月')).toBeNull();
  await open();
  expect(calls.splice(0)).toEqual([true]);
  press('20');
  expect(calls).toEqual([]);
  press('12');
  expect(calls.splice(0)).toEqual([[day(12), day(20)]]);
  // The range has been reported, but the sheet is still sliding out.
  expect(screen.getByText('2024年01月')).toBeTruthy();
  await later(1000);
  expect([calls, screen.queryByText('2024年01月')]).toEqual([[false], null]);
});

test('two taps beside the sheet close it once, and it opens again', async () => {
  draw({});
  // Native elements have a string as their type, which leaves out components that merely pass the
  // same property on.
  const isTouched = ({ type, props }: { type: unknown; props: ViewProps }) =>
    type === 'View' && props.onTouchStart !== undefined;
  const backdrop = () => screen.UNSAFE_getByType(Mask).find(isTouched);
  for (let times = 1; times <= 2; times += 1) {
    await open();
    // The second touch comes 100 ms into the slide and must not add another false.
    fireEvent(backdrop(), 'touchStart');
    await later(100);
    fireEvent(backdrop(), 'touchStart');
    await later(1000);
    expect([calls.splice(0), screen.queryByText('2024年01月')]).toEqual([[true, false], null]);
  }
});

test('a day within the bounds is reported at each tap and the sheet stays', async () => {
  draw({ minDate: day(5), maxDate: day(25) });
  await open();
  // The bounds themselves can be chosen. The 4th and the 26th lie outside, so their taps report
  // nothing.
  for (const date of ['4', '5', '25', '26']) press(date);
  await later(1000);
  expect(calls).toEqual([true, day(5), day(25)]);
  expect(screen.queryByLabelText('下个月')).toBeNull();
});
