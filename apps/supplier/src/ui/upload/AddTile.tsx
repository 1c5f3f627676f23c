/*
 * Draws the dashed or card-like tile that stands after the uploaded pictures. It handles no taps
 * and keeps no state: the parent passes the size and whether an upload is running, and `content`
 * picks one of four looks from that.
 */
import { Icon, Loading } from '@zvrn/sumac';
import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';

export interface AddTileLook {
  /** "normal" for small square tiles, anything else for one large one. */
  type?: string;
  hint?: string;
  hintIconSize?: number;
  uploaderRenderType?: 'common' | 'card';
  /**
   * Used only with the 'card' look. Without it a card shows just the camera badge.
   */
  cardUploaderRenderImage?: ImageSourcePropType;
  customUploaderRender?: () => ReactNode;
}

interface Props extends AddTileLook {
  isUploading: boolean;
  size: { width: number; height: number };
}

/** The tile to add a picture. It shows a spinner during an upload. */
export function AddTile(props: Props) {
  const { isUploading, size, type = 'normal', hint = '添加图片', uploaderRenderType = 'common' } = props;
  const { hintIconSize = type === 'normal' ? 28 : 34, cardUploaderRenderImage, customUploaderRender } = props;
  // The solid card frame goes with the card's own content only. During an upload, or with custom
  // content, the tile keeps its dashed border.
  const isCard = uploaderRenderType === 'card' && !isUploading && !customUploaderRender;

  // The order sets the priority: the spinner replaces even custom content, and custom content
  // replaces the card and the usual icon with its hint.
  function content() {
    if (isUploading) return <Loading size={18} />;
    if (customUploaderRender) return customUploaderRender();
    if (isCard) {
      return (
        <>
          {cardUploaderRenderImage ? (
            <Image source={cardUploaderRenderImage} style={StyleSheet.absoluteFill} />
          ) : null}
          <View style={styles.badge}>
            <Icon icon="icon_camera_outlined" size={16} color="#FFFFFF" />
          </View>
        </>
      );
    }
    return (
      <>
        <Icon icon="icon_camera_outlined" size={hintIconSize} color="#595959" />
        <Text style={styles.hint}>{hint}</Text>
      </>
    );
  }
  // Later styles win, so `card` replaces the dashed border of `tile`; a false entry is ignored.
  return <View style={[styles.tile, size, isCard && styles.card]}>{content()}</View>;
}

const styles = StyleSheet.create({
  tile: {
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: '#D9D9D9',
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
  },
  card: {
    overflow: 'hidden',
    borderStyle: 'solid',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: '#f8f8f8',
  },
  badge: {
    width: 24,
    height: 24,
    borderRadius: 12,
    backgroundColor: '#595959',
    alignItems: 'center',
    justifyContent: 'center',
  },
  hint: { fontSize: 12, color: '#595959', marginTop: 4 },
});
