/*
 * Marks a card with a coloured label for the state of its quotation. A running bid wins over the
 * status, and a status without an entry in the table draws nothing. The label is positioned
 * absolutely and takes no room in the layout, so neighbours use `cornerWidth` to keep clear of it.
 */
import { StyleSheet, Text } from 'react-native';
import { color } from '../../ui/theme/color';
import type { SpInfoItem } from './api';

interface Corner {
  /**
   * Not shown to the user; it becomes the label's `testID`.
   */
  name: string;
  text: string;
  colour: string;
}

const grey = '#B2B2B2';
const bidding: Corner = { name: 'bidding', text: '竞价中', colour: color.statusTColorRed };

/** By the quotation's status. */
const corners: Record<number, Corner | undefined> = {
  1: { name: 'effective', text: '已生效', colour: color.statusGreen },
  2: { name: 'noQuote', text: '未报价', colour: grey },
  3: { name: 'pending', text: '待审核', colour: color.statusOrange },
  4: { name: 'notPass', text: '未通过', colour: color.statusRed },
  10: { name: 'void', text: '已作废', colour: grey },
  11: { name: 'invalid', text: '已失效', colour: grey },
  31: { name: 'pass', text: '已通过', colour: color.statusGreen },
};

/** The status of a quotation, in the top right corner of its card. */
export function StatusCorner({ item: { state, status } }: { item: SpInfoItem }) {
  // State 1 with status 3 shows the bid label; any other state with status 3 shows the orange one.
  // A missing status is looked up as 0, which has no entry.
  const corner = state === 1 ? bidding : corners[status ?? 0];
  if (!corner) return null;
  return (
    <Text testID={corner.name} style={[styles.corner, { backgroundColor: corner.colour }]}>
      {corner.text}
    </Text>
  );
}

/** Texts beside the corner leave this width free. */
export const cornerWidth = 56;

/**
 * Evaluated while the module loads, so `cornerWidth` must be declared above it.
 */
const styles = StyleSheet.create({
  corner: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: cornerWidth,
    borderBottomLeftRadius: 8,
    overflow: 'hidden',
    textAlign: 'center',
    fontSize: 12,
    lineHeight: 22,
    color: '#FFFFFF',
  },
});
