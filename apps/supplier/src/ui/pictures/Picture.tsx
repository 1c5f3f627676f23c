import { isValidElement, type ReactElement } from 'react';
import { Image, type ImageSourcePropType, type ImageStyle, type StyleProp, View } from 'react-native';

/** A picture that a screen hands to a shared block: a drawing, or an image. */
export type PictureSource = ReactElement | ImageSourcePropType;

interface Props {
  source: PictureSource;
  style?: StyleProp<ImageStyle>;
}

export function Picture({ source, style }: Props) {
  // The button around the drawing gets the touches, because a checkbox changes its drawing at each tap.
  if (isValidElement(source))
    return (
      <View pointerEvents="none" style={style as object}>
        {source}
      </View>
    );
  return <Image source={source as ImageSourcePropType} style={style} />;
}
