import { Children, cloneElement, isValidElement, type ReactElement, type ReactNode } from 'react';
import { type ColorValue, View } from 'react-native';
import { type StyleOverrides, useThemedStyles } from '../theme/themedStyles';
import { Item, type ItemProps } from './Item';
import { tabBarStyles } from './styles';

interface TabBarProps {
  /** The background of the row of buttons. */
  barTintColor?: ColorValue;
  tintColor?: ColorValue;
  unselectedTintColor?: ColorValue;
  styles?: StyleOverrides;
  /** One `TabBar.Item` a tab; its children are the tab's content. */
  children?: ReactNode;
}

/** The content of the selected tab above a row of tab buttons. Only that one tab's content is mounted. */
export function TabBar({
  barTintColor = 'white',
  tintColor = '#108ee9',
  unselectedTintColor = '#888',
  styles: overrides,
  children,
}: TabBarProps) {
  const styles = useThemedStyles(tabBarStyles, overrides);
  const tabs = Children.toArray(children).filter((tab): tab is ReactElement<ItemProps> =>
    isValidElement(tab),
  );
  const selected = tabs.filter(tab => tab.props.selected).at(-1) ?? tabs[0];
  return (
    <View style={styles.tabbar}>
      <View style={styles.content}>
        {selected && (
          <View key={selected.key} style={[styles.contentItem, styles.contentItemSelected]}>
            {selected.props.children}
          </View>
        )}
      </View>
      <View style={[styles.tabs, { backgroundColor: barTintColor }]} accessibilityRole="tablist">
        {tabs.map(tab => cloneElement(tab, { tintColor, unselectedTintColor, styles: overrides }))}
      </View>
    </View>
  );
}
TabBar.Item = Item;
