/*
 * Lets the user tick orders and lines, set the amounts to book and go on to the choice of a port.
 * All ticks and amounts live in the BookingSelection that is passed in: taps call its methods, and
 * each row and the footer subscribe to the piece they show. A refusal from the selection comes
 * back as a text and is shown as a toast. The footer's button checks the selection once more
 * before reserve gets its delivery.
 */
import { memo, useSyncExternalStore } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useGoodsStandard } from '../../ui/goods/useGoodsStandard';
import { ImageCheckBox } from '../../ui/ImageCheckBox';
import { shortToast } from '../../ui/shortToast';
import { color } from '../../ui/theme/color';
import { colors } from '../../ui/theme/colors';
import { tracking } from '../../usage/tracking';
import type { BookingOrderItem, Id, ReservationParams, WaitBookingOrder } from './api';
import type { BookingSelection } from './BookingSelection';
import { FoldingEntries } from './FoldingEntries';
import { RenderSection, WaitRow } from './WaitRows';

interface Props {
  selection: BookingSelection;
  /** Goes on to the choice of a port. */
  reserve: (delivery: ReservationParams) => void;
}

const idOf = ({ fProcurementOrder }: WaitBookingOrder) => fProcurementOrder;
/**
 * The selection's methods may give no text, which becomes an empty string here before it goes to
 * the toast.
 */
const say = (refusal = '') => shortToast(refusal);

/** Orders that await their booking: lines and amounts are chosen here. */
export function WaitBookingList({ selection, reserve }: Props) {
  const { open, sheet } = useGoodsStandard('n.4280.9052.0');

  // The click is counted before the check, so refused attempts are counted too. The delivery is
  // read only when there is no refusal.
  function goToSelectReceivingPort() {
    tracking.click('n.4280.8274.0');
    const refusal = selection.refusal();
    if (refusal) shortToast(refusal);
    else reserve(selection.delivery);
  }

  // Without orders there is no footer, so the box for everything and the booking button never
  // stand under an empty list.
  return (
    <>
      <FoldingEntries
        entries={selection.orders}
        idOf={idOf}
        renderHeader={order => <SelectableOrder selection={selection} order={order} />}
        renderRow={line => <SelectableLine selection={selection} line={line} onPressSku={open} />}
      />
      {selection.orders.length > 0 ? (
        <Footer selection={selection} onPress={goToSelectReceivingPort} />
      ) : null}
      {sheet}
    </>
  );
}

interface Selectable {
  selection: BookingSelection;
}

function SelectableOrder({ selection, order }: Selectable & { order: WaitBookingOrder }) {
  // The snapshot is a plain yes or no, so this header is drawn again by the store only when its
  // own order's tick changes.
  const checked = useSyncExternalStore(selection.subscribe, () => selection.hasOrder(order));
  return (
    <RenderSection
      sectionData={order}
      sectionChecked={checked}
      poCheckBoxChecked={(...tap) => say(selection.poCheckBoxChecked(...tap))}
    />
  );
}

type LineProps = Selectable & { line: BookingOrderItem; onPressSku: (skuId: Id) => void };

/**
 * With memo a line skips its parent's renders while its props stay the same; changes of its own
 * status still reach it through the subscription.
 */
const SelectableLine = memo(function SelectableLine({ selection, line, onPressSku }: LineProps) {
  // React compares snapshots by identity, so statusOf has to give the same object as long as the
  // line's status is unchanged. A fresh object on each call would make React render without end. A
  // line without a status is shown as not ticked and without an amount.
  const status = useSyncExternalStore(selection.subscribe, () => selection.statusOf(line));
  return (
    <WaitRow
      rowItem={line}
      rowChecked={status?.selected ?? false}
      reservationAmount={status?.reservations}
      poiCheckBoxChecked={(...tap) => say(selection.poiCheckBoxChecked(...tap))}
      onChangeReservationAmountText={selection.chkLast}
      onPressSku={onPressSku}
    />
  );
});

function Footer({ selection, onPress }: Selectable & { onPress: () => void }) {
  // subscribe, hasAll and totalReservation are handed over detached from the selection, so they
  // must work without being called on it.
  const checked = useSyncExternalStore(selection.subscribe, selection.hasAll);
  const total = useSyncExternalStore(selection.subscribe, selection.totalReservation);
  // A total of 0 leaves nothing to book, so the button is grey and takes no press.
  const disabled = total === 0;
  return (
    <View style={styles.bar}>
      <ImageCheckBox
        checked={checked}
        onChange={before => say(selection.allCheckBoxChecked(before))}
        label="全选"
        labelContainerStyle={styles.label}
      />
      <Text style={styles.text} numberOfLines={1} adjustsFontSizeToFit>
        合计预约量：<Text style={styles.total}>{total}</Text>
      </Text>
      <Pressable
        accessibilityRole="button"
        accessibilityState={{ disabled }}
        disabled={disabled}
        style={({ pressed }) => [styles.button, disabled && styles.disabled, pressed && styles.pressed]}
        onPress={onPress}
      >
        <Text style={styles.buttonText}>预约</Text>
      </Pressable>
    </View>
  );
}

/**
 * The bar centres its children, so the button needs its height of 100% to fill the bar from top to
 * bottom. disabled stands after button in the style array, which lets its grey replace the theme
 * colour.
 */
const styles = StyleSheet.create({
  bar: {
    height: 54,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: '#FFFFFF',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.$borderC,
  },
  label: { marginHorizontal: 6 },
  text: { flex: 1, fontSize: 14, textAlign: 'right', color: color.fontColor, marginRight: 12 },
  total: { fontSize: 17, fontWeight: '500', color: colors.$moneyColor },
  button: {
    width: 110,
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.theme,
  },
  disabled: { backgroundColor: colors.$TGreyLight },
  pressed: { opacity: 0.7 },
  buttonText: { fontSize: 16, color: '#FFFFFF' },
});
