/*
 * Draws the menu's rows in a box of limited height. `Popup` passes the data, the sizes and the
 * theme, and decides where the box stands; a press goes back to it through `onPressItem`. The
 * component holds no state, so the marked row is simply the one whose position equals `index`.
 */
import { CStyleSheet, FlatList, Text, TouchableOpacity, View } from '../../primitivesIndex';
import type { Theme } from '../../theme/resolve';
import { menuShadow } from './shadow';
import type { MenuItem, PopupProps } from './types';

interface Props extends PopupProps {
  data: readonly MenuItem[];
  itemHeight: number;
  /**
   * Limits the rows alone; the padding of the box comes on top.
   */
  maxHeight: number;
  theme: Theme;
  onPressItem: (item: MenuItem, index: number) => void;
}

/** The menu's box with its rows; it scrolls when they are too many. */
export function MenuList(props: Props) {
  const { data, itemHeight, maxHeight, maxWidth = 88, itemWidth = 0, theme, renderItem } = props;

  function drawRow(item: MenuItem, index: number) {
    const isSelected = index === props.index;
    // The caller's styles come in two sets of wrapper, cell and text. Without an `index` no row is
    // selected and all rows take the inactive set.
    const [row, cell, text] = isSelected
      ? [props.activeItemWrapper, props.activeItemStyle, props.activeTextStyle]
      : [props.inActiveItemWrapper, props.inActiveItemStyle, props.inActiveTextStyle];
    const isLast = index === data.length - 1;
    // The height stands last in the row's style, so a wrapper style cannot change it. The test for
    // scrolling multiplies the same `itemHeight` by the number of rows and would be wrong
    // otherwise.
    return (
      <TouchableOpacity
        accessibilityRole="menuitem"
        accessibilityState={{ selected: isSelected }}
        activeOpacity={props.itemActiveOpacity ?? 0.7}
        style={[looks.row, !isLast && looks.line, row, { height: itemHeight }]}
        onPress={() => props.onPressItem(item, index)}
      >
        <View style={[looks.cell, cell]}>
          {renderItem ? (
            renderItem({ item, index, isSelected })
          ) : (
            <Text
              numberOfLines={1}
              style={[
                { fontSize: theme.$font_size_hint as number, color: theme.$text_color_secondary as string },
                text,
              ]}
            >
              {typeof item === 'string' ? item : item.label}
            </Text>
          )}
        </View>
      </TouchableOpacity>
    );
  }

  // The 4 added to the height makes up for the box's vertical padding of 2 at both ends. With rows
  // of 44 and a limit of 132, three rows fit exactly and stay still, while four need 176 and
  // scroll. The limits follow `contentStyle` and so win over it.
  return (
    <View
      accessibilityRole="menu"
      style={[
        looks.box,
        props.contentStyle,
        { maxWidth, maxHeight: maxHeight + 4 },
        itemWidth > 0 && { width: itemWidth },
      ]}
    >
      <FlatList
        data={data}
        keyExtractor={(_, index) => `menusIndex${index}`}
        renderItem={({ item, index }) => drawRow(item, index)}
        scrollEnabled={itemHeight * data.length > maxHeight}
        showsVerticalScrollIndicator={false}
      />
    </View>
  );
}

const looks = CStyleSheet.create({
  box: { borderRadius: 4, paddingVertical: 2, backgroundColor: '$container_bg_color', ...menuShadow },
  row: { backgroundColor: '$container_bg_color' },
  line: { borderBottomWidth: CStyleSheet.hairlineWidth, borderColor: '$border_color' },
  cell: { flex: 1, paddingHorizontal: 12, alignItems: 'center', justifyContent: 'center' },
});
