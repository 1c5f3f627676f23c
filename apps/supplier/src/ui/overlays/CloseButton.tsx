import { Pressable, StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';

/** The cross in the upper right corner of a box or sheet, as high as its title. */
export const CloseButton = ({ onPress }: { onPress: () => void }) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel="关闭"
    style={({ pressed }) => [styles.corner, pressed && styles.pressed]}
    onPress={onPress}
  >
    <Svg width={16} height={16} viewBox="0 0 16 16">
      <Path d="M2 2l12 12M14 2 2 14" stroke="#999999" strokeWidth={1.6} strokeLinecap="round" />
    </Svg>
  </Pressable>
);

const styles = StyleSheet.create({
  corner: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 52,
    height: 52,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { opacity: 0.6 },
});
