/*
 * Switches between orders to book and booked deliveries, which come from one request whose `type`
 * follows the mode. Booking leads to the screen `ReservationPort`, which gets callbacks to reload
 * this list or to show the booked deliveries. Cancelling and booking again both cancel on the
 * server first and then take the delivery out of the list. The parent can reload or change the
 * mode through the ref.
 */
import type { History } from '@zv/host';
import { Modal } from '@zv/legacy-kit';
import { loadingToast, shortToast } from '@zv/toasts';
import { useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { tracking } from '../../../core/usage/tracking';
import { useGoodsStandard } from '../../../ui/goods/useGoodsStandard';
import { SwitchButtons } from '../../../ui/SwitchButtons';
import { useSubmit } from '../../../ui/useSubmit';
import { type SubListProps, toBooked } from '../subList';
import { RenderAlreadySection } from './AlreadyRows';
import {
  type BookingSku,
  cancelDelivery,
  type DeliveryBooking,
  type ReservationParams,
  reservationParams,
  type WaitBookingOrder,
} from './api';
import { BookingCodeModal } from './BookingCodeModal';
import { linesOf } from './bookedLines';
import { FoldingEntries } from './FoldingEntries';
import { type AskedBookings, useBookingOrders } from './useBookingOrders';
import { WaitBookingList } from './WaitBookingList';

/** 2 待预约, 1 已预约 */
type Mode = 1 | 2;

/**
 * The switch's positions in order: position 0 is type 2, position 1 is type 1.
 */
const modes: Mode[] = [2, 1];
const pageNames = { 2: 'Appointment', 1: 'AlreadyBooked' };
const idOf = ({ bookId }: DeliveryBooking) => bookId;

/** 预约送货: orders that can be booked, and booked deliveries. */
export function OrderGoodsList({ ref, history, changeTab }: SubListProps) {
  /** A new object for each tap on the switch, so that the list loads again. */
  const [mode, setMode] = useState({ type: 2 as Mode });
  const { type } = mode;
  const [shownCode, setShownCode] = useState<DeliveryBooking>();
  const { open, sheet } = useGoodsStandard('n.4281.9052.0');
  const asked = useBookingOrders<WaitBookingOrder | DeliveryBooking>(
    { type },
    { about: [mode], waits: true },
  );
  // The answer's kind depends on `type`, which the compiler can't follow. `waiting` is drawn only
  // in mode 2 and `booked` only in mode 1.
  const waiting = asked as AskedBookings<WaitBookingOrder>;
  const booked = asked as AskedBookings<DeliveryBooking>;
  const getList = asked.reload;

  function changeStatus(chosen: Mode) {
    setMode({ type: chosen });
    // The parent gets the name of the other page, not of the chosen one: choosing 2 passes
    // 'AlreadyBooked'.
    changeTab?.(pageNames[chosen === 2 ? 1 : 2]);
  }

  function reserve(delivery: ReservationParams) {
    // `ReservationPort` passes its own `history`, because the way back starts from that screen and
    // not from this one.
    const showBooked = (screen: History) => screen.goBack(toBooked);
    history.push('ReservationPort', reservationParams({ ...delivery, callback: getList, showBooked }), {
      componentName: 'SupplierNew',
    });
  }

  // The delivery goes from the list at once, without waiting for the reload that then fetches the
  // server's state.
  function takeAway({ bookId }: DeliveryBooking) {
    booked.change(deliveries => deliveries.filter(delivery => delivery.bookId !== bookId));
    void getList();
  }

  const [cancel, isCancelling] = useSubmit(
    async (booking: DeliveryBooking) => {
      // A falsy answer ends here, with no success message and with the delivery still in the list.
      if (!(await loadingToast.during(cancelDelivery(booking)))) return false;
      shortToast('取消预约成功');
      takeAway(booking);
    },
    { reload: getList },
  );

  function cancelBooking(booking: DeliveryBooking) {
    tracking.click('n.4281.8276.0');
    // Only the second button has an action, so the first just closes the question.
    Modal.alert('确定取消预约?', '', [{ text: '取消' }, { text: '确定', onPress: () => cancel(booking) }]);
  }

  /** Cancels the old booking first, because its amounts can't be booked twice. */
  const [reBooking, isRebooking] = useSubmit(
    async (booking: DeliveryBooking) => {
      tracking.click('n.4281.8277.0');
      if (!(await loadingToast.during(cancelDelivery(booking)))) return false;
      const { globalWarehouse, warehouseName } = booking;
      // The delivery's `globalWarehouse` is passed as `globalWarehouseId`. No total is given here,
      // unlike in `BookingSelection.delivery`.
      reserve({ globalWarehouseId: globalWarehouse, warehouseName, skuList: skuListOf(booking) });
      takeAway(booking);
    },
    { reload: getList },
  );

  function onShowQRCode(booking: DeliveryBooking) {
    tracking.click('n.4281.8278.0');
    setShownCode(booking);
  }

  useImperativeHandle(ref, () => ({
    initAndRefresh: getList,
    // Changes the mode without calling `changeTab`, unlike a tap on the switch. The new object
    // makes the list load even if mode 1 is already shown.
    showBooked: () => setMode({ type: 1 }),
    currentPagePath: pageNames[type],
  }));

  // `busy` joins both actions, since each of them cancels a delivery: while one runs, the cards
  // are busy for the other too.
  return (
    <View style={styles.page}>
      <SwitchButtons
        labels={['待预约', '已预约']}
        active={modes.indexOf(type)}
        onPress={index => changeStatus(modes[index]!)}
      />
      {type === 2 ? (
        <WaitBookingList asked={waiting} reserve={reserve} />
      ) : (
        <FoldingEntries
          asked={booked}
          idOf={idOf}
          renderHeader={booking => (
            <RenderAlreadySection
              sectionData={booking}
              cancelBooking={cancelBooking}
              reBooking={reBooking}
              onShowQRCode={onShowQRCode}
              onPressSku={open}
              busy={isCancelling || isRebooking}
            />
          )}
        />
      )}
      <BookingCodeModal booking={shownCode} onClose={() => setShownCode(undefined)} />
      {sheet}
    </View>
  );
}

/**
 * Turns booked lines back into lines to book: a line with `skuId` 7, `bookingWeight` 12 and
 * `fProcurementItem` 11 becomes `skuId` 7, `amount` 12 and `poiId` 11.
 */
const skuListOf = (booking: DeliveryBooking): BookingSku[] =>
  linesOf(booking).map(({ skuId, bookingWeight, fProcurementItem }) => ({
    skuId,
    amount: bookingWeight,
    poiId: fProcurementItem,
  }));

const styles = StyleSheet.create({ page: { flex: 1 } });
