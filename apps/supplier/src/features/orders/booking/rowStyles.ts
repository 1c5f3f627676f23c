import { StyleSheet } from 'react-native';
import { blocks } from '../../../ui/theme/blocks';
import { color } from '../../../ui/theme/color';

/** Styles that all rows of the booking lists share. */
export const rowStyles = StyleSheet.create({
  entry: { marginTop: 10, backgroundColor: '#FFFFFF' },
  head: { paddingHorizontal: 15, paddingVertical: 12, ...blocks.ruleBelow },
  line: { paddingHorizontal: 15, paddingVertical: 10, backgroundColor: '#FFFFFF', ...blocks.ruleBelow },
  main: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', columnGap: 6 },
  between: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', columnGap: 8 },
  // The touch area of its link reaches over the texts below.
  above: { zIndex: 1 },
  half: { flex: 1, fontSize: 13, lineHeight: 20, color: color.fontColor },
  title: blocks.title,
  strong: { fontWeight: '600' },
  // A long name wraps at the end of its row.
  grey: { ...blocks.grey, flexShrink: 1, fontSize: 13, lineHeight: 19 },
  money: { ...blocks.money, fontSize: 17 },
  // Three buttons fit side by side on the narrowest phone.
  button: { minWidth: 84 },
});

/** Lifts the last button above the phone's home bar. */
export const listEnd = { paddingBottom: 34 };
