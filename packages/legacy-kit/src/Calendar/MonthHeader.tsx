/*
 * Shows the month's name between arrows that step by a month or a year. It keeps no state: each
 * arrow works out its target from `month` and the bounds, and a press hands that target to
 * `onMonthChange`. The new month then comes back through the props.
 */
import dayjs from 'dayjs';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Arrow } from '../Arrow/Arrow';
import { addMonths, type Month } from './days';

interface MonthHeaderProps {
  month: Month;
  earliest?: Month;
  latest?: Month;
  arrowColor?: string;
  format?: string;
  onMonthChange: (month: Month) => void;
  style: StyleProp<ViewStyle>;
  title: StyleProp<TextStyle>;
}

/** The shown month, with arrows for the previous and next month and year. */
export function MonthHeader({
  month,
  earliest,
  latest,
  arrowColor,
  format = 'YYYY年M月',
  onMonthChange,
  style,
  title,
}: MonthHeaderProps) {
  // `months` is the signed step and its sign also picks the direction; `chevrons` sets how many
  // arrows are drawn, two for a year.
  const turn = (label: string, months: number, chevrons: number) => {
    const direction = months < 0 ? 'left' : 'right';
    // A step of a year stops at the bound if that is nearer.
    const target = addMonths(month, months);
    const bound = months < 0 ? earliest : latest;
    // From 2024-01 a year back is 2023-01. With 2023-06 as the earliest month, that is too far and
    // the step ends at 2023-06.
    const next = bound && (months < 0 ? target < bound : target > bound) ? bound : target;
    // Equal months mean that the bound is reached. The other tests matter when the shown month
    // already lies beyond a bound: at 2024-05 with 2024-02 as the latest, the forward arrow would
    // otherwise jump back to February.
    const disabled = next === month || (months < 0 ? next > month : next < month);
    return (
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={label}
        accessibilityState={{ disabled }}
        disabled={disabled}
        hitSlop={{ top: 8, bottom: 8 }}
        style={({ pressed }) => [styles.turn, { opacity: disabled ? 0.25 : pressed ? 0.5 : 1 }]}
        onPress={() => onMonthChange(next)}
      >
        {Array.from({ length: chevrons }, (_, index) => (
          <Arrow
            key={index}
            size={8}
            weight={1.5}
            direction={direction}
            color={arrowColor}
            style={index > 0 && { marginLeft: -3 }}
          />
        ))}
      </Pressable>
    );
  };
  return (
    <View style={[styles.header, style]}>
      {turn('上一年', -12, 2)}
      {turn('上个月', -1, 1)}
      <View style={styles.title}>
        <Text accessibilityRole="header" accessibilityLiveRegion="polite" style={title}>
          {dayjs(`${month}-01`).format(format)}
        </Text>
      </View>
      {turn('下个月', 1, 1)}
      {turn('下一年', 12, 2)}
    </View>
  );
}

/**
 * The turns have a fixed width, two on each side, so the title between them stays in the middle.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 8 },
  title: { flex: 1, justifyContent: 'center' },
  turn: { width: 44, height: 36, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});
