import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { blocks } from './theme/blocks';

interface Props {
  label: string;
  /** Where a column has labels longer than "配送时间:". */
  isLong?: boolean;
  /** Puts the value at the right edge, as on the pages of one bill or invoice. */
  isApart?: boolean;
  style?: StyleProp<ViewStyle>;
  /** A text, or texts of other looks. */
  children?: ReactNode;
}

/** A grey label and its value; the values of a column stand below each other. */
export const Field = ({ label, isLong, isApart, style, children }: Props) => (
  <View style={[styles.field, style]}>
    <Text style={[blocks.grey, !isApart && styles.label, isLong && styles.longLabel]}>{label}</Text>
    <Text style={[blocks.text, styles.value, isApart && styles.apart]}>{children}</Text>
  </View>
);

const styles = StyleSheet.create({
  field: { flexDirection: 'row', gap: 4 },
  // Four characters and a colon.
  label: { minWidth: 70 },
  // Six and a wide one.
  longLabel: { minWidth: 98 },
  value: { flex: 1 },
  apart: { textAlign: 'right' },
});
