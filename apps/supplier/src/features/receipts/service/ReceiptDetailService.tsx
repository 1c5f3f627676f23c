/*
 * Shows a receipt of the older form from its route params, with a head for either a charge or an
 * adjustment. The params are copied into state, since an appeal alters the receipt while the
 * screen is open. The sheet announces an accepted appeal as a device event; the handler here
 * merges it into the state, from which the head, the appeal step and the appeal's status are
 * worked out again.
 */
import type { ScreenProps } from '@zv/host';
import { useRef, useState } from 'react';
import { timeOfSeconds } from '../../../core/format/dates';
import { thousandthsToYuan } from '../../../core/format/decimals';
import { ActionButton } from '../../../ui/ActionButton';
import { Facts } from '../../../ui/Facts';
import { SectionCard } from '../../../ui/SectionCard';
import { StepBar } from '../../../ui/StepBar';
import { useDeviceEvent } from '../../../ui/useDeviceEvent';
import { ReceiptPage } from '../ReceiptPage';
import type { DayOfOrder } from './api';
import { findAppeal, type ReceiptAppeal, receiptAppealed, withAppeal } from './appeals';
import { olderBillStatus } from './billStatus';
import {
  adjustedAmount,
  isAdjustment,
  isAppealable,
  isSorting,
  type OlderReceipt,
  olderHelp,
  originFacts,
  purchaseFacts,
  receiptFacts,
} from './olderReceipt';
import { ReceiptHead } from './ReceiptHead';
import { ServiceBillAppeal, type ServiceBillAppealHandle } from './ServiceBillAppeal';

/**
 * Amounts of the older form are in thousandths of a yuan, not in cents: 12500 stands for 12.5
 * yuan.
 */
const ServiceHead = ({ receipt }: { receipt: OlderReceipt }) => (
  <ReceiptHead
    title={receipt.chargeTypeStr ?? ''}
    help={olderHelp(receipt)}
    amount={thousandthsToYuan(receipt.amount)}
    facts={receiptFacts(receipt)}
  />
);

function AdjustmentHead({ receipt }: { receipt: OlderReceipt }) {
  // The minus sign is added here as text, and the result serves as both the large amount and the
  // middle column.
  const change = `-${adjustedAmount(receipt)}`;
  // Adjustments of sorting keep their fees in a separate pair of fields. Both pairs are in
  // thousandths, so the columns below convert them alike.
  const [before, after] = isSorting(receipt)
    ? [receipt.beforeGradeFee, receipt.afterGradeFee]
    : [receipt.beforeAmount, receipt.afterAmount];
  return (
    <ReceiptHead
      title={`${receipt.chargeTypeStr ?? ''}调整`}
      help={olderHelp(receipt)}
      amount={change}
      columns={[
        ['调整前服务费', thousandthsToYuan(before)],
        ['服务费下调', change],
        ['调整后服务费', thousandthsToYuan(after)],
      ]}
      facts={[
        ['调整单ID', receipt.id],
        ['调整时间', timeOfSeconds(receipt.cT)],
        ['调整原因', receipt.bmsAdjustAdjustReason],
      ]}
    />
  );
}

declare module '@zv/host' {
  interface ScreenParams {
    /**
     * The day and the order travel with the receipt because findAppeal receives them through
     * params when the answer to an appeal is lost.
     */
    ReceiptDetailService: OlderReceipt & DayOfOrder;
  }
}

/** 服务单明细 of a receipt of the older form. It shows its params, and loads nothing unless an appeal fails. */
export function ReceiptDetailService({ history, params }: ScreenProps<'ReceiptDetailService'>) {
  // The params are the starting value alone: params that change later don't replace the receipt
  // held here.
  const [receipt, setReceipt] = useState<OlderReceipt>(params);
  const appeal = useRef<ServiceBillAppealHandle>(null);
  // The updater form works on the latest receipt, even if another change is still waiting to be
  // rendered.
  useDeviceEvent(receiptAppealed, (made: ReceiptAppeal) => setReceipt(before => withAppeal(before, made)));
  const isAdjusted = isAdjustment(receipt);
  const Head = isAdjusted ? AdjustmentHead : ServiceHead;
  // A receipt without gradeFee yields undefined for both, which hides the appeal section below.
  const { billStatus, refuseReason } = receipt.gradeFee ?? {};
  // Judged by the receipt in state, so the step can disappear as soon as an appeal has been merged
  // in.
  const appealStep = isAppealable(receipt) && (
    <StepBar>
      <ActionButton title="去申诉" onPress={() => appeal.current?.showModal(receipt)} />
    </StepBar>
  );
  // The status is tested against null, which lets 0 through: that is the status the sheet reports
  // for a new appeal, and a test for truth would hide it.
  return (
    <>
      <ReceiptPage title="服务单明细" history={history} head={<Head receipt={receipt} />} foot={appealStep}>
        {isAdjusted && (
          <SectionCard>
            <Facts isLong facts={originFacts(receipt)} />
          </SectionCard>
        )}
        <SectionCard title="采购单信息">
          <Facts facts={purchaseFacts(receipt)} />
        </SectionCard>
        {billStatus != null && (
          <SectionCard title="申诉信息">
            <Facts
              facts={[
                ['申诉状态：', olderBillStatus(billStatus)],
                ['备注：', refuseReason],
              ]}
            />
          </SectionCard>
        )}
      </ReceiptPage>
      <ServiceBillAppeal
        ref={appeal}
        callback={() => history.goBack()}
        reload={one => findAppeal(params, one)}
      />
    </>
  );
}
