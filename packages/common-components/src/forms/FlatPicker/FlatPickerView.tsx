/*
 * Shows the levels of a tree as pages side by side, under a row of tabs and a button to confirm.
 * The state lives in `useFlatPicker`; this view draws the lists, tabs and completeness that the
 * adapter works out from the tree and the path. A press on a row goes to `choose` and a press on a
 * tab to `show`, and both come back as new state to draw.
 */
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { NamedParts } from '../../common/useNamedParts';
import { DEVICE_WIDTH } from '../../device';
import { TouchItem } from '../../lists/OptionList/Item';
import { Tabs } from '../../navigation/Tabs/Tabs';
import { ActivityIndicator, FlatList, ScrollView, Text, TouchableOpacity, View } from '../../primitivesIndex';
import { mergeStyles, type Themed } from '../../theme/resolve';
import type { CascadeEntry } from './FlatPickerAdapter';
import { flatPickerStyles } from './flatPickerStyles';
import { getInitializedConfig } from './getInitializedConfig';
import { type FlatPickerOptions, type ReportPath, useFlatPicker } from './useFlatPicker';

export interface FlatPickerViewProps extends FlatPickerOptions {
  okText?: string;
  /** Any path can be confirmed, not only one that ends in a leaf. */
  okEnable?: boolean;
  /**
   * The entries line up with the path by index. A value that isn't in the tree has undefined in
   * its place.
   */
  onOk?: ReportPath;
  style?: StyleProp<Themed<ViewStyle>>;
  /** Only the first styles are used. */
  styles?: NamedParts<typeof flatPickerStyles>;
}

/** Chooses a path through a tree. Each level has a list, and a tab with the chosen entry. */
export function FlatPickerView(props: FlatPickerViewProps) {
  const { okText = '确定', okEnable = false, onOk, style } = props;
  const [parts] = useState(() => mergeStyles(flatPickerStyles, props.styles));
  const { adapter, tabs, activeTab, show, choose, pagerProps } = useFlatPicker(props);
  // For the path 蔬菜 with children below it, there are two lists and one value, so the path isn't
  // complete. Adding the leaf 根茎 makes it two and two.
  const canConfirm = okEnable || adapter.isChooseAll;

  // Draws one page. `map` calls it with a list and its index, so level 0 is the top of the tree.
  // Below 蔬菜 the key is "1,蔬菜", and a choice within that list doesn't change it, so the list keeps
  // its scroll position.
  function drawLevel(entries: CascadeEntry[], level: number) {
    // A new key makes the list start at the top when the parent entry changes.
    const key = [level, ...adapter.value.slice(0, level)].join();
    // While the parent has `needQuery`, its list is only an empty placeholder. Level 0 has no
    // parent and draws its list at once.
    return adapter.getLeft(level)?.needQuery ? (
      <View key={key} style={parts.activityIndicatorBox}>
        <ActivityIndicator color="$primary_color" />
      </View>
    ) : (
      <FlatList
        key={key}
        data={entries}
        keyExtractor={({ value }) => String(value)}
        style={{ width: DEVICE_WIDTH }}
        renderItem={({ item, index }) => (
          <TouchItem
            label={item.label}
            numberOfLines={3}
            showIconOnChose={false}
            showLine={index < entries.length - 1}
            chosed={item.value === adapter.value[level]}
            onPress={isChosen => choose(item, level, isChosen)}
          />
        )}
      />
    );
  }

  // While the path can't be confirmed, the button still receives presses, but its handler ignores
  // them. The accessibility state and the text style show this to the user.
  return (
    <View style={[parts.outBox, style]}>
      <View style={parts.tabsBox}>
        <Tabs
          scrollEnable
          tabs={tabs}
          activeTab={activeTab}
          style={parts.tabs}
          renderTabStyle={() => flatPickerStyles.defaultTabBox}
          renderTextStyle={() => tabLabel}
          onChange={(_tab, index) => show(index)}
        />
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityState={{ disabled: !canConfirm }}
          style={okArea}
          onPress={() => canConfirm && onOk?.(adapter.value, adapter.valueObjects)}
        >
          <Text style={canConfirm ? parts.textOK : parts.textUnOK}>{okText}</Text>
        </TouchableOpacity>
      </View>
      <ScrollView
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        style={parts.horScrollBox}
        {...pagerProps}
      >
        {adapter.itemsForRender.map(drawLevel)}
      </ScrollView>
    </View>
  );
}

// Callers can build `data` and a first path with it before they draw the view, and pass the path
// as `initialValue`.
FlatPickerView.getInitializedConfig = getInitializedConfig;

/** A long name is cut off inside its tab. */
const tabLabel = { maxWidth: flatPickerStyles.defaultTabBox.width - 4 };
const okArea = { height: 44, justifyContent: 'center' } as const;
