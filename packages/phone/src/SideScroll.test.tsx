/*
 * Feeds sizes to the strip by calling its handlers directly, since the test renderer measures
 * nothing.
 */
import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { ScrollView } from 'react-native';
import { SideScroll } from './SideScroll';

test('a strip scrolls only while part of it is hidden, and goes back to its start when all of it fits', () => {
  const ref = createRef<ScrollView>();
  render(<SideScroll ref={ref} />);
  const strip = () => screen.UNSAFE_getByType(ScrollView).props;
  const scrollTo = jest.spyOn(ref.current!, 'scrollTo').mockImplementation();
  act(() => strip().onLayout({ nativeEvent: { layout: { width: 300 } } }));
  // Against a width of 300, 600 scrolls, 200 fits and causes the one jump to the start, and 700
  // scrolls again without another jump.
  const states = [600, 200, 700].map(length => {
    act(() => strip().onContentSizeChange(length, 40));
    return [strip().scrollEnabled, scrollTo.mock.calls.length];
  });
  expect(states).toEqual([
    [true, 0],
    [false, 1],
    [true, 1],
  ]);
  expect(scrollTo).toHaveBeenCalledWith({ x: 0, animated: false });
});
