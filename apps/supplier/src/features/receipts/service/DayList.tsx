/*
 * Turns the answer to a month's request into a list of day cards. The caller supplies `figuresOf`,
 * so days of different shapes can share the list, and it also holds the open day.
 */
import { FlatList, StyleSheet } from 'react-native';
import { useListStates } from '../../../ui/lists/useListStates';
import type { Asked } from '../../../ui/useAnswer';
import { DayCard, type DayFigures } from './DayCard';

/**
 * `feeDay` is both the row's key and the mark of the open card, so it must be unique within a
 * month.
 */
interface ChargeDay {
  feeDay: string;
  totalCount?: number;
}

interface Props<Day extends ChargeDay> {
  asked: Asked<{ rows?: Day[] | null } | null>;
  cityName?: string;
  figuresOf: (day: Day) => DayFigures;
  /** The one open day. */
  currentUnfoldDate: string;
  onToggle: (feeDay: string) => void;
}

/** A month's service receipts: a card for each day. */
export function DayList<Day extends ChargeDay>(props: Props<Day>) {
  // `currentUnfoldDate` is also passed as `extraData`, because a `FlatList` doesn't redraw its
  // rows when only something outside `data` changes.
  const { asked, cityName, figuresOf, currentUnfoldDate, onToggle } = props;
  // After a failure the list gets no rows, even if an earlier answer is still there.
  const states = useListStates(asked, { contentContainerStyle: styles.rows });
  return (
    <FlatList
      {...states}
      data={asked.hasFailed ? [] : asked.answer?.rows}
      extraData={currentUnfoldDate}
      keyExtractor={({ feeDay }) => feeDay}
      renderItem={({ item }) => (
        <DayCard
          {...figuresOf(item)}
          feeDay={item.feeDay}
          totalCount={item.totalCount}
          cityName={cityName}
          isOpen={item.feeDay === currentUnfoldDate}
          onToggle={() => onToggle(item.feeDay)}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({ rows: { paddingBottom: 20 } });
