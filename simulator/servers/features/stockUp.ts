/*
 * Suggests what to stock up on by setting average sales against stock for goods in each warehouse.
 * The cards are computed once when the module loads and are shared by all requests, which only
 * filter and sort them.
 */
import type { Handlers } from '../call';
import { goods } from '../state/goods';
import { warehouses } from '../state/warehouses';

const falling = 1;
const sortTypes = [
  { id: falling, name: '历史平均销量降序' },
  { id: 2, name: '历史平均销量升序' },
];

/** How much a warehouse sells a day and still has in stock, in price units. */
const cards = warehouses.flatMap((warehouse, place) =>
  goods
    .filter((_, at) => (at + place) % 2 === 0)
    .map((item, at) => {
      // The smallest value is 40, so the division by sold below cannot meet zero. The first item
      // of the first warehouse sells 40 and stores 15.5, which lasts 0.4 days.
      const sold = ((at * 37 + place * 53) % 90) * 12.5 + 40;
      const stored = ((at * 29 + place * 31) % 70) * 18 + 15.5;
      // Marks the second of each five items in a warehouse. The other cards have null as their
      // promotion.
      const isPromotion = at % 5 === 1 ? 1 : 0;
      return {
        warehouseId: warehouse.id,
        warehouseName: warehouse.name,
        isPromotion,
        promotionResDTO: isPromotion
          ? {
              haveReferenceStockWeight: at % 2,
              referenceStockWeight: `${Math.round(sold * 2.4)}${item.priceUnit}`,
            }
          : null,
        skuDTO: { id: item.id, name: item.name },
        historyAvgWeight: sold,
        forecastSalesStr: `${Math.round(sold * 1.2)}${item.priceUnit}`,
        storedWeightStr: `${stored}${item.priceUnit}`,
        predictSaleDayNumStr: `${(stored / sold).toFixed(1)}天`,
        realTimeSalesStr: `${Math.round(sold * 0.4)}${item.priceUnit}`,
      };
    }),
);

export const supplier: Handlers = {
  '/supReferenceToStock/listReferenceSortType': () => sortTypes,

  '/supReferenceToStock/listSalesBySkuWarehouse': ({ body, supplierId }) => {
    // A sort type other than the falling one, or none at all, sorts upwards.
    const direction = Number(body.sortType) === falling ? -1 : 1;
    // The filter creates a new array, so sorting in place leaves the shared cards in their order.
    const rows = cards
      .filter(({ warehouseId }) => !body.warehouseId || warehouseId === Number(body.warehouseId))
      .sort((a, b) => direction * (a.historyAvgWeight - b.historyAvgWeight));
    // Suppliers of the second passport get forecasts only, without a choice of warehouses.
    return { rows, type: supplierId >= 7200 ? 1 : 2 };
  },
};
