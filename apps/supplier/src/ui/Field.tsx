import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { blocks } from './theme/blocks';

interface Props {
  label: string;
  /** For columns with labels longer than "配送时间:". */
  isLong?: boolean;
  /** Puts the value at the right edge, as on the pages of one bill or invoice. */
  isApart?: boolean;
  style?: StyleProp<ViewStyle>;
  /** A text, or several texts with their own styles. */
  children?: ReactNode;
}

/** A grey label and its value. The values of several fields line up. */
export const Field = ({ label, isLong, isApart, style, children }: Props) => (
  <View style={[styles.field, style]}>
    <Text style={[blocks.grey, !isApart && styles.label, isLong && styles.longLabel]}>{label}</Text>
    <Text style={[blocks.text, styles.value, isApart && styles.apart]}>{children}</Text>
  </View>
);

const styles = StyleSheet.create({
  field: { flexDirection: 'row', gap: 4 },
  // Room for four characters and a colon.
  label: { minWidth: 70 },
  // Room for six characters and a full-width colon.
  longLabel: { minWidth: 98 },
  value: { flex: 1 },
  apart: { textAlign: 'right' },
});
