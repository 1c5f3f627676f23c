/*
 * Shows the deliveries that wait for sign-in and those already signed in, as two lists over one
 * loading hook. Each list passes its own filter to useDeliveries, which loads on mounting and
 * offers loadData to the parent through the ref. Signing in sends the phone's position with the
 * booking and then loads the list again. Both lists draw their bookings with DeliveryCard and
 * differ in the buttons they put into it.
 */
import { Modal } from '@zv/legacy-kit';
import { type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { nativeSupport } from '../../device/nativeSupport';
import { isFailure } from '../../server/envelope';
import { orderNodeService } from '../../server/orderNodeService';
import { stores } from '../../session/stores';
import { shortToast } from '../../ui/shortToast';
import { useSubmit } from '../../ui/useSubmit';
import { buttonStyles, DeliveryHead, FilledButton, OutlinedButton } from './AlreadyRows';
import type { BookingOrderItem, DeliveryBooking } from './api';
import { FoldingEntries } from './FoldingEntries';
import { orderIdOf } from './LineFacts';
import { rowStyles } from './rowStyles';
import { useBookingOrders, withOrderIds } from './useBookingOrders';

/**
 * Lets the parent refresh a mounted list, for instance after something outside it has changed a
 * booking.
 */
export interface SignInListHandle {
  loadData: () => void;
}

interface Props {
  ref?: Ref<SignInListHandle>;
  onShowQRCode: (booking: DeliveryBooking) => void;
}

const idOf = ({ bookId }: DeliveryBooking) => bookId;
/**
 * Something thrown without a message, even null, gives an empty text instead of another error.
 */
const ownWords = (failure: unknown) => (failure as Error | null)?.message ?? '';

/**
 * The filter is taken from the first render, as both the effect and the handle have empty
 * dependencies. That fits the two callers, whose filters are constant; a filter that varied would
 * not cause a new load.
 */
function useDeliveries(filter: { type: 1; bookStatus?: 5 }, ref: Props['ref']) {
  const [bookings, setBookings] = useState<DeliveryBooking[]>([]);
  const load = useBookingOrders(ownWords);
  const loadData = () => {
    // Empties the list first, so bookings from the former load are not shown as current while the
    // new ones are on their way.
    setBookings([]);
    return load<DeliveryBooking>(filter, loaded => setBookings(withOrderIds(loaded)));
  };
  // The void matters: an effect may return only a clean-up function, and loadData returns the
  // result of load.
  useEffect(() => void loadData(), []);
  useImperativeHandle(ref, () => ({ loadData }), []);
  return { bookings, loadData };
}

/** 未签到: booked deliveries, to be signed in when the driver stands at the warehouse. */
export function WaitSignInList({ ref, onShowQRCode }: Props) {
  const { bookings, loadData } = useDeliveries({ type: 1 }, ref);

  // One sending state serves the whole list, so while one booking is being signed in the button is
  // disabled on every card.
  const [signIn, isSending] = useSubmit(async ({ wareHouse, bookId }: DeliveryBooking) => {
    // The request needs the warehouse's id; without one the tap ends here, before the position is
    // asked for.
    if (wareHouse?.id === undefined) return;
    const { latitude, longitude } = await nativeSupport.getLocation();
    try {
      await orderNodeService.signinFromApp({
        globalWarehouseId: wareHouse.id,
        bookingCode: bookId,
        driverPhone: stores.userInfo.userInfo.passportPhone,
        latitude,
        longitude,
      });
    } catch (failure) {
      // The client has told any other failure.
      if (isFailure(failure)) Modal.alert('', failure.error?.message ?? '');
      // Ends the attempt for every kind of failure, so neither the reload nor the success message
      // follows.
      return;
    }
    void loadData();
    shortToast('签到成功');
  });

  // No renderRow is given, because the card draws its own lines inside the header when the booking
  // is open.
  return (
    <FoldingEntries
      entries={bookings}
      idOf={idOf}
      renderHeader={booking => (
        <DeliveryCard booking={booking}>
          <OutlinedButton title="预约码" onPress={() => onShowQRCode(booking)} />
          <FilledButton title="签到" disabled={isSending} onPress={() => signIn(booking)} />
        </DeliveryCard>
      )}
    />
  );
}

/** 已签到: deliveries whose driver has arrived. */
export function AlreadyConfirmList({ ref, onShowQRCode }: Props) {
  const { bookings } = useDeliveries({ type: 1, bookStatus: 5 }, ref);
  return (
    <FoldingEntries
      entries={bookings}
      idOf={idOf}
      renderHeader={booking => (
        <DeliveryCard booking={booking}>
          <FilledButton title="预约码" onPress={() => onShowQRCode(booking)} />
        </DeliveryCard>
      )}
    />
  );
}

function DeliveryCard({ booking, children }: { booking: DeliveryBooking; children: React.ReactNode }) {
  // Number() makes 1 and '1' both mean that unloading is needed; any other value, a missing one
  // included, reads as not needed.
  const { poList, openFlag, unloadType } = booking;
  return (
    <View style={rowStyles.entry}>
      <DeliveryHead booking={booking}>
        <Text style={rowStyles.grey}>{`泽沃卸货: ${Number(unloadType) === 1 ? '需要' : '不需要'}`}</Text>
      </DeliveryHead>
      {openFlag
        ? poList.flatMap(({ procurementOrderItemList }) =>
            procurementOrderItemList.map((line, at) => <LineBlock key={at} line={line} />),
          )
        : null}
      <View style={buttonStyles.row}>{children}</View>
    </View>
  );
}

const LineBlock = ({ line }: { line: BookingOrderItem }) => (
  <View style={rowStyles.line}>
    <Text style={[rowStyles.title, rowStyles.strong]}>{`订单ID: ${orderIdOf(line)}`}</Text>
    <View style={rowStyles.between}>
      <Text style={[rowStyles.title, rowStyles.main]}>{line.skuName}</Text>
      <Text style={styles.quantity}>{`数量:${line.bookingWeight}`}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({ quantity: { fontSize: 14, color: '#333333' } });
