/*
 * Collects the colours and measures shared by page components; `NavBar` reads three of them.
 */
import { StyleSheet } from 'react-native';

export const componentConstants = {
  COLOR_THEME: '#fd734c',
  COLOR_SYSTEM: '#157efb',
  COLOR_BORDER: '#d7d7db',
  COLOR_PLACEHOLDER: '#999',
  COLOR_BG_DARK: '#2F3549',
  ACTIVE_OPACITY: 0.6,
  HAIRLINE_WIDTH: StyleSheet.hairlineWidth,
};
