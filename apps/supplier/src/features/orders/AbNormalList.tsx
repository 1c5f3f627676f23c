/*
 * Shows the orders that `useOrders` returns for `exceptionStatus: 1` as sections of header, lines
 * and footer, with nothing that changes an order. Pressing the product of a line opens the
 * standard, whose sheet is rendered next to the list.
 */
import { useImperativeHandle } from 'react';
import { StyleSheet, View } from 'react-native';
import { useGoodsStandard } from '../../ui/goods/useGoodsStandard';
import { OrderFooter, OrderHeader, OrderItem } from './OrderRows';
import { OrderSections } from './OrderSections';
import type { SubListProps } from './subList';
import { useOrders } from './useOrders';

/** 异常订单: the orders that the platform marks as exceptions, to be read only. */
export function AbNormalList({ ref }: SubListProps) {
  const asked = useOrders({ exceptionStatus: 1 });
  const { open, sheet } = useGoodsStandard('n.4284.9052.0');
  // The parent reloads the list under this name. The handle is made once, on mount.
  useImperativeHandle(ref, () => ({ querypoitemtoconfirm: asked.reload }), []);
  return (
    <View style={styles.page}>
      <OrderSections
        asked={asked}
        renderHeader={order => <OrderHeader sectionData={order} />}
        renderItem={line => <OrderItem rowItem={line} onPressSku={open} />}
        renderFooter={order => <OrderFooter amount={order.amount} />}
      />
      {sheet}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
