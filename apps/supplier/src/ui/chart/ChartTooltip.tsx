/*
 * Lays a touch area over the canvas and shows the values of the category nearest to the finger.
 * The inner view answers a touch at once, and the outer one claims sideways moves; both lead to
 * `detect`, which finds the category, stores the touch and reports it. `Pointed` then draws the
 * stored touch with the same place functions as the series. A touch is stored with its option, so
 * it counts only as long as the axis and series records stay the same.
 */
import { theme } from '@zv/legacy-kit';
import { use, useEffect, useRef, useState } from 'react';
import { type GestureResponderEvent, PanResponder, StyleSheet, Text, View } from 'react-native';
import { HoldPages } from '../tabs/ScrollableTabView';
import { type AxesLayout, categoryPlace, linePoint } from './layout';
import type { ChartOption, Plot, SeriesOption, Value } from './options';

/** The category under the finger. */
export interface ChartTouch {
  index: number;
  xAxis: string;
  /**
   * Copies of the series, each with its value at this category. For a ring the value is undefined.
   */
  series: (SeriesOption & { value: Value })[];
}

interface Props {
  layout: AxesLayout;
  plot: Plot;
  /** The canvas width. The box stays inside it. */
  width: number;
  option: ChartOption;
  /** Bars first, as they are drawn. */
  series: SeriesOption[];
  onPress: (touch: ChartTouch) => void;
}

/** The last position of a range already has the next piece's colour. */
const pieceColour = (option: ChartOption, at: number) =>
  option.visualMap?.pieces?.find(({ range: [from, to] }) => from <= at && at < to)?.color;

/**
 * Compares the records and not the option itself, so the box stays open when a parent renders
 * again with a new option around the same records.
 */
const hasSameRecords = (one: ChartOption, other: ChartOption) =>
  one.xAxis === other.xAxis && one.yAxis === other.yAxis && one.series === other.series;

/** Follows the finger over the plot and stays when the finger is lifted. New data closes it. */
export function ChartTooltip(props: Props) {
  const { layout, plot, option, series, onPress } = props;
  const [shown, setShown] = useState<{ option: ChartOption; touch: ChartTouch }>();
  // Moves come faster than renders, so the last touch is kept outside the state.
  const last = useRef<typeof shown>(undefined);
  const isCurrent = (one: typeof shown) => one !== undefined && hasSameRecords(one.option, option);

  function detect({ nativeEvent }: GestureResponderEvent) {
    const { perSpace, boundaryGap, category } = layout;
    const count = category.data.length;
    if (count === 0) return;
    // With x1 = 40, a gap of 25 and a step of 50, a touch at 170 gives (170 - 40 - 25) / 50 = 2.1,
    // so category 2. A step of 0 would divide by zero and counts as category 0.
    const nearest = perSpace > 0 ? Math.round((nativeEvent.locationX - plot.x1 - boundaryGap) / perSpace) : 0;
    // Touches in the padding beside the plot fall to the first or last category.
    const index = Math.min(Math.max(nearest, 0), count - 1);
    // Moves within one category end here, so `onPress` is called when the category changes and not
    // for each move. After new data the same index is reported again.
    if (isCurrent(last.current) && last.current?.touch.index === index) return;

    // With pieces from 0 to 3 and 3 to 6, index 3 takes the second colour. Index 6 is in neither,
    // so each series keeps its own colour there.
    const colour = pieceColour(option, index);
    const touch: ChartTouch = {
      index,
      xAxis: category.data[index]!,
      series: series.map(one => ({
        ...one,
        value: one.type === 'pie' ? undefined : one.data[index],
        ...(colour && { color: colour }),
      })),
    };
    // Set before the state, so that a move arriving ahead of the next render is already compared
    // with this touch.
    last.current = { option, touch };
    setShown(last.current);
    onPress(touch);
  }

  // On iOS a pager around the chart would turn its page while the finger moves over the plot.
  const holdPages = use(HoldPages);
  const letGo = () => holdPages(false);
  // Runs when the chart goes away. If that happens under the finger, no touch end may arrive, and
  // the pager would stay held.
  useEffect(() => letGo, [holdPages]);

  return (
    <View
      {...useSideways(detect)}
      onTouchStart={() => holdPages(true)}
      onTouchEnd={letGo}
      onTouchCancel={letGo}
      style={StyleSheet.absoluteFill}
    >
      <View
        testID="chart-touch"
        style={StyleSheet.absoluteFill}
        onStartShouldSetResponder={() => true}
        onResponderGrant={detect}
        onResponderMove={detect}
      >
        {shown && isCurrent(shown) ? <Pointed {...props} touch={shown.touch} /> : null}
      </View>
    </View>
  );
}

