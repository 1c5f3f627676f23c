/*
 * Draws an order's header and its lines in the list of orders that can be booked. Neither
 * `RenderSection` nor `WaitRow` keeps state: ticks and amounts arrive as props, and taps and typed
 * text leave through callbacks together with the ids that identify the order or line.
 * `WaitBookingList` connects both to its selection. Orders with `subSupplier` set show different
 * ids, but the callbacks report the same fields for them.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { words } from '../../../core/format/words';
import { tracking } from '../../../core/usage/tracking';
import { ImageCheckBox } from '../../../ui/ImageCheckBox';
import { color } from '../../../ui/theme/color';
import { FoldArrow, typeTagStyle } from '../OrderRows';
import { AddressLink } from './AddressLink';
import { AmountField } from './AmountField';
import type { BookingOrderItem, Id, WaitBookingOrder } from './api';
import { orderTypes } from './bookingTypes';
import { PriceLine, weighing } from './LineFacts';
import { rowStyles } from './rowStyles';

// The checkboxes are controlled: their callbacks get the value before the tap.

interface SectionProps {
  sectionData: WaitBookingOrder;
  sectionChecked: boolean;
  /**
   * `WaitBookingList` spreads these arguments straight into the selection's method of the same
   * name, so their order here must match the one there.
   */
  poCheckBoxChecked: (order: Id, before: boolean, warehouse: Id) => void;
}

/** The header of an order that can be booked. */
export function RenderSection({ sectionData, sectionChecked, poCheckBoxChecked }: SectionProps) {
  const { fProcurementOrder, bType, globalWarehouse, warehouseName, subSupplier, wareHouse } = sectionData;
  // With `subSupplier` set, the heading takes `mnPoId` from the first line, and the order's own id
  // moves to the 入库单ID text below. For an order 12 whose first line has `mnPoId` 90, the heading
  // shows 90 and 入库单ID shows 12. Without lines the id is undefined. The checkbox still reports
  // `fProcurementOrder`, so `shownId` is for display only.
  const shownId = subSupplier ? sectionData.procurementOrderItemList?.[0]?.mnPoId : fProcurementOrder;
  return (
    <View style={[rowStyles.entry, rowStyles.head, styles.order]}>
      <View style={rowStyles.main}>
        <View style={rowStyles.row}>
          <ImageCheckBox
            checked={sectionChecked}
            onChange={before => poCheckBoxChecked(fProcurementOrder, before, globalWarehouse)}
            label={orderTypes[bType]}
            accessibilityLabel={words`${orderTypes[bType]} 订单ID ${shownId}`}
            labelStyle={typeTagStyle(bType)}
            labelContainerStyle={styles.tag}
            containerStyle={styles.narrow}
            style={styles.orderBox}
          />
          <Text style={[rowStyles.title, rowStyles.main]}>{words`订单ID ${shownId}`}</Text>
        </View>
        <View style={styles.facts}>
          <View style={rowStyles.row}>
            <Text style={rowStyles.grey}>{warehouseName}</Text>
            {subSupplier ? (
              <>
                <Text style={rowStyles.grey}>{words`入库单ID: ${fProcurementOrder}`}</Text>
                <Text style={rowStyles.grey}>{words`订单行ID: ${sectionData.fProcurementItem}`}</Text>
              </>
            ) : null}
          </View>
          <AddressLink place={wareHouse} onPress={() => tracking.click('n.4280.8275.0')} />
          <Text style={rowStyles.grey}>{words`${sectionData.arrivalTimeStr}送货`}</Text>
        </View>
      </View>
      <View style={styles.side}>
        <Text style={rowStyles.grey}>待预约 </Text>
        <FoldArrow isOpen={sectionData.openFlag} />
      </View>
    </View>
  );
}

interface RowProps {
  rowItem: BookingOrderItem;
  rowChecked: boolean;
  /**
   * Missing while the selection has no status for the line.
   */
  reservationAmount?: Id;
  /**
   * Like the header's callback, with the line's id added as second argument; it is spread into the
   * selection in the same way.
   */
  poiCheckBoxChecked: (order: Id, line: Id, before: boolean, warehouse: Id) => void;
  /**
   * Passes the text on as `AmountField` reports it, without parsing or limiting it here; that is
   * left to the receiver, the selection's `chkLast`.
   */
  onChangeReservationAmountText: (text: string, order: Id, line: Id) => void;
  onPressSku: (skuId: Id) => void;
}

