/*
 * Lays out a finance overview: a card with two totals, then three sections that one component
 * draws from plain lists of entries. Only the bill section is given a tap handler. A tap there
 * passes the entry's value to the `Bill` screen, which opens on the tab with that value; the other
 * sections show their entries disabled.
 */
import { appTheme } from '@zv/app-theme';
import type { ScreenProps } from '@zv/host';
import type { ReactNode } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { CornerBadge } from '../../ui/CornerBadge';
import { ZVHeader } from '../../ui/headers/ZVHeader';
import { blocks } from '../../ui/theme/blocks';
import { FinanceIcon, type FinanceSign } from './icons';

interface Entry {
  label: string;
  /**
   * Has to be one of the signs drawn in `icons`, which the type enforces.
   */
  sign: FinanceSign;
  badge?: string;
  /** The tab of `Bill` that it opens. */
  value?: number;
}

/**
 * The values must match those of `billTabs`: 1 to 4 are the single states, and 0, the tab for all
 * bills, is reached through the text beside the section's title. Renumbering the tabs means
 * changing this list too.
 */
const billEntries: Entry[] = [
  { label: '待确认', sign: 'waiting', badge: '3', value: 1 },
  { label: '待收款', sign: 'money', value: 2 },
  { label: '已收款', sign: 'done', value: 3 },
  { label: '异议单', sign: 'trouble', value: 4 },
];
/**
 * These entries carry no `value`, as their section gets no `onPress` that would use it.
 */
const invoiceEntries: Entry[] = [
  { label: '待生成', sign: 'create', badge: '3' },
  { label: '待维护', sign: 'edit' },
  { label: '待审核', sign: 'waiting' },
  { label: '已驳回', sign: 'rejected' },
  { label: '已作废', sign: 'void' },
];
/**
 * A label is also the React key, so it must be unique within its list. The same label in another
 * list does no harm, since keys are compared among siblings only.
 */
const settlementEntries: Entry[] = [
  { label: '待确认', sign: 'waiting', badge: '3' },
  { label: '待收款', sign: 'money' },
];

interface SectionProps {
  title: string;
  /**
   * Stands at the far end of the title line and brings its own tap handling, apart from `onPress`.
   */
  right?: ReactNode;
  entries: Entry[];
  /**
   * Receives the `value` of the tapped entry. Without this handler all entries are disabled and
   * lose their button role.
   */
  onPress?: (value?: number) => void;
}

/**
 * The handler is shared by the whole section, and the entry's value tells the taps apart: a tap on
 * 已收款 calls it with 3, and `Bill` opens at index 3. An entry without a value would pass undefined,
 * which `Bill` reads as 0.
 */
const Section = ({ title, right, entries, onPress }: SectionProps) => (
  <View style={blocks.block}>
    <View style={[styles.head, blocks.ruleBelow]}>
      <Text style={[blocks.title, styles.bold]}>{title}</Text>
      {right}
    </View>
    <View style={styles.entries}>
      {entries.map(({ label, sign, badge, value }) => (
        <Pressable
          key={label}
          disabled={!onPress}
          accessibilityRole={onPress && 'button'}
          style={({ pressed }) => [styles.entry, pressed && styles.pressed]}
          onPress={() => onPress?.(value)}
        >
          <CornerBadge text={badge} textContainerStyle={styles.badge}>
            <FinanceIcon sign={sign} />
          </CornerBadge>
          <Text style={styles.label}>{label}</Text>
        </Pressable>
      ))}
    </View>
  </View>
);

const Total = ({ label }: { label: string }) => (
  <View style={styles.total}>
    <Text style={styles.amount}>34589.90</Text>
    <Text style={styles.white}>{label}</Text>
  </View>
);

/** An overview with fixed sample figures. */
export function Finance({ history }: ScreenProps) {
  // Serves both the entries and the link to all bills, which passes 0 explicitly.
  const jumpToBillList = (value?: number) => history.push('Bill', { value });
  return (
    <View style={blocks.page}>
      <ZVHeader title="财务结算" right="历史单据" />
      <ScrollView contentContainerStyle={styles.content}>
        <Text style={[blocks.grey, styles.year]}>截止当前本年度</Text>
        <View style={styles.card}>
          <Total label="待收款" />
          <View style={styles.divider} />
          <Total label="已收款" />
        </View>
        <Section
          title="账单管理"
          entries={billEntries}
          right={
            <Pressable accessibilityRole="button" hitSlop={12} onPress={() => jumpToBillList(0)}>
              <Text style={blocks.grey}>全部</Text>
            </Pressable>
          }
          onPress={jumpToBillList}
        />
        <Section title="发票管理" entries={invoiceEntries} />
        <Section title="结算管理" entries={settlementEntries} right={<Text style={blocks.grey}>全部</Text>} />
      </ScrollView>
    </View>
  );
}

/**
 * The row of entries does not wrap. At 20 percent each, the five invoice entries fill it exactly
 * and the four bill entries leave a fifth free; a sixth entry would run past the edge.
 */
const styles = StyleSheet.create({
  content: { paddingBottom: 24 },
  year: { paddingVertical: 12, textAlign: 'center' },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: 15,
    paddingVertical: 20,
    borderRadius: 8,
    backgroundColor: '#00C4FF',
  },
  total: { flex: 1, alignItems: 'center', gap: 4 },
  amount: { fontSize: 22, lineHeight: 30, fontWeight: '600', color: '#FFFFFF' },
  white: { fontSize: 14, lineHeight: 20, color: '#FFFFFF' },
  divider: { width: StyleSheet.hairlineWidth, height: 40, backgroundColor: '#FFFFFF' },
  head: { height: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  bold: { fontWeight: '600' },
  entries: { flexDirection: 'row' },
  // A fifth of the block, so that the entries of all sections line up.
  entry: { width: '20%', alignItems: 'center', gap: 6, paddingVertical: 14 },
  pressed: { opacity: 0.6 },
  badge: { backgroundColor: appTheme.$global_important },
  label: { fontSize: 13, lineHeight: 18, color: appTheme.$color_text_base },
});
