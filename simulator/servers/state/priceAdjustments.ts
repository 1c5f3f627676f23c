import { supplierState } from '../World';
import { type Goods, goods } from './goods';
import { day } from './purchaseOrders';
import { warehouses } from './warehouses';

/** The outcome, with the codes of the list's filter: 1 待确认, 2 确认生效, 3 系统生效, 4 调整失败. */
export type Outcome = 1 | 2 | 3 | 4;

export interface PriceAdjustment {
  id: number;
  outcome: Outcome;
  goods: Goods;
  warehouseName: string;
  reason: string;
  /** Yuan. */
  before: number;
  after: number;
  createdAt: Date;
  deadline: Date;
  weight: number;
}

const hour = 3_600_000;
const reasons = [
  '市场行情下跌',
  '到货品质低于订单标准，按二级果结算',
  '报价录入错误：供应商报价时误将箱价填写为斤价，经采购与供应商电话核对后发起调整',
];

/** Most wait or are long decided; the second one's deadline has passed a moment ago. */
const outcomes: Outcome[] = [1, 1, 1, 2, 3, 4, 2, 3];
const hoursLeft = [29.08, -0.1, 2.3];

export const priceAdjustments = supplierState(() =>
  Array.from({ length: 46 }, (_, at): PriceAdjustment => {
    const item = goods[(at * 7) % goods.length]!;
    const createdAt = day(at < 24 ? -(at % 6) : -(at - 17) * 3, 10, at);
    return {
      id: 330_900 - at,
      outcome: at < 3 ? 1 : outcomes[3 + (at % 5)]!,
      goods: item,
      warehouseName: warehouses[at % 3]!.name,
      reason: reasons[at % 3]!,
      before: item.price,
      after: Math.round(item.price * 92) / 100,
      createdAt,
      deadline: new Date(at < 3 ? Date.now() + hoursLeft[at]! * hour : createdAt.getTime() + 48 * hour),
      weight: 20 + at * 15,
    };
  }),
);
