/*
 * Checks the adapter's paging numbers, statuses and listeners, and then the list component that
 * draws them. The component tests fire the platform's events by hand, so each condition for
 * requesting a page can be tried separately. They share one mock that counts the requests and is
 * cleared before each test, and most start from an adapter holding exactly one full page.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { act, useLayoutEffect } from 'react';
import { ActivityIndicator, FlatList, Text } from 'react-native';
import { defaultTheme } from '../../theme/lightTheme';
import { AutoUIListAdapter } from './AutoUIListAdapter';
import { ListAdapter } from './ListAdapter';
import { StateFlatList } from './StateFlatList';

/**
 * `rows(3, 11)` gives 11, 12 and 13.
 */
const rows = (count: number, from = 1) => Array.from({ length: count }, (_, at) => from + at);

describe('ListAdapter', () => {
  test('calculates the next page from its rows and ends with a short page', () => {
    const adapter = new ListAdapter<number>();
    expect([adapter.pageNum, adapter.loadStatus, adapter.isEmpty]).toEqual([1, 'normal', true]);
    // Ten rows fill the default page size of 10, so more may follow: 10 / 10 + 1 makes page 2 the
    // next one.
    adapter.appendList(rows(10));
    expect([adapter.pageNum, adapter.loadStatus]).toEqual([2, 'normal']);
    // Three rows are fewer than 10 and end the list. 13 rows take up two pages, so `pageNum` is 3.
    const copy = adapter.appendList(rows(3, 11));
    expect([copy.pageNum, copy.loadStatus, copy.list.length]).toEqual([3, 'loadAll', 13]);
    // `null` adds no rows, yet the status goes back from 'loadAll' to 'normal'.
    adapter.appendList(null);
    expect([adapter.loadStatus, adapter.pageOffset]).toEqual(['normal', 13]);
  });

  test.each([
    ['the first page', 0, 'emptyLoading', 'emptyLoadFail'],
    ['a further page', 10, 'addLoading', 'addLoadFail'],
  ])('has its own statuses for loading and failing: %s', (_name, held, loading, failed) => {
    // Only `held` decides between the two families of statuses: 0 rows give the 'empty' ones, 10
    // rows the 'add' ones.
    const adapter = new ListAdapter({ list: rows(held) });
    expect(adapter.setLoading()).toMatchObject({ loadStatus: loading, isLoading: true });
    expect(adapter.setLoadFail()).toMatchObject({ loadStatus: failed, isLoading: false });
    // A status given by its name is taken as it is, with or without rows.
    expect(adapter.setLoading('reloading')).toMatchObject({ loadStatus: 'reloading', isLoading: true });
  });

  test('an adapter and its copies share their listeners, which are called before the status changes', () => {
    const adapter = new ListAdapter<number>();
    // A page of no rows is also shorter than 10, so the adapter and its copy both begin at
    // 'loadAll'.
    const copy = adapter.appendList([]);
    const heard: string[] = [];
    const listen = (status: string, before: string) => heard.push(`${before}>${status}:${copy.loadStatus}`);
    // Ids start at 2: without listeners the highest id is 0, which is replaced by 1 before 1 is
    // added.
    expect([copy.addLoadStatusChangeListener(listen), copy.addLoadStatusChangeListener(() => {})]).toEqual([
      2, 3,
    ]);
    // The second reset finds the status 'normal' already and calls no listener, hence the single
    // entry.
    adapter.reset();
    adapter.reset();
    expect(heard).toEqual(['loadAll>normal:loadAll']);
    adapter.removeLoadStatusChangeListener(3);
    // With 3 removed the highest id is 2, so 3 is given out again.
    expect(adapter.addLoadStatusChangeListener(() => {})).toBe(3);
    adapter.removeAllLoadStatusChangeListener();
    expect(adapter.addLoadStatusChangeListener(() => {})).toBe(2);
  });
});

