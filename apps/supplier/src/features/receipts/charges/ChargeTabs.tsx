/*
 * Turns fines, rebates and contract charges into tabs that list them for a date interval. For each
 * kind, a RangeKind object says how to fetch an answer, read its totals and draw one row. tabOf
 * wraps it in a component that takes the interval from useDateInterval and leaves the list to
 * RangeReceiptList. This happens while the module loads, so the kinds must stand above the
 * exports.
 */
import { type Decimal, minus, yuan } from '../../../core/format/decimals';
import { notKnown } from '../../../core/format/words';
import { SectionCard } from '../../../ui/SectionCard';
import { type RangeKind, RangeReceiptList } from '../RangeReceiptList';
import { ReceiptLine } from '../ReceiptLine';
import { type ReceiptTabProps, useDateInterval } from '../receiptTab';
import { Text3, TextRed } from '../receiptTexts';
import { type Charges, type Fines, fetchCharges, fetchFines, fetchRebates, type Rebates } from './api';

/** The part that is still to be paid; empty when an amount is missing. */
export const unpaid = (amount: Decimal, paid: Decimal): string =>
  [amount, paid].every(value => /\d/.test(String(value ?? ''))) ? minus(amount, paid) : '';

/**
 * Keeps the first ten characters: '2026-03-31 08:00:00' becomes '2026-03-31'. A missing time gives
 * undefined, for which React draws nothing.
 */
const dayOf = (time?: string | null) => time?.slice(0, 10);

const penalties: RangeKind<Fines> = {
  fetch: fetchFines,
  // A missing sum is passed on as it is. A numeric 0 is falsy and skips `yuan` too, while the text
  // '0' goes through it.
  totals: ({ count, money }) => ({ count, totalPrice: money && yuan(money) }),
  item: fine => (
    <SectionCard
      title={<Text3>罚款单ID: {fine.id}</Text3>}
      state={<TextRed>罚{fine.fineMoneySappStr ? `¥${fine.fineMoneySappStr}` : ` ${notKnown}`}</TextRed>}
    >
      <ReceiptLine>罚款时间: {fine.fineTimeStr}</ReceiptLine>
      <ReceiptLine>罚款原因: {fine.fineReason}。</ReceiptLine>
      <ReceiptLine>备注: {fine.fineReasonNote}</ReceiptLine>
    </SectionCard>
  ),
};

const rebates: RangeKind<Rebates> = {
  fetch: fetchRebates,
  hasRebate: true,
  totals: ({ count, rebateMoney, billedMoney }) => ({
    count,
    totalPrice: rebateMoney,
    allocateAmount: billedMoney,
  }),
  item: rebate => (
    <SectionCard
      title={<Text3>返利单ID{rebate.id}</Text3>}
      state={<TextRed>返¥{rebate.rebateAmountStr}</TextRed>}
    >
      <ReceiptLine right={`已分摊¥${rebate.billedAmountStr ?? ''}`}>
        返利时间：{rebate.rebateTimeStr}
      </ReceiptLine>
      <ReceiptLine>
        返利周期：{dayOf(rebate.startTimeStr)}~{dayOf(rebate.endTimeStr)}
      </ReceiptLine>
      <ReceiptLine>备注：{rebate.remarks}</ReceiptLine>
    </SectionCard>
  ),
};

const contractCharges: RangeKind<Charges> = {
  fetch: fetchCharges,
  // The open amount comes from the answer's two sums, not from the rows: 100 applied and 30
  // received leave 70. If either sum is null, `unpaid` gives an empty text.
  totals: ({ count, sumApplyAmount, sumReceivedAmount }) => ({
    count,
    totalPrice: sumApplyAmount,
    ContractBillAmount: {
      prepaid: sumReceivedAmount,
      pendingPayments: unpaid(sumApplyAmount, sumReceivedAmount),
    },
  }),
  item: charge => (
    <SectionCard title={<Text3>{charge.chargeTypeStr}</Text3>} state={charge.gatherTypeStr}>
      <ReceiptLine right={<TextRed>{charge.amontStr} </TextRed>}>费用单ID：{charge.id}</ReceiptLine>
      <ReceiptLine right={`已付${charge.balanceStr ?? ''}元`}>
        分类：{[charge.class1Name, charge.class2Name].filter(Boolean).join('/')}
      </ReceiptLine>
      <ReceiptLine right={`待付${unpaid(charge.amontStr, charge.balanceStr)}元`}>
        时间：{charge.uTStr}
      </ReceiptLine>
    </SectionCard>
  ),
};

/**
 * Call this at module level, once for a kind. A call during rendering would make a new component
 * type each time, so React would remount the tab and drop its state.
 */
const tabOf =
  <Answer extends { rows?: readonly unknown[] | null }>(kind: RangeKind<Answer>) =>
  ({ ref }: ReceiptTabProps) => {
    const { interval } = useDateInterval(ref);
    return <RangeReceiptList interval={interval} kind={kind} waits />;
  };

/** 罚款单: what the supplier was fined. */
export const PenaltyReceipt = tabOf(penalties);
/** 返利单: what the supplier gives back, and how much of it has been allocated. */
export const RebateReceipt = tabOf(rebates);
/** 费用管理: the charges of the supplier's contract, and what has been paid of them. */
export const ContractBill = tabOf(contractCharges);
