/*
 * Draws a switch whose knob and track colour follow one animated position between 0 and 1. A press
 * is handed to `onPress`, merely reported, or turned into a slide that reports at its end,
 * depending on the props and the release. Changes of `status` go through the same slide but report
 * nothing. A ref keeps the state being slid to, so presses and prop changes in mid-slide compare
 * with the destination.
 */
import { useRef, useState } from 'react';
import { Animated, Easing, Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { useUpdate } from '../foundation/hooks';
import { useRelease } from '../foundation/release';
import { type PartStyles, type StyleOverrides, useStyleNew, useThemeNew } from '../foundation/styles';
import type { Tokens } from '../foundation/tokens';

export interface SwitchProps {
  /**
   * The starting state, and afterwards the state to move to when this prop changes. In the newer
   * release a press can move the switch away from it.
   */
  status?: boolean;
  /** The knob's diameter, which also decides the size of the track. */
  size?: number;
  /**
   * Blocks presses and draws a pale mask over the switch; a change of `status` still moves the
   * knob.
   */
  disabled?: boolean;
  /** The newer release passes the new state, the older one passes nothing. */
  onChange?: (status?: boolean) => void;
  /** Handles the press instead of the switch, which then only moves when `status` changes. */
  onPress?: () => void;
  testID?: string;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
}

const switchStyles = (tokens: Tokens) =>
  ({
    switchWrapper: {
      position: 'relative',
      flexDirection: 'row',
      alignItems: 'center',
      padding: tokens.switch_padding,
      borderWidth: 1,
    },
    switchBtn: { backgroundColor: tokens.text_color_revert, opacity: 1 },
    maskStyle: {
      position: 'absolute',
      top: -1,
      left: -1,
      backgroundColor: 'rgba(255, 255, 255, 0.5)',
    },
  }) satisfies PartStyles;

/**
 * Made once at module level, since a new component type on each render would remount the track.
 * The wrapper is what lets the pressable take an animated colour.
 */
const Track = Animated.createAnimatedComponent(Pressable);

/** The knob's place, from 0 (off) to 1 (on), which follows `status` whenever that changes. */
function useKnob(status: boolean) {
  const position = useRef(new Animated.Value(status ? 1 : 0)).current;
  const [isOn, setOn] = useState(status);
  /** The state that the running slide leads to. */
  const heading = useRef(status);

  // `onEnd` also runs when a newer slide interrupts this one, because starting an animation on the
  // same value stops the one before. `isOn` changes at the start, so accessibility reports the
  // destination at once.
  const slideTo = (next: boolean, onEnd?: () => void) => {
    heading.current = next;
    setOn(next);
    Animated.timing(position, {
      toValue: next ? 1 : 0,
      duration: 225,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: false, // It can't animate colours.
    }).start(onEnd);
  };
  useUpdate(() => {
    // A parent that stores the reported state passes back what the knob already shows, and this
    // check then avoids a second slide.
    if (status !== heading.current) slideTo(status);
  }, [status]);
  return { position, isOn, heading, slideTo };
}

export function Switch({
  status = false,
  size = 28,
  disabled = false,
  onChange,
  onPress,
  testID,
  style,
  styles: overrides,
}: SwitchProps) {
  const { switchOwnsState } = useRelease().rules;
  const tokens = useThemeNew();
  const styles = useStyleNew(switchStyles, overrides);
  const { position, isOn, heading, slideTo } = useKnob(status);

  const press = () => {
    if (onPress) return onPress();
    if (!switchOwnsState) return onChange?.();
    // Reads the ref rather than `isOn`, so two quick presses give true and then false even without
    // a render in between.
    const next = !heading.current;
    slideTo(next, () => onChange?.(next));
  };

  const height = size + 4;
  // Keeps the track's proportions: size 28 gives height 32 and exactly `switch_width`, while size
  // 12 gives height 16 and half of it.
  const width = (tokens.switch_width / 32) * height;
  const color = position.interpolate({
    inputRange: [0, 1],
    outputRange: [tokens.page_bg_color, tokens.primary_color],
  });
  // At size 28 the knob travels the track's width less 33.
  const translateX = position.interpolate({ inputRange: [0, 1], outputRange: [0, width - size - 5] });
  return (
    <Track
      testID={testID}
      accessibilityRole="switch"
      accessibilityState={{ checked: isOn, disabled }}
      disabled={disabled}
      onPress={press}
      style={[
        styles.switchWrapper,
        { width, height, borderRadius: width, backgroundColor: color, borderColor: color },
        style,
      ]}
    >
      <Animated.View
        style={[
          styles.switchBtn,
          {
            width: size,
            height: size,
            borderRadius: size,
            boxShadow: '0px 2px 2px rgba(0, 0, 0, 0.1)',
            transform: [{ translateX }],
          },
        ]}
      />
      {disabled && (
        <Animated.View
          pointerEvents="none"
          style={[styles.maskStyle, { width: width + 1, height: height + 1, borderRadius: width + 1 }]}
        />
      )}
    </Track>
  );
}
