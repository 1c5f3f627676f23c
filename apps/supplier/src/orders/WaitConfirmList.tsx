/*
 * Lists order lines with checkboxes and sends one answer for all that are ticked. The ticks live
 * in an OrderSelection object outside React state: rows and footer subscribe to it, and the submit
 * handler reads the ids from it. Loaded orders reset the selection, and an accepted answer loads
 * the list again. The parent reaches the reload and the rules through the ref.
 */
import { type ComponentProps, useImperativeHandle, useRef, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { useGoodsStandard } from '../ui/goods/useGoodsStandard';
import { shortToast } from '../ui/shortToast';
import { useSubmit } from '../ui/useSubmit';
import { tracking } from '../usage/tracking';
import { type ConfirmStatus, confirmLines } from './api';
import { OrderFooter, OrderHeader, OrderItem } from './OrderRows';
import { OrderSections } from './OrderSections';
import { OrderSelection } from './OrderSelection';
import { RuleModal, type RuleModalHandle } from './RuleModal';
import type { SubListProps } from './subLists';
import { useOrders } from './useOrders';
import { WaitFooter } from './WaitFooter';

/**
 * Typed over ConfirmStatus, so a new status without a click id does not compile.
 */
const clickIds: Record<ConfirmStatus, string> = { 2: 'n.4041.8218.0', 4: 'n.4279.8217.0' };

/** 待确认: the lines that wait for the supplier's answer, to be selected and answered together. */
export function WaitConfirmList({ ref }: SubListProps) {
  // Made once and kept for the life of the component. Ticks change the object, not this state, so
  // a tick does not by itself render the whole list.
  const [selection] = useState(() => new OrderSelection());
  const { orders, loads, reload } = useOrders({ itemStatus: 1 }, false, fresh => selection.reset(fresh));
  const rules = useRef<RuleModalHandle>(null);
  const { open, sheet } = useGoodsStandard('n.4279.9052.0');

  const [confirmpoitemavailable, busy] = useSubmit(async (status: ConfirmStatus) => {
    tracking.click(clickIds[status]);
    // Read at the press, not taken from a render, so the latest ticks count.
    const ids = selection.lineIds;
    if (ids.length === 0) return shortToast('请选择要确认的订单');
    // Only an accepted answer loads again; otherwise the ticks stay for another try. The reload is
    // awaited, so the action lasts until it is over.
    if (await confirmLines(ids, status)) await reload();
  });

  // Built once because of the empty list: it keeps the first render's reload, while rules.current
  // is looked up at each call.
  useImperativeHandle(
    ref,
    () => ({ querypoitemtoconfirm: reload, showRule: () => rules.current?.showModal() }),
    [],
  );

  // Without orders the footer is left out, and with it the buttons that answer.
  return (
    <View style={styles.page}>
      <OrderSections
        orders={orders}
        load={loads}
        renderHeader={order => <SelectableOrder selection={selection} sectionData={order} />}
        renderItem={line => <SelectableLine selection={selection} rowItem={line} onPressSku={open} />}
        renderFooter={order => <OrderFooter amount={order.amount} />}
      />
      {orders.length > 0 ? (
        <SelectionFooter selection={selection} busy={busy} confirmpoitemavailable={confirmpoitemavailable} />
      ) : null}
      <RuleModal ref={rules} />
      {sheet}
    </View>
  );
}

interface Selectable {
  selection: OrderSelection;
}

function SelectableOrder({ selection, sectionData }: Selectable & ComponentProps<typeof OrderHeader>) {
  // The snapshot is a plain yes or no for this order, so a change elsewhere in the selection does
  // not render this header.
  const checked = useSyncExternalStore(selection.subscribe, () => selection.hasOrder(sectionData));
  return (
    <OrderHeader
      sectionData={sectionData}
      haveCheckBox
      checked={checked}
      onChange={(before, order) => selection.toggleOrder(before, order)}
    />
  );
}

function SelectableLine({ selection, rowItem, onPressSku }: Selectable & ComponentProps<typeof OrderItem>) {
  // As with the order header, only a change of this line's own tick draws it again.
  const checked = useSyncExternalStore(selection.subscribe, () => selection.hasLine(rowItem));
  return (
    <OrderItem
      rowItem={rowItem}
      haveCheckBox
      checked={checked}
      onChange={(before, line) => selection.toggleLine(before, line)}
      onPressSku={onPressSku}
    />
  );
}

type FooterProps = Selectable & Pick<ComponentProps<typeof WaitFooter>, 'busy' | 'confirmpoitemavailable'>;

function SelectionFooter({ selection, ...answers }: FooterProps) {
  // subscribe and hasAll are passed without their object, so both must work without being called
  // on it.
  const checked = useSyncExternalStore(selection.subscribe, selection.hasAll);
  // React compares snapshots by identity: the getter must give an equal value until the selection
  // changes, or rendering would not come to rest.
  const moneyCount = useSyncExternalStore(selection.subscribe, () => selection.moneyCount);
  return (
    <WaitFooter
      {...answers}
      checked={checked}
      moneyCount={moneyCount}
      onChange={before => selection.selectAll(!before)}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
