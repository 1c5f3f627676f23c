import { deviceConstants, iPhoneStatusBarHeight } from '@zv/app-theme';
import { portal } from '@zv/legacy-kit';
import { useAnnounced } from '@zv/phone';
import { useEffect, useState } from 'react';
import { Animated, StatusBar, StyleSheet, Text, View } from 'react-native';

interface Options {
  position?: 'top' | 'center' | 'bottom';
  /** In milliseconds. */
  duration?: number;
}

const mode = 'short toast';

/** Removes the message that is shown now. */
export const hideShortToast = () => portal.removeByMode(mode);

const places = { top: 'flex-start', center: 'center', bottom: 'flex-end' } as const;
/** In milliseconds. It is slow enough to read even a message that fades at once. */
const fadeOut = 400;

/**
 * Shows a line of text over the page. It takes no touches and disappears by itself, or when the next one
 * appears. The returned function removes it earlier.
 */
export function shortToast(message: string, { position = 'top', duration = 2000 }: Options = {}) {
  if (!message) return () => {};
  hideShortToast();
  const key: string = portal.add(
    <View style={[styles.page, { justifyContent: places[position] }]} pointerEvents="none">
      <Bubble message={message} duration={duration} onGone={() => portal.remove(key)} />
    </View>,
    mode,
  );
  return () => portal.remove(key);
}

interface BubbleProps {
  message: string;
  duration: number;
  onGone: () => void;
}

function Bubble({ message, duration, onGone }: BubbleProps) {
  const [opacity] = useState(() => new Animated.Value(1));
  useAnnounced(message);
  useEffect(() => {
    const fade = Animated.timing(opacity, {
      toValue: 0,
      delay: duration,
      duration: fadeOut,
      useNativeDriver: true,
    });
    fade.start(({ finished }) => finished && onGone());
    return () => fade.stop();
  }, []);
  return (
    <Animated.View style={[styles.bubble, { opacity }]} accessibilityRole="alert">
      <Text style={styles.text}>{message}</Text>
    </Animated.View>
  );
}

const statusBar = deviceConstants.isIOS ? iPhoneStatusBarHeight : (StatusBar.currentHeight ?? 0);

const styles = StyleSheet.create({
  // At the top it covers only the page's title, not the tabs below.
  page: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    paddingTop: statusBar + 2,
    paddingBottom: 96,
    paddingHorizontal: 16,
  },
  bubble: {
    backgroundColor: '#333333',
    borderRadius: 6,
    paddingHorizontal: 16,
    paddingVertical: 10,
  },
  text: { color: '#FFFFFF', fontSize: 14, lineHeight: 20, textAlign: 'center' },
});
