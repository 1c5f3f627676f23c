/*
 * Draws two equal circles over each other, a full one as the track and a dashed one as the
 * progress. The dash covers the done share of the circumference and the gap covers the rest. The
 * whole drawing is rotated to move the beginning of the dash, while the children lie outside it
 * and stay upright.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { View } from '../../primitivesIndex';
import { useTheme } from '../../theme/context';
import { getTransFormedThemeValue, type Themed } from '../../theme/resolve';

interface Props {
  size?: number;
  strokeWidth?: number;
  /** 1 is a full ring. */
  percent?: number;
  /** In degrees; 0 is at the right. */
  startAngle?: number;
  defaultColor?: string;
  strokeColor?: string;
  /** Stand over the ring. */
  children?: ReactNode;
  style?: StyleProp<Themed<ViewStyle>>;
}

/** A ring that fills up clockwise. */
export function PercentRing(props: Props) {
  const { size = 100, strokeWidth = 5, percent = 0, startAngle = -90, children, style } = props;
  const { defaultColor = '$page_bg_color', strokeColor = '$primary_color' } = props;
  const { theme } = useTheme();
  const colour = (value: string) => getTransFormedThemeValue(theme, value) as string;
  // A stroke lies half on each side of its radius. With size 100 and width 5 the radius is 45 and
  // the ring reaches 47.5, inside the drawing's 50.
  const radius = size / 2 - strokeWidth;
  // Dash and gap together make one circumference, so the pattern doesn't repeat: about 283 for
  // radius 45, which a quarter splits into 71 and 212.
  const length = 2 * Math.PI * radius;
  // `percent` is NaN when a caller divides 0 by 0.
  const done = Math.min(1, Math.max(0, percent || 0));
  const ring = { cx: size / 2, cy: size / 2, r: radius, strokeWidth, fill: 'none' };
  return (
    <View style={[{ width: size, height: size, alignItems: 'center', justifyContent: 'center' }, style]}>
      <Svg
        width={size}
        height={size}
        viewBox={`0 0 ${size} ${size}`}
        style={{ transform: [{ rotate: `${startAngle}deg` }] }}
      >
        <Circle {...ring} stroke={colour(defaultColor)} />
        <Circle
          {...ring}
          stroke={colour(strokeColor)}
          strokeDasharray={[length * done, length * (1 - done)]}
        />
      </Svg>
      {children ? <View style={{ position: 'absolute' }}>{children}</View> : null}
    </View>
  );
}
