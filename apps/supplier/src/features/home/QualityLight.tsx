/*
 * Shows up to two columns of products, each under a coloured word and a fixed explanation. The
 * whole row is one button, so it doesn't matter which product is tapped. With no products in
 * either list nothing is drawn, not even the white row.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { words } from '../../core/format/words';
import type { HomeData, WarnedProduct } from './api';

interface Props {
  /**
   * The object and both of its lists can be null or missing. Each case counts as an empty list.
   */
  lightData: HomeData['lightData'];
  onPress: () => void;
}

/** Products with a quality warning, and products that the platform has stopped buying. */
export function QualityLight({ lightData, onPress }: Props) {
  const yellow = lightData?.yellow ?? [];
  const red = lightData?.red ?? [];
  if (yellow.length + red.length === 0) return null;
  return (
    <Pressable
      accessibilityRole="button"
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      onPress={onPress}
    >
      <Column
        word="预警"
        colour="#F28A22"
        text=":商品品质问题率触碰门槛值1次，处罚期间再次触碰门槛值，将停采30天。"
        products={yellow}
      />
      <Column
        word="停采"
        colour="#F54235"
        text=":商品品质问题率触碰门槛值2次，商品停采30天。解除处罚后才能再次售卖。"
        products={red}
      />
    </Pressable>
  );
}

interface ColumnProps {
  word: string;
  colour: string;
  /**
   * Follows `word` without a space, so it starts with its own colon. Only `word` takes the colour.
   */
  text: string;
  products: WarnedProduct[];
}

function Column({ word, colour, text, products }: ColumnProps) {
  // A column without products gives up its place, and `flex: 1` lets the other one fill the row.
  // The caller has made sure that one of them has products.
  if (products.length === 0) return null;
  return (
    <View style={styles.column}>
      <Text style={styles.text}>
        <Text style={{ color: colour }}>{word}</Text>
        {text}
      </Text>
      {products.map(({ skuId, skuName }) => (
        <Text key={skuId} style={styles.text} numberOfLines={1}>{words`${skuId}-${skuName}`}</Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    backgroundColor: '#FFFFFF',
    paddingHorizontal: 15,
    paddingTop: 4,
    paddingBottom: 12,
    gap: 12,
  },
  pressed: { backgroundColor: '#F7F8F9' },
  column: { flex: 1 },
  text: { fontSize: 12, lineHeight: 18, color: '#515254' },
});
