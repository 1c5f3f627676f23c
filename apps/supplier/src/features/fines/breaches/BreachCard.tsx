/*
 * Draws a breach as a card and passes the whole record to `onOpen` on a tap. Two separate fields
 * steer it: `isAppeal` the colour, `appealStatus` the result row.
 */
import { StyleSheet, Text, View } from 'react-native';
import { words } from '../../../core/format/words';
import { SectionCard } from '../../../ui/SectionCard';
import { blocks } from '../../../ui/theme/blocks';
import type { BreachRecord } from './api';
import { appealResult } from './breaches';

interface Props {
  breach: BreachRecord;
  onOpen: (breach: BreachRecord) => void;
}

/** One breach in the list. An appealed one is grey. */
export function BreachCard({ breach, onOpen }: Props) {
  const result = appealResult(breach);
  // A missing `isAppeal` counts as 1 and turns the card's figures grey; only a value that converts
  // to 0 keeps the normal colour. React Native skips the `false` that is then left in the style
  // array.
  const look = [blocks.title, styles.cost, Number(breach.isAppeal ?? 1) !== 0 && styles.appealed];
  // A missing status becomes NaN, which isn't above 0, so the result row stays hidden just as it
  // does for 0.
  return (
    <SectionCard
      title={<Text style={look}>{words`违约金额：${breach.deductionMoney}元`}</Text>}
      state={<Text style={look}>{words`扣分：${breach.deductionNum}分`}</Text>}
      onPress={() => onOpen(breach)}
    >
      <Text style={blocks.grey}>{words`违约时间：${breach.deductionDateStr}`}</Text>
      <Text style={blocks.grey}>{words`违约仓库：${breach.globalWareName}`}</Text>
      <Text style={blocks.grey}>{words`违约类型：${breach.typeName}`}</Text>
      {Number(breach.appealStatus) > 0 && (
        <View style={styles.result}>
          <Text style={blocks.text}>
            申诉结果：<Text style={styles.resultText}>{result}</Text>
          </Text>
        </View>
      )}
    </SectionCard>
  );
}

/**
 * The negative side margins widen the tinted row by 15 on each side, and the equal padding brings
 * its text back in line with the rows above.
 */
const styles = StyleSheet.create({
  cost: { fontWeight: '600', fontVariant: ['tabular-nums'] },
  appealed: { color: '#999999' },
  result: {
    minHeight: 40,
    justifyContent: 'center',
    marginTop: 4,
    marginHorizontal: -15,
    marginBottom: -12,
    paddingHorizontal: 15,
    backgroundColor: 'rgba(245, 34, 45, 0.04)',
  },
  resultText: { color: '#F5222D' },
});
