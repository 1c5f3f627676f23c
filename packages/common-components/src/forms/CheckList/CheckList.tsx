/*
 * Draws a wrapping row of chips from `data` and keeps no state of its own. A press on a chip's
 * close mark builds a filtered copy of the list and hands it to the caller, and the row follows
 * whatever `data` comes back.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { CStyleSheet, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';
import { CheckListTag } from './CheckListTag';

interface Props<Item extends { label?: string }> {
  /**
   * Null or missing data draws an empty row. A null entry gets no chip but keeps its place: with
   * `[null, a]`, a is reported with index 1, and the `items` left after deleting it are `[null]`.
   */
  data?: readonly Item[] | null;
  onPressItem?: (item: Item, index: number) => void;
  /** The list doesn't change before the caller passes the new `items`. */
  onPressDelete?: (deleted: { items: Item[]; item: Item; index: number }) => void;
  style?: StyleProp<Themed<ViewStyle>>;
  styles?: {
    itemTextStyle?: StyleProp<Themed<TextStyle>>;
    itemWrapperStyle?: StyleProp<Themed<ViewStyle>>;
  };
}

/** Chips that can be taken away one by one. */
export function CheckList<Item extends { label?: string }>(props: Props<Item>) {
  const { onPressItem, onPressDelete, style, styles } = props;
  const data = props.data ?? [];
  return (
    <View style={[looks.row, style]}>
      {data.map(
        (item, index) =>
          item && (
            <CheckListTag
              key={index}
              label={item.label}
              style={[looks.item, styles?.itemWrapperStyle]}
              textStyle={styles?.itemTextStyle}
              onPress={onPressItem && (() => onPressItem(item, index))}
              onPressDelete={() =>
                onPressDelete?.({ items: data.filter((_item, place) => place !== index), item, index })
              }
            />
          ),
      )}
    </View>
  );
}

const looks = CStyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', backgroundColor: '$container_bg_color' },
  item: { marginRight: 8, marginBottom: 12 },
});
