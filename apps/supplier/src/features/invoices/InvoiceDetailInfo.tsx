/*
 * Shows an invoice that arrives whole in the screen's params, so its header needs no request. The
 * bills are fetched by page through `usePages`, whose `list` supplies the props of `RefreshList`.
 */
import type { ScreenProps } from '@zv/host';
import { StyleSheet, Text, View } from 'react-native';
import { Facts } from '../../ui/Facts';
import { NavBar } from '../../ui/headers/NavBar';
import { RefreshList } from '../../ui/lists/RefreshList';
import { usePages } from '../../ui/lists/usePages';
import { blocks } from '../../ui/theme/blocks';
import { color } from '../../ui/theme/color';
import { fetchInvoiceBills, type SupplierInvoice } from './api';
import { InvoiceBill } from './InvoiceBill';
import { invoiceStamps } from './invoiceStatus';

/**
 * Merges this screen's params into the host's interface, which is what gives `params` its type
 * below. The key must equal the name used in `ScreenProps`.
 */
declare module '@zv/host' {
  interface ScreenParams {
    InvoiceDetailInfo: { InvoiceInfo: SupplierInvoice };
  }
}

/** One invoice, and the bills that it covers. */
export function InvoiceDetailInfo({ history, params }: ScreenProps<'InvoiceDetailInfo'>) {
  const invoice = params.InvoiceInfo;
  const { list } = usePages(page => fetchInvoiceBills(invoice.id, page), []);
  return (
    <View style={blocks.page}>
      <NavBar navTitle="发票信息" onLeftPress={() => history.goBack()} />
      <RefreshList
        {...list}
        // The lines of a long bill may come on two pages.
        keyExtractor={({ fSupplierBill, itemList }) => [fSupplierBill, itemList?.[0]?.id].join()}
        header={() => <InvoiceHeader invoice={invoice} />}
        item={bill => <InvoiceBill bill={bill} />}
      />
    </View>
  );
}

/**
 * A status without an entry in `invoiceStamps` is still shown by its text, in the normal font
 * colour.
 */
const InvoiceHeader = ({ invoice }: { invoice: SupplierInvoice }) => (
  <>
    <View style={[blocks.block, styles.sum]}>
      <Text style={blocks.text}>发票编号: {invoice.taskCode}</Text>
      <Text style={blocks.grey}>发票金额:</Text>
      <Text style={styles.amount}>{invoice.invoiceMoney}</Text>
      <Text style={[blocks.text, { color: invoiceStamps[invoice.status]?.colour ?? color.fontColor }]}>
        [{invoice.statusStr}]
      </Text>
    </View>
    <View style={[blocks.block, styles.facts]}>
      <Facts
        isApart
        facts={[
          ['生成时间', invoice.cTStr],
          ['发票号码', invoice.invoiceNumber],
          ['发票代码', invoice.invoiceCode],
          ['开票日期', invoice.invoiceDateStr],
        ]}
      />
    </View>
  </>
);

const styles = StyleSheet.create({
  sum: { marginTop: 0, alignItems: 'center', gap: 4, paddingVertical: 16 },
  amount: { fontSize: 30, lineHeight: 38, fontWeight: '600', color: color.fontColor },
  facts: { gap: 10, paddingVertical: 14 },
});
