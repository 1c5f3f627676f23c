/*
 * Holds the styles with which the booking lists build their cards, so that heads, lines and texts
 * look alike in all of them. Rows combine several entries in one array, where a later entry wins
 * over an earlier one.
 */
import { StyleSheet } from 'react-native';
import { color } from '../../ui/theme/color';
import { colors } from '../../ui/theme/colors';

/**
 * Spread into both head and line, so each part draws its own lower edge and needs no separator.
 * hairlineWidth is the thinnest line the screen shows well.
 */
const hairline = { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: colors.$borderC };

/** The looks that all rows of bookings share. */
export const rowStyles = StyleSheet.create({
  entry: { marginTop: 10, backgroundColor: '#FFFFFF' },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 15,
    paddingVertical: 12,
    ...hairline,
  },
  line: { paddingHorizontal: 15, paddingVertical: 10, backgroundColor: '#FFFFFF', ...hairline },
  main: { flex: 1 },
  side: { flexDirection: 'row', alignItems: 'center', paddingLeft: 10 },
  row: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', columnGap: 6 },
  between: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', columnGap: 8 },
  half: { flex: 1, fontSize: 13, lineHeight: 20, color: color.fontColor },
  title: { fontSize: 15, lineHeight: 21, color: color.fontColor },
  strong: { fontWeight: '600' },
  grey: { fontSize: 13, lineHeight: 19, color: color.grayT },
  money: { fontSize: 17, fontWeight: '600', color: colors.$moneyColor },
  night: { color: color.statusTColorBlue },
});

/** Lifts the last button above the phone's home bar. */
export const listEnd = { paddingBottom: 34 };
