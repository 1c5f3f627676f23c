import { StyleSheet, Text, View } from 'react-native';
import { GetDateStr } from '../../core/format/dates';
import { color } from '../../ui/theme/color';

interface Props {
  /** YYYY-MM-DD */
  date: string;
  /** False for the empty cells before and after the days of a month. */
  isValid: boolean;
  /** The marked range; without a last day it has only begun. */
  first: string;
  last?: string;
}

/** A day in the calendar, on the band of the marked range. */
export function RangeDay({ date, isValid, first, last = first }: Props) {
  if (!isValid) return <View style={styles.day} />;
  const isMarked = date >= first && date <= last;
  return (
    <View
      style={[
        styles.day,
        isMarked && styles.marked,
        date === first && styles.first,
        date === last && styles.last,
      ]}
    >
      <Text style={[styles.text, date === GetDateStr() && styles.today, isMarked && styles.markedText]}>
        {Number(date.slice(8))}
      </Text>
    </View>
  );
}

const round = 16;

const styles = StyleSheet.create({
  day: { flex: 1, height: 2 * round, alignItems: 'center', justifyContent: 'center' },
  // Widths with fractions would leave gaps in the band, so the days overlap a little.
  marked: { marginHorizontal: -0.5, backgroundColor: color.theme },
  first: { borderTopLeftRadius: round, borderBottomLeftRadius: round },
  last: { borderTopRightRadius: round, borderBottomRightRadius: round },
  text: { fontSize: 14, fontVariant: ['tabular-nums'], color: color.fontColor },
  today: { fontWeight: '600', color: color.theme },
  markedText: { color: '#FFFFFF' },
});
