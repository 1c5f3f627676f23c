import { useState } from 'react';
import { flushSync } from 'react-dom';
import { Pressable, ScrollView, Text, View } from 'react-native';
import { OrderSelection } from '../../../apps/supplier/src/orders/OrderSelection';
import type { ProcurementOrder, ProcurementOrderItem } from '../../../apps/supplier/src/orders/records';
import { SelectableLine, SelectionFooter } from '../../../apps/supplier/src/orders/selectable';
import { type Draw, median } from './BenchPage';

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
const lines = orders.flatMap(({ items }) => items);

let tickBare: () => void = () => {};

/** The least that a list with ticks can do: each row keeps its own. */
function BareRow({ line }: { line: ProcurementOrderItem }) {
  const [checked, setChecked] = useState(true);
  if (line === lines[0]) tickBare = () => setChecked(before => !before);
  return (
    <Pressable onPress={() => setChecked(!checked)}>
      <Text>{`${checked ? '✓' : ''} ${line.skuName}`}</Text>
    </Pressable>
  );
}

function timed(work: () => void): number {
  const started = performance.now();
  flushSync(work);
  void document.body.offsetHeight;
  return performance.now() - started;
}

/** One tick with 500 order lines on the page against one in 500 bare rows. */
export async function measure(draw: Draw) {
  const selection = new OrderSelection();
  selection.reset(orders);
  draw(
    <View style={{ flex: 1 }}>
      <ScrollView>
        {lines.map(line => (
          <SelectableLine key={line.id} selection={selection} rowItem={line} />
        ))}
      </ScrollView>
      <SelectionFooter selection={selection} busy={false} confirmpoitemavailable={() => {}} />
    </View>,
  );
  const times = Array.from({ length: 21 }, (_, at) =>
    timed(() => selection.toggleLine(selection.hasLine(lines[at]!), lines[at]!)),
  );
  draw(
    <ScrollView>
      {lines.map(line => (
        <BareRow key={line.id} line={line} />
      ))}
    </ScrollView>,
  );
  const bare = Array.from({ length: 21 }, () => timed(tickBare));
  return { ours: median(times), bare: median(bare) };
}
