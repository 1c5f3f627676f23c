import { useBackKey } from '@zv/phone';
import { type ReactNode, useRef, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { fadeIn, fadeOut } from '../foundation/animations';
import { useUpdate } from '../foundation/hooks';
import { usePortal } from '../foundation/portal';
import { type StyleOverrides, useStyle } from '../foundation/styles';

export interface MaskProps {
  isOpen?: boolean;
  /** The layer was touched and begins to fade. */
  onBeforeClose?: () => void;
  /** The layer has faded: the caller answers by clearing `isOpen`. */
  onClose?: () => void;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
  children?: ReactNode;
}

const maskStyles = () => ({
  wrapper: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.3)' },
});

/** Dims the whole screen below its children. A touch beside them starts its closing. */
export function Mask({ isOpen, onBeforeClose, onClose, style, styles: overrides, children }: MaskProps) {
  const styles = useStyle(maskStyles, overrides);
  const fade = useRef(new Animated.Value(0)).current;
  // Never quite 0: an iPhone gives no touches to what is drawn with less than 0.01.
  const opacity = fade.interpolate({ inputRange: [0, 1], outputRange: [0.02, 1] });
  useUpdate(() => {
    if (isOpen) fadeIn(fade).start();
  }, [isOpen]);

  const latest = useRef(isOpen);
  latest.current = isOpen;
  // Made once: it calls what the first render was given.
  const [close] = useState(() => () => {
    onBeforeClose?.();
    // A caller that doesn't wait for the end takes the layer away, and its fading with it.
    fadeOut(fade).start(({ finished }) => (finished || !latest.current) && onClose?.());
  });

  useBackKey(isOpen ?? false, close);

  return usePortal(
    isOpen ? (
      <>
        <Animated.View style={[styles.wrapper, style, { opacity }]} onTouchStart={close} />
        {children}
      </>
    ) : null,
    onClose,
  );
}
