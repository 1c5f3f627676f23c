/*
 * Draws the frame of a chart from a finished layout: it measures nothing but label text and takes
 * positions from the scales and the plot rectangle. `Axes` chooses between categories along x and
 * categories along y, and the other components draw one part each. Category and tick labels are
 * first collected with their place and size, then passed through `spaced`, and only what that
 * returns is drawn. Bands come first because SVG paints later elements over earlier ones.
 */
import { theme } from '@zv/legacy-kit';
import { G, Line, Rect, Text } from 'react-native-svg';
import { spaced, textWidth } from './labels';
import { type AxesLayout, categoryPlace, tidy, type ValueScale } from './layout';
import type { ChartOption, Plot } from './options';

interface Props {
  layout: AxesLayout;
  plot: Plot;
  /** The canvas width. Labels near its edge are moved inside. */
  width: number;
  visualMap?: ChartOption['visualMap'];
}

const textSize = theme.$font_size_sm;
const axisColour = theme.$border_color_base;

interface LabelProps {
  x: number;
  y: number;
  anchor: 'start' | 'middle' | 'end';
  children: string | number;
}

const Label = ({ x, y, anchor, children }: LabelProps) => (
  <Text x={x} y={y} textAnchor={anchor} fontSize={textSize} fill={theme.$color_text_base}>
    {children}
  </Text>
);

const AxisName = ({ name, ...place }: { name?: string } & Omit<LabelProps, 'children'>) =>
  name ? <Label {...place}>{name}</Label> : null;

/** The name above a vertical axis. It stays inside the canvas if the axis is near the edge. */
function UprightName({ name = '', x, y, width }: { name?: string; x: number; y: number; width: number }) {
  // The name is centred on x, so half its width must fit on both sides. A name 50 wide on a canvas
  // of 300 is centred at 25 for an axis at 10, and at 275 for an axis at 290.
  const half = textWidth(name, textSize) / 2;
  return <AxisName name={name} x={Math.max(half, Math.min(x, width - half))} y={y} anchor="middle" />;
}

/** Bands, axes, ticks, grid lines and labels: everything below the series. */
export function Axes(props: Props) {
  const { layout, plot } = props;
  const { x1, x2, y1, y2 } = plot;
  const [first, second] = layout.scales;
  // Categories run along y here, so the first value scale lies at the bottom. A second scale is
  // drawn only in the other case.
  if (!layout.isXAxisCategory) {
    return (
      <G>
        <Bands {...props} />
        <AxisName name={first?.name} x={x2} y={y2 + 22} anchor="start" />
        <Line x1={x1} y1={y2} x2={x2} y2={y2} stroke={axisColour} />
        {first ? <Ticks scale={first} side="bottom" plot={plot} /> : null}
        <CategoryLabels {...props} />
      </G>
    );
  }
  return (
    <G>
      <Bands {...props} />
      <UprightName name={first?.name} x={x1} y={y1 - 16} width={props.width} />
      <Line x1={x1} y1={y1} x2={x1} y2={y2} stroke={axisColour} />
      <CategoryLabels {...props} />
      {first ? <Ticks scale={first} side="left" plot={plot} /> : null}
      {second ? (
        <>
          <UprightName name={second.name} x={x2} y={y1 - 16} width={props.width} />
          <Line x1={x2} y1={y1} x2={x2} y2={y2} stroke={axisColour} />
          <Ticks scale={second} side="right" plot={plot} />
        </>
      ) : null}
    </G>
  );
}

function Bands({ layout, plot, visualMap }: Props) {
  // Ranges count in category steps. With x1 = 40, a step of 30 and a gap of 15, the range 2 to 4
  // starts at 40 + 60 + 15 = 115 and is 60 wide. A reversed range gets width 0 instead of a
  // negative one.
  return visualMap?.pieces?.map(({ range: [from, to], color, opacity = 0.2 }) => (
    <Rect
      key={`${from}-${to}`}
      x={plot.x1 + layout.perSpace * from + layout.boundaryGap}
      y={plot.y1}
      width={Math.max(0, layout.perSpace * (to - from))}
      height={plot.y2 - plot.y1}
      fill={color}
      fillOpacity={opacity}
    />
  ));
}

