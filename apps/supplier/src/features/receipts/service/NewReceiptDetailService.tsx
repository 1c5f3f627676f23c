/*
 * Shows the detail page of one service receipt, fetched by the id in the route params. The params
 * settle the form of the page before the answer comes: businessType 2 gives the adjustment head
 * and the origin facts, anything else the plain head and the purchase lines. Head, body and appeal
 * step read the same answer, so a reload changes them together. The appeal sheet sits beside the
 * page and is driven through a ref: an accepted appeal leaves the screen, while a lost answer
 * fetches the receipt again.
 */
import type { ScreenProps } from '@zv/host';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { timeOfSeconds } from '../../../core/format/dates';
import { centsToYuan } from '../../../core/format/decimals';
import { tracking } from '../../../core/usage/tracking';
import { Answered } from '../../../ui/Answered';
import { EmptyView } from '../../../ui/EmptyView';
import { Facts } from '../../../ui/Facts';
import { SectionCard } from '../../../ui/SectionCard';
import { StepBar } from '../../../ui/StepBar';
import { ThemedButton } from '../../../ui/ThemedButton';
import { useAnswer } from '../../../ui/useAnswer';
import { ReceiptPage } from '../ReceiptPage';
import { fetchServiceReceipt } from './api';
import {
  adjustmentHelp,
  adjustmentOf,
  originFacts,
  receiptFacts,
  refund,
  ServiceChargeType,
  type ServiceReceipt,
  weighing,
} from './newReceipt';
import { PurchaseLines } from './PurchaseLines';
import { ReceiptHead } from './ReceiptHead';
import { ServiceBillAppeal, type ServiceBillAppealHandle } from './ServiceBillAppeal';

interface Params {
  id: number | string;
  priceUnit?: string | null;
  /** 2: an adjustment of a service receipt. */
  businessType?: number | string;
  /**
   * Taken from the opening screen and not from the fetched receipt. It picks the title, the help
   * text and the amount, and decides whether an appeal is offered.
   */
  serviceChargeType: number;
}

/** Empty for a kind without a name. */
const titleOf = (kind: number) => ServiceChargeType[kind]?.title ?? '';

interface HeadProps {
  receipt: ServiceReceipt;
  params: Params;
}

/**
 * Weighing is charged by outWeightMoney, the other kinds by diffMoney. Both are in cents, so 1250
 * stands for 12.5 yuan.
 */
function ServiceHead({ receipt, params: { serviceChargeType: kind, priceUnit } }: HeadProps) {
  const title = titleOf(kind);
  return (
    <ReceiptHead
      title={title}
      help={[title, ServiceChargeType[kind]?.help]}
      amount={centsToYuan(kind === weighing ? receipt.outWeightMoney : receipt.diffMoney)}
      colour={kind === refund ? 'red' : undefined}
      facts={receiptFacts(receipt, kind, priceUnit ?? '')}
    />
  );
}

/**
 * The three figures come ready for display from adjustmentOf, so they don't pass through
 * centsToYuan here. The change appears twice, as the large amount and as the middle column.
 */
function AdjustmentHead({ receipt, params }: HeadProps) {
  const { before, change, after } = adjustmentOf(receipt);
  const help = adjustmentHelp(receipt);
  return (
    <ReceiptHead
      title={`${titleOf(params.serviceChargeType)}调整`}
      help={[help.title, help.help]}
      amount={change}
      columns={[
        ['调整前服务费', before],
        ['服务费调整', change],
        ['调整后服务费', after],
      ]}
      facts={[
        ['调整单ID', receipt.bmsAdjustId],
        ['调整时间', timeOfSeconds(receipt.cT)],
        ['调整原因', receipt.bmsAdjustAdjustReason],
      ]}
    />
  );
}

declare module '@zv/host' {
  interface ScreenParams {
    NewReceiptDetailService: Params;
  }
}

/** 服务单明细: what a warehouse charged for a service, or how such a charge was adjusted. */
export function NewReceiptDetailService({ history, params }: ScreenProps<'NewReceiptDetailService'>) {
  const { id, priceUnit, serviceChargeType } = params;
  // Number makes '2' and 2 equal. A missing businessType becomes NaN, which is not 2, so the
  // receipt counts as a plain one.
  const isAdjustment = Number(params.businessType) === 2;
  const appeal = useRef<ServiceBillAppealHandle>(null);

  // An answer that is empty or not appealable closes the sheet, which would otherwise stay open on
  // a receipt that takes no appeal. This matters after a lost answer, when the reload shows that
  // the appeal did arrive.
  const asked = useAnswer(() => fetchServiceReceipt(id), [id], {
    onAnswer: now => void (now?.appealable === true || appeal.current?.closeModal()),
  });
  const { answer } = asked;
  // An answer without keys counts as no receipt: {} leaves out the head and the appeal step and
  // shows the empty view.
  const receipt = answer && Object.keys(answer).length > 0 ? answer : undefined;

  function openAppeal() {
    tracking.click('n.4176.8145.0');
    if (receipt) appeal.current?.showModal(receipt);
  }

  // Both candidates are defined at module level, so the type stays the same between renders and
  // React keeps the mounted head.
  const Head = isAdjustment ? AdjustmentHead : ServiceHead;
  // Compared with true, so a missing flag offers no appeal. Weighing gets none, whatever the flag
  // says.
  const appealStep = receipt?.appealable === true && serviceChargeType !== weighing && (
    <StepBar>
      <ThemedButton radius={false} type="primary" size="large" onPress={openAppeal}>
        申诉
      </ThemedButton>
    </StepBar>
  );
  return (
    <>
      <ReceiptPage
        title="服务单明细"
        history={history}
        head={receipt && <Head receipt={receipt} params={params} />}
        foot={appealStep}
      >
        <Answered asked={asked}>
          {() =>
            !receipt ? (
              <EmptyView style={styles.empty} />
            ) : isAdjustment ? (
              <SectionCard title="服务单信息">
                <Facts isLong facts={originFacts(receipt, titleOf(serviceChargeType), priceUnit ?? '')} />
              </SectionCard>
            ) : (
              <PurchaseLines lines={receipt.items ?? []} />
            )
          }
        </Answered>
      </ReceiptPage>
      <ServiceBillAppeal ref={appeal} callback={() => history.goBack()} reload={asked.reload} />
    </>
  );
}

const styles = StyleSheet.create({ empty: { flex: 1 } });
