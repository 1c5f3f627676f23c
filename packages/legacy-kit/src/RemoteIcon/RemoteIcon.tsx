import { Image, type ImageProps, type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';
import { icons } from '../pictures/icons';
import { Ratio, STATIC_IMG_PREFIX } from '../theme';

interface RemoteIconProps extends Omit<ImageProps, 'source' | 'style'> {
  /** The picture's path in the kit's image folder, such as "/icon/new/icon_search". */
  icon?: string;
  /** Another name for `icon`, used when that is not given. */
  name?: string;
  size?: number;
  style?: StyleProp<ImageStyle>;
}

/** The address of a picture for a phone with this many pixels per point. */
export const iconAddress = (name: string, ratio = Ratio) =>
  `${STATIC_IMG_PREFIX}${name}@${ratio >= 3 ? 3 : 2}x.png`;

/** A small picture by name: from the remote folder when one is set, else the kit's own drawing of it. */
export function RemoteIcon({
  icon,
  name,
  size = 16,
  resizeMode = 'contain',
  style,
  ...image
}: RemoteIconProps) {
  const picture = icon ?? name ?? '';
  const box = StyleSheet.flatten<ImageStyle>([styles.box, { width: size, height: size }, style]);
  if (STATIC_IMG_PREFIX && picture) {
    return <Image {...image} source={{ uri: iconAddress(picture) }} resizeMode={resizeMode} style={box} />;
  }
  const { tintColor, ...frame } = box;
  const Drawing = icons[picture];
  return (
    <View testID={image.testID} accessibilityLabel={image.accessibilityLabel} style={frame as object}>
      {Drawing && <Drawing color={tintColor as string | undefined} />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden', backgroundColor: 'transparent' },
});
