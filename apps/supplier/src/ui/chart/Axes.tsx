import { theme } from '@zv/legacy-kit';
import { G, Line, Rect, Text } from 'react-native-svg';
import { type AxesLayout, categoryPlace, type ValueScale } from './layout';
import type { ChartOption, Plot } from './options';

interface Props {
  layout: AxesLayout;
  plot: Plot;
  visualMap?: ChartOption['visualMap'];
}

const textSize = theme.$font_size_sm;
const axisColour = theme.$border_color_base;

type Anchor = 'start' | 'middle' | 'end';
interface LabelProps {
  x: number;
  y: number;
  anchor: Anchor;
  children: string | number;
}

const Label = ({ x, y, anchor, children }: LabelProps) => (
  <Text x={x} y={y} textAnchor={anchor} fontSize={textSize} fill={theme.$color_text_base}>
    {children}
  </Text>
);

/** Bands, axes, ticks, grid lines and labels: everything below the series. */
export function Axes({ layout, plot, visualMap }: Props) {
  const { isXAxisCategory, scales } = layout;
  const { x1, x2, y1, y2 } = plot;
  const [first, second] = scales;
  return (
    <G>
      <Bands layout={layout} plot={plot} visualMap={visualMap} />
      {isXAxisCategory ? (
        <>
          <AxisName name={first?.name} x={x1} y={y1 - 16} anchor="middle" />
          <Line x1={x1} y1={y1} x2={x1} y2={y2} stroke={axisColour} />
          <CategoryLabels layout={layout} plot={plot} />
          {second ? (
            <>
              <AxisName name={second.name} x={x2} y={y1 - 16} anchor="middle" />
              <Line x1={x2} y1={y1} x2={x2} y2={y2} stroke={axisColour} />
            </>
          ) : null}
          {first ? <Ticks scale={first} side="left" plot={plot} /> : null}
          {second ? <Ticks scale={second} side="right" plot={plot} /> : null}
        </>
      ) : (
        <>
          <AxisName name={first?.name} x={x2} y={y2 + 22} anchor="start" />
          <Line x1={x1} y1={y2} x2={x2} y2={y2} stroke={axisColour} />
          {first ? <Ticks scale={first} side="bottom" plot={plot} /> : null}
          <CategoryLabels layout={layout} plot={plot} />
        </>
      )}
    </G>
  );
}

const AxisName = ({ name, ...place }: { name?: string } & Omit<LabelProps, 'children'>) =>
  name ? <Label {...place}>{name}</Label> : null;

function Bands({ layout, plot, visualMap }: Props) {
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

/** Chinese signs are as wide as they are high, others about half of it. */
const textWidth = (text: string) =>
  [...text].reduce((width, sign) => width + (sign > '\u2e80' ? 1 : 0.58) * textSize, 0);

const room = 6;

/** Labels that would run into the one before are left out; the last one has its place before the others. */
function withoutOverlap<T extends { from: number; to: number }>(labels: T[]): T[] {
  const last = labels.at(-1);
  const kept: T[] = [];
  for (const label of labels) {
    const before = kept.at(-1);
    const isClear = !before || label.from >= before.to + room;
    if (label === last ? isClear : isClear && label.to + room <= last!.from) kept.push(label);
  }
  return kept;
}

function CategoryLabels({ layout, plot }: Props) {
  const { category, isXAxisCategory } = layout;
  const format = category.axisLabel?.formatter;
  const labels = category.data.flatMap((label, at) => {
    const text = String((format ? format(label, at) : label) ?? '');
    if (!text) return [];
    const place = categoryPlace(layout, plot, at);
    const half = isXAxisCategory ? textWidth(text) / 2 : textSize / 2;
    return [{ at, text, place, from: place - half, to: place + half }];
  });
  return withoutOverlap(labels).map(({ at, text, place }) =>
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

interface Side {
  /** From the tick's place to the label, the mark and the grid line. */
  label: (place: number, plot: Plot) => Omit<LabelProps, 'children'>;
  mark: (place: number, plot: Plot) => { x1: number; x2: number; y1: number; y2: number };
  grid: (place: number, plot: Plot) => { x1: number; x2: number; y1: number; y2: number };
}

const acrossPlot: Side['grid'] = (y, plot) => ({ x1: plot.x1 + 5, x2: plot.x2 - 5, y1: y, y2: y });

const sides: Record<'left' | 'right' | 'bottom', Side> = {
  left: {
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

/** Sums of steps such as 0.1 carry machine noise. */
const tidy = (value: number) => Number(value.toPrecision(12));

function Ticks({ scale, side, plot }: { scale: ValueScale; side: keyof typeof sides; plot: Plot }) {
  const { label, mark, grid } = sides[side];
  const isVertical = side !== 'bottom';
  const { axisNumber, perSpace, min, max, interval, border, axisLabel } = scale;
  return Array.from({ length: axisNumber + 1 }, (_, step) => {
    const place = (isVertical ? plot.y1 : plot.x1) + step * perSpace;
    const value = tidy(isVertical ? max - interval * step : min + interval * step);
    const text = axisLabel?.formatter ? axisLabel.formatter(value) : value;
    return (
      <G key={step}>
        {text === null || text === undefined || text === '' ? null : (
          <Label {...label(place, plot)}>{text}</Label>
        )}
        <Line {...mark(place, plot)} stroke={axisColour} />
        {border ? <Line {...grid(place, plot)} stroke={theme.$border_color_secondary} /> : null}
      </G>
    );
  });
}
