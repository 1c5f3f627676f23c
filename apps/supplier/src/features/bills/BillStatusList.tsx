/*
 * Loads the bills of one status page by page and lets the supplier confirm or dispute them from
 * their cards. A confirmation goes straight to the server; a dispute first remembers the bill,
 * then opens the panel that asks for the reason. After either succeeds, the billAnswered event
 * removes the card at once and a reload follows.
 */
import type { History } from '@zv/host';
import { loadingToast, shortToast } from '@zv/toasts';
import { type Ref, useImperativeHandle, useRef } from 'react';
import { DeviceEventEmitter, View } from 'react-native';
import { tracking } from '../../core/usage/tracking';
import { RefreshList } from '../../ui/lists/RefreshList';
import { usePages } from '../../ui/lists/usePages';
import { blocks } from '../../ui/theme/blocks';
import { useDeviceEvent } from '../../ui/useDeviceEvent';
import { useSubmit } from '../../ui/useSubmit';
import { type BillFilter, confirmBill, disputeBill, fetchBills, type SupplierBill } from './api';
import { BillDisputeModal, type BillDisputeModalHandle } from './BillDisputeModal';
import { BillItem } from './BillItem';
import { billAnswered } from './billStatus';

export interface BillListHandle {
  /** Reloads the list. */
  refreshPage: () => void;
}

interface Props {
  ref?: Ref<BillListHandle>;
  history: History;
  status: number;
  filter: BillFilter;
  supplierType: number;
}

/** The bills in one state. Bills that wait for the supplier can be answered on their cards. */
export function BillStatusList({ ref, history, status, filter, supplierType }: Props) {
  // A new filter object from the owner starts a new load, so the owner should replace the filter
  // only when it wants one.
  const { list, reload } = usePages(page => fetchBills(status, page, filter), [filter]);
  useImperativeHandle(ref, () => ({ refreshPage: reload }), [reload]);
  const disputeModal = useRef<BillDisputeModalHandle>(null);
  // The panel hands back only the text, so the bill it belongs to waits here. A ref is enough, as
  // nothing drawn depends on it.
  const disputed = useRef<SupplierBill>(undefined);

  const goToDetail = (item: SupplierBill) => history.push('BillDetail', { supplierType, item, status });

  // An answered bill belongs to another tab, so its card disappears before the list has reloaded.
  useDeviceEvent(billAnswered, (id: SupplierBill['id']) => list.pages.takeAway(bill => bill.id === id));

  const [confirm] = useSubmit(
    async (bill: SupplierBill) => {
      tracking.click('n.4062.8335.0');
      // A false result skips the toast and the event, so the card stays.
      if (!(await loadingToast.during(confirmBill(bill)))) return false;
      shortToast('确认成功');
      DeviceEventEmitter.emit(billAnswered, bill.id);
      // Not awaited, so the next bill can be confirmed while the list is still loading.
      void reload();
    },
    { reload },
  );

  function confirmErrorBill(bill: SupplierBill) {
    tracking.click('n.4062.8334.0');
    // Set before the panel opens. After a cancel the old bill remains here, and the next press on
    // 有异议 overwrites it.
    disputed.current = bill;
    disputeModal.current?.showModal();
  }

  const [submitInfo] = useSubmit(
    async (text: string) => {
      // Never undefined here, because only confirmErrorBill opens the panel.
      const { id } = disputed.current!;
      if (!(await loadingToast.during(disputeBill({ id }, text)))) return false;
      // Closing comes after the server agreed; a refused dispute leaves the panel open with its
      // text.
      disputeModal.current?.closeModal();
      shortToast('有异议原因已提交');
      DeviceEventEmitter.emit(billAnswered, id);
      void reload();
    },
    { reload },
  );

  // The supplier's type is not part of a row, so extraData carries it to redraw the rows when it
  // changes.
  return (
    <View style={blocks.page}>
      <RefreshList
        {...list}
        extraData={supplierType}
        keyExtractor={({ id }) => String(id)}
        item={bill => (
          <BillItem
            item={bill}
            status={status}
            supplierType={supplierType}
            goToDetail={goToDetail}
            confirmBill={confirm}
            confirmErrorBill={confirmErrorBill}
          />
        )}
      />
      <BillDisputeModal ref={disputeModal} placeholder="输入异议内容,最多50个字" submitInfo={submitInfo} />
    </View>
  );
}
