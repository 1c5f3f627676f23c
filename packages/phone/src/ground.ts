import type { PressableProps } from 'react-native';

/** Of the dimmed ground around what has opened: readers stop at it only where it closes that. */
export const ground = (close?: () => void): PressableProps => ({
  onPress: () => close?.(),
  ...(close
    ? {
        accessibilityRole: 'button',
        accessibilityLabel: '关闭',
        // An iPhone's reader would touch its middle, where what has opened stands.
        onAccessibilityTap: close,
      }
    : { accessible: false, focusable: false }),
});
