import dayjs from 'dayjs';
import { timeOfSeconds } from '../../../core/format/dates';
import { centsToYuan, plus, thousandthsToYuan } from '../../../core/format/decimals';
import type { Fact } from '../../../ui/Facts';

type Amount = number | string;

/** A service receipt of the older form: amounts and quantities in thousandths, times in Unix seconds. */
export interface OlderReceipt {
  id: Amount;
  /** An appeal names the receipt by it. */
  bmsItemId?: Amount;
  cT?: number;
  /** 2: extra sorting; otherwise a loss. */
  chargeType?: Amount;
  chargeTypeStr?: string;
  gatherTypeStr?: string;
  /** 2: an adjustment of another receipt. */
  businessType?: Amount;
  amount?: Amount;
  processWeight?: Amount;
  lossQuantity?: Amount;
  lossAmount?: Amount;
  /** In hundredths of a percent. */
  lossQuantityRatio?: Amount;
  unitPrice?: Amount;
  priceUnit?: string;
  beforeAmount?: Amount;
  adjustAmount?: Amount;
  afterAmount?: Amount;
  beforeGradeFee?: Amount;
  adjustGradeFee?: Amount;
  afterGradeFee?: Amount;
  bmsAdjustAdjustReason?: string;
  originId?: Amount;
  originCt?: number;
  adjustQuality?: Amount;
  /** The purchase order. */
  fWmsReceive?: Amount;
  warehouseName?: string;
  skuName?: string;
  skuId?: Amount;
  class1Name?: string;
  class2Name?: string;
  gradeFee?: { billStatus?: number | null; refuseReason?: string } | null;
  poOrder?: { cT?: string } | null;
}

export const isSorting = ({ chargeType }: Pick<OlderReceipt, 'chargeType'>) => Number(chargeType) === 2;
export const isAdjustment = ({ businessType }: Pick<OlderReceipt, 'businessType'>) =>
  Number(businessType) === 2;

/** What an adjustment took off, without its sign. */
export const adjustedAmount = (receipt: OlderReceipt) =>
  thousandthsToYuan(isSorting(receipt) ? receipt.adjustGradeFee : receipt.adjustAmount);

export const olderHelp = (receipt: OlderReceipt): [title: string, text: string] =>
  isSorting(receipt)
    ? ['加强分拣费', '商品本身品质存在问题，仓库安排人力进行挑选，额外增加的成本']
    : ['报损费', '不符合出库标准，挑选出来进行报损，商品本身的货值'];

const quantity = (thousandths: Amount | undefined, { priceUnit }: OlderReceipt) =>
  thousandthsToYuan(thousandths) + (priceUnit ?? '');

const sortingFacts = (receipt: OlderReceipt): Fact[] => [
  ['加强分拣单价', `¥${thousandthsToYuan(receipt.unitPrice)}`],
  ['报损比例', `${centsToYuan(receipt.lossQuantityRatio)}%`],
];

const lossFacts = (receipt: OlderReceipt): Fact[] => [
  ['处理量', quantity(plus(receipt.lossQuantity, receipt.processWeight), receipt)],
  ['报损数量', quantity(receipt.lossQuantity, receipt)],
  ['报损金额', `¥${thousandthsToYuan(receipt.lossAmount)}`],
];

const chargeFacts = (receipt: OlderReceipt): Fact[] => [
  ['加工量', quantity(receipt.processWeight, receipt)],
  ...(isSorting(receipt) ? sortingFacts(receipt) : lossFacts(receipt)),
];

/** The facts in the head of a service receipt. */
export const receiptFacts = (receipt: OlderReceipt): Fact[] => [
  ['服务单ID', receipt.id],
  ['服务时间', timeOfSeconds(receipt.cT)],
  ...chargeFacts(receipt),
  ['支付方式', receipt.gatherTypeStr],
];

/** The facts of the adjusted receipt, which the page of an adjustment shows. */
export const originFacts = (receipt: OlderReceipt): Fact[] =>
  (
    [
      ['服务单ID', receipt.originId],
      ['服务单类型', olderHelp(receipt)[0]],
      ['服务时间', timeOfSeconds(receipt.originCt)],
      ...chargeFacts(receipt),
      [isSorting(receipt) ? '报损调整量' : '报损累计核减数量', thousandthsToYuan(receipt.adjustQuality)],
      ['支付方式', receipt.gatherTypeStr],
    ] satisfies Fact[]
  ).map(([label, value]): Fact => [`${label}：`, value]);

export const purchaseFacts = (receipt: OlderReceipt): Fact[] => [
  ['采购单ID：', receipt.fWmsReceive],
  ['仓库：', receipt.warehouseName],
  ['商品名称：', receipt.skuName],
  ['商品ID：', receipt.skuId],
  ['计价单位：', receipt.priceUnit],
  ['一级分类：', receipt.class1Name],
  ['二级分类：', receipt.class2Name],
];

const daysToAppeal = 45;

/** Whether a receipt of the older form can be appealed: only a loss, once, and soon after its order. */
export function isAppealable({ gradeFee, chargeType, businessType, poOrder }: OlderReceipt): boolean {
  const lastDay = dayjs(poOrder?.cT?.slice(0, 10) || undefined).add(daysToAppeal, 'day');
  return (
    gradeFee?.billStatus == null &&
    Number(chargeType) === 1 &&
    Number(businessType) === 1 &&
    !dayjs().isAfter(lastDay, 'day')
  );
}
