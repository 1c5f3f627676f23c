/*
 * Checks how the figures of receipts read on screen, and how the unpaid rest of a charge is worked
 * out. The fixtures at the top are spread into the rows of a table; each row renders one component
 * and compares the texts found with the expected ones. The header's totals are tested apart, with
 * exact spacing, both before and after an answer is known.
 */
import { render, screen } from '@testing-library/react-native';
import type { History, ScreenParams } from '@zv/host';
import type { ReactElement } from 'react';
import { readFacts } from '../../ui/testing';
import { ChargeAdjustItem } from './adjustments/AdjustOrderList';
import { PriceAdjustItem } from './adjustments/PriceAdjustItem';
import { unpaid } from './charges/ChargeTabs';
import { ReceiptTotalHeader, type ReceiptTotals } from './ReceiptTotalHeader';
import { ReceiptDetailService } from './service/ReceiptDetailService';
import { WeeklyReceiptCard } from './service/WeeklyReceiptCard';

/**
 * The empty pendingPayments leaves nothing between 待付 and 元 in the last row below, while prepaid
 * is printed as given.
 */
const parts = { prepaid: '30.5', pendingPayments: '' };
// The rows pin down when the amount is hidden. A missing price reads as ￥0, the number 0 and the
// empty string drop the amount, and the text '0.00' is kept.
test.each<[ReceiptTotals, string]>([
  [{}, '0单   | ￥0'],
  [{ count: 3, totalPrice: 0 }, '3单  '],
  [{ count: 3, totalPrice: '' }, '3单  '],
  [{ count: 3, totalPrice: '0.00' }, '3单   | ￥0.00'],
  [{ ContractBillAmount: parts }, '已付30.5元 丨 待付元'],
])('the totals %j read "%s"', (totalData, text) => {
  render(<ReceiptTotalHeader totalData={totalData} />);
  // The default normalizer trims and collapses spaces, so an expected text such as '3单  ' would
  // not match. Returning the words unchanged makes the spacing part of the check.
  expect(screen.getByText(text, { normalizer: words => words })).toBeTruthy();
});

/**
 * Nine o'clock local time on a day of March, in seconds. Months count from 0, so 2 is March, and
 * march(1) is expected to read 2026-03-01 09:00:00 in any time zone.
 */
const march = (day: number) => new Date(2026, 2, day, 9).getTime() / 1000;
const history = { push() {}, goBack() {} } as unknown as History;
/**
 * Amounts and quantities here are in thousandths: amount 12_500 must read 12.50 and processWeight
 * 40_000 must read 40.00斤. The same object serves two rows. As a receipt its id 45 is the 服务单ID;
 * with businessType 2, 45 becomes the 调整单ID and originId 44 the 服务单ID.
 */
const older: ScreenParams['ReceiptDetailService'] = {
  feeDay: '2026-03-01',
  poId: 731,
  id: 45,
  cT: march(1),
  chargeType: 1,
  chargeTypeStr: '报损费',
  gatherTypeStr: '货款抵扣',
  businessType: 1,
  amount: 12_500,
  processWeight: 40_000,
  lossQuantity: 5000,
  lossAmount: 15_500,
  priceUnit: '斤',
  beforeAmount: 20_000,
  adjustAmount: 7500,
  afterAmount: 12_600,
  bmsAdjustAdjustReason: '复核',
  originId: 44,
  originCt: march(2),
  adjustQuality: 2500,
  fWmsReceive: 731,
  warehouseName: '一号仓',
  skuName: '番茄',
  skuId: 7,
  class1Name: '蔬菜',
  class2Name: '茄果',
  gradeFee: { billStatus: 2, refuseReason: '有照片' },
};
const changed = { skuName: '番茄', warehouseName: '一号仓', reason: '行情' };
const prices = { lastPriceStr: '3.20', priceStr: '2.90', diffPriceStr: '0.30' };
/**
 * The difference is a number while the other two are texts. It must read -¥20, with the sign
 * before the currency mark.
 */
const charge = { originAmontStr: '100.00', afterAmontStr: '80.00', diffAmontStr: -20 };
const week = {
  class1Name: '蔬菜',
  class2Name: '茄果',
  cityName: '北京',
  amount: '88.00',
  receivedAmount: 60,
};
const settled = { gatherTypeStr: '现金', status: 1, statusStr: '部分收取', cT: march(1), uT: march(8) };

