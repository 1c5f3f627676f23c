import { SideScroll } from '@zv/phone';
import { isValidElement, memo, type ReactNode } from 'react';
import { ScrollView, Text, View, type ViewStyle } from 'react-native';
import { type PartStyle, type StyleOverrides, useThemedStyles } from '../theme';
import { type CellLook, RankCorner } from './RankCorner';
import { tableStyles } from './styles';

export interface TableColumn<Row> {
  /** A text, or an element drawn in place of the header cell. */
  title?: ReactNode;
  dataIndex?: string;
  width?: number;
  /** Stays at the left while the others scroll. */
  fixed?: boolean;
  /** Gives the cell's content, or a record of styles for the plain cell. */
  // biome-ignore lint/suspicious/noExplicitAny: each column knows the type of its own field
  render?: (value: any, index: number, row: Row) => ReactNode | CellLook;
  /** How many leading rows get a numbered corner. */
  rank?: number;
}

interface TableProps<Row> {
  columns?: TableColumn<Row>[];
  dataSource?: readonly Row[];
  /** The field that identifies a row. */
  rowKey?: string;
  /** Whether the columns that are not fixed scroll, and whether they scroll horizontally. */
  scrollView?: boolean;
  horizontal?: boolean;
  styles?: StyleOverrides;
}

/** Rows of data by columns; fixed columns stand beside the scrolling ones. */
export function Table<Row extends object>({
  columns = [],
  dataSource = [],
  rowKey = 'id',
  scrollView = true,
  horizontal = true,
  styles,
}: TableProps<Row>) {
  const parts = useThemedStyles(tableStyles, styles);
  const fixed = columns.filter(column => column.fixed);
  const others = columns.filter(column => !column.fixed);
  const draw = (column: TableColumn<Row>, position: number) => (
    <Column
      key={position}
      column={column}
      rows={dataSource}
      rowKey={rowKey}
      parts={parts}
      edge={position === 0 ? parts.firstCell : undefined}
    />
  );
  const scrolling = others.map((column, index) => draw(column, fixed.length + index));
  const Scroll = horizontal ? SideScroll : ScrollView;
  return (
    <View style={parts.wrapper}>
      {fixed.map(draw)}
      {scrollView && others.length > 0 ? (
        <Scroll nestedScrollEnabled bounces={false} style={{ flexShrink: 1 }}>
          {scrolling}
        </Scroll>
      ) : (
        scrolling
      )}
    </View>
  );
}

interface ColumnProps<Row> {
  column: TableColumn<Row>;
  rows: readonly Row[];
  rowKey: string;
  parts: Record<keyof ReturnType<typeof tableStyles>, PartStyle>;
  edge?: ViewStyle;
}

function Column<Row extends object>({ column, rows, rowKey, parts, edge }: ColumnProps<Row>) {
  const width = column.width !== undefined && { width: column.width };
  return (
    <View style={parts.column}>
      {isValidElement(column.title) ? (
        column.title
      ) : (
        <View style={[parts.header, edge, width]}>
          <Text style={parts.headerText}>{column.title}</Text>
        </View>
      )}
      {rows.map((row, index) => (
        <Cell
          key={String((row as Record<string, ReactNode>)[rowKey] ?? index)}
          {...{ column, row, index, parts, edge }}
        />
      ))}
    </View>
  );
}

interface CellProps<Row> extends Pick<ColumnProps<Row>, 'column' | 'parts' | 'edge'> {
  row: Row;
  index: number;
}

/** Memoised, so that new rows don't redraw the others. */
const Cell = memo(function Cell<Row extends object>({ column, row, index, parts, edge }: CellProps<Row>) {
  const width = column.width !== undefined && { width: column.width };
  const record = row as Record<string, ReactNode>;
  const value = column.dataIndex === undefined ? undefined : record[column.dataIndex];
  const rendered = column.render?.(value, index, row);
  const look = isLook(rendered) ? rendered : undefined;
  const isPlain = look || rendered === undefined || rendered === null || typeof rendered === 'boolean';
  const content = isPlain ? value : rendered;
  return (
    <View style={[parts.cell, edge, width, look?.cellStyle]}>
      {isValidElement(content) ? (
        content
      ) : (
        <Text numberOfLines={2} style={[parts.cellText, look?.cellTextStyle]}>
          {content as ReactNode}
        </Text>
      )}
      {index < (column.rank ?? 0) && (
        <RankCorner index={index} look={look} corner={parts.rank} text={parts.rankText} />
      )}
    </View>
  );
}) as <Row extends object>(props: CellProps<Row>) => ReactNode;

const isLook = (rendered: unknown): rendered is CellLook =>
  typeof rendered === 'object' && rendered !== null && !isValidElement(rendered) && !Array.isArray(rendered);
