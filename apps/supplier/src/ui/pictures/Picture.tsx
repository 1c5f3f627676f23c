import { isValidElement, type ReactElement } from 'react';
import { Image, type ImageSourcePropType, type ImageStyle, type StyleProp, View } from 'react-native';

/** A picture that a screen hands to a shared block: a drawing, or an image. */
export type PictureSource = ReactElement | ImageSourcePropType;

interface Props {
  source: PictureSource;
  style?: StyleProp<ImageStyle>;
}

export function Picture({ source, style }: Props) {
  // A touch hits the button around it. A checkbox has another drawing after each tap.
  if (isValidElement(source))
    return (
      <View pointerEvents="none" style={style as object}>
        {source}
      </View>
    );
  return <Image source={source as ImageSourcePropType} style={style} />;
}
