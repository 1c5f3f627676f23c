import { Image, StyleSheet, View } from 'react-native';
import { STATIC_IMG_PREFIX } from '../theme';

/** The space that the shadow needs around the view. */
export const shadowPadding = { paddingTop: 2, paddingRight: 6, paddingBottom: 4, paddingLeft: 3 };

/** A soft shadow stretched to the view that it fills. */
export function ShadowPicture() {
  if (STATIC_IMG_PREFIX) {
    return (
      <Image
        source={{ uri: `${STATIC_IMG_PREFIX}/loading/bg_shadow.png` }}
        resizeMode="stretch"
        style={StyleSheet.absoluteFill}
      />
    );
  }
  return <View style={styles.shadow} pointerEvents="none" />;
}

const styles = StyleSheet.create({
  shadow: {
    position: 'absolute',
    top: shadowPadding.paddingTop,
    right: shadowPadding.paddingRight,
    bottom: shadowPadding.paddingBottom,
    left: shadowPadding.paddingLeft,
    boxShadow: '0 1px 5px rgba(0, 0, 0, 0.14)',
  },
});
