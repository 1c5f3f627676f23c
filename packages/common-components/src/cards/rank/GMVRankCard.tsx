/*
 * Draws a card with a header, an optional picture, a rank with its unit, and two lines that each
 * put a figure between a label and a unit. The texts come from `data`, and `header` goes on to the
 * header component. One local helper draws both lines, so they differ only in their texts and in
 * the style of their row.
 */
import type { ComponentProps } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { type NamedParts, useNamedParts } from '../../common/useNamedParts';
import { Header } from '../../layout/Header/Header';
import { CStyleSheet, FastImage, Text, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';

type Figure = string | number | null;

interface Props {
  data: {
    rank?: Figure;
    randUnit?: string | null;
    lastDesc?: string | null;
    last?: Figure;
    lastUnit?: string | null;
    nextDesc?: string | null;
    next?: Figure;
    nextUnit?: string | null;
    uri?: string | null;
  };
  header?: ComponentProps<typeof Header>;
  style?: StyleProp<Themed<ViewStyle>>;
  styles?: NamedParts<typeof looks>;
}

/** A sales rank, and the distance to the ranks above and below. */
export function GMVRankCard({ data, header, style, ...props }: Props) {
  // `looks` is declared further down, which works because it is read when the card renders, after
  // the module has loaded.
  const styles = useNamedParts(looks, props.styles);
  // Only the label shrinks, so a long one is cut off while the figure and the unit stay whole.
  const comparison = (place: object, label?: string | null, figure?: Figure, unit?: string | null) => (
    <View style={place}>
      <Text numberOfLines={1} style={[{ flexShrink: 1 }, styles.des]}>
        {label}
      </Text>
      <Text style={styles.number}>{figure}</Text>
      <Text style={styles.des}>{unit}</Text>
    </View>
  );
  // `showLine` stands before the spread, so `header` can switch it off. The header's style comes
  // after it and is merged, as the spread alone would drop the rounded corners.
  return (
    <View style={[styles.warp, style]}>
      <Header showLine {...header} style={[{ borderRadius: '$borderRadius_xl' }, header?.style]} />
      {data.uri ? <FastImage source={{ uri: data.uri }} resizeMode="contain" style={styles.image} /> : null}
      <View style={styles.body}>
        <View style={styles.left}>
          <Text style={styles.rank}>
            {data.rank}
            <Text style={styles.rankUnit}>{data.randUnit}</Text>
          </Text>
          {comparison(styles.last, data.lastDesc, data.last, data.lastUnit)}
          {comparison(styles.next, data.nextDesc, data.next, data.nextUnit)}
        </View>
      </View>
    </View>
  );
}

/**
 * The body's 121 less 16 and 27 of padding leaves 78 for the three lines. The unit is nested in
 * the bold rank and would inherit its weight without a `fontWeight` of its own.
 */
const looks = CStyleSheet.create({
  warp: { overflow: 'hidden', borderRadius: '$borderRadius_xl', backgroundColor: '$container_bg_color' },
  image: { width: 98, height: 98 },
  body: { height: 121, flexDirection: 'row', paddingHorizontal: 16, paddingTop: 16, paddingBottom: 27 },
  left: { flexShrink: 1 },
  rank: { color: '$text_color', fontSize: 26, fontWeight: 'bold' },
  rankUnit: { color: '$text_color', fontSize: '$font_size', fontWeight: 'normal' },
  last: { marginTop: 16, flexDirection: 'row' },
  next: { marginTop: 12, flexDirection: 'row', alignItems: 'center' },
  des: { color: '$text_color_sub', fontSize: '$font_size_hint' },
  number: { marginHorizontal: 4, color: '$text_color', fontSize: '$font_size_hint', fontWeight: 'bold' },
});
