import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import { color } from '../theme/color';

/** The way from a line to its goods-standard sheet. */
export const StandardLink = ({ onPress }: { onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="link" hitSlop={10} style={styles.link} onPress={onPress}>
    <Text style={styles.text}>查看商品标准</Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  link: { alignSelf: 'flex-start', paddingVertical: 6 },
  text: { fontSize: 13, color: color.theme },
});
