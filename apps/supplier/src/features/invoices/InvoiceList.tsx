/*
 * Loads the invoices of one status for one month and shows them page by page under a fixed notice
 * that names the supplier platform. The month comes from the parent, or from today's date when the
 * parent gives none. usePages fetches through fetchInvoices and hands its state to RefreshList,
 * and the parent can start a reload through the ref. Pressing an item opens the detail page with
 * the whole invoice as its parameter.
 */
import type { History } from '@zv/host';
import { type Ref, useImperativeHandle } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { settings } from '../../core/config/environment';
import { GetDateStr } from '../../core/format/dates';
import { RefreshList } from '../../ui/lists/RefreshList';
import { usePages } from '../../ui/lists/usePages';
import { blocks } from '../../ui/theme/blocks';
import { useToday } from '../../ui/useToday';
import { fetchInvoices } from './api';
import { InvoiceItem } from './InvoiceItem';

export interface InvoiceListHandle {
  /** Reloads the list. */
  getListData: () => void;
}

interface Props {
  ref?: Ref<InvoiceListHandle>;
  history: History;
  /** The status of its invoices, 0 for all. */
  id: number;
  /** As YYYY-MM; the current month by default. */
  invoiceMonth?: string;
}

/** A month's invoices in one state. */
export function InvoiceList({ ref, history, id, invoiceMonth }: Props) {
  const today = useToday();
  // Cuts the date down to its first seven characters, so 2026-12-23 gives 2026-12, the form that
  // fetchInvoices expects.
  const month = invoiceMonth ?? GetDateStr(0, today.now).slice(0, 7);
  const { list, reload } = usePages(page => fetchInvoices(id, month, page), [invoiceMonth ?? today]);
  useImperativeHandle(ref, () => ({ getListData: reload }), [reload]);
  return (
    <View style={blocks.page}>
      <Text style={styles.notice}>登陆供应商平台处理发票:{settings.supplierPlatform}</Text>
      <RefreshList
        {...list}
        keyExtractor={invoice => String(invoice.id)}
        item={invoice => (
          <InvoiceItem
            item={invoice}
            onPress={() => history.push('InvoiceDetailInfo', { InvoiceInfo: invoice })}
          />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  notice: {
    paddingHorizontal: 15,
    paddingVertical: 8,
    fontSize: 13,
    lineHeight: 18,
    color: '#B85C00',
    backgroundColor: '#FFF3E0',
  },
});
