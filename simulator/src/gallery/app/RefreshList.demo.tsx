/*
 * Runs the app's `RefreshList` against four pretended servers: one with pages, one with 5000 rows
 * at once, one without rows and one that fails. Choosing a server changes `choice`, the effect
 * calls `refresh` on the list, and the list asks `onFetch` for a page. The answer comes back
 * through one of two callbacks after a short wait.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import {
  RefreshList,
  type RefreshListHandle,
  type RefreshListProps,
} from '../../../../apps/supplier/src/ui/lists/RefreshList';
import type { GalleryEntry } from '../entry';

interface StockIn {
  id: number;
  name: string;
  warehouse: string;
  weight: string;
}

const goods = ['有机西红柿', '大白菜', '土豆（黄心）', '鲜鸡蛋', '红富士苹果', '香菜', '去皮山药段 真空装'];
const warehouses = ['北京朝阳仓', '北京丰台新发地二号仓', '天津武清仓'];
/**
 * Names repeat after 7 rows and warehouses after 3, so a pair comes back after 21. Weights run
 * from 12 to 101.9: id 25 gives 925 % 900 = 25, then 2.5 + 12 = 14.5. Ids start at 0, and `Row`
 * shows them from 1.
 */
const records = Array.from(
  { length: 5000 },
  (_, id): StockIn => ({
    id,
    name: goods[id % goods.length]!,
    warehouse: warehouses[id % warehouses.length]!,
    weight: `${((id * 37) % 900) / 10 + 12} 斤`,
  }),
);

/** The rows of each server, and how many it sends at a time. */
const servers = {
  翻页: { rows: records.slice(0, 50), pageSize: 20 },
  五千行: { rows: records, pageSize: 5000 },
  没有: { rows: [], pageSize: 20 },
  断网: undefined,
} satisfies Record<string, { rows: StockIn[]; pageSize: number } | undefined>;

/**
 * Taken from the keys of `servers`, so a server added there also gets its button.
 */
type Choice = keyof typeof servers;

const Row = ({ id, name, warehouse, weight }: StockIn) => (
  <View style={styles.row}>
    <Text style={styles.number}>{id + 1}</Text>
    <View style={styles.goods}>
      <Text style={styles.name}>{name}</Text>
      <Text style={styles.warehouse}>{warehouse}</Text>
    </View>
    <Text style={styles.name}>{weight}</Text>
  </View>
);

function Demo() {
  const list = useRef<RefreshListHandle<StockIn>>(null);
  const [choice, setChoice] = useState<Choice>('翻页');
  // Also runs after the first render. With `firstLoader` off, this is what asks for the first
  // rows.
  useEffect(() => list.current?.refresh(), [choice]);

  const onFetch: RefreshListProps<StockIn>['onFetch'] = (page, deliver, endFetch) => {
    // Read before the wait, so an answer comes from the server that was chosen when the list
    // asked.
    const server = servers[choice];
    setTimeout(() => {
      // The failing server ends the fetch without delivering rows. The empty one does deliver, an
      // empty page.
      if (!server) return endFetch();
      const { rows, pageSize } = server;
      // Pages count from 1. Of 50 rows in pages of 20, page 3 is `slice(40, 60)` and has only 10
      // rows, and page 4 is empty.
      deliver(rows.slice((page - 1) * pageSize, page * pageSize), pageSize);
    }, 400);
  };

  return (
    <View style={styles.page}>
      <View style={styles.choices}>
        {(Object.keys(servers) as Choice[]).map(name => (
          <Text
            key={name}
            accessibilityRole="button"
            style={[styles.choice, name === choice && styles.chosen]}
            onPress={() => setChoice(name)}
          >
            {name}
          </Text>
        ))}
      </View>
      <RefreshList
        ref={list}
        testID="stock-in"
        firstLoader={false}
        onFetch={onFetch}
        keyExtractor={row => String(row.id)}
        item={row => <Row {...row} />}
        separator={() => <View style={styles.line} />}
      />
    </View>
  );
}

/**
 * The fixed height gives the list a window of its own to scroll in, as it sits inside the
 * gallery's scrolling page.
 */
const styles = StyleSheet.create({
  page: { height: 600, marginHorizontal: -16 },
  choices: { flexDirection: 'row', backgroundColor: '#FFFFFF', marginBottom: 8 },
  choice: { flex: 1, textAlign: 'center', paddingVertical: 12, color: '#666666' },
  chosen: { color: '#0DAF52', fontWeight: '600' },
  row: { flexDirection: 'row', alignItems: 'center', padding: 12, backgroundColor: '#FFFFFF' },
  number: { width: 44, color: '#999999' },
  goods: { flex: 1 },
  name: { fontSize: 15, color: '#1F2023' },
  warehouse: { fontSize: 12, color: '#999999', marginTop: 4 },
  line: { height: StyleSheet.hairlineWidth, marginLeft: 12, backgroundColor: '#E5E7EA' },
});

export default { name: 'RefreshList', kit: 'app', Demo } satisfies GalleryEntry;
