/*
 * Shows two draggable grids, one for each way of sorting, with the current order written out below
 * each. A drop reports two indexes, the grid reorders its own copy of the list, and the new state
 * feeds both the grid and the text.
 */
import { DragSortable } from '@zv/legacy-kit';
import { useState } from 'react';
import { Text, useWindowDimensions, View } from 'react-native';
import type { GalleryEntry } from '../entry';

const names = ['报价', '订单', '配送', '对账', '发票', '资质', '合同', '通知', '客服', '设置'];

function Grid({ sortWay }: { sortWay: 'swap' | 'shift' }) {
  const { width } = useWindowDimensions();
  const [entries, setEntries] = useState(names);
  const reorder = (from: number, to: number) => {
    // Works on a copy, since both grids start from the same `names` array and React would ignore a
    // state update with the same reference.
    const next = [...entries];
    // With A B C and a move from 0 to 2, a swap gives C B A, while the other branch gives B C A.
    // There the inner `splice` runs first, so `to` is an index into the list already shortened by
    // one.
    if (sortWay === 'swap') [next[from], next[to]] = [next[to], next[from]];
    else next.splice(to, 0, ...next.splice(from, 1));
    setEntries(next);
  };
  return (
    <View>
      <DragSortable
        dataSource={entries}
        sortWay={sortWay}
        onDrop={({ originIndex, targetIndex }) => reorder(originIndex, targetIndex)}
        renderItem={name => (
          <View style={{ width: width / 4, padding: 4 }}>
            <Text
              style={{ lineHeight: 56, textAlign: 'center', backgroundColor: '#FFFFFF', borderRadius: 6 }}
            >
              {name}
            </Text>
          </View>
        )}
      />
      <Text testID={`order-${sortWay}`} style={{ margin: 12, color: '#717274' }}>
        {entries.join(' ')}
      </Text>
    </View>
  );
}

const Demo = () => (
  <View style={{ marginHorizontal: -16 }}>
    {(['shift', 'swap'] as const).map(sortWay => (
      <View key={sortWay}>
        <Text style={{ margin: 12 }}>{sortWay}</Text>
        <Grid sortWay={sortWay} />
      </View>
    ))}
  </View>
);

export default { name: 'DragSortable', kit: 'legacy kit', Demo } satisfies GalleryEntry;
