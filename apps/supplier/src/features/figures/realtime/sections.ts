import type { History } from '@zv/host';
import type { Place, RealtimeOrderDetail } from './api';
import { businessColumnsWithRender, cityColumns, itemColumnsWithRender, nameCell } from './columns';

/** Today's orders by city, by product and by shop. The title also names the section's full list. */
export const sectionsOf = (history: History, { city, sku, company }: RealtimeOrderDetail, place: Place) => [
  { title: '城市分布', rows: city ?? [], columns: cityColumns },
  {
    title: '下单明细',
    rows: sku ?? [],
    columns: itemColumnsWithRender(nameCell(history, 'sku', place)),
  },
  {
    title: '商户下单',
    rows: company ?? [],
    columns: businessColumnsWithRender(nameCell(history, 'company', place)),
  },
];
