import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { type PartStyles, type StyleOverrides, useStyleNew, useThemeNew } from '../foundation/styles';
import { WithProvideProps } from '../foundation/wrappers';

export interface GridProps {
  columnNum?: number;
  /** The gap between cells and at the sides. With a gap there are no lines. */
  gutter?: number;
  /** How wide the lines between the cells are. */
  border?: number;
  borderColor?: string;
  /** A cell's text below its content, or beside it. */
  direction?: 'column' | 'row';
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
  children?: ReactNode;
}

const gridStyles = () =>
  ({ wrapper: { flexDirection: 'row', flexWrap: 'wrap', width: '100%' } }) satisfies PartStyles;

function GridView({ gutter = 0, border = 0, borderColor, style, styles, children }: GridProps) {
  const { wrapper } = useStyleNew(gridStyles, styles);
  const { border_color } = useThemeNew();
  // The grid draws the lines above and on the left, each cell those below and on the right.
  const lines = !gutter && {
    borderTopWidth: border,
    borderLeftWidth: border,
    borderColor: borderColor || border_color,
  };
  return <View style={[wrapper, style, { paddingLeft: gutter, marginTop: -gutter }, lines]}>{children}</View>;
}

const { hoc, useProps } = WithProvideProps(GridView);

/** Cells in equal columns. Each `GridItem` below reads the grid's properties with `useProps`. */
export const Grid = Object.assign(hoc, { displayName: 'Grid' });
export { useProps };
