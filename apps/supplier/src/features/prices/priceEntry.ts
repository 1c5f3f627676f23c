import { unitPrice } from '../../core/format/decimals';

/** A price in yuan; goods may have none yet. */
export const priceText = (price?: number | null): string =>
  price == null ? '暂无' : `￥${unitPrice(price)}`;

/** The parts of a price, as typed. */
export const noPrices = { basePrice: '', transportationFee: '', packageProcessFee: '' };

export type Prices = typeof noPrices;
export type PriceName = keyof Prices;

export const priceLabels: Record<PriceName, string> = {
  basePrice: '裸价',
  transportationFee: '运费',
  packageProcessFee: '包装加工费',
};
export const priceNames = Object.keys(priceLabels) as PriceName[];

/** Yuan with at most two decimals; a point at the end is allowed. */
const isAmount = (text: string) => /^\d+(\.\d{0,2})?$/.test(text);

/** The price of the goods must be above 0. Fees may be 0 or left out. */
const isRight = (name: PriceName, text: string) =>
  name === 'basePrice' ? isAmount(text) && Number(text) > 0 : text === '' || isAmount(text);

/** The message for the first wrong part; nothing when all are right. */
export function mistakeIn(prices: Prices): string | undefined {
  const wrong = priceNames.find(name => !isRight(name, prices[name]));
  return wrong && `${priceLabels[wrong]}格式不正确, 小数点后面保留两位数字且大于零`;
}

export const totalOf = (prices: Prices) =>
  priceNames.reduce((sum, name) => sum + (Number.parseFloat(prices[name]) || 0), 0).toFixed(2);
