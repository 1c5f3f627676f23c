/*
 * Checks the slider's arithmetic on plain numbers, then a whole drag on the rendered component.
 * The functions tested first convert between thumb positions and values, keep the thumbs from
 * crossing and move a released thumb to a step. The last test replaces the measurement and the
 * clock, so that the touches fall on known places.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { SeekBar, type SeekBarProps } from './SeekBar';
import { dragged, rangeAt, thumbsFor } from './scale';
import { rangeOf, snapped } from './steps';

// The bar begins at 10 and is 343 wide. Less the default `fullSpace` of 16, the thumbs have a way
// of 327, as in the tests of the arithmetic.
jest.mock('@zvrn/sumac/kitUtils', () => ({ measureInWindow: async () => ({ x: 10, y: 0, w: 343, h: 40 }) }));

const scale = { min: 0, max: 100, toFixed: 2 };

// A position is the distance from the thumb's own end of the bar, so `right: 0` is the maximum,
// and 163.5 of 327 gives 50. With `startMax` 50, the start thumb's whole way covers only 0 to 50.
// Each row is checked in both directions.
test.each([
  ['half the way', { left: 163.5, right: 0 }, scale, { start: 50, end: 100 }],
  [
    'a start thumb with a maximum of its own',
    { left: 327, right: 0 },
    { ...scale, startMax: 50 },
    { start: 50, end: 100 },
  ],
  [
    'an end thumb with a minimum of its own',
    { left: 0, right: 327 },
    { ...scale, endMin: 60 },
    { start: 0, end: 60 },
  ],
  [
    'an endMin of 0, which is ignored',
    { left: 0, right: 327 },
    { ...scale, min: 10, endMin: 0 },
    { start: 10, end: 10 },
  ],
  ['a scale without length', { left: 0, right: 0 }, { ...scale, min: 5, max: 5 }, { start: 5, end: 5 }],
])('values and positions match: %s', (_, thumbs, on, range) => {
  expect(rangeAt(thumbs, 327, on)).toEqual(range);
  expect(thumbsFor(range, 327, on)).toEqual(thumbs);
});

test('a thumb stops at the other one and at the end of the bar', () => {
  // The end thumb leaves 327 - 100 = 227 for the start thumb.
  expect(dragged({ left: 0, right: 100 }, 'left', 300, 327).left).toBe(227);
  expect(dragged({ left: 50, right: 100 }, 'right', -5, 327).right).toBe(0);
});

// Five steps lie at 0, 250, 500, 750 and 1000. A release at 380 is nearest to 500; one at 480
// would be too, but the end thumb is there, so the start thumb goes to 250.
test.each([
  ['to the nearest step', { start: 0, end: 1000 }, 'left', 380, 5, { start: 500, end: 1000 }],
  ['below the end thumb', { start: 0, end: 500 }, 'left', 480, 5, { start: 250, end: 500 }],
  ['above the start thumb', { start: 500, end: 1000 }, 'right', 510, 5, { start: 500, end: 750 }],
  ['back where no step is free', { start: 1000, end: 1000 }, 'right', 900, 5, { start: 1000, end: 1000 }],
  ['nowhere on a single step', { start: 0, end: 0 }, 'left', 700, 1, { start: 0, end: 0 }],
] as const)('a released thumb goes %s', (_, range, thumb, released, count, expected) => {
  expect(snapped(range, thumb, released, count)).toEqual(expected);
});

test('without an end, or with 0, the last step is the end', () => {
  // Steps count from 0, so step 2 of five lies at 500.
  expect([rangeOf(5, 1), rangeOf(5, 1, 0), rangeOf(5, 1, 2)].map(({ end }) => end)).toEqual([
    1000, 1000, 500,
  ]);
  expect(rangeOf(1)).toEqual({ start: 0, end: 0 });
});

test('a drag is reported after it is drawn, and the values from the parent replace it', async () => {
  jest.useFakeTimers();
  const heard: unknown[] = [];
  const note = (name: string) => (change: object) => void heard.push({ name, ...change });
  const bar = (more?: SeekBarProps) => (
    <SeekBar
      onTouchStart={note('touch')}
      onChange={note('change')}
      onTouchEnd={note('end')}
      renderStartMark={value => <Text testID="start">{value}</Text>}
      {...more}
    />
  );
  render(bar());
  const thumb = screen.getByTestId('start');
  fireEvent(screen.root!, 'layout', { nativeEvent: { layout: { width: 343 } } });
  // The bar is measured 600 ms after its layout. The async timers also let the awaited measurement
  // finish before the first touch.
  await act(() => jest.advanceTimersByTimeAsync(600));
  const finger = (event: string, pageX: number) => fireEvent(thumb, event, { nativeEvent: { pageX } });
  finger('touchStart', 10);
  finger('touchMove', 10 + 163.5);
  finger('touchEnd', 10 + 81.75);
  // The end reports the values drawn last, 50, and the place of the release follows as a change:
  // 81.75 of 327 is 25.
  expect(heard).toEqual([
    { name: 'touch', start: 0, end: 100, position: 'left' },
    { name: 'change', start: 50, end: 100, position: 'left' },
    { name: 'end', start: 50, end: 100, position: 'left' },
    { name: 'change', start: 25, end: 100, position: 'left' },
  ]);
  expect(thumb).toHaveTextContent('25');
  screen.rerender(bar({ start: 25 }));
  expect(thumb).toHaveTextContent('25');
  // Without `start` the slider falls back to `min`, so the dragged value is dropped.
  screen.rerender(bar());
  expect(thumb).toHaveTextContent('0');
  jest.useRealTimers();
});
