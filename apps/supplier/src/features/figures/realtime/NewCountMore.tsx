/*
 * Shows one section in full from the answer that came with the navigation, without a request. The
 * single table is one item of the list, and reaching the list's end lengthens the table instead of
 * adding items.
 */
import type { ScreenProps } from '@zv/host';
import { useMemo, useState } from 'react';
import { FlatList, View } from 'react-native';
import { ZVHeader } from '../../../ui/headers/ZVHeader';
import { blocks } from '../../../ui/theme/blocks';
import type { Place, RealtimeOrderDetail } from './api';
import { OrdersTable } from './columns';
import { sectionsOf } from './sections';

type Params = Place & RealtimeOrderDetail & { title: string };

declare module '@zv/host' {
  interface ScreenParams {
    NewCountMore: Params;
  }
}

/** Rows added at a time. Hundreds of rows at once would freeze the page. */
const rowsAtOnce = 15;

/** All rows of one breakdown of today's orders. */
export function NewCountMore({ history, params }: ScreenProps<'NewCountMore'>) {
  // `params` holds both the lists and the place. The title must equal one in `sectionsOf`, or
  // nothing shows. Memoising keeps the same `columns` while `count` grows.
  const sections = useMemo(
    () => sectionsOf(history, params, params).filter(({ title }) => title === params.title),
    [params],
  );
  const [count, setCount] = useState(rowsAtOnce);
  return (
    <View style={blocks.page}>
      <ZVHeader title={params.title} />
      <FlatList
        data={sections}
        keyExtractor={({ title }) => title}
        renderItem={({ item: { columns, rows } }) => (
          <OrdersTable columns={columns} dataSource={rows.slice(0, count)} />
        )}
        onEndReachedThreshold={1}
        onEndReached={() => setCount(count + rowsAtOnce)}
      />
    </View>
  );
}
