import { useBackKey } from '@zv/phone';
import { type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import {
  Animated,
  Easing,
  type LayoutChangeEvent,
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { Portal } from '../portal/Portal';
import { useTokens } from '../theme';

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
  animationType = 'fade',
  animationDuration = 250,
  animateAppear = true,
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
  const window = useWindowDimensions();
  const [isBroken, setBroken] = useState(false);
  const visible = wanted && !isBroken;
  const [mounted, setMounted] = useState(visible);
  const [travel, setTravel] = useState(window.height);
  const [progress] = useState(() => new Animated.Value(0));
  const appeared = useRef(false);
  const handlers = useRef({ onClose, onAnimationEnd });
  handlers.current = { onClose, onAnimationEnd };
  if (visible && !mounted) setMounted(true);
  // The next opening is another try.
  if (!wanted && isBroken) setBroken(false);

  useLayoutEffect(() => {
    if (!mounted) return;
    const atOnce = animationType === 'none' || (!appeared.current && !animateAppear);
    appeared.current = true;
    const end = () => {
      if (!visible) setMounted(false);
      handlers.current.onAnimationEnd?.(visible);
    };
    const toValue = visible ? 1 : 0;
    if (atOnce) {
      progress.setValue(toValue);
      end();
      return;
    }
    const run = Animated.timing(progress, {
      toValue,
      duration: animationDuration,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: true,
    });
    run.start(({ finished }) => finished && end());
    return () => run.stop();
  }, [visible, mounted]);

  // The back key belongs to the layer: the page under it must not go while the layer stays.
  useBackKey(visible, () => onClose?.());

  /** The owner hears of it as of any other closing. */
  function takeAway() {
    setBroken(true);
    setMounted(false);
    onClose?.();
    onAnimationEnd?.(false);
  }

  if (!mounted) return null;
  const closable = maskClosable && onClose !== undefined;
  // The box travels just as far as it needs to leave the window, so that it moves from the first frame on.
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => setTravel(window.height - layout.y);
  const moved =
    animationType === 'slide-up'
      ? {
          transform: [{ translateY: progress.interpolate({ inputRange: [0, 1], outputRange: [travel, 0] }) }],
        }
      : { opacity: progress };
  return (
    <Portal zIndex={zIndex} onBroken={takeAway}>
      <View
        style={StyleSheet.absoluteFill}
        role="dialog"
        aria-modal={visible}
        pointerEvents={visible ? 'auto' : 'none'}
      >
        <View style={[StyleSheet.absoluteFill, layerStyle]}>
          <Animated.View style={[StyleSheet.absoluteFill, { opacity: progress }]}>
            <Pressable
              testID="modal-mask"
              accessible={closable}
              accessibilityLabel={closable ? '关闭' : undefined}
              style={[styles.mask, { backgroundColor: tokens.$fill_mask }, maskStyle]}
              onPress={() => closable && onClose()}
            />
          </Animated.View>
          <Animated.View style={[styles.wrap, wrapStyle, moved]} pointerEvents="box-none">
            <View style={style} onLayout={measure}>
              {children}
            </View>
          </Animated.View>
        </View>
      </View>
    </Portal>
  );
}

const styles = StyleSheet.create({ mask: { flex: 1 }, wrap: { flex: 1 } });