// Each row holds a name, an element and the facts expected from it. In the price rows the figure
// itself is the key and its caption the value, as in '3.20': '调整前单价'.
test.each<[string, ReactElement, Record<string, string>]>([
  [
    'a changed price',
    <PriceAdjustItem key="price" history={history} item={{ id: 9, ...changed, ...prices }} />,
    {
      番茄: '一号仓',
      调整原因: '行情',
      '3.20': '调整前单价',
      '2.90': '调整后单价',
      '0.30': '单价下调/元',
    },
  ],
  [
    'a changed charge',
    <ChargeAdjustItem
      key="charge"
      item={{
        id: 9,
        chargeTypeStr: '陈列费',
        ...charge,
        originId: 4,
        class1Name: '蔬菜',
        uTStr: '2026-03-01',
      }}
    />,
    {
      陈列费: '100.00',
      '100.00': '调整前费用',
      '80.00': '调整后费用',
      调整单ID: '9',
      单据金额: '-¥20',
      原费用单ID: '4',
      分类: '蔬菜',
      调整时间: '2026-03-01',
    },
  ],
  [
    'a week’s receipt',
    <WeeklyReceiptCard key="week" isOpen onToggle={() => {}} item={{ id: 3, ...week, ...settled }} />,
    {
      服务单ID: '3',
      '服务单ID：3': '蔬菜/茄果',
      北京: '￥88.00',
      生成时间: '2026-03-01 09:00:00',
      支付方式: '现金',
      已收金额: '￥60.00',
      单据状态: '部分收取',
      付款时间: '2026-03-08 09:00:00',
    },
  ],
  [
    'a service receipt of the older form',
    <ReceiptDetailService key="older" history={history} params={older} />,
    {
      '【报损费】': '12.50',
      服务单ID: '45',
      服务时间: '2026-03-01 09:00:00',
      加工量: '40.00斤',
      报损数量: '5.00斤',
      报损金额: '¥15.50',
      支付方式: '货款抵扣',
      采购单ID: '731',
      仓库: '一号仓',
      商品名称: '番茄',
      商品ID: '7',
      计价单位: '斤',
      一级分类: '蔬菜',
      二级分类: '茄果',
      备注: '有照片',
    },
  ],
  [
    'its adjustment',
    <ReceiptDetailService key="adjustment" history={history} params={{ ...older, businessType: 2 }} />,
    {
      '【报损费调整】': '-7.50',
      '20.00': '调整前服务费',
      '12.60': '调整后服务费',
      调整单ID: '45',
      调整时间: '2026-03-01 09:00:00',
      调整原因: '复核',
      服务单ID: '44',
      服务时间: '2026-03-02 09:00:00',
      报损累计核减数量: '2.50',
    },
  ],
])('%s shows its amounts', (_, receipt, facts) => {
  // toMatchObject ignores facts that a row doesn't list, so a new field on a receipt doesn't break
  // these cases, but a changed or missing listed one does.
  render(receipt);
  expect(readFacts()).toMatchObject(facts);
});

test('before the first answer the totals show as "--"', () => {
  // The totals hold real parts on purpose: with isKnown false, 30.5 must not appear and each
  // figure gives way to "--".
  render(<ReceiptTotalHeader isKnown={false} rebate totalData={{ ContractBillAmount: parts }} />);
  expect(screen.getByText('--单 | ￥--(已分摊¥--)')).toBeTruthy();
  expect(screen.getByText('已付--元 丨 待付--元')).toBeTruthy();
});

// A rest has two decimals: 0.3 less 0.1 gives 0.20 although the floating-point difference is
// slightly below it. The comma in '1,200.5' is a thousands separator. If either amount is missing,
// the rest is empty and not 0.
test.each([
  ['100.00', '30.5', '69.50'],
  ['0.3', 0.1, '0.20'],
  ['1,200.5', '200', '1000.50'],
  ['100', undefined, ''],
  [null, '1', ''],
])('of %s with %s paid, %j is left', (amount, paid, left) => expect(unpaid(amount, paid)).toBe(left));
