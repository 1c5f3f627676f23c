/*
 * Draws one row in the list of current prices. The row is memoized, so it is drawn again only when
 * it gets another `item` object; a field changed in place wouldn't show.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { words } from '../../core/format/words';
import { blocks } from '../../ui/theme/blocks';
import type { CurrentPriceItem } from './api';
import { priceText } from './priceEntry';

/** What the platform pays for one kind of goods now. */
export const CurrentItem = memo(function CurrentItem({ item }: { item: CurrentPriceItem }) {
  // Goods without a price (null or undefined) get the grey style. A price of 0 counts as a price.
  const { luStandardItemId, skuName, class1Str, currentPrice } = item;
  return (
    <View style={[styles.row, blocks.ruleBelow]}>
      <Text style={blocks.title}>{words`${luStandardItemId}-${skuName}`}</Text>
      <View style={styles.line}>
        <Text style={[blocks.grey, styles.class]}>{words`一级分类:${class1Str}`}</Text>
        <Text style={currentPrice == null ? blocks.grey : blocks.money}>{priceText(currentPrice)}</Text>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { gap: 4, paddingHorizontal: 15, paddingVertical: 12, backgroundColor: '#FFFFFF' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  class: { flex: 1 },
});
