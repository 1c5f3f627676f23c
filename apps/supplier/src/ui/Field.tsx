import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { blocks } from './theme/blocks';

interface Props {
  label: string;
  /** Where a column has labels longer than "配送时间:". */
  isLong?: boolean;
  children: ReactNode;
}

/** A grey label and its value; the values of a column stand below each other. */
export const Field = ({ label, isLong, children }: Props) => (
  <View style={styles.field}>
    <Text style={[blocks.grey, styles.label, isLong && styles.longLabel]}>{label}</Text>
    <Text style={[blocks.text, styles.value]}>{children}</Text>
  </View>
);

const styles = StyleSheet.create({
  field: { flexDirection: 'row', gap: 4 },
  label: { minWidth: 66 },
  longLabel: { minWidth: 94 },
  value: { flex: 1 },
});
