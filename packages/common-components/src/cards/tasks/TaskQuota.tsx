/*
 * Lays out figures with their labels as tiles that wrap into rows. The list passes through
 * entriesOf before it is mapped, and each tile takes an equal share of the row: 100 / 3 percent by
 * default, 25% with a lineNumber of 4. A press hands the whole tile back to the caller.
 */
import { entriesOf } from '../../common/commonUtils';
import { CStyleSheet, Text, TouchableOpacity, View } from '../../primitivesIndex';

interface Tile {
  /**
   * The index stands in when this is missing, so give keys if the tiles can change order.
   */
  key?: string | number;
  value?: string | number | null;
  label?: string | null;
}

interface Props<Item> {
  data?: readonly Item[] | null;
  /** Tiles in a row. */
  lineNumber?: number;
  /**
   * Without it the tiles have no button role and a press does nothing.
   */
  onPress?: (item: Item) => void;
}

/** The figures of all tasks, on the theme's colour. */
export const TaskQuota = <Item extends Tile>({ data, lineNumber = 3, onPress }: Props<Item>) => (
  <View style={styles.box}>
    {entriesOf(data).map((tile, index) => (
      <TouchableOpacity
        key={tile.key ?? index}
        accessibilityRole={onPress && 'button'}
        style={[styles.tile, { width: `${100 / lineNumber}%` }]}
        onPress={() => onPress?.(tile)}
      >
        <Text numberOfLines={1} style={styles.value}>
          {tile.value}
        </Text>
        <Text numberOfLines={2} style={styles.label}>
          {tile.label}
        </Text>
      </TouchableOpacity>
    ))}
  </View>
);

const styles = CStyleSheet.create({
  box: {
    paddingTop: 24,
    paddingHorizontal: 16,
    flexDirection: 'row',
    flexWrap: 'wrap',
    borderRadius: '$borderRadius_xl',
    backgroundColor: '$primary_color',
  },
  // Phones round widths, so the tiles may be slightly wider than the row.
  tile: { marginBottom: 24, marginRight: -0.01, alignItems: 'center' },
  value: { color: '$text_color_revert', fontSize: '$font_size_xl', fontFamily: 'DIN-Medium' },
  label: { marginTop: 6, color: '$text_color_revert', fontSize: '$font_size_hint', textAlign: 'center' },
});
