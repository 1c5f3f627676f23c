/*
 * Draws the two lists of booked deliveries, those still to be signed in and those whose driver has
 * arrived. Each list loads through `useDeliveries`, which also gives the parent a handle to reload
 * it, and passes the answer to the shared `Deliveries`, so the lists differ only in their filter
 * and buttons. Signing in takes the phone's location, sends it with the booking, and on success
 * drops the delivery from the loaded answer before a reload confirms it.
 */
import { Modal } from '@zv/legacy-kit';
import { loadingToast, shortToast } from '@zv/toasts';
import { type ReactNode, type Ref, useImperativeHandle } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { nativeSupport } from '../../../core/device/nativeSupport';
import { words } from '../../../core/format/words';
import { reasonOf } from '../../../core/server/refusals';
import { sessionStores } from '../../../core/session/sessionStores';
import { ActionButton } from '../../../ui/ActionButton';
import type { Asked } from '../../../ui/useAnswer';
import { useSubmit } from '../../../ui/useSubmit';
import { type BookingOrderItem, type DeliveryBooking, signinFromApp } from './api';
import { DeliveryCard } from './DeliveryCard';
import { FoldingEntries } from './FoldingEntries';
import { orderIdOf } from './LineFacts';
import { rowStyles } from './rowStyles';
import { useBookingOrders } from './useBookingOrders';

export interface SignInListHandle {
  loadData: () => void;
}

interface Props {
  ref?: Ref<SignInListHandle>;
  onShowQRCode: (booking: DeliveryBooking) => void;
}

/**
 * The empty dependency list keeps one handle across renders, built around the `asked` of an early
 * render, so `loadData` relies on that object's `reload` staying usable.
 */
function useDeliveries(filter: { type: 1; bookStatus?: 5 }, ref: Props['ref']) {
  const asked = useBookingOrders<DeliveryBooking>(filter);
  useImperativeHandle(ref, () => ({ loadData: () => void asked.reload() }), []);
  return asked;
}

/** 未签到: booked deliveries, to be signed in when the driver stands at the warehouse. */
export function WaitSignInList({ ref, onShowQRCode }: Props) {
  const asked = useDeliveries({ type: 1 }, ref);
  const [signIn, isSending] = useSubmit(
    async ({ wareHouse, bookId }: DeliveryBooking) => {
      // Only a missing id stops here, before the location is asked for; an id of 0 would still be
      // sent.
      if (wareHouse?.id === undefined) return;
      // The location comes first because the request carries its coordinates. A failed lookup
      // becomes `undefined`, so the user gets a toast and nothing is sent.
      const here = await loadingToast.during(nativeSupport.getLocation()).catch(() => undefined);
      if (!here) return shortToast('定位失败，请重试');
      const { latitude, longitude } = here;
      try {
        await loadingToast.during(
          signinFromApp({
            globalWarehouseId: wareHouse.id,
            bookingCode: bookId,
            driverPhone: sessionStores.userInfo.userInfo.passportPhone,
            latitude,
            longitude,
          }),
        );
      } catch (failure) {
        // A refusal with a reason is shown and ends here, with the delivery still listed. A
        // failure without one is thrown on to `useSubmit`.
        const reason = reasonOf(failure);
        if (!reason) throw failure;
        Modal.alert('', reason);
        return false;
      }
      // The card disappears at once instead of waiting for the reload, which runs on behind the
      // toast.
      asked.change(deliveries => deliveries.filter(delivery => delivery.bookId !== bookId));
      void asked.reload();
      shortToast('签到成功');
    },
    { reload: asked.reload },
  );

  // One `useSubmit` serves the entire list, so a running sign-in disables the sign-in button of
  // each card.
  return (
    <Deliveries
      asked={asked}
      buttonsOf={booking => (
        <>
          <ActionButton title="预约码" look="outlined" onPress={() => onShowQRCode(booking)} />
          <ActionButton title="签到" disabled={isSending} onPress={() => signIn(booking)} />
        </>
      )}
    />
  );
}

/** 已签到: deliveries whose driver has arrived. */
export function AlreadyConfirmList({ ref, onShowQRCode }: Props) {
  const asked = useDeliveries({ type: 1, bookStatus: 5 }, ref);
  return (
    <Deliveries
      asked={asked}
      buttonsOf={booking => <ActionButton title="预约码" onPress={() => onShowQRCode(booking)} />}
    />
  );
}

interface DeliveriesProps {
  asked: Asked<DeliveryBooking[]>;
  buttonsOf: (booking: DeliveryBooking) => ReactNode;
}

const idOf = ({ bookId }: DeliveryBooking) => bookId;
/**
 * `Number` makes '1' and 1 read alike; a missing value becomes NaN and shows as 不需要.
 */
const unloading = ({ unloadType }: DeliveryBooking) => (Number(unloadType) === 1 ? '需要' : '不需要');

/**
 * No `renderRow` is passed: the goods are drawn inside the card through `renderLine`.
 */
const Deliveries = ({ asked, buttonsOf }: DeliveriesProps) => (
  <FoldingEntries
    asked={asked}
    idOf={idOf}
    renderHeader={booking => (
      <DeliveryCard
        booking={booking}
        details={<Text style={rowStyles.grey}>{`泽沃卸货: ${unloading(booking)}`}</Text>}
        renderLine={line => <LineBlock line={line} />}
      >
        {buttonsOf(booking)}
      </DeliveryCard>
    )}
  />
);

const LineBlock = ({ line }: { line: BookingOrderItem }) => (
  <View style={rowStyles.line}>
    <Text style={[rowStyles.title, rowStyles.strong]}>{`订单ID: ${orderIdOf(line)}`}</Text>
    <View style={styles.goods}>
      <Text style={[rowStyles.title, rowStyles.main]}>{line.skuName}</Text>
      <Text style={rowStyles.title}>{words`数量:${line.bookingWeight}`}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({ goods: { flexDirection: 'row', gap: 12 } });
