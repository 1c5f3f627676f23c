/*
 * Lets the user pick order lines and amounts to book, and hands the result to `reserve`. The
 * loaded orders feed a `BookingSelection`, which holds the ticks and amounts outside React state;
 * headers, lines and footer each subscribe to the part they show, and taps go back to it as method
 * calls. A new answer builds a new selection from the former one. Pressing the footer's button
 * asks the selection for a refusal first, and only without one is the delivery passed on.
 */
import { Resting } from '@zv/phone';
import { shortToast } from '@zv/toasts';
import { memo, useEffect, useMemo, useRef, useSyncExternalStore } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { thisPage } from '../../../core/server/telling';
import { tracking } from '../../../core/usage/tracking';
import { BarButton } from '../../../ui/BottomBar';
import { useGoodsStandard } from '../../../ui/goods/useGoodsStandard';
import { blocks } from '../../../ui/theme/blocks';
import { color } from '../../../ui/theme/color';
import { useDeviceEvent } from '../../../ui/useDeviceEvent';
import { SelectionBar } from '../SelectionBar';
import type { BookingOrderItem, BookingSku, Id, ReservationParams, WaitBookingOrder } from './api';
import { BookingSelection, differentTypes } from './BookingSelection';
import { linesBooked, withoutBooked } from './bookedLines';
import { FoldingEntries, type FoldingEntriesHandle } from './FoldingEntries';
import type { AskedBookings } from './useBookingOrders';
import { RenderSection, WaitRow } from './WaitRows';

interface Props {
  asked: AskedBookings<WaitBookingOrder>;
  /** Opens the screen where a port is chosen. */
  reserve: (delivery: ReservationParams) => void;
}

const idOf = ({ fProcurementOrder }: WaitBookingOrder) => fProcurementOrder;
/**
 * The selection's tap methods return the text of a refusal, which may be undefined; the handlers
 * below pass it through here.
 */
const say = (refusal = '') => shortToast(refusal);

/** Orders that can be booked. The user selects lines and enters amounts. */
export function WaitBookingList({ asked, reserve }: Props) {
  // `ReservationPort` emits this after a successful booking, before it goes back, so the booked
  // lines are gone from the answer before the user returns and a reload starts.
  useDeviceEvent(linesBooked, (booked: BookingSku[]) =>
    asked.change(orders => withoutBooked(orders, booked)),
  );
  const former = useRef<BookingSelection>(undefined);
  // Rebuilt only when the answer changes, so ticks survive other renders. The memo must run before
  // `former.current` is assigned: at that moment the ref still holds the selection of the previous
  // answer, or undefined on the first render.
  const selection = useMemo(() => new BookingSelection(asked.answer ?? [], former.current), [asked.answer]);
  former.current = selection;
  /** Where the user was when the newest load began. */
  const page = useRef('');
  useEffect(() => {
    // Without dependencies: a second load can begin while the first one is running.
    if (asked.isWaiting) page.current = thisPage();
    const [first, ...others] = selection.outdated;
    // On another page the message would make no sense. The user is told after the return.
    if (!first || page.current !== thisPage()) return;
    // With three outdated names, `others` holds two and the text ends in 等3种商品, counting the first
    // one too. A single name gets no suffix.
    const rest = others.length > 0 ? `等${others.length + 1}种商品` : '';
    shortToast(`可预约量有变化，请重新选择：${first}${rest}`);
    // The effect runs after every render of this list, so without this reset the same message
    // would appear again.
    selection.outdated = [];
  });
  // One sheet serves the list: each line gets the same `open`, and `sheet` is rendered once at the
  // end.
  const { open, sheet } = useGoodsStandard('n.4280.9052.0');
  const entries = useRef<FoldingEntriesHandle>(null);

  function goToSelectReceivingPort() {
    tracking.click('n.4280.8274.0');
    // Checked at the press, after the click is tracked, so refused presses are counted as well.
    const refusal = selection.refusal();
    if (!refusal) return reserve(selection.delivery);
    shortToast(refusal);
    // The user must look at the orders' lines now. Only an order's type can be seen while it is closed.
    if (refusal !== differentTypes) entries.current?.open(selection.selectedOrders);
  }

  return (
    <>
      <FoldingEntries
        ref={entries}
        asked={asked}
        idOf={idOf}
        renderHeader={order => <SelectableOrder selection={selection} order={order} />}
        renderRow={line => <SelectableLine selection={selection} line={line} onPressSku={open} />}
      />
      {selection.orders.length > 0 ? (
        <Resting after={selection.changes}>
          <Footer selection={selection} onPress={goToSelectReceivingPort} />
        </Resting>
      ) : null}
      {sheet}
    </>
  );
}

interface Selectable {
  selection: BookingSelection;
}

function SelectableOrder({ selection, order }: Selectable & { order: WaitBookingOrder }) {
  // The snapshot is a boolean, so a change elsewhere in the selection redraws this header only if
  // its own tick flips.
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

const SelectableLine = memo(function SelectableLine({ selection, line, onPressSku }: LineProps) {
  // React compares snapshots by identity, so `statusOf` must return the same object until this
  // line's status changes; a fresh object per call would redraw endlessly. A line without a status
  // shows as unticked.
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
  // `hasAll`, `totalReservation` and `subscribe` are passed without their object, as `chkLast` is
  // above, so they must work when called on their own.
  const checked = useSyncExternalStore(selection.subscribe, selection.hasAll);
  const total = useSyncExternalStore(selection.subscribe, selection.totalReservation);
  return (
    <SelectionBar checked={checked} onChange={before => say(selection.allCheckBoxChecked(before))}>
      <View style={styles.total}>
        <Text style={styles.text} numberOfLines={2}>
          合计预约量：<Text style={styles.number}>{total}</Text>
        </Text>
      </View>
      <BarButton title="预约" disabled={total === 0} onPress={onPress} />
    </SelectionBar>
  );
}

const styles = StyleSheet.create({
  total: { flex: 1, justifyContent: 'center', marginRight: 12 },
  // On a narrow phone a large total wraps to the second line.
  text: { fontSize: 14, lineHeight: 22, textAlign: 'right', color: color.fontColor },
  number: { ...blocks.money, fontSize: 17 },
});
