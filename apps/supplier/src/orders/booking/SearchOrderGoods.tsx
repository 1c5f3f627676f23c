/*
 * Lets the user look up orders by id and choose what to book from the result. The typed id goes
 * into search, the loaded orders become a new BookingSelection, and WaitBookingList works on that
 * selection until the next load replaces it. From there reserve opens the port page and hands it
 * search as a callback, so that the list can be loaded again.
 */
import { appTheme, deviceConstants, isIphoneX } from '@zv/app-theme';
import { type ScreenProps, useLifeCycle } from '@zv/host';
import { SearchBar } from '@zvrn/sumac';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { colors } from '../../ui/theme/colors';
import { type ReservationParams, reservationParams, type WaitBookingOrder } from './api';
import { BookingSelection } from './BookingSelection';
import { useBookingOrders } from './useBookingOrders';
import { WaitBookingList } from './WaitBookingList';

/** On Android the router leaves this room. */
const statusBar = { height: deviceConstants.isIOS ? colors.$topBarHeight : 0, backgroundColor: '#FFFFFF' };

/** Orders that await their booking, found by their id. */
export function SearchOrderGoods({ ref, history }: ScreenProps) {
  const [poId, setPoId] = useState('');
  // Made by a function so that the empty selection is built once and not on every render.
  const [selection, setSelection] = useState(() => new BookingSelection([]));
  const load = useBookingOrders();

  // A load brings a new selection object, so ticks and typed amounts of the former one are gone
  // afterwards. Until the orders arrive, the former selection stays on screen.
  const search = () =>
    void load<WaitBookingOrder>({ type: 2, bookStatus: 1, poId }, orders =>
      setSelection(new BookingSelection(orders)),
    );
  // The first appearance is the first load; coming back from a booking is another.
  useLifeCycle(ref, { componentDidAppear: search });

  // The callback is the search of this render, so it asks for the id that was in the field when
  // the user went on.
  const reserve = (delivery: ReservationParams) =>
    history.push(
      'ReservationPort',
      reservationParams({ ...delivery, callback: search }),
      'SupplierNew',
      true,
    );

  // Clearing empties only the field; the list keeps its orders until the next search.
  return (
    <View style={styles.page}>
      <View style={statusBar} />
      <SearchBar
        placeholder="请输入搜索关键词"
        value={poId}
        onChange={setPoId}
        onSearch={search}
        clearable
        onClear={() => setPoId('')}
        rightSlot={
          <Pressable accessibilityRole="button" style={styles.cancel} onPress={() => history.goBack()}>
            <Text style={styles.cancelText}>取消</Text>
          </Pressable>
        }
      />
      <View style={styles.caption}>
        <Text style={styles.captionText}>待预约送货</Text>
        <View style={styles.underline} />
      </View>
      <WaitBookingList selection={selection} reserve={reserve} />
      <View style={styles.homeBar} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#F5F6F7' },
  cancel: { height: 44, paddingLeft: 12, justifyContent: 'center' },
  cancelText: { fontSize: 15, color: '#333333' },
  caption: { alignItems: 'center', paddingTop: 10, backgroundColor: '#FFFFFF' },
  captionText: { fontSize: 15, color: appTheme.$old_global_base },
  homeBar: { height: isIphoneX ? 34 : 0, backgroundColor: '#FFFFFF' },
  underline: { width: 40, height: 3, marginTop: 7, backgroundColor: appTheme.$old_global_base },
});
