/*
 * Checks the rules behind the service receipts with small literal records: which characters count
 * as emoji, which facts and amounts each form of receipt shows, when a loss can be appealed, and
 * which days a month covers. Most cases spread a few fields over a shared base receipt, so each
 * row names just what matters to it. Cases that depend on today's date set a fake clock before the
 * call and restore the real one after it.
 */
import { hasEmoji } from './emoji';
import { appealStatus, recordAmount } from './NewReceiptServiceList';
import {
  adjustmentHelp,
  adjustmentOf,
  grouped,
  originFacts,
  receiptFacts,
  type ServiceReceipt,
} from './newReceipt';
import { isAppealable, type OlderReceipt, receiptFacts as olderFacts } from './olderReceipt';
import { periodOf } from './SettlementServiceReceipt';

/**
 * Joins the labels in order, so a comparison also fails when facts change places.
 */
const labels = (facts: readonly (readonly [string, ...unknown[]])[]) =>
  facts.map(([label]) => label).join(' ');

// The digits in the first text are no emoji by themselves. A digit counts only with a keycap mark
// after it, as in the last case.
test.each([
  ['到货破损，已与仓库核对。（共3箱）12.5斤', false],
  // An iPhone's nine-key pinyin keyboard types these before the user chooses the Chinese.
  ['破损➋➒', false],
  ['➊', true],
  ['➓', true],
  ['①', true],
  ['→', true],
  ['★', true],
  ['©', true],
  ['好👍', true],
  ['3\uFE0F\u20E3', true],
])('"%s" holds an emoji: %s', (text, expected) => expect(hasEmoji(text)).toBe(expected));

describe('the newer form', () => {
  // The service time is nine o'clock on 1 March in the local zone of the test run, since months
  // count from 0.
  const receipt: ServiceReceipt = {
    serviceId: 45,
    serviceTime: new Date(2026, 2, 1, 9).getTime() / 1000,
    chargeType: 1,
    gatherType: 3,
    processWeightSum: 400,
    lossQuantityRatio: 12.5,
    totalWeight: 350,
    lossQuantitySum: 50,
    lossAmount: 1550,
    adjustQuality: 6,
    advancedDeductionRate: 0.05,
    outWeight: 1250,
    outWeightMoney: 4065,
    unitPrice: 0.15,
  };

  // The sorting case passes kind 0 as well, which shows that charge type 2 wins over the kind.
  test.each([
    ['sorting', { ...receipt, chargeType: 2 }, 0, '加工量 报损比例 加强分拣单价'],
    ['weighing', receipt, 0, '扣秤比例 扣秤量'],
    ['a loss', receipt, -1, '加工量 报损比例 处理量 报损数量 报损金额 扣秤金额'],
  ])('%s has facts of its own', (_, of, kind, facts) =>
    expect(labels(receiptFacts(of, kind, '斤'))).toBe(`服务单ID 服务时间 ${facts} 支付方式`),
  );

  test('figures are shown in the unit that people read', () => {
    // Kind 0 is weighing: 100 × 0.05 gives 5.00 percent, and 1250 hundredths of a jin give 12.50.
    expect(Object.fromEntries(receiptFacts(receipt, 0, '斤'))).toMatchObject({
      扣秤比例: '5.00%',
      扣秤量: '12.50斤',
    });
    const loss = { 处理量: '350斤', 报损数量: '50斤' };
    const service = { 服务时间: '2026-03-01 09:00:00', 加工量: '400斤', 支付方式: '货款抵扣' };
    // `toEqual` also fails on a fact too many, so this lists the whole head of a loss. The 4065
    // cents become 40.65 yuan, while the loss amount is in yuan already.
    expect(Object.fromEntries(receiptFacts(receipt, 1, '斤'))).toEqual({
      ...loss,
      ...service,
      服务单ID: 45,
      报损比例: '12.5%',
      报损金额: '¥1550',
      扣秤金额: '¥40.65',
    });
    // The labels of `originFacts` end with a full-width colon. Cutting it off lets both pages
    // share the expected values above.
    const origin = originFacts(receipt, '补损费', '斤').map(([label, value]) => [label.slice(0, -1), value]);
    // The same loss of 1550 has a comma here, because only this page passes it through `grouped`.
    expect(Object.fromEntries(origin)).toEqual({
      ...loss,
      ...service,
      服务单ID: 45,
      服务单类型: '补损费',
      报损金额: '¥1,550',
      扣秤费用: '¥40.65',
      报损调整量: 6,
    });
    const sorting = { 报损比例: '12.5%', 加强分拣单价: '¥0.15' };
    expect(Object.fromEntries(receiptFacts({ ...receipt, chargeType: 2 }, 0, '斤'))).toMatchObject(sorting);
  });

  // The amount before is the one after less the change: 1050 cents are 10.50, and 10.50 − (−2) is
  // 12.50. The title follows the sign of `diffMoney`, not of the change, so −300 with a change of
  // +1.5 is still a refund, and so is zero. Sorting takes its three amounts as they come.
  test.each([
    [{ diffMoney: 1050, adjustAmount: -2 }, { before: '12.50', change: '-2', after: '10.50' }, '补损费'],
    [{ diffMoney: -300, adjustAmount: '1.5' }, { before: '-4.50', change: '+1.5', after: '-3.00' }, '退损费'],
    [{ diffMoney: 0, adjustAmount: 0 }, { before: '0.00', change: '0', after: '0.00' }, '退损费'],
    [
      { chargeType: 2, beforeGradeFee: '72', adjustGradeFee: '-32', afterGradeFee: '40' },
      { before: '72', change: '-32', after: '40' },
      '加强分拣费',
    ],
  ])('the adjustment %j tells what it changed', (of, amounts, title) => {
    expect(adjustmentOf(of)).toEqual(amounts);
    expect(adjustmentHelp(of).title).toBe(title);
  });

  // Only whole numbers get commas. A missing amount counts as 0.
  test.each([
    [1234567, '1,234,567'],
    [1234.5, '1234.5'],
    [undefined, '0'],
    [-1234, '-1,234'],
  ])('%s is grouped as %s', (amount, text) => expect(grouped(amount)).toBe(text));

  // The base has both amounts, 88 and −500 cents, so each case shows which one is picked. Its
  // appeal status is 0, a real status that a test for truthiness would lose.
  const record = { id: 1, amount: '88', diffMoney: -500, billStatus: 0 };
  test.each([
    ['a loss', { businessType: 1, serviceChargeType: -1 }, '-5.00', 0],
    [
      'a loss without an appeal',
      { businessType: '1', serviceChargeType: 1, billStatus: null },
      '-5.00',
      undefined,
    ],
    ['its adjustment', { businessType: 2, serviceChargeType: 1 }, '88', undefined],
    ['sorting', { businessType: 1, serviceChargeType: 2 }, '88', undefined],
  ])('in the list %s shows its amount and its appeal', (_, of, amount, status) => {
    const listed = { ...record, ...of };
    expect([recordAmount(listed), appealStatus(listed)]).toEqual([amount, status]);
  });
});

