import { api } from '../../core/server/api';

/** One checked indicator of the warehouse's acceptance. */
export interface GoodsStandard {
  inspectionName?: string;
  desc?: string;
  images?: string[] | null;
  standardStr?: string;
  discardStandardStr?: string;
}

export interface GoodsAttribute {
  attrItem?: string;
  attrDesc?: string;
  valueDesc?: string;
}

export interface GoodsAttributes {
  coreAttrList?: GoodsAttribute[] | null;
  managementAttrList?: GoodsAttribute[] | null;
  qualityAttrList?: GoodsAttribute[] | null;
}

// A refusal comes back as its envelope, in which none of these fields is present: it counts as empty.
export const fetchStandards = (skuId: number | string) =>
  api.fetchStandardOfGoods<{ list?: GoodsStandard[] | null } | null>({ skuId });
export const fetchAttributes = (skuId: number | string) =>
  api.fetchPropertiesOfGoods<GoodsAttributes | null>({ skuId });
