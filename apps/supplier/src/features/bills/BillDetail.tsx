/*
 * Lists the lines of one bill between a header and a footer, and sends the supplier's answer, a
 * confirmation or a dispute with its text. The bill itself comes through the params; only its
 * lines are fetched. Both answers take the same path: on success the bill's id goes out as a
 * billAnswered event, the screen goes back and a toast follows. On false nothing is announced and
 * the screen stays.
 */
import type { ScreenProps } from '@zv/host';
import { loadingToast, shortToast } from '@zv/toasts';
import { useRef } from 'react';
import { DeviceEventEmitter, View } from 'react-native';
import { NavBar } from '../../ui/headers/NavBar';
import { RefreshList } from '../../ui/lists/RefreshList';
import { usePages } from '../../ui/lists/usePages';
import { blocks } from '../../ui/theme/blocks';
import { useSubmit } from '../../ui/useSubmit';
import { confirmBill, disputeBill, fetchBillLines, type SupplierBill } from './api';
import { BillDetailFooter } from './BillDetailFooter';
import { BillDetailHeader } from './BillDetailHeader';
import { BillDetailItem } from './BillDetailItem';
import { BillDisputeModal, type BillDisputeModalHandle } from './BillDisputeModal';
import { billAnswered } from './billStatus';

interface Params {
  item: SupplierBill;
  /** The status of the tab that listed the bill. */
  status: number;
  /**
   * Only handed on to the footer, which needs it with the status to decide on the buttons.
   */
  supplierType: number;
}

declare module '@zv/host' {
  interface ScreenParams {
    BillDetail: Params;
  }
}

/** One bill with its lines; the supplier's answer leads back to the list. */
export function BillDetail({ history, params }: ScreenProps<'BillDetail'>) {
  const { item: bill, status, supplierType } = params;
  // fetchBillLines gets no page number, so a single call has to bring the lines; pagination is off
  // in the list below to match.
  const { list } = usePages(() => fetchBillLines(bill), [], { whole: true });
  const disputeModal = useRef<BillDisputeModalHandle>(null);
  /** Remembers the open cards: the list draws a card anew when the user scrolls back to it. */
  const openLines = useRef(new Set<unknown>()).current;

  const [confirm, isConfirming] = useSubmit(async () => {
    if (!(await loadingToast.during(confirmBill(bill)))) return;
    // emit runs its listeners synchronously, so they have handled the id before this screen goes
    // back.
    DeviceEventEmitter.emit(billAnswered, bill.id);
    history.goBack();
    shortToast('确认成功');
  });
  const [dispute, isDisputing] = useSubmit(async (text: string) => {
    // A dispute is sent with the id and type alone, while confirmBill takes the whole bill.
    const { id, billType } = bill;
    if (!(await loadingToast.during(disputeBill({ id, billType }, text)))) return;
    DeviceEventEmitter.emit(billAnswered, id);
    // The modal closes only after success and before the screen goes back. The ref is null if the
    // screen was unmounted during the request.
    disputeModal.current?.closeModal();
    history.goBack();
    shortToast('有异议原因已提交');
  });

  return (
    <View style={blocks.page}>
      <NavBar navTitle="账单明细" onLeftPress={() => history.goBack()} />
      <RefreshList
        {...list}
        pagination={false}
        keyExtractor={({ id }) => String(id)}
        header={() => <BillDetailHeader item={bill} status={status} />}
        item={line => <BillDetailItem item={line} openLines={openLines} />}
      />
      <BillDetailFooter
        item={bill}
        status={status}
        supplierType={supplierType}
        // A bill can't be confirmed while its dispute is being sent.
        busy={isConfirming || isDisputing}
        onConfirm={confirm}
        onDispute={() => disputeModal.current?.showModal()}
      />
      <BillDisputeModal ref={disputeModal} placeholder="输入异议内容,最多50个字" submitInfo={dispute} />
    </View>
  );
}
