import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { isEmpty } from '../../common/commonUtils';
import { type NamedParts, useNamedParts } from '../../common/useNamedParts';
import { DEVICE_WIDTH } from '../../device';
import { CStyleSheet, Text, TouchableOpacity } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';
import { SortMark } from './SortMark';
import { canSort, comparisonBy, nextStatus, type SortableCell, type SortStatus } from './sorting';
import { Table, type TableItem, type TableProps } from './Table';

interface Props extends Omit<TableProps<SortableCell>, 'sort' | 'renderItem' | 'styles'> {
  /** The width that the columns share: all of them up to four, or as many as `columns` says. */
  width?: number;
  columns?: number;
  styles?: NamedParts<typeof looks>;
}

/** A table of texts. A press on a title sorts the rows by that column if it holds numbers or dates. */
export function SortableTable(props: Props) {
  const { width = DEVICE_WIDTH, columns, leftColumnNum = 0, style, styles, ...table } = props;
  const data = props.data ?? [];
  const parts = useNamedParts(looks, styles);
  // The whole table has one sort order. A press on another column continues from it.
  const [{ column, status }, setSorted] = useState<{ column: number; status: SortStatus }>({
    column: -1,
    status: 'default',
  });
  const titles = data[0];
  if (isEmpty(data) || !titles) return null;

  const sharing = columns || (titles.length < 5 && titles.length);
  const cellWidth = sharing ? { width: width / sharing, minWidth: 0 } : undefined;

  function boxStyle(cell: TableItem<SortableCell>): StyleProp<Themed<ViewStyle>> {
    const look = {
      borderBottomWidth: CStyleSheet.hairlineWidth,
      borderColor: '$border_color',
      justifyContent: cell.x === 0 ? 'flex-start' : 'flex-end',
      backgroundColor: cell.y === 0 ? '$page_bg_color' : '$container_bg_color',
    } as const;
    return [cellWidth, look, props.renderItemBoxStyle?.(cell)];
  }

  function drawCell({ item, x, y }: TableItem<SortableCell>) {
    const content = item?.content ?? '';
    if (y > 0) return <Text style={x === 0 ? parts.textTitleLeft : parts.textContent}>{content}</Text>;
    return (
      <TouchableOpacity
        accessibilityRole="button"
        style={titleArea}
        onPress={() => setSorted({ column: x, status: nextStatus(status) })}
      >
        <Text style={parts.texTitleTop}>{content}</Text>
        {canSort(item) && <SortMark status={x === column ? status : 'default'} style={parts.sortMark} />}
      </TouchableOpacity>
    );
  }

  return (
    <Table
      {...table}
      data={data}
      leftColumnNum={leftColumnNum}
      sort={comparisonBy(column, titles[column], status)}
      renderItem={drawCell}
      renderItemBoxStyle={boxStyle}
      style={[width ? { width } : null, style]}
    />
  );
}

const titleArea = {
  flexDirection: 'row',
  flexShrink: 1,
  alignItems: 'center',
  // The whole height of the cell can be pressed.
  alignSelf: 'stretch',
} as const;

const looks = CStyleSheet.create({
  texTitleTop: { color: '$text_color_secondary', fontSize: '$font_size_tag', flexShrink: 1 },
  sortMark: { marginLeft: 6 },
  textTitleLeft: { fontWeight: 'bold', color: '$text_color', fontSize: '$font_size_hint' },
  textContent: { color: '$text_color', fontSize: '$font_size_hint' },
});
