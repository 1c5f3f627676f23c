/*
 * Serves a supplier's price pages from the quotation rows of the call. The listings project those
 * rows into the fields the client expects, while a submission writes its result onto the row it
 * finds, so bids and ordinary quotes share one source. A row with a running bid is repriced, and
 * other rows take a new quote that counts towards the daily limit.
 */
import { type Call, type Handlers, list, Refusal } from '../call';
import { bidSecondsLeft, type Quotation, quotations, reviewing } from '../state/quotations';

const mostQuotes = 4;

/**
 * The fruit pattern is tested before the egg pattern, and a name that matches neither counts as a
 * vegetable.
 */
const goodsFields = ({ goods, isOnline }: Quotation) => ({
  luStandardItemId: goods.id,
  skuName: goods.name,
  class1Str: /苹果|橘|香蕉|葡萄|西瓜|柠檬|牛油果/.test(goods.name)
    ? '水果'
    : /蛋/.test(goods.name)
      ? '禽蛋'
      : '蔬菜',
  skuIsOnline: isOnline ? 1 : 0,
});

/** Yuan from a text with at most two decimals. An empty text is 0. */
function amount(text: unknown, name: string): number {
  if (text === '' || text === undefined) return 0;
  // Accepts "12", "12." and "12.50", but refuses "-1", ".5" and "1.234".
  if (!/^\d+(\.\d{0,2})?$/.test(String(text))) throw new Refusal(`${name}格式不正确`);
  return Number(text);
}

/**
 * An empty base price reads as 0 and is refused, while empty fees simply add nothing. Rounding the
 * sum removes binary remainders, so 0.1 + 0.2 gives 0.3.
 */
function quotedPrice({ body }: Call): number {
  const base = amount(body.basePrice, '裸价');
  if (base === 0) throw new Refusal('裸价必须大于零');
  const fees = amount(body.transportationFee, '运费') + amount(body.packageProcessFee, '包装加工费');
  return Number((base + fees).toFixed(2));
}

export const supplier: Handlers = {
  '/srmSupPrice/listCurrentPrice': call =>
    quotations(call).map((row, at) => ({
      ...goodsFields(row),
      // New goods have no price yet.
      currentPrice: at % 9 === 8 ? null : row.goods.price,
    })),

  '/srmSupPrice/listSpInfo': call =>
    quotations(call).map(row => ({
      ...goodsFields(row),
      supplierContentId: row.supplierContentId,
      currentPrice: row.goods.price,
      priceUnit: row.goods.priceUnit,
      remaindTime: bidSecondsLeft(row),
      status: row.status,
      statusStr: row.statusStr,
      todayDeclarePrice: row.declared ?? null,
      offerNum: row.offerNum,
    })),

  '/srmSupPrice/getBidPriceAndState': call => {
    const asked = new Set(list(call.body.supplierContentIdStr).map(Number));
    return quotations(call)
      .filter(({ supplierContentId, bid }) => bid && asked.has(supplierContentId))
      .map(row => ({
        supplierContentId: row.supplierContentId,
        state: bidSecondsLeft(row) > 0 ? 1 : 2,
        price: row.bid?.price,
      }));
  },

  '/srmSupPrice/submit': call => {
    const row = quotations(call).find(
      ({ supplierContentId }) => supplierContentId === Number(call.body.supplierContentId),
    );
    if (!row) throw new Refusal('商品不存在');
    const price = quotedPrice(call);
    // This check comes before the bid branch, so it limits bids as well. At a current price of 2,
    // a total of 6 passes and 6.01 is refused.
    if (price > row.goods.price * 3) throw new Refusal('报价超过当前价格的3倍，请核实后重新提交');
    // Repricing a running bid returns early and leaves offerNum as it was.
    if (row.bid && bidSecondsLeft(row) > 0) {
      row.bid.price = price;
      return null;
    }
    // A row with offerNum 3 may still be quoted and moves to 4; the next attempt stops here.
    if (row.offerNum >= mostQuotes) throw new Refusal('今日报价次数已用完');
    Object.assign(row, { declared: price, status: reviewing, statusStr: '', offerNum: row.offerNum + 1 });
    return null;
  },
};
