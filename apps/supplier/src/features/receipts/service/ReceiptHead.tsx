/*
 * Lays out the head shared by the service receipt pages: a title that opens its explanation, one
 * large amount, and a list of facts. With columns, a band of three or so values stands between
 * amount and facts; without them a rule takes its place. It keeps no state and converts nothing,
 * so callers pass figures already formatted.
 */
import { appTheme } from '@zv/app-theme';
import { Modal } from '@zv/legacy-kit';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { type Fact, Facts } from '../../../ui/Facts';
import { ExplanationIcon } from '../../../ui/pictures/lineIcons';
import { blocks } from '../../../ui/theme/blocks';

interface Props {
  /**
   * Passed without brackets, since they are added around it on the page. It also names the button
   * for screen readers.
   */
  title: string;
  /** What the title means. */
  help: [title?: string, text?: string];
  /** In large type. */
  amount?: number | string;
  /**
   * Replaces the theme's colour for the amount. Undefined keeps that colour.
   */
  colour?: string;
  /** For an adjustment: the value before, the change, and the value now. */
  columns?: Fact[];
  /**
   * Drawn below the band or the rule. The columns are pairs of the same type, label first, and
   * their labels act as React keys, so they must differ within one head.
   */
  facts: Fact[];
}

/** The main facts of a service receipt, in its page's header. */
export const ReceiptHead = ({ title, help, amount, colour, columns, facts }: Props) => (
  <View style={styles.head}>
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${title}说明`}
      style={styles.title}
      onPress={() => Modal.alert(...help)}
    >
      <Text style={blocks.title}>【{title}】</Text>
      <ExplanationIcon size={15} />
    </Pressable>
    <Text style={[styles.amount, colour !== undefined && { color: colour }]}>{amount}</Text>
    {columns ? (
      <View style={styles.columns}>
        {columns.map(([label, value]) => (
          <View key={label} style={styles.column}>
            <Text style={styles.value}>{value}</Text>
            <Text style={styles.label}>{label}</Text>
          </View>
        ))}
      </View>
    ) : (
      <View style={blocks.ruleBelow} />
    )}
    <Facts isApart facts={facts} />
  </View>
);

/**
 * The title keeps a touch height of 44, but its margins of -6 above and below let it take up 44 -
 * 12 = 32 in the layout.
 */
const styles = StyleSheet.create({
  head: { gap: 6, paddingHorizontal: 16 },
  title: {
    minHeight: 44,
    marginVertical: -6,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
  },
  amount: {
    marginBottom: 4,
    textAlign: 'center',
    fontSize: 28,
    lineHeight: 36,
    fontVariant: ['tabular-nums'],
    color: appTheme.$global_important,
  },
  columns: {
    flexDirection: 'row',
    marginBottom: 4,
    paddingVertical: 10,
    backgroundColor: appTheme.$group_table,
  },
  column: { flex: 1, alignItems: 'center', gap: 2 },
  value: { fontSize: 16, lineHeight: 22, fontVariant: ['tabular-nums'], color: appTheme.$color_text_base },
  label: { fontSize: 12, lineHeight: 17, color: '#757575' },
});
