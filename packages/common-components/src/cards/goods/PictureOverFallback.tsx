import type { ImageStyle, StyleProp } from 'react-native';
import loadError from '../../image/loadError.png';
import { FastImage } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';

interface Props {
  image?: string | null;
  hasFallback: boolean;
  style: StyleProp<Themed<ImageStyle>>;
}

/** A picture over a fallback, which shows when the picture can't be loaded. */
export const PictureOverFallback = ({ image, hasFallback, style }: Props) => (
  <>
    {hasFallback && <FastImage source={loadError} style={[style, { position: 'absolute' }]} />}
    <FastImage source={image ? { uri: image } : undefined} style={style} />
  </>
);
