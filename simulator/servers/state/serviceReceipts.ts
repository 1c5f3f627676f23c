/*
 * Sample service receipts in three formats, all computed once when the module loads, so their
 * dates count back from then. `serviceReceipts` and `weeklyReceipts` are flat lists, while
 * `olderReceipts` groups its receipts by goods. Money is a number in some fields and decimal text
 * in others, and `olderReceipt` gives it in thousandths, so a value can't move from one list to
 * another without conversion. Only `appealed` is kept through `supplierState`; the lists are
 * constants that all suppliers share.
 */
import { supplierState } from '../World';
import { goods } from './goods';
import { day } from './purchaseOrders';
import { warehouses } from './warehouses';
import { dayText, timeText } from './wireOrders';

/**
 * Whole seconds since 1970, cut rather than rounded: 1,999 ms give 1.
 */
const seconds = (date: Date) => Math.floor(date.getTime() / 1000);

/** The items that the supplier has appealed, each once. */
export const appealed = supplierState(() => new Set<number>());

/**
 * The two stock columns have three entries, matched to the warehouses by position. A fourth
 * warehouse would get undefined there.
 */
const items = warehouses.map(({ name }, at) => ({
  poId: 7_101_004 + at,
  wareName: name,
  price: '3.25',
  instockNum: [12, 40.5, 3][at],
  instockWeight: [240, 810, 60.25][at],
  skuUnit: '斤',
}));

/** In turn a loss to pay, one that is returned, extra sorting, a deduction at the scales, and two adjustments. */
const kinds = [
  { serviceChargeType: 1, chargeType: 1, diffMoney: 18_650, appealable: true },
  { serviceChargeType: -1, chargeType: 1, diffMoney: -500, appealable: true },
  { serviceChargeType: 2, chargeType: 2, diffMoney: 6420, appealable: false },
  { serviceChargeType: 0, chargeType: 3, diffMoney: 0, appealable: false },
  { serviceChargeType: 1, chargeType: 1, diffMoney: 1050, appealable: false, adjustAmount: -2 },
  { serviceChargeType: 2, chargeType: 2, diffMoney: 4000, appealable: false },
];

/** Under the ids 9001, 9002 and so on. */
export const serviceReceipts = kinds.map((kind, at) => ({
  ...kind,
  id: 9001 + at,
  bmsItemId: 45_001 + at,
  serviceId: 8_800_120 + at,
  serviceTime: seconds(day(-at - 1, 6, 40)),
  gatherType: (at % 3) + 1,
  processWeightSum: 480,
  totalWeight: 492.5,
  lossQuantitySum: 12.5,
  lossQuantityRatio: 2.54,
  lossAmount: at % 2 ? 1_234_567 : 186.5,
  unitPrice: 0.15,
  outWeightMoney: 4065,
  outWeight: 1250,
  advancedDeductionRate: 0.05,
  adjustQuality: 3,
  cT: seconds(day(-at, 15, 5)),
  bmsAdjustId: 5_100_300 + at,
  bmsAdjustAdjustReason: '申诉通过，核减报损数量',
  beforeGradeFee: '72.00',
  adjustGradeFee: '-32.00',
  afterGradeFee: '40.00',
  items: at === 2 ? [] : items,
}));

/** Amounts and quantities in thousandths. */
const olderReceipt = (id: number, kind: object) => ({
  id,
  bmsItemId: id + 100_000,
  cT: seconds(day(-2, 7, id % 60)),
  chargeType: 1,
  chargeTypeStr: '报损费',
  gatherTypeStr: '货款抵扣',
  businessType: 1,
  amount: 12_340,
  processWeight: 480_000,
  lossQuantity: 12_500,
  lossAmount: 12_340,
  lossQuantityRatio: 1250,
  unitPrice: 150,
  priceUnit: '斤',
  beforeAmount: 12_340,
  adjustAmount: 2500,
  afterAmount: 9840,
  beforeGradeFee: 72_000,
  adjustGradeFee: 32_000,
  afterGradeFee: 40_000,
  bmsAdjustAdjustReason: '申诉通过，核减报损数量',
  originId: id - 1,
  originCt: seconds(day(-4, 7, 12)),
  adjustQuality: 3000,
  fWmsReceive: 7_101_004,
  warehouseName: warehouses[0]!.name,
  skuName: goods[0]!.name,
  skuId: goods[0]!.id,
  class1Name: '蔬菜',
  class2Name: '茄果类',
  gradeFee: null as { billStatus: number; refuseReason?: string } | null,
  poOrder: { cT: timeText(day(-3, 5, 12)) },
  ...kind,
});

/**
 * `olderReceipt` spreads this last, so it replaces the defaults: the amount becomes 72_000
 * thousandths, or 72.00, instead of 12.34.
 */
const sorting = { chargeType: 2, chargeTypeStr: '加强分拣费', amount: 72_000 };

/**
 * The last group has no receipts and serves as the empty case. Positions 5 and 16 must exist in
 * `goods`, or the module fails to load.
 */
export const olderReceipts = [
  {
    skuId: goods[0]!.id,
    skuName: goods[0]!.name,
    feeList: [
      olderReceipt(6001, {}),
      olderReceipt(6002, { businessType: 2 }),
      olderReceipt(6003, { gradeFee: { billStatus: 21, refuseReason: '照片无法证明商品入库时完好' } }),
    ],
  },
  {
    skuId: goods[16]!.id,
    skuName: goods[16]!.name,
    feeList: [olderReceipt(6011, sorting), olderReceipt(6012, { poOrder: { cT: timeText(day(-50)) } })],
  },
  { skuId: goods[5]!.id, skuName: goods[5]!.name, feeList: [] },
];

const classes = [
  ['蔬菜', '叶菜类'],
  ['水果', '瓜果类'],
  ['蔬菜', '根茎类及葱姜蒜等调味品'],
];

/** Receipts of the last weeks, without those of October. */
export const weeklyReceipts = Array.from({ length: 60 }, (_, at) => {
  // Ten rows cover nine days: rows 0 and 1 fall on the same day, and row 59 lies 53 days back.
  const created = day(-Math.floor(at * 0.9), 2, at % 60);
  // `at % 3` also picks the class and the city, so the unpaid rows are all 叶菜类 in 北京.
  const status = at % 3 === 0 ? 0 : 1;
  const [class1Name, class2Name] = classes[at % 3]!;
  // Four amounts run against a cycle of three for the status, so each amount occurs both paid and
  // unpaid: the negative one is paid in row 2 and unpaid in row 6.
  const amount = ['1284.50', '96.00', '-35.20', '15820.75'][at % 4]!;
  return {
    createdOn: dayText(created),
    id: 77_500 - at,
    class1Name,
    class2Name,
    cityName: ['北京', '上海', '成都'][at % 3],
    amount,
    receivedAmount: status ? amount : 0,
    status,
    statusStr: status ? '已支付' : '待支付',
    gatherTypeStr: at % 2 ? '货款抵扣' : '现金',
    chargeTypeStr: '服务费',
    cT: seconds(created),
    uT: status ? seconds(created) + 86_400 : 0,
  };
}).filter(({ createdOn }) => createdOn.slice(5, 7) !== '10');
