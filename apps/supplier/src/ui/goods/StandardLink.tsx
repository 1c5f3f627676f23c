import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import { color } from '../theme/color';

/** Not to the left, where the row's checkbox is. */
const reach = { top: 8, right: 10, bottom: 8 };

/** The link in an order line that opens the goods-standard sheet. */
export const StandardLink = ({ onPress }: { onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="link" hitSlop={reach} style={styles.link} onPress={onPress}>
    <Text style={styles.text}>查看商品标准</Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  // Above the texts around it, so that they don't cover its touch area.
  link: { alignSelf: 'flex-start', paddingVertical: 6, zIndex: 1 },
  text: { fontSize: 13, color: color.theme },
});
