/*
 * Draws a card with the id, name, class and current price of one kind of goods, and is drawn again
 * only when it gets another item object.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { CurrentPriceItem } from './api';
import { rowStyles } from './rowStyles';

/** What the platform pays for one kind of goods now. */
export const CurrentItem = memo(function CurrentItem({ item }: { item: CurrentPriceItem }) {
  // The loose comparison with null below also catches undefined, and both read as 暂无; a price of 0
  // is still shown as ￥0.
  const { luStandardItemId, skuName, class1Str, currentPrice } = item;
  return (
    <View style={[rowStyles.card, styles.card]}>
      <Text style={rowStyles.name}>
        {luStandardItemId}-{skuName}
      </Text>
      <View style={styles.line}>
        <Text style={[rowStyles.pale, styles.class]}>一级分类:{class1Str}</Text>
        <Text style={rowStyles.money}>{currentPrice == null ? '暂无' : `￥${currentPrice}`}</Text>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  card: { gap: 6, paddingVertical: 14 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  class: { flex: 1 },
});
