import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';

export interface GradientStop {
  color: string;
  opacity?: number;
}

interface GradientProps {
  stops: readonly GradientStop[];
  direction?: 'row' | 'column';
}

/** Fills its parent with colours that run evenly from left to right, or from top to bottom. */
export function Gradient({ stops, direction = 'row' }: GradientProps) {
  // In a browser SVG ids must be unique in the whole page.
  const id = useId();
  const end = direction === 'row' ? { x2: '100%', y2: '0%' } : { x2: '0%', y2: '100%' };
  return (
    // A width of 100% would leave out the parent's padding.
    <View style={StyleSheet.absoluteFill} pointerEvents="none">
      <Svg width="100%" height="100%">
        <Defs>
          <LinearGradient id={id} x1="0%" y1="0%" {...end}>
            {stops.map(({ color, opacity = 1 }, at) => (
              <Stop
                key={at}
                offset={stops.length > 1 ? at / (stops.length - 1) : 0}
                stopColor={color}
                stopOpacity={opacity}
              />
            ))}
          </LinearGradient>
        </Defs>
        <Rect width="100%" height="100%" fill={`url(#${id})`} />
      </Svg>
    </View>
  );
}
