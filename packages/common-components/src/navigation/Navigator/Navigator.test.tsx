/*
 * Drives a rendered `Navigator` with made-up layout and scroll events, since nothing is really
 * laid out in a test. Each test renders `draw()` first and then calls `measure()`, which needs the
 * `page` that the render has delivered. `scrollTo` is a mock that moves nothing, so the offset
 * changes only when a test reports one with `scroll`.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { Navigator } from './Navigator';
import type { NavigatorPage } from './NavigatorPage';

type Props = Parameters<typeof Navigator>[0];

let page: NavigatorPage;
let scrollTo: jest.Mock;
const onPress = jest.fn();
const names = ['商品', '评价', '详情'];
/** A viewport of 400 points over sections of 300 under a bar of 44. */
const draw = (props: Props = {}) => (
  <Navigator onPress={(_tab, index) => onPress(index)} onRef={made => (page = made)} {...props}>
    <Text>公告</Text>
    {names.map(name => (
      <Navigator.Item key={name} label={name} value={name} testID={name} />
    ))}
    {null}
  </Navigator>
);
/**
 * With the defaults the sections begin at 44, 344 and 644 and the content is 944 high, so the page
 * can scroll by at most 544.
 */
function measure({ top = 44, length = 300 } = {}) {
  const [outer] = screen.UNSAFE_getAllByType(ScrollView);
  const layout = (y: number, height: number) => ({
    nativeEvent: { layout: { x: 0, y, width: 375, height } },
  });
  fireEvent(outer!, 'layout', layout(0, 400));
  fireEvent(screen.UNSAFE_getAllByType(ScrollView)[1]!, 'layout', layout(0, 44));
  for (const [index, name] of names.entries()) {
    fireEvent(screen.getByTestId(name), 'layout', layout(top + index * length, length));
  }
  fireEvent(outer!, 'contentSizeChange', 375, top + 3 * length);
  // A new mock for each call, so a test sees only the scrolling after its latest `measure()`. The
  // scroll to the initial section waits for a timer and therefore still reaches this mock.
  scrollTo = jest.fn();
  Object.assign(page.scrollView.current!, { scrollTo });
}
const scroll = (y: number) =>
  fireEvent(screen.UNSAFE_getAllByType(ScrollView)[0]!, 'scroll', { nativeEvent: { contentOffset: { y } } });
const drag = () => fireEvent(screen.UNSAFE_getAllByType(ScrollView)[0]!, 'scrollBeginDrag', {});
const selected = () => screen.getByRole('tab', { selected: true });

beforeEach(() => {
  jest.useFakeTimers();
  onPress.mockClear();
});
afterEach(() => jest.useRealTimers());

test('the bar follows the page, and a press scrolls past the sections between', () => {
  render(draw());
  measure();
  expect(screen.getAllByRole('tab')).toHaveLength(3);
  // The lower edge of the bar is at 299 + 44 = 343, and the tolerance of 1 just reaches the second
  // section at 344.
  scroll(299);
  expect(selected()).toHaveTextContent('评价');
  scroll(0);
  fireEvent.press(screen.getByText('详情'));
  expect(onPress).toHaveBeenCalledWith(2);
  // The last section can't reach the bar: the page goes to its end.
  expect(scrollTo).toHaveBeenLastCalledWith({ y: 544, animated: true });
  // The edge is within the second section now, but the page is still moving after the press, so
  // the pressed tab stays. After the drag the same offset does select the second one.
  scroll(310);
  expect(selected()).toHaveTextContent('详情');
  screen.rerender(draw());
  expect(selected()).toHaveTextContent('详情');
  drag();
  scroll(310);
  expect(selected()).toHaveTextContent('评价');
});

test('the pressed tab stays selected at the end of the page, even if its section doesn’t reach the bar', () => {
  render(draw());
  measure({ length: 200 });
  fireEvent.press(screen.getByText('详情'));
  const end = { nativeEvent: { contentOffset: { y: 244 } } };
  fireEvent(screen.UNSAFE_getAllByType(ScrollView)[0]!, 'momentumScrollEnd', end);
  // The page can scroll only by 644 - 400 = 244, where the bar's edge lies in the second section.
  // An offset within 1 of the stop is ignored; 240 is far enough away to select again.
  scroll(244.5);
  expect(selected()).toHaveTextContent('详情');
  scroll(240);
  expect(selected()).toHaveTextContent('评价');
});

test('the page scrolls to the initial section once, after everything has been measured', () => {
  render(draw({ initialTab: 1 }));
  measure();
  act(() => jest.runOnlyPendingTimers());
  expect(scrollTo.mock.calls).toEqual([[{ y: 300, animated: true }]]);
  expect(selected()).toHaveTextContent('评价');
  // New measurements must not pull the page back to the initial section once it has been shown.
  measure({ length: 320 });
  act(() => jest.runOnlyPendingTimers());
  expect(scrollTo).not.toHaveBeenCalled();
});

test('a floating bar fades in over its own height, and lets touches through until then', () => {
  render(draw({ animationType: 'opacity' }));
  measure({ top: 0 });
  const bar = () => {
    const { opacity, pointerEvents } = StyleSheet.flatten(screen.getByTestId('navigator-tabs').props.style);
    return [opacity, pointerEvents];
  };
  expect(bar()).toEqual([0, 'none']);
  scroll(22);
  expect(bar()).toEqual([0.5, 'auto']);
  // 260 + 44 = 304 is past the beginning of the second section at 300.
  scroll(260);
  expect(bar()).toEqual([1, 'auto']);
  expect(selected()).toHaveTextContent('评价');
  fireEvent.press(screen.getByText('商品'));
  expect(scrollTo).toHaveBeenLastCalledWith({ y: 0, animated: true });
});

test('a short page gets enough room for the bar to reach the top, and keeps it', () => {
  render(
    draw({ animationType: 'scroll', header: <Text testID="header">店铺</Text>, fix: <Text>到底了</Text> }),
  );
  const room = () => {
    const box = screen.getByTestId('navigator-room');
    return StyleSheet.flatten(box.props.style).minHeight;
  };
  const layout = (y: number) => ({ nativeEvent: { layout: { y, height: 100 } } });
  fireEvent(screen.getByTestId('header'), 'layout', layout(0));
  // Header and bar take 144 and the three sections 150, so the room begins at 294. Its 250 make
  // the content 544 high, and a view of 400 can then scroll by those 144.
  measure({ top: 144, length: 50 });
  fireEvent(screen.getByTestId('navigator-room'), 'layout', layout(294));
  expect(room()).toBe(100 + 44 + 400 - 294);
  // Calculated anew, the room would be only 44.
  fireEvent(screen.getByTestId('navigator-room'), 'layout', layout(500));
  expect(room()).toBe(250);
});
