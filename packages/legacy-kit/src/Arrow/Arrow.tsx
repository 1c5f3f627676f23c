import { Pressable, type PressableProps, type StyleProp, View, type ViewStyle } from 'react-native';
import { type StyleFactory, type StyleOverrides, useThemedStyles } from '../theme';

interface ArrowProps extends Omit<PressableProps, 'style' | 'onPress' | 'children'> {
  /** Side of the square the chevron is drawn from. */
  size: number;
  color?: string;
  direction?: 'right' | 'top' | 'bottom' | 'left';
  /** Line width. */
  weight?: number;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
  onPress?: () => void;
}

const arrowStyles = (tokens => ({
  arrow: { borderTopColor: tokens.$global_base, borderRightColor: tokens.$global_base },
})) satisfies StyleFactory<string>;

/** The square's drawn corner points up and to the right before it is turned. */
const turns = { right: '45deg', top: '-45deg', bottom: '135deg', left: '-135deg' };

/** A chevron made of two borders of a turned square. */
export function Arrow({
  size,
  color,
  direction = 'right',
  weight = 1,
  style,
  styles,
  onPress,
  ...touch
}: ArrowProps) {
  const { arrow } = useThemedStyles(arrowStyles, styles);
  const turn = turns[direction];
  const square = (
    <View
      style={[
        { width: size, height: size, borderWidth: weight },
        arrow,
        color !== undefined && { borderTopColor: color, borderRightColor: color },
        { borderBottomColor: 'transparent', borderLeftColor: 'transparent' },
        turn && { transform: [{ rotate: turn }] },
        direction === 'bottom' && { marginTop: -size / 2 },
        style,
      ]}
    />
  );
  if (!onPress) return square;
  return (
    <Pressable accessibilityRole="button" {...touch} onPress={() => onPress()}>
      {square}
    </Pressable>
  );
}
