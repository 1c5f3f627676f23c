/*
 * Draws a text button in a thin frame and dims it to 60% opacity while it is pressed.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { color } from '../../ui/theme/color';

/** An outlined button whose touch area is larger than it looks. */
export const SmallButton = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Pressable
    accessibilityRole="button"
    style={({ pressed }) => [styles.touch, pressed && styles.pressed]}
    onPress={onPress}
  >
    <View style={styles.frame}>
      <Text style={styles.text}>{title}</Text>
    </View>
  </Pressable>
);

/**
 * 44 of height less 2 × 10 of margin takes up 24 in the layout. The frame of 28 is centred in the
 * 44, so 8 above and 8 below it still answer a tap.
 */
const styles = StyleSheet.create({
  touch: { minWidth: 44, height: 44, justifyContent: 'center', marginVertical: -10 },
  pressed: { opacity: 0.6 },
  frame: {
    height: 28,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: color.theme,
    borderRadius: 4,
  },
  text: { fontSize: 13, color: color.theme },
});
