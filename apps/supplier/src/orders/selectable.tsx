/*
 * Connects the plain order rows and the footer to an OrderSelection. Each wrapper subscribes to
 * the selection, passes the current value down as checked, and sends taps back as calls on the
 * selection, which then notifies its subscribers.
 */
import { type ComponentProps, useSyncExternalStore } from 'react';
import { OrderHeader, OrderItem } from './OrderRows';
import type { OrderSelection } from './OrderSelection';
import { WaitFooter } from './WaitFooter';

// Rows and footer that follow the selection by themselves: a tick draws again what it changes, and nothing else.

interface Selectable {
  selection: OrderSelection;
}

export function SelectableOrder({ selection, sectionData }: Selectable & ComponentProps<typeof OrderHeader>) {
  // The snapshot is a boolean, so a change elsewhere in the selection gives an equal value and no
  // new render.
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

export function SelectableLine({
  selection,
  rowItem,
  onPressSku,
}: Selectable & ComponentProps<typeof OrderItem>) {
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

/**
 * The box reports its value before the tap, hence the negation: an unticked box gives false and
 * calls selectAll(true). The busy flag and the answer callback pass through untouched.
 */
export function SelectionFooter({ selection, ...answers }: FooterProps) {
  const checked = useSyncExternalStore(selection.subscribe, selection.hasAll);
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
