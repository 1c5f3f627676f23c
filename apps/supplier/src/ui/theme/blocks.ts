import { StyleSheet } from 'react-native';
import { color } from './color';
import { colors } from './colors';

const rule = { borderColor: colors.$borderC };

/** The looks of lists whose entries are white blocks on the grey page, and of the texts in them. */
export const blocks = StyleSheet.create({
  /** The ground of every page. */
  page: { flex: 1, backgroundColor: '#F5F6F7' },
  block: { marginTop: 10, paddingHorizontal: 15, backgroundColor: '#FFFFFF' },
  pressed: { backgroundColor: '#F7F8F9' },
  ruleBelow: { borderBottomWidth: StyleSheet.hairlineWidth, ...rule },
  ruleAbove: { borderTopWidth: StyleSheet.hairlineWidth, ...rule },
  title: { fontSize: 15, lineHeight: 21, color: color.fontColor },
  text: { fontSize: 14, lineHeight: 20, color: color.fontColor },
  grey: { fontSize: 14, lineHeight: 20, color: color.grayT },
  money: { fontSize: 16, lineHeight: 22, color: colors.$moneyColor },
  tag: {
    overflow: 'hidden',
    borderRadius: 2,
    paddingHorizontal: 5,
    fontSize: 11,
    lineHeight: 17,
    color: '#FFFFFF',
    backgroundColor: color.statusTColorRed,
  },
});
