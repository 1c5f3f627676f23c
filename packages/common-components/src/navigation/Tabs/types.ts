import type { ReactNode, Ref } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { Themed } from '../../theme/resolve';
import type { UnderlineRule } from './underline';

type Box = StyleProp<Themed<ViewStyle>>;
type Label = StyleProp<Themed<TextStyle>>;

export type Tab = string | { label?: string; title?: string };

export interface TabsHandle {
  readonly currentIndex: number;
  updateTab: (index: number) => void;
}

/** The props of every tab bar. */
export interface BarProps<Item extends Tab> extends UnderlineRule {
  ref?: Ref<TabsHandle>;
  tabs?: readonly Item[] | null;
  /** Selected again at each render of the parent. */
  activeTab?: number;
  /** How many tabs share the bar's width. */
  visibleTabsCount?: number;
  /** Tabs are as wide as their content. */
  autoWidth?: boolean;
  /** The row scrolls where it is wider than the bar. */
  scrollEnable?: boolean;
  activeOpacity?: number;
  hideUnderLine?: boolean;
  /** The colours of the labels if `styles` sets none. The first is also the colour of the underline. */
  activeTextColor?: string;
  inactiveTextColor?: string;
  backgroundColor?: string;
  renderIcon?: (index: number, active: boolean) => ReactNode;
  renderExtra?: (index: number, tab: Item, active: boolean) => ReactNode;
  renderTabStyle?: (index: number, tab: Item, active: boolean) => Box;
  left?: ReactNode;
  right?: ReactNode;
  showSeperator?: boolean;
  onPress?: (tab: Item, index: number) => void;
  onChange?: (tab: Item, index: number) => void;
  /** Called when the underline has reached a pressed tab. */
  onTabChangeAnimationEnd?: (tab: Item, index: number) => void;
  style?: Box;
  /** Overrides of named parts. */
  styles?: { [part: string]: Themed<ViewStyle & TextStyle> | undefined };
}

export interface ScrollTabsProps<Item extends Tab = Tab> extends BarProps<Item> {
  renderTextStyle?: (index: number, active: boolean, activeColor: string, inactiveColor: string) => Label;
  /** Draws the whole tab. */
  renderTab?: (tab: Item, index: number, active: boolean) => ReactNode;
  /** Replaces the line under the bar. */
  seperator?: ReactNode;
}

export interface CapsuleTabsProps<Item extends Tab = Tab> extends BarProps<Item> {
  itemHeight?: number;
  renderTextStyle?: (index: number, tab: Item, active: boolean) => Label;
  renderTab?: (tab: Item, index: number, active: boolean) => ReactNode;
  /** Between two capsules. */
  seperator?: ReactNode;
}
