/*
 * Takes direct sales from dispatch to arrival, with a code texted to the merchant as proof of
 * receipt. A line starts in order status 21, moves to 23 when dispatched, and is then marked as
 * having a code. Entering that code completes the arrival, and cancelling it makes the line ready
 * for a new one. The lines and the codes sent for them are shared state, so a code must be
 * forgotten whenever its lines are done or cancelled.
 */
import { type Call, type Handlers, list, page, Refusal } from '../call';
import { arrive, codeFor, directSales, type SaleLine } from '../state/directSales';
import { lockGoodsPlans } from '../state/lockGoodsPlans';
import { sendText } from '../textMessages';

type Check = Record<string, unknown>;

/** The batch calls send one field with JSON text, the others send the fields of a single line. */
const checksOf = ({ body }: Call): Check[] =>
  body.batchCheckParams === undefined ? [body] : list<Check>(body.batchCheckParams);

/**
 * Callers name the order status the line must have, which keeps the steps in order: a line can't
 * be dispatched twice or get a code before dispatch.
 */
function lineOf(call: Call, { fOmcOrderItem }: Check, orderStatus: number): SaleLine {
  const line = directSales(call).lines.find(({ omcOrderItemId }) => omcOrderItemId === Number(fOmcOrderItem));
  if (!line) throw new Refusal('订单不存在');
  if (line.orderStatus !== orderStatus) throw new Refusal('订单状态已变化，请刷新后重试');
  return line;
}

/**
 * Refuses 0, negative amounts and anything that isn't a number.
 */
function quantityOf({ distributeWeight }: Check): number {
  const quantity = Number(distributeWeight);
  if (!(quantity > 0)) throw new Refusal('数量必须大于0');
  return quantity;
}

/**
 * Without a company id every line passes, which is how the lists show all merchants.
 */
const ofCompany = (companyId: unknown) => (line: SaleLine) =>
  !companyId || line.companyId === Number(companyId);

/** Cancels the codes of these lines. Other lines with the same code keep it. */
function forget(call: Call, lines: SaleLine[]) {
  const sales = directSales(call);
  // The lines have to go first, because the next step drops the codes that have none left.
  for (const sent of sales.codes) sent.lines = sent.lines.filter(line => !lines.includes(line));
  sales.codes = sales.codes.filter(sent => sent.lines.length > 0);
}

export const supplier: Handlers = {
  '/dsmpSupDistribution/mapListDistributionOrderNew': call => {
    const { orderStatus, verifyType, companyId } = call.body;
    const rows = directSales(call)
      .lines.filter(line => line.orderStatus === Number(orderStatus))
      .filter(line => !verifyType || line.status === '')
      .filter(ofCompany(companyId));
    return { ...page(rows, call.body), extDataMap: { roleId: 1 } };
  },

  '/dsmpSupDistribution/mapListDistributionOrderVerifying': call => {
    // One group is the lines under one code. Groups that the company filter empties are left out,
    // so they don't take up places on a page.
    const groups = directSales(call)
      .codes.map(({ lines }) => lines.filter(ofCompany(call.body.companyId)))
      .filter(lines => lines.length > 0);
    return { ...page(groups, call.body), extDataMap: { roleId: 1 } };
  },

  '/dsmpSupDistribution/getDsmpOrderCompanyList': call => {
    const { orderStatus, verifyType } = call.body;
    // A verifyType of 2 asks for merchants with lines under a code, any other value for those with
    // lines that have none.
    const withCode = Number(verifyType) === 2;
    // The Map keeps one entry per company id, however many lines the company has.
    const names = new Map(
      directSales(call)
        .lines.filter(line => line.orderStatus === Number(orderStatus) && (line.status !== '') === withCode)
        .map(({ companyId, companyName }) => [companyId, companyName]),
    );
    return [...names].map(([companyId, companyName]) => ({ companyId, companyName }));
  },

  '/dsmpSupDistribution/changeOmcOrderNew': call => {
    const line = lineOf(call, call.body, 21);
    line.distributeWeight = quantityOf(call.body);
    line.orderStatus = 23;
    return { code: 1 };
  },

  /** Each merchant gets one code for all its lines in the request. */
  '/dsmpSupDistribution/sendCompanySmsBatch': call => {
    // Every line and quantity is looked up before anything changes, so one bad entry refuses the
    // whole batch and leaves the other lines untouched.
    const arrivals = checksOf(call).map(check => ({
      line: lineOf(call, check, 23),
      quantity: quantityOf(check),
    }));
    if (arrivals.some(({ line }) => line.status !== '')) throw new Refusal('验证码已发送，请勿重复操作');
    if (arrivals.some(({ line, quantity }) => quantity > line.expectWeight)) {
      throw new Refusal('到货量不能大于下单量');
    }
    // The quantity that arrived replaces the one given at dispatch. It may be lower than ordered,
    // but not higher.
    for (const { line, quantity } of arrivals)
      Object.assign(line, { distributeWeight: quantity, status: '1' });
    const merchants = new Set(arrivals.map(({ line }) => line.companyId));
    // Lines of merchants 7, 7 and 9 lead to two codes and two texts. The code and the phone number
    // come from the merchant's first line.
    for (const companyId of merchants) {
      const lines = arrivals.map(({ line }) => line).filter(ofCompany(companyId));
      const code = codeFor(lines[0]!);
      directSales(call).codes.push({ code, lines });
      sendText(call.world, lines[0]!.receiverPhone, `您的收货验证码是${code}，收到货后请告诉送货人`);
    }
    return { code: 1 };
  },

  '/dsmpSupDistribution/cancelVerifyCodeBatch': call => {
    const lines = checksOf(call).map(check => {
      const line = lineOf(call, check, 23);
      // The line must also belong to the order named in the request.
      if (line.orderId !== String(check.fMallOrder)) throw new Refusal('订单不存在');
      return line;
    });
    for (const line of lines) line.status = '';
    forget(call, lines);
    return { code: 1 };
  },

  '/dsmpSupDistribution/checkOmcVerifyCodeBatch': call => {
    const lines = checksOf(call).map(check => {
      const line = lineOf(call, check, 23);
      // The code is looked up through the line, so a code sent for other lines doesn't fit here.
      const sent = directSales(call).codes.find(found => found.lines.includes(line));
      if (sent?.code !== check.verifyCode) throw new Refusal('验证码错误，请重新输入');
      return line;
    });
    // Runs only after every code in the batch has matched. The codes are dropped last, since they
    // are needed for the check.
    lines.forEach(arrive);
    forget(call, lines);
    return { code: 1 };
  },

  '/dsmpSupDistribution/listByDsLockGoodsPlanWithPage': ({ body }) => {
    const states = list(body.statusListStr).map(Number);
    return page(
      lockGoodsPlans.filter(({ state }) => states.includes(state)),
      body,
    );
  },
};
