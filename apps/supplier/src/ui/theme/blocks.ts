import { pxToDp } from '@zv/app-theme';
import { StyleSheet } from 'react-native';
import { color } from './color';
import { colors } from './colors';

const rule = { borderColor: colors.$borderC };

/** Digits of equal width, so that figures line up. */
const figures = { fontVariant: ['tabular-nums' as const] };

/** For words and amounts that stay on one line: smaller on phones that are narrower than usual. */
export const fitted = (fontSize: number) => ({ fontSize: Math.min(fontSize, pxToDp(fontSize)) });

/** The styles of pages with white blocks on a grey background, and of the texts in them. */
export const blocks = StyleSheet.create({
  /** The background of every page. */
  page: { flex: 1, backgroundColor: '#F5F6F7' },
  block: { marginTop: 10, paddingHorizontal: 15, backgroundColor: '#FFFFFF' },
  pressed: { backgroundColor: '#F7F8F9' },
  ruleBelow: { borderBottomWidth: StyleSheet.hairlineWidth, ...rule },
  ruleAbove: { borderTopWidth: StyleSheet.hairlineWidth, ...rule },
  title: { fontSize: 15, lineHeight: 21, color: color.fontColor },
  text: { fontSize: 14, lineHeight: 20, color: color.fontColor, ...figures },
  /** Grey, but easy to read in the sun. */
  grey: { fontSize: 14, lineHeight: 20, color: colors.$TGrayDeepen, ...figures },
  /** Amounts, written by `yuan` and `unitPrice` of `core/format/decimals`. */
  money: { fontSize: 16, lineHeight: 22, fontWeight: '600', color: colors.$moneyColor, ...figures },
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
