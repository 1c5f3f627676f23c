import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text2 } from './receiptTexts';

interface Props {
  /** A figure or a place, at the right edge. */
  right?: ReactNode;
  children?: ReactNode;
}

/** One line of a receipt in its list. */
export const ReceiptLine = ({ right, children }: Props) => (
  <View style={styles.line}>
    <Text2 style={styles.left}>{children}</Text2>
    {right != null && right !== false && <Text2 style={styles.right}>{right}</Text2>}
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 12 },
  left: { flex: 1 },
  right: { maxWidth: '55%', textAlign: 'right' },
});
