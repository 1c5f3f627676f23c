/*
 * Draws line and bar series as SVG inside the plot. Both take their positions from the shared axis
 * layout, which keeps them in line with the labels and the tooltip. Values without a number are
 * left out, but the others keep the place of their own index.
 */
import { theme } from '@zv/legacy-kit';
import { Circle, Defs, G, LinearGradient, Polygon, Polyline, Rect, Stop } from 'react-native-svg';
import { type AxesLayout, categoryPlace, linePoint, numeric } from './layout';
import type { BarSeriesOption, ChartOption, LineSeriesOption, Plot } from './options';

interface Common {
  layout: AxesLayout;
  plot: Plot;
}

type Point = { x: number; y: number };

/**
 * Missing points are skipped, which joins their neighbours directly: (10,20), nothing, (30,40)
 * becomes "10,20 30,40".
 */
const pointsText = (points: (Point | undefined)[]) =>
  points.flatMap(point => (point ? `${point.x},${point.y}` : [])).join(' ');

interface LineProps extends Common {
  series: LineSeriesOption;
  /** Contains the chart's own id, since a browser looks for gradients in the whole page. */
  gradientId: string;
  visualMap?: ChartOption['visualMap'];
}

export function LineSeries({ series, layout, plot, gradientId, visualMap }: LineProps) {
  const { data, color = theme.$global_base, areaStyle, strokeWidth = 2, axisIndex } = series;
  // Keeps one entry per value, gaps included, because the pieces of `visualMap` cut this list by
  // index. Each piece includes its end, so the pieces 0 to 2 and 2 to 5 share point 2 and their
  // strokes meet.
  const points = data.map((value, at) => linePoint(layout, plot, value, at, axisIndex));
  const drawn = points.filter(point => point !== undefined);
  const line = { strokeWidth, fill: 'none', strokeLinejoin: 'round', strokeLinecap: 'round' } as const;
  // The area follows the drawn points, drops from the last one to the bottom of the plot and
  // returns below the first. If both are the same object there is a single point, which gets a
  // circle since it has no line to show.
  const first = drawn[0];
  const last = drawn.at(-1);
  return (
    <G>
      {areaStyle && first && last ? (
        <>
          <Defs>
            <LinearGradient
              id={gradientId}
              gradientUnits="userSpaceOnUse"
              x1={0}
              x2={0}
              y1={plot.y2}
              y2={plot.y1}
            >
              <Stop offset={0} stopColor={color} stopOpacity={0} />
              <Stop offset={1} stopColor={color} stopOpacity={areaStyle.opacity} />
            </LinearGradient>
          </Defs>
          <Polygon
            points={pointsText([...drawn, { x: last.x, y: plot.y2 }, { x: first.x, y: plot.y2 }])}
            fill={`url(#${gradientId})`}
          />
        </>
      ) : null}
      {visualMap?.pieces?.length ? (
        visualMap.pieces.map(({ range: [from, to], color: pieceColour = theme.$global_base }) => (
          <Polyline
            key={`${from}-${to}`}
            points={pointsText(points.slice(from, to + 1))}
            stroke={pieceColour}
            {...line}
          />
        ))
      ) : (
        <Polyline points={pointsText(points)} stroke={color} {...line} />
      )}
      {first && first === last ? (
        <Circle cx={first.x} cy={first.y} r={strokeWidth * 1.5} fill={color} />
      ) : null}
    </G>
  );
}

interface BarProps extends Common {
  series: BarSeriesOption;
  activeIndex?: number;
}

const barWidth = 16;

export function BarSeries({ series, layout, plot, activeIndex }: BarProps) {
  const { data, color, axisIndex = 0 } = series;
  const scale = layout.scales[axisIndex];
  if (!scale) return null;
  return data.map((value, at) => {
    const number = numeric(value);
    if (number === undefined) return null;
    // Centres the bar on its category.
    const start = categoryPlace(layout, plot, at) - barWidth / 2;
    const share = scale.fraction(number);
    const height = share * (plot.y2 - plot.y1);
    // In a plot 200 high that ends at y = 240, a share of 0.25 gives a bar 50 high that starts at
    // y = 190. With categories along y, the bar grows from the left edge instead.
    const place = layout.isXAxisCategory
      ? { x: start, y: plot.y2 - height, width: barWidth, height }
      : { x: plot.x1, y: start, width: share * (plot.x2 - plot.x1), height: barWidth };
    // Without an `activeIndex`, bars are drawn at half opacity throughout.
    return <Rect key={at} {...place} rx={2} fill={color} opacity={at === activeIndex ? 1 : 0.5} />;
  });
}
