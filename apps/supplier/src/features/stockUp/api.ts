import { api } from '../../core/server/api';
import { accepted } from '../../core/server/envelope';
import type { Option } from '../../ui/DropDownSelectList';

/** What one warehouse sells and holds of one kind of goods. */
export interface StockReferenceItem {
  /** 1: the goods are on promotion. */
  isPromotion?: number;
  promotionResDTO?: {
    /** 1: a quantity to stock up with is given. */
    haveReferenceStockWeight?: number;
    referenceStockWeight?: number | string;
  } | null;
  skuDTO?: Option | null;
  warehouseName: string;
  historyAvgWeight?: number | string;
  forecastSalesStr?: string;
  storedWeightStr?: string;
  predictSaleDayNumStr?: string;
  realTimeSalesStr?: string;
}

interface StockReference {
  rows?: StockReferenceItem[];
  /** 2: goods without a promotion show their past sales, and the cards can be filtered. */
  type?: number;
}

/** The options of a choice; `undefined` when the answer is not a list. */
async function optionsOf(call: Promise<unknown>): Promise<Option[] | undefined> {
  const answer = await call;
  return Array.isArray(answer) ? answer : undefined;
}

export const fetchWarehouses = () => optionsOf(api.listWareHouseCoordsByCity());
export const fetchSortOrders = () => optionsOf(api.listReferenceSortType());

export const fetchStockReference = (sortType: Option['id'], warehouseId?: Option['id']) =>
  accepted(
    api.listSalesBySkuWarehouse<StockReference>({
      sortType,
      ...(warehouseId === undefined ? {} : { warehouseId }),
    }),
  );
