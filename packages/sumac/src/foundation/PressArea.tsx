import { Pressable, View, type ViewProps } from 'react-native';

interface PressAreaProps extends ViewProps {
  onPress?: () => void;
  /** A touch that is longer than this, in milliseconds, is no press. */
  longestPress?: number;
}

const nothing = () => {};

/**
 * A pressable part without a pressed look. Without `onPress` it is a plain view, so that screen readers find
 * no button and the parent gets the touches.
 */
export function PressArea({ onPress, longestPress, ...props }: PressAreaProps) {
  if (!onPress) return <View {...props} />;
  const limit = longestPress ? { delayLongPress: longestPress, onLongPress: nothing } : undefined;
  return <Pressable accessibilityRole="button" {...limit} {...props} onPress={() => onPress()} />;
}
