import { StateFlatList } from 'common-components/StateFlatList';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { EmptyView } from '../../ui/EmptyView';
import { Loading } from '../../ui/Loading';
import { TryAgain } from '../../ui/lists/listParts';
import { blocks } from '../../ui/theme/blocks';
import { LightCard } from './LightCard';
import { RiskDialog } from './RiskDialog';
import { useLights } from './useLights';

/** In what the two lists differ. */
const kinds = {
  yellow: {
    lightColor: 1,
    rule: '黄灯规则:商品品质问题率触碰门槛值1次,处罚期间再次触碰门槛值,将停采30天。',
    lit: '#FF9600',
    hasRisk: true,
  },
  red: {
    lightColor: 2,
    rule: '红灯规则:商品品质问题率触碰门槛值2次,商品停采30天。解除处罚后才能再次售卖。',
    lit: '#FD615B',
    hasRisk: false,
  },
};

/** The goods with a light of one colour, under the rule that switched it on. */
export function LightList({ kind }: { kind: keyof typeof kinds }) {
  const { lightColor, rule, lit, hasRisk } = kinds[kind];
  const { adapter, loadMore, reload } = useLights(lightColor);
  const [isExplained, setExplained] = useState(false);
  const explain = () => setExplained(true);

  const empty = {
    emptyLoading: <Loading />,
    emptyLoadFail: <TryAgain height={180} onPress={reload} />,
  }[adapter.loadStatus as string] ?? <EmptyView />;

  return (
    <View style={blocks.page}>
      <Text style={styles.rule}>{rule}</Text>
      <StateFlatList
        adapter={adapter}
        style={styles.list}
        contentContainerStyle={styles.rows}
        keyExtractor={(_light, at) => String(at)}
        renderItem={({ item }) => <LightCard light={item} lit={lit} onRisk={hasRisk ? explain : undefined} />}
        ItemSeparatorComponent={Separator}
        ListEmptyComponent={<View style={styles.empty}>{empty}</View>}
        refreshing={false}
        onRefresh={reload}
        onEndReached={loadMore}
      />
      <RiskDialog visible={isExplained} onClose={() => setExplained(false)} />
    </View>
  );
}

const Separator = () => <View style={styles.separator} />;

const styles = StyleSheet.create({
  rule: {
    paddingHorizontal: 15,
    paddingVertical: 10,
    fontSize: 13,
    lineHeight: 19,
    fontWeight: 'bold',
    color: '#333333',
    backgroundColor: '#FFFFFF',
  },
  list: { flex: 1, backgroundColor: '#EEEEEE' },
  rows: { paddingHorizontal: 10, paddingTop: 10, paddingBottom: 30 },
  separator: { height: 5 },
  empty: { paddingTop: 100, alignItems: 'center' },
});
