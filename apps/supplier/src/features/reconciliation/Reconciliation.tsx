/*
 * Lists reconciliation statements for a chosen city and range of payment days, and opens the
 * detail screen on a tap. City and range are state; a change to either goes through the
 * dependencies of usePages, which asks for the statements from page 1. The cities load separately,
 * so the list works without them. The tapped statement itself is passed on as the next screen's
 * params.
 */
import type { ScreenProps } from '@zv/host';
import { Picker } from '@zv/legacy-kit';
import dayjs from 'dayjs';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { tracking } from '../../core/usage/tracking';
import { Arrow } from '../../ui/Arrow';
import { CalendarPopup } from '../../ui/calendar/CalendarPopup';
import { SCMHeader } from '../../ui/headers/SCMHeader';
import { RefreshList } from '../../ui/lists/RefreshList';
import { pullForMore, usePages } from '../../ui/lists/usePages';
import { blocks } from '../../ui/theme/blocks';
import { useAnswer } from '../../ui/useAnswer';
import { useToday } from '../../ui/useToday';
import { allCities, fetchCities, fetchStatements, pageSize } from './api';
import { StatementItem } from './StatementItem';
import { useAcceptanceNotice } from './useAcceptanceNotice';

/**
 * The local calendar day of a moment. The calendar popup and the range label both use this form.
 */
const dayText = (date: Date) => dayjs(date).format('YYYY-MM-DD');

/** What the platform had to pay, paid and wrote off, by city and day of payment. */
export function Reconciliation({ ref, history }: ScreenProps) {
  // Undefined until the user picks a range. Until then the range follows today.
  const [chosen, setRange] = useState<readonly [Date, Date]>();
  const today = useToday();
  // With nothing chosen, the range runs from 30 days ago up to now: on 23 December at 10:00 it
  // starts on 23 November at 00:00.
  const range = chosen ?? [
    // From midnight, so that the first day counts in full.
    dayjs(today.now).subtract(30, 'day').startOf('day').toDate(),
    today.now,
  ];
  const [city, setCity] = useState(allCities);
  // The dependency is chosen or today, not range, because the default range is a new array on each
  // render. A failed page clears the list, so rows of an earlier answer don't stay on screen.
  const { list, answer, reload } = usePages(
    page => fetchStatements(range, city, page),
    [chosen ?? today, city],
    {
      pageSize,
      endsShort: true,
      onFailure: 'clear',
    },
  );
  // If the list has failed too, its own message is enough.
  const cities = useAnswer(fetchCities, [], { showsFailure: answer === undefined });
  useAcceptanceNotice(ref);

  // The picker has one column, so the first value is the city's id. For all cities that id is
  // undefined, which matches the allCities entry at the head of the loaded list.
  function chooseCity([cityId]: unknown[]) {
    const chosen = cities.answer?.find(one => one.cityId === cityId);
    // Until the cities have loaded, the picker offers just allCities and a choice changes nothing.
    if (!chosen) return;
    tracking.click('n.4180.8468.0');
    // The copy is a new object, so choosing the same city again still changes the state, which
    // React would skip for an identical object.
    setCity({ ...chosen });
  }

  function chooseRange() {
    // Tells onClose whether a range was picked. It is a plain variable, fresh for each popup,
    // because nothing on screen depends on it.
    let isChosen = false;
    CalendarPopup.popup({
      value: range.map(dayText),
      range: true,
      ranges: ['2000-01-01', dayText(new Date())],
      mode: 'month',
      onPress(choice) {
        const [start, end] = choice as [string, string];
        isChosen = true;
        tracking.click('n.4180.8469.0');
        // Both ends become local midnight. The last day still counts in full, because
        // fetchStatements adds a day to the end.
        setRange([dayjs(start).toDate(), dayjs(end).toDate()]);
      },
      // Closing without a choice reloads the current range. After a choice the new range loads by
      // itself, so a reload here would ask a second time. This relies on onPress running before
      // onClose.
      onClose: () => void (isChosen || reload()),
    });
  }

  return (
    <View style={blocks.page}>
      <SCMHeader title="对账单" onPressLeft={() => history.goBack()}>
        <Picker
          data={[cities.answer ?? [allCities]]}
          fieldNames={{ label: 'cityName', value: 'cityId' }}
          value={[city.cityId]}
          style={styles.picker}
          onOpen={() => cities.answer || cities.isWaiting || void cities.reload()}
          onOk={chooseCity}
        >
          <View style={styles.city}>
            <Text style={blocks.title}>{city.cityName}</Text>
            <Arrow size={7} color="#666666" direction="bottom" />
          </View>
        </Picker>
      </SCMHeader>
      <Pressable
        accessibilityRole="button"
        style={({ pressed }) => [styles.range, pressed && blocks.pressed]}
        onPress={chooseRange}
      >
        <Text style={[blocks.text, styles.days]}>{range.map(dayText).join(' 至 ')}</Text>
        <Arrow size={7} color="#666666" direction="bottom" />
      </Pressable>
      <RefreshList
        {...list}
        {...pullForMore}
        testID="statements"
        keyExtractor={(_statement, index) => String(index)}
        item={statement => (
          <StatementItem item={statement} onPress={() => history.push('ReconciliationDetail', statement)} />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // Only as wide as its text, or it would cover the back arrow.
  picker: { alignSelf: 'center' },
  city: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6, minHeight: 32 },
  range: {
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    marginTop: 12,
    paddingHorizontal: 20,
    borderRadius: 22,
    backgroundColor: '#FFFFFF',
  },
  days: { fontVariant: ['tabular-nums'] },
});