/** Sideways moves go to the chart, also inside a pager. Moves up and down scroll the page. */
function useSideways(follow: (event: GestureResponderEvent) => void) {
  // The responder is created once and would keep calling the first `follow`, with the layout of
  // that render. The ref leads it to the newest one.
  const latest = useRef(follow);
  latest.current = follow;
  const [{ panHandlers }] = useState(() =>
    PanResponder.create({
      // A move of 5 sideways and 2 down is claimed; 5 sideways and 8 down is not. Up to 3 sideways
      // is never enough.
      onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dx) > Math.max(3, Math.abs(dy)),
      onPanResponderMove: event => latest.current(event),
      // Once claimed, the gesture is not handed over to a surrounding view that asks for it.
      onPanResponderTerminationRequest: () => false,
    }),
  );
  return panHandlers;
}

/** A guide line, dots on the series, and a box of values on the side with more room. */
function Pointed({ touch, layout, plot, option, width }: Props & { touch: ChartTouch }) {
  const { index, xAxis, series } = touch;
  const place = categoryPlace(layout, plot, index);
  // Of five categories, 0 to 2 have the box on their right, 3 and 4 on their left.
  const isRight = index < layout.category.data.length / 2;
  const format = option.tooltip?.formatter;
  const row = { top: plot.y1, height: plot.y2 - plot.y1 };
  // The limits keep the box on the canvas. At width 300, place 100 gives left 105 and at most 195
  // of width; place 220 gives right 85 and at most 215.
  const side = isRight
    ? { left: place + 5, maxWidth: width - place - 5 }
    : { right: width - place + 5, maxWidth: place - 5 };
  // A turned square in the box's colour, pushed towards the box so that one corner points at the
  // category.
  const pointer = <View style={[styles.pointer, isRight ? styles.pointsLeft : styles.pointsRight]} />;
  return (
    <View style={StyleSheet.absoluteFill} pointerEvents="none">
      {series.some(({ type }) => type === 'bar') ? null : (
        <View style={[styles.guide, row, { left: place - 1 }]} />
      )}
      {series.map((one, at) => {
        // Only lines get a dot, and only where they have a point. Taking off 3 centres the dot,
        // which is 6 wide.
        const point = one.type === 'line' && linePoint(layout, plot, one.value, index, one.axisIndex);
        if (!point) return null;
        const backgroundColor = one.color ?? theme.$global_base;
        return (
          <View key={at} style={[styles.dot, { left: point.x - 3, top: point.y - 3, backgroundColor }]} />
        );
      })}
      <View style={[styles.row, row, side]}>
        {isRight ? pointer : null}
        <View style={styles.box}>
          <Text style={styles.title}>{xAxis}</Text>
          {series.map(({ name, value }, at) => (
            <Text key={at} style={styles.line}>
              {`${name ? `${name}: ` : ''}${(format ? format(value) : value) ?? ''}`}
            </Text>
          ))}
        </View>
        {isRight ? null : pointer}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  guide: { position: 'absolute', width: 2, backgroundColor: theme.$fill_body },
  dot: { position: 'absolute', width: 6, height: 6, borderRadius: 3 },
  row: { position: 'absolute', flexDirection: 'row', alignItems: 'center' },
  box: {
    flexShrink: 1,
    backgroundColor: theme.$fill_base,
    borderRadius: theme.$radius_sm,
    padding: 10,
    shadowColor: '#000000',
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.1,
    shadowRadius: 8,
    elevation: 2,
  },
  pointer: { width: 10, height: 10, backgroundColor: theme.$fill_base },
  pointsLeft: { transform: [{ rotate: '45deg' }, { translateX: 5 }, { translateY: -3 }] },
  pointsRight: { transform: [{ rotate: '-45deg' }, { translateX: -5 }, { translateY: -3 }] },
  title: {
    fontWeight: 'bold',
    fontSize: theme.$font_size_base,
    color: theme.$color_text_base,
    marginBottom: 5,
  },
  line: { fontSize: theme.$font_size_sm, color: theme.$color_text_base, marginBottom: 2 },
});
