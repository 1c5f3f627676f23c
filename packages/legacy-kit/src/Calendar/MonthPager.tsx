/*
 * Draws the shown month and its two neighbours on a row that is moved sideways by one animated
 * `position`, counted in months. A drag moves `position` directly; on release, `turn` either asks
 * the parent for another month or slides back. When the parent passes the new `month`, the layout
 * effect slides the row to it, so arrows and swipes share one path.
 */
import { type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { Animated, Easing, PanResponder, View } from 'react-native';
import { DEVICE_WIDTH } from '../theme';
import { addMonths, type Month, monthsBetween } from './days';

interface MonthPagerProps {
  month: Month;
  height: number;
  earliest?: Month;
  latest?: Month;
  onMonthChange: (month: Month) => void;
  children: (month: Month) => ReactNode;
}

/** Months side by side that slide with the finger, one at a time. */
export function MonthPager({ month, height, earliest, latest, onMonthChange, children }: MonthPagerProps) {
  // The window's width serves until `onLayout` has measured the real one.
  const [width, setWidth] = useState(DEVICE_WIDTH);
  // Positions are counted from the first month shown, so that no month moves when another is added.
  const [origin] = useState(month);
  const place = monthsBetween(origin, month);
  const [position] = useState(() => new Animated.Value(place));
  const shownPlace = useRef(place);

  const slide = (duration = 220) =>
    Animated.timing(position, {
      toValue: place,
      duration,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: true,
    }).start();
  // A step of one month slides from wherever the finger left the row. A longer jump, such as a
  // year, takes no time, since the months in between aren't drawn. The first run finds a distance
  // of 0 and does nothing.
  useLayoutEffect(() => {
    const distance = Math.abs(place - shownPlace.current);
    shownPlace.current = place;
    // After a native animation, `setValue` would move the drawn days but not the places where they take taps.
    if (distance > 0) slide(distance === 1 ? undefined : 0);
  }, [place]);

  const turn = (step: number) => {
    const next = addMonths(month, step);
    // No new month comes from a refused step, so the effect wouldn't run and the row has to be
    // sent back from here.
    if (step === 0 || (earliest && next < earliest) || (latest && next > latest)) slide();
    else onMonthChange(next);
  };
  // The pan responder is created once and would keep the values of the first render; its handlers
  // read the current ones through this ref.
  const latestTurn = useRef({ turn, place, width });
  latestTurn.current = { turn, place, width };
  const [pan] = useState(() =>
    PanResponder.create({
      // Takes over clearly sideways moves, so that a vertical scroll around the calendar keeps
      // working. A move of 12 across and 9 down is refused, as 12 is less than 13.5.
      onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dx) > 8 && Math.abs(dx) > Math.abs(dy) * 1.5,
      onPanResponderTerminationRequest: () => false,
      onPanResponderMove: (_, { dx }) => {
        const { place, width } = latestTurn.current;
        position.setValue(place - dx / width);
      },
      onPanResponderRelease: (_, { dx, vx }) => {
        const { turn, width } = latestTurn.current;
        // With a width of 400, a drag of -120 passes the quarter of 100 and turns by +1, to the
        // next month. A short but fast flick turns as well.
        const far = Math.abs(dx) > width / 4 || Math.abs(vx) > 0.4;
        turn(far ? -Math.sign(dx) : 0);
      },
      // A gesture that is taken away counts as no step, or the row would stay between two months.
      onPanResponderTerminate: () => latestTurn.current.turn(0),
    }),
  );

  // The two points only set the slope: interpolation goes on past them, so position -13 gives 13
  // widths to the right.
  const translateX = position.interpolate({ inputRange: [0, 1], outputRange: [0, -width] });
  return (
    <View
      {...pan.panHandlers}
      style={{ height, overflow: 'hidden' }}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      <Animated.View style={{ flex: 1, transform: [{ translateX }] }}>
        {[place - 1, place, place + 1].map(at => {
          // The key is the place, so two of the three pages stay mounted after a step of one. The
          // neighbours are hidden from screen readers.
          const shown = at === place;
          return (
            <View
              key={at}
              style={{ position: 'absolute', left: at * width, width }}
              accessibilityElementsHidden={!shown}
              importantForAccessibility={shown ? 'auto' : 'no-hide-descendants'}
            >
              {children(addMonths(origin, at))}
            </View>
          );
        })}
      </Animated.View>
    </View>
  );
}
