import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { color } from '../../ui/theme/color';
import type { DistributionOrderItem } from './api';
import { EntryPanel } from './EntryPanel';
import { QuantityField } from './QuantityField';

interface Props {
  line: DistributionOrderItem;
  /** The quantity that was entered before, or "-". */
  weight: string;
  onCancel: () => void;
  inputWeight: (quantity: string) => void;
}

/** Asks how much of a line has arrived. The title names the goods, since the panel may cover their row. */
export function QuantityPanel({ line, weight, onCancel, inputWeight }: Props) {
  const [input, onWeightChange] = useState(weight === '-' ? '' : weight);
  return (
    <EntryPanel title={line.skuName} onCancel={onCancel} onConfirm={() => inputWeight(input)}>
      <Text style={styles.warning}>到货量不能大于下单量</Text>
      <QuantityField
        label="到货量"
        placeholder="请输入到货量"
        value={input}
        unit={line.skuPriceUnit}
        onChange={onWeightChange}
      />
    </EntryPanel>
  );
}

const styles = StyleSheet.create({ warning: { fontSize: 14, color: color.statusTColorRed } });
