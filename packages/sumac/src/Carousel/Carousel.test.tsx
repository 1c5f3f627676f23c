/*
 * Runs the same checks on the carousel of each release with fake timers, so that waits of seconds
 * pass at once. Pages turn either by the timer or through the handle, and the tests read the
 * outcome from `onChange` and from the widths of the indicators. After each turn the clock has to
 * move on, because a new page is only reported once its scroll has ended.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { FlatList, Platform, Text } from 'react-native';
import { later, releases, renderIn } from '../testing';
import { drawnStyles } from '../testingStyles';
import { Carousel, type CarouselHandle, type CarouselProps } from './Carousel';
import { CarouselItem } from './CarouselItem';

const pages = ['甲', '乙', '丙'].map(name => (
  <CarouselItem key={name}>
    <Text>{name}</Text>
  </CarouselItem>
));

describe.each(releases)('Carousel of the %s release', (name, release) => {
  const onChange = jest.fn();
  const carousel = createRef<CarouselHandle>();
  // The null after the pages must not count as a page or get an indicator.
  const element = (props: CarouselProps = {}) => (
    <Carousel ref={carousel} onChange={onChange} {...props}>
      {props.children ?? pages}
      {null}
    </Carousel>
  );
  // Indicators are known by their height of 3. The current bar is 24 wide and the others 12, so
  // the list shows which page is current.
  const bars = () => drawnStyles().flatMap(({ height, width }) => (height === 3 ? [width] : []));

  beforeEach(() => {
    jest.useFakeTimers();
    // On Android a timer reports the end of a scroll that the code started, so fake timers are enough.
    jest.replaceProperty(Platform, 'OS', 'android');
    // The mock is shared by the tests of a release, so its calls must be cleared.
    onChange.mockClear();
  });
  afterEach(() => {
    jest.restoreAllMocks();
    jest.useRealTimers();
  });

  test.each([true, false])('turns by itself and begins again, endless: %s', async loop => {
    renderIn(release, element({ loop, selectedIndex: 1 }));
    expect(bars()).toEqual([12, 24, 12]);
    // The wait is 3000 ms: nothing has happened at 2900, and at 3600 the turn has also had time to
    // end.
    await later(2900);
    expect(onChange).not.toHaveBeenCalled();
    await later(700);
    expect(onChange.mock.calls).toEqual([[2]]);
    expect(bars()).toEqual([12, 12, 24]);
    // From the last page, both settings of `loop` lead to page 0.
    await later(3600);
    expect(onChange).toHaveBeenLastCalledWith(0);
    screen.unmount();
    // A timer that outlived the component would add a third call.
    await later(10_000);
    expect(onChange).toHaveBeenCalledTimes(2);
  });

  test('keeps turning while its parent renders often', async () => {
    renderIn(release, element());
    for (let second = 0; second < 4; second += 1) {
      await later(1000);
      // A new array of children each second must not restart the wait of three seconds, or no turn
      // would ever come.
      screen.rerender(element({ children: [...pages] }));
    }
    expect(onChange).toHaveBeenCalledWith(1);
  });

  test('does nothing without pages, and shows the last page when the current one is removed', async () => {
    renderIn(release, element({ children: [] }));
    await later(4000);
    expect(onChange).not.toHaveBeenCalled();
    screen.rerender(element({ selectedIndex: 2 }));
    // `selectedIndex` counts only at the first render, which had no pages, so it takes the handle
    // to reach page 2.
    act(() => carousel.current?.change(2));
    await later(500);
    screen.rerender(element({ children: pages.slice(0, 2) }));
    // The stored index is still 2, but with two pages left it is cut to 1, so the second bar is
    // the wide one.
    expect(bars()).toEqual([12, 24]);
  });

  test('its handle turns past the last and the first page only when `loop` is set', async () => {
    renderIn(release, element({ autoPlay: false }));
    // From page 0 this asks for -1, which is refused without `loop`.
    act(() => carousel.current?.prev());
    await later(500);
    expect(onChange).not.toHaveBeenCalled();
    act(() => carousel.current?.change(2));
    await later(500);
    act(() => carousel.current?.next());
    await later(500);
    // The `next` from page 2 asked for 3 and was ignored, so there is one call.
    expect(onChange.mock.calls).toEqual([[2]]);
    screen.rerender(element({ autoPlay: false, loop: true }));
    act(() => carousel.current?.next());
    await later(500);
    expect(onChange).toHaveBeenLastCalledWith(0);
    act(() => carousel.current?.prev());
    await later(500);
    expect(onChange).toHaveBeenLastCalledWith(2);
  });

  test('keeps turning after a finger has stopped a turn', async () => {
    renderIn(release, element());
    const list = screen.UNSAFE_getByType(FlatList);
    // The turn starts at 3000 ms, so the finger comes down 100 ms into it.
    await later(3100);
    const held = { nativeEvent: { contentOffset: { x: 0, y: 0 } } };
    fireEvent(list, 'scrollBeginDrag', held);
    fireEvent(list, 'momentumScrollEnd', held);
    // The pages settle back on page 0. That is reported though it is no change of page, and it
    // must start a new wait, or the carousel would stand still from here on.
    expect(onChange.mock.calls).toEqual([[0]]);
    await later(3600);
    expect(onChange.mock.calls).toEqual([[0], [1]]);
  });

  test('a page with `onPress` is a button, any other is not', () => {
    const onPress = jest.fn();
    renderIn(
      release,
      element({
        children: [
          <CarouselItem key="offer" onPress={onPress}>
            <Text>促销</Text>
          </CarouselItem>,
          ...pages,
        ],
      }),
    );
    fireEvent.press(screen.getByRole('button', { name: '促销' }));
    // One call without arguments: the press event is not handed on.
    expect(onPress.mock.calls).toEqual([[]]);
  });

  test('draws the indicators that its props ask for', () => {
    renderIn(release, element({ indicatorsType: 'dots', indicatorsPosition: 'bottom-right' }));
    // Dots are 3 wide and 3 high, so the same filter finds them. The older release ignores both
    // props and still draws bars in the middle.
    expect(bars()).toEqual(name === 'newer' ? [3, 3, 3] : [24, 12, 12]);
    expect(drawnStyles().some(({ paddingRight }) => paddingRight === 24)).toBe(name === 'newer');
    const renderIndicators = (current: number) => <Text>{`${current + 1}/3`}</Text>;
    screen.rerender(element({ renderIndicators }));
    expect(screen.getByText('1/3')).toBeOnTheScreen();
    expect(bars()).toEqual([]);
    screen.rerender(element({ renderIndicators, showIndicators: false }));
    expect(screen.queryByText('1/3')).toBeNull();
  });
});
