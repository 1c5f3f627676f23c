/*
 * Tests the paging rules on `PagedRows` alone, then the same rules and the display through a
 * rendered `RefreshList`. Requests mostly go to a recorder and stay open until the test answers
 * them by index, in any order, so late, repeated and failed answers can be played out step by
 * step. `requests[0]` is the first fetch, and each later index depends on how many requests the
 * steps before it have made.
 */
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { thing, touchCounts } from '@zv/phone/src/testing';
import { draggedView, finger } from '@zv/phone/src/testingDrag';
import { createRef } from 'react';
import { FlatList, type HostInstance, Platform, StyleSheet, Text, View } from 'react-native';
import { withoutNulls } from '../../core/server/records';
import { EmptyView } from '../EmptyView';
import { TryAgain } from './listParts';
import { type Deliver, PagedRows } from './PagedRows';
import { RefreshList, type RefreshListHandle } from './RefreshList';

interface Request {
  page: number;
  deliver: Deliver<string>;
  endFetch: () => void;
}

/** The requests that a list has made, answered by the test. */
function recorder() {
  const requests: Request[] = [];
  // Returns undefined at once, so for `PagedRows` the fetch function has already ended while its
  // answer is still open.
  const onFetch = (page: number, deliver: Deliver<string>, endFetch: () => void) =>
    void requests.push({ page, deliver, endFetch });
  return { requests, onFetch };
}

/**
 * For example, `names(1, 2)` gives `1-0` and `1-1`.
 */
const names = (page: number, count: number) => Array.from({ length: count }, (_, at) => `${page}-${at}`);

