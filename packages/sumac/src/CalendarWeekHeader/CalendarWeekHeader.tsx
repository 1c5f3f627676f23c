/*
 * Draws a row of seven week names, in the order that `useWeekDays` gives for the chosen first day.
 * Each name takes an equal share of the width, which puts it over its column in a grid of seven
 * cells per row.
 */
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { useWeekDays } from '../foundation/hooks';
import { type StyleOverrides, useStyleNew } from '../foundation/styles';
import type { Tokens } from '../foundation/tokens';

export interface CalendarWeekHeaderProps {
  /** 0 is Sunday. */
  firstDayOfWeek: number;
  testID?: string;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
}

/**
 * The row has no fixed height: it comes from the label's line height and 12 of padding above and
 * below.
 */
const weekHeaderStyles = (tokens: Tokens) =>
  ({
    wrapper: { flexDirection: 'row', paddingVertical: 12, backgroundColor: tokens.container_bg_color },
    item: { flex: 1, alignItems: 'center', justifyContent: 'center' },
    itemLabel: {
      fontSize: tokens.font_size,
      lineHeight: tokens.font_size_line_height,
      color: tokens.text_color_sub,
    },
  }) as const;

/** The names of the week's days, one over each column of a month. */
export function CalendarWeekHeader(props: CalendarWeekHeaderProps) {
  const styles = useStyleNew(weekHeaderStyles, props.styles);
  // The hook sits inside the markup but outside any condition, so it runs on each render as hooks
  // must. Keys follow the weekday, test IDs the column.
  return (
    <View testID={props.testID} style={[styles.wrapper, props.style]}>
      {useWeekDays(props.firstDayOfWeek).map(({ label, value }, at) => (
        <View key={value} style={styles.item}>
          <Text testID={`weekLabel${at}`} style={styles.itemLabel}>
            {label}
          </Text>
        </View>
      ))}
    </View>
  );
}
