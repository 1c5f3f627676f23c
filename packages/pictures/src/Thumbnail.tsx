import { Image, type ImageProps, useWindowDimensions } from 'react-native';

/**
 * A picture of a server's that is drawn smaller than it may be. Android would decode it whole: a photo takes some 50 MB
 * then.
 */
export function Thumbnail(props: ImageProps) {
  // Android decodes for the first size alone: on an unfolded phone the picture would be blurred.
  const { width } = useWindowDimensions();
  return <Image key={width} resizeMethod="resize" {...props} />;
}
