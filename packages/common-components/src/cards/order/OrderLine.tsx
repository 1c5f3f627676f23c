/*
 * Lays out one line of an order in three columns: picture, texts, and price above quantity. The
 * picture uses the defaults of LoadStatusImage, so a good without one still takes a 58 square and
 * the texts of all lines start at the same place.
 */
import { CStyleSheet, Text, View } from '../../primitivesIndex';
import { LoadStatusImage } from './CommonImg';
import { CommonTags, type TagData } from './CommonTags';
import { HumpPrice } from './HumpPrice';

/**
 * Fields may be null. A missing price draws nothing, and missing tags draw nothing either, since
 * HumpPrice and CommonTags check for that themselves.
 */
export interface OrderLineRecord {
  img?: string | null;
  name?: string | null;
  format?: string | null;
  tags?: TagData;
  price?: number | string | null;
  /** The quantity as a text. */
  num?: string | number | null;
}

/** Goods, price and quantity on a line of an order. */
export const OrderLine = ({ data }: { data: OrderLineRecord }) => (
  <View style={{ flexDirection: 'row' }}>
    <LoadStatusImage image={data.img} />
    <View style={stylesItem.contentBox}>
      <Text numberOfLines={1} style={stylesItem.textTitle}>
        {data.name}
      </Text>
      <Text style={stylesItem.textDesc}>{data.format}</Text>
      <CommonTags data={data.tags} style={{ marginTop: 8, alignSelf: 'flex-start' }} />
    </View>
    <View style={{ alignItems: 'flex-end' }}>
      <HumpPrice price={data.price} style={{ color: '$text_color' }} />
      <Text style={stylesItem.textDesc}>{data.num}</Text>
    </View>
  </View>
);

/**
 * The middle column takes the width left by the picture and the price, so a long name is cut after
 * one line instead of pushing the price out.
 */
export const stylesItem = CStyleSheet.create({
  contentBox: { flex: 1, marginHorizontal: 12 },
  textTitle: { flexShrink: 1, color: '$text_color', fontSize: '$font_size' },
  textDesc: { marginTop: 8, color: '$text_color_sub', fontSize: '$font_size_hint' },
});
