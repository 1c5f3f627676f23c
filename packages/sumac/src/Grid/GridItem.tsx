/*
 * Draws a cell whose measures come from the grid above it through `useProps`. The outer view takes
 * the cell's share of the row and holds the gaps, the inner one carries the background, the lines
 * and the content.
 */
import type { ReactNode } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { PressArea } from '../foundation/PressArea';
import { type PartStyles, type StyleOverrides, useStyleNew, useThemeNew } from '../foundation/styles';
import type { Tokens } from '../foundation/tokens';
import { useProps } from './Grid';

export interface GridItemProps {
  /** The cell's content: an icon, a block of numbers. */
  renderContent?: ReactNode;
  text?: string;
  onPress?: () => void;
  /**
   * Goes to the inner box as its last style, so it can override the lines and the background but
   * not the cell's width.
   */
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
}

const gridItemStyles = (tokens: Tokens) =>
  ({
    wrapper: {
      flexGrow: 1,
      alignItems: 'center',
      justifyContent: 'center',
      paddingVertical: tokens.grid_item_padding_v,
      backgroundColor: tokens.container_bg_color,
    },
    textStyle: {
      fontSize: tokens.font_size_sm,
      lineHeight: tokens.font_size_sm_line_height,
      color: tokens.text_color_secondary,
    },
  }) satisfies PartStyles;

/** Rounded widths may add up to slightly more than the row, and the last cell would wrap. */
const hairLess = { marginRight: -0.01 };

/** One cell of a `Grid`. */
export function GridItem({ renderContent, text, onPress, style, styles: overrides }: GridItemProps) {
  const { columnNum = 4, gutter = 0, border = 0, borderColor, direction = 'column' } = useProps();
  const tokens = useThemeNew();
  const styles = useStyleNew(gridItemStyles, overrides);
  const inRow = direction === 'row';
  // With a gutter this is `false`, which a style list ignores.
  const lines = !gutter && {
    borderRightWidth: border,
    borderBottomWidth: border,
    borderColor: borderColor ?? tokens.border_color,
  };
  // Used only if the cell has both content and text.
  const gap = inRow
    ? { marginLeft: tokens.grid_item_text_margin_l }
    : { marginTop: tokens.grid_item_text_margin_t };
  // The right padding counts within the width. In a grid 320 wide with a gutter of 8 and three
  // columns, 312 remain beside the grid's left padding, so each cell gets 104 and its box 96.
  return (
    <View style={[hairLess, { width: `${100 / columnNum}%`, paddingRight: gutter, marginTop: gutter }]}>
      <PressArea onPress={onPress} style={{ flexGrow: 1 }}>
        <View style={[styles.wrapper, inRow && { flexDirection: 'row' }, lines, style]}>
          {renderContent}
          {text ? <Text style={[styles.textStyle, renderContent ? gap : undefined]}>{text}</Text> : null}
        </View>
      </PressArea>
    </View>
  );
}
