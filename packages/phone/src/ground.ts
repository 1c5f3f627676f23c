import type { PressableProps } from 'react-native';

/** Props for a dialog's dimmed background. Screen readers skip it unless a tap on it closes the dialog. */
export const ground = (close?: () => void): PressableProps => ({
  onPress: () => close?.(),
  ...(close
    ? {
        accessibilityRole: 'button',
        accessibilityLabel: '关闭',
        // An iPhone's screen reader would tap the middle of the background, where the dialog lies.
        onAccessibilityTap: close,
      }
    : { accessible: false, focusable: false }),
});
