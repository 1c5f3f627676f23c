/*
 * Draws a tile with a name, an optional coloured mark before it and the value underneath, and a
 * grid of such tiles. Unlike the name's mark, the value's row is drawn in any case, so tiles
 * without a value keep their arrow in the same place. The grid passes styles and line limits on to
 * the tiles and adds the index to what `onPress` reports.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { type NamedParts, useNamedParts } from '../../common/useNamedParts';
import { CommonIcon } from '../../display/CommonIcon/CommonIcon';
import { Grid } from '../../layout/Grid/Grid';
import { CStyleSheet, Text, TouchableOpacity, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';
import { type TileGridProps, tileGridLook } from './tileGrid';

interface StoreRecord {
  name?: string;
  value?: number | string | null;
  /** The colour of a mark before the name. */
  color?: string | null;
  /** "Page": a press opens a page. */
  jump_type?: string | null;
}

interface Props<Quota> {
  data: Quota;
  /**
   * The tile reports only its record. GridStoreQuotas calls its own `onPress` with the index as
   * well.
   */
  onPress?: (quota: Quota) => void;
  /** The maximum number of lines of the value. */
  numberOfLines?: number;
  /** The maximum number of lines of the name. */
  numberOfDescLines?: number;
  style?: StyleProp<Themed<ViewStyle>>;
  styles?: NamedParts<typeof looks>;
}

/** A value under its name. */
export function StoreQuota<Quota extends StoreRecord>(props: Props<Quota>) {
  // These defaults also apply in the grid, which passes on undefined for a limit that its caller
  // left out.
  const { data, onPress, numberOfLines = 1, numberOfDescLines = 1, style } = props;
  const styles = useNamedParts(looks, props.styles);
  return (
    <TouchableOpacity activeOpacity={1} style={[styles.itemWrap, style]} onPress={() => onPress?.(data)}>
      <View style={styles.labelWrap}>
        {data.color ? <View style={[mark, { backgroundColor: data.color }]} /> : null}
        <Text numberOfLines={numberOfDescLines} style={styles.labelText}>
          {data.name}
        </Text>
      </View>
      <View style={styles.valueWrap}>
        <Text numberOfLines={numberOfLines} style={styles.valueText}>
          {data.value}
        </Text>
        {data.jump_type === 'Page' && (
          <CommonIcon name="ic_arrow_right" size={12} color="$text_color_sub" style={styles.icon} />
        )}
      </View>
    </TouchableOpacity>
  );
}

/** Store tiles in three columns. */
export function GridStoreQuotas<Quota extends StoreRecord>(props: TileGridProps<Quota, Props<Quota>>) {
  // `style` belongs to the grid as a whole and `styles` to the parts of each tile. The remaining
  // props are spread after the defaults, so a caller can replace the three columns or the spaces.
  // Each tile also gets a background of its own, which wins over the one in `itemWrap`, even if
  // the caller's `styles` set it.
  const { style, styles, numberOfLines, numberOfDescLines, onPress, ...grid } = props;
  return (
    <Grid
      columns={3}
      horizontalSpace={25}
      verticalSpace={20}
      {...grid}
      style={[tileGridLook, style]}
      renderItem={(quota, index) => (
        <StoreQuota
          data={quota}
          {...{ numberOfLines, numberOfDescLines, styles }}
          style={{ backgroundColor: '$container_bg_color' }}
          onPress={() => onPress?.(quota, index)}
        />
      )}
    />
  );
}

/**
 * Kept out of `looks`, so callers can't restyle it by name; only its colour comes from the record.
 */
const mark = { width: 4, height: 14, marginRight: 8, borderRadius: 3 };

/**
 * `labelText` may shrink, so that a long name stays beside its mark within the tile.
 */
const looks = CStyleSheet.create({
  itemWrap: { width: '100%', backgroundColor: '$crm_content_bg_color' },
  labelWrap: { flexDirection: 'row', alignItems: 'center' },
  labelText: { flexShrink: 1, color: '$text_color_sub', fontSize: '$font_size' },
  valueWrap: { marginTop: 10, flexDirection: 'row', alignItems: 'center' },
  valueText: { color: '$text_color', fontSize: '$font_size_xl', fontWeight: 'bold' },
  icon: { top: 2, marginLeft: 2 },
});
