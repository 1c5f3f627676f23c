/*
 * Draws one scrolling list of lights for the colour that the kind prop picks. The kind selects an
 * entry of the table below, and its parts spread out from there: the colour number goes into the
 * request, the rule text above the list, the tint into each card. usePages supplies the rows and
 * the list's props, while the component itself keeps only whether the risk dialog is open.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { RefreshList } from '../../ui/lists/RefreshList';
import { pullForMore, usePages } from '../../ui/lists/usePages';
import { blocks } from '../../ui/theme/blocks';
import { fetchLights, pageSize } from './api';
import { LightCard } from './LightCard';
import { RiskDialog } from './RiskDialog';

/** How the two lists differ. */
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
  // Page size goes to both the request and the hook, and the two must agree: with 19 lights the
  // second page brings 9, fewer than 10, and the end text appears.
  const { list } = usePages(page => fetchLights(lightColor, page), [], {
    pageSize,
    endsShort: true,
  });
  // One dialog serves the whole list, since its text does not depend on the card that was pressed.
  const [isExplained, setExplained] = useState(false);
  const explain = () => setExplained(true);

  // The row key joins six fields because one skuId can have several lights, even with the same
  // start; the end or the reason may be all that tells them apart.
  return (
    <View style={blocks.page}>
      <Text style={styles.rule}>{rule}</Text>
      <RefreshList
        {...list}
        {...pullForMore}
        allLoadedText="已加载到底"
        style={styles.list}
        contentContainerStyle={styles.rows}
        keyExtractor={({ skuId, warehouseName, verticalLine, startTime, endTime, lightReason }) =>
          [skuId, warehouseName, verticalLine, startTime, endTime, lightReason].join()
        }
        item={light => <LightCard light={light} lit={lit} onRisk={hasRisk ? explain : undefined} />}
        separator={() => <View style={styles.separator} />}
      />
      <RiskDialog visible={isExplained} onClose={() => setExplained(false)} />
    </View>
  );
}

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
});
