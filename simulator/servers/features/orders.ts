/*
 * Answers the calls on purchase orders: listing lines, confirming, delivering, signing in and
 * reporting stocked goods, plus the standards of a product. The changing calls first turn the ids
 * sent into order lines with linesOf, make their checks and only then hand the lines to the
 * purchase order state. A refusal there leaves the orders as they were, with no line of a batch
 * changed. The reports filter by the day on which a line was stocked.
 */
import { type Call, type Handlers, list, Refusal } from '../call';
import { goods } from '../state/goods';
import {
  allLines,
  answer,
  awaitingStock,
  type OrderLine,
  purchaseOrders,
  signIn,
  startDelivery,
  waiting,
  withLines,
} from '../state/purchaseOrders';
import { warehouses } from '../state/warehouses';
import { dayText, orderRecord } from '../state/wireOrders';

/**
 * The status codes that a supplier may send, with the names that the order state uses.
 */
const answers = { 2: 'available', 4: 'unavailable' } as const;

/** The lines with these ids, all of which the supplier must have. */
function linesOf(call: Call, sent: unknown) {
  const ids = new Set(list(sent).map(Number));
  const lines = allLines(purchaseOrders(call)).filter(({ id }) => ids.has(id));
  // The set drops repeated ids, so 5 sent twice counts once. Fewer lines than ids means that at
  // least one id isn't this supplier's, and then the whole batch is refused.
  if (lines.length === 0 || lines.length < ids.size) throw new Refusal('订单不存在');
  return lines;
}

/**
 * Two outcomes differ here: an unknown product is refused, while undefined means a known product
 * without a standard, which callers answer with an empty result.
 */
const standardsOf = (skuId: unknown) => {
  const found = goods.find(({ id }) => id === Number(skuId));
  if (!found) throw new Refusal('商品不存在');
  // Goods sold by the piece have no standard yet.
  return found.isWeight ? found : undefined;
};

const photo = (origin: string, name: string) => `${origin}/images/goods/${encodeURIComponent(name)}.svg`;

export const supplier: Handlers = {
  '/procurementorder/listSupOrder': call => {
    const { itemStatus, exceptionStatus } = call.body;
    // Any itemStatus but 1 selects the lines awaiting stock. An exceptionStatus of 1 overrides
    // both choices.
    const byStatus = Number(itemStatus) === 1 ? waiting : awaitingStock;
    const wanted =
      Number(exceptionStatus) === 1 ? (line: OrderLine) => line.exception !== undefined : byStatus;
    return withLines(purchaseOrders(call), wanted).map(orderRecord);
  },

  '/procurementorder/confirmPurchaseOrder': call => {
    // Number() accepts the code as text. Any code but 2 and 4 gives undefined, which is refused
    // below.
    const status = answers[Number(call.body.status) as keyof typeof answers];
    const lines = linesOf(call, call.body.poiIdListStr);
    if (!status) throw new Refusal('订单状态有误');
    // One line that has been answered already stops the whole batch, so no line is answered twice.
    if (!lines.every(waiting)) throw new Refusal('部分订单已确认，请刷新后重试');
    answer(lines, status);
    return { code: 1 };
  },

  '/procurementorder/batchSupplierDeliveryOrder': call => {
    startDelivery(linesOf(call, call.body.procurementOrderItems));
    return { code: 1 };
  },

  '/procurementorder/batchSupplierSigninOrder': call => {
    const lines = linesOf(call, call.body.poiList);
    // All lines must belong to the warehouse where the supplier signs in; a single one from
    // elsewhere refuses them all.
    if (lines.some(({ order }) => order.warehouse.id !== Number(call.body.warehouseId))) {
      throw new Refusal('不能跨仓签到');
    }
    signIn(lines);
    return { code: 1 };
  },

  '/public/listWareHouseCoordsByCity': () =>
    warehouses.map(warehouse => ({ ...warehouse, warehouseId: warehouse.id })),

  '/procurementorder/listInstockCountWithPage': call => {
    // Both bounds are days written as YYYY-MM-DD, whose text order is also their date order. Plain
    // string comparison therefore works, and both bounds are included.
    const { gteInstockTimeStr: from, lteInstockTimeStr: to } = call.body;
    // Collects one total per day, keyed by that day's text.
    const days = new Map<string, { instockDate: string; instockCount: number; instockAmount: number }>();
    const stocked = withLines(purchaseOrders(call), ({ stockedAt }) => stockedAt !== undefined);
    for (const line of stocked.flatMap(order => orderRecord(order).items)) {
      const instockDate = line.instockTimeStr.slice(0, 10);
      if (instockDate < from || instockDate > to) continue;
      const total = days.get(instockDate) ?? { instockDate, instockCount: 0, instockAmount: 0 };
      total.instockCount += 1;
      // Rounded after each addition so that binary fractions don't pile up: 0.1 + 0.2 is stored as
      // 0.3. The amount stays a number until the end, because it is still added to.
      total.instockAmount = Number((total.instockAmount + line.instockAmount).toFixed(2));
      days.set(instockDate, total);
    }
    // Comparing b with a puts the newest day first.
    const rows = [...days.values()].sort((a, b) => b.instockDate.localeCompare(a.instockDate));
    // The app shows these amounts as they come.
    return {
      rows: rows.map(day => ({ ...day, instockAmount: day.instockAmount.toFixed(2) })),
      extDataMap: {
        countInstockPoi: rows.reduce((sum, { instockCount }) => sum + instockCount, 0),
        countALlAmountInstock: rows.reduce((sum, { instockAmount }) => sum + instockAmount, 0).toFixed(2),
      },
    };
  },

  '/procurementorder/listSupInstockOrder': call => {
    const { gteInstockTimeStr: from, lteInstockTimeStr: to } = call.body;
    return withLines(purchaseOrders(call), ({ stockedAt }) => {
      // A line that isn't stocked yet has no day and is left out. The filter works on lines, not
      // on whole orders.
      const stocked = stockedAt && dayText(stockedAt);
      return stocked !== undefined && stocked >= from && stocked <= to;
    }).map(orderRecord);
  },

  '/node/fetchStandardOfGoods': ({ body, origin }) => {
    const found = standardsOf(body.skuId);
    if (!found) return { list: [] };
    return {
      list: [
        {
          inspectionName: '外观',
          desc: '新鲜、饱满，色泽均匀，无明显机械损伤',
          images: ['合格', '轻微损伤', '不合格'].map(name => photo(origin, name)),
          standardStr: '轻微损伤不超过5%',
          discardStandardStr: '腐烂、变质、虫蛀超过1%',
        },
        { inspectionName: '规格', desc: found.name, standardStr: '符合订单规格', discardStandardStr: '' },
      ],
    };
  },

  '/node/fetchPropertiesOfGoods': ({ body }) => {
    const found = standardsOf(body.skuId);
    if (!found) return {};
    // The specification joins three fields: content 5, price unit 斤 and unit 箱 read as 5斤/箱.
    return {
      coreAttrList: [
        {
          attrItem: '规格',
          attrDesc: '一个销售单位的含量',
          valueDesc: `${found.content}${found.priceUnit}/${found.unit}`,
        },
      ],
      managementAttrList: [{ attrItem: '计价单位', attrDesc: '', valueDesc: found.priceUnit }],
      qualityAttrList: [
        { attrItem: '等级', attrDesc: '按国家标准', valueDesc: '一级' },
        { attrItem: '产地', valueDesc: '以到货凭证为准' },
      ],
    };
  },
};
