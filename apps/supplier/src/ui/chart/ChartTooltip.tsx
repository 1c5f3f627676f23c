import { theme } from '@zv/legacy-kit';
import { useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, Text, View } from 'react-native';
import { type AxesLayout, categoryPlace, linePoints } from './layout';
import type { ChartOption, Plot, SeriesOption, Value } from './options';

export type TouchedSeries = SeriesOption & { value: Value };

export interface TouchEvent {
  index: number;
  xAxis: string;
  series: TouchedSeries[];
}

interface Props {
  layout: AxesLayout;
  plot: Plot;
  option: ChartOption;
  /** Bars first, as they are drawn. */
  series: SeriesOption[];
  width: number;
  height: number;
  onPress: (event: TouchEvent) => void;
}

/** The last position of a range belongs to the next piece. */
const pieceColour = (option: ChartOption, at: number) =>
  option.visualMap?.pieces?.find(({ range: [from, to] }) => from <= at && at < to)?.color;

/** Follows the finger over the plot with a guide, dots on the lines and a box of values. It stays when the finger lifts. */
export function ChartTooltip({ layout, plot, option, series, width, height, onPress }: Props) {
  const records = useRef(option);
  const [touched, setTouched] = useState<TouchEvent>();
  const last = useRef<number | undefined>(undefined);

  const { current: before } = records;
  if (before.xAxis !== option.xAxis || before.yAxis !== option.yAxis || before.series !== option.series) {
    last.current = undefined;
    if (touched) setTouched(undefined);
  }
  records.current = option;

  function detect({ nativeEvent }: GestureResponderEvent) {
    const { perSpace, boundaryGap, category } = layout;
    const count = category.data.length;
    if (count === 0) return;
    const nearest = perSpace > 0 ? Math.round((nativeEvent.locationX - plot.x1 - boundaryGap) / perSpace) : 0;
    const index = Math.min(Math.max(nearest, 0), count - 1);
    if (index === last.current) return;
    last.current = index;
    const colour = pieceColour(option, index);
    const event: TouchEvent = {
      index,
      xAxis: category.data[index]!,
      series: series.map(one => ({
        ...one,
        value: one.type === 'pie' ? undefined : one.data[index],
        ...(colour && { color: colour }),
      })),
    };
    setTouched(event);
    onPress(event);
  }

  return (
    <View
      testID="chart-touch"
      style={[styles.layer, { width, height }]}
      onStartShouldSetResponder={() => true}
      onMoveShouldSetResponder={() => true}
      onResponderGrant={detect}
      onResponderMove={detect}
    >
      {touched ? (
        <Pointed touched={touched} layout={layout} plot={plot} option={option} width={width} />
      ) : null}
    </View>
  );
}

type PointedProps = Pick<Props, 'layout' | 'plot' | 'option' | 'width'> & { touched: TouchEvent };

function Pointed({ touched, layout, plot, option, width }: PointedProps) {
  const { index, xAxis, series } = touched;
  const place = categoryPlace(layout, plot, index);
  const isRight = index < layout.category.data.length / 2;
  const format = option.tooltip?.formatter;
  const row = { top: plot.y1, height: plot.y2 - plot.y1 };
  const pointer = <View style={[styles.pointer, isRight ? styles.pointsLeft : styles.pointsRight]} />;
  return (
    <View style={StyleSheet.absoluteFill} pointerEvents="none">
      {series.some(({ type }) => type === 'bar') ? null : (
        <View style={[styles.guide, row, { left: place - 1 }]} />
      )}
      {series.map((one, at) => {
        const point =
          one.type === 'line' ? linePoints(layout, plot, one.data, one.axisIndex)[index] : undefined;
        if (!point) return null;
        return (
          <View
            key={at}
            style={[styles.dot, { left: point.x - 3, top: point.y - 3, backgroundColor: one.color }]}
          />
        );
      })}
      <View style={[styles.row, row, isRight ? { left: place + 5 } : { right: width - place + 5 }]}>
        {isRight ? pointer : null}
        <View style={styles.box}>
          <Text style={styles.title}>{xAxis}</Text>
          {series.map(({ name = '', value }, at) => (
            <Text key={at} style={styles.line}>{`${name}: ${(format ? format(value) : value) ?? ''}`}</Text>
          ))}
        </View>
        {isRight ? null : pointer}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', left: 0, top: 0 },
  guide: { position: 'absolute', width: 2, backgroundColor: theme.$fill_body },
  dot: { position: 'absolute', width: 6, height: 6, borderRadius: 3 },
  row: { position: 'absolute', flexDirection: 'row', alignItems: 'center' },
  box: {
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
