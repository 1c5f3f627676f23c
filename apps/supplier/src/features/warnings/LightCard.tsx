/*
 * Shows one light record as a card: a dot, the kind of fault, the goods, the warehouse, the reason
 * and the period. The card keeps no state. The risk button needs both an `onRisk` from the parent
 * and a matching `lightColor`. Codes are converted before each comparison or lookup, so 1 and "1"
 * behave alike.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { dayOfSeconds } from '../../core/format/dates';
import { words } from '../../core/format/words';
import { blocks } from '../../ui/theme/blocks';
import { color } from '../../ui/theme/color';
import type { LightRecord } from './api';

/**
 * A `verticalLine` other than these two shows 缺货.
 */
const faults: Record<string, string> = { 1: '质量', 2: '晚点' };
/**
 * The only `lightColor` for which the risk button can appear.
 */
const nearlyRed = 3;

interface Props {
  light: LightRecord;
  /** The colour of a light that is on. */
  lit: string;
  /** Opens an explanation of the risk. Without it the card doesn't mention the risk. */
  onRisk?: () => void;
}

/** Goods with their light: since when it is on, and why. */
export const LightCard = ({ light, lit, onRisk }: Props) => (
  <View style={styles.card}>
    <View style={styles.head}>
      <View style={[styles.dot, { backgroundColor: Number(light.status) === 1 ? lit : '#BFBFBF' }]} />
      <View style={styles.kind}>
        <Text style={styles.fault}>{faults[String(light.verticalLine)] ?? '缺货'}</Text>
      </View>
      <Text style={styles.goods}>{words`${light.skuId}-${light.skuName}`}</Text>
      <Text style={styles.warehouse}>{light.warehouseName}</Text>
    </View>
    {onRisk && Number(light.lightColor) === nearlyRed && (
      <Pressable accessibilityRole="button" hitSlop={11} style={styles.risk} onPress={onRisk}>
        <Text style={styles.riskText}>停采预警</Text>
      </Pressable>
    )}
    <Text style={blocks.grey}>{words`亮灯原因:${light.lightReason}`}</Text>
    <Text style={blocks.grey}>
      亮灯时间:{dayOfSeconds(light.startTime)}至{dayOfSeconds(light.endTime)}
    </Text>
  </View>
);

const tag = { borderRadius: 2, overflow: 'hidden', color: '#FFFFFF' } as const;

/**
 * The dot's top margin centres it beside the 20-high fault tag: 6 + 8 + 6 = 20. Goods and
 * warehouse share the remaining width 60 to 28. `alignSelf` keeps the risk button as narrow as its
 * text, and its `hitSlop` of 11 extends the 22-high line to a touch height of 44.
 */
const styles = StyleSheet.create({
  card: {
    gap: 8,
    padding: 12,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 5,
    borderColor: '#CCCCCC',
    backgroundColor: '#FFFFFF',
  },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: 6 },
  dot: { width: 8, height: 8, marginTop: 6, borderRadius: 4 },
  kind: { width: 36 },
  fault: { ...tag, fontSize: 11, lineHeight: 20, textAlign: 'center', backgroundColor: color.theme },
  goods: { ...blocks.text, flex: 60, fontWeight: 'bold' },
  warehouse: { ...blocks.grey, flex: 28, fontSize: 13 },
  risk: { alignSelf: 'flex-start' },
  riskText: { ...tag, fontSize: 12, lineHeight: 22, paddingHorizontal: 8, backgroundColor: '#F54235' },
});
