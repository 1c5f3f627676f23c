/*
 * Draws the top of the visit screen: the date that opens the calendar, the day's state and five
 * figures in two bands. It holds no state and renders what VisitList passes in. A day with no
 * planned visits gets a single band with a notice in place of the figures. While the summary is
 * still undefined the figures keep their places, so the layout doesn't jump when the answer comes.
 */
import { hasNotch } from '@zv/app-theme';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { unitPrice } from '../../core/format/decimals';
import { figure } from '../../core/format/words';
import { Arrow } from '../../ui/Arrow';
import { StatusTag } from '../../ui/StatusTag';
import { fitted } from '../../ui/theme/blocks';
import type { VisitSummary } from './api';
import type { DayState } from './states';

/**
 * The ground of the first band and of the free day; the second band overrides it with a lighter
 * blue.
 */
const visitBlue = '#0A84F0';

interface FigureProps {
  value: number | string;
  label: string;
}

/**
 * A long value such as a large amount shrinks to stay on one line, as the bands have fixed
 * heights.
 */
const Figure = ({ value, label }: FigureProps) => (
  <View style={styles.figure}>
    <Text style={styles.value} numberOfLines={1} adjustsFontSizeToFit>
      {value}
    </Text>
    <Text style={styles.label}>{label}</Text>
  </View>
);

interface Props {
  date: string;
  /** Shown once there are visits. */
  day?: DayState;
  /** Undefined until the server has answered. A figure that is missing in the answer shows as 0. */
  summary?: VisitSummary;
  /**
   * Called from the date in both layouts, so another day can still be chosen from a day without
   * visits.
   */
  onPressDate: () => void;
}

/** The chosen day, with a calendar to change it, and the day's figures. */
export function VisitHead({ date, day, summary, onPressDate }: Props) {
  const dateRow = (
    <View style={styles.dateRow}>
      <Pressable accessibilityRole="button" style={styles.date} onPress={onPressDate}>
        <Text style={styles.dateText}>{date}</Text>
        <Arrow size={7} color="#FFFFFF" direction="bottom" />
      </Pressable>
      {day && (
        <StatusTag isFilled colour={day.colour}>
          {day.text}
        </StatusTag>
      )}
    </View>
  );
  // Only an exact 0 means a free day. An undefined summary, or an answer without a sum, goes on to
  // the figures, so the notice never appears while loading.
  if (summary?.sum === 0) {
    return (
      <View style={[styles.ground, styles.free]}>
        {dateRow}
        <Text style={styles.freeText}>今日无任务</Text>
      </View>
    );
  }
  // Keeps "no answer yet" apart from "missing in the answer". Without a summary, figure gets
  // undefined; with a summary whose orderCount is null it gets 0; an orderCount of 7 passes
  // unchanged. The total amount is formatted before it comes here, so it needs its own guard and
  // its own 0.
  const known = (value?: number | string | null) => figure(summary && (value ?? 0));
  return (
    <>
      <View style={[styles.ground, styles.first]}>
        {dateRow}
        <View style={styles.figures}>
          <Figure value={known(summary?.finishedSum)} label="已拜访商户数" />
          <Figure value={known(summary?.complateRate)} label="完成率" />
        </View>
      </View>
      <View style={[styles.ground, styles.second]}>
        <View style={styles.figures}>
          <Figure value={known(summary?.sum)} label="计划拜访数" />
          <Figure value={known(summary && unitPrice(summary.dealAmount ?? 0))} label="成交总金额" />
          <Figure value={known(summary?.orderCount)} label="成交数量" />
        </View>
      </View>
    </>
  );
}

/**
 * The two bands add up to 110 + 97 = 207 points, close to the 210 of a free day without a notch,
 * so changing the day hardly moves the content below. Adjust these heights together.
 */
const styles = StyleSheet.create({
  ground: { paddingHorizontal: 15, backgroundColor: visitBlue },
  free: { height: hasNotch ? 220 : 210 },
  freeText: { marginTop: 40, textAlign: 'center', fontSize: 30, color: '#FFFFFF' },
  first: { height: 110 },
  second: { height: 97, justifyContent: 'center', backgroundColor: '#1B8FF5' },
  dateRow: { height: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  date: { height: 44, flexDirection: 'row', alignItems: 'center', gap: 6, paddingRight: 20 },
  dateText: { fontSize: 14, fontVariant: ['tabular-nums'], color: '#FFFFFF' },
  figures: { flexDirection: 'row' },
  figure: { flex: 1, alignItems: 'center', gap: 2 },
  value: { fontSize: 22, lineHeight: 28, fontWeight: '600', fontVariant: ['tabular-nums'], color: '#FFFFFF' },
  label: { ...fitted(13), lineHeight: 18, color: '#FFFFFF' },
});