describe('the older form', () => {
  const receipt: OlderReceipt = {
    id: 1,
    chargeType: '1',
    businessType: 1,
    lossQuantity: 505,
    processWeight: 1205,
  };

  test('quantities come in thousandths, the ratio in hundredths of a percent', () => {
    // 505 + 1205 = 1710 thousandths are shown as 1.71, and 505 alone is rounded up from 0.505 to
    // 0.51.
    expect(Object.fromEntries(olderFacts({ ...receipt, priceUnit: '斤' }))).toMatchObject({
      处理量: '1.71斤',
      报损数量: '0.51斤',
    });
    const sorting = olderFacts({ ...receipt, chargeType: 2, lossQuantityRatio: 1250 });
    expect(Object.fromEntries(sorting)).toMatchObject({ 报损比例: '12.50%' });
  });

  // 8 November plus 45 days is 23 December, the day of the fake clock. Without an order date the
  // count starts today, so the receipt is still in time. A bill status of 0 already counts as an
  // appeal.
  test.each([
    ['45 days after its order', { poOrder: { cT: '2026-11-08 23:59:59' } }, true],
    ['46 days after', { poOrder: { cT: '2026-11-07 00:00:00' } }, false],
    ['without an order date', {}, true],
    ['already appealed', { gradeFee: { billStatus: 0 } }, false],
    ['an adjustment', { businessType: '2' }, false],
    ['extra sorting', { chargeType: 2 }, false],
  ])('a loss %s: can be appealed %s', (_, of, expected) => {
    // Half past eleven at night on the last day is still in time, because only the days are
    // compared.
    jest.useFakeTimers({ now: new Date('2026-12-23T23:30:00') });
    expect(isAppealable({ ...receipt, ...of })).toBe(expected);
    jest.useRealTimers();
  });
});

test('the period of the current month ends today, other months end on their last day', () => {
  // The default for `today` is worked out at each call, so `periodOf` sees the fake clock without
  // being given a date.
  jest.useFakeTimers({ now: new Date('2026-12-23T12:00:00') });
  expect(periodOf('2026-12-23')).toEqual(['2026-12-01', '2026-12-23']);
  expect(periodOf('2026-02-01')).toEqual(['2026-02-01', '2026-02-28']);
  jest.useRealTimers();
});
