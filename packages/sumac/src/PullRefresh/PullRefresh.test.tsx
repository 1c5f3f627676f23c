/*
 * Checks pulling and scrolling through a fake list, whose latest props and scroll calls the tests
 * read. A test draws the list, reports its sizes, moves a finger over it and compares the pull
 * offset, the text of the strips and the refresh calls. The component never starts the refreshing
 * state itself: a long pull only calls the handler, and the test then passes the refreshing prop
 * as a caller would. Expected numbers follow from the arithmetic in `ListPuller`, and the distance
 * scrolled by hand differs between the releases.
 */
import { act, screen } from '@testing-library/react-native';
import { draggedView, finger } from '@zv/phone/src/testingDrag';
import { type Ref, useImperativeHandle } from 'react';
import { type ScrollViewProps, StyleSheet, Text, View } from 'react-native';
import { releases, renderIn } from '../testing';
import { PullRefresh, type PullRefreshProps } from './PullRefresh';

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'debug').mockImplementation();
});
afterEach(() => void jest.useRealTimers());

/**
 * A spring has no set length, so this allows far more fake time than one needs to come to rest.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(3000));

/** A fake list that records its props and the calls of its handle. */
let list: ScrollViewProps;
const scrolls: { y: number; animated: boolean }[] = [];
function List({ ref, ...props }: ScrollViewProps & { ref?: Ref<unknown> }) {
  list = props;
  // With `scrollTo` alone in the handle, `ListPuller` takes its branch for scroll views.
  useImperativeHandle(ref, () => ({
    scrollTo: (to: { y: number; animated: boolean }) => scrolls.push(to),
  }));
  return <Text>list</Text>;
}

