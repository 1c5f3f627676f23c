import type { ComponentProps, ReactNode } from 'react';
import { CStyleSheet, View } from '../../primitivesIndex';
import { TouchBox } from '../TouchBox/TouchBox';
import { EqualRows } from './EqualRows';

type Style = ComponentProps<typeof View>['style'];

interface Props<Item> {
  data?: readonly Item[] | null;
  columns?: number;
  verticalSpace?: number;
  horizontalSpace?: number;
  renderItem: (item: Item, index: number) => ReactNode;
  onPress?: (item: Item, index: number) => void;
  /** Stands under the rows. */
  content?: ReactNode;
  style?: Style;
  itemStyle?: Style;
}

/** Cells in a fixed number of columns. */
export function Grid<Item>(props: Props<Item>) {
  const { data, columns = 4, verticalSpace = 12, horizontalSpace = 12, renderItem, onPress } = props;
  return (
    <View style={[styles.grid, props.style]}>
      <EqualRows data={data} columns={columns} vertical={verticalSpace} horizontal={horizontalSpace}>
        {({ item, index, space }) => (
          <TouchBox
            key={index}
            accessibilityRole="button"
            activeOpacity={1}
            style={[styles.cell, props.itemStyle, space]}
            onPress={onPress && item !== undefined ? () => onPress(item, index) : undefined}
          >
            {item !== undefined && renderItem(item, index)}
          </TouchBox>
        )}
      </EqualRows>
      {props.content}
    </View>
  );
}

const styles = CStyleSheet.create({
  grid: { backgroundColor: '$container_bg_color', paddingHorizontal: 16, paddingVertical: 12 },
  cell: { backgroundColor: '$container_bg_color' },
});
