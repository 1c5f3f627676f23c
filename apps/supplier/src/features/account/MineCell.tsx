import { ActivityIndicator, Pressable, StyleSheet, Text } from 'react-native';
import { Arrow } from '../../ui/Arrow';
import { blocks } from '../../ui/theme/blocks';

interface Props {
  title: string;
  /** Grey, at the right. */
  subtitle?: string;
  /** Shows a spinner while the request of the last tap runs. */
  isWaiting?: boolean;
  /** The last row of its group. */
  endsGroup?: boolean;
  onPress: () => void;
}

/** A row that opens something. */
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
