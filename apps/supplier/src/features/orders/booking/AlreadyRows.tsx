/*
 * Draws a booked delivery as a card: the booking's lines through `AlreadyRow`, and below them the
 * buttons that its booking type allows. Nothing is changed here; taps hand the booking or a line's
 * sku to the callbacks of the parent.
 */
import { Text, View } from 'react-native';
import { words } from '../../../core/format/words';
import { ActionButton } from '../../../ui/ActionButton';
import { TypeTag } from '../OrderRows';
import type { BookingOrderItem, DeliveryBooking, Id } from './api';
import { linesOf } from './bookedLines';
import { bookingTypes, rdcBooking } from './bookingTypes';
import { DeliveryCard } from './DeliveryCard';
import { orderIdOf, PriceLine, weighing } from './LineFacts';
import { rowStyles } from './rowStyles';

/**
 * The three booking callbacks get the whole booking, so the parent needs no lookup; `onPressSku`
 * gets just an id.
 */
interface SectionProps {
  sectionData: DeliveryBooking;
  cancelBooking: (booking: DeliveryBooking) => void;
  reBooking: (booking: DeliveryBooking) => void;
  onShowQRCode: (booking: DeliveryBooking) => void;
  onPressSku: (skuId: Id) => void;
  /** A booking is being cancelled: the buttons are disabled. */
  busy?: boolean;
}

/** A booked delivery with its lines and buttons. */
export function RenderAlreadySection(props: SectionProps) {
  const { sectionData, cancelBooking, reBooking, onShowQRCode, onPressSku, busy } = props;
  // The first line's type stands for the whole delivery. Without lines this is NaN, which equals
  // no type, so the buttons for cancelling and booking again are shown.
  const bookType = Number(linesOf(sectionData)[0]?.bookType);
  // A booking of type `rdcBooking` can be neither cancelled nor booked again here, so just the
  // code button remains. That button ignores `busy`, because showing the code changes nothing on
  // the server.
  return (
    <DeliveryCard
      booking={sectionData}
      type={bookingTypes[bookType]}
      renderLine={line => <AlreadyRow rowItem={line} onPressSku={onPressSku} />}
    >
      {bookType === rdcBooking ? null : (
        <>
          <ActionButton
            title="取消预约"
            look="outlined"
            disabled={busy}
            style={rowStyles.button}
            onPress={() => cancelBooking(sectionData)}
          />
          <ActionButton
            title="重新预约"
            look="outlined"
            disabled={busy}
            style={rowStyles.button}
            onPress={() => reBooking(sectionData)}
          />
        </>
      )}
      <ActionButton title="预约码" style={rowStyles.button} onPress={() => onShowQRCode(sectionData)} />
    </DeliveryCard>
  );
}

interface RowProps {
  rowItem: BookingOrderItem;
  onPressSku: (skuId: Id) => void;
}

/** One line of a booked delivery. */
export function AlreadyRow({ rowItem, onPressSku }: RowProps) {
  // `fProcurementOrder` and `fProcurementItem` are shown only for a line with `subSupplier`. The
  // order id in the title comes from `orderIdOf`, so a change to how it is chosen belongs there
  // and not in this row.
  const { bookType, bTypeStr, subSupplier, fProcurementOrder, fProcurementItem, skuId, skuName } = rowItem;
  // Three amounts must be kept apart: `expectWeight` is what was ordered, `poiWeight` what is
  // booked already, and `bookingWeight`, in bold, the amount of this booking.
  return (
    <View style={rowStyles.line}>
      <View style={rowStyles.row}>
        <TypeTag bType={bookType} text={bTypeStr} />
        <Text style={rowStyles.title}>{`订单ID: ${orderIdOf(rowItem)}`}</Text>
      </View>
      {subSupplier ? (
        <View style={rowStyles.between}>
          <Text style={rowStyles.grey}>{words`入库单ID: ${fProcurementOrder}`}</Text>
          <Text style={rowStyles.grey}>{words`订单行ID: ${fProcurementItem}`}</Text>
        </View>
      ) : null}
      <Text style={rowStyles.title}>{words`${skuId}-${skuName}`}</Text>
      <PriceLine item={rowItem} onPressSku={onPressSku} />
      <View style={rowStyles.between}>
        <Text style={rowStyles.half}>{words`订单量： ${rowItem.expectWeight}${rowItem.skuUnit}`}</Text>
        <Text style={rowStyles.half}>{words`已预约量： ${rowItem.poiWeight}`}</Text>
      </View>
      <View style={rowStyles.between}>
        <Text style={rowStyles.half}>{`称重类型： ${weighing(rowItem)}`}</Text>
        <Text style={[rowStyles.half, rowStyles.strong]}>{words`预约量： ${rowItem.bookingWeight}`}</Text>
      </View>
    </View>
  );
}
