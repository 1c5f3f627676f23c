import { StyleSheet, TouchableOpacity } from 'react-native';
import { BackArrow } from '../pictures/BackArrow';

/** Fills the left slot of the kit's header, so that the arrow is easy to hit. */
export const HeaderBackButton = ({ onPress, color }: { onPress: () => void; color?: string }) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel="返回"
    style={styles.button}
    onPress={() => onPress()}
  >
    <BackArrow width={10} height={15} color={color} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({ button: { height: 44, flexDirection: 'row', alignItems: 'center' } });
