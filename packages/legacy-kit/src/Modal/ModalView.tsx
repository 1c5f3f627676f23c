import { ground, ReaderFocus, useBackKey } from '@zv/phone';
import { type ReactNode, useRef, useState } from 'react';
import { Animated, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Portal } from '../portal/Portal';
import { useTokens } from '../theme';
import { useModalMotion } from './useModalMotion';

export interface ModalViewProps {
  visible?: boolean;
  /** How the box comes and goes; the mask always fades. */
  animationType?: 'fade' | 'slide-up' | 'none';
  /** In milliseconds. */
  animationDuration?: number;
  /** False: a layer that is visible from the start stands there at once. */
  animateAppear?: boolean;
  /** A tap on the mask calls `onClose`. The layer never hides itself: `visible` alone decides. */
  maskClosable?: boolean;
  /** Runs at the phone's back key too. */
  onClose?: () => void;
  /** With the new `visible`, once the layer has come or gone. */
  onAnimationEnd?: (visible: boolean) => void;
  /** The box that holds the children. */
  style?: StyleProp<ViewStyle>;
  /** The full-screen layer that places the box. */
  wrapStyle?: StyleProp<ViewStyle>;
  maskStyle?: StyleProp<ViewStyle>;
  /** What the mask and the box stand in: the window unless told otherwise. The rest takes no touches either. */
  layerStyle?: StyleProp<ViewStyle>;
  zIndex?: number;
  children?: ReactNode;
}

/** A box above the page on a dimming mask. */
export function ModalView({
  visible: wanted = false,
  animationType,
  animationDuration,
  animateAppear,
  maskClosable = false,
  onClose,
  onAnimationEnd,
  style,
  wrapStyle,
  maskStyle,
  layerStyle,
  zIndex,
  children,
}: ModalViewProps) {
  const tokens = useTokens();
  const box = useRef<View>(null);
  const [isBroken, setBroken] = useState(false);
  const visible = wanted && !isBroken;
  const motion = useModalMotion(visible, { animationType, animationDuration, animateAppear, onAnimationEnd });
  // The next opening is another try.
  if (!wanted && isBroken) setBroken(false);

  // The back key belongs to the layer: the page under it must not go while the layer stays.
  useBackKey(visible, () => onClose?.());

  /** The owner hears of it as of any other closing. */
  function takeAway() {
    setBroken(true);
    motion.unmount();
    onClose?.();
    onAnimationEnd?.(false);
  }

  if (!motion.isMounted) return null;
  return (
    <Portal zIndex={zIndex} onBroken={takeAway}>
      <View
        style={StyleSheet.absoluteFill}
        role="dialog"
        aria-modal={visible}
        // While it leaves, the page can be used again.
        pointerEvents={visible ? 'auto' : 'none'}
      >
        <View style={[StyleSheet.absoluteFill, layerStyle]}>
          <Animated.View style={[StyleSheet.absoluteFill, { opacity: motion.progress }]}>
            <Pressable
              testID="modal-mask"
              {...ground(maskClosable ? onClose : undefined)}
              style={[styles.mask, { backgroundColor: tokens.$fill_mask }, maskStyle]}
            />
          </Animated.View>
          <Animated.View style={[styles.wrap, wrapStyle, motion.moved]} pointerEvents="box-none">
            <View ref={box} collapsable={false} style={style} onLayout={motion.measure}>
              {children}
            </View>
          </Animated.View>
          {visible && <ReaderFocus on={box} />}
        </View>
      </View>
    </Portal>
  );
}

const styles = StyleSheet.create({ mask: { flex: 1 }, wrap: { flex: 1 } });
