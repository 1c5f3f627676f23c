/*
 * Draws booked deliveries: a head with time, place and amount, then the lines when the booking is
 * unfolded, then the buttons. Nothing is loaded or changed here; taps hand the whole booking, or
 * the id of a kind of goods, back to the parent's callbacks. Whether lines are drawn depends on
 * openFlag, which is part of the booking itself. The head, the buttons and their styles are
 * exported, and the sign-in lists build their cards from them.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '../../ui/Button';
import { color } from '../../ui/theme/color';
import { FoldArrow, TypeTag } from '../OrderRows';
import { AddressLink } from './AddressLink';
import type { BookingOrderItem, DeliveryBooking, Id } from './api';
import { bookingTypes, rdcBooking } from './bookingTypes';
import { orderIdOf, PriceLine, weighing } from './LineFacts';
import { rowStyles } from './rowStyles';

/**
 * The two optional slots let different cards share one head: the booked section fills type, and
 * the sign-in cards fill children with a line about unloading.
 */
interface HeadProps {
  booking: DeliveryBooking;
  /** At the right of the time. */
  type?: string;
  /** Under the booking's id. */
  children?: ReactNode;
}

/** When and where a booked delivery is awaited, and how much it brings. */
export function DeliveryHead({ booking, type, children }: HeadProps) {
  // A missing start time leaves a gap in the sentence instead of the word "undefined"; the other
  // values go into their texts as they are.
  const { receivingStartTimeStr, warehouseName, receivingPort, wareHouse, bookId, bookAmount, openFlag } =
    booking;
  // openFlag only sets the arrow here. The lines under the head are drawn by the component that
  // uses it, which has to read the same flag, or arrow and lines would disagree.
  return (
    <View style={rowStyles.head}>
      <View style={rowStyles.main}>
        <View style={rowStyles.between}>
          <Text style={[rowStyles.title, rowStyles.strong, rowStyles.main]}>
            {`预约时间：${receivingStartTimeStr ?? ''}送货`}
          </Text>
          {type ? <Text style={styles.type}>{type}</Text> : null}
        </View>
        <View style={rowStyles.between}>
          <View style={rowStyles.main}>
            <Text style={styles.port}>{`${warehouseName}-${receivingPort}`}</Text>
            <AddressLink place={wareHouse} />
            <Text style={rowStyles.grey}>{`预约单ID: ${bookId}`}</Text>
            {children}
          </View>
          <View style={rowStyles.side}>
            <View style={styles.amount}>
              <Text style={rowStyles.money}>{bookAmount}</Text>
              <Text style={rowStyles.grey}>预约量</Text>
            </View>
            <FoldArrow isOpen={openFlag} />
          </View>
        </View>
      </View>
    </View>
  );
}

interface SectionProps {
  sectionData: DeliveryBooking;
  cancelBooking: (booking: DeliveryBooking) => void;
  reBooking: (booking: DeliveryBooking) => void;
  onShowQRCode: (booking: DeliveryBooking) => void;
  onPressSku: (skuId: Id) => void;
}

/** A booked delivery with its lines and what can be done with it. */
export function RenderAlreadySection({ sectionData, onPressSku, ...actions }: SectionProps) {
  // The remaining props stay together in actions; each of them is called with the whole booking,
  // not with its id.
  const { poList, openFlag } = sectionData;
  // The first line of the first order stands for the whole booking. With no orders or no lines
  // this is NaN, which equals nothing, so the buttons to cancel and to book again stay visible.
  const bookType = Number(poList[0]?.procurementOrderItemList[0]?.bookType);
  // Orders are flattened into one run of rows, so fProcurementItem has to be unique across the
  // whole booking, not just within one order. Each line is copied with its order's bTypeStr, which
  // the row needs for its tag. Bookings of type rdcBooking can be neither cancelled nor booked
  // again here, but their code can still be shown.
  return (
    <View style={rowStyles.entry}>
      <DeliveryHead booking={sectionData} type={bookingTypes[bookType]} />
      {openFlag
        ? poList.flatMap(({ bTypeStr, procurementOrderItemList }) =>
            procurementOrderItemList.map(line => (
              <AlreadyRow
                key={line.fProcurementItem}
                rowItem={{ ...line, bTypeStr }}
                onPressSku={onPressSku}
              />
            )),
          )
        : null}
      <View style={buttonStyles.row}>
        {bookType === rdcBooking ? null : (
          <>
            <OutlinedButton title="取消预约" onPress={() => actions.cancelBooking(sectionData)} />
            <OutlinedButton title="重新预约" onPress={() => actions.reBooking(sectionData)} />
          </>
        )}
        <FilledButton title="预约码" onPress={() => actions.onShowQRCode(sectionData)} />
      </View>
    </View>
  );
}

