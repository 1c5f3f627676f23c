/*
 * Renders the texts of one order line for the cards that show it: goods, ordered quantity, arrived
 * quantity, merchant and delivery time. The arrived text comes complete from the caller, unit
 * included, because one card takes it from the line and the other from what was entered, where a
 * dash has no unit.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { DistributionOrderItem } from './api';
import { orderedInPriceUnit } from './quantities';

/** A line in delivery, with what has arrived of it. */
export const LineText = ({ line, arrived }: { line: DistributionOrderItem; arrived: string }) => (
  <View style={styles.lines}>
    <Text style={styles.goods}>
      {line.orderId}
      {line.skuName}
    </Text>
    <Text style={styles.text}>
      下单量:{orderedInPriceUnit(line)}
      {line.skuPriceUnit}
    </Text>
    <Text style={styles.text}>到货量:{arrived}</Text>
    <Text style={styles.text}>商家名称:{line.companyName}</Text>
    <Text style={styles.text}>配送时间:{line.deliveryDateStr}</Text>
  </View>
);

const styles = StyleSheet.create({
  lines: { gap: 4 },
  goods: { fontSize: 15, lineHeight: 21, fontWeight: 'bold', color: '#333333' },
  text: { fontSize: 14, lineHeight: 20, color: '#666666' },
});
