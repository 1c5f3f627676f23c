/*
 * Lists the other side of one tapped row: shops for a product, products for a shop. `type` decides
 * the request, the card's title, the columns and which list of the answer is read, so these four
 * choices must stay in step. Only the shop table gets sort titles; pressing one changes `sorting`,
 * and the effect then reloads the rows.
 */
import type { ScreenProps } from '@zv/host';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Answered } from '../../../ui/Answered';
import { ZVHeader } from '../../../ui/headers/ZVHeader';
import { blocks } from '../../../ui/theme/blocks';
import { useAnswer } from '../../../ui/useAnswer';
import { ClassicCard } from '../widgets/Card';
import {
  fetchProductsOfShop,
  fetchShopsOfProduct,
  type OrderBy,
  type Place,
  type RealtimeOrderRow,
} from './api';
import { businessColumns, itemColumns, OrdersTable } from './columns';
import { SortTitle, useSorting } from './SortTitle';

interface Params extends Place {
  /** The name tapped. */
  value: string;
  /**
   * Its `id` goes into the request; the heading comes from `value`.
   */
  row: RealtimeOrderRow;
  /**
   * The kind of the tapped row, not of the rows listed: "sku" leads to a list of shops.
   */
  type: 'sku' | 'company';
}

declare module '@zv/host' {
  interface ScreenParams {
    NewCountMessage: Params;
  }
}

/** The shops that ordered a product today, or the products that a shop ordered. */
export function NewCountMessage({ params }: ScreenProps<'NewCountMessage'>) {
  const { value, row, type, cityId, supplierId } = params;
  // Quantity comes first, because neither table here has a column for the number of shops, which
  // is "4". The product table has no sort titles, so it keeps this order.
  const [sorting, sortBy] = useSorting('5');
  const isProduct = type === 'sku';
  const query = { ...sorting, cityId, supplierId };
  const orders = useAnswer(
    () => (isProduct ? fetchShopsOfProduct(row.id, query) : fetchProductsOfShop(row.id, query)),
    [],
    { waits: true },
  );
  // The old rows stay until the newly sorted ones have loaded.
  useEffect(() => void orders.reload(), [sorting]);

  // Maps a column's `dataIndex` to its sort code. Name and address have no entry and keep their
  // plain titles.
  const sorts: Record<string, OrderBy> = { orderNum: '5', amountNum: '6' };
  // Built anew on each render, because the titles contain the current arrows. The spread copies
  // each changed column and leaves the shared `businessColumns` as it was.
  const shopColumns = businessColumns.map(column => {
    const by = sorts[column.dataIndex ?? ''];
    if (!by) return column;
    const title = String(column.title);
    return {
      ...column,
      title: <SortTitle title={title} by={by} sorting={sorting} onPress={sortBy} style={styles.sort} />,
    };
  });

  return (
    <View style={blocks.page}>
      <ZVHeader title={value} styles={wideTitle} />
      <Answered asked={orders}>
        {({ company, sku }) => (
          <ScrollView>
            <ClassicCard titleView={isProduct ? '商户下单' : '下单明细'}>
              <OrdersTable
                columns={isProduct ? shopColumns : itemColumns}
                dataSource={(isProduct ? company : sku) ?? []}
              />
            </ClassicCard>
          </ScrollView>
        )}
      </Answered>
    </View>
  );
}

/** Long names of products often differ only at the end, so the title gets more room. */
const wideTitle = { headerTitle: { flex: 6 } };

/**
 * The same width as the shop columns have, so the grey title spans its column.
 */
const styles = StyleSheet.create({ sort: { width: 100, backgroundColor: '#F5F6F7' } });
