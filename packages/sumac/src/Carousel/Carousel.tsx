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
import { type StyleOverrides, useStyleNew, useThemeNew } from '../foundation/styles';
import { ViewPager, type ViewPagerHandle } from '../ViewPager/ViewPager';
import type { CarouselItemProps } from './CarouselItem';
import { carouselStyles } from './styles';

export interface CarouselHandle {
  prev(): void;
  next(): void;
  change(index: number): void;
}

export interface CarouselProps {
  ref?: Ref<CarouselHandle>;
  children?: ReactNode;
  autoPlay?: boolean;
  autoplayTimeout?: number;
  showIndicators?: boolean;
  renderIndicators?: (current: number) => ReactNode;
  selectedIndex?: number;
  loop?: boolean;
  width?: number;
  height?: number;
  onChange?: (index: number) => void;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
}

/** Pages that turn by themselves, with marks for where one is. */
export function Carousel(props: CarouselProps) {
  const {
    ref,
    children,
    autoPlay = true,
    autoplayTimeout = 3000,
    showIndicators = true,
    renderIndicators,
    selectedIndex = 0,
    loop = false,
    width,
    height = 180,
    onChange,
    style,
    styles,
  } = props;
  const look = useStyleNew(carouselStyles, styles);
  const { carousel_indicator_gutter } = useThemeNew();
  const pager = useRef<ViewPagerHandle>(null);
  const pages = useMemo(
    () =>
      Children.toArray(children).filter((page): page is ReactElement<CarouselItemProps> =>
        isValidElement(page),
      ),
    [children],
  );
  const [held, setHeld] = useState(selectedIndex);
  const current = Math.min(held, Math.max(pages.length - 1, 0));

  function change(index: number) {
    const reach = loop ? 1 : 0;
    if (pages.length > 0 && index >= -reach && index < pages.length + reach) pager.current?.setPage(index);
  }
  const latestChange = useRef(change);
  latestChange.current = change;

  useImperativeHandle(ref, () => ({
    prev: () => change(current - 1),
    next: () => change(current + 1),
    change,
  }));

  useEffect(() => {
    if (!autoPlay || pages.length === 0) return;
    const next = loop || current + 1 < pages.length ? current + 1 : 0;
    const timer = setTimeout(() => latestChange.current(next), autoplayTimeout);
    return () => clearTimeout(timer);
  }, [autoPlay, autoplayTimeout, current, pages, loop]);

  const marks = pages.map((_page, index) => (
    <View
      key={index}
      style={[
        look.indicatorItem,
        index === current && look.indicatorItemActive,
        index < pages.length - 1 && { marginRight: carousel_indicator_gutter },
      ]}
    />
  ));

  return (
    <View style={[look.wrapper, style]}>
      <ViewPager
        ref={pager}
        infinity={loop}
        height={height}
        initialPage={current}
        onPageSelected={index => {
          onChange?.(index);
          setHeld(index);
        }}
      >
        {pages.map((page, index) => cloneElement(page, { key: index, width, height }))}
      </ViewPager>
      {showIndicators
        ? (renderIndicators?.(current) ?? <View style={look.indicatorWrapper}>{marks}</View>)
        : null}
    </View>
  );
}
