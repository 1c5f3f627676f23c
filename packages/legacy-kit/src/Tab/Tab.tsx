import { useState } from 'react';
import { Pressable, type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { RemoteIcon } from '../RemoteIcon/RemoteIcon';
import { type StyleFactory, type StyleOverrides, useThemedStyles } from '../theme';

interface TabItem {
  label: string;
  value?: unknown;
  /** A picture after the label, and the one shown while the tab is chosen. */
  icon?: string;
  iconChecked?: string;
}

interface TabProps {
  items?: TabItem[];
  /** The tab chosen at first; later changes are ignored. */
  initIndex?: number;
  /** Called at every press, also on the chosen tab. */
  onTabClick?: (item: TabItem) => void;
  /** Called when the user chooses another tab. */
  onChange?: (item: TabItem, index: number) => void;
  tabTextStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
}

const tabStyles = (tokens => ({
  wrapper: { flexDirection: 'row', alignItems: 'center', backgroundColor: tokens.$fill_base },
  tab: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 12,
  },
  tabText: { fontSize: tokens.$font_size_base, color: tokens.$color_text_base, fontWeight: 'bold' },
  checked: { color: tokens.$global_base },
})) satisfies StyleFactory<string>;

const emptyItems: TabItem[] = [
  { label: '', value: '' },
  { label: '', value: '', icon: '', iconChecked: '' },
];

/** A row of equally wide text tabs. It stores itself which tab is chosen. */
export function Tab({
  items = emptyItems,
  initIndex = 0,
  onTabClick,
  onChange,
  tabTextStyle,
  style,
  styles,
}: TabProps) {
  const [checkedIndex, setCheckedIndex] = useState(initIndex);
  const parts = useThemedStyles(tabStyles, styles);
  const press = (item: TabItem, index: number) => {
    onTabClick?.(item);
    if (index === checkedIndex) return;
    setCheckedIndex(index);
    onChange?.(item, index);
  };
  return (
    <View accessibilityRole="tablist" style={[parts.wrapper, style]}>
      {items.map((item, index) => {
        const checked = index === checkedIndex;
        return (
          <Pressable
            key={index}
            accessibilityRole="tab"
            accessibilityState={{ selected: checked }}
            onPress={() => press(item, index)}
            style={parts.tab}
          >
            <Text style={[parts.tabText, tabTextStyle, checked && parts.checked]}>{item.label}</Text>
            {item.icon ? (
              <RemoteIcon icon={checked ? item.iconChecked : item.icon} size={12} style={{ marginLeft: 4 }} />
            ) : null}
          </Pressable>
        );
      })}
    </View>
  );
}
