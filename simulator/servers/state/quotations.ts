import { supplierState } from '../World';
import { type Goods, goods } from './goods';

/** Codes of a quotation's state. */
export const reviewing = 3;

export interface Quotation {
  goods: Goods;
  supplierContentId: number;
  isOnline: boolean;
  status: number;
  statusStr: string;
  /** Yuan, today's last quote. */
  declared?: number;
  offerNum: number;
  /** A bid takes any number of quotes until it ends. */
  bid?: { end: number; price: number };
}

type Sample = Partial<Pick<Quotation, 'isOnline' | 'status' | 'statusStr' | 'offerNum'>> & {
  /** Today's quote, as a factor of the current price. */
  quoted?: number;
  /** How long a bid still runs. */
  bidSeconds?: number;
};

/** In the order of the goods; the rest has not been quoted today. */
const samples: Sample[] = [
  {},
  { bidSeconds: 95, quoted: 0.98 },
  { bidSeconds: 3 * 3600 + 125, quoted: 1.02 },
  { status: reviewing, offerNum: 2, quoted: 0.97 },
  { status: 31, offerNum: 1, quoted: 1 },
  { status: 4, offerNum: 4, quoted: 1.6 },
  { status: 1, offerNum: 1, quoted: 0.95 },
  { status: 2, statusStr: '今日已确认无货' },
  { status: 10, offerNum: 3, quoted: 1.1 },
  { status: 11, offerNum: 1, quoted: 1.05 },
  { isOnline: false },
  { isOnline: false, bidSeconds: 1500, quoted: 1 },
  { isOnline: false, status: 31, offerNum: 1, quoted: 1 },
];

const yuan = (amount: number) => Number(amount.toFixed(2));

export const quotations = supplierState(() =>
  goods.map((item, at): Quotation => {
    const { quoted, bidSeconds, ...sample } = samples[at] ?? {};
    const price = quoted && yuan(item.price * quoted);
    return {
      goods: item,
      supplierContentId: 880_100 + at,
      isOnline: true,
      status: 0,
      statusStr: '',
      offerNum: 0,
      ...sample,
      ...(bidSeconds
        ? { bid: { end: Date.now() + bidSeconds * 1000, price: price ?? 0 } }
        : { declared: price }),
    };
  }),
);

/** Seconds until the bid ends; 0 without one. */
export const bidSecondsLeft = ({ bid }: Quotation) =>
  bid ? Math.max(0, Math.ceil((bid.end - Date.now()) / 1000)) : 0;
