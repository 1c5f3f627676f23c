import { useBackKey } from '@zv/phone';
import { type ReactNode, useRef, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { fadeIn, fadeOut } from '../foundation/animations';
import { useUpdate } from '../foundation/hooks';
import { usePortal } from '../foundation/portal';
import { type StyleOverrides, useStyle } from '../foundation/styles';

export interface MaskProps {
  isOpen?: boolean;
  /** Called when a touch starts to close the mask. */
  onBeforeClose?: () => void;
  /** Called when the mask has faded. The caller then has to clear `isOpen`. */
  onClose?: () => void;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
  children?: ReactNode;
}

const maskStyles = () => ({
  wrapper: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.3)' },
});

/** Dims the whole screen below its children. A touch beside them closes it. */
export function Mask({ isOpen, onBeforeClose, onClose, style, styles: overrides, children }: MaskProps) {
  const styles = useStyle(maskStyles, overrides);
  const fade = useRef(new Animated.Value(0)).current;
  // Never quite 0: an iPhone sends no touches to a view with an opacity below 0.01.
  const opacity = fade.interpolate({ inputRange: [0, 1], outputRange: [0.02, 1] });
  useUpdate(() => {
    if (isOpen) fadeIn(fade).start();
  }, [isOpen]);

  const latest = useRef(isOpen);
  latest.current = isOpen;
  // Created once, so it always calls the callbacks of the first render.
  const [close] = useState(() => () => {
    onBeforeClose?.();
    // The fading doesn't finish when the caller clears `isOpen` early, but `onClose` must still be called.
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
