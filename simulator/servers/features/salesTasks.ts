/*
 * Builds sales tasks for a city from its daily sales and reports how far each has come. The task
 * list and the target list both recompute everything through tasksOf, so their figures agree and
 * no progress is stored. The city is part of each activity id, which lets the target request find
 * its city again.
 */
import type { Handlers } from '../call';
import { day } from '../state/purchaseOrders';
import { add, inCity, money, type Sale, salesBetween, sum } from '../state/sales';
import { salesClasses } from '../state/salesClasses';
import { dayText } from '../state/wireOrders';

/**
 * The from and to values count days back from today, so a negative to lies in the future. Task 301
 * began 18 days ago and ends in 8 days.
 */
const samples = [
  { id: 301, activityName: '年货节蔬菜备货冲刺：签收满额返点，全品类参与', from: 18, to: -8, goal: 900_000 },
  { id: 302, activityName: '冬储根茎类', from: 40, to: 10, goal: 1_200_000 },
  { id: 303, activityName: '新品试销（今日开始）', from: 1, to: -30, goal: 0 },
];

/** The tasks of a city. There are none for fruit. */
function tasksOf(cityId: number, class1Id?: number) {
  if (class1Id === 2) return [];
  return samples.map(({ id, activityName, from, to, goal }) => {
    // Runs from the oldest day to yesterday at the latest, as today and the future are left out.
    // Task 301 gets 18 dates, from 18 down to 1; task 302 ends earlier and gets 31.
    const dates = Array.from({ length: from - Math.max(1, to) + 1 }, (_, at) => from - at);
    const sales = dates.map(ago => inCity(salesBetween(ago, ago), cityId));
    // Turns one measure of the daily sales into a total, a rate and a running sum. The value for a
    // date adds all days up to it, so the last one equals the total. A target of 0 gives a rate of
    // 0 instead of a division by zero.
    const series = (of: (sales: Sale[]) => number, target: number, activityIndexStr: string) => {
      const total = Number(add(sales.map(of)).toFixed(2));
      return {
        target,
        sum: total,
        rate: target ? Number((total / target).toFixed(4)) : 0,
        activityIndexStr,
        // The progress of the task on each date.
        dateValue: Object.fromEntries(
          dates.map((ago, at) => [
            dayText(day(-ago)).replaceAll('-', ''),
            Number(add(sales.slice(0, at + 1).map(of)).toFixed(2)),
          ]),
        ),
      };
    };
    const turnover = series(money, goal, '销售流水');
    return {
      task: {
        activityId: cityId * 1000 + id,
        activityName,
        beginTime: Math.floor(day(-from).getTime() / 1000),
        endTime: Math.floor(day(-to, 23, 59).getTime() / 1000),
        predictSaleMonth: turnover.target,
        factSaleMonth: turnover.sum,
        complateRate: turnover.rate,
        activityIndex: 9,
        activityIndexStr: '销售流水',
      },
      targets: { 9: turnover, 19: series(one => sum(one, ({ shops }) => shops), 12_000, '配送商户数') },
    };
  });
}

/**
 * An activity id is the city id times 1000 plus the sample id, so 1301 leads back to city 1. This
 * needs sample ids below 1000.
 */
export const second: Handlers = {
  'GET /lanjing/salestask/classlist': () => salesClasses,
  'GET /lanjing/salestask/stats': ({ body }) =>
    tasksOf(Number(body.cityId) || 0, Number(body.class1Id)).map(({ task }) => task),
  'GET /lanjing/salestask/fetchSalesTargetsList': ({ body }) =>
    tasksOf(Math.floor(Number(body.activity) / 1000))
      .filter(({ task }) => task.activityId === Number(body.activity))
      .map(({ targets }) => ({ targets })),
};