describe('StateFlatList', () => {
  const onEndReached = jest.fn();
  beforeEach(() => onEndReached.mockClear());

  const list = (adapter: ListAdapter<number>, more = {}) => (
    <StateFlatList
      adapter={adapter}
      keyExtractor={String}
      renderItem={({ item }) => <Text>{`row ${item}`}</Text>}
      onEndReached={onEndReached}
      {...more}
    />
  );
  // The rows come through the constructor, which leaves the status at 'normal'.
  const full = () => new ListAdapter({ list: rows(10) });

  // The end and a failure each have two wordings: one below existing rows, one in place of missing
  // rows.
  test.each([
    ['上拉加载更多', full()],
    ['已加载到底', full().setLoadAll()],
    ['加载失败，上拉刷新重试', full().setLoadFail()],
    ['列表数据为空', new ListAdapter<number>().setLoadAll()],
    ['加载失败，请检查网络后重试', new ListAdapter<number>().setLoadFail()],
  ])('says %s', (words, adapter) => {
    render(list(adapter));
    expect(screen.getByText(words)).toBeOnTheScreen();
  });

  test('uses the colours of the theme, also in its own style and its spinner', () => {
    const style = { backgroundColor: '$page_bg_color' } as const;
    const indicator = { addLoadingIndicatorProps: { color: '$primary_color' } };
    render(list(full().setLoading(), { style, ...indicator }));
    // The platform list must receive the colour itself, no longer its name in the theme.
    expect(screen.UNSAFE_getByType(FlatList).props.style).toMatchObject({
      backgroundColor: defaultTheme.$page_bg_color,
    });
    expect(screen.UNSAFE_getByType(ActivityIndicator).props.color).toBe(defaultTheme.$primary_color);
  });

  test('requests one more page for each drag, and none while it loads or when the list is short', () => {
    render(list(full()));
    const flat = () => screen.UNSAFE_getByType(FlatList);
    const reach = () => fireEvent(flat(), 'endReached', { distanceFromEnd: 0 });
    const drag = (y = 0) =>
      fireEvent(flat(), 'scrollBeginDrag', {
        nativeEvent: {
          contentOffset: { y },
          contentSize: { height: 5000 },
          layoutMeasurement: { height: 800 },
        },
      });
    // Content of height 100 ends above the bottom of the window, so reaching its end asks for
    // nothing, even after a drag.
    fireEvent(flat(), 'contentSizeChange', 375, 100);
    drag();
    reach();
    expect(onEndReached).not.toHaveBeenCalled();
    // The first drag is still unused, as the refused request did not take it. The first `reach`
    // below uses it and the second finds none.
    fireEvent(flat(), 'contentSizeChange', 375, 5000);
    reach();
    reach();
    expect(onEndReached).toHaveBeenCalledTimes(1);
    screen.rerender(list(full().setLoading()));
    drag();
    reach();
    expect(onEndReached).toHaveBeenCalledTimes(1);
    // The end has been reported already, so a drag there is enough after a failure.
    screen.rerender(list(full().setLoadFail()));
    // The drag made during loading was not used up, so this is the second request.
    reach();
    // 5000 - 4150 - 800 leaves 50, which is within 0.1 * 800 = 80, so the start of this drag makes
    // the third request.
    drag(4150);
    expect(onEndReached).toHaveBeenCalledTimes(3);
  });

  test('an AutoUIListAdapter renders the list again by itself', () => {
    const adapter = new AutoUIListAdapter<number>();
    render(list(adapter));
    act(() => void adapter.appendList([7]));
    expect(screen.getByText('row 7')).toBeOnTheScreen();
    // Without an argument no copy reaches the list, so the old row stays visible.
    act(() => void adapter.reset());
    expect(screen.getByText('row 7')).toBeOnTheScreen();
    act(() => void adapter.reset(true));
    expect(screen.queryByText('row 7')).toBeNull();
    // The page arrives after the screen has changed to another list.
    screen.rerender(list(new AutoUIListAdapter({ list: [1] })));
    // This adapter still holds the view of the mounted list, which must ignore it now that another
    // adapter is given.
    act(() => void adapter.appendList([8]));
    expect(screen.queryByText('row 8')).toBeNull();
    expect(screen.getByText('row 1')).toBeOnTheScreen();
  });

  test('shows the changes that its screen makes to the adapter while it mounts', () => {
    const adapter = new AutoUIListAdapter<number>();
    const Screen = () => {
      // Layout effects run before passive ones, so the adapter must have its view by then or this
      // page would not be shown.
      useLayoutEffect(() => void adapter.appendList([7]), []);
      return list(adapter);
    };
    render(<Screen />);
    expect(screen.getByText('row 7')).toBeOnTheScreen();
  });

  test('a reload scrolls to the top, also through a copy of the adapter', () => {
    const scrollToOffset = jest.spyOn(FlatList.prototype, 'scrollToOffset').mockImplementation();
    const adapter = full();
    render(list(adapter, { isAutoScrollToTopAfterReload: true }));
    // The list now shows a copy, while the reload below is set on the original. The listener is
    // shared, and registering it for both must not scroll twice.
    screen.rerender(list(adapter.setLoadAll(), { isAutoScrollToTopAfterReload: true }));
    act(() => void adapter.setLoading('reloading'));
    expect(scrollToOffset.mock.calls).toEqual([[{ offset: 0, animated: false }]]);
  });
});
