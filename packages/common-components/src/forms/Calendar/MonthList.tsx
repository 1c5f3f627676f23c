/*
 * Shows months in a scrolling list under a fixed row of weekday names. Months differ in height, so
 * their offsets are summed up beforehand and serve both the item layout and the first scroll. The
 * opening month is picked once, in the first render, and scrolled to at the first layout. Later
 * marks redraw the months but don't move the list.
 */
import { type Day, type Month, monthOf, toDay } from '@zv/legacy-kit/days';
import { useMemo, useRef } from 'react';
import type { LayoutChangeEvent, FlatList as PlatformFlatList, StyleProp, ViewStyle } from 'react-native';
import { CStyleSheet, FlatList, Text, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';
import { heightOf, MonthGrid } from './MonthGrid';
import type { MarkedDay } from './markedDays';
import { type MonthRange, monthsIn } from './months';

export interface PressedDay {
  dateString: Day;
}

export interface MonthListProps extends MonthRange {
  markedDates: Readonly<Record<Day, MarkedDay>>;
  /** Leaves out the days of neighbouring months. */
  hideExtraDays?: boolean;
  scrollEnabled?: boolean;
  showScrollIndicator?: boolean;
  onDayPress?: (day: PressedDay) => void;
  style?: StyleProp<Themed<ViewStyle>>;
}

const weekDays = '周日 周一 周二 周三 周四 周五 周六'.split(' ');

/** Months one below the other, from the marked days on or, without any, from today's. */
export function MonthList(props: MonthListProps) {
  const { markedDates, minDate, maxDate, pastScrollRange, futureScrollRange, hideExtraDays = true } = props;
  // `tops[i]` is where month i begins, and one more entry at the end holds the total height.
  // Months of five and six weeks give [0, 264, 572], so the length of the last month can be read
  // as 572 - 264 as well.
  const { months, tops } = useMemo(() => {
    const months = monthsIn({ minDate, maxDate, pastScrollRange, futureScrollRange });
    const tops = [0];
    for (const month of months) tops.push(tops.at(-1)! + heightOf(month));
    return { months, tops };
  }, [minDate, maxDate, pastScrollRange, futureScrollRange]);

  const list = useRef<PlatformFlatList<Month>>(null);
  const first = useRef<number>(undefined);
  // The check is for undefined because 0 is a valid index.
  if (first.current === undefined) {
    // The first key is the earliest chosen day only because `getMarkedDates` writes its keys in
    // order of time.
    const month = monthOf(Object.keys(markedDates)[0] ?? toDay(new Date()));
    // Takes the first month that isn't before the wanted one. If all are earlier, as with January
    // to March when May is wanted, the last one is taken, here index 2; an empty list gives 0.
    const place = months.findIndex(other => other >= month);
    first.current = place < 0 ? Math.max(0, months.length - 1) : place;
  }
  const isPlaced = useRef(false);
  /** Scrolls to the initial month, or to the end of the list if that comes first. */
  function place({ nativeEvent }: LayoutChangeEvent) {
    // A layout event also comes when the size changes; without this check it would throw the user
    // back to the opening month.
    if (isPlaced.current) return;
    isPlaced.current = true;
    // The greatest offset that still fills the view: 572 of content in a height of 400 gives 172,
    // so a month at 264 is shown from 172. Content shorter than the view gives 0.
    const lowest = Math.max(0, tops.at(-1)! - nativeEvent.layout.height);
    list.current?.scrollToOffset({ offset: Math.min(tops[first.current!] ?? 0, lowest), animated: false });
  }

  return (
    <View style={[styles.box, props.style]}>
      <View style={styles.week}>
        {weekDays.map(name => (
          <Text key={name} style={styles.weekDay}>
            {name}
          </Text>
        ))}
      </View>
      <FlatList
        ref={list}
        data={months}
        extraData={markedDates}
        keyExtractor={month => month}
        initialScrollIndex={first.current}
        initialNumToRender={3}
        windowSize={5}
        getItemLayout={(_, index) => ({
          index,
          offset: tops[index]!,
          length: tops[index + 1]! - tops[index]!,
        })}
        scrollEnabled={props.scrollEnabled ?? true}
        showsVerticalScrollIndicator={props.showScrollIndicator ?? true}
        onLayout={place}
        renderItem={({ item }) => (
          <MonthGrid
            month={item}
            markedDates={markedDates}
            minDate={minDate}
            maxDate={maxDate}
            hideExtraDays={hideExtraDays}
            onPress={dateString => props.onDayPress?.({ dateString })}
          />
        )}
      />
    </View>
  );
}

const styles = CStyleSheet.create({
  box: { flex: 1, backgroundColor: '$container_bg_color' },
  week: { flexDirection: 'row', borderBottomWidth: 0.5, borderColor: '$border_color' },
  weekDay: {
    flex: 1,
    paddingVertical: 8,
    textAlign: 'center',
    fontSize: '$font_size_hint',
    color: '$text_color_secondary',
  },
});
