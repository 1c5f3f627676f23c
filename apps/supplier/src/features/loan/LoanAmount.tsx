/*
 * Shows a caption, a large amount and a grey note in one centred block, without any state of its
 * own.
 */
import { StyleSheet, Text, View } from 'react-native';
import { blocks } from '../../ui/theme/blocks';
import { colors } from '../../ui/theme/colors';

interface Props {
  caption: string;
  /**
   * Printed exactly as given, so the caller has to do any rounding, formatting or replacing of
   * missing values.
   */
  amount: number | string;
  note: string;
}

/** The main figure of a loan page. */
export const LoanAmount = ({ caption, amount, note }: Props) => (
  <View style={[blocks.block, styles.block]}>
    <Text style={blocks.text}>{caption}</Text>
    <Text style={styles.amount}>{amount}</Text>
    <Text style={blocks.grey}>{note}</Text>
  </View>
);

const styles = StyleSheet.create({
  block: { marginTop: 0, alignItems: 'center', gap: 6, paddingVertical: 22 },
  amount: { fontSize: 36, lineHeight: 44, fontWeight: '600', color: colors.$moneyColor },
});
