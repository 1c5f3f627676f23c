import { appTheme } from '@zv/app-theme';
import { words } from '../../../core/format/words';
import type { ChartOption } from '../../../ui/chart';
import { wholeSteps } from '../../../ui/chart/scale';
import type { Row } from '../api';

/** The names and colours of the days before, during and after an activity. */
export const phases = [
  { name: '活动前', color: '#5AD8A6' },
  { name: '活动中', color: '#F78E00' },
  { name: '活动后', color: '#0091FF' },
];

/** Every third day, without the first part of its date. */
export const dayLabel = (label: string, at: number) =>
  at === 0 || (at + 1) % 3 === 0 ? label.slice(label.indexOf('.') + 1) : '';

/** The line has one part for each phase. Neighbours share a point, so that the line has no gaps. */
export const runsOf = (dayNum: number): [from: number, to: number][] =>
  phases.map((_, phase) => [Math.max(0, phase * dayNum - 1), (phase + 1) * dayNum - 1]);

export function phaseChart(days: string[], values: Row[string][], dayNum: number): ChartOption {
  const { $global_base: blue } = appTheme;
  return {
    xAxis: {
      type: 'category',
      boundaryGap: 0,
      // The server may leave out a day's label.
      data: days.map(day => words`${day}`),
      axisLabel: { formatter: dayLabel },
    },
    yAxis: [
      {
        type: 'value',
        ...wholeSteps(...values),
        axisLabel: { formatter: value => Math.round(value) },
        border: true,
      },
    ],
    series: [{ type: 'line', color: blue, areaStyle: { opacity: 0.2 }, data: values }],
    visualMap: { pieces: runsOf(dayNum).map((range, at) => ({ range, color: phases[at]!.color })) },
    tooltip: { formatter: value => value },
  };
}
