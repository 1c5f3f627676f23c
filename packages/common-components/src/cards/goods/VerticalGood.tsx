/*
 * Draws goods as a square picture with a title, a description and a behaviour in a column under
 * it. When there is an `imgText`, an overlay fills the picture's box and centres the text on an
 * orange band. The band consists of two gradients side by side, which fade towards the outer
 * edges. Callers can replace the parts in `verticalLooks`; the box, the band and the words below
 * are fixed.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { isEmpty } from '../../common/commonUtils';
import { type NamedParts, useNamedParts } from '../../common/useNamedParts';
import { DEVICE_WIDTH } from '../../device';
import { LinearGradientView } from '../../display/LinearGradientView/LinearGradientView';
import { CStyleSheet, Text, TouchableOpacity, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';
import { type BehaviorRecord, BehaviorText } from './BehaviorRow';
import { PictureOverFallback } from './PictureOverFallback';

interface VerticalGoodRecord extends Pick<BehaviorRecord, 'behavior'> {
  /**
   * May be missing: the fallback then fills the square, unless `displayLoadErrorImage` is off.
   */
  image?: string | null;
  /** Over the picture. */
  imgText?: string | null;
  title?: string | null;
  desc?: string | null;
}

interface Props {
  data: VerticalGoodRecord;
  displayLoadErrorImage?: boolean;
  onPress?: () => void;
  style?: StyleProp<Themed<ViewStyle>>;
  /**
   * Only the picture and the text over it can be restyled by name; `style` applies to the outer
   * box.
   */
  styles?: NamedParts<typeof verticalLooks>;
}

/** Goods as a picture with a few words under it. */
export function VerticalGood({ data, displayLoadErrorImage = true, onPress, style, ...props }: Props) {
  const styles = useNamedParts(verticalLooks, props.styles);
  const { title, desc, behavior, imgText } = data;
  return (
    <TouchableOpacity activeOpacity={1} style={[outBox, style]} onPress={() => onPress?.()}>
      <View>
        <PictureOverFallback image={data.image} hasFallback={displayLoadErrorImage} style={styles.image} />
        {!isEmpty(imgText) && (
          <View style={styles.imageDesc}>
            <View style={band}>
              <LinearGradientView {...orange} startOpacity={0} />
              <LinearGradientView {...orange} stopOpacity={0} />
            </View>
            <Text style={styles.imageDescText}>{imgText}</Text>
          </View>
        )}
      </View>
      <View style={{ alignSelf: 'stretch', alignItems: 'flex-start' }}>
        {title ? (
          <Text numberOfLines={1} style={words.title}>
            {title}
          </Text>
        ) : null}
        {desc ? (
          <Text numberOfLines={1} style={words.desc}>
            {desc}
          </Text>
        ) : null}
        {behavior && <BehaviorText behavior={behavior} style={{ marginTop: 3 }} />}
      </View>
    </TouchableOpacity>
  );
}

/** Three of them fit side by side. */
const side = (DEVICE_WIDTH - 56) / 3;

/**
 * Shared by both halves of the band, which run horizontally in one colour. The left half starts at
 * opacity 0 and the right half ends there, so the colour is strongest in the middle, behind the
 * text.
 */
const orange = {
  startColor: '#FF9600',
  stopColor: '#FF9600',
  x2: '100%',
  y2: '0%',
  style: { flex: 1 },
} as const;

const outBox = { alignItems: 'center', backgroundColor: '$container_bg_color' } as const;
/**
 * Taken out of the layout, so the text is centred on the picture and not placed beside the band.
 * The width comes from `side` and doesn't follow a replaced `image` style.
 */
const band = { position: 'absolute', width: side, height: 20, flexDirection: 'row' } as const;

const words = CStyleSheet.create({
  title: { marginTop: 5, color: '$text_color', fontSize: '$font_size', lineHeight: 20 },
  desc: { marginTop: 3, color: '$text_color_sub', fontSize: '$font_size_hint', lineHeight: 16 },
});

/**
 * `side` is computed once, when the module loads: with a `DEVICE_WIDTH` of 416 it is (416 − 56) /
 * 3 = 120. The overlay is pinned to all four edges, so it follows the picture's size, and `zIndex`
 * keeps the text above the band.
 */
export const verticalLooks = CStyleSheet.create({
  image: { width: side, height: side, borderRadius: '$borderRadius_xl' },
  imageDesc: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    right: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
  imageDescText: { zIndex: 1, color: '$text_color_revert', fontSize: '$font_size_hint' },
});
