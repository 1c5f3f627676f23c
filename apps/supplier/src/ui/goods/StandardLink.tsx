import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import { color } from '../theme/color';

/** Not to the left, where the line's own box stands. */
const reach = { top: 8, right: 10, bottom: 8 };

/** The way from a line to its goods-standard sheet. */
export const StandardLink = ({ onPress }: { onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="link" hitSlop={reach} style={styles.link} onPress={onPress}>
    <Text style={styles.text}>查看商品标准</Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  // Above the texts around it, which take no touches.
  link: { alignSelf: 'flex-start', paddingVertical: 6, zIndex: 1 },
  text: { fontSize: 13, color: color.theme },
});
