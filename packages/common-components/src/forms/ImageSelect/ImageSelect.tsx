/*
 * Lays out square tiles in wrapping lines: examples first, then uploaded pictures, then a tile to
 * add another. Uploaded pictures belong to the caller, who hears of presses, deletions and the
 * wish to upload through callbacks. The component's own state is the index of the open example,
 * which decides what the full-screen preview gets. Examples and uploads share one count of places,
 * from which `tile` works out where a line ends.
 */
import { PicturePreview } from '@zv/pictures';
import { type ReactNode, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { entriesOf } from '../../common/commonUtils';
import { DEVICE_WIDTH } from '../../device';
import { CommonIcon } from '../../display/CommonIcon/CommonIcon';
import { CStyleSheet, FastImage, Text, TouchableOpacity, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';

/** The space between tiles. */
export const imageSpace = 12;

/**
 * Without `bottom_text` there is no band over the picture, and its accessibility label is numbered
 * instead, 示例图1 for the first.
 */
interface Example {
  pic: string;
  bottom_text?: string;
}

/**
 * The index counts within `imageArray`, without the examples before it, so the caller can use it
 * directly to remove the picture.
 */
interface Uploaded {
  item: string;
  index: number;
}

interface Props {
  /**
   * Addresses of uploaded pictures. The caller adds one after `onUpload` and removes one after `onDelete`.
   */
  imageArray?: readonly string[] | null;
  /** Shown before the uploaded pictures. A press opens them full screen. */
  imageExample?: readonly Example[] | null;
  /**
   * Limits the uploaded pictures; examples don't count. Once it is reached, the tile for adding is
   * hidden, but surplus pictures are still drawn.
   */
  maxCount?: number;
  /** How many tiles fit in a line, and the line's width. */
  lineCount?: number;
  /**
   * Must match the room the tiles really have. In a narrower row, fewer tiles fit in a line, and
   * the missing right margin falls on the wrong ones.
   */
  lineWidth?: number;
  space?: number;
  desc?: string;
  descMarginT?: number;
  placeholder?: string;
  showUpload?: boolean;
  onUpload?: () => void;
  onDelete?: (picture: Uploaded) => void;
  onPress?: (picture: Uploaded) => void;
  style?: StyleProp<Themed<ViewStyle>>;
}

/** Pictures to be sent with a form, after examples of what they should show. */
export function ImageSelect(props: Props) {
  const { maxCount = 9, placeholder = '上传图片', desc = '' } = props;
  const { lineCount = 4, lineWidth = DEVICE_WIDTH, space = imageSpace, descMarginT = 4 } = props;
  const { showUpload = true, onUpload, onDelete, onPress } = props;
  const imageArray = props.imageArray ?? [];
  const imageExample = entriesOf(props.imageExample);
  /** The example that is open. */
  const [shown, setShown] = useState<number>();

  // With a width of 375, a space of 12 and 4 tiles, a side is (375 - 36) / 4 = 84.75, so four
  // tiles and three spaces fill the line.
  const side = (lineWidth - space * (lineCount - 1)) / lineCount;
  // The place counts from 0 over both lists. With 4 in a line, places 0 to 2 get a right margin
  // and place 3 gets none, as 4 % 4 is 0. After two examples, the first upload has place 2.
  const tile = (place: number) => [
    styles.tile,
    { width: side, height: side, marginBottom: space, marginRight: (place + 1) % lineCount ? space : 0 },
  ];

  // The index in the keys keeps them unique when an address occurs twice. The tile for adding
  // comes last, so it takes just its size and bottom margin from `tile(0)`, and `styles.add` after
  // it removes the right margin. The preview gets an empty list while no example is open; the
  // check is against undefined because the first example has index 0.
  return (
    <View style={props.style}>
      <View style={styles.tiles}>
        {imageExample.map(({ pic, bottom_text }, index) => (
          <View key={`example ${index}`} style={tile(index)}>
            <PictureArea
              uri={pic}
              label={bottom_text || `示例图${index + 1}`}
              onPress={() => setShown(index)}
            >
              {bottom_text ? (
                <View style={styles.band}>
                  <Text numberOfLines={1} style={styles.caption}>
                    {bottom_text}
                  </Text>
                </View>
              ) : null}
            </PictureArea>
          </View>
        ))}
        {imageArray.map((item, index) => (
          <View key={`${index} ${item}`} style={tile(imageExample.length + index)}>
            <PictureArea uri={item} label={`图片${index + 1}`} onPress={() => onPress?.({ item, index })} />
            <TouchableOpacity
              accessibilityRole="button"
              accessibilityLabel={`删除图片${index + 1}`}
              hitSlop={30}
              style={styles.delete}
              onPress={() => onDelete?.({ item, index })}
            >
              <CommonIcon name="ic_cancel" size={12} color="$text_color_secondary" />
            </TouchableOpacity>
          </View>
        ))}
        {showUpload && imageArray.length < maxCount && (
          <TouchableOpacity
            accessibilityRole="button"
            style={[tile(0), styles.add]}
            onPress={() => onUpload?.()}
          >
            <CommonIcon name="ic_camera" size={18} color="$text_color_secondary" style={styles.camera} />
            <Text style={styles.placeholder}>{placeholder}</Text>
            <Text style={styles.limit}>{`最多${maxCount}张`}</Text>
          </TouchableOpacity>
        )}
      </View>
      {desc !== '' && <Text style={[styles.desc, { marginTop: descMarginT, width: lineWidth }]}>{desc}</Text>}
      <PicturePreview
        pictures={shown === undefined ? [] : imageExample.map(({ pic }) => pic)}
        start={shown}
        onClose={() => setShown(undefined)}
      />
    </View>
  );
}

/**
 * Used for examples and uploads alike. The label is what a screen reader says, since the picture
 * itself has no text.
 */
interface PictureAreaProps {
  uri: string;
  label: string;
  onPress: () => void;
  children?: ReactNode;
}

/**
 * The children come after the image and so lie over it, as the band with an example's text does.
 */
const PictureArea = ({ uri, label, onPress, children }: PictureAreaProps) => (
  <TouchableOpacity
    accessibilityRole="imagebutton"
    accessibilityLabel={label}
    style={styles.picture}
    onPress={onPress}
  >
    <FastImage source={{ uri }} style={styles.image} />
    {children}
  </TouchableOpacity>
);

/**
 * The delete button reaches 6 beyond the tile's corner. It is placed beside `PictureArea` and not
 * inside it, because `picture` cuts off what overflows.
 */
const styles = CStyleSheet.create({
  tiles: {
    // Phones round widths, so the tiles may be slightly wider than the row.
    marginRight: -0.01,
    flexDirection: 'row',
    flexWrap: 'wrap',
    backgroundColor: '$container_bg_color',
  },
  tile: {
    borderRadius: '$borderRadius_s',
    borderWidth: CStyleSheet.hairlineWidth,
    borderColor: '$border_color',
    backgroundColor: '$crm_content_bg_color',
  },
  picture: { flex: 1, overflow: 'hidden', borderRadius: '$borderRadius_s' },
  image: { width: '100%', height: '100%' },
  band: { position: 'absolute', left: 0, right: 0, bottom: 0, padding: 2, backgroundColor: '$mask_color' },
  caption: { color: '$text_color_revert', fontSize: '$font_size_tag' },
  delete: { position: 'absolute', top: -6, right: -6 },
  add: { marginRight: 0, alignItems: 'center', justifyContent: 'center' },
  camera: { marginBottom: 5 },
  placeholder: { color: '$text_color', fontSize: '$font_size_tag', marginBottom: 4 },
  limit: { color: '$text_color_sub', fontSize: '$font_size_tag' },
  desc: { color: '$text_color_sub', fontSize: '$font_size_hint', lineHeight: 16 },
});
