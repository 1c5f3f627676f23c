import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { blocks } from '../ui/theme/blocks';

/** A grey label and its value; the values of a column stand below each other. */
export const Field = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.field}>
    <Text style={[blocks.grey, styles.label]}>{label}</Text>
    <Text style={[blocks.text, styles.value]}>{children}</Text>
  </View>
);

const styles = StyleSheet.create({
  field: { flexDirection: 'row', gap: 4 },
  label: { minWidth: 66 },
  value: { flex: 1 },
});
