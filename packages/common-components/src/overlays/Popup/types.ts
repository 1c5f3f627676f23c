import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { Theme, Themed } from '../../theme/resolve';
import type { MenuShape } from './placement';

type Look = StyleProp<Themed<ViewStyle>>;
export type MenuItem = string | { label?: string };

/** How the rows look, selected or not. */
export interface RowLooks {
  activeItemWrapper?: Look;
  inActiveItemWrapper?: Look;
  activeItemStyle?: Look;
  inActiveItemStyle?: Look;
  activeTextStyle?: StyleProp<Themed<TextStyle>>;
  inActiveTextStyle?: StyleProp<Themed<TextStyle>>;
}

export interface PopupProps<Item extends MenuItem = MenuItem> extends Partial<MenuShape>, RowLooks {
  data?: readonly Item[] | null;
  /** The index of the selected item. */
  index?: number;
  maxWidth?: number;
  /** A fixed width of the menu. */
  itemWidth?: number;
  trianglePosition?: 'left' | 'right' | 'center';
  activeOpacity?: number;
  itemActiveOpacity?: number;
  onShow?: () => void;
  onClose?: () => void;
  onClick?: (item: Item, index: number) => void;
  renderItem?: (row: { item: Item; index: number; isSelected: boolean }) => ReactNode;
  style?: Look;
  contentStyle?: Look;
  /** The colour of the layer behind the menu. */
  backgroundColor?: string;
  theme?: Theme;
  children?: ReactNode;
}
