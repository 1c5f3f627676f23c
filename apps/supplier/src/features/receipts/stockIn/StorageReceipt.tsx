/*
 * Lists the stocked days of the chosen interval and opens a day's orders on a press. The tab's ref
 * gives the interval, and `RangeReceiptList` gets the fetch, the totals and the look of a row
 * through `kind`. A press loads the orders first and then pushes the details page with them, while
 * that row shows a spinner instead of its arrow.
 */
import type { History } from '@zv/host';
import { useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { tellFailure, thisPage } from '../../../core/server/telling';
import { Arrow } from '../../../ui/Arrow';
import { blocks } from '../../../ui/theme/blocks';
import { useLatest } from '../../../ui/useLatest';
import { type RangeKind, RangeReceiptList } from '../RangeReceiptList';
import { type ReceiptTabProps, useDateInterval } from '../receiptTab';
import { fetchStockedDays, fetchStockedOrders, type InstockDayCount, type InstockDays } from './api';
import { StockedDay } from './StockedDay';

/** Opens a day's orders once they have loaded, unless the user has left the page or the tab. */
function useDayOrders(history: History) {
  const latest = useLatest();
  // Holds one day at a time, so pressing another day moves the spinner there.
  const [opening, setOpening] = useState<{ date: string; page: string }>();
  const open = async (day: InstockDayCount) => {
    // Noted before the request, to be compared with the page that the user is on when the answer
    // comes.
    const page = thisPage();
    setOpening({ date: day.instockDate, page });
    try {
      await latest(fetchStockedOrders(day.instockDate), orders => {
        // Comes before the checks, so the spinner also goes away when no page is opened.
        setOpening(undefined);
        // An answer that is no array opens nothing, but an empty array does open the details page.
        if (!Array.isArray(orders) || thisPage() !== page) return;
        const title = '入库单明细';
        history.push('StorageReceiptDetails', { title, StorageReceiptDetailsData: orders, totalData: day });
      });
    } catch (failure) {
      tellFailure(failure, { awaits: true });
      setOpening(undefined);
    }
  };
  // The page must match too, so the spinner shows only where the day was pressed.
  const isOpening = ({ instockDate }: InstockDayCount) =>
    opening?.date === instockDate && opening.page === thisPage();
  return { open, isOpening };
}

/** 入库单: what the warehouses took in from the supplier, day by day. */
export function StorageReceipt({ ref, history }: ReceiptTabProps) {
  const { interval } = useDateInterval(ref);
  const { open, isOpening } = useDayOrders(history);
  // Made anew at each render, so that `item` sees the present `isOpening`.
  const kind: RangeKind<InstockDays> = {
    fetch: fetchStockedDays,
    // Without an `extDataMap` both totals are undefined.
    totals: ({ extDataMap }) => ({
      count: extDataMap?.countInstockPoi,
      totalPrice: extDataMap?.countALlAmountInstock,
    }),
    item: day => (
      <Pressable
        accessibilityRole="button"
        style={({ pressed }) => [blocks.block, pressed && blocks.pressed]}
        onPress={() => open(day)}
      >
        <StockedDay day={day}>
          <View style={styles.end}>
            {isOpening(day) ? (
              <ActivityIndicator size="small" color="#BBBBBB" />
            ) : (
              <Arrow size={8} color="#BBBBBB" />
            )}
          </View>
        </StockedDay>
      </Pressable>
    ),
  };
  return <RangeReceiptList interval={interval} kind={kind} waits />;
}

const styles = StyleSheet.create({ end: { width: 24, alignItems: 'flex-end' } });
