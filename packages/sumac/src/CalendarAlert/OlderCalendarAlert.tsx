/*
 * Wraps its children in a trigger and slides up a sheet with a pager of months over a mask. Unlike
 * a controlled popup it owns its visibility, through `useSlideAnimate`, and just reports the
 * changes. A tap in any month goes to `choose`, which stores the value for all pages, reports a
 * complete choice and may close the sheet. The pager leads the paging: arrows ask it to move, and
 * `page` follows what it reports.
 */
import { homeBarHeight } from '@zv/phone';
import { type ReactNode, useMemo, useRef, useState } from 'react';
import { Animated, Pressable, type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { CalendarDateView, type CalendarDateViewProps } from '../CalendarDateView/CalendarDateView';
import { monthsBetween, monthTitle } from '../calendar/month';
import { useSlideAnimate, useWindowDimensions } from '../foundation/hooks';
import type { OldTokens } from '../foundation/oldTheme';
import { type StyleOverrides, useStyle } from '../foundation/styles';
import { GlyphIcon } from '../GlyphIcon/GlyphIcon';
import { Mask } from '../Mask/Mask';
import { ViewPager, type ViewPagerHandle } from '../ViewPager/ViewPager';

type GridProps = Pick<
  CalendarDateViewProps,
  'type' | 'firstDayOfWeek' | 'minDate' | 'maxDate' | 'renderDate' | 'header' | 'headerStyle' | 'headerStyles'
>;

export interface OlderCalendarAlertProps extends GridProps {
  /** A touch on these elements opens the sheet. */
  children?: ReactNode;
  wrapperStyle?: StyleProp<ViewStyle>;
  /** The first selection. Later changes are ignored. */
  defaultValue?: Date | Date[];
  leftArrow?: ReactNode;
  rightArrow?: ReactNode;
  dateViewStyle?: ViewStyle;
  dateViewStyles?: StyleOverrides;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
  /** Called when the choice is complete: with a day, or with both ends of a range. */
  onChange?: (value: Date | Date[]) => void;
  /** Called when the sheet has slid in or out. */
  onVisibleChange?: (visible: boolean) => void;
  /** Each completed choice closes the sheet. */
  autoClose?: boolean;
}

/** A week header and six rows of days. */
const monthHeight = 338;

/**
 * The home bar's height is added here and taken off again as bottom padding, so the room for the
 * content is 393.3 on every phone.
 */
const sheetStyles = (tokens: OldTokens) =>
  ({
    wrapper: {
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: 0,
      height: 393.3 + homeBarHeight,
      backgroundColor: tokens.$page_bg_color,
    },
    wrapperHeader: { position: 'relative', alignItems: 'center', paddingTop: 16, paddingBottom: 20 },
    wrapperHeaderLabel: { fontSize: tokens.$font_size, fontWeight: 'bold', color: tokens.$text_color },
    leftArrowWrapper: { position: 'absolute', left: 12, top: 11 },
    rightArrowWrapper: { position: 'absolute', right: 12, top: 11 },
  }) as const;

/** A trigger that slides up a sheet of months, in which a day or a range is chosen. */
export function OlderCalendarAlert(props: OlderCalendarAlertProps) {
  const { minDate, maxDate, dateViewStyle, leftArrow, rightArrow } = props;
  const styles = useStyle(sheetStyles, props.styles);
  const { width } = useWindowDimensions();
  const { slideValue, visible, setVisible } = useSlideAnimate();
  const [value, setValue] = useState(props.defaultValue);
  const [page, setPage] = useState(0);
  const pager = useRef<ViewPagerHandle>(null);
  // New Date objects at each render would rebuild this list and redraw the months, since the grids
  // compare their properties by identity.
  const months = useMemo(() => monthsBetween(minDate, maxDate), [minDate, maxDate]);
  // Memoised because a new style object would make each month draw again. `width` comes last, so a
  // page is always as wide as the window, whatever `dateViewStyle` says.
  const gridStyle = useMemo(() => ({ ...dateViewStyle, width }), [dateViewStyle, width]);
  // New bounds can leave fewer months than the page last reported: page 4 of what are now three
  // months becomes 2.
  const shown = Math.min(page, months.length - 1);

  // Created once, so that unchanged months aren't drawn again.
  const [{ hide, choose }] = useState(() => {
    // These are the values of the first render. That keeps `choose` the same function for the life
    // of the component, as the memoised months need.
    const { onChange, onVisibleChange, autoClose = false } = props;
    const close = () => setVisible(false, onVisibleChange);
    return {
      hide: close,
      choose(next: Date | Date[]) {
        // Stored before the check below, so the first end of a range is already marked while its
        // owner hears nothing.
        setValue(next);
        // A range tapped on the 20th gives a list of one and stops here. A tap on the 12th then
        // gives both dates in order, which is reported. A single day is no list and passes at
        // once.
        if (Array.isArray(next) && next.length === 1) return;
        onChange?.(next);
        if (autoClose) close();
      },
    };
  });

  const show = () => setVisible(true, props.onVisibleChange);

  // Moves the pager and leaves `page` alone. The title and the arrows change when the pager
  // reports the new page.
  const arrow = (side: 'left' | 'right', step: 1 | -1, own: ReactNode) => (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={step < 0 ? '上个月' : '下个月'}
      hitSlop={12}
      style={styles[`${side}ArrowWrapper`]}
      onPress={() => pager.current?.setPage(shown + step)}
    >
      {own ?? <GlyphIcon icon={`icon_${side}_outlined`} size={24} />}
    </Pressable>
  );
  // At 0 the sheet is pushed down by its full height, out of view, and at 1 it is in place; a
  // height of 400 gives 200 halfway. The height is read from the resolved styles, so an override
  // moves along, but it must be a number.
  const translateY = slideValue.current.interpolate({
    inputRange: [0, 1],
    outputRange: [styles.wrapper.height, 0],
  });
  // The trigger opens on the touch itself. By the time the press of the same tap arrives,
  // `visible` is set and the press does nothing. The month keys join year and month index, such as
  // 20240 for January 2024.
  return (
    <>
      <Pressable
        accessibilityRole="button"
        style={props.wrapperStyle}
        onTouchStart={show}
        // The keyboard and screen readers send a press without a touch.
        onPress={() => visible || show()}
      >
        {props.children}
      </Pressable>
      <Mask isOpen={visible} onBeforeClose={hide} style={props.style}>
        <Animated.View
          style={[styles.wrapper, { transform: [{ translateY }], paddingBottom: homeBarHeight }]}
        >
          <View style={styles.wrapperHeader}>
            {shown > 0 ? arrow('left', -1, leftArrow) : null}
            <Text style={styles.wrapperHeaderLabel}>{monthTitle(months[shown])}</Text>
            {shown < months.length - 1 ? arrow('right', 1, rightArrow) : null}
          </View>
          <ViewPager ref={pager} height={monthHeight} initialPage={shown} onPageSelected={setPage}>
            {months.map(month => (
              <CalendarDateView
                key={`${month.getFullYear()}${month.getMonth()}`}
                value={value}
                type={props.type}
                month={month}
                minDate={minDate}
                maxDate={maxDate}
                firstDayOfWeek={props.firstDayOfWeek}
                renderDate={props.renderDate}
                header={props.header}
                headerStyle={props.headerStyle}
                headerStyles={props.headerStyles}
                style={gridStyle}
                styles={props.dateViewStyles}
                onChange={choose}
              />
            ))}
          </ViewPager>
        </Animated.View>
      </Mask>
    </>
  );
}