/** One line that can be booked, with a field for the amount. */
export function WaitRow(props: RowProps) {
  // The default replaces only undefined, so an amount of 0 reaches the field as 0.
  const { rowItem, rowChecked, reservationAmount = '', onPressSku } = props;
  // A line may lack its warehouse while the callback requires an `Id`, hence the default. The
  // order id and line id are sent together with each tick and each edit, because one handler
  // serves the lines of all orders.
  const { fProcurementOrder, fProcurementItem, globalWarehouse = '', skuName } = rowItem;
  return (
    <View style={[rowStyles.line, styles.line]}>
      <ImageCheckBox
        accessibilityLabel={skuName}
        checked={rowChecked}
        onChange={before =>
          props.poiCheckBoxChecked(fProcurementOrder, fProcurementItem, before, globalWarehouse)
        }
        style={styles.lineBox}
      />
      <View style={rowStyles.main}>
        <LineTexts rowItem={rowItem} onPressSku={onPressSku} />
        <View style={[rowStyles.between, styles.entry]}>
          <Text style={rowStyles.half}>{`称重类型： ${weighing(rowItem)}`}</Text>
          <View style={styles.amount}>
            <Text style={styles.amountLabel}>未预约量: </Text>
            <AmountField
              label={words`${skuName}未预约量`}
              value={reservationAmount}
              onChange={text =>
                props.onChangeReservationAmountText(text, fProcurementOrder, fProcurementItem)
              }
            />
          </View>
        </View>
      </View>
    </View>
  );
}

/** Memoized, so that a tick or a typed digit redraws only the checkbox or the field. */
const LineTexts = memo(function LineTexts({ rowItem, onPressSku }: Pick<RowProps, 'rowItem' | 'onPressSku'>) {
  // The memo compares `rowItem` and `onPressSku` by reference. A tick or a digit changes only the
  // selection, so both stay the same and this part is skipped. Changed line data must therefore
  // arrive as a new object: a line edited in place would keep its old texts. `Number` lets
  // `isYeXiao` be 1 or '1'; a missing value gives NaN and no 【夜宵】 mark.
  const { isYeXiao, skuId, skuName, subSupplier, expectWeight, skuUnit, poiWeight } = rowItem;
  return (
    <>
      <Text style={rowStyles.title}>
        {Number(isYeXiao) === 1 ? <Text style={styles.night}>【夜宵】</Text> : null}
        {words`${skuId}-${skuName}`}
      </Text>
      <PriceLine item={rowItem} onPressSku={onPressSku} />
      {subSupplier ? (
        <Text style={rowStyles.grey}>{words`订单行ID: ${rowItem.fProcurementItem}`}</Text>
      ) : null}
      <View style={rowStyles.between}>
        <Text style={rowStyles.half}>{words`订单量: ${expectWeight}${skuUnit}`}</Text>
        <Text style={rowStyles.half}>{words`已预约量: ${poiWeight}`}</Text>
      </View>
    </>
  );
});

/**
 * The -15 of `orderBox` and the 15 of `tag` belong together: the box moves left to widen the touch
 * area, and the tag's margin moves the label back by the same distance. Changing one without the
 * other shifts the label out of line.
 */
const styles = StyleSheet.create({
  order: { flexDirection: 'row', alignItems: 'center', columnGap: 10 },
  // The touch area reaches the left edge of the screen. The texts are aligned with those of the lines.
  orderBox: { marginLeft: -15, marginVertical: -12 },
  tag: { marginLeft: 15, marginRight: 0 },
  narrow: { paddingRight: 0 },
  side: { flexDirection: 'row', alignItems: 'center' },
  night: { color: color.statusTColorBlue },
  facts: { marginLeft: 35 },
  line: { flexDirection: 'row', alignItems: 'center' },
  lineBox: { marginLeft: -15, alignSelf: 'stretch' },
  entry: { marginTop: 6 },
  amount: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  amountLabel: { flexShrink: 1, fontSize: 13, color: color.fontColor },
});
