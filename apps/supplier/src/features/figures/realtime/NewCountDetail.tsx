/*
 * Shows today's orders as up to three short tables under one row of sort titles. A press changes
 * the sorting, the effect then reloads the answer, and `sectionsOf` splits that answer into titled
 * sections with their columns. Each card keeps only the first rows, and its button passes the
 * loaded answer on to `NewCountMore`, which therefore needs no request of its own.
 */
import type { ScreenProps } from '@zv/host';
import { useEffect } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { Answered } from '../../../ui/Answered';
import { EmptyView } from '../../../ui/EmptyView';
import { ZVHeader } from '../../../ui/headers/ZVHeader';
import { blocks } from '../../../ui/theme/blocks';
import { useAnswer } from '../../../ui/useAnswer';
import { ClassicCard } from '../widgets/Card';
import { fetchRealtimeOrders, type Place } from './api';
import { OrdersTable } from './columns';
import { SortTitle, useSorting } from './SortTitle';
import { sectionsOf } from './sections';

/**
 * Cutting happens after loading, so these are the top five in the order of the chosen measure.
 */
const rowsShown = 5;

declare module '@zv/host' {
  interface ScreenParams {
    NewCountDetail: Place;
  }
}

/** Today's orders by city, product and shop, sorted by one measure. */
export function NewCountDetail({ history, params }: ScreenProps<'NewCountDetail'>) {
  const { cityId, supplierId } = params;
  // The first order is by ordering shops, largest first.
  const [sorting, sortBy] = useSorting('4');
  // The fetcher reads `sorting` from the current render. The effect below also runs after the
  // first render, so `reload` is called once on opening and again after every press.
  const orders = useAnswer(() => fetchRealtimeOrders({ ...sorting, cityId, supplierId }), [], {
    waits: true,
  });
  // The old rows stay until the newly sorted ones have loaded.
  useEffect(() => void orders.reload(), [sorting]);
  // The three titles share this state, so at most one of them shows an active arrow.
  const sort = { sorting, onPress: sortBy, style: styles.sort };
  return (
    <View style={blocks.page}>
      <ZVHeader title="下单商户数" />
      <View style={styles.bar}>
        <SortTitle title="下单商户数" by="4" {...sort} />
        <SortTitle title="下单数量" by="5" {...sort} />
        <SortTitle title="下单金额" by="6" {...sort} />
      </View>
      <Answered asked={orders}>
        {answer => {
          // A list that is null or absent becomes an empty section and is dropped here. `params`
          // serves as the place, so a tapped name keeps the same city and supplier.
          const sections = sectionsOf(history, answer, params).filter(({ rows }) => rows.length > 0);
          if (sections.length === 0) return <EmptyView style={styles.none} />;
          return (
            <ScrollView contentContainerStyle={styles.page}>
              {sections.map(({ title, rows, columns }) => (
                <ClassicCard
                  key={title}
                  titleView={title}
                  extraView={
                    <Pressable
                      accessibilityRole="button"
                      accessibilityLabel={`${title} 更多`}
                      style={styles.more}
                      onPress={() => history.push('NewCountMore', { title, ...answer, cityId, supplierId })}
                    >
                      <Text style={blocks.grey}>更多</Text>
                    </Pressable>
                  }
                >
                  <OrdersTable columns={columns} dataSource={rows.slice(0, rowsShown)} />
                </ClassicCard>
              ))}
            </ScrollView>
          );
        }}
      </Answered>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', backgroundColor: '#FFFFFF' },
  sort: { flex: 1 },
  page: { paddingBottom: 30 },
  none: { flex: 1 },
  more: { height: 44, justifyContent: 'center', paddingHorizontal: 16 },
});
