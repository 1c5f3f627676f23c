/*
 * Checks the spinner's rotation and size with fake timers, so the clock moves only when a test
 * moves it. The angle is read back from the drawn style.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { StyleSheet, View } from 'react-native';
import { newer } from '../releases';
import { renderIn } from '../testing';
import { Loading } from './Loading';

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

const isHostView = ({ type }: { type: unknown }) => type === 'View';
/**
 * The first host view found is the progressbar itself, the second the rotating layer inside it.
 * `parseFloat` drops the `deg`.
 */
const angle = () => {
  const [, turned] = screen.getByRole('progressbar').findAll(isHostView);
  const { transform } = StyleSheet.flatten(turned!.props.style) as { transform: { rotate: string }[] };
  return Number.parseFloat(transform[0]!.rotate);
};
const wait = (time: number) => act(() => jest.advanceTimersByTime(time));

test('makes one turn in `duration`', () => {
  renderIn(newer, <Loading duration={400} />);
  wait(200);
  // A precision of -2 accepts a difference below 50 degrees (100 / 2), as a frame needn't land
  // exactly on 200 ms.
  expect(angle()).toBeCloseTo(180, -2);
  wait(200);
  expect(angle()).toBe(360);
});

test('never turns when `animating` is false at first', () => {
  renderIn(newer, <Loading animating={false} />);
  screen.rerender(<Loading />);
  wait(200);
  expect(angle()).toBe(0);
});

test('is as large as the element that `renderLoading` draws', () => {
  renderIn(newer, <Loading renderLoading={() => <View testID="drawing" />} />);
  fireEvent(screen.getByTestId('drawing').parent!.parent!, 'layout', {
    nativeEvent: { layout: { width: 17, height: 18 } },
  });
  expect(screen.getByRole('progressbar')).toHaveStyle({ width: 17, height: 18 });
});
