/*
 * Draws children as rows with a divider between them and hands the group's size down to the cells
 * through context. The release rules decide the divider's height and whether children are
 * flattened, and the theme gives its inset. `withDividers` then puts the finished divider element
 * between the rows.
 */
import { createContext, type ReactNode, useMemo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { thinLine, withDividers } from '../foundation/dividers';
import { useRelease } from '../foundation/release';
import { type StyleOverrides, useStyleNew, useThemeNew } from '../foundation/styles';
import type { Tokens } from '../foundation/tokens';

/**
 * The intersection accepts other strings too, yet keeps 'sm' and 'lg' as suggestions in editors.
 */
export type CellSize = 'sm' | 'lg' | (string & {});

/** What a group passes to its cells. Cells outside a group are small. */
export const CellContent = createContext<{ groupSize?: CellSize }>({ groupSize: 'sm' });

export interface CellGroupProps {
  size?: CellSize;
  /** Dividers touch both edges of the group. */
  fill?: boolean;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
  children?: ReactNode;
}

const cellGroupStyles = (tokens: Tokens) => ({
  wrapper: { backgroundColor: tokens.container_bg_color },
  divider: { backgroundColor: tokens.border_color },
});

/** Rows on one background with a thin line between neighbours. */
export function CellGroup({ size, fill = false, style, styles: overrides, children }: CellGroupProps) {
  const { flatten, dividerHeight } = useRelease().rules.cellGroup;
  const { divider_padding } = useThemeNew();
  const styles = useStyleNew(cellGroupStyles, overrides);
  // The object stays the same until `size` changes, so a redraw of the group alone doesn't redraw
  // the context's readers. A group without a size passes undefined, not the context's default
  // 'sm'.
  const content = useMemo(() => ({ groupSize: size }), [size]);
  const height = dividerHeight === 'hairline' ? StyleSheet.hairlineWidth : thinLine(dividerHeight);
  // The inset comes after `styles.divider`, so it wins over a `marginHorizontal` there unless
  // `fill` is set. The height comes first and can be replaced.
  const divider = (
    <View style={[{ height }, styles.divider, !fill && { marginHorizontal: divider_padding }]} />
  );
  return (
    <View style={[styles.wrapper, style]}>
      <CellContent value={content}>{withDividers(children, divider, flatten)}</CellContent>
    </View>
  );
}
