import { Pressable, View, type ViewProps } from 'react-native';

interface PressAreaProps extends ViewProps {
  onPress?: () => void;
  /** A finger that stays longer, in milliseconds, presses nothing. */
  longestPress?: number;
}

const nothing = () => {};

/**
 * A part that can be pressed and doesn't look it. With nothing to do it is a plain view: no button for
 * assistive technology and the keyboard, and what lies around it gets the touches.
 */
export function PressArea({ onPress, longestPress, ...props }: PressAreaProps) {
  if (!onPress) return <View {...props} />;
  const limit = longestPress ? { delayLongPress: longestPress, onLongPress: nothing } : undefined;
  return <Pressable accessibilityRole="button" {...limit} {...props} onPress={() => onPress()} />;
}
