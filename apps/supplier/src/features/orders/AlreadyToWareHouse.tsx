/*
 * Lists the stock taken in per day for a range of dates, with the totals above, and opens the
 * orders of a day on a tap. The range is the user's choice or, before he has made one, the last
 * days up to today; a change of either loads the list again. The parent can reload it and open the
 * calendar through the ref.
 */
import { useImperativeHandle, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { GetDateStr, slashed } from '../../core/format/dates';
import { words } from '../../core/format/words';
import { Arrow } from '../../ui/Arrow';
import { CalendarPopup } from '../../ui/calendar/CalendarPopup';
import { RefreshList } from '../../ui/lists/RefreshList';
import { usePages } from '../../ui/lists/usePages';
import { LabelIcon } from '../../ui/pictures/lineIcons';
import { blocks } from '../../ui/theme/blocks';
import { useToday } from '../../ui/useToday';
import { fetchInstockDays, type InstockDayCount } from './api';
import type { SubListProps } from './subList';

type Range = [from: string, to: string];

/** 已入库: what the warehouses have taken into stock, day by day. */
export function AlreadyToWareHouse({ ref, history }: SubListProps) {
  // Undefined until the user picks days. Until then the range moves along with `today`.
  const [chosen, setRange] = useState<Range>();
  const today = useToday();
  const range: Range = chosen ?? [GetDateStr(-6, today.now), GetDateStr(0, today.now)];
  // The dependency is `chosen ?? today` and not `range`: the default range is a new array on every
  // render and would look changed each time.
  const { list, answer, reload } = usePages(() => fetchInstockDays(...range), [chosen ?? today], {
    whole: true,
    waits: true,
  });
  /** The totals of the shown rows. */
  const summary = answer?.rows?.length ? answer.extDataMap : undefined;

  // The calendar opens with the range in use, the default included. Storing the picked days is
  // enough to load the list again.
  const showDateModal = () =>
    CalendarPopup.popup({ range: true, value: range, onPress: (days: Range) => setRange(days) });
  // Without a dependency list the handle is renewed on every render, so `showDateModal` opens with
  // the current range and not with the first one.
  useImperativeHandle(ref, () => ({ refresh: reload, showDateModal }));

  // Without rows there is no `summary`, and the header disappears instead of showing empty totals.
  const header = () =>
    summary ? (
      <View style={styles.header}>
        <View style={styles.left}>
          <View style={styles.row}>
            <LabelIcon />
            <Text style={styles.bold}>{words` 订单行: ${summary.countInstockPoi}`}</Text>
          </View>
          <Text style={[styles.grey, styles.range]}>{range.map(slashed).join('-')}</Text>
        </View>
        <Text style={blocks.money}>
          ¥<Text style={styles.sum}>{summary.countALlAmountInstock}</Text>
        </Text>
      </View>
    ) : null;

  // The next screen receives the whole record of the day, not just its date.
  const item = (day: InstockDayCount) => (
    <Pressable
      accessibilityRole="button"
      style={({ pressed }) => [styles.day, pressed && blocks.pressed]}
      onPress={() => history.push('OrderStocked', { infoDetail: day }, { componentName: 'SupplierNew' })}
    >
      <Text style={blocks.title}>{slashed(day.instockDate)}</Text>
      <Text style={[blocks.money, styles.amount]}>{words`￥${day.instockAmount}`}</Text>
      <Text style={styles.grey}>{words`订单行${day.instockCount}`}</Text>
      <Arrow size={8} color="#BBBBBB" style={styles.arrow} />
    </Pressable>
  );

  // The date is the key of a row, so a day may occur only once in the list.
  return (
    <RefreshList
      {...list}
      style={styles.list}
      keyExtractor={({ instockDate }) => instockDate}
      header={header}
      item={item}
    />
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: '#FFFFFF',
    padding: 15,
    marginVertical: 10,
  },
  left: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center' },
  bold: { ...blocks.title, fontWeight: '600' },
  grey: { ...blocks.grey, fontSize: 13 },
  range: { marginTop: 4 },
  sum: { fontSize: 18 },
  day: {
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: '#FFFFFF',
    paddingHorizontal: 15,
    paddingVertical: 16,
    ...blocks.ruleBelow,
  },
  amount: { flex: 1, marginLeft: 16 },
  arrow: { marginLeft: 8 },
});
