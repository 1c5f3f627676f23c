/*
 * Tests the tabs in each release, then the pure helpers `paneAt` and `underlineOf` with tables of
 * numbers. No native layout happens here, so `measure` sends the layout events by hand, and until
 * it has run no press can change the active tab. Scroll ends and pane sizes are sent as events in
 * the same way.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { dimen } from '../foundation/theme';
import { later, releases, renderIn } from '../testing';
import { drawnStyles } from '../testingStyles';
import { paneAt } from './PaneList';
import { Tab } from './Tab';
import { Tabs, type TabsHandle, type TabsProps } from './Tabs';
import { underlineOf } from './tabBoxes';

const titles = ['一', '二', '三'];
/**
 * Whatever a test leaves out is 0, except the height of 44.
 */
const laidOut = (layout: object) => ({
  nativeEvent: { layout: { x: 0, y: 0, width: 0, height: 44, ...layout } },
});

/** Reports three tabs of these widths, side by side, with faces 16 narrower. */
function measure(widths = [60, 80, 70]) {
  // Each tab starts where the one before it ends. The default widths give x values of 0, 60 and
  // 140 and faces of 44, 64 and 54. Both events are needed, since a tab without a known x and face
  // has no box.
  let x = 0;
  screen.getAllByRole('tab').forEach((tab, index) => {
    const width = widths[index] ?? 0;
    fireEvent(tab, 'layout', laidOut({ x, width }));
    fireEvent(tab.children[0] as typeof tab, 'layout', laidOut({ width: width - 16 }));
    x += width;
  });
}

const activeTab = () => screen.getAllByRole('tab').findIndex(tab => tab.props.accessibilityState.selected);
const press = (index: number) => fireEvent.press(screen.getAllByRole('tab')[index]!);
const rest = (offset: { x: number }) => ({
  nativeEvent: { contentOffset: offset },
});

