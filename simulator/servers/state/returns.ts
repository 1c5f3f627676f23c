import { supplierState } from '../World';
import { type Goods, goods } from './goods';
import { day } from './purchaseOrders';
import { type Warehouse, warehouses } from './warehouses';

/** 0 取消, 2 待审批, 3 通过, 4 不通过, 5 已出库, 6 待供应商确认, 7 供应商不通过; others wait as well. */
type ReturnStatus = 0 | 1 | 2 | 3 | 4 | 5 | 6 | 7;

export interface Return {
  no: string;
  status: ReturnStatus;
  goods: Goods;
  warehouse: Warehouse;
  createdAt: Date;
  updatedAt: Date;
  weight: number;
  reason: string;
  failReason: string;
}

const hour = 3_600_000;
const reasons = [
  '腐烂变质，不符合入库标准',
  '规格不符：直径小于订单要求',
  '超出订单数量',
  '外包装破损、渗水，无法二次销售，已与送货司机当面核对并拍照留存',
];
/** The first ones wait for the supplier: one with hours left, one with a minute left, and an expired one. */
const waitingHours = [3.4, 23.98, 30];

export const returns = supplierState(supplierId =>
  Array.from({ length: 64 }, (_, at): Return => {
    const createdAt = day(-Math.floor(at * 0.7), 9 - (at % 3), (at * 13) % 60);
    const waited = waitingHours[at];
    const status = waited === undefined ? (([5, 2, 3, 4, 7, 0, 5, 1, 5, 6] as const)[at % 10] ?? 5) : 6;
    return {
      no: `TH${supplierId}${String(90_400 - at)}`,
      status,
      goods: goods[(at * 5 + 2) % goods.length]!,
      warehouse: warehouses[at % warehouses.length]!,
      createdAt,
      updatedAt: waited === undefined ? createdAt : new Date(Date.now() - waited * hour),
      weight: [2.5, 40, 12.75, 0.5, 1800][at % 5]!,
      reason: reasons[at % reasons.length]!,
      failReason: status === 4 ? '商品已超过可退货时限（入库后48小时），请与仓库协商处理' : '',
    };
  }),
);
