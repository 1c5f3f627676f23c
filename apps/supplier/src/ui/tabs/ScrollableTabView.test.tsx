/*
 * Sends the pager the events that a phone would send and checks which pages are rendered, what
 * `onChangeTab` receives and where the view scrolls. Nothing is really laid out or moved here, so
 * the tests send layout, drag, scroll and content size themselves. The order matters: a scroll
 * turns a page only between `scrollBeginDrag` and the end of the momentum. `scrollTo` is a mock on
 * the ScrollView's instance, cleared where earlier calls would hide the one that counts. The last
 * test renders the row of labels alone.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { screenWidth } from '@zv/app-theme';
import { Boundary, breakage } from '@zv/boundary';
import { createRef } from 'react';
import { PixelRatio, ScrollView, StyleSheet, Text } from 'react-native';
import { thisPage } from '../../core/server/telling';
import { ScrollableTabView, type ScrollableTabViewHandle } from './ScrollableTabView';
import { ScrollTabBar } from './ScrollTabBar';

const pages = ['待出库', '配送中', '已完成'].map(label => ({
  label,
  content: <Text>{`${label}列表`}</Text>,
}));
/**
 * Includes hidden elements because pages other than the shown one are hidden from screen readers,
 * and the query would otherwise skip them.
 */
const drawn = () =>
  screen.queryAllByText(/列表/, { includeHiddenElements: true }).map(text => text.props.children);

test('a tap on a label opens only its page; a tap on the shown page’s label reports it again', () => {
  const onChangeTab = jest.fn();
  render(<ScrollableTabView pages={pages} onChangeTab={onChangeTab} />);
  expect(drawn()).toEqual(['待出库列表']);
  // A tap leaves `swiping` false, so the scroll event below visits nothing and the second page
  // stays out of `drawn()`.
  fireEvent.press(screen.getByText('已完成'));
  const scroll = screen.UNSAFE_getByType(ScrollView);
  // The view scrolls past the second page.
  fireEvent.scroll(scroll, { nativeEvent: { contentOffset: { x: 750 } } });
  fireEvent.press(screen.getByText('已完成'));
  expect(drawn()).toEqual(['待出库列表', '已完成列表']);
  expect(onChangeTab.mock.calls).toEqual([
    [2, 0],
    [2, 2],
  ]);
});

// `thisPage` gives a value that `turnPage` replaces. `activate` calls `turnPage`, but a tap on the
// shown page's label doesn't get that far, so the value stays the same the second time.
test('a failure of a page that the user has left is not shown on another one', () => {
  render(<ScrollableTabView pages={pages} />);
  const left = thisPage();
  fireEvent.press(screen.getByText('已完成'));
  const shown = thisPage();
  fireEvent.press(screen.getByText('已完成'));
  expect([shown === left, shown === thisPage()]).toEqual([false, true]);
});

test('if a page crashes, the others still work; after another try it is reported as opened', () => {
  // React logs errors that a boundary catches, which would fill the test output.
  const consoleError = jest.spyOn(console, 'error').mockImplementation();
  let isBroken = true;
  function Fragile() {
    if (isBroken) throw new Error('null');
    return <Text>配送中列表</Text>;
  }
  const onChangeTab = jest.fn();
  const fragile = [pages[0]!, { label: '配送中', content: <Fragile /> }];
  const report = jest.spyOn(breakage, 'report');
  render(
    <Boundary name="Order">
      <ScrollableTabView pages={fragile} drawnAhead={1} onChangeTab={onChangeTab} />
    </Boundary>,
  );
  // With `drawnAhead` 1 the second page crashes while the first is shown. The pager's own boundary
  // has no name, yet the report carries that of the one around it. The first page is still drawn,
  // so the crash didn't reach the outer boundary.
  expect([drawn(), report.mock.calls]).toEqual([['待出库列表'], [['Order']]]);
  fireEvent.press(screen.getByText('配送中'));
  // Must come before the retry, which renders `Fragile` again and would only catch the same error.
  isBroken = false;
  fireEvent.press(screen.getByText('加载失败，点击重试'));
  expect(drawn()).toEqual(['待出库列表', '配送中列表']);
  expect(onChangeTab).toHaveBeenLastCalledWith(1, 1);
  consoleError.mockRestore();
});

test('a swipe opens the page that fills most of the view', () => {
  const onChangeTab = jest.fn();
  render(<ScrollableTabView pages={pages} onChangeTab={onChangeTab} />);
  const scroll = screen.UNSAFE_getByType(ScrollView);
  fireEvent(scroll, 'layout', { nativeEvent: { layout: { width: 300 } } });
  fireEvent(scroll, 'scrollBeginDrag');
  // At a width of 300 the offsets give 0.33, 0.53 and 1, rounded to pages 0, 1 and 1. Only the
  // first change of page is reported, because `activate` ignores the page that is already active.
  for (const x of [100, 160, 300]) fireEvent.scroll(scroll, { nativeEvent: { contentOffset: { x } } });
  expect(onChangeTab.mock.calls).toEqual([[1, 0]]);
});

