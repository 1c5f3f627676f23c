import { StyleSheet } from 'react-native';
import { blocks } from '../../../ui/theme/blocks';
import { color } from '../../../ui/theme/color';

/** The looks that all rows of bookings share. */
export const rowStyles = StyleSheet.create({
  entry: { marginTop: 10, backgroundColor: '#FFFFFF' },
  head: { paddingHorizontal: 15, paddingVertical: 12, ...blocks.ruleBelow },
  line: { paddingHorizontal: 15, paddingVertical: 10, backgroundColor: '#FFFFFF', ...blocks.ruleBelow },
  main: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', columnGap: 6 },
  between: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', columnGap: 8 },
  // Its link takes touches from the texts below it.
  above: { zIndex: 1 },
  half: { flex: 1, fontSize: 13, lineHeight: 20, color: color.fontColor },
  title: blocks.title,
  strong: { fontWeight: '600' },
  // A long name ends where its row does.
  grey: { ...blocks.grey, flexShrink: 1, fontSize: 13, lineHeight: 19 },
  money: { ...blocks.money, fontSize: 17 },
  // Three of them stand side by side on the narrowest phone.
  button: { minWidth: 84 },
});

/** Lifts the last button above the phone's home bar. */
export const listEnd = { paddingBottom: 34 };
