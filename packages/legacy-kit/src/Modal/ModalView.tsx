import { ground, InFront, useBackKey } from '@zv/phone';
import { type ReactNode, useRef, useState } from 'react';
import { Animated, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Portal } from '../portal/Portal';
import { useTokens } from '../theme';
import { useModalMotion } from './useModalMotion';

export interface ModalViewProps {
  visible?: boolean;
  /** How the box appears and disappears; the mask always fades. */
  animationType?: 'fade' | 'slide-up' | 'none';
  /** In milliseconds. */
  animationDuration?: number;
  /** False: no animation when the layer is visible from the start. */
  animateAppear?: boolean;
  /** A tap on the mask calls `onClose`. The layer never hides itself: `visible` alone decides. */
  maskClosable?: boolean;
  /** Also called at the phone's back key. */
  onClose?: () => void;
  /** Gets the new `visible` after the animation. */
  onAnimationEnd?: (visible: boolean) => void;
  /** The box that holds the children. */
  style?: StyleProp<ViewStyle>;
  /** The full-screen layer that places the box. */
  wrapStyle?: StyleProp<ViewStyle>;
  maskStyle?: StyleProp<ViewStyle>;
  /** The area of the mask and the box, by default the whole window. The rest takes no touches either. */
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
  // The next time the layer opens, its children are drawn again.
  if (!wanted && isBroken) setBroken(false);

  // The back key must not close the page under an open layer.
  useBackKey(visible, () => onClose?.());

  /** Removes a broken layer. The owner gets the same callbacks as when it closes. */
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
        // The page can be used while the layer closes.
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
          {visible && <InFront on={box} />}
        </View>
      </View>
    </Portal>
  );
}

const styles = StyleSheet.create({ mask: { flex: 1 }, wrap: { flex: 1 } });
