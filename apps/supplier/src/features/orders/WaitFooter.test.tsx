/*
 * Renders the footer with changing totals on a fake clock and asks after each change whether a
 * touch on 有货 counts.
 */
import { render } from '@testing-library/react-native';
import { putInViews, thing, touchCounts } from '@zv/phone/src/testing';
import { WaitFooter } from './WaitFooter';

beforeAll(() => void jest.useFakeTimers());
afterAll(() => void jest.useRealTimers());

test('有货 takes no touch for a moment after the total has changed by itself, but does right after a tick', () => {
  const answer = thing('有货');
  putInViews(answer);
  const bar = (moneyCount: string) => (
    <WaitFooter
      checked
      moneyCount={moneyCount}
      onChange={() => {}}
      lineIds={() => []}
      confirmpoitemavailable={() => {}}
    />
  );
  const { rerender } = render(bar('40.00'));
  const countsAfter = (total: string) => {
    rerender(bar(total));
    return touchCounts(300, 700, answer);
  };
  // Lets the pause after the first render run out, so that only the new total can block the touch.
  jest.advanceTimersByTime(2000);
  expect(countsAfter('8040.00')).toBe(false);
  jest.advanceTimersByTime(2000);
  // A touch just before the new total makes the change count as the user's own.
  touchCounts(20, 200);
  expect(countsAfter('8000.00')).toBe(true);
});
