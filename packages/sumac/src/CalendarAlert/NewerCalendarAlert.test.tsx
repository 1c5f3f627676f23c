/*
 * Runs the calendar sheet with fake timers, once as a popup whose owner controls `visible` and
 * once drawn in place. The first test follows the order of the reports through opening,
 * confirming, a mask press and closing, and the second walks the header arrows to both ends.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { newer } from '../releases';
import { later, renderIn } from '../testing';
import { type CalendarAlertProps, NewerCalendarAlert } from './NewerCalendarAlert';

beforeEach(() => void jest.useFakeTimers({ now: new Date(2024, 0, 31, 10) }));
afterEach(() => void jest.useRealTimers());

const press = (label: string) => fireEvent.press(screen.getByLabelText(label));

test('confirms what was chosen and asks its owner to close it', async () => {
  // Both callbacks write here, so their relative order is checked too. `splice(0)` returns the
  // entries and empties the list for the next step.
  const calls: unknown[] = [];
  const alert = (props: CalendarAlertProps) => (
    <NewerCalendarAlert
      type="range"
      maskClosable
      onVisibleChange={visible => calls.push(visible)}
      onConfirm={(selection, close) => {
        calls.push(selection);
        close();
      }}
      {...props}
    />
  );
  const view = renderIn(newer, alert({}));
  await later(1000);
  expect(calls.splice(0)).toEqual([false]);

  view.rerender(alert({ visible: true }));
  await later(1000);
  fireEvent.press(screen.getByText('12'));
  fireEvent.press(screen.getByText('确认'));
  // One tap in a range gives a list with a single date, and it can already be confirmed.
  expect(calls.splice(0)).toEqual([true, [new Date(2024, 0, 12)], false]);
  fireEvent.press(screen.getByTestId('popup-mask', { includeHiddenElements: true }));
  expect(calls.splice(0)).toEqual([false]);

  view.rerender(alert({}));
  await later(1000);
  // The owner has dropped `visible`, and the end of the closing slide reports false once more.
  expect([calls, screen.queryByText('12')]).toEqual([[false], null]);
});

test('steps through the months between its bounds', () => {
  // The bounds are 30 days apart but touch three months.
  const bounds = { minDate: new Date(2024, 0, 31), maxDate: new Date(2024, 2, 1) };
  renderIn(newer, <NewerCalendarAlert poppable={false} monthOffset={1} {...bounds} />);
  expect(screen.getByText('2024年02月')).toBeTruthy();
  press('上个月');
  expect([screen.queryByLabelText('上个月'), screen.getByText('2024年01月')]).toMatchObject([null, {}]);
  press('下个月');
  press('下个月');
  expect([screen.queryByLabelText('下个月'), screen.getByText('2024年03月')]).toMatchObject([null, {}]);
});
