/*
 * Connects an order's header, its lines and the footer to one shared OrderSelection. Each
 * component reads its own small snapshot with useSyncExternalStore and passes the selection's
 * toggle methods on as `onChange`, so a tick goes to the selection and comes back through its
 * subscribers.
 */
import { type ComponentProps, memo, useSyncExternalStore } from 'react';
import { OrderHeader, OrderItem } from './OrderRows';
import type { OrderSelection } from './OrderSelection';
import { WaitFooter } from './WaitFooter';

// The rows and the footer subscribe to the selection, so that a tick redraws only what it changes.

interface Selectable {
  selection: OrderSelection;
}

export function SelectableOrder({
  selection,
  sectionData,
}: Selectable & Pick<ComponentProps<typeof OrderHeader>, 'sectionData'>) {
  // React compares snapshots with Object.is, so a boolean redraws the header only when it flips.
  const checked = useSyncExternalStore(selection.subscribe, () => selection.hasOrder(sectionData));
  return (
    <OrderHeader sectionData={sectionData} haveCheckBox checked={checked} onChange={selection.toggleOrder} />
  );
}

type LineProps = Selectable & Pick<ComponentProps<typeof OrderItem>, 'rowItem' | 'onPressSku'>;

/**
 * `memo` helps only while the parent passes the same `rowItem` and `onPressSku`; a new function on
 * each render would redraw every line.
 */
export const SelectableLine = memo(function SelectableLine({ selection, rowItem, onPressSku }: LineProps) {
  const checked = useSyncExternalStore(selection.subscribe, () => selection.hasLine(rowItem));
  return (
    <OrderItem
      rowItem={rowItem}
      haveCheckBox
      checked={checked}
      onChange={selection.toggleLine}
      onPressSku={onPressSku}
    />
  );
});

type FooterProps = Selectable & Pick<ComponentProps<typeof WaitFooter>, 'busy' | 'confirmpoitemavailable'>;

export function SelectionFooter({ selection, ...answers }: FooterProps) {
  // `hasAll`, `subscribe` and the toggles are passed without their object, so they must work
  // without `this`.
  const checked = useSyncExternalStore(selection.subscribe, selection.hasAll);
  const moneyCount = useSyncExternalStore(selection.subscribe, () => selection.moneyCount);
  return (
    <WaitFooter
      {...answers}
      lineIds={selection.lineIds}
      checked={checked}
      moneyCount={moneyCount}
      onChange={selection.toggleAll}
    />
  );
}
