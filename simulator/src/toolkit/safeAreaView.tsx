/*
 * Pads a view by the part of the system's insets that it overlaps on the screen. The first render
 * assumes the full insets; once the element exists, its measured position replaces them.
 */
import { useCallback, useState } from 'react';
import type { ViewProps } from 'react-native';
import { Platform } from './platform';
import { hasNotch, statusBarHeight } from './statusBar';
import { View } from './view';

const insets =
  Platform.OS === 'ios' ? { top: statusBarHeight, bottom: hasNotch ? 34 : 0 } : { top: 0, bottom: 0 };

/** Keeps its children clear of the notch and the home indicator, as far as it reaches under them. */
export function SafeAreaView({ style, onLayout, ...props }: ViewProps) {
  const [padding, setPadding] = useState({ paddingTop: insets.top, paddingBottom: insets.bottom });
  const measure = useCallback((node: unknown) => {
    if (!(node instanceof HTMLElement)) return;
    const { top, bottom } = node.getBoundingClientRect();
    // With a top inset of 50, a view that starts at 20 gets 30, and one that starts at 60 gets 0.
    const paddingTop = Math.max(0, insets.top - top);
    const paddingBottom = Math.max(0, bottom - (innerHeight - insets.bottom));
    // Returning the old object when nothing changed spares a render.
    setPadding(old =>
      old.paddingTop === paddingTop && old.paddingBottom === paddingBottom
        ? old
        : { paddingTop, paddingBottom },
    );
  }, []);
  return <View {...props} ref={measure} onLayout={onLayout} style={[style, padding]} />;
}
