/*
 * Builds the line chart of one indicator over time. `trendChart` passes each point's day and the
 * period to `trendLabel`, which cuts the day into parts and words it as a day, a week or a month.
 * The values set both the line and the steps of its axis.
 */
import { appTheme } from '@zv/app-theme';
import dayjs from 'dayjs';
import type { ChartOption } from '../../ui/chart';
import { wholeSteps } from '../../ui/chart/scale';
import type { Id, IndicatorDetail } from './api';
import type { Period } from './periods';
import { weekNumber } from './weekNumber';

/** The label under a point. `dateKey` is its day as YYYYMMDD. */
export function trendLabel(dateKey: Id, period: Period): string {
  // The parts are cut by position, so all eight digits are needed. 20261222 becomes 12-22 for a
  // day, 26年第52周 for a week and 12月 for a month.
  const key = String(dateKey);
  const [year, month, day] = [key.slice(0, 4), key.slice(4, 6), key.slice(6, 8)];
  if (period === 3) return `${month}月`;
  if (period === 2) return `${year.slice(2)}年第${weekNumber(dayjs(`${year}-${month}-${day}`))}周`;
  return `${month}-${day}`;
}

export function trendChart(
  trendList: NonNullable<IndicatorDetail['trendList']>,
  name: string,
  period: Period,
): ChartOption {
  const values = trendList.map(({ dataVal }) => dataVal);
  // Months are all labelled, while days and weeks show every second label. The axis cuts decimals
  // off, but the tooltip keeps the value as it came.
  return {
    xAxis: {
      type: 'category',
      boundaryGap: 0,
      data: trendList.map(({ dateKey }) => trendLabel(dateKey, period)),
      axisLabel: { formatter: (label, at) => (period === 3 || at % 2 === 0 ? label : '') },
    },
    yAxis: [
      {
        type: 'value',
        name: '趋势分析',
        ...wholeSteps(...values),
        axisLabel: { formatter: value => String(Math.trunc(value)) },
        border: true,
      },
    ],
    series: [{ name, type: 'line', color: appTheme.$global_base, areaStyle: { opacity: 0.2 }, data: values }],
    tooltip: { formatter: value => value },
  };
}
