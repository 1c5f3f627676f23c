import { timeOfSeconds } from '../../../core/format/dates';
import { centsToYuan, minus, numberOf, times } from '../../../core/format/decimals';
import type { Fact } from '../../../ui/Facts';

type Amount = number | string;

/** Lines of the purchase orders that a service was done on. */
export interface PurchaseLine {
  poId: Amount;
  wareName?: string;
  price?: Amount;
  instockNum?: Amount;
  instockWeight?: Amount;
  skuUnit?: string;
}

/** A service receipt of the newer form. Times are Unix seconds; units stand at the fields. */
export interface ServiceReceipt {
  /** An appeal names the receipt by it. */
  bmsItemId?: Amount;
  /** For an adjustment: the id of the adjusted receipt. */
  serviceId?: Amount;
  serviceTime?: number;
  /** 2: extra sorting. */
  chargeType?: number;
  gatherType?: number;
  processWeightSum?: Amount;
  totalWeight?: Amount;
  lossQuantitySum?: Amount;
  /** Percent. */
  lossQuantityRatio?: Amount;
  /** Yuan, as `unitPrice` is. */
  lossAmount?: Amount;
  unitPrice?: Amount;
  /** Cents. */
  outWeightMoney?: Amount;
  /** Hundredths of a jin. */
  outWeight?: Amount;
  /** A fraction. */
  advancedDeductionRate?: Amount;
  /** Cents. For an adjustment: the charge after it. */
  diffMoney?: Amount;
  adjustQuality?: Amount;
  cT?: number;
  bmsAdjustId?: Amount;
  bmsAdjustAdjustReason?: string;
  /** Yuan, signed. */
  adjustAmount?: Amount;
  beforeGradeFee?: Amount;
  adjustGradeFee?: Amount;
  afterGradeFee?: Amount;
  items?: PurchaseLine[] | null;
  appealable?: boolean;
}

/** Kinds of fees. */
export const compensation = 1;
export const refund = -1;
export const weighing = 0;

interface ChargeType {
  title: string;
  help: string;
}

export const ServiceChargeType: Record<string, ChargeType> = {
  '1': { title: '补损费', help: '当入库扣称金额小于仓库报损金额时，需要补交的商品货值金额。' },
  '-1': { title: '退损费', help: '当入库扣称金额大于仓库报损金额时，需要退还的商品货值金额。' },
  '2': { title: '加强分拣费', help: '商品本身品质存在问题，仓库安排人力进行挑选，额外增加的成本。' },
  '0': { title: '扣秤费', help: '入库收货称重时，质量不符合要求或者泥土、水分等其它杂物的货值。' },
};

const GatherType: Record<number, string> = { 1: '不收取', 2: '现金', 3: '货款抵扣' };

export const isSorting = ({ chargeType }: ServiceReceipt) => chargeType === 2;
const payment = ({ gatherType }: ServiceReceipt) => GatherType[Number(gatherType)];

const sortingFacts = (receipt: ServiceReceipt, unit: string): Fact[] => [
  ['加工量', `${receipt.processWeightSum ?? ''}${unit}`],
  ['报损比例', `${receipt.lossQuantityRatio ?? ''}%`],
  ['加强分拣单价', `¥${receipt.unitPrice ?? ''}`],
];

const weighingFacts = (receipt: ServiceReceipt): Fact[] => [
  ['扣秤比例', `${times(100, receipt.advancedDeductionRate)}%`],
  ['扣秤量', `${times(receipt.outWeight, 0.01)}斤`],
];

const lossFacts = (receipt: ServiceReceipt, unit: string): Fact[] => [
  ['加工量', `${receipt.processWeightSum ?? ''}${unit}`],
  ['报损比例', `${receipt.lossQuantityRatio ?? ''}%`],
  ['处理量', `${receipt.totalWeight ?? ''}${unit}`],
  ['报损数量', `${receipt.lossQuantitySum ?? ''}${unit}`],
  ['报损金额', `¥${receipt.lossAmount ?? ''}`],
  ['扣秤金额', `¥${centsToYuan(receipt.outWeightMoney)}`],
];

/** The facts in the head of a service receipt. */
export function receiptFacts(receipt: ServiceReceipt, kind: number, unit: string): Fact[] {
  const ofKind = isSorting(receipt) ? sortingFacts : kind === weighing ? weighingFacts : lossFacts;
  return [
    ['服务单ID', receipt.serviceId],
    ['服务时间', timeOfSeconds(receipt.serviceTime)],
    ...ofKind(receipt, unit),
    ['支付方式', payment(receipt)],
  ];
}

/** The amounts before and after an adjustment, and the change. */
export function adjustmentOf(receipt: ServiceReceipt) {
  if (isSorting(receipt)) {
    const { beforeGradeFee, adjustGradeFee, afterGradeFee } = receipt;
    return { before: beforeGradeFee, change: adjustGradeFee, after: afterGradeFee };
  }
  const change = numberOf(receipt.adjustAmount);
  const after = centsToYuan(receipt.diffMoney);
  return { before: minus(after, change), change: `${change > 0 ? '+' : ''}${change}`, after };
}

/** The name of an adjustment's fee, and what it means. The sign of the remaining amount decides. */
export function adjustmentHelp(receipt: ServiceReceipt): ChargeType {
  if (isSorting(receipt)) {
    return {
      title: '加强分拣费',
      help: '商品本身品质存在问题，仓库安排人力进行挑选，额外增加的成本',
    };
  }
  const title = numberOf(receipt.diffMoney) > 0 ? '补损费' : '退损费';
  return { title, help: '不符合出库标准，挑选出来进行报损，商品本身的货值' };
}

/** Whole amounts with commas, others as they are. */
export function grouped(amount: Amount | null | undefined): string {
  const text = String(amount ?? 0);
  return /^-?\d+$/.test(text) ? text.replace(/\B(?=(\d{3})+$)/g, ',') : text;
}

/** The facts of the adjusted receipt, which the page of an adjustment shows. */
export function originFacts(receipt: ServiceReceipt, title: string, unit: string): Fact[] {
  const sorting: Fact[] = [
    ['加强分拣单价：', `¥${receipt.unitPrice ?? ''}`],
    ['报损比例：', `${receipt.lossQuantityRatio ?? ''}%`],
  ];
  const loss: Fact[] = [
    ['处理量：', `${receipt.totalWeight ?? ''}${unit}`],
    ['扣秤费用：', `¥${centsToYuan(receipt.outWeightMoney)}`],
    ['报损数量：', `${receipt.lossQuantitySum ?? ''}${unit}`],
    ['报损金额：', `¥${grouped(receipt.lossAmount)}`],
  ];
  return [
    ['服务单ID：', receipt.serviceId],
    ['服务单类型：', title],
    ['服务时间：', timeOfSeconds(receipt.serviceTime)],
    ['加工量：', `${receipt.processWeightSum ?? ''}${unit}`],
    ...(isSorting(receipt) ? sorting : loss),
    ['报损调整量：', receipt.adjustQuality],
    ['支付方式：', payment(receipt)],
  ];
}
