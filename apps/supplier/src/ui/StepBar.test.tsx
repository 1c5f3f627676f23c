import { render, screen } from '@testing-library/react-native';
import { thing, touchCounts } from '@zv/phone/src/testing';
import { Text, View } from 'react-native';
import { VisitCard } from '../features/visits/VisitCard';
import { StepBar } from './StepBar';

beforeAll(() => void jest.useFakeTimers());
afterAll(() => void jest.useRealTimers());

const visit = (visitStatus: number) => (
  <VisitCard task={{ id: 1, visitStatus, dealStatus: 0 }} onStep={() => {}} onDetail={() => {}} />
);

test.each([
  ['a bar that appears', <Text key="page">页</Text>, <StepBar key="bar">撤销申诉</StepBar>],
  ['a step that follows another', visit(0), visit(1)],
])('with a late answer, %s takes no touch for half a second, and the page does', (_what, before, after) => {
  const [button, goBack] = [thing('撤销申诉'), thing('')];
  const { rerender } = render(<View>{before}</View>);
  jest.advanceTimersByTime(2000);
  expect(touchCounts(300, 600, button)).toBe(true);
  jest.advanceTimersByTime(2000);
  rerender(<View>{after}</View>);
  // The views of the tests don't know what they contain.
  for (const { instance } of screen.UNSAFE_getAllByType(View))
    if (instance) Object.assign(instance, { contains: (part: unknown) => part === button });
  expect([touchCounts(300, 600, button), touchCounts(20, 40, goBack)]).toEqual([false, true]);
  jest.advanceTimersByTime(600);
  expect(touchCounts(300, 600, button)).toBe(true);
});
