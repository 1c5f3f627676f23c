import { portal } from '@zv/legacy-kit';
import { StyleSheet, Text, View } from 'react-native';

interface Options {
  position?: 'top' | 'center' | 'bottom';
  /** In milliseconds. */
  duration?: number;
}

const places = { top: 'flex-start', center: 'center', bottom: 'flex-end' } as const;

/** A line of text above the page that takes no touches and goes by itself. */
export function shortToast(message: string, { position = 'top', duration = 2000 }: Options = {}): void {
  if (!message) return;
  const key = portal.add(
    <View style={[styles.page, { justifyContent: places[position] }]} pointerEvents="none">
      <View style={styles.bubble} accessibilityRole="alert">
        <Text style={styles.text}>{message}</Text>
      </View>
    </View>,
    'short toast',
  );
  setTimeout(() => portal.remove(key), duration);
}

const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, alignItems: 'center', paddingVertical: 96, paddingHorizontal: 32 },
  bubble: {
    // Opaque: a second message may come to lie over the first.
    backgroundColor: '#333333',
    borderRadius: 6,
    paddingHorizontal: 16,
    paddingVertical: 10,
  },
  text: { color: '#FFFFFF', fontSize: 14, lineHeight: 20, textAlign: 'center' },
});
