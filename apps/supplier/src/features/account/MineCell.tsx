import { ActivityIndicator, Pressable, StyleSheet, Text } from 'react-native';
import { Arrow } from '../../ui/Arrow';
import { blocks } from '../../ui/theme/blocks';

interface Props {
  title: string;
  /** Grey, at the right. */
  subtitle?: string;
  /** What a tap has asked for is on its way. */
  isWaiting?: boolean;
  /** The next cells belong to something else. */
  endsGroup?: boolean;
  onPress: () => void;
}

/** One line of a list that leads on. */
export const MineCell = ({ title, subtitle, isWaiting, endsGroup, onPress }: Props) => (
  <Pressable
    accessibilityRole="button"
    style={({ pressed }) => [
      styles.cell,
      endsGroup ? styles.last : blocks.ruleBelow,
      pressed && blocks.pressed,
    ]}
    onPress={onPress}
  >
    <Text style={[blocks.title, styles.title]}>{title}</Text>
    {subtitle ? <Text style={[blocks.grey, styles.subtitle]}>{subtitle}</Text> : null}
    {isWaiting ? <ActivityIndicator color="#757575" /> : <Arrow direction="right" size={7} color="#AEAFB1" />}
  </Pressable>
);

const styles = StyleSheet.create({
  cell: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 15,
    backgroundColor: '#FFFFFF',
  },
  last: { marginBottom: 8 },
  title: { flex: 1 },
  subtitle: { flexShrink: 1, textAlign: 'right' },
});
