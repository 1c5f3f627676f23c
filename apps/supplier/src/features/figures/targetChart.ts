/*
 * Turns a target view into the options of a line chart and works out the left margin that its
 * labels need. `targetChart` draws both lines over the same keys, which must run from oldest to
 * newest because the target line goes by position. `leftMarginFor` then takes the finished options
 * and reads the top of their axis.
 */
import { appTheme } from '@zv/app-theme';
import type { ChartOption } from '../../ui/chart';
import { roomFor, wholeSteps } from '../../ui/chart/scale';
import type { TargetView } from './store/targets';

const areaStyle = { opacity: 0.2 };

/** The supplier's figures beside a line that rises evenly to the target. For a share the line is level. */
export function targetChart(
  keys: string[],
  { dateValue, target }: TargetView,
  isShare: boolean,
): ChartOption {
  const goal = Number(target) || 0;
  // A key without a figure counts as 0, so the line has a point for each key.
  const own = keys.map(key => Number(dateValue[key]?.sum) || 0);
  // With 12 keys and a goal of 1200, the points run 0, 109.09, 218.18 and so on up to 1200. A goal
  // of 0 lets the line rise to 1.
  const pace = keys.map((_, at) =>
    isShare ? goal : Number(((at / (keys.length - 1)) * (goal || 1)).toFixed(2)),
  );
  return {
    xAxis: {
      type: 'category',
      boundaryGap: 0,
      data: keys,
      axisLabel: { formatter: (key, at) => (at === 0 || at === keys.length - 1 ? key : '') },
    },
    yAxis: [
      {
        type: 'value',
        ...wholeSteps(...own, ...pace),
        axisLabel: { formatter: value => value.toFixed(2) },
        border: true,
      },
    ],
    series: [
      { name: '我', type: 'line', color: appTheme.$global_base, areaStyle, data: own },
      { name: isShare ? '目标' : '平均', type: 'line', color: '#E5E5E5', areaStyle, data: pace },
    ],
    tooltip: { formatter: value => value ?? '暂无数据' },
  };
}

/** Grows with the width of the highest label. */
export function leftMarginFor({ yAxis }: ChartOption): number {
  const [axis] = yAxis as { max?: number }[];
  // Formats the top value with two decimals, as the axis does, so the measured text matches the
  // drawn one. The margin is at least 80.
  return Math.max(80, roomFor((axis?.max ?? 0).toFixed(2)));
}
