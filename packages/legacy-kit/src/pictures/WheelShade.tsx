import { useId } from 'react';
import { Image, StyleSheet } from 'react-native';
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';
import { STATIC_IMG_PREFIX } from '../theme/theme';

/** Lets a wheel's rows fade out towards its upper and lower edge. */
export function WheelShade() {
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
          <Stop offset="0" stopColor="#FFFFFF" stopOpacity={0.9} />
          <Stop offset="0.42" stopColor="#FFFFFF" stopOpacity={0.3} />
          <Stop offset="0.43" stopColor="#FFFFFF" stopOpacity={0} />
          <Stop offset="0.57" stopColor="#FFFFFF" stopOpacity={0} />
          <Stop offset="0.58" stopColor="#FFFFFF" stopOpacity={0.3} />
          <Stop offset="1" stopColor="#FFFFFF" stopOpacity={0.9} />
        </LinearGradient>
      </Defs>
      <Rect width="100%" height="100%" fill={`url(#${id})`} />
    </Svg>
  );
}
