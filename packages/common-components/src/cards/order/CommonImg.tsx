/*
 * Draws a square picture with an optional logo box behind it. The box is positioned absolutely and
 * comes first, so it takes no room and the picture, drawn later, covers it once loaded.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { type NamedParts, useNamedParts } from '../../common/useNamedParts';
import { CommonIcon } from '../../display/CommonIcon/CommonIcon';
import { CStyleSheet, FastImage, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';

interface Props {
  image?: string | null;
  size?: number;
  /** The logo shows while the picture loads and where there is none. */
  displayLoadErrorImage?: boolean;
  /** A missing picture takes no room. */
  isRenderEmptyWithoutImg?: boolean;
  style?: StyleProp<Themed<ViewStyle>>;
  styles?: NamedParts<typeof looks>;
}

/** A square picture over the platform's logo. */
export function LoadStatusImage(props: Props) {
  const { image, size = 58, displayLoadErrorImage = true, isRenderEmptyWithoutImg = false, style } = props;
  // The hook has to run before the early return below, since React needs the same hooks on each
  // render.
  const styles = useNamedParts(looks, props.styles);
  if (isRenderEmptyWithoutImg && !image) return null;
  // Both layers share this square and the corner radius, so they match exactly. The logo scales
  // along in the ratio 34 to 58: a size of 29 gives a logo of 17.
  const square = { width: size, height: size };
  return (
    <View style={style}>
      {displayLoadErrorImage && (
        <View style={[square, styles.image, styles.defaultImgBox]}>
          <CommonIcon name="ic_zelvo_logo" size={(size * 34) / 58} color="$text_color_hint" />
        </View>
      )}
      <FastImage source={image ? { uri: image } : undefined} style={[square, styles.image]} />
    </View>
  );
}

const looks = CStyleSheet.create({
  image: { borderRadius: 8 },
  defaultImgBox: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '$crm_content_bg_color',
  },
});
