/*
 * Checks how children become entries and how scroll offsets become page numbers. Scrolling is
 * imitated: the tests send the list native events with offsets in window widths, and a spy on
 * `scrollToOffset` shows where the pager moves it in return. In endless mode entry 0 is a copy of
 * the last page, so page n lies at n + 1 widths.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Dimensions, FlatList, Platform, Text } from 'react-native';
import { dimen } from '../foundation/theme';
import { newer } from '../releases';
import { later, renderIn } from '../testing';
import { pageRecords } from './usePaging';
import { ViewPager, type ViewPagerHandle, type ViewPagerProps } from './ViewPager';

const pages = ['甲', '乙', '丙'].map(name => <Text key={name}>{name}</Text>);
const keys = (children: React.ReactNode, infinity: boolean) =>
  pageRecords(children, infinity).map(({ key }) => key);

test('entries have the keys of their pages, and copies have keys of their own', () => {
  expect(keys(pages, true)).toEqual(['丙b', '甲', '乙', '丙', '甲e']);
  expect(keys([<Text key={0} />, null, [<Text key="x" />]], false)).toEqual(['0', 'x']);
  // Without keys the position serves as one, and the suffixes keep a copy distinct from its page.
  // Even a single page gets both copies.
  expect(keys([<Text />, <Text />], true)).toEqual(['1b', '0', '1', '0e']);
  expect(keys(<Text />, true)).toEqual(['0b', '0', '0e']);
  expect(keys(undefined, true)).toEqual([]);
});

describe('ViewPager', () => {
  const onPageSelected = jest.fn();
  const pager = createRef<ViewPagerHandle>();
  const element = (props: ViewPagerProps) => (
    <ViewPager ref={pager} onPageSelected={onPageSelected} {...props} />
  );
  const list = () => screen.UNSAFE_getByType(FlatList);
  const restAt = (x: number) =>
    fireEvent(list(), 'momentumScrollEnd', { nativeEvent: { contentOffset: { x: x * dimen.width, y: 0 } } });

  beforeEach(() => {
    jest.useFakeTimers();
    jest.replaceProperty(Platform, 'OS', 'android');
    onPageSelected.mockClear();
  });
  afterEach(() => {
    jest.restoreAllMocks();
    jest.useRealTimers();
  });

  // A position is rounded up after 0.01 is taken off: 0.2 gives ceil(0.19) = 1, and 1.0001 gives
  // ceil(0.9901) = 1, not 2. Endless offsets 0 and 4 are copies, which report the pages they
  // repeat.
  test.each([
    [0.2, false, 1],
    [1.0001, false, 1],
    [2.0001, false, 2],
    [0, true, 2],
    [3, true, 2],
    [4, true, 0],
  ])('stopping at %d widths, endless %s, reports page %d', (offset, infinity, page) => {
    renderIn(newer, element({ children: pages, infinity }));
    restAt(offset);
    expect(onPageSelected.mock.calls).toEqual([[page]]);
  });

  test('after stopping on a copy it moves to the page itself', () => {
    const scrollTo = jest.spyOn(FlatList.prototype, 'scrollToOffset');
    renderIn(newer, element({ children: pages, infinity: true }));
    restAt(4);
    expect(scrollTo).toHaveBeenLastCalledWith({ offset: dimen.width, animated: false });
  });

  test('a drag that starts on a copy goes on from the page itself', () => {
    const scrollTo = jest.spyOn(FlatList.prototype, 'scrollToOffset');
    renderIn(newer, element({ children: pages, infinity: true }));
    const dragFrom = (x: number) =>
      fireEvent(list(), 'scrollBeginDrag', {
        nativeEvent: { contentOffset: { x: x * dimen.width, y: 0 } },
      });
    // 3.25 rounds to entry 3, a page itself, and causes no jump. 3.75 rounds to the copy at 4 and
    // moves by 0 + 1 - 4 to 0.75; 0.25 rounds to the copy at 0 and moves by 2 + 1 - 0 to 3.25.
    for (const x of [3.25, 3.75, 0.25]) dragFrom(x);
    expect(scrollTo.mock.calls).toEqual(
      [0.75, 3.25].map(x => [{ offset: x * dimen.width, animated: false }]),
    );
  });

  test('reports a page that `setPage` has reached, unless it has been unmounted', async () => {
    renderIn(newer, element({ children: pages }));
    act(() => pager.current?.setPage(2));
    expect(onPageSelected).not.toHaveBeenCalled();
    await later(500);
    expect(onPageSelected.mock.calls).toEqual([[2]]);
    // Three pages have no entry 3, so this call does nothing. The next one starts a real move,
    // which unmounting cuts off.
    act(() => pager.current?.setPage(3));
    act(() => pager.current?.setPage(1));
    screen.unmount();
    await later(500);
    expect(onPageSelected).toHaveBeenCalledTimes(1);
  });

  test('keeps its page when a folded phone is opened, as soon as the content has grown', () => {
    const scrollTo = jest.spyOn(FlatList.prototype, 'scrollToOffset');
    renderIn(newer, element({ children: pages }));
    restAt(2);
    act(() => Dimensions.set({ window: { ...dimen, width: 2 * dimen.width } }));
    // The new width alone already makes the pager scroll, through `useUpdate`. Dropping that call
    // leaves the one that follows the growth of the content.
    scrollTo.mockClear();
    fireEvent(list(), 'contentSizeChange', 6 * dimen.width, 180);
    expect(scrollTo.mock.calls).toEqual([[{ offset: 4 * dimen.width, animated: false }]]);
    // The window size is global and `restoreAllMocks` doesn't reset it, so later tests would get
    // the doubled width.
    act(() => Dimensions.set({ window: dimen }));
  });

  test('waits for its pages, and shows the last one when the current one is removed', () => {
    const scrollTo = jest.spyOn(FlatList.prototype, 'scrollToOffset');
    renderIn(newer, element({ initialPage: 2, infinity: true }));
    // Ignored, since there are no entries yet; page 2 is kept and becomes entry 3 once the
    // children arrive.
    act(() => pager.current?.setPage(0));
    screen.rerender(element({ initialPage: 2, infinity: true, children: pages }));
    expect(list().props.initialScrollIndex).toBe(3);
    // The remembered page stays 2 and is only clamped: to page 1 here, then to page 0. The list
    // scrolls both times because the number of missing pages goes from 0 to 1 to 2.
    screen.rerender(element({ infinity: true, children: pages.slice(0, 2) }));
    expect(scrollTo).toHaveBeenLastCalledWith({ offset: 2 * dimen.width, animated: false });
    screen.rerender(element({ infinity: true, children: pages.slice(0, 1) }));
    expect(scrollTo).toHaveBeenLastCalledWith({ offset: dimen.width, animated: false });
  });
});
