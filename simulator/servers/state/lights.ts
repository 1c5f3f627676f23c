/*
 * Makes 31 sample quality lights for a supplier, each two days older than the one before and each
 * lasting 30 days. Later ones have therefore already ended, whatever isOn says.
 */
import { supplierState } from '../World';
import { type Goods, goods } from './goods';
import { day } from './purchaseOrders';
import { type Warehouse, warehouses } from './warehouses';

/** A quality light on goods in one warehouse. */
export interface Light {
  goods: Goods;
  warehouse: Warehouse;
  isOn: boolean;
  /** 1 yellow, 2 red, 3 yellow and close to red. */
  colour: 1 | 2 | 3;
  /** 1 quality, 2 delay, 3 shortage. */
  fault: 1 | 2 | 3;
  reason: string;
  from: Date;
  until: Date;
}

/**
 * The order must follow the fault codes, since one remainder picks both: position 4 gives 4 % 3 =
 * 1, the delay text and fault 2.
 */
const reasons = [
  '近7天品质问题率6.2%，超过门槛值5%',
  '近7天晚点3次，超过门槛值2次',
  '近7天缺货率11%，超过门槛值8%；已影响望京、国贸两个商圈的次日达订单，请尽快恢复供应',
];

export const lights = supplierState(() =>
  Array.from({ length: 31 }, (_, at): Light => {
    const kind = at % 3;
    return {
      goods: goods[(at * 16 + Math.floor(at / 3)) % goods.length]!,
      warehouse: warehouses[at % warehouses.length]!,
      isOn: at % 5 !== 3,
      colour: at % 4 === 2 ? 2 : at % 8 === 1 ? 3 : 1,
      fault: (kind + 1) as Light['fault'],
      reason: reasons[kind]!,
      from: day(-2 * at),
      until: day(30 - 2 * at),
    };
  }),
);