test('the page that was swiped to keeps its place when a folded phone is opened', () => {
  const onChangeTab = jest.fn();
  render(<ScrollableTabView pages={pages} onChangeTab={onChangeTab} />);
  const scroll = screen.UNSAFE_getByType(ScrollView);
  const layout = (width: number) => fireEvent(scroll, 'layout', { nativeEvent: { layout: { width } } });
  const at = (x: number) => ({ nativeEvent: { contentOffset: { x } } });
  layout(300);
  fireEvent(scroll, 'scrollBeginDrag');
  fireEvent.scroll(scroll, at(600));
  // Ends the swipe. Without it the scroll to 300 below would count as the user's and open page 1.
  fireEvent(scroll, 'momentumScrollEnd', at(600));
  // The view gets wider before its pages do, and until then it can't scroll as far.
  fireEvent.scroll(scroll, at(300));
  layout(600);
  // The new width has already caused a scroll from the layout effect. Clearing it proves that the
  // change of content size scrolls again: page 2 × 600 = 1200.
  scroll.instance.scrollTo.mockClear();
  fireEvent(scroll, 'contentSizeChange', 1800, 500);
  expect(onChangeTab.mock.calls).toEqual([[2, 0]]);
  expect(scroll.instance.scrollTo).toHaveBeenLastCalledWith({ x: 1200, animated: false });
});

test('a swipe to a page of another height is not interrupted', () => {
  const onChangeTab = jest.fn();
  render(<ScrollableTabView pages={pages} onChangeTab={onChangeTab} />);
  const scroll = screen.UNSAFE_getByType(ScrollView);
  fireEvent(scroll, 'layout', { nativeEvent: { layout: { width: 300 } } });
  // Makes 900 the known content width, so that the later event differs in height alone and
  // `keepPlace` isn't called.
  fireEvent(scroll, 'contentSizeChange', 900, 500);
  scroll.instance.scrollTo.mockClear();
  fireEvent(scroll, 'scrollBeginDrag');
  fireEvent.scroll(scroll, { nativeEvent: { contentOffset: { x: 160 } } });
  fireEvent(scroll, 'contentSizeChange', 900, 260);
  expect([onChangeTab.mock.calls, scroll.instance.scrollTo.mock.calls]).toEqual([[[1, 0]], []]);
});

test('pages can be rendered before a visit, and opened by the parent', () => {
  const ref = createRef<ScrollableTabViewHandle>();
  render(<ScrollableTabView ref={ref} pages={pages} drawnAhead={1} />);
  expect(drawn()).toHaveLength(2);
  const scroll = screen.UNSAFE_getByType(ScrollView);
  // Both calls share one `act`, so the content size arrives before the state `activeTab` has
  // changed. The right offset can then come only from the ref `shown`, which `activate` sets at
  // once.
  act(() => {
    ref.current?.goToPage(1);
    // The first layout comes before the chosen page is rendered.
    scroll.props.onContentSizeChange(3 * screenWidth, 500);
  });
  expect(drawn()).toHaveLength(3);
  expect(scroll.instance.scrollTo).toHaveBeenLastCalledWith({ x: screenWidth, animated: false });
});

// Each row is the system's font scale and the expected font size, rounded down.
test.each([
  [1, 15],
  [1.3, 15],
  [2, 10],
])('with letters %d times as large all labels fit on the screen, at font size %d', (scale, size) => {
  // Only the first read gets this scale; later ones get the usual value again.
  jest.spyOn(PixelRatio, 'getFontScale').mockReturnValueOnce(scale);
  const label = '七个字的页签名';
  render(<ScrollTabBar tabs={Array(5).fill(label)} />);
  const { paddingHorizontal } = StyleSheet.flatten(screen.getAllByRole('tab')[0]!.props.style);
  const { fontSize } = StyleSheet.flatten(screen.getAllByText(label)[0]!.props.style);
  expect(Math.floor(fontSize)).toBe(size);
  expect(paddingHorizontal).toBeGreaterThan(0);
  // Five labels of seven full-width characters, each about as wide as the scaled font size, plus
  // padding on both sides. At scale 1.3 the letters alone take 35 × 15 × 1.3 = 682.5. The 0.1
  // allows for rounding.
  expect(5 * (label.length * fontSize * scale + 2 * paddingHorizontal)).toBeLessThan(screenWidth + 0.1);
});
