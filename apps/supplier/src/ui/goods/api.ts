/*
 * Fetches a product's inspection standards and its attributes by `skuId`, passing both answers
 * through `accepted`. The types leave nearly everything optional, so callers must supply their own
 * fallbacks.
 */
import { api } from '../../core/server/api';
import { accepted } from '../../core/server/envelope';

/** One point that the warehouse checks when it receives the goods. */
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

/**
 * A null, missing or empty list means the same to the sheet: no such group.
 */
export interface GoodsAttributes {
  coreAttrList?: GoodsAttribute[] | null;
  managementAttrList?: GoodsAttribute[] | null;
  qualityAttrList?: GoodsAttribute[] | null;
}

export const fetchStandards = (skuId: number | string) =>
  accepted(api.fetchStandardOfGoods<{ list?: GoodsStandard[] | null }>({ skuId }));
export const fetchAttributes = (skuId: number | string) =>
  accepted(api.fetchPropertiesOfGoods<GoodsAttributes>({ skuId }));