describe.each(releases)('Tabs of the %s release', (name, release) => {
  // With `content` the first and last tabs get a pane and the middle one stays empty. The `Text`
  // after the tabs is there to be left out.
  const draw = (props: TabsProps = {}, content = false) =>
    renderIn(
      release,
      <Tabs {...props}>
        {titles.map(title => (
          <Tab key={title} title={title} showBadge>
            {content && title !== '二' ? <Text>{`${title}的内容`}</Text> : null}
          </Tab>
        ))}
        <Text>不是标签</Text>
      </Tabs>,
    );

  beforeEach(() => {
    jest.useFakeTimers();
    jest.spyOn(console, 'debug').mockImplementation();
  });
  afterEach(() => {
    jest.restoreAllMocks();
    jest.useRealTimers();
  });

  test('a press activates the tab and is reported, and `setTabActive` only activates it', () => {
    const onPressTab = jest.fn();
    const ref = createRef<TabsHandle>();
    draw({ ref, onPressTab });
    expect(screen.queryByText('不是标签')).toBeNull();
    press(1);
    // The bar isn't measured yet, so the tab stays as it was, but `onPressTab` is called all the
    // same. That is why 1 is expected twice below.
    expect(activeTab()).toBe(0);
    measure();
    press(1);
    expect(activeTab()).toBe(1);
    expect(onPressTab.mock.calls).toEqual([[1], [1]]);
    act(() => ref.current?.setTabActive(2));
    expect(activeTab()).toBe(2);
    act(() => ref.current?.setTabActive(3));
    // Three tabs end at index 2, so a request for 3 is ignored.
    expect(activeTab()).toBe(2);
    expect(onPressTab).toHaveBeenCalledTimes(2);
    act(() => ref.current?.handlePressTabItem(0));
    expect(onPressTab).toHaveBeenLastCalledWith(0);
  });

  test('the underline slides to the active tab, and follows it when titles change', async () => {
    draw({ isScroll: true });
    measure();
    const underline = () => drawnStyles().find(({ height }) => height === 3);
    // The first face is 60 - 16 = 44 wide and centred in its tab: 0 + (60 - 44) / 2 = 8.
    expect(underline()).toMatchObject({ width: 44, transform: [{ translateX: 8 }] });
    press(2);
    await later(150);
    // The slide takes 300 ms, so at 150 the width is still on its way from 44 to 54.
    expect(underline()?.width).toBeGreaterThan(44);
    await later(200);
    expect(underline()).toMatchObject({ width: 54, transform: [{ translateX: 148 }] });
    // The number of boxes stays 3, so the underline keeps its key and slides to the new place
    // instead of being mounted again. The third tab now starts at 200, which gives 200 + (100 -
    // 84) / 2 = 208.
    measure([100, 100, 100]);
    await later(350);
    expect(underline()).toMatchObject({ width: 84, transform: [{ translateX: 208 }] });
  });

  test('in a list a press activates its tab, also when the list does not need to scroll', async () => {
    const ref = createRef<TabsHandle>();
    draw({ ref, scrollspy: true }, true);
    measure();
    const list = screen.UNSAFE_getByType(ScrollView);
    fireEvent(list, 'layout', laidOut({ height: 100 }));
    fireEvent(list, 'contentSizeChange', 375, 900);
    // The tabs and their faces listen for layouts too. The panes come after them in the tree,
    // hence the last three.
    const measured = screen.UNSAFE_getAllByType(View).filter(({ props }) => props.onLayout);
    measured
      .slice(-3)
      .forEach((pane, index) => void fireEvent(pane, 'layout', laidOut({ y: 300 * index, height: 300 })));
    // This activates the last tab without scrolling the list. The press that follows therefore
    // asks for offset 0, where the list already is, and its end must be reported without any
    // scroll event.
    act(() => ref.current?.setTabActive(2));
    press(0);
    await later(500);
    expect(activeTab()).toBe(0);
  });

  test('a scrolling bar draws badges, and other bars only do so in the newer release', () => {
    draw({ isScroll: true });
    const dots = () => drawnStyles().filter(({ top }) => top === -8).length;
    expect(dots()).toBe(3);
    screen.unmount();
    draw();
    // Outside a scrolling bar the badge comes from `Tab`, which draws it only if the release's
    // `badgeInTab` rule allows it.
    expect(dots()).toBe(name === 'newer' ? 3 : 0);
    expect(screen.queryAllByText('0')).toHaveLength(name === 'newer' ? 3 : 0);
  });

  test('the pane where the scrolling stops activates its tab, also at a rounded offset', () => {
    draw({}, true);
    measure();
    const pager = screen.UNSAFE_getByType(ScrollView);
    // The offset is 0.3 short of the third pane. Rounding down alone would give pane 1; the small
    // share that the pager adds first makes it 2.
    fireEvent(pager, 'momentumScrollEnd', rest({ x: 2 * dimen.width - 0.3 }));
    expect(activeTab()).toBe(2);
    // The tab in the middle has an empty pane of its own.
    fireEvent(pager, 'momentumScrollEnd', rest({ x: dimen.width }));
    expect(activeTab()).toBe(1);
  });
});

// At 350 the first pane gives 350 + 200 - 0 = 550, beyond its height of 400, while the second
// gives 350 + 150 - 400 = 100, within its 300. At 1250 the last gives 1250 + 250 - 700 = 800,
// beyond its 500, so no pane matches.
test.each([
  [350, 1],
  [-20, 0],
  [700, 2],
  [1250, -1],
])('offset %d lies in pane %d', (offset, pane) => {
  const panes = [400, 300, 500].map((height, at) => ({ top: [0, 400, 700][at]!, height }));
  expect(paneAt(offset, panes)).toBe(pane);
});

// The tab is 70 wide at 140. A custom width of 40 is centred at 140 + (70 - 40) / 2 = 155, and
// 'full' takes the tab's own width only in a strip.
test.each([
  ['withInner', false, { width: 54, offset: 148 }],
  ['full', false, { width: dimen.width / 3, offset: 140 }],
  ['full', true, { width: 70, offset: 140 }],
  ['custom', false, { width: 40, offset: 155 }],
] as const)('an underline "%s", strip: %s', (type, isScroll, expected) => {
  const rule = { isScroll, count: 3, customWidth: 40 };
  expect(underlineOf(type, { x: 140, w: 70, face: 54 }, rule)).toEqual(expected);
});
