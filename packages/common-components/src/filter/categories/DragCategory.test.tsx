/*
 * Drags the first thumb and checks that the value passed to `onChange` is also the one drawn on
 * the thumb.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DragCategory } from './DragCategory';

const way = 300;
// Jest moves this call above the imports, so the component already loads with the fixed
// measurements.
jest.mock('@zvrn/sumac/kitUtils', () => ({ measureInWindow: async () => ({ x: 0, y: 0, w: 316, h: 40 }) }));

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

// The third figure is the share of the way: 0.2 of 10 from 0.5 gives 2.5, and 0.26 of 10 gives
// 2.6, rounded to 3.
test.each([
  ['a multiple of a step of 0.5', { min: 0, max: 10, stepLength: 0.5 }, 0.25, 2.5],
  ['whole steps from a minimum of 0.5', { min: 0.5, max: 10.5 }, 0.2, 2.5],
  ['a whole number, without a step length', { min: 0, max: 10 }, 0.26, 3],
])('a released thumb stands at %s', async (_, figures, share, start) => {
  const onChange = jest.fn();
  render(<DragCategory data={{ type: 'drag', ...figures }} onChange={onChange} />);
  fireEvent(screen.root!, 'layout', { nativeEvent: { layout: { width: 316 } } });
  // The async variant also lets pending promises resolve, such as the mocked measuring.
  await act(() => jest.advanceTimersByTimeAsync(600));
  const thumb = screen.getByText(String(figures.min));
  const touch = (pageX: number) => ({ nativeEvent: { pageX } });
  fireEvent(thumb, 'touchStart', touch(0));
  fireEvent(thumb, 'touchEnd', touch(share * way));
  expect(onChange.mock.lastCall[0]).toMatchObject({ start, end: figures.max });
  expect(thumb).toHaveTextContent(String(start));
});
