/*
 * Times one tick in the supplier app's order list against one in a plain list, each holding the
 * same 500 lines. `measure` draws a list, waits for it to settle, then has `timed` run 21 ticks
 * and takes the median, first for ours and then for the bare list. The order list is ticked
 * through a shared `OrderSelection`, the bare one through `tickBare`, which its first row fills in
 * while rendering.
 */
import { useState } from 'react';
import { flushSync } from 'react-dom';
import { FlatList, Pressable, Text, View } from 'react-native';
import { OrderSections } from '../../../apps/supplier/src/features/orders/OrderSections';
import { OrderSelection } from '../../../apps/supplier/src/features/orders/OrderSelection';
import type {
  ProcurementOrder,
  ProcurementOrderItem,
} from '../../../apps/supplier/src/features/orders/records';
import {
  SelectableLine,
  SelectableOrder,
  SelectionFooter,
} from '../../../apps/supplier/src/features/orders/selectable';
import { type Draw, median } from './BenchPage';

/**
 * Line ids stay unique because an order has fewer than 100 lines: order 1 holds 100 to 124, order
 * 2 holds 200 to 224.
 */
const order = (fProcurementOrder: number): ProcurementOrder => ({
  fProcurementOrder,
  bType: 1,
  bTypeName: '预采',
  supplierSignin: 0,
  items: Array.from({ length: 25 }, (_, at) => ({
    id: fProcurementOrder * 100 + at,
    fProcurementOrder,
    fLuStandardItem: at,
    skuName: `商品 ${at}`,
    skuUnit: '箱',
    skuPriceUnit: '斤',
    expectNum: 2,
    expectWeight: 20,
    lastPrice: 3.25,
    amount: 65,
    itemStatus: 1,
  })),
});

const orders = Array.from({ length: 20 }, (_, at) => order(at + 1));
/**
 * Keeps the order of `orders`, so the first 25 lines all belong to order 1.
 */
const lines = orders.flatMap(({ items }) => items);

/**
 * Does nothing until the first bare row has rendered, so it may be timed only after that list is
 * drawn.
 */
let tickBare: () => void = () => {};

/** The simplest list with ticks: each row has its own state. */
function BareRow({ line }: { line: ProcurementOrderItem }) {
  const [checked, setChecked] = useState(true);
  // The updater form flips the newest value, so an older copy of this function still ticks
  // correctly.
  if (line === lines[0]) tickBare = () => setChecked(before => !before);
  return (
    <Pressable onPress={() => setChecked(!checked)}>
      <Text>{`${checked ? '✓' : ''} ${line.skuName}`}</Text>
    </Pressable>
  );
}

/**
 * `flushSync` makes React render before it returns, and reading `offsetHeight` makes the browser
 * lay the page out. Without them the clock would stop before that work was done.
 */
function timed(work: () => void): number {
  const started = performance.now();
  flushSync(work);
  void document.body.offsetHeight;
  return performance.now() - started;
}

/** Waits until a list has drawn the rows around its screen. */
const settled = () => new Promise(resolve => setTimeout(resolve, 1500));

/** Compares one tick among 500 order lines, which also changes the total, with one in a plain list. */
export async function measure(draw: Draw) {
  const selection = new OrderSelection();
  selection.show(orders);
  draw(
    <View style={{ flex: 1 }}>
      <OrderSections
        asked={{ answer: orders, isWaiting: false, hasFailed: false, loads: 1, reload: async () => {} }}
        renderHeader={one => <SelectableOrder selection={selection} sectionData={one} />}
        renderItem={line => <SelectableLine selection={selection} rowItem={line} />}
      />
      <SelectionFooter selection={selection} busy={false} confirmpoitemavailable={() => {}} />
    </View>,
  );
  await settled();
  // Ticks 21 different lines once each, all within the first order. Passing the line's present
  // state makes each call a real change.
  const times = Array.from({ length: 21 }, (_, at) =>
    timed(() => selection.toggleLine(selection.hasLine(lines[at]!), lines[at]!)),
  );
  draw(
    <View style={{ flex: 1 }}>
      <FlatList data={lines} renderItem={({ item }) => <BareRow line={item} />} />
    </View>,
  );
  await settled();
  // Flips the first row 21 times. `tickBare` is read anew for each run.
  const bare = Array.from({ length: 21 }, () => timed(tickBare));
  return { ours: median(times), bare: median(bare) };
}
