/*
 * Shows pages in a `ViewPager` and turns them by a timer, through a handle or by finger. All turns
 * end in `onPageSelected`, which stores a new `rest` record; that moves the indicators and starts
 * the next wait. The timer and the handle never set the current page themselves, they only ask the
 * pager. A finger on the pages cancels the wait, and lifting it begins a full new one.
 */
import {
  Children,
  cloneElement,
  isValidElement,
  type ReactElement,
  type ReactNode,
  type Ref,
  useEffect,
  useImperativeHandle,
  useMemo,
  useRef,
  useState,
} from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useRelease } from '../foundation/release';
import { type StyleOverrides, useStyleNew, useThemeNew } from '../foundation/styles';
import { ViewPager, type ViewPagerHandle } from '../ViewPager/ViewPager';
import type { CarouselItemProps } from './CarouselItem';
import { carouselLooks, indicatorPlaces } from './styles';

export interface CarouselHandle {
  prev(): void;
  next(): void;
  /**
   * Takes 0 to the last index, and with `loop` also one step beyond either end. Any other index is
   * ignored without an error.
   */
  change(index: number): void;
}

export interface CarouselProps {
  ref?: Ref<CarouselHandle>;
  children?: ReactNode;
  autoPlay?: boolean;
  autoplayTimeout?: number;
  showIndicators?: boolean;
  /** Bars, or dots for any other value. Only the newer release uses this and `indicatorsPosition`. */
  indicatorsType?: 'line' | (string & {});
  indicatorsPosition?: 'bottom' | 'bottom-left' | 'bottom-right';
  renderIndicators?: (current: number) => ReactNode;
  /**
   * Read at the first render only; later changes don't turn the pages.
   */
  selectedIndex?: number;
  loop?: boolean;
  width?: number;
  height?: number;
  onChange?: (index: number) => void;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
}

/** Pages that turn by themselves, with indicators that mark the current one. */
export function Carousel(props: CarouselProps) {
  const {
    ref,
    children,
    autoPlay = true,
    autoplayTimeout = 3000,
    showIndicators = true,
    indicatorsType = 'line',
    indicatorsPosition = 'bottom',
    renderIndicators,
    selectedIndex = 0,
    loop = false,
    width,
    height = 180,
    onChange,
    style,
    styles: overrides,
  } = props;
  const marks = carouselLooks[useRelease().name];
  const styles = useStyleNew(marks.styles, overrides);
  const { carousel_indicator_gutter } = useThemeNew();
  const pager = useRef<ViewPagerHandle>(null);
  // `toArray` drops null and booleans, and the filter also drops bare text and numbers, which
  // `cloneElement` could not take.
  const pages = useMemo(
    () =>
      Children.toArray(children).filter((page): page is ReactElement<CarouselItemProps> =>
        isValidElement(page),
      ),
    [children],
  );
  const count = pages.length;
  const [rest, setRest] = useState({ index: selectedIndex });
  // Pages may be removed while a later one is current: index 2 with two pages left gives 1, and
  // with none it gives 0.
  const current = Math.min(rest.index, Math.max(count - 1, 0));
  /** True from the start of an automatic turn until the pages stop. */
  const turning = useRef(false);
  /** While a finger is on the pages, they don't turn by themselves. */
  const [isHeld, setHeld] = useState(false);

  function change(index: number) {
    const reach = loop ? 1 : 0;
    if (count > 0 && index >= -reach && index < count + reach) pager.current?.setPage(index);
  }

  // The timer calls through this ref and so gets the `change` of the latest render. As a
  // dependency of the effect, `change` would restart the wait on each render.
  const latestChange = useRef(change);
  latestChange.current = change;

  // Without a dependency list the handle is made anew after each render, so `prev` and `next`
  // start from the page now shown.
  useImperativeHandle(ref, () => ({
    prev: () => change(current - 1),
    next: () => change(current + 1),
    change,
  }));

  // `rest` is a dependency although the effect doesn't read it: a new record with the same index
  // must start a new wait too.
  useEffect(() => {
    if (!autoPlay || count === 0 || isHeld) return;
    // On the last of three pages this is 3 with `loop`, one step past the end, and otherwise 0.
    const next = loop || current + 1 < count ? current + 1 : 0;
    const timer = setTimeout(() => {
      // A lone page has no turn that a finger could stop.
      turning.current = count > 1;
      latestChange.current(next);
    }, autoplayTimeout);
    return () => clearTimeout(timer);
  }, [autoPlay, autoplayTimeout, rest, current, count, loop, isHeld]);

  const { item, active } = marks[indicatorsType === 'line' ? 'line' : 'dots'];
  // 'bottom' has no entry, so the row keeps its centred default. The older styles lack the named
  // places, which leaves it centred as well.
  const place = indicatorPlaces[indicatorsPosition];
  // Touches pass through the indicators to the page below, and the last one has no gap after it.
  const indicators = () => (
    <View pointerEvents="none" style={[styles.indicatorWrapper, place && styles[place]]}>
      {pages.map((_page, index) => (
        <View
          key={index}
          style={[
            styles[item],
            index === current && styles[active],
            index < count - 1 && { marginRight: carousel_indicator_gutter },
          ]}
        />
      ))}
    </View>
  );

  return (
    <View
      style={[styles.wrapper, style]}
      onTouchStart={() => setHeld(true)}
      onTouchEnd={() => setHeld(false)}
      onTouchCancel={() => setHeld(false)}
    >
      <ViewPager
        ref={pager}
        infinity={loop}
        height={height}
        initialPage={current}
        onPageSelected={index => {
          // A new record restarts the timer. The same page only needs that after a finger has stopped a turn.
          const heldBack = turning.current;
          // Cleared at each stop, so that a later stop on the same page isn't taken for an
          // interrupted turn.
          turning.current = false;
          onChange?.(index);
          // Returning the old record leaves the state as it is, and a wait that is running goes
          // on.
          setRest(last => (index === last.index && !heldBack ? last : { index }));
        }}
      >
        {pages.map((page, index) => cloneElement(page, { key: index, width, height }))}
      </ViewPager>
      {showIndicators ? (renderIndicators ?? indicators)(current) : null}
    </View>
  );
}