function CategoryLabels({ layout, plot, width }: Props) {
  const { category, isXAxisCategory } = layout;
  const format = category.axisLabel?.formatter;
  const labels = category.data.flatMap((label, at) => {
    const text = String((format ? format(label, at) : label) ?? '');
    // Empty labels are dropped before spacing, so they take no room from their neighbours. `at`
    // still holds the original index.
    if (!text) return [];
    const place = categoryPlace(layout, plot, at);
    // `size` is the room a label takes along its axis: the text height for labels under each
    // other, the text width for labels side by side.
    if (!isXAxisCategory) return [{ at, text, place, size: textSize }];
    const size = textWidth(text, textSize);
    // Keeps the centred text inside the canvas: a label 40 wide at 290 moves to 280 on a canvas of
    // 300.
    return [{ at, text, place: Math.max(size / 2, Math.min(place, width - size / 2)), size }];
  });
  return spaced(labels).map(({ at, text, place }) =>
    isXAxisCategory ? (
      <Label key={at} x={place} y={plot.y2 + 22} anchor="middle">
        {text}
      </Label>
    ) : (
      <Label key={at} x={plot.x1 - 10} y={place + 4} anchor="end">
        {text}
      </Label>
    ),
  );
}

type Stretch = { x1: number; x2: number; y1: number; y2: number };

/** Where a tick's label, mark and grid line are drawn. */
interface Side {
  label: (place: number, plot: Plot) => Omit<LabelProps, 'children'>;
  mark: (place: number, plot: Plot) => Stretch;
  grid: (place: number, plot: Plot) => Stretch;
}

/**
 * Grid lines stop 5 short of both plot edges, so they don't touch the axis lines.
 */
const acrossPlot: Side['grid'] = (y, plot) => ({ x1: plot.x1 + 5, x2: plot.x2 - 5, y1: y, y2: y });

const sides: Record<'left' | 'right' | 'bottom', Side> = {
  left: {
    // SVG places text by its baseline, so 4 is added to y to bring the middle of the text near the
    // tick.
    label: (y, plot) => ({ x: plot.x1 - 10, y: y + 4, anchor: 'end' }),
    mark: (y, plot) => ({ x1: plot.x1 - 5, x2: plot.x1, y1: y, y2: y }),
    grid: acrossPlot,
  },
  right: {
    label: (y, plot) => ({ x: plot.x2 + 10, y: y + 4, anchor: 'start' }),
    mark: (y, plot) => ({ x1: plot.x2, x2: plot.x2 + 5, y1: y, y2: y }),
    grid: acrossPlot,
  },
  bottom: {
    label: (x, plot) => ({ x, y: plot.y2 + 22, anchor: 'middle' }),
    mark: (x, plot) => ({ x1: x, x2: x, y1: plot.y2, y2: plot.y2 + 5 }),
    grid: (x, plot) => ({ x1: x, x2: x, y1: plot.y1 + 5, y2: plot.y2 - 5 }),
  },
};

/** Enough decimals to tell neighbouring ticks apart, at least two. */
const plainText = (value: number, interval: number) =>
  String(Number(value.toFixed(Math.max(2, 1 - Math.floor(Math.log10(interval))))));

function Ticks({ scale, side, plot }: { scale: ValueScale; side: keyof typeof sides; plot: Plot }) {
  const { label, mark, grid } = sides[side];
  const isVertical = side !== 'bottom';
  const { axisNumber, perSpace, min, max, interval, border, axisLabel } = scale;
  // The scale has `axisNumber` intervals and therefore one more tick than that.
  const ticks = Array.from({ length: axisNumber + 1 }, (_, step) => {
    // y grows downwards, so vertical ticks start at the maximum: with max 100 and interval 25 they
    // read 100, 75, 50, 25, 0. Horizontal ticks start at the minimum.
    const value = tidy(isVertical ? max - interval * step : min + interval * step);
    // Without a formatter, an interval of 0.005 gives four decimals and an interval of 20 gives
    // two. Trailing zeros then go, so 0.0150 reads 0.015.
    const text = axisLabel?.formatter ? String(axisLabel.formatter(value) ?? '') : plainText(value, interval);
    return {
      text,
      place: (isVertical ? plot.y1 : plot.x1) + step * perSpace,
      size: isVertical ? textSize : textWidth(text, textSize),
    };
  });
  return spaced(ticks).map(({ text, place }) => (
    <G key={place}>
      {text ? <Label {...label(place, plot)}>{text}</Label> : null}
      <Line {...mark(place, plot)} stroke={axisColour} />
      {border ? <Line {...grid(place, plot)} stroke={theme.$border_color_secondary} /> : null}
    </G>
  ));
}
