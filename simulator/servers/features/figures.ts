/*
 * Computes a supplier's sales figures: a summary with the change against the period before, and
 * for one indicator a trend and rankings by city and goods. Each indicator is a function over a
 * list of sales, so the same definition serves the summary, each trend point and each ranking row.
 * Periods are turned into a first and last day counted backwards from today, and earlier periods
 * are reached by adding days to both.
 */
import { type Call, type Handlers, Refusal } from '../call';
import { day } from '../state/purchaseOrders';
import { cities, dayNumber, inCity, money, quantity, type Sale, salesBetween, sum } from '../state/sales';
import { salesClasses } from '../state/salesClasses';
import { dayText } from '../state/wireOrders';

/**
 * A whole of 0 gives 0 instead of NaN or Infinity.
 */
const share = (part: number, whole: number) => (whole ? (100 * part) / whole : 0);

interface Indicator {
  title: string;
  info?: string;
  unit?: '%';
  digits?: number;
  /** Has no figures from before yesterday. */
  isNew?: boolean;
  /**
   * Gets the sales of one period and has to cope with an empty list.
   */
  of: (sales: Sale[]) => number;
}

/**
 * The order matters: an indicator's place across all groups is its number in requests, so a row
 * put in between shifts those after it.
 */
const groups: { title: string; rows: Indicator[] }[] = [
  {
    title: '销售指标',
    rows: [
      { title: '销售数量', info: '统计周期内商户签收的商品数量', of: quantity },
      { title: '销售金额', info: '统计周期内商户签收的商品金额，单位为元', digits: 2, of: money },
      { title: '下单商户数', of: sales => sum(sales, ({ shops }) => shops) },
      { title: '客单价', digits: 2, of: sales => money(sales) / (sum(sales, ({ shops }) => shops) || 1) },
      { title: '动销商品数', of: sales => new Set(sales.map(({ goods }) => goods.id)).size },
    ],
  },
  {
    title: '入库指标',
    rows: [
      {
        title: '入库数量',
        info: '统计周期内仓库签收的商品数量',
        of: sales => sum(sales, one => one.ordered),
      },
      { title: '入库金额', digits: 2, of: sales => money(sales) * 0.92 },
    ],
  },
  {
    title: '履约指标',
    rows: [
      {
        title: '订单满足率',
        info: '签收数量占下单数量的比例',
        unit: '%',
        digits: 2,
        // 90 signed for out of 120 ordered gives 75, shown as 75.00%.
        of: sales =>
          share(
            quantity(sales),
            sum(sales, ({ ordered }) => ordered),
          ),
      },
      {
        title: '到货晚点率',
        unit: '%',
        digits: 2,
        of: sales =>
          share(
            sum(sales, ({ late }) => late),
            quantity(sales),
          ),
      },
    ],
  },
  {
    title: '售后指标',
    rows: [
      { title: '退货金额', digits: 2, of: sales => money(sales) * 0.004 },
      { title: '冷链抽检合格率', unit: '%', digits: 1, isNew: true, of: () => 98.5 },
    ],
  },
];
const indicators = groups.flatMap(({ rows }) => rows);

const shown = ({ digits = 0, unit }: Indicator, value: number) => value.toFixed(digits) + (unit ?? '');

/** How many days ago a period began and ended. Its key is a day, or a month as YYYY-MM. */
function periodOf({ dateType, datekey }: Call['body']): [first: number, last: number] {
  // A month key such as 2024-05 has no third part, so `date` stays undefined and the first of the
  // month is used. A key without a month is refused.
  const [year = 0, month = 0, date] = String(datekey).split('-').map(Number);
  if (!month) throw new Refusal('请选择统计日期');
  const key = new Date(year, month - 1, date ?? 1);
  const ago = (time: Date) => dayNumber(day(0)) - dayNumber(time);
  if (dateType === 3) {
    // Day 0 of the next month is the last day of this one. For a running month the end is capped
    // at yesterday: on 15 May, 2024-05 gives [14, 1] and 2024-04 gives [44, 15].
    return [ago(new Date(year, month - 1, 1)), Math.max(1, ago(new Date(year, month, 0)))];
  }
  // A week runs from its Sunday up to the key. If the key is a Wednesday 5 days ago, the result is
  // [8, 5]. For a single day both numbers are equal.
  return [ago(key) + (dateType === 2 ? key.getDay() : 0), ago(key)];
}

/**
 * `days` is how far one step goes back, `points` how many steps a trend shows. A step for months
 * is 30 days, not a calendar month.
 */
const steps: Record<number, { days: number; points: number }> = {
  1: { days: 1, points: 90 },
  2: { days: 7, points: 12 },
  3: { days: 30, points: 6 },
};
/**
 * Unknown date types count as days.
 */
