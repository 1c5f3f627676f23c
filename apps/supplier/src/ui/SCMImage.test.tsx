/*
 * Drives the full screen preview with fake touches and a mocked `Image.getSize`, and reads the
 * width of the picture to tell fitted from natural size.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { PortalHost } from '@zv/legacy-kit';
import { Image, StyleSheet } from 'react-native';
import { SCMImage } from './SCMImage';

const tap = () => fireEvent(screen.getByTestId('preview'), 'responderRelease');
/**
 * The thumbnail stays mounted under the preview, so the last image is the large one.
 */
const shownWidth = () => StyleSheet.flatten(screen.UNSAFE_getAllByType(Image).at(-1)!.props.style).width;

test('two taps within 200 ms change to the natural size, a slower pair does not', () => {
  jest.useFakeTimers();
  jest.spyOn(Image, 'getSize').mockImplementation((_uri, done) => void done?.(1600, 800));
  render(<SCMImage imageURL="a/b.jpg" />, { wrapper: PortalHost });
  const thumbnail = screen.UNSAFE_getByType(Image);
  expect(thumbnail.props.source.uri).toMatch(/\/images\/a\/b\.jpg$/);
  fireEvent.press(screen.getByRole('imagebutton'));
  const fitted = shownWidth();
  tap();
  // The 200 ms timer has run out by now, so the next tap counts as the first of a new pair.
  act(() => jest.advanceTimersByTime(250));
  tap();
  expect(shownWidth()).toBe(fitted);
  // Only 150 ms after that tap, so the next one completes the pair.
  act(() => jest.advanceTimersByTime(150));
  tap();
  expect(shownWidth()).toBe(1600);
  jest.useRealTimers();
});

test('a picture whose natural size is not known stays fitted', () => {
  jest.spyOn(Image, 'getSize').mockImplementation((_uri, _done, failed) => void failed?.(new Error()));
  render(<SCMImage imageURL="a/b.jpg" />, { wrapper: PortalHost });
  fireEvent.press(screen.getByRole('imagebutton'));
  const fitted = shownWidth();
  tap();
  tap();
  expect(shownWidth()).toBe(fitted);
});
