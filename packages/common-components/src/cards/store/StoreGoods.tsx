/*
 * Shows goods as a row of small tiles that scrolls sideways, and nothing if there are none. A
 * press reports the good as it was passed in.
 */
import { entriesOf } from '../../common/commonUtils';
import { CStyleSheet, SideScroll, Text, TouchableOpacity, View } from '../../primitivesIndex';
import { Picture } from '../parts/Picture';

export interface StoreGoodRecord {
  name?: string;
  desc?: string | null;
  sku_pic?: string | null;
}

interface Props<Good> {
  data?: readonly Good[] | null;
  onPress?: (good: Good) => void;
}

/** Goods of a store, side by side. */
export function StoreGoods<Good extends StoreGoodRecord>({ onPress, ...props }: Props<Good>) {
  const data = entriesOf(props.data);
  if (data.length === 0) return null;
  // The last tile has no margin on its right, so the row ends with the same 12 of padding that it
  // starts with.
  return (
    <SideScroll
      showsHorizontalScrollIndicator={false}
      style={{ width: '100%' }}
      contentContainerStyle={{ paddingHorizontal: 12 }}
    >
      {data.map((good, index) => (
        <TouchableOpacity key={index} activeOpacity={0.7} onPress={() => onPress?.(good)}>
          <View style={{ marginRight: index < data.length - 1 ? 8 : 0 }}>
            <StoreGood {...good} />
          </View>
        </TouchableOpacity>
      ))}
    </SideScroll>
  );
}

/**
 * The space above belongs to the tile, so a store without goods leaves no gap. Name and
 * description are cut to one line at a width of 72.
 */
export const StoreGood = ({ name, desc, sku_pic }: StoreGoodRecord) => (
  <View style={{ width: 72, marginTop: 12 }}>
    <Picture address={sku_pic} style={styles.picture} />
    <Text numberOfLines={1} style={styles.name}>
      {name}
    </Text>
    <Text numberOfLines={1} style={styles.desc}>
      {desc}
    </Text>
  </View>
);

/**
 * The picture needs `overflow` for its corners to be rounded, and its width has to match that of
 * the tile.
 */
const styles = CStyleSheet.create({
  picture: { width: 72, height: 72, borderRadius: '$borderRadius_m', overflow: 'hidden' },
  name: { marginTop: 4, color: '$text_color', fontSize: '$font_size_hint' },
  desc: { marginTop: 2, color: '$supplementary_colorThree', fontSize: '$font_size_tag' },
});