/** One line of a booked delivery. */
export function AlreadyRow({
  rowItem,
  onPressSku,
}: {
  rowItem: BookingOrderItem;
  onPressSku: (skuId: Id) => void;
}) {
  // subSupplier decides whether the row gets a second line with the ids of the receipt and of the
  // order line; any falsy value leaves it out.
  const { bookType, bTypeStr, subSupplier, fProcurementOrder, fProcurementItem, skuId, skuName } = rowItem;
  return (
    <View style={rowStyles.line}>
      <View style={rowStyles.row}>
        <TypeTag bType={bookType} text={bTypeStr} />
        <Text style={rowStyles.title}>{`订单ID: ${orderIdOf(rowItem)}`}</Text>
      </View>
      {subSupplier ? (
        <View style={rowStyles.between}>
          <Text style={rowStyles.grey}>{`入库单ID: ${fProcurementOrder}`}</Text>
          <Text style={rowStyles.grey}>{`订单行ID: ${fProcurementItem}`}</Text>
        </View>
      ) : null}
      <Text style={rowStyles.title}>{`${skuId}-${skuName}`}</Text>
      <PriceLine item={rowItem} onPressSku={onPressSku} />
      <View style={rowStyles.between}>
        <Text style={rowStyles.half}>{`订单量： ${rowItem.expectWeight}${rowItem.skuUnit}`}</Text>
        <Text style={rowStyles.half}>{`已预约量： ${rowItem.poiWeight}`}</Text>
      </View>
      <View style={rowStyles.between}>
        <Text style={rowStyles.half}>{`称重类型： ${weighing(rowItem)}`}</Text>
        <Text style={[rowStyles.half, rowStyles.strong]}>{`预约量： ${rowItem.bookingWeight}`}</Text>
      </View>
    </View>
  );
}

interface ButtonProps {
  title: string;
  onPress: () => void;
  /**
   * Reaches Button through the spread of props, as title and onPress do.
   */
  disabled?: boolean;
}

/**
 * The spread comes first, so the looks set after it win over anything of the same name in props.
 */
export const OutlinedButton = (props: ButtonProps) => (
  <Button {...props} style={buttonStyles.outlinedText} containerStyle={buttonStyles.button} />
);

export const FilledButton = (props: ButtonProps) => (
  <Button
    {...props}
    style={buttonStyles.filledText}
    containerStyle={[buttonStyles.button, buttonStyles.filled]}
  />
);

const styles = StyleSheet.create({
  type: { fontSize: 13, color: color.statusTColorRed },
  port: { fontSize: 14, lineHeight: 20, color: color.fontColor, marginTop: 4 },
  amount: { alignItems: 'center' },
});

/**
 * Both kinds of button share size and border, and filled adds just the background. As the border
 * has the theme colour too, a filled button looks like one solid block of the same size as an
 * outlined one.
 */
export const buttonStyles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'flex-end', gap: 10, padding: 10, paddingRight: 15 },
  button: {
    minWidth: 84,
    height: 40,
    paddingHorizontal: 12,
    borderRadius: 4,
    borderWidth: 1,
    borderColor: color.theme,
  },
  filled: { backgroundColor: color.theme },
  outlinedText: { fontSize: 15, color: color.theme },
  filledText: { fontSize: 15, color: '#FFFFFF' },
});
