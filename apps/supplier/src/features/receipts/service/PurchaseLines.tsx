/*
 * Draws the purchase orders of a receipt as folding rows, with the price and stock figures of the
 * open one below its row. The state holds the poId of the open order and not a flag per row, so
 * opening one closes the other. An empty list leaves the card with its title alone.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { times, yuan } from '../../../core/format/decimals';
import { Arrow } from '../../../ui/Arrow';
import { SectionCard } from '../../../ui/SectionCard';
import { blocks } from '../../../ui/theme/blocks';
import { color } from '../../../ui/theme/color';
import type { PurchaseLine } from './newReceipt';

/**
 * The amount is not a field of the line but price times quantity: a price of 3 and an instockNum
 * of 20 give 60. A missing unit adds nothing to the text. The cells also serve as React keys, and
 * their differing labels keep them distinct even when the figures are equal.
 */
const cellsOf = ({ price, instockNum, instockWeight, skuUnit }: PurchaseLine) => [
  `单价：￥${yuan(price)}`,
  `入库数量：${yuan(instockNum)}${skuUnit ?? ''}`,
  `入库重量：${yuan(instockWeight)}${skuUnit ?? ''}`,
  `入库金额：￥${times(price, instockNum)}`,
];

/** 采购单信息: the purchase orders of a service receipt. One at a time is open. */
export function PurchaseLines({ lines }: { lines: readonly PurchaseLine[] }) {
  // Undefined while no order is open, which is also the state at first.
  const [openLine, setOpenLine] = useState<PurchaseLine['poId']>();
  // With order 7 open, pressing 7 closes it, and pressing 8 closes 7 and opens 8.
  const onPressFoldInfo = (poId: PurchaseLine['poId']) => setOpenLine(poId === openLine ? undefined : poId);
  return (
    <SectionCard title="采购单信息">
      {lines.length === 0
        ? null
        : lines.map((line, at) => {
            // The poId is both the row's key and the mark of the open row, so it has to be unique
            // within the list: two lines with the same poId would unfold together.
            const isOpen = line.poId === openLine;
            return (
              <View key={line.poId} style={at > 0 && blocks.ruleAbove}>
                <Pressable
                  accessibilityRole="button"
                  accessibilityState={{ expanded: isOpen }}
                  style={styles.line}
                  onPress={() => onPressFoldInfo(line.poId)}
                >
                  <Text style={blocks.text}>采购单ID：{line.poId}</Text>
                  <Text style={[blocks.grey, styles.warehouse]} numberOfLines={1}>
                    {line.wareName}
                  </Text>
                  <Arrow size={7} direction={isOpen ? 'top' : 'bottom'} color={color.grayT} />
                </Pressable>
                {isOpen && (
                  <View style={styles.panel}>
                    {cellsOf(line).map(cell => (
                      <Text key={cell} style={styles.cell}>
                        {cell}
                      </Text>
                    ))}
                  </View>
                )}
              </View>
            );
          })}
    </SectionCard>
  );
}

const styles = StyleSheet.create({
  line: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8 },
  warehouse: { flex: 1, textAlign: 'right' },
  panel: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: 6,
    marginBottom: 10,
    padding: 10,
    backgroundColor: '#F5F5F5',
  },
  cell: { width: '50%', fontSize: 13, lineHeight: 18, fontVariant: ['tabular-nums'], color: '#666666' },
});
