import { type ReactNode, useEffect, useReducer, useRef, useState } from 'react';
import {
  Animated,
  type StyleProp,
  StyleSheet,
  TouchableWithoutFeedback,
  type ViewProps,
  type ViewStyle,
} from 'react-native';

export interface OverlayProps {
  visible?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  pointerEvents?: ViewProps['pointerEvents'];
  /** False shows and hides at once. */
  useAnimation?: boolean;
  /** Of each fade, in milliseconds; read once. */
  duration?: number;
  onShow?: () => void;
  onHide?: () => void;
}

interface LayerProps extends OverlayProps {
  hiddenOpacity: number;
  nativeDriver: boolean;
}

interface State {
  shown: boolean;
  /** How often the layer has been hidden: `onHide` follows once the screen shows it. */
  hides: number;
}

const reduce = (state: State, next: 'show' | 'hide'): State =>
  next === 'show' ? { ...state, shown: true } : { shown: false, hides: state.hides + 1 };

function FadingLayer({
  visible = false,
  onPress,
  style,
  children,
  pointerEvents = 'auto',
  useAnimation = true,
  duration = 200,
  onShow,
  onHide,
  hiddenOpacity,
  nativeDriver,
}: LayerProps) {
  const [{ shown, hides }, change] = useReducer(reduce, { shown: visible, hides: 0 });
  const [opacity] = useState(() => new Animated.Value(visible ? 1 : hiddenOpacity));
  const [length] = useState(duration);
  const fade = useRef<Animated.CompositeAnimation>(undefined);
  const wasVisible = useRef(visible);
  const events = useRef({ onShow, onHide });
  events.current = { onShow, onHide };

  const run = (toValue: number, end: () => void) => {
    // A fade that is stopped ends too: its own end step comes before the next fade.
    fade.current?.stop();
    const next = Animated.timing(opacity, { toValue, duration: length, useNativeDriver: nativeDriver });
    fade.current = next;
    next.start(() => {
      if (fade.current === next) fade.current = undefined;
      end();
    });
  };

  useEffect(() => {
    if (visible === wasVisible.current) return;
    wasVisible.current = visible;
    if (visible) {
      const showed = () => events.current.onShow?.();
      if (useAnimation) run(1, showed);
      change('show');
      if (!useAnimation) showed();
    } else if (useAnimation) run(0, () => change('hide'));
    else change('hide');
  }, [visible]);

  useEffect(() => {
    if (hides > 0) events.current.onHide?.();
  }, [hides]);

  if (!shown) return null;
  // Around others it would be all that an iPhone's reader finds.
  const closes = onPress !== undefined && !children;
  return (
    <TouchableWithoutFeedback
      accessible={closes}
      accessibilityRole={closes ? 'button' : undefined}
      accessibilityLabel={closes ? '关闭' : undefined}
      onPress={onPress}
    >
      <Animated.View
        // The touch of an iPhone's reader would meet what stands over its middle.
        onAccessibilityTap={closes ? onPress : undefined}
        style={[styles.layer, useAnimation && { opacity }, style]}
        pointerEvents={pointerEvents}
      >
        {children}
      </Animated.View>
    </TouchableWithoutFeedback>
  );
}

/** A dimming layer over the whole screen that fades in and out. */
export const Overlay = (props: OverlayProps) => <FadingLayer {...props} hiddenOpacity={0} nativeDriver />;

/** The same without reports, and with a short first fade for content that must be there at once. */
export const PlainOverlay = (props: Omit<OverlayProps, 'onShow' | 'onHide'>) => (
  <FadingLayer {...props} hiddenOpacity={0.8} nativeDriver={false} />
);

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
});
