import { AutoUIListAdapter, StateFlatList } from '@zv/common-components';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { GalleryEntry } from '../entry';
import { Piece } from '../Piece';

const names = ['番茄', '黄瓜', '西兰花', '小白菜', '土豆', '胡萝卜', '洋葱', '大葱', '生姜', '大蒜'];

/** Three pages; the last one is short. */
function Demo() {
  const [adapter] = useState(() => new AutoUIListAdapter<string>().appendList(names));
  function loadMore() {
    const { pageNum } = adapter;
    adapter.setLoading();
    setTimeout(
      () => adapter.appendList(names.slice(pageNum === 3 ? 6 : 0).map(name => `${name}（第${pageNum}页）`)),
      600,
    );
  }
  return (
    <Piece name="StateFlatList" about="a list that says where loading stands">
      <View style={styles.window}>
        <StateFlatList
          adapter={adapter}
          keyExtractor={name => name}
          renderItem={({ item }) => <Text style={styles.row}>{item}</Text>}
          onEndReached={loadMore}
        />
      </View>
    </Piece>
  );
}

const styles = StyleSheet.create({
  window: { height: 360 },
  row: { padding: 22, fontSize: 15, backgroundColor: '#FFFFFF' },
});

export default {
  name: 'AutoUIListAdapter, ListAdapter, StateFlatList',
  kit: 'component library',
  Demo,
} satisfies GalleryEntry;
