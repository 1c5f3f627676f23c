import { Pressable, StyleSheet, Text } from 'react-native';
import { Arrow } from '../../../ui/Arrow';
import { blocks } from '../../../ui/theme/blocks';
import { color } from '../../../ui/theme/color';

interface Props {
  isOpen: boolean;
  /** The text while the card is closed. */
  openText: string;
  onPress: () => void;
}

/** The button at the foot of a card that can show more. */
export const FoldButton = ({ isOpen, openText, onPress }: Props) => (
  <Pressable
    accessibilityRole="button"
    accessibilityState={{ expanded: isOpen }}
    style={({ pressed }) => [styles.button, pressed && blocks.pressed]}
    onPress={onPress}
  >
    <Text style={styles.text}>{isOpen ? '收起' : openText}</Text>
    <Arrow size={7} direction={isOpen ? 'top' : 'bottom'} color={color.grayT} />
  </Pressable>
);

const styles = StyleSheet.create({
  // Reaches to the lower edge of the card.
  button: {
    height: 44,
    marginBottom: -12,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
  },
  text: { fontSize: 13, lineHeight: 18, color: '#757575' },
});
