/*
 * Draws the chosen option beside an arrow that points up while the list is open and down
 * otherwise. The button keeps no state: `onPress` reports the tap, and the parent answers with a
 * new `isOpen`.
 */
import { Pressable, type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { Arrow } from './Arrow';
import { color } from './theme/color';

interface Props {
  /** The chosen option. */
  title?: string;
  isOpen: boolean;
  /** The title's colour while the list is open. */
  openColour?: string;
  onPress: () => void;
  /**
   * Comes last in the style array, so an `opacity` given here would also replace the fade while
   * pressed.
   */
  style?: StyleProp<ViewStyle>;
}

/** Opens and closes a list that drops down below it. */
export function DropDownButton({ title, isOpen, openColour, onPress, style }: Props) {
  // A long title first shrinks to as little as 80% of its size and is then cut off on its single
  // line. Without `openColour` it keeps its usual colour while open.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityState={{ expanded: isOpen }}
      style={({ pressed }) => [styles.button, pressed && styles.pressed, style]}
      onPress={onPress}
    >
      <Text
        style={[styles.title, isOpen && openColour ? { color: openColour } : null]}
        numberOfLines={1}
        adjustsFontSizeToFit
        minimumFontScale={0.8}
      >
        {title}
      </Text>
      <Arrow size={7} color="#666666" direction={isOpen ? 'top' : 'bottom'} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 8,
  },
  pressed: { opacity: 0.6 },
  title: { flexShrink: 1, fontSize: 15, color: color.fontColor },
});
