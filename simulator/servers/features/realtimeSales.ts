/*
 * Breaks today's sales down by city, goods and shop for a supplier's live figures. The sales are
 * first limited to the requested city, then split into groups that still hold their raw sales, and
 * realtimeRows turns each group into totals and sorts them. The two detail requests narrow the
 * sales to one goods item or one shop before taking the same path.
 */
import { type Call, type Handlers, Refusal } from '../call';
import { cities, inCity, money, quantity, type Sale, salesBetween, sum } from '../state/sales';

type Breakdown = { id: number; name: string; sales: Sale[]; shopAddress?: string };
/**
 * The keys are the orderBy values that a request may send. A number works as well as a text,
 * because the lookup converts it first.
 */
const measures: Record<string, 'shopNum' | 'orderNum' | 'amountNum'> = {
  4: 'shopNum',
  5: 'orderNum',
  6: 'amountNum',
};

/** Today's orders so far, sorted as asked. */
function realtimeRows(rows: Breakdown[], { orderBy, ascDesc }: Call['body']) {
  // The order is checked even when there are no rows, so a bad orderBy is refused instead of
  // giving an empty list.
  const measure = measures[String(orderBy)];
  if (!measure) throw new Refusal('排序方式有误');
  // A missing or unknown ascDesc sorts from high to low.
  const sign = ascDesc === 'asc' ? 1 : -1;
  return rows
    .map(({ sales, ...row }) => ({
      ...row,
      shopNum: sum(sales, ({ shops }) => shops),
      orderNum: quantity(sales),
      amountNum: Number(money(sales).toFixed(2)),
    }))
    .sort((a, b) => sign * (a[measure] - b[measure]));
}

/**
 * The position of a shop fixes its id, its address and its share of the goods, so reordering or
 * adding shops moves sales between them.
 */
const shops = [
  '老灶台家常菜（望京店）',
  '渝味晓宇火锅',
  '小巷面馆',
  '福满楼',
  '食堂承包（大兴产业园二期员工餐厅）',
  '蜀香冒菜',
];
const today = (cityId: unknown) => inCity(salesBetween(0, 0), cityId);
/**
 * Groups by the goods object itself, not by its id, so the sales of one item must share the same
 * object.
 */
const bySku = (sales: Sale[]): Breakdown[] =>
  [...new Set(sales.map(({ goods }) => goods))].map(item => ({
    id: item.id,
    name: item.name,
    sales: sales.filter(({ goods }) => goods === item),
  }));
/**
 * Assigns sales by the remainder of the goods id. With six shops, goods 13 leaves 1 and belongs to
 * the second shop, 9002. Shops without sales stay in the result with an empty list.
 */
const byShop = (sales: Sale[]): Breakdown[] =>
  shops.map((name, at) => ({
    id: 9001 + at,
    name,
    shopAddress: `朝阳区望京东路${at * 7 + 1}号`,
    sales: sales.filter(({ goods }) => goods.id % shops.length === at),
  }));

export const supplier: Handlers = {
  '/statistic/supplierRealtimeDataDetail': ({ body }) => {
    const sales = today(body.cityId);
    const byCity = cities.map(city => ({
      id: city.cityId,
      name: city.cityName,
      sales: inCity(sales, city.cityId),
    }));
    return {
      city: realtimeRows(
        byCity.filter(row => row.sales.length > 0),
        body,
      ),
      sku: realtimeRows(bySku(sales), body),
      company: realtimeRows(byShop(sales), body),
    };
  },
  '/statistic/supplierRealtimeDataShopDetail': ({ body }) => {
    const sales = today(body.cityId).filter(({ goods }) => goods.id === Number(body.companyId));
    return {
      company: realtimeRows(
        byShop(sales).filter(shop => shop.sales.length > 0),
        body,
      ),
    };
  },
  '/statistic/supplierRealtimeDataSkuDetail': ({ body }) => {
    // An id that matches no shop leads to an empty list, not to a refusal.
    const shop = byShop(today(body.cityId)).find(({ id }) => id === Number(body.skuId));
    return { sku: realtimeRows(bySku(shop?.sales ?? []), body) };
  },
};
