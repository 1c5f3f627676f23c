import { appTheme, homeBarHeight } from '@zv/app-theme';
import { type History, type ScreenProps, useLifeCycle } from '@zv/host';
import { SearchBar } from '@zvrn/sumac';
import { type ComponentProps, type RefObject, useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { barHeight } from '../../../ui/headers/barHeights';
import { blocks } from '../../../ui/theme/blocks';
import { toBooked } from '../subList';
import { type ReservationParams, reservationParams, type WaitBookingOrder } from './api';
import { useBookingOrders } from './useBookingOrders';
import { WaitBookingList } from './WaitBookingList';

/** On Android the router already leaves room for the status bar. */
const statusBar = barHeight(
  { paddingTop: 44, height: 44 },
  { paddingTop: 20, height: 20 },
  { paddingTop: 0, height: 0 },
);

/** Searches for an order's id among the orders that can be booked. */
export function SearchOrderGoods({ ref, history }: ScreenProps) {
  const typed = useRef('');
  const [poId, setPoId] = useState('');
  const asked = useBookingOrders<WaitBookingOrder>(
    { type: 2, bookStatus: 1, poId },
    { about: [poId], waits: true },
  );
  const search = (id = typed.current) => (id === poId ? void asked.reload() : setPoId(id));
  // Loads when the screen opens, and after a booking. When the app comes back from the background, a half
  // typed id is not searched for.
  useLifeCycle(ref, {
    componentDidAppear: params => (params?.wasAway ? void asked.reload() : search()),
  });

  function reserve(delivery: ReservationParams) {
    // The tabs lie below the search.
    const showBooked = (screen: History) => screen.go(-2, toBooked);
    const params = reservationParams({ ...delivery, callback: search, showBooked });
    history.push('ReservationPort', params, 'SupplierNew', true);
  }

  return (
    <View style={blocks.page}>
      <View style={[styles.bar, statusBar]} />
      <SearchField
        typed={typed}
        placeholder="请输入搜索关键词"
        onSearch={search}
        clearable
        rightSlot={
          <Pressable
            accessibilityRole="button"
            hitSlop={{ right: 15 }}
            style={({ pressed }) => [styles.cancel, pressed && styles.pressed]}
            onPress={() => history.goBack()}
          >
            <Text style={styles.cancelText}>取消</Text>
          </Pressable>
        }
      />
      <View style={styles.caption}>
        <Text style={styles.captionText}>待预约送货</Text>
        <View style={styles.underline} />
      </View>
      <WaitBookingList asked={asked} reserve={reserve} />
      {asked.answer?.length ? <View style={[styles.bar, { height: homeBarHeight }]} /> : null}
    </View>
  );
}

/** Holds the typed text in a state of its own, so that a key press doesn't redraw the orders. */
function SearchField({ typed, ...bar }: ComponentProps<typeof SearchBar> & { typed: RefObject<string> }) {
  const [value, setValue] = useState(typed.current);
  typed.current = value;
  return <SearchBar {...bar} value={value} onChange={setValue} />;
}

const styles = StyleSheet.create({
  bar: { backgroundColor: '#FFFFFF' },
  cancel: { height: 44, paddingLeft: 12, justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  cancelText: { fontSize: 15, color: '#333333' },
  // As high as a row of tabs.
  caption: { height: 44, alignItems: 'center', justifyContent: 'space-between', backgroundColor: '#FFFFFF' },
  captionText: { marginTop: 9, fontSize: 15, lineHeight: 21, color: appTheme.$old_global_base },
  underline: { width: 52, height: 4, backgroundColor: appTheme.$old_global_base },
});