describe('rows by page', () => {
  test('answers to requests before the newest refresh are ignored', () => {
    const { requests, onFetch } = recorder();
    const paged = new PagedRows(onFetch);
    paged.refresh();
    // Two rows for a page size of 2 are a full page, so the list stays open and `paginate` can ask
    // for page 2.
    requests[0]!.deliver(names(1, 2), 2);
    paged.paginate();
    paged.refresh();
    requests[1]!.deliver(['late page'], 2);
    requests[1]!.endFetch();
    // The late `endFetch` must be ignored as well, or it would end the refresh that is still
    // running.
    expect(paged.state).toMatchObject({ rows: names(1, 2), page: 1, isRefreshing: true });
    // One row where 2 make a full page: the first page is short, which ends the list.
    requests[2]!.deliver(['new'], 2);
    requests[0]!.deliver(['late refresh'], 2);
    expect(paged.state).toMatchObject({ rows: ['new'], status: 'allLoaded', isRefreshing: false });
  });

  test('a page that was fetched twice is added once, and no page is skipped', () => {
    const { requests, onFetch } = recorder();
    const paged = new PagedRows(onFetch);
    paged.refresh();
    requests[0]!.deliver(names(1, 2), 2);
    paged.paginate();
    // The first call has not got past its `await` yet, so this one returns without a request.
    paged.paginate();
    for (const { page, deliver } of requests.slice(1)) deliver(names(page, 1));
    expect(paged.state.rows).toEqual(['1-0', '1-1', '2-0']);
    // Nor is one skipped after the screen has removed a row.
    paged.updateDataSource(['1-0', '2-0']);
    // The next page follows from the count of loaded pages, here 2, and not from the number of
    // rows left.
    paged.paginate();
    expect(requests.at(-1)!.page).toBe(3);
    requests.at(-1)!.deliver([]);
    expect(paged.state.status).toBe('allLoaded');
  });

  test.each([
    ['again if `onFetch` has ended without a call of `endFetch`', undefined, [1, 2, 2]],
    ['only once while `onFetch` is running', new Promise(() => {}), [1, 2]],
  ])('a user at the end of the list fetches the next page %s', async (_, returned, pages) => {
    // Each request is recorded as usual, but the fetch function returns the value from the table:
    // undefined ends it at once, the open promise never does.
    const { requests, onFetch } = recorder();
    const paged = new PagedRows<string>((...request) => {
      onFetch(...request);
      return returned;
    });
    paged.refresh();
    requests[0]!.deliver(names(1, 2), 2);
    // With no request open, this call must not mark the list as failed.
    requests[0]!.endFetch();
    expect(paged.state.failed).toBe(false);
    for (let reached = 0; reached < 2; reached += 1) {
      paged.reachEnd();
      // Lets `paginate` get past its `await`, so that the next round sees whether the fetch
      // function has ended.
      await null;
    }
    expect(requests.map(({ page }) => page)).toEqual(pages);
    requests.at(-1)!.endFetch();
    // The first answer for page 2 is taken even after the failure and clears it. From then on page
    // 3 is the next one, so a second answer for page 2 changes nothing.
    for (const { deliver, endFetch } of requests.slice(1)) {
      deliver(names(2, 1));
      endFetch();
    }
    expect(paged.state).toMatchObject({ page: 2, rows: ['1-0', '1-1', '2-0'], failed: false });
  });

  test('after a failed refresh all loaded pages are fetched again before the next one', () => {
    const { requests, onFetch } = recorder();
    const paged = new PagedRows(onFetch);
    paged.refresh();
    requests[0]!.deliver(names(1, 2), 2);
    paged.paginate();
    requests[1]!.deliver(names(2, 2));
    paged.refresh();
    // The failed refresh keeps both loaded pages but marks them as outdated, so the next
    // `paginate` reloads pages 1 and 2 instead of asking for page 3.
    requests[2]!.endFetch();
    paged.paginate();
    expect(requests.slice(3).map(({ page }) => page)).toEqual([1, 2]);
    // This page is held back until page 2 has arrived too. Then both are taken in order, and the
    // page count is 2 again.
    requests[3]!.deliver(names(1, 2), 2);
    requests[4]!.deliver(names(2, 2));
    paged.paginate();
    expect(requests[5]!.page).toBe(3);
  });

  test('a full page with a null record doesn’t end the list', () => {
    const row = { id: 1 };
    const page = () => withoutNulls([row, null]);
    // Delivers during the call itself, so the state is ready without waiting. One of the two
    // records is null, and the page must still count as 2 of 2 although it has one row.
    const paged = new PagedRows(async (_page, deliver) => deliver(page(), 2), { endsShort: true });
    paged.refresh();
    paged.paginate();
    // Without a `keyOf` the key is the position, so the same row from both pages stays twice.
    expect(paged.state).toMatchObject({ rows: [row, row], status: 'waiting' });
  });

  // Undefined counts as an empty page, and 0 of 20 rows end the list. Null or an object is no
  // array and counts as a failure, which keeps the old row and its status.
  test.each([
    [undefined, [], 'allLoaded'],
    [null, ['old'], 'waiting'],
    [{ ret: 0 }, ['old'], 'waiting'],
  ])('after a first page of %j the rows are %j', (answer, rows, status) => {
    const { requests, onFetch } = recorder();
    const paged = new PagedRows(onFetch);
    paged.refresh();
    // Without a page size a first page can't be short, so the status is 'waiting'.
    requests[0]!.deliver(['old']);
    paged.refresh();
    requests[1]!.deliver(answer as never, 20);
    expect(paged.state).toMatchObject({ rows, status, isRefreshing: false });
  });
});

