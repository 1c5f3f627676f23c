import { type ReactNode, type RefObject, useEffect, useRef, useState } from 'react';
import {
  Animated,
  type StyleProp,
  StyleSheet,
  TouchableWithoutFeedback,
  View,
  type ViewStyle,
} from 'react-native';
import { useWindowDimensions } from '../foundation/hooks';
import { measureWithin } from '../foundation/measureWithin';
import type { DropMenuStyles } from './styles';

interface DropPanelProps {
  trigger: RefObject<View | null>;
  direction: 'down' | 'up';
  /** Counts the openings, so that each one measures the trigger again. */
  opening: number;
  fade: Animated.Value;
  slide: Animated.Value;
  /** Called when the panel has been placed and can slide out. */
  onPlaced: () => void;
  onPressMask?: () => void;
  maskStyle?: StyleProp<ViewStyle>;
  styles: DropMenuStyles;
  children: ReactNode;
}

/** The panel's largest share of the space beside the trigger. A tap on the rest closes the menu. */
const share = 0.85;

/** The overlay of an open menu: a mask that starts at the trigger's edge, and the panel on it. */
export function DropPanel(props: DropPanelProps) {
  const { trigger, direction, opening, fade, slide, onPlaced, onPressMask, styles } = props;
  const window = useWindowDimensions();
  const layer = useRef<View>(null);
  const down = direction === 'down';
  const [place, setPlace] = useState<{ mask: ViewStyle; panel: ViewStyle }>();

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    let gone = false;
    measureWithin(layer.current, trigger.current).then(
      ([{ h: height }, { y, h } = { y: 0, h: 0 }]) => {
        if (gone) return;
        setPlace(
          down
            ? {
                mask: { top: y + h, bottom: 0, height: 'auto' },
                panel: { top: y + h, maxHeight: share * (height - y - h) },
              }
            : { mask: { top: 0, height: y }, panel: { bottom: height - y, maxHeight: share * y } },
        );
        timer = setTimeout(onPlaced, 0);
      },
      () => {},
    );
    return () => {
      gone = true;
      clearTimeout(timer);
    };
  }, [opening]);

  const hidden = down ? -window.height : window.height;
  const translateY = slide.interpolate({ inputRange: [0, 1], outputRange: [hidden, 0] });
  return (
    <View ref={layer} collapsable={false} style={StyleSheet.absoluteFill} pointerEvents="box-none">
      <TouchableWithoutFeedback
        accessible={false}
        focusable={false}
        disabled={!onPressMask}
        onPress={onPressMask}
      >
        <Animated.View
          testID="drop-menu-mask"
          style={[styles.mask, props.maskStyle, { opacity: fade }, place?.mask]}
        />
      </TouchableWithoutFeedback>
      <View style={[styles.itemWrapper, place?.panel]}>
        <Animated.View style={[styles.itemAnimatedStyle, { transform: [{ translateY }] }]}>
          {props.children}
        </Animated.View>
      </View>
    </View>
  );
}
