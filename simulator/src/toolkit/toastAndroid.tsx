/*
 * Shows one message at a time in a layer: a new one first closes its predecessor through the
 * shared `hide`, which a timer also calls after `duration` milliseconds.
 */
import type { ToastAndroid as NativeToast } from 'react-native';
import { StyleSheet, Text, View } from 'react-native-web';
import { showLayer } from './layer';

const SHORT = 2000;
const LONG = 3500;
const TOP = 0;
const BOTTOM = 1;
const CENTER = 2;
/**
 * A gravity outside 0 to 2, such as 5, finds no entry, so `showAt` falls back to the bottom.
 */
const places = { [TOP]: 'flex-start', [BOTTOM]: 'flex-end', [CENTER]: 'center' } as const;

let hide: (() => void) | undefined;

function showAt(message: string, duration: number, gravity: number) {
  hide?.();
  const close = showLayer(
    <View style={[styles.place, { justifyContent: places[gravity as 0 | 1 | 2] ?? 'flex-end' }]}>
      <Text accessibilityRole="alert" style={styles.toast}>
        {message}
      </Text>
    </View>,
    990,
  );
  const timer = setTimeout(() => hide?.(), duration);
  hide = () => {
    // Otherwise the timer of a replaced toast would call the shared `hide` and close the newer one
    // early.
    clearTimeout(timer);
    hide = undefined;
    close();
  };
}

export const ToastAndroid = {
  SHORT,
  LONG,
  TOP,
  BOTTOM,
  CENTER,
  show: (message: string, duration: number) => showAt(message, duration, BOTTOM),
  showWithGravity: showAt,
  showWithGravityAndOffset: showAt,
} as typeof NativeToast;

const styles = StyleSheet.create({
  place: { flex: 1, alignItems: 'center', paddingVertical: 72, paddingHorizontal: 32 },
  toast: {
    backgroundColor: '#3B3B3B',
    color: '#FFFFFF',
    borderRadius: 20,
    overflow: 'hidden',
    paddingHorizontal: 20,
    paddingVertical: 10,
  },
});
