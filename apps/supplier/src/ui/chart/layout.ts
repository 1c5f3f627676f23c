import {
  type AxisSeriesOption,
  type CategoryAxis,
  type ChartOption,
  isCategoryAxis,
  type Plot,
  type Value,
  type ValueAxis,
} from './options';

export interface ValueScale extends ValueAxis {
  min: number;
  max: number;
  interval: number;
  /** The number of steps between ticks. There is one more tick than steps. */
  axisNumber: number;
  /** Points between two ticks. */
  perSpace: number;
  /** Where a value lies, from 0 at the foot of the axis to 1 at its end. */
  fraction: (value: number) => number;
}

export interface AxesLayout {
  /** Categories along the bottom, values upward. Otherwise categories go down the left side. */
  isXAxisCategory: boolean;
  category: CategoryAxis;
  /** Points between two categories; 0 when there is only one. */
  perSpace: number;
  boundaryGap: number;
  scales: ValueScale[];
}

/** A value as a number, or `undefined` if it has none, so that a missing value only leaves a gap. */
export function numeric(value: Value): number | undefined {
  const number = value === null || value === undefined || value === '' ? Number.NaN : Number(value);
  return Number.isFinite(number) ? number : undefined;
}

/** The lowest and the highest value of an axis. The two always differ. */
function rangeOf(axis: ValueAxis, series: AxisSeriesOption[]): [min: number, max: number] {
  const values = series.flatMap(({ data }) => data.map(numeric)).filter(value => value !== undefined);
  const max = axis.max || (values.length > 0 && Math.max(...values)) || 5;
  const min = axis.min ?? (values.length > 0 ? Math.min(...values) : 0);
  if (min < max) return [min, max];
  // Equal values get an axis that starts at 0. If all values are below a given minimum, the axis still starts
  // there.
  return axis.min === undefined ? [max > 0 ? 0 : max - 1, max] : [min, min + 5];
}

/** Removes rounding errors, as in 0.1 + 0.2 = 0.30000000000000004. */
export const tidy = (value: number) => Number(value.toPrecision(12));

function scaleOf(axis: ValueAxis, series: AxisSeriesOption[], space: number): ValueScale {
  const [min, max] = rangeOf(axis, series);
  const range = max - min;
  const axisNumber = axis.interval ? Math.ceil(tidy(range / axis.interval)) : 5;
  return {
    ...axis,
    min,
    max,
    interval: axis.interval || range / 5,
    axisNumber,
    perSpace: space / axisNumber,
    fraction: value => Math.max(0, (value - min) / range),
  };
}

const asList = <T>(value: T | T[]): T[] => (Array.isArray(value) ? value : [value]);

/** Computes where categories and values are drawn. The caller's records stay unchanged. */
export function layoutAxes(option: ChartOption, plot: Plot): AxesLayout | undefined {
  const { xAxis, yAxis, series = [] } = option;
  if (!xAxis || !yAxis) return undefined;
  const isXAxisCategory = isCategoryAxis(xAxis);
  const category = isXAxisCategory ? xAxis : yAxis;
  if (!isCategoryAxis(category)) return undefined;

  const [width, height] = [plot.x2 - plot.x1, plot.y2 - plot.y1];
  const [categorySpace, valueSpace] = isXAxisCategory ? [width, height] : [height, width];
  const { boundaryGap = 0 } = category;
  const onAxes = series.filter(one => one.type !== 'pie');
  const valueAxes = asList(isXAxisCategory ? yAxis : xAxis).slice(0, 2) as ValueAxis[];
  return {
    isXAxisCategory,
    category,
    boundaryGap,
    perSpace: category.data.length > 1 ? (categorySpace - 2 * boundaryGap) / (category.data.length - 1) : 0,
    scales: valueAxes.map((axis, at) =>
      scaleOf(
        axis,
        onAxes.filter(({ axisIndex = 0 }) => axisIndex === at),
        valueSpace,
      ),
    ),
  };
}

/** A category's place along its axis. */
export function categoryPlace(
  { isXAxisCategory, perSpace, boundaryGap }: AxesLayout,
  plot: Plot,
  at: number,
): number {
  return (isXAxisCategory ? plot.x1 : plot.y1) + at * perSpace + boundaryGap;
}

/** The point for a value of a line, or `undefined` if the value is not a number. */
export function linePoint(layout: AxesLayout, plot: Plot, value: Value, at: number, axisIndex = 0) {
  const scale = layout.scales[axisIndex];
  const number = numeric(value);
  if (!scale || number === undefined) return undefined;
  return { x: categoryPlace(layout, plot, at), y: plot.y2 - scale.fraction(number) * (plot.y2 - plot.y1) };
}
