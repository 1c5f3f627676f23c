export type Value = number | string | null | undefined;

export interface CategoryAxis {
  type: 'category';
  data: string[];
  /** Points kept free before the first and after the last category. */
  boundaryGap?: number;
  axisLabel?: { formatter?: (label: string, position: number) => string | number | null | undefined };
}

export interface ValueAxis {
  type: 'value';
  name?: string;
  /** Missing limits are taken from the data. */
  min?: number;
  max?: number;
  interval?: number;
  axisLabel?: { formatter?: (value: number) => string | number | null | undefined };
  /** A grid line at every tick. */
  border?: boolean;
}

interface CommonSeries {
  name?: string;
  color?: string;
  /** Lists the series above the plot. */
  legend?: boolean;
}

export interface LineSeriesOption extends CommonSeries {
  type: 'line';
  data: Value[];
  axisIndex?: number;
  areaStyle?: { opacity: number };
  strokeWidth?: number;
}

export interface BarSeriesOption extends CommonSeries {
  type: 'bar';
  data: Value[];
  axisIndex?: number;
}

export interface Slice {
  name?: string;
  value: number;
  color?: string;
}

type SliceText = (slice: Slice, total: number) => string | number | null | undefined;

export interface PieSeriesOption extends CommonSeries {
  type: 'pie';
  data: Slice[];
  /** Inner and outer radius, as "60%". */
  radius: [string, string];
  /** Degrees left empty at the end of each slice. */
  gap?: number;
  /** Degrees clockwise from twelve o'clock. */
  startAngle?: number;
  antiClock?: boolean;
  showLabel?: 'center' | 'around' | string;
  label?: [SliceText?, SliceText?];
}

export type AxisSeriesOption = LineSeriesOption | BarSeriesOption;
export type SeriesOption = AxisSeriesOption | PieSeriesOption;

export interface VisualPiece {
  /** First and last category position. */
  range: [number, number];
  color?: string;
  opacity?: number;
}

/** One axis holds the categories, the other is a list of at most two value axes. */
export interface ChartOption {
  xAxis?: CategoryAxis | ValueAxis | ValueAxis[];
  yAxis?: CategoryAxis | ValueAxis | ValueAxis[];
  series?: SeriesOption[];
  visualMap?: { pieces?: VisualPiece[] };
  /** Makes the chart react to touches. */
  tooltip?: { formatter?: (value: Value) => string | number | null | undefined };
}

export type Padding = readonly [top: number, right: number, bottom: number, left: number];

/** The rectangle between the axes. */
export interface Plot {
  x1: number;
  x2: number;
  y1: number;
  y2: number;
}

export const isCategoryAxis = (axis: ChartOption['xAxis']): axis is CategoryAxis =>
  axis !== undefined && !Array.isArray(axis) && axis.type === 'category';

/** Puts the bars first, so that they are drawn below the rest. Returns a new list. */
export const barsFirst = (series: SeriesOption[] = []): SeriesOption[] => [
  ...series.filter(({ type }) => type === 'bar'),
  ...series.filter(({ type }) => type !== 'bar'),
];