describe.each(releases)('PullRefresh of the %s release', (name, release) => {
  const calls: string[] = [];
  beforeEach(() => {
    calls.length = 0;
    scrolls.length = 0;
  });
  const header = { onRefreshHeader: () => calls.push('header') } as Partial<PullRefreshProps>;
  const footer = { onRefreshFooter: () => calls.push('footer') } as Partial<PullRefreshProps>;
  const strips = {
    headerHint: state => `header ${state}`,
    footerHint: state => `footer ${state}`,
  } satisfies Partial<PullRefreshProps>;

  const pull = (props: Partial<PullRefreshProps>) => (
    <View>
      <PullRefresh {...strips} {...props}>
        <List />
      </PullRefresh>
    </View>
  );
  /** Draws a list that is 400 high. */
  function draw(props: Partial<PullRefreshProps>, contentHeight = 1000) {
    const view = renderIn(release, pull(props));
    act(() => {
      // With the default content of 1000, a view of 400 leaves 600 as the furthest scroll offset.
      list.onLayout?.({ nativeEvent: { layout: { height: 400 } } } as never);
      list.onContentSizeChange?.(300, contentHeight);
    });
    return { update: (next: Partial<PullRefreshProps>) => view.rerender(pull(next)) };
  }
  const scrolled = (y: number, contentHeight = 1000) =>
    act(() =>
      list.onMomentumScrollEnd?.({
        nativeEvent: {
          contentOffset: { y },
          contentSize: { height: contentHeight },
          layoutMeasurement: { height: 400 },
        },
      } as never),
    );
  const content = () => draggedView(screen.getByText('list'));
  // Rounded, so a pull of 79.8 reads as 80 although it is still below the limit of 80.
  const offset = () => Math.round(StyleSheet.flatten(content().props.style).transform[0].translateY);
  const strip = (edge: 'header' | 'footer') =>
    screen.getByText(new RegExp(`^${edge} `), { includeHiddenElements: true }).props.children;

  test('a pull follows the finger, and a long one asks for a refresh and stays until that is done', async () => {
    const view = draw(header);
    const touch = finger(content());
    expect([list.scrollEnabled, strip('header')]).toEqual([false, 'header finish']);

    touch.start(0, 5);
    // The list moves 0.7 of the finger's distance: 114 gives 79.8, just within the limit. Below,
    // 300 would give 210 but is held at the maximum of 160.
    touch.moveTo(0, 114);
    expect([offset(), strip('header')]).toEqual([80, 'header pullWithinLimit']);
    touch.lift();
    await settle();
    expect([offset(), strip('header'), calls]).toEqual([0, 'header idle', []]);

    touch.start(0, 5);
    touch.moveTo(0, 300);
    expect([offset(), strip('header')]).toEqual([160, 'header pullOverLimit']);
    touch.lift();
    await settle();
    expect([offset(), calls]).toEqual([160, ['header']]);

    view.update({ ...header, headerRefreshing: true });
    await settle();
    // The list springs back from 160 to the limit of 80 while it refreshes, and `takes` refuses a
    // new drag until that is over.
    expect([offset(), strip('header'), touch.start(0, 50)]).toEqual([80, 'header refreshing', false]);
    view.update(header);
    await settle();
    expect([offset(), strip('header'), touch.start(0, 50)]).toEqual([0, 'header finish', true]);
  });

  test('a refresh that runs at the start is shown, whichever edges can be pulled', async () => {
    const both = { ...header, ...footer };
    const view = draw({ ...both, headerRefreshing: true });
    await settle();
    expect([offset(), strip('header')]).toEqual([80, 'header refreshing']);
    view.update({ ...both, footerRefreshing: true });
    await settle();
    // The header's end doesn't send the list back to 0, because the footer now holds it on the
    // other side.
    expect([offset(), strip('header'), strip('footer')]).toEqual([-80, 'header finish', 'footer refreshing']);
  });

  test('a drag into the content scrolls the list, and then the list scrolls by itself again', () => {
    draw(header);
    const touch = finger(content());
    touch.start(0, -5);
    touch.moveTo(0, -40);
    touch.lift();
    const [byHand, thrown] = scrolls;
    // The finger moved 40 points, which the older release multiplies by 1.5. The throw starts
    // again from where the drag began, so both releases reach 40 * 1.5 + 4 = 64.
    expect(byHand).toEqual({ y: name === 'older' ? 60 : 40, animated: false });
    expect(thrown.animated).toBe(true);
    // 1.5 times the finger's distance, and 100 times its speed of 0.04 points a millisecond.
    expect(thrown.y).toBeCloseTo(64);
    expect(list.scrollEnabled).toBe(true);
  });

  test('a drag that began below the top goes on from there, and ends with the content', () => {
    draw({ ...header, threshold: 50 });
    scrolled(30);
    const touch = finger(content());
    touch.start(0, -5);
    touch.moveTo(0, -20);
    touch.moveTo(0, -2000);
    // Distances count from the 30 where the drag began: 20 more points give 30 + 30 = 60 or 30 +
    // 20 = 50. The long move is cut off at 600.
    expect(scrolls.map(({ y }) => y)).toEqual([name === 'older' ? 60 : 50, 600]);
  });

  // An offset of 10 still counts as the top and 12 doesn't. At 592 the end is 1000 - 592 - 400 = 8
  // points away, near enough to count as reached.
  test.each([
    ['near the top', 10, header, false],
    ['near the top, which can not be pulled', 10, footer, true],
    ['within the content', 12, header, true],
    ['near the end', 592, footer, false],
  ])('the list scrolls by itself or not: %s', (_where, y, edges, enabled) => {
    draw(edges);
    scrolled(y);
    expect(list.scrollEnabled).toBe(enabled);
  });

  // The stray drag must leave the position 'fixed'. If it became 'content', the next pull would be
  // left to the list.
  test('a list that fits its view can be pulled, also after a stray drag', () => {
    draw(header, 200);
    const touch = finger(content());
    touch.start(0, -5);
    touch.moveTo(0, -100);
    touch.lift();
    expect([offset(), scrolls]).toEqual([0, []]);
    touch.start(0, 5);
    touch.moveTo(0, 100);
    expect(offset()).toBe(70);
  });

  test('a list scrolls by itself again when its edge can no longer be pulled', () => {
    const view = draw(header);
    // Without a header handler the top can't be pulled, so scrolling must be switched on although
    // the list hasn't moved.
    view.update({});
    expect(list.scrollEnabled).toBe(true);
  });
});
