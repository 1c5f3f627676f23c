import { useEffect, useState } from 'react';
import {
  type ImageLoadEvent,
  type ImageSourcePropType,
  type ImageStyle,
  Image as PlatformImage,
  type ImageProps as PlatformImageProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { getImageSize, type Size } from '../foundation/kitUtils';
import { useRelease } from '../foundation/release';
import placeholder from './placeholder.png';

export interface ImageProps extends Omit<PlatformImageProps, 'resizeMode' | 'defaultSource' | 'style'> {
  defaultSource?: ImageSourcePropType;
  /** 'fitWidth' and 'fitHeight' compute the other side from the picture's size, unless `style` is a list. */
  resizeMode?: PlatformImageProps['resizeMode'] | 'fitWidth' | 'fitHeight';
  style?: StyleProp<ImageStyle>;
}

type FittedSize = { width?: number; height?: number } | undefined;

/** The side that follows from the picture's proportions, once they are known. */
function useFittedSize({ source, resizeMode, style }: ImageProps): FittedSize {
  const [natural, setNatural] = useState<Size>();
  const fits = resizeMode === 'fitWidth' || resizeMode === 'fitHeight';
  const address = source && typeof source === 'object' && 'uri' in source ? source.uri : source;

  useEffect(() => {
    if (!fits || !source) return;
    let superseded = false;
    getImageSize(source).then(
      size => superseded || setNatural(size),
      () => {}, // Without a size only the caller's style is used.
    );
    return () => {
      superseded = true;
    };
  }, [address, resizeMode]);

  if (!fits || !natural?.width || !natural.height || !style || Array.isArray(style)) return undefined;
  const { width, height } = style as ImageStyle;
  if (resizeMode === 'fitWidth')
    return typeof width === 'number' && width !== 0
      ? { height: (width / natural.width) * natural.height }
      : undefined;
  return typeof height === 'number' && height !== 0
    ? { width: (height / natural.height) * natural.width }
    : undefined;
}

/** A picture that shows a placeholder until it has loaded. */
export function Image(props: ImageProps) {
  const { imageOverlaysPlaceholder } = useRelease().rules;
  const { resizeMode = 'cover', defaultSource = placeholder, style, ...others } = props;
  const fitted = useFittedSize({ ...props, resizeMode });
  const mode = resizeMode === 'fitWidth' || resizeMode === 'fitHeight' ? 'cover' : resizeMode;
  const box = [style, fitted];
  return imageOverlaysPlaceholder ? (
    <FramedPicture {...others} resizeMode={mode} defaultSource={defaultSource} style={box} />
  ) : (
    <PlatformImage
      {...others}
      resizeMode={mode}
      defaultSource={defaultSource as PlatformImageProps['defaultSource']}
      style={box}
    />
  );
}

interface FramedPictureProps extends Omit<PlatformImageProps, 'defaultSource'> {
  defaultSource: ImageSourcePropType;
}

function FramedPicture({ defaultSource, style, onLoad, ...picture }: FramedPictureProps) {
  const [loading, setLoading] = useState(true);
  const loaded = (event: ImageLoadEvent) => {
    setLoading(false);
    onLoad?.(event);
  };
  return (
    <View style={style as StyleProp<ViewStyle>}>
      <PlatformImage {...picture} style={inFrame(style)} onLoad={loaded} />
      {loading && (
        <PlatformImage
          source={defaultSource}
          // React Native gives a bundled picture its own width and height. `undefined` removes them, so that
          // it fills the frame.
          style={[
            cornersOf(StyleSheet.flatten(style)),
            StyleSheet.absoluteFill,
            { width: undefined, height: undefined },
          ]}
        />
      )}
    </View>
  );
}

const corners = [
  'borderRadius',
  'borderTopLeftRadius',
  'borderTopRightRadius',
  'borderBottomLeftRadius',
  'borderBottomRightRadius',
] as const;

const cornersOf = (style: ImageStyle = {}): ImageStyle =>
  Object.fromEntries(corners.map(corner => [corner, style[corner]]));

/** The style of the picture inside its frame. Margins, borders and the like belong to the frame only. */
function inFrame(style: StyleProp<ImageStyle>): ImageStyle {
  const frame = StyleSheet.flatten(style) ?? {};
  const { width, height, flex, aspectRatio, tintColor } = frame;
  return {
    ...cornersOf(frame),
    // Only the sides that the frame has: `undefined` would remove the picture's own width or height.
    ...(width !== undefined && { width: typeof width === 'string' ? '100%' : width }),
    ...(height !== undefined && { height: typeof height === 'string' ? '100%' : height }),
    flexGrow: 1,
    flex,
    aspectRatio,
    tintColor,
  };
}
