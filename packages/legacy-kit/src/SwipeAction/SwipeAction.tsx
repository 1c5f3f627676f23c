import { type ReactNode, useMemo, useRef, useState } from 'react';
import {
  Animated,
  PanResponder,
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  View,
  type ViewStyle,
} from 'react-native';
import { useTokens } from '../theme';

interface Action {
  text: string;
  onPress?: () => void;
  /** The button's style; it is red by default. */
  style?: StyleProp<ViewStyle>;
}

interface SwipeActionProps {
  /** The buttons that a swipe to the left uncovers. */
  right: Action[];
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const buttonWidth = 72;

/** A row that swipes open to show its actions. */
export function SwipeAction({ right, style, children }: SwipeActionProps) {
  const tokens = useTokens();
  const width = right.length * buttonWidth;
  const [offset] = useState(() => new Animated.Value(0));
  const rest = useRef(0);
  const settle = (toValue: number) => {
    rest.current = toValue;
    Animated.spring(offset, { toValue, bounciness: 0, useNativeDriver: true }).start();
  };
  const pan = useMemo(() => {
    const moved = (dx: number) => Math.min(0, Math.max(-width, rest.current + dx));
    return PanResponder.create({
      // Only a clearly sideways move belongs to the row; the list keeps the others.
      onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dx) > 8 && Math.abs(dx) > 2 * Math.abs(dy),
      // On iOS the list around the row would otherwise take the touch, and the row would close.
      onPanResponderTerminationRequest: () => false,
      onPanResponderMove: (_, { dx }) => offset.setValue(moved(dx)),
      onPanResponderRelease: (_, { dx, vx }) => settle(moved(dx) + vx * 80 < -width / 2 ? -width : 0),
      onPanResponderTerminate: () => settle(rest.current),
    });
  }, [width]);
  return (
    <View style={[styles.row, style]}>
      <View style={styles.actions}>
        {right.map(({ text, onPress, style: buttonStyle }, index) => (
          <Pressable
            key={index}
            accessibilityRole="button"
            style={[styles.button, { backgroundColor: tokens.$global_important }, buttonStyle]}
            onPress={() => {
              settle(0);
              onPress?.();
            }}
          >
            <Text style={{ color: tokens.$color_reverse, fontSize: tokens.$font_size_base }}>{text}</Text>
          </Pressable>
        ))}
      </View>
      <Animated.View
        style={{ backgroundColor: tokens.$fill_base, transform: [{ translateX: offset }] }}
        {...pan.panHandlers}
      >
        {children}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { overflow: 'hidden' },
  actions: { position: 'absolute', top: 0, right: 0, bottom: 0, flexDirection: 'row' },
  button: { width: buttonWidth, alignItems: 'center', justifyContent: 'center' },
});
