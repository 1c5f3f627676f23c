/*
 * Shows a bill screen with fixed sample texts, in which the tab bar is the part that changes
 * something. The opening tab comes from the screen's params; after that each change of tab reports
 * its value here, and the value decides whether a card is shown and which one.
 */
import type { ScreenProps } from '@zv/host';
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Arrow } from '../../ui/Arrow';
import { ZVHeader } from '../../ui/headers/ZVHeader';
import { blocks } from '../../ui/theme/blocks';
import { SampleBill } from './SampleBill';
import { SlidingTabBar } from './SlidingTabBar';
import { billTabs } from './tabs';

const Filter = ({ label }: { label: string }) => (
  <View style={styles.filter}>
    <Text style={blocks.text}>{label}</Text>
    <Arrow size={7} color="#999999" direction="bottom" />
  </View>
);

/**
 * Adds this screen's params to the host's own interface, which is what gives `ScreenProps<'Bill'>`
 * its type. `value` is optional, so the screen can be opened without naming a tab.
 */
declare module '@zv/host' {
  interface ScreenParams {
    Bill: { value?: number };
  }
}

/** Sample bills in five states. `value` is the tab that is open at first. */
export function Bill({ params }: ScreenProps<'Bill'>) {
  // The params are read for the first render only. `SlidingTabBar` keeps its own chosen index and
  // also reads `initIndex` just once, so setting this value from elsewhere would change the card
  // but not move the bar.
  const [value, setValue] = useState(params.value ?? 0);
  // `findIndex` gives -1 for a value that no tab has, and `Math.max` turns that into the first
  // tab. The tab's value type also allows texts, hence the `Number` in `onChange`. The card is
  // guarded by `value > 0` and not by `value` alone: for the first tab the latter would yield the
  // number 0, which React Native does not accept outside a `Text`.
  return (
    <View style={blocks.page}>
      <ZVHeader title="账单" />
      <SlidingTabBar
        items={billTabs}
        initIndex={Math.max(
          0,
          billTabs.findIndex(tab => tab.value === value),
        )}
        styles={{ underlineStyle: styles.blueLine, checkedStyle: styles.blue }}
        onChange={tab => setValue(Number(tab.value))}
      />
      <View style={[styles.filters, blocks.ruleAbove]}>
        <Filter label="全部城市" />
        <Filter label="全部类型" />
      </View>
      <View style={styles.summary}>
        <View style={styles.days}>
          <View>
            <Text style={styles.day}>2019-08-13</Text>
            <Text style={styles.day}>2019-08-13</Text>
          </View>
          <Arrow size={7} color="#999999" direction="bottom" />
        </View>
        <View style={styles.totals}>
          <Text style={blocks.text}>已收款: ￥123456</Text>
          <Text style={blocks.text}>待确认: ￥123456</Text>
        </View>
      </View>
      <ScrollView contentContainerStyle={styles.content}>
        {value > 0 && <SampleBill value={value} />}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  blue: { color: '#0091FF' },
  blueLine: { backgroundColor: '#0091FF' },
  filters: { height: 44, flexDirection: 'row', backgroundColor: '#FFFFFF' },
  filter: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  summary: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 15,
    paddingTop: 12,
  },
  days: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 6,
    paddingHorizontal: 16,
    borderRadius: 24,
    backgroundColor: '#FFFFFF',
  },
  day: { fontSize: 12, lineHeight: 17, color: '#333333' },
  totals: { alignItems: 'flex-end', gap: 2 },
  content: { paddingBottom: 24 },
});
