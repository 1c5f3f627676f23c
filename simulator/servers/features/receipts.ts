/*
 * Lists a supplier's stocked orders, fines, rebates and charges for a requested period, with
 * totals. The last three are generated by samplesOf, which derives each record from its position
 * in ages, so the mix of amounts and states is repeatable. Stocked orders come from the purchase
 * order state and are filtered by the day on which a line was stocked. Both ends of a period are
 * included.
 */
import type { Call, Handlers } from '../call';
import { day, purchaseOrders, withLines } from '../state/purchaseOrders';
import { dayText, orderRecord, timeText } from '../state/wireOrders';

/**
 * Rounds to two decimals and keeps the unit, so 4799.997 becomes 4800.
 */
const cents = (value: number) => Number(value.toFixed(2));
/**
 * The total is rounded once at the end, which removes the binary remainders of adding decimals. An
 * empty list gives 0.
 */
const sum = (values: number[]) => cents(values.reduce((total, value) => total + value, 0));

/** The age of each record in days. There are none from two months ago. */
const ages = [0, 0, 1, 2, 3, 5, 6, 8, 11, 17, 24, 29, 33, 80, 96, 120, 150, 181];

/** One record for each age. Returns those in the requested period. */
const samplesOf =
  <Record>(make: (time: string, at: number) => Record) =>
  ({ body }: Call): Record[] =>
    ages.flatMap((age, at) => {
      // Spreads the times over the working day. Position 8 has age 11 and gets 16:56 eleven days
      // ago.
      const time = timeText(day(-age, 8 + (at % 9), (at * 7) % 60));
      // The first ten characters are the date, with year before month before day, so comparing
      // texts compares dates. The position belongs to the age and not to the filtered list, so a
      // record keeps its id and amounts whatever period is asked for.
      return time.slice(0, 10) >= body.gteCtStr && time.slice(0, 10) <= body.lteCtStr ? [make(time, at)] : [];
    });

const fineReasons = [
  ['送货超时', '晚到2小时15分，影响分拣'],
  ['商品质量不合格', ''],
  ['缺货未提前告知', '已与采购沟通，按合同第八条第三款执行；如有异议请在三个工作日内联系采购并提供凭证'],
];

const fines = samplesOf((time, at) => {
  const [fineReason, fineReasonNote] = fineReasons[at % 3]!;
  // Reasons repeat after three records and amounts after four, so twelve records pass before a
  // pair returns. An amount of 0 is shown as an empty text.
  const amount = [50, 200.5, 1280, 0][at % 4]!;
  return {
    amount,
    id: 5_230_118 - at,
    fineMoneySappStr: amount ? amount.toFixed(2) : '',
    fineTimeStr: time,
    fineReason,
    fineReasonNote,
  };
});

const rebates = samplesOf((time, at) => {
  const amount = 320.4 + at * 517.35;
  // Covers full, partial and no billing in turn. Position 1 has an amount of 837.75, of which 12.5
  // is billed.
  const billed = at % 3 === 0 ? amount : at % 3 === 1 ? 12.5 : 0;
  // The rebate period lies in the month of the record. Day 28 exists in each month, so the end
  // date is valid without working out the month's length.
  const month = time.slice(0, 7);
  return {
    amount,
    billed,
    id: 880_412 - at,
    rebateAmountStr: amount.toFixed(2),
    rebateTimeStr: time,
    billedAmountStr: billed.toFixed(2),
    startTimeStr: `${month}-01 00:00:00`,
    endTimeStr: `${month}-28 23:59:59`,
    remarks: at % 2 ? '月度采购返利' : '年度框架协议返利，按实际入库金额的1.2%计提，含促销活动补贴',
  };
});

const chargeTypes = ['平台技术服务费', '仓储装卸费', '质检费', '生鲜冷链运输与分拣加工服务费（含包装）'];

const charges = samplesOf((time, at) => {
  const amount = [100, 2680.75, 15_999.99, -60][at % 4]!;
  // Covers charges paid in full, by 30 percent and not at all. Position 7 is a negative charge of
  // -60, of which -18 counts as paid.
  const paid = at % 3 === 0 ? amount : at % 3 === 1 ? cents(amount * 0.3) : 0;
  return {
    amount,
    paid,
    id: 660_201 - at,
    chargeTypeStr: chargeTypes[at % 4],
    gatherTypeStr: at % 2 ? '货款抵扣' : '现金',
    amontStr: amount.toFixed(2),
    balanceStr: paid.toFixed(2),
    class1Name: at % 2 ? '蔬菜' : '水果',
    class2Name: at % 5 === 0 ? null : at % 2 ? '叶菜类' : '瓜果类',
    uTStr: time,
  };
});

export const supplier: Handlers = {
  '/procurementorder/listSupAllInstockOrder': call => {
    const { gteInstockTimeStr: from, lteInstockTimeStr: to } = call.body;
    return withLines(purchaseOrders(call), ({ stockedAt }) => {
      // A line that is not stocked yet has no date and is left out by the check for undefined
      // below.
      const stocked = stockedAt && dayText(stockedAt);
      return stocked !== undefined && stocked >= from && stocked <= to;
    }).map(order => {
      // The record is rebuilt with new line objects because this answer needs instockAmount as a
      // text with two decimals.
      const { items, ...record } = orderRecord(order);
      return {
        ...record,
        items: items.map(line => ({ ...line, instockAmount: line.instockAmount.toFixed(2) })),
      };
    });
  },

  '/supplierFine/mapListFineInfo': call => {
    // The rows keep the numeric amount beside its text, so the total can be added without parsing.
    const rows = fines(call);
    return { rows, count: rows.length, money: sum(rows.map(({ amount }) => amount)) };
  },

  '/supplierRebate/mapListRebateInfo': call => {
    const rows = rebates(call);
    return {
      rows,
      count: rows.length,
      rebateMoney: sum(rows.map(({ amount }) => amount)),
      billedMoney: sum(rows.map(({ billed }) => billed)),
    };
  },

  '/supplierChargeReceipts/mapListInfo': call => {
    const rows = charges(call);
    return {
      rows,
      count: rows.length,
      sumApplyAmount: sum(rows.map(({ amount }) => amount)),
      sumReceivedAmount: sum(rows.map(({ paid }) => paid)),
    };
  },
};
