import { Image, type ImageProps, useWindowDimensions } from 'react-native';

/** A server's picture, drawn small. Android would decode it at full size: a photo takes some 50 MB then. */
export function Thumbnail(props: ImageProps) {
  // Android decodes for the first size only: after a phone is unfolded, the picture would be blurred.
  const { width } = useWindowDimensions();
  return <Image key={width} resizeMethod="resize" {...props} />;
}
