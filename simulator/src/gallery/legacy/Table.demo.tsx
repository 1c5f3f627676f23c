/*
 * Shows two tables over the same made-up sales rows. The first has one fixed column, ranks and a
 * coloured change; the second takes two rows and shows other uses of `render`. Each column picks
 * its field by `dataIndex`.
 */
import { Table } from '@zv/legacy-kit';
import { Text, View } from 'react-native';
import type { GalleryEntry } from '../entry';

interface Sales {
  id: number;
  name: string;
  amount: number;
  orders: number;
  change: number;
  note: string;
}

const names = ['有机西红柿', '大白菜', '土豆', '鲜鸡蛋', '五花肉', '金针菇', '冻虾仁'];
/**
 * Figures fall steadily with the index: row 0 has 12800 and 96 orders, row 6 has 12800 - 8580 =
 * 4220 and 30 orders. Odd rows get a negative change.
 */
const rows: Sales[] = names.map((name, index) => ({
  id: index,
  name,
  amount: 12800 - index * 1430,
  orders: 96 - index * 11,
  change: index % 2 ? -3.2 : 5.8,
  note: '近七日销量稳定，建议继续保持当前报价并关注库存变化情况',
}));

const Demo = () => (
  <View style={{ gap: 16 }}>
    <Table<Sales>
      dataSource={rows}
      columns={[
        { title: '商品', dataIndex: 'name', fixed: true, rank: 6 },
        { title: '销售额', dataIndex: 'amount' },
        { title: '订单数', dataIndex: 'orders', width: 72 },
        {
          title: '环比',
          dataIndex: 'change',
          // Red marks a rise and green a fall; a change of 0 would be green too.
          render: (change: number) => (
            <Text style={{ color: change > 0 ? '#F24724' : '#2EC583' }}>{`${change}%`}</Text>
          ),
        },
        { title: '说明', dataIndex: 'note', width: 140 },
      ]}
    />
    <Table<Sales>
      dataSource={rows.slice(0, 2)}
      columns={[
        {
          title: '商品',
          dataIndex: 'name',
          fixed: true,
          rank: 1,
          // Returns an object of styles and no content, unlike the other renderers, which return
          // an element or a string.
          render: () => ({
            cellStyle: { backgroundColor: '#FFECC1' },
            rankStyle: { borderColor: '#FF9600' },
          }),
        },
        { title: '订单数', dataIndex: 'orders', fixed: true, render: (orders: number) => `${orders} 单` },
      ]}
    />
  </View>
);

export default { name: 'Table', kit: 'legacy kit', Demo } satisfies GalleryEntry;
