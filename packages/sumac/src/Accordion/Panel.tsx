/*
 * Draws a header button and, while the panel is active, the body under it. The panel does not
 * store whether it is open: a press only calls `onChange`, and the accordion answers with a new
 * `isActive`. That value mounts or removes the body at once, while the icon takes 200 ms to turn.
 */
import { isValidElement, type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, Pressable, type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { type StyleOverrides, useStyle, useTheme } from '../foundation/styles';
import { GlyphIcon } from '../GlyphIcon/GlyphIcon';
import { panelStyles } from './styles';

export interface PanelProps {
  header?: string;
  /** Set by the accordion, as is `onChange`. */
  isActive?: boolean;
  onChange?: () => void;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
  /** A text gets padding, an element is drawn unchanged. */
  children?: ReactNode;
}

/** One panel: a header that opens and closes the body under it. */
export function Panel({
  header,
  isActive = false,
  onChange,
  style,
  styles: overrides,
  children,
}: PanelProps) {
  const styles = useStyle(panelStyles, overrides);
  const { $icon_color_sub } = useTheme();
  // Kept in state so that every render uses the same animated value. 0 stands for open and 1 for
  // closed.
  const [closed] = useState(() => new Animated.Value(0));

  useEffect(() => {
    // The timing starts from wherever the value is, so a quick second press turns the icon back
    // from its current angle. Halfway, at 0.5, it stands at 270 degrees.
    Animated.timing(closed, {
      toValue: isActive ? 0 : 1,
      duration: 200,
      easing: Easing.linear,
      useNativeDriver: true,
    }).start();
  }, [isActive]);

  // The icon points up. It is turned upside down while the panel is open.
  const rotate = closed.interpolate({ inputRange: [0, 1], outputRange: ['180deg', '360deg'] });
  return (
    <View style={[style, isActive && styles.panelActiveWrapper]}>
      <View style={styles.headerWrapper}>
        <Pressable
          accessibilityRole="button"
          accessibilityState={{ expanded: isActive }}
          onPress={() => onChange?.()}
        >
          <View style={styles.headerInner}>
            <Text style={styles.titleText}>{header}</Text>
            <Animated.View style={{ transform: [{ rotate }] }}>
              <GlyphIcon icon="icon_up_outlined" size={16} color={$icon_color_sub} />
            </Animated.View>
          </View>
        </Pressable>
      </View>
      {isActive && (isValidElement(children) ? children : <PlainBody styles={styles}>{children}</PlainBody>)}
    </View>
  );
}

/**
 * React Native draws strings only inside a `Text`. Whatever is not one single element comes here,
 * including a list of several children.
 */
function PlainBody({ styles, children }: { styles: ReturnType<typeof panelStyles>; children: ReactNode }) {
  return (
    <View style={styles.panelCustomView}>
      <Text style={styles.panelCustomText}>{children}</Text>
    </View>
  );
}
