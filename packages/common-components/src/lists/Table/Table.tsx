/*
 * Lays a table out as columns, because the fixed ones and the scrolling ones need separate
 * containers. At each render the rows go into a new `TableBean`, are sorted there if the caller
 * wants it, and come back as two lists of columns. Both lists are drawn by the same function, so
 * `renderItem` sees one continuous numbering.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { NamedParts } from '../../common/useNamedParts';
import { useNamedParts } from '../../common/useNamedParts';
import { LinearGradientView } from '../../display/LinearGradientView/LinearGradientView';
import { CStyleSheet, SideScroll, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';
import { TableBean, type TableBeanOptions } from './TableBean';

/** A cell with its column and row; rows that are shorter than the first one end in empty cells. */
export interface TableItem<Cell> {
  item: Cell | undefined;
  /**
   * Counts through both parts: with two fixed columns, the first scrolling one is 2.
   */
  x: number;
  /**
   * The place after sorting, so a row's number can change with the order. 0 is the title row as
   * long as the sorted range begins after it.
   */
  y: number;
}

export interface TableProps<Cell> extends Omit<TableBeanOptions<Cell>, 'data'> {
  data?: TableBeanOptions<Cell>['data'] | null;
  /** Sorts the rows at each render. */
  sort?: (a: Cell[], b: Cell[]) => number;
  renderItem: (cell: TableItem<Cell>) => ReactNode;
  renderItemBoxStyle?: (cell: TableItem<Cell>) => StyleProp<Themed<ViewStyle>>;
  style?: StyleProp<Themed<ViewStyle>>;
  styles?: NamedParts<typeof stylesDefault>;
}

/** Columns side by side: the first ones stay in place while the others scroll. */
export function Table<Cell>(props: TableProps<Cell>) {
  const { leftColumnNum = 1, sort, renderItem, renderItemBoxStyle, style } = props;
  const parts = useNamedParts(stylesDefault, props.styles);
  const data = props.data ?? [];
  const { sortStartRowIndex, sortEndRowIndex } = props;
  // The bean copies the rows, so sorting doesn't touch the caller's data. A range index left
  // undefined gets the bean's default.
  const table = new TableBean({ data, leftColumnNum, sortStartRowIndex, sortEndRowIndex });
  if (sort) table.sort(sort);

  // Later styles win: the look of the row, then that of the column, then what the caller returns
  // for this cell.
  const drawColumn = (cells: (Cell | undefined)[], x: number, look?: StyleProp<Themed<ViewStyle>>) => (
    <View key={x}>
      {cells.map((item, y) => {
        const cell = { item, x, y };
        const rowLook = y % 2 === 0 ? parts.oddRowBox : parts.evenRowBox;
        return (
          <View key={y} style={[parts.itemBox, rowLook, look, renderItemBoxStyle?.(cell)]}>
            {renderItem(cell)}
          </View>
        );
      })}
    </View>
  );

  // The shadow comes after the scrolling part and is placed absolutely, so it stays at the edge of
  // the fixed columns while the others pass beneath it. It ignores touches, and without fixed
  // columns it is left out.
  return (
    <View style={[parts.outBox, style]}>
      {table.transposedColumnTitle.map((cells, x) =>
        drawColumn(cells, x, x === leftColumnNum - 1 && parts.titleBox),
      )}
      <View style={parts.rightBox}>
        <SideScroll showsHorizontalScrollIndicator={false}>
          {table.transposedRightAll.map((cells, column) =>
            drawColumn(cells, column + leftColumnNum, parts.contentItemBox),
          )}
        </SideScroll>
        {leftColumnNum !== 0 && (
          <LinearGradientView
            pointerEvents="none"
            startColor="#d8d8d8"
            stopColor="#eeeeee"
            y1="100%"
            x2="100%"
            style={parts.shadow}
          />
        )}
      </View>
    </View>
  );
}

/**
 * The columns are laid out independently of each other. Their rows line up because the cells share
 * one fixed height, so a cell style that changes the height must do so for the whole row.
 */
export const stylesDefault = CStyleSheet.create({
  outBox: { flexDirection: 'row' },
  itemBox: {
    minWidth: 100,
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 4,
    paddingHorizontal: 5,
  },
  // Counted from one, as people do.
  oddRowBox: { backgroundColor: '$page_bg_color' },
  evenRowBox: { backgroundColor: '$container_bg_color' },
  rightBox: { flexDirection: 'row', flexShrink: 1 },
  shadow: { position: 'absolute', left: 0, height: '100%', width: 4, opacity: 0.2 },
  titleBox: {},
  contentItemBox: {},
});
