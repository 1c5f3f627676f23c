import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { EmptyView } from '../../ui/EmptyView';
import { CollapsibleSectionList } from '../../ui/sections/CollapsibleSectionList';
import type { ProcurementOrder, ProcurementOrderItem } from './records';

interface Props {
  orders: ProcurementOrder[];
  /** Changes with every load: fresh orders are drawn open, whatever was closed before. */
  load: number;
  renderHeader: (order: ProcurementOrder) => ReactNode;
  renderItem: (line: ProcurementOrderItem) => ReactNode;
  renderFooter?: (order: ProcurementOrder) => ReactNode;
}

/** Purchase orders as sections of their lines. */
export function OrderSections({ orders, load, renderHeader, renderItem, renderFooter }: Props) {
  if (orders.length === 0) return <EmptyView style={styles.empty} />;
  return (
    <CollapsibleSectionList<ProcurementOrder, unknown, ProcurementOrderItem>
      key={load}
      style={styles.list}
      contentContainerStyle={styles.content}
      dataSource={orders}
      memberKey="items"
      openOptions={orders.map((_order, index) => index)}
      keyExtractor={({ fProcurementOrder }) => String(fProcurementOrder)}
      // The first screenful; the rest follows while the user looks.
      initialNumToRender={10}
      windowSize={7}
      renderSectionHeaderX={(_header, index) => renderHeader(orders[index]!)}
      headerOnPress={(index, isOpen) => {
        orders[index]!.openFlag = isOpen;
      }}
      renderRow={renderItem}
      renderSectionFooterX={renderFooter}
    />
  );
}

const styles = StyleSheet.create({ empty: { flex: 1 }, list: { flex: 1 }, content: { paddingBottom: 24 } });
