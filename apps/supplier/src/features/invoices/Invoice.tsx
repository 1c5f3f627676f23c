/*
 * Builds a page with an `InvoiceList` for each entry of `InvoiceStatus`, and a month picker in the
 * header. `useTabFilters` keeps the open tab and a filter for each tab, which is spread into the
 * props of that tab's list. Switching tabs and choosing a month both go through `show`; only the
 * latter passes a new filter.
 */
import type { ScreenProps } from '@zv/host';
import { useState } from 'react';
import { View } from 'react-native';
import { tracking } from '../../core/usage/tracking';
import { ZVHeader } from '../../ui/headers/ZVHeader';
import { MonthButton } from '../../ui/MonthButton';
import { LabelTabBar } from '../../ui/tabs/LabelTabBar';
import { ScrollableTabView } from '../../ui/tabs/ScrollableTabView';
import { useTabFilters } from '../../ui/tabs/useTabFilters';
import { blocks } from '../../ui/theme/blocks';
import { InvoiceList } from './InvoiceList';
import { InvoiceStatus } from './invoiceStatus';

/** The supplier's invoices, a tab for each state. Each tab has its month; the picker sets the open tab's. */
export function Invoice({ history }: ScreenProps) {
  // Filters, pages and click ids are matched by their position in `InvoiceStatus`. Each filter
  // starts empty, so a list gets no month until one is chosen for its tab.
  const { tab, filters, show, attach } = useTabFilters(
    InvoiceStatus.length,
    (): { invoiceMonth?: string } => ({}),
  );
  const [selectedDate, setSelectedDate] = useState<string>();

  function chooseMonth(invoiceMonth: string) {
    setSelectedDate(invoiceMonth);
    show(tab, { invoiceMonth });
  }

  return (
    <View style={blocks.page}>
      <ZVHeader
        title="发票管理"
        onPressLeft={() => history.goBack()}
        right={<MonthButton isIcon min="2016-01-01" value={selectedDate} onChange={chooseMonth} />}
      />
      <ScrollableTabView
        renderTabBar={bar => <LabelTabBar {...bar} />}
        onChangeTab={at => {
          // The index comes from pages built from this same array, so the entry exists.
          tracking.click(InvoiceStatus[at]!.clickId);
          show(at);
        }}
        pages={InvoiceStatus.map(({ status, title }, at) => ({
          label: title,
          content: (
            <InvoiceList
              ref={list => attach(at, list?.getListData)}
              history={history}
              id={status}
              {...filters[at]!}
            />
          ),
        }))}
      />
    </View>
  );
}
