import { Pressable, StyleSheet, Text, View } from 'react-native';
import { blocks } from './theme/blocks';
import { color } from './theme/color';

interface Props {
  labels: string[];
  active: number;
  /** Called on every tap, also on the active one. */
  onPress: (index: number) => void;
}

/** Two views of one list, side by side: the active one in the theme colour, the other in grey. */
export const SwitchButtons = ({ labels, active, onPress }: Props) => (
  <View style={styles.row}>
    {labels.map((label, index) => (
      <Pressable
        key={label}
        accessibilityRole="tab"
        accessibilityState={{ selected: index === active }}
        hitSlop={{ top: 5, bottom: 5 }}
        style={({ pressed }) => [styles.button, index === active && styles.active, pressed && styles.pressed]}
        onPress={() => onPress(index)}
      >
        <Text style={[styles.text, index === active && styles.activeText]}>{label}</Text>
      </Pressable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 12,
    paddingHorizontal: 15,
    paddingVertical: 10,
    backgroundColor: '#FFFFFF',
  },
  button: {
    flex: 1,
    minHeight: 36,
    borderRadius: 4,
    borderWidth: 1,
    borderColor: color.border,
    alignItems: 'center',
    justifyContent: 'center',
  },
  active: { borderColor: color.theme, backgroundColor: '#EFFBF4' },
  pressed: { opacity: 0.6 },
  text: { ...blocks.grey, textAlign: 'center' },
  activeText: { color: color.theme },
});
