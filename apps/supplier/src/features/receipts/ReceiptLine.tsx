import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text2 } from './receiptTexts';

interface Props {
  /** A figure or a place, at the right edge. */
  right?: ReactNode;
  /** `right` is a name, which is cut off at the end of the line. */
  hasName?: boolean;
  children?: ReactNode;
}

/** One line of a receipt in its list. */
export const ReceiptLine = ({ right, hasName, children }: Props) => (
  <View style={styles.line}>
    <Text2 style={!hasName && styles.left}>{children}</Text2>
    {right != null && right !== false && (
      <Text2 style={hasName ? styles.name : styles.right} numberOfLines={hasName ? 1 : undefined}>
        {right}
      </Text2>
    )}
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 12 },
  left: { flex: 1 },
  name: { flex: 1, textAlign: 'right' },
  right: { maxWidth: '55%', textAlign: 'right' },
});
