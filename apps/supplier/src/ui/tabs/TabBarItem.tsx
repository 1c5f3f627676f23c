import { memo } from 'react';
import { type ColorValue, Image, type ImageSourcePropType } from 'react-native';

interface Props {
  focused?: boolean;
  normalImage: ImageSourcePropType;
  /** By default the normal picture. */
  selectedImage?: ImageSourcePropType;
  tintColor?: ColorValue;
}

/** The picture of a bottom tab. */
export const TabBarItem = memo(({ focused, normalImage, selectedImage, tintColor }: Props) => (
  <Image
    source={focused ? (selectedImage ?? normalImage) : normalImage}
    resizeMode="contain"
    style={{ width: 23, height: 37, tintColor }}
  />
));
