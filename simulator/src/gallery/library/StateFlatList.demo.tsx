/*
 * Shows a list driven by an adapter, both with pages that load and in its states without rows.
 * Pages owns one adapter and changes it through its methods, while the list calls back for more
 * rows or a reload. Timers of 600 ms take the place of a network, and pageOf makes the rows.
 */
import { AutoUIListAdapter, ListAdapter, StateFlatList } from 'common-components';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { GalleryEntry } from '../entry';
import { Piece } from '../Piece';

const names = ['番茄', '黄瓜', '西兰花', '小白菜', '土豆', '胡萝卜', '洋葱', '大葱', '生姜', '大蒜'];
/**
 * Twice the ten names gives 20 rows, so names repeat within a page. The page and position in the
 * label keep rows apart, as in 番茄（1-1） and 番茄（1-11）, which matters because the label is also the
 * key.
 */
const pageSize = 2 * names.length;

/** Three pages, of which the last one is short. */
const pageOf = (page: number) =>
  Array.from(
    { length: page === 3 ? 4 : pageSize },
    (_, at) => `${names[at % names.length]}（${page}-${at + 1}）`,
  );

function Pages() {
  // The initializer function runs once per mount, so renders reuse the same adapter and the rows
  // it has gathered.
  const [adapter] = useState(() => new AutoUIListAdapter<string>({ pageSize }).appendList(pageOf(1)));
  const [failures, setFailures] = useState(0);
  function loadMore() {
    adapter.setLoading();
    setTimeout(() => {
      // The count seen here belongs to the render that made this loadMore. The first call sees 0,
      // records a failure and appends nothing; calls made after the next render see 1 and append.
      // The page number is read when the timer fires.
      if (failures > 0) return adapter.appendList(pageOf(adapter.pageNum));
      setFailures(1);
      return adapter.setLoadFail();
    }, 600);
  }
  // The failure count is left as it is, so loading after a reload does not fail again.
  function reload() {
    adapter.setLoading('reloading');
    setTimeout(() => adapter.reset().appendList(pageOf(1)), 600);
  }
  return (
    <StateFlatList
      adapter={adapter}
      isAutoScrollToTopAfterReload
      keyExtractor={name => name}
      renderItem={({ item }) => <Text style={styles.row}>{item}</Text>}
      onRefresh={reload}
      onEndReached={loadMore}
    />
  );
}

/**
 * These adapters live as long as the module and are set only once. Their loadStatus serves as the
 * React key, so the three must differ in it.
 */
const empty = [
  new ListAdapter<string>().setLoading(),
  new ListAdapter<string>().setLoadAll(),
  new ListAdapter<string>().setLoadFail(),
];

const Demo = () => (
  <>
    <Piece name="ListAdapter" about="without rows: loading, loaded, failed">
      {empty.map(adapter => (
        <View key={adapter.loadStatus} style={styles.empty}>
          <StateFlatList adapter={adapter} renderItem={null} />
        </View>
      ))}
    </Piece>
    <Piece name="StateFlatList" about="pages by AutoUIListAdapter; the first further one fails once">
      <View style={styles.window}>
        <Pages />
      </View>
    </Piece>
  </>
);

const styles = StyleSheet.create({
  window: { height: 360 },
  row: { padding: 22, fontSize: 15, backgroundColor: '#FFFFFF' },
  empty: { height: 180 },
});

export default {
  name: 'AutoUIListAdapter, ListAdapter, StateFlatList',
  kit: 'component library',
  Demo,
} satisfies GalleryEntry;
