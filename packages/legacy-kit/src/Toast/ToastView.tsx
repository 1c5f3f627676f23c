/*
 * Runs the life of one toast bubble. It fades in on mount, waits for `duration`, then fades out,
 * and it never unmounts itself: `onAnimationEnd` tells the owner that the bubble can go. Both
 * callbacks hang on one timer, so a toast that is removed early calls neither of them.
 */
import { useAnnounced } from '@zv/phone';
import { type ComponentType, useEffect, useRef, useState } from 'react';
import { ActivityIndicator, Animated, StyleSheet, Text, View } from 'react-native';
import { FailMark, SuccessMark, WarningMark } from '../pictures/toastMarks';

export type ToastType = 'info' | 'warning' | 'success' | 'fail' | 'loading';

interface ToastViewProps {
  content: string;
  type: ToastType;
  /** In seconds; 0 keeps the toast until it is taken away. */
  duration: number;
  /** Covers the page, so that it takes no touches while the toast shows. */
  mask: boolean;
  /** Called when the toast's time is over, but not when it was removed before. */
  onClose: () => void;
  onAnimationEnd: () => void;
}

/**
 * In milliseconds, and added to the duration: a toast of 3 seconds calls `onClose` at 3000 and
 * `onAnimationEnd` at about 3200.
 */
const fade = 200;
const Spinner = () => <ActivityIndicator size="large" color="#FFFFFF" />;
const marks: Record<ToastType, ComponentType | undefined> = {
  info: undefined,
  warning: WarningMark,
  success: SuccessMark,
  fail: FailMark,
  loading: Spinner,
};

export function ToastView({ content, type, duration, mask, onClose, onAnimationEnd }: ToastViewProps) {
  const [opacity] = useState(() => new Animated.Value(0));
  const [over, setOver] = useState(false);
  // Keeps the callbacks of the first render, so the effect need not depend on them and new
  // closures do not restart the timer.
  const handlers = useRef({ onClose, onAnimationEnd });
  const isLoading = type === 'loading';
  // The default text of a loading toast is only announced; the bubble itself draws `content`.
  const message = content || (isLoading ? '加载中' : undefined);
  useAnnounced(message, { mayBeCut: isLoading });

  useEffect(() => {
    const show = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: fade, useNativeDriver: true });
    show(1).start();
    if (duration <= 0) return;
    const timer = setTimeout(() => {
      // Touches reach the page again as soon as the fade-out starts, not when it ends.
      setOver(true);
      // An interrupted fade reports `finished` as false and does not call the owner.
      show(0).start(({ finished }) => finished && handlers.current.onAnimationEnd());
      handlers.current.onClose();
    }, duration * 1000);
    return () => clearTimeout(timer);
  }, [opacity, duration]);

  const Mark = marks[type];
  return (
    <View style={styles.page} pointerEvents={mask && !over ? 'auto' : 'none'} testID="toast">
      <Animated.View
        style={[styles.bubble, Mark && styles.marked, { opacity }]}
        accessibilityRole="alert"
        accessibilityLabel={message}
      >
        {Mark && <Mark />}
        {content !== '' && <Text style={[styles.text, Mark && styles.underMark]}>{content}</Text>}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', padding: 40 },
  bubble: {
    backgroundColor: 'rgba(0, 0, 0, 0.78)',
    borderRadius: 8,
    paddingHorizontal: 16,
    paddingVertical: 12,
    alignItems: 'center',
  },
  marked: { minWidth: 112, paddingVertical: 20 },
  text: { color: '#FFFFFF', fontSize: 15, lineHeight: 21, textAlign: 'center' },
  underMark: { marginTop: 10 },
});
