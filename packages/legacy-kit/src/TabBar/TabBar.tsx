import { Children, cloneElement, isValidElement, type ReactElement, type ReactNode } from 'react';
import { type ColorValue, View } from 'react-native';
import { type StyleOverrides, useThemedStyles } from '../theme';
import { Item, type ItemProps } from './Item';
import { tabBarStyles } from './styles';

interface TabBarProps {
  /** The background of the row of buttons. */
  barTintColor?: ColorValue;
  tintColor?: ColorValue;
  unselectedTintColor?: ColorValue;
  styles?: StyleOverrides;
  /** One `TabBar.Item` for each tab; its children are the tab's content. */
  children?: ReactNode;
}

/** The content of the selected tab above a row of tab buttons. Only that one tab's content is mounted. */
export function TabBar({
  barTintColor = 'white',
  tintColor = '#108ee9',
  unselectedTintColor = '#888',
  styles,
  children,
}: TabBarProps) {
  const parts = useThemedStyles(tabBarStyles, styles);
  const tabs = Children.toArray(children).filter((tab): tab is ReactElement<ItemProps> =>
    isValidElement(tab),
  );
  const selected = tabs.filter(tab => tab.props.selected).at(-1) ?? tabs[0];
  return (
    <View style={parts.tabbar}>
      <View style={parts.content}>
        {selected && (
          <View key={selected.key} style={[parts.contentItem, parts.contentItemSelected]}>
            {selected.props.children}
          </View>
        )}
      </View>
      <View style={[parts.tabs, { backgroundColor: barTintColor }]} accessibilityRole="tablist">
        {tabs.map(tab => cloneElement(tab, { tintColor, unselectedTintColor, styles }))}
      </View>
    </View>
  );
}
TabBar.Item = Item;
