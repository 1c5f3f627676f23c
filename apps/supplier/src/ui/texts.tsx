/*
 * Text components with a fixed size, colour and font, built once by `textOf` when the module
 * loads. A caller's `style` comes after the fixed one, so it wins where both set a property.
 */
import type { TextStyle } from 'react-native';
import { textOf } from './textOf';
import { color } from './theme/color';
import { colors } from './theme/colors';

const regular = 'PingFangSC-Regular';
/**
 * The type annotation keeps '900' a valid font weight; without it the spreads below would pass on
 * a plain string.
 */
const strong: TextStyle = { fontFamily: regular, fontWeight: '900' };

export const HeadingBig = textOf({ fontSize: 40, color: color.theme });
export const Heading1 = textOf({ fontSize: 16, color: '#222222', fontFamily: regular });
export const Heading2 = textOf({ fontSize: 14, color: '#222222' });
export const Paragraph = textOf({ fontSize: 13, color: '#777777' });
export const Tip = textOf({ fontSize: 13, color: '#999999' });
/** Green, in spite of its name. */
export const TextBlue = textOf({ ...strong, fontSize: 16, color: colors.$theme });
export const PriceTextGreen = textOf({ ...strong, fontSize: 18, color: '#3DC644' });
export const PriceTextRed = textOf({ ...strong, fontSize: 18, color: 'red' });
export const PriceTextBlack = textOf({ ...strong, fontSize: 16, color: '#000000' });
