/*
 * Turns an option record into an SVG canvas with a legend and, for categories along x, a touch
 * layer on top. Size and padding give the plot rectangle, and from it comes one axis layout that
 * the drawing and the tooltip share, so a touch finds the places that were drawn. Rings and
 * tooltip both report through `press`, which records the choice and then tells the parent. If
 * `layoutAxes` gives no layout, axes, lines, bars and tooltip are left out.
 */
import { memo, useId, useMemo, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Svg from 'react-native-svg';
import { Axes } from './Axes';
import { BarSeries, LineSeries } from './AxisSeries';
import { ChartLegend } from './ChartLegend';
import { ChartTooltip, type ChartTouch } from './ChartTooltip';
import { type AxesLayout, layoutAxes } from './layout';
import { barsFirst, type ChartOption, type Padding, type Plot, type SeriesOption } from './options';
import { PieSeries } from './PieSeries';

/** A tap on a slice gives its index, a touch on a category its label and values too. */
export type ChartPress = { index: number } & Partial<ChartTouch>;

export interface ChartProps {
  option?: ChartOption;
  width?: number;
  height?: number;
  /** The space between the canvas edges and the plot. */
  padding?: Padding;
  style?: StyleProp<ViewStyle>;
  /** The chosen slice or category. */
  activeIndex?: number;
  onPress?: (event: ChartPress) => void;
}

const empty: ChartOption = {};
const evenPadding: Padding = [40, 40, 40, 40];

/** Lines, bars and rings from one option record. */
export function Chart(props: ChartProps) {
  const { option = empty, width = 300, height = 400, padding = evenPadding, style, onPress } = props;
  // A choice lasts until the parent renders again. To keep it, the parent passes it back as `activeIndex`.
  const [choice, setChoice] = useState({ props, activeIndex: props.activeIndex });
  // A change of this component's own state keeps the same `props` object, while a render by the
  // parent brings a new one. Comparing the objects therefore tells whether the local choice still
  // counts.
  const activeIndex = choice.props === props ? choice.activeIndex : props.activeIndex;

  // Taken apart so that the memo below compares numbers: a new array with the same four values
  // keeps the old plot.
  const [top, right, bottom, left] = padding;
  const plot = useMemo<Plot>(
    () => ({ x1: left, x2: width - right, y1: top, y2: height - bottom }),
    [left, width, right, top, height, bottom],
  );
  const { xAxis, yAxis } = option;
  // SVG paints in order, so lines end up on top of bars.
  const series = useMemo(() => barsFirst(option.series), [option.series]);
  // Depends on the axis and series records, not on the option around them. A parent that wraps the
  // same records in a new option keeps this layout, and PlotLayer, which compares nothing else, is
  // not rendered again.
  const layout = useMemo(() => layoutAxes(option, plot), [xAxis, yAxis, option.series, plot]);

  function press(event: ChartPress) {
    // Choosing the active index again clears the choice: `press` with 2 while 2 is active stores
    // undefined. The parent still receives index 2, so a parent that controls `activeIndex` has to
    // do its own toggling.
    setChoice({ props, activeIndex: event.index === activeIndex ? undefined : event.index });
    onPress?.(event);
  }

  return (
    <View style={style}>
      <View style={{ width, height }}>
        <Svg width={width} height={height}>
          {layout ? (
            <PlotLayer
              layout={layout}
              plot={plot}
              width={width}
              visualMap={option.visualMap}
              series={series}
              activeIndex={activeIndex}
            />
          ) : null}
          {series.map((one, at) =>
            one.type === 'pie' ? (
              <PieSeries key={at} series={one} plot={plot} activeIndex={activeIndex} onPress={press} />
            ) : null,
          )}
        </Svg>
        <ChartLegend series={series} padding={padding} />
        {option.tooltip && layout?.isXAxisCategory ? (
          <ChartTooltip
            layout={layout}
            plot={plot}
            width={width}
            option={option}
            series={series}
            onPress={press}
          />
        ) : null}
      </View>
    </View>
  );
}

interface PlotLayerProps {
  layout: AxesLayout;
  plot: Plot;
  width: number;
  visualMap: ChartOption['visualMap'];
  series: SeriesOption[];
  activeIndex?: number;
}

/** Axes and series. They render again for new data or another size, but not while the finger moves. */
const PlotLayer = memo(
  function PlotLayer({ layout, plot, width, visualMap, series, activeIndex }: PlotLayerProps) {
    // Differs for each chart on the page. Together with the series index it keeps two gradients
    // from sharing an id.
    const chartId = useId();
    return (
      <>
        <Axes layout={layout} plot={plot} width={width} visualMap={visualMap} />
        {series.map((one, at) => {
          if (one.type === 'bar') {
            return <BarSeries key={at} series={one} layout={layout} plot={plot} activeIndex={activeIndex} />;
          }
          // Rings need no axis layout, so Chart draws them itself.
          if (one.type !== 'line') return null;
          return (
            <LineSeries
              key={at}
              series={one}
              layout={layout}
              plot={plot}
              gradientId={`linear_gradient_${at}${chartId}`}
              visualMap={visualMap}
            />
          );
        })}
      </>
    );
  },
  (before, after) => before.layout === after.layout,
);
