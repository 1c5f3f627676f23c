import type { ComponentProps, ReactNode } from 'react';
import { View } from '../../primitivesIndex';

interface Cell<Item> {
  /** Undefined for the cells that fill up the last row. */
  item: Item | undefined;
  /** The item's index in the given list. */
  index: number;
  /** The cell's share of the row and its margins, as a style for the cell's outer view. */
  space: { flex: number; marginTop: number; marginRight: number };
}

interface Props<Item> {
  data?: readonly Item[] | null;
  columns: number;
  /** The gaps between rows, and between the cells of a row. */
  vertical: number;
  horizontal: number;
  rowStyle?: ComponentProps<typeof View>['style'];
  children: (cell: Cell<Item>) => ReactNode;
}

/** Rows of equally wide cells; the last one is filled up with empty cells. */
export function EqualRows<Item>(props: Props<Item>) {
  const { columns, vertical, horizontal, rowStyle, children } = props;
  // Servers also send null among the items, or in place of the list.
  const data: readonly Item[] = Array.isArray(props.data) ? props.data : [];
  const items = data.flatMap((item, index) => (item === null ? [] : [{ item, index }]));
  return Array.from({ length: Math.ceil(items.length / columns) }, (_, row) => (
    <View key={row} style={[{ flexDirection: 'row' }, rowStyle]}>
      {Array.from({ length: columns }, (_, column) => {
        const place = row * columns + column;
        const { item, index } = items[place] ?? { item: undefined, index: data.length + place };
        const space = {
          flex: 1,
          marginTop: row > 0 ? vertical : 0,
          marginRight: column < columns - 1 ? horizontal : 0,
        };
        return children({ item, index, space });
      })}
    </View>
  ));
}
