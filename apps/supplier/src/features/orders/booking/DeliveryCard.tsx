/*
 * Lays out a booked delivery around parts that its caller passes in: extra details, the way a line
 * is drawn, and the buttons as `children`. The card keeps no state. Whether it is open comes in as
 * `booking.openFlag`, which `FoldingEntries` sets on the entry that it gives to `renderHeader`;
 * the flag turns the arrow and decides whether the lines are drawn.
 */
import { Fragment, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { words } from '../../../core/format/words';
import { fitted } from '../../../ui/theme/blocks';
import { color } from '../../../ui/theme/color';
import { FoldArrow } from '../OrderRows';
import { AddressLink } from './AddressLink';
import type { BookingOrderItem, DeliveryBooking } from './api';
import { linesOf } from './bookedLines';
import { rowStyles } from './rowStyles';

interface Props {
  booking: DeliveryBooking;
  /** Shown at the right of the time. */
  type?: string;
  /** Shown under the booking's id. */
  details?: ReactNode;
  /**
   * Called for each line of `linesOf(booking)`, and only while the card is open. The card keys the
   * results by position, so the returned node needs no key, but any state in it belongs to the
   * position, not to the line.
   */
  renderLine: (line: BookingOrderItem) => ReactNode;
  /** The buttons. */
  children: ReactNode;
}

/** A booked delivery: its time and place, its buttons, and its lines while it is open. */
export function DeliveryCard({ booking, type, details, renderLine, children }: Props) {
  // Two names that differ little: `warehouseName` is the text before the port, `wareHouse` is the
  // place given to `AddressLink`.
  const { receivingStartTimeStr, warehouseName, receivingPort, wareHouse, bookId, bookAmount } = booking;
  return (
    <View style={rowStyles.entry}>
      <View style={rowStyles.head}>
        <View style={rowStyles.between}>
          <Text style={[rowStyles.title, rowStyles.strong, styles.time]}>
            {words`预约时间：${receivingStartTimeStr}送货`}
          </Text>
          {type ? <Text style={styles.type}>{type}</Text> : null}
        </View>
        <View style={rowStyles.between}>
          <View style={rowStyles.main}>
            <Text style={styles.port}>{words`${warehouseName}-${receivingPort}`}</Text>
            <AddressLink place={wareHouse} />
            <Text style={rowStyles.grey}>{words`预约单ID: ${bookId}`}</Text>
            {details}
          </View>
          <View style={styles.side}>
            <View style={styles.amount}>
              <Text style={rowStyles.money}>{bookAmount}</Text>
              <Text style={rowStyles.grey}>预约量</Text>
            </View>
            <FoldArrow isOpen={booking.openFlag} />
          </View>
        </View>
      </View>
      {booking.openFlag
        ? linesOf(booking).map((line, at) => <Fragment key={at}>{renderLine(line)}</Fragment>)
        : null}
      <View style={styles.buttons}>{children}</View>
    </View>
  );
}

/**
 * `flex: 1` gives the time the width that `type` leaves free. Buttons that don't fit in one row
 * wrap, and stay at the right.
 */
const styles = StyleSheet.create({
  time: { flex: 1, ...fitted(15) },
  type: { fontSize: 13, color: color.statusTColorRed },
  port: { fontSize: 14, lineHeight: 20, color: color.fontColor, marginTop: 4 },
  side: { flexDirection: 'row', alignItems: 'center' },
  amount: { alignItems: 'center' },
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    gap: 10,
    paddingHorizontal: 15,
    paddingVertical: 10,
  },
});
