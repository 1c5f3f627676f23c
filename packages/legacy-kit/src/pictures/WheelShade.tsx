/*
 * Covers a wheel with the remote picture if a prefix is set, and otherwise with a gradient in the
 * nearest theme's `$fill_base`. The gradient is the same from both ends: its opacity falls from
 * 0.9 to 0.3, then drops to 0 between 43% and 57%, which leaves the middle rows clear.
 */
import { useId } from 'react';
import { Image, StyleSheet } from 'react-native';
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';
import { STATIC_IMG_PREFIX, useTokens } from '../theme';

/** Lets a wheel's rows fade into the sheet towards its upper and lower edge. */
export function WheelShade() {
  const { $fill_base } = useTokens();
  // Ids are shared by a whole web document, so each shade needs its own.
  const id = `wheel-shade-${useId()}`;
  if (STATIC_IMG_PREFIX) {
    return (
      <Image
        source={{ uri: `${STATIC_IMG_PREFIX}/loading/bg_picker_mask.png` }}
        resizeMode="stretch"
        style={StyleSheet.absoluteFill}
      />
    );
  }
  return (
    <Svg width="100%" height="100%" preserveAspectRatio="none">
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={$fill_base} stopOpacity={0.9} />
          <Stop offset="0.42" stopColor={$fill_base} stopOpacity={0.3} />
          <Stop offset="0.43" stopColor={$fill_base} stopOpacity={0} />
          <Stop offset="0.57" stopColor={$fill_base} stopOpacity={0} />
          <Stop offset="0.58" stopColor={$fill_base} stopOpacity={0.3} />
          <Stop offset="1" stopColor={$fill_base} stopOpacity={0.9} />
        </LinearGradient>
      </Defs>
      <Rect width="100%" height="100%" fill={`url(#${id})`} />
    </Svg>
  );
}
