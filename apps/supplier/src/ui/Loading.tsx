/*
 * Shows a spinner with a text that fades in when mounted: invisible for 200 ms, fully visible
 * after 350 ms.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator, Animated, StyleSheet, Text } from 'react-native';
import { color } from './theme/color';

/** The delay keeps the spinner from flashing up before a quick answer. */
const settling = { delay: 200, duration: 150 };

export function Loading() {
  // The initializer runs once, so later renders keep the same animated value and don't restart the
  // fade.
  const [opacity] = useState(() => new Animated.Value(0));
  // Stops the animation if the answer arrives and unmounts this before the fade ends.
  useEffect(() => {
    const appearance = Animated.timing(opacity, { toValue: 1, ...settling, useNativeDriver: true });
    appearance.start();
    return () => appearance.stop();
  }, []);
  return (
    <Animated.View style={[styles.row, { opacity }]} accessibilityRole="progressbar">
      <ActivityIndicator color={color.theme} />
      <Text style={styles.text}>加载中…</Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, minHeight: 44 },
  text: { fontSize: 14, color: '#666666' },
});