describe('the list', () => {
  // `FlatList` renders more rows after a timeout.
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  const item = (row: string) => <Text>{row}</Text>;

  test('fetches the first page when it appears, the next one at its end, and says when all are loaded', () => {
    const { requests, onFetch } = recorder();
    render(<RefreshList onFetch={onFetch} item={item} />);
    expect(screen.getByText('Loading...')).toBeTruthy();
    act(() => requests[0]!.deliver(names(1, 3), 3));
    expect(screen.getByText('1-2')).toBeTruthy();
    // Calls the handler directly, since the test renderer does no layout and nothing scrolls.
    act(() => screen.UNSAFE_getByType(FlatList).props.onEndReached());
    act(() => requests[1]!.deliver([]));
    expect(requests.map(({ page }) => page)).toEqual([1, 2]);
    expect(screen.getByText('已加载全部')).toBeTruthy();
  });

  test('the user can try again after the first or a later page has failed', () => {
    const { requests, onFetch } = recorder();
    render(<RefreshList onFetch={onFetch} item={item} />);
    act(() => requests[0]!.endFetch());
    fireEvent.press(screen.getByText('加载失败，点击重试'));
    act(() => requests[1]!.deliver(names(1, 3), 3));
    act(() => screen.UNSAFE_getByType(FlatList).props.onEndReached());
    act(() => requests[2]!.endFetch());
    // After the failure of a later page the tap fetches that page again, not the first one, so the
    // next answer brings rows of page 2.
    fireEvent.press(screen.getByText('加载失败，点击重试'));
    act(() => requests[3]!.deliver(names(2, 1)));
    expect(screen.getByText('2-0')).toBeTruthy();
  });

  test('an empty answer shows the empty view', () => {
    const { requests, onFetch } = recorder();
    render(<RefreshList onFetch={onFetch} item={item} />);
    act(() => requests[0]!.deliver([], 20));
    expect(screen.getByText('暂无数据')).toBeTruthy();
  });

  test('the screen can reload the list and replace its rows', () => {
    const { requests, onFetch } = recorder();
    const list = createRef<RefreshListHandle<string>>();
    render(<RefreshList ref={list} onFetch={onFetch} item={item} firstLoader={false} pagination={false} />);
    expect(requests).toHaveLength(0);
    act(() => list.current!.refresh());
    act(() => requests[0]!.deliver(['a'], 1));
    act(() => list.current!.updateDataSource(['b']));
    expect(screen.queryByText('a')).toBeNull();
    expect(screen.getByText('b')).toBeTruthy();
    // One row of a page size of 1 is a full page, so the status stays 'waiting'. With
    // `pagination={false}` the list must still not announce more rows.
    expect(screen.queryByText('Loading...')).toBeNull();
  });

  test.each([
    ['shows it at the top of the list', 'android', 0, true, true],
    ['does not show it further down', 'android', 300, false, false],
    // It would move the rows away from the finger.
    ['shows it on an iPhone only after a pull', 'ios', 0, false, true],
  ] as const)('the refresh indicator: a reload %s', (_how, os, y, isShown, isShownPulled) => {
    jest.replaceProperty(Platform, 'OS', os);
    const { requests, onFetch } = recorder();
    const list = createRef<RefreshListHandle<string>>();
    const scrolled = jest.fn();
    render(<RefreshList ref={list} onFetch={onFetch} item={item} onScroll={scrolled} />);
    act(() => requests[0]!.deliver(names(1, 3), 3));
    const platformList = () => screen.UNSAFE_getByType(FlatList).props;
    const sizes = { contentSize: { height: 900 }, layoutMeasurement: { height: 500 } };
    act(() => platformList().onScroll({ nativeEvent: { contentOffset: { x: 0, y }, ...sizes } }));
    // The list watches the scroll position itself, and the screen's own `onScroll` must still be
    // called.
    expect(scrolled).toHaveBeenCalledTimes(1);
    // Reads the props anew at each call, because those from an earlier render would show an old
    // value.
    const shown = () => platformList().refreshControl.props.refreshing;
    act(() => list.current!.refresh());
    expect(shown()).toBe(isShown);
    act(() => requests[1]!.deliver(names(1, 3), 3));
    act(() => platformList().refreshControl.props.onRefresh());
    expect(shown()).toBe(isShownPulled);
    act(() => requests[2]!.deliver(names(1, 3), 3));
    // A pull that is answered before React renders doesn't show the indicator at the next reload.
    act(() => {
      platformList().refreshControl.props.onRefresh();
      requests[3]!.deliver(names(1, 3), 3);
    });
    act(() => list.current!.refresh());
    expect(shown()).toBe(isShown);
  });

  test('for a moment after a load only rows that stand there as before take touches', () => {
    // Gives the views a `contains` for the touch check: a view contains a target if the target's
    // text is found inside it.
    Object.assign(View.prototype, {
      contains(this: View, { textContent }: HostInstance) {
        const view = screen.UNSAFE_getAllByType(View).find(({ instance }) => instance === this)!;
        return within(view).queryByText(textContent) !== null;
      },
    });
    const { requests, onFetch } = recorder();
    const list = createRef<RefreshListHandle<string>>();
    render(<RefreshList ref={list} onFetch={onFetch} item={item} keyExtractor={([key]) => key!} />);
    // The first letter is a row's key. The rows in brackets take no touches.
    const loads = ['[a1] [b1]', 'a1 b1', 'a1 b1 [c1]', 'a1 [b2] c1', '[b2] [c1]', 'b2'];
    // Each entry of `loads` is both the answer, without its brackets, and the expected result. In
    // `a1 [b2] c1` row b has new text in its old place. In `[b2] [c1]` both rows have moved up,
    // because a is gone. In the last load b2 stands where it stood before.
    const seen = loads.map((load, at) => {
      const rows = load.replace(/[[\]]/g, '').split(' ');
      act(() => {
        jest.advanceTimersByTime(2000);
        list.current!.refresh();
        // The index is one higher because `requests[0]` is the fetch on mounting, which is never
        // answered.
        requests[at + 1]!.deliver(rows);
      });
      // The rows are touched 100 apart: the first at 0, the second at 100.
      return rows.map((row, y) => (touchCounts(100, 100 * y, thing(row)) ? row : `[${row}]`)).join(' ');
    });
    expect(seen).toEqual(loads);
  });

  test('with the largest letters 加载失败，点击重试 is no higher than the other footers', () => {
    render(<TryAgain onPress={() => {}} />);
    const { style, maxFontSizeMultiplier } = screen.getByText('加载失败，点击重试').props;
    const { lineHeight, paddingVertical, borderWidth } = StyleSheet.flatten(style);
    // Only the line height grows with the letters. Padding and border count twice, for top and
    // bottom.
    expect(lineHeight * maxFontSizeMultiplier + 2 * (paddingVertical + borderWidth)).toBeLessThan(55);
  });

  test('in the advanced refresh mode the list still knows its height, and the screen can scroll it', () => {
    const { requests, onFetch } = recorder();
    const list = createRef<RefreshListHandle<string>>();
    render(<RefreshList ref={list} onFetch={onFetch} item={item} refreshableMode="advanced" />);
    act(() => requests[0]!.deliver([]));
    const platformList = screen.UNSAFE_getByType(FlatList);
    // In split screen the window may shrink to half.
    for (const height of [600, 280]) {
      // The callback reached here is the joined one of `PulledList`, so the height must get
      // through to the list as well as to the pull view.
      act(() => platformList.props.onLayout({ nativeEvent: { layout: { height } } }));
      expect(screen.UNSAFE_getByType(EmptyView).props.style).toEqual({ height });
    }
    const scroll = jest.spyOn(platformList.instance, 'scrollToOffset').mockImplementation(() => {});
    // Works only if the list's own ref is filled beside that of the pull view.
    list.current!.scrollToOffset({ offset: 40 });
    expect(scroll).toHaveBeenCalledWith({ offset: 40 });
    // At its top the list can be pulled, so there the pull view scrolls it, 1.5 times as far as the finger.
    jest.spyOn(console, 'debug').mockImplementation();
    // The last layout was 280 high, so content of 900 leaves 620 to scroll, enough for the offset
    // below.
    act(() => platformList.props.onContentSizeChange(300, 900));
    const touch = finger(draggedView(screen.UNSAFE_getByType(EmptyView)));
    touch.start(0, -5);
    touch.moveTo(0, -100);
    // The finger ends at -100, and 1.5 times 100 is 150.
    expect(scroll).toHaveBeenLastCalledWith({ offset: 150, animated: false });
  });
});
