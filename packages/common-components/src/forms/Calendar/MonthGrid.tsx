/*
 * Draws one month as a title over rows of days and tells how tall that drawing is. The list that
 * holds the months calculates its scroll offsets from this height, so the drawn rows and the
 * calculated height have to stay equal. No state is kept here: marks, limits and the press handler
 * come in as props.
 */
import { type Day, type Month, monthOf, toDay, weeksOf } from '@zv/legacy-kit/days';
import { View as PlatformView, Pressable, StyleSheet } from 'react-native';
import { CStyleSheet, Text, View } from '../../primitivesIndex';
import { getDayType, type MarkedDay } from './markedDays';

const names = '一月 二月 三月 四月 五月 六月 七月 八月 九月 十月 十一月 十二月'.split(' ');
const titleHeight = 44;
const weekHeight = 44;

/**
 * With five weeks this gives 44 + 44 * 5 = 264. A change to the rows drawn below must be repeated
 * here, or the list scrolls to wrong places.
 */
export const heightOf = (month: Month) => titleHeight + weekHeight * weeksOf(month).length;

interface Props {
  month: Month;
  markedDates: Readonly<Record<Day, MarkedDay>>;
  minDate?: Day;
  maxDate?: Day;
  hideExtraDays: boolean;
  onPress: (day: Day) => void;
}

/** A month's name over its weeks. */
export function MonthGrid({ month, markedDates, minDate, maxDate, hideExtraDays, onPress }: Props) {
  const today = toDay(new Date());
  // "2026-03" becomes 2026 and 3; the month names count from 0, hence the `number - 1` below.
  const [year, number] = month.split('-').map(Number) as [number, number];

  function drawDay(day: Day) {
    const isExtra = monthOf(day) !== month;
    // The empty cell keeps its share of the row, so the other days stay in their weekday's column.
    if (isExtra && hideExtraDays) return <PlatformView key={day} style={sizes.day} />;
    // `getDayType` takes the last day before the first one. Days of a neighbouring month can't be
    // pressed even within the limits.
    const isOut = isExtra || getDayType(day, markedDates, maxDate, minDate) === 'outOfRange';
    // The mark's styles stand last in the lists below, so its text colour wins over those for
    // today and for disabled days.
    const mark = isExtra ? undefined : markedDates[day];
    return (
      <Pressable
        key={day}
        accessibilityRole="button"
        accessibilityLabel={`${year}年${number}月${Number(day.slice(-2))}日`}
        accessibilityState={{ disabled: isOut, selected: Boolean(mark) }}
        disabled={isOut}
        style={sizes.day}
        onPress={() => onPress(day)}
      >
        <View style={[styles.container, mark?.customStyles.container]}>
          <Text
            style={[
              styles.text,
              day === today && styles.today,
              isOut && styles.outside,
              mark?.customStyles.text,
            ]}
          >
            {day === today ? '今日' : Number(day.slice(-2))}
          </Text>
        </View>
      </Pressable>
    );
  }

  return (
    <>
      <PlatformView style={sizes.title}>
        <Text style={styles.title}>{`${year}年 ${names[number - 1]}`}</Text>
      </PlatformView>
      {weeksOf(month).map(days => (
        <PlatformView key={days[0]} style={sizes.week}>
          {days.map(drawDay)}
        </PlatformView>
      ))}
    </>
  );
}

// The list calculates with these heights, so they don't scale with the theme.
const sizes = StyleSheet.create({
  title: { height: titleHeight, justifyContent: 'center', paddingHorizontal: 16 },
  week: { height: weekHeight, flexDirection: 'row' },
  day: { flex: 1, paddingVertical: 3 },
});

const styles = CStyleSheet.create({
  title: { fontSize: '$font_size_md', fontWeight: 'bold', color: '$text_color' },
  container: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: '$font_size', color: '$text_color' },
  today: { color: '$primary_color' },
  outside: { color: '$text_color_hint' },
});
