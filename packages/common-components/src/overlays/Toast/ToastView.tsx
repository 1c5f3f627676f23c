import { useAnnounced } from '@zv/phone';
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { CStyleSheet, View } from '../../primitivesIndex';
import { Label } from '../ZVModal/Label';

interface Props {
  content?: ReactNode;
  /** In milliseconds, with the fade at its end. */
  duration?: number;
  /** Once it has faded out. */
  onClose?: () => void;
}

/** A short text in the middle of the screen. It takes no touches and disappears by itself. */
export function ToastView({ content, duration = 1800, onClose }: Props) {
  const [opacity] = useState(() => new Animated.Value(1));
  useAnnounced(typeof content === 'string' ? content : undefined);
  useEffect(() => {
    const fade = Animated.timing(opacity, {
      toValue: 0,
      delay: (duration * 5) / 6,
      duration: duration / 6,
      useNativeDriver: true,
    });
    fade.start(({ finished }) => finished && onClose?.());
    return () => fade.stop();
  }, []);
  return (
    <View style={styles.page} pointerEvents="none">
      <Animated.View style={{ opacity }} accessibilityRole="alert">
        <View style={styles.box}>
          <Label style={styles.text}>{content}</Label>
        </View>
      </Animated.View>
    </View>
  );
}

const styles = CStyleSheet.create({
  page: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  box: {
    backgroundColor: '$mask_color',
    paddingVertical: 8,
    paddingHorizontal: 20,
    borderRadius: 2,
    marginHorizontal: 32,
  },
  text: { color: '$text_color_revert', fontSize: '$font_size_sm', textAlign: 'center' },
});
