import type { DistributionOrderItem } from './api';

/** A line of 2箱, which are 40斤, on its way to the merchant. */
export const sampleLine = (fields: Partial<DistributionOrderItem> = {}): DistributionOrderItem => ({
  omcOrderItemId: 1,
  orderId: 20417300,
  orderStatus: 23,
  status: '',
  source: 1,
  skuId: 7,
  skuName: '番茄（沙瓤，直径6-8厘米）',
  companyId: 5501,
  companyName: '京华国际大酒店餐饮管理有限公司中央厨房采购部',
  receiverPhone: '13601239078',
  receiverAddress: '北京市丰台区南四环西路128号院3号楼',
  skuUnit: '箱',
  skuPriceUnit: '斤',
  expectNum: 2,
  expectWeight: 40,
  unitPriceNum: 20_000,
  distributeWeight: '',
  deliveryDateStr: '2026-03-12 05:30',
  ...fields,
});
