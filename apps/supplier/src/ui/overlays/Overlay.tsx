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
  /** False shows and hides it without a fade. */
  useAnimation?: boolean;
  /** The length of each fade in milliseconds, read only on the first render. */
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
  /** How often the layer has been hidden. `onHide` is called after the render that hides it. */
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
    // Stopping a fade also calls its end callback, which must run before the next fade starts.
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
  // An iPhone's screen reader finds nothing inside a button, so only an empty layer is one.
  const closes = onPress !== undefined && !children;
  return (
    <TouchableWithoutFeedback
      accessible={closes}
      accessibilityRole={closes ? 'button' : undefined}
      accessibilityLabel={closes ? '关闭' : undefined}
      onPress={onPress}
    >
      <Animated.View
        // An iPhone's screen reader taps the middle of the layer, where something else may cover it.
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

/** An overlay without callbacks. It starts almost opaque, for content that must be visible at once. */
export const PlainOverlay = (props: Omit<OverlayProps, 'onShow' | 'onHide'>) => (
  <FadingLayer {...props} hiddenOpacity={0.8} nativeDriver={false} />
);

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
});
