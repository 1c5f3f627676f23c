import type { TextStyle } from 'react-native';
import { textOf } from '../../ui/textOf';

const regular: TextStyle = { fontFamily: 'PingFangSC-Regular', fontVariant: ['tabular-nums'] };
const heavy: TextStyle = { ...regular, fontSize: 18, fontWeight: '900' };

// The type sizes and colours of the receipt lists, from the smallest on.
export const Text1 = textOf({ ...regular, fontSize: 12, color: '#898989' });
export const Text2 = textOf({ ...regular, fontSize: 13, lineHeight: 21, color: '#757575' });
export const Text3 = textOf({ ...regular, fontSize: 15, color: '#383838' });
export const Text4 = textOf(heavy);
export const TextBlue = textOf({ ...regular, fontSize: 15, lineHeight: 21, color: '#1180FD' });
/** Amounts of penalties and rebates. */
export const TextRed = textOf({ ...regular, fontSize: 15, lineHeight: 21, color: '#F76064' });
export const TextGreen = textOf({ ...heavy, color: '#3DC644' });
