/*
 * Makes two radio cells from one function; they differ only in the caption passed along with the
 * change. A cell holds no state: the parent says which one is selected and is told of taps, so
 * keeping a single choice in a row is the parent's task.
 */
import { Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Checked, Unchecked } from '../../../ui/pictures/CheckMarks';
import { blocks } from '../../../ui/theme/blocks';
import { Change } from './Change';

export interface RealTimeRecord {
  name?: string;
  title: string;
  value?: number | string | null;
  /** The change against yesterday, or "-". */
  percent?: number | string | null;
}

interface Props {
  item: RealTimeRecord;
  selected?: boolean;
  left?: boolean;
  style?: StyleProp<ViewStyle>;
  /**
   * Left out, the cell is disabled and only shows its figures.
   */
  onClick?: () => void;
}

/**
 * Must be called once per edition when the module loads, as below. Called during a render it would
 * give a new component type each time, and React would mount the cell anew.
 */
const inEdition = (caption: string) =>
  function RealTimeCell({ item, selected, left, style, onClick }: Props) {
    const { title, value, percent } = item;
    // A missing percent counts as 0 and is written "0%" with `hasArrow` set; only "-" gives the
    // bare dash. 3.5 becomes "3.5%".
    const change = percent || 0;
    const hasArrow = change !== '-';
    return (
      <Pressable
        disabled={!onClick}
        accessibilityRole="radio"
        accessibilityState={{ checked: Boolean(selected) }}
        style={[styles.cell, left && styles.ruleRight, style]}
        onPress={onClick}
      >
        <View style={styles.head}>
          <Text style={blocks.text}>{title}</Text>
          {selected ? <Checked size={12} /> : <Unchecked size={12} />}
        </View>
        <Text style={styles.value}>{value}</Text>
        <Change caption={caption} change={change} hasArrow={hasArrow} text={hasArrow ? `${change}%` : '-'} />
      </Pressable>
    );
  };

/** A figure of today and its change against yesterday. The user selects one item of a row. */
export const RealTimeItem = inEdition('环比昨日');
export const ClassicRealTimeItem = inEdition('昨日同期');

const styles = StyleSheet.create({
  cell: { gap: 8, paddingVertical: 12, paddingLeft: 10 },
  ruleRight: { borderRightWidth: 1, borderRightColor: '#D8D8D8' },
  head: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', paddingRight: 5 },
  value: { fontSize: 24, color: '#383838', fontVariant: ['tabular-nums'] },
});
