import { type ComponentProps, useId } from 'react';
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';
import { CStyleSheet, View } from '../../primitivesIndex';
import { useTheme } from '../../theme/context';
import { getTransFormedThemeValue } from '../../theme/resolve';

interface Props extends ComponentProps<typeof View> {
  startColor?: string;
  stopColor?: string;
  /** Where the colours begin and end, from the top left corner. */
  x1?: string;
  y1?: string;
  x2?: string;
  y2?: string;
  startOpacity?: number;
  stopOpacity?: number;
}

/** A view on two colours that run into each other, from top to bottom unless told otherwise. */
export function LinearGradientView(props: Props) {
  const { startColor = '$primary_color', stopColor = '$primary_color', children, ...others } = props;
  const { x1 = '0%', y1 = '0%', x2 = '0%', y2 = '100%', startOpacity = 1, stopOpacity = 1, ...rest } = others;
  const { theme } = useTheme();
  const colour = (value: string) => getTransFormedThemeValue(theme, value) as string;
  // In a browser, the ids of all SVGs on a page share one namespace.
  const id = useId();
  return (
    <View {...rest}>
      {/* A width of 100% would leave out the padding. */}
      <View style={CStyleSheet.absoluteFill} pointerEvents="none">
        <Svg width="100%" height="100%">
          <Defs>
            <LinearGradient id={id} {...{ x1, y1, x2, y2 }}>
              <Stop offset="0%" stopColor={colour(startColor)} stopOpacity={startOpacity} />
              <Stop offset="100%" stopColor={colour(stopColor)} stopOpacity={stopOpacity} />
            </LinearGradient>
          </Defs>
          <Rect width="100%" height="100%" fill={`url(#${id})`} />
        </Svg>
      </View>
      {children}
    </View>
  );
}
