import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useListStates } from '../../ui/lists/useListStates';
import { CollapsibleSectionList } from '../../ui/sections/CollapsibleSectionList';
import type { Asked } from '../../ui/useAnswer';
import type { ProcurementOrder, ProcurementOrderItem } from './records';

interface Props {
  asked: Asked<ProcurementOrder[]>;
  /** Gets the order with its `openFlag`. */
  renderHeader: (order: ProcurementOrder) => ReactNode;
  renderItem: (line: ProcurementOrderItem) => ReactNode;
  renderFooter?: (order: ProcurementOrder) => ReactNode;
}

/** Purchase orders as sections of their lines. */
export function OrderSections({ asked, renderHeader, renderItem, renderFooter }: Props) {
  const orders = asked.answer ?? [];
  return (
    <CollapsibleSectionList<ProcurementOrder, unknown, ProcurementOrderItem>
      {...useListStates(asked, { contentContainerStyle: styles.content })}
      style={styles.list}
      dataSource={orders}
      memberKey="items"
      // When the number of orders changes, all of them open, also those that the user had closed.
      isOpen
      openOptions={orders.map((_order, index) => index)}
      keyExtractor={({ fProcurementOrder }) => String(fProcurementOrder)}
      rowKeyExtractor={({ id }) => String(id)}
      // Enough for the first screen. The other rows are drawn afterwards.
      initialNumToRender={10}
      windowSize={7}
      renderSectionHeaderX={(_header, index, openFlag) => renderHeader({ ...orders[index]!, openFlag })}
      renderRow={renderItem}
      renderSectionFooterX={renderFooter}
    />
  );
}

const styles = StyleSheet.create({ list: { flex: 1 }, content: { paddingBottom: 24 } });
