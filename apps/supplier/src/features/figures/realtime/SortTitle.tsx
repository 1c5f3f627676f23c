/*
 * Keeps the sort order of a page and draws the titles that change it. `useSorting` holds the
 * state, `SortTitle` only reports its measure through `onPress`, and `nextSorting` works out the
 * next order. Several titles can thus share one state.
 */
import { useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Arrow } from '../../../ui/Arrow';
import { color } from '../../../ui/theme/color';
import type { OrderBy, Sorting } from './api';

/** The first press on a measure sorts the largest rows first, the second press reverses the order. */
export const nextSorting = ({ orderBy, ascDesc }: Sorting, pressed: OrderBy): Sorting => ({
  orderBy: pressed,
  ascDesc: pressed === orderBy && ascDesc === 'desc' ? 'asc' : 'desc',
});

/**
 * Starting with "4", which is descending, a press on "4" gives ascending, another gives
 * descending, and then "5" starts descending again.
 */
export function useSorting(first: OrderBy) {
  const [sorting, setSorting] = useState<Sorting>({ orderBy: first, ascDesc: 'desc' });
  // The updater form lets quick presses build on each other. `as const` makes this a pair, so
  // callers can destructure it with exact types.
  return [sorting, (pressed: OrderBy) => setSorting(before => nextSorting(before, pressed))] as const;
}

interface Props {
  title: string;
  by: OrderBy;
  sorting: Sorting;
  onPress: (by: OrderBy) => void;
  style?: StyleProp<ViewStyle>;
}

/** A column's title. A press sorts by this column; the green arrow shows the order. */
export function SortTitle({ title, by, sorting, onPress, style }: Props) {
  // Undefined when another measure is sorted: both arrows are then grey and the label names no
  // order.
  const order = sorting.orderBy === by ? sorting.ascDesc : undefined;
  const arrow = (direction: 'top' | 'bottom', isOn: boolean) => (
    <Arrow size={6} direction={direction} color={isOn ? color.theme : '#999999'} />
  );
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${title}${order ? (order === 'asc' ? ' 升序' : ' 降序') : ''}`}
      style={[styles.title, style]}
      onPress={() => onPress(by)}
    >
      <Text style={styles.text}>{title}</Text>
      <View style={styles.arrows}>
        {arrow('top', order === 'asc')}
        {arrow('bottom', order === 'desc')}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  title: { height: 49, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 5 },
  text: { fontSize: 14, fontWeight: 'bold', color: '#333333' },
  arrows: { gap: 3 },
});