const stepOf = (dateType: unknown) => steps[Number(dateType)] ?? steps[1]!;

function survey({ title, rows }: (typeof groups)[number], body: Call['body']) {
  const [first, last] = periodOf(body);
  const { days } = stepOf(body.dateType);
  // The same range twice, the second time moved back by one step.
  const [now, before] = [0, days].map(shift =>
    inCity(salesBetween(first + shift, last + shift), body.cityId),
  ) as [Sale[], Sale[]];
  return {
    title,
    rows: rows.map(indicator => {
      const [value, former] = [indicator.of(now), indicator.of(before)];
      // 120 after 100 gives 20.00. A former value of 0 is replaced by 1 to avoid a division by
      // zero. The sign stays in `ratio` only, as ratioStr drops it.
      const ratio = indicator.isNew ? '-' : (100 * (value / (former || 1) - 1)).toFixed(2);
      return {
        title: indicator.title,
        value: shown(indicator, value),
        ratio,
        ratioStr: ratio === '-' ? '-' : `${Math.abs(Number(ratio)).toFixed(2)}%`,
        info: indicator.info ?? null,
        reportType: indicators.indexOf(indicator) + 1,
      };
    }),
  };
}

/** One row for each entry, the largest value first. */
function ranked<Entry>(
  entries: Entry[],
  salesFor: (entry: Entry) => Sale[],
  nameOf: (entry: Entry) => string,
  indicator: Indicator,
) {
  // Values stay numbers until they are sorted, because as text '9' would rank above '10'. The rank
  // is the place after sorting, so equal values get different ranks.
  return entries
    .map(entry => ({ entry, value: indicator.of(salesFor(entry)) }))
    .sort((a, b) => b.value - a.value)
    .map(({ entry, value }, at) => ({
      col0: nameOf(entry),
      col1: shown(indicator, value),
      col2: `${at + 1}`,
    }));
}

function detail({ body }: Call) {
  // Undoes the numbering from the summary, where 1 is the first indicator of the first group.
  const indicator = indicators[Number(body.reportType) - 1];
  if (!indicator) throw new Refusal('该指标已下线');
  const [first, last] = periodOf(body);
  const { days, points } = stepOf(body.dateType);
  const sales = salesBetween(first, last);
  // The goods ranking has a city filter of its own, apart from the trend's. The city ranking uses
  // the sales of all cities.
  const ofGoods = inCity(sales, body.skuCityId);
  const goods = [...new Set(ofGoods.map(sale => sale.goods))];
  return {
    trendList: Array.from(
      { length: indicator.isNew ? 1 : points },
      (_, at, count = indicator.isNew ? 1 : points) => {
        // The first point lies furthest back and the last has shift 0, so the trend runs from old
        // to new. With 12 weekly points the shifts go from 77 down to 0. A new indicator gets one
        // point.
        const shift = (count - 1 - at) * days;
        const value = indicator.of(inCity(salesBetween(first + shift, last + shift), body.cityId));
        // A point is dated by the last day of its period, written without dashes.
        return {
          dateKey: dayText(day(-last - shift)).replaceAll('-', ''),
          dataVal: Number(value.toFixed(2)),
        };
      },
    ),
    cityData: {
      title: '城市分布',
      titles: ['城市', indicator.title, '排名'],
      data: ranked(
        cities,
        city => inCity(sales, city.cityId),
        ({ cityName }) => cityName,
        indicator,
      ),
    },
    skuData: {
      title: '商品分布',
      titles: ['商品', indicator.title, '排名'],
      data: ranked(
        goods,
        item => ofGoods.filter(sale => sale.goods === item),
        ({ name }) => name,
        indicator,
      ),
    },
  };
}

export const supplier: Handlers = {
  '/city/getCity': ({ supplierId }) => ({
    cityList: cities.map((city, at) => ({ ...city, supplierId: supplierId + at })),
  }),
  '/lanjing/salestask/classlist': () => salesClasses,
  '/lanjing/fetchSummaryV2': ({ body }) => groups.map(group => survey(group, body)),
  '/lanjing/fetchDetailV2': detail,
};

export const second: Handlers = {
  'GET /lanjing/salestask/monthstats': ({ body }) => {
    // The year and the month number arrive separately: 2024 and 5 become 2024-05.
    const month = `${body.dateKey}-${String(body.num).padStart(2, '0')}`;
    const [first, last] = periodOf({ dateType: 3, datekey: month });
    const realSaleMoney = money(inCity(salesBetween(first, last), body.cityId));
    return { saleMoney: 3_000_000, realSaleMoney: Number(realSaleMoney.toFixed(2)) };
  },
};
