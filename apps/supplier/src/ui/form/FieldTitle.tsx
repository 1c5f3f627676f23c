import type { Ref } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { blocks } from '../theme/blocks';

interface Props {
  /** The `place` from `useForm`, which scrolls to the field. */
  place?: Ref<View>;
  /** The mistake in the field. */
  errorText?: string;
  style?: StyleProp<TextStyle>;
  children: string;
}

/** The title above a field that isn't a row. */
export const FieldTitle = ({ place, errorText, style, children }: Props) => (
  <View ref={place}>
    <Text style={[blocks.text, style]}>
      {children}
      {errorText ? <Text style={styles.error}> {errorText}</Text> : null}
    </Text>
  </View>
);

const styles = StyleSheet.create({ error: { fontSize: 12, color: '#FE0E0E' } });
