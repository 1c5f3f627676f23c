import { type Goods, goods } from './goods';
import { day } from './purchaseOrders';

/** Where the sample suppliers sell; each has an account of its own for every city. */
export const cities = [
  { cityId: 1, cityName: '北京' },
  { cityId: 2, cityName: '上海' },
  { cityId: 3, cityName: '成都' },
  { cityId: 35, cityName: '黔东南苗族侗族自治州' },
];
export type City = (typeof cities)[number];

export interface Sale {
  city: City;
  goods: Goods;
  /** The sold quantity. `ordered` is how much was ordered, and `late` how much arrived too late. */
  quantity: number;
  ordered: number;
  late: number;
  /** Whole cents. */
  amount: number;
  shops: number;
}

const millisecondsOfDay = 86_400_000;
export const dayNumber = (date: Date) =>
  Math.round(Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()) / millisecondsOfDay);

/** A factor that is always the same for a day, and higher at weekends. */
function wave(number: number, seed: number) {
  const weekend = number % 7 < 2 ? 1.4 : 1;
  return weekend * (1 + 0.35 * Math.sin(number / 5 + seed) + ((number * 31 + seed * 17) % 13) / 40);
}

const kept = new Map<number, Sale[]>();

/** The sales of a day. All larger figures are sums of these. */
export function salesOf(date: Date): Sale[] {
  const number = dayNumber(date);
  let sales = kept.get(number);
  if (!sales) {
    sales = cities.flatMap((city, cityAt) =>
      goods.map((item, at) => {
        const quantity = Math.round((wave(number, at + cityAt * 3) * 60) / (1 + cityAt) / (1 + (at % 5)));
        const ordered = quantity + ((number + at) % 9 === 0 ? 2 : 0);
        const late = (number + at) % 11 === 0 ? 1 : 0;
        const amount = Math.round(quantity * item.content * item.price * 100);
        return { city, goods: item, quantity, ordered, late, amount, shops: Math.ceil(quantity / 4) };
      }),
    );
    kept.set(number, sales);
  }
  return sales;
}

/** The sales of all days from the first to the last, both given as days ago. */
export const salesBetween = (first: number, last: number): Sale[] =>
  Array.from({ length: Math.max(0, first - last + 1) }, (_, at) => salesOf(day(at - first))).flat();

export const add = (values: number[]) => values.reduce((total, value) => total + value, 0);
export const sum = (sales: Sale[], of: (sale: Sale) => number) => add(sales.map(of));
export const quantity = (sales: Sale[]) => sum(sales, sale => sale.quantity);
export const money = (sales: Sale[]) => sum(sales, sale => sale.amount) / 100;
export const inCity = (sales: Sale[], cityId: unknown) =>
  cityId ? sales.filter(({ city }) => city.cityId === Number(cityId)) : sales;
