/*
 * Shows all groups in one scrolling list beside a menu of their labels. Each group's measured box
 * is kept by its position: a menu press scrolls to that box, and a drag looks up which box is at
 * the top to move the menu's mark. Choices aren't held here but pass through `groupProps` to the
 * parent.
 */
import { useRef, useState } from 'react';
import type {
  LayoutRectangle,
  NativeScrollEvent,
  NativeSyntheticEvent,
  ScrollView as PlatformScrollView,
} from 'react-native';
import { CStyleSheet, ScrollView, View } from '../../primitivesIndex';
import { LeftMenu } from '../categories/LeftMenu';
import { LevelOneItem } from '../categories/LevelOneItem';
import { LEFT_MENU_WIDTH } from '../categories/slider';
import { filterSeekBarUtils } from '../filterSeekBarUtils';
import { type GroupsProps, groupProps } from './groups';

/** All groups, with a menu at the left that scrolls to them and follows the scrolling. */
export function NavigateLevelTwo(props: GroupsProps) {
  const [index, setIndex] = useState(0);
  const list = useRef<PlatformScrollView>(null);
  const boxes = useRef<LayoutRectangle[]>([]);
  // A menu press scrolls past the groups in between, and following those events would pull the
  // mark back over them. So only scrolling under the finger counts, not the run-out after it
  // lifts.
  const isDragging = useRef(false);

  function follow({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    if (!isDragging.current) return;
    const { y } = nativeEvent.contentOffset;
    // Finds the first group that ends below the scrolled edge. With boxes from 0 to 200 and 200 to
    // 500, y = 200 gives index 1, since 200 > 200 fails. A box not yet measured is skipped.
    const top = boxes.current.findIndex(box => box && box.y + box.height > y);
    // Without a match the result is -1, and the mark stays where it is.
    if (top >= 0) setIndex(top);
  }

  return (
    <View style={[styles.row, props.style]}>
      <ScrollView style={styles.menu}>
        {props.data.map(({ key, label }, place) => (
          <LeftMenu
            key={key}
            label={label}
            maxLength={4}
            isCur={place === index}
            onPress={() => {
              setIndex(place);
              list.current?.scrollTo({ y: boxes.current[place]?.y ?? 0, animated: true });
            }}
          />
        ))}
      </ScrollView>
      <ScrollView
        ref={view => {
          // The local ref serves the menu presses; the shared utils get the same view, as in
          // `PanelScroll`.
          list.current = view;
          filterSeekBarUtils.updateBoxRef(view);
        }}
        scrollEventThrottle={16}
        style={styles.groups}
        onScrollBeginDrag={() => {
          isDragging.current = true;
        }}
        onScrollEndDrag={() => {
          isDragging.current = false;
        }}
        onScroll={follow}
      >
        {props.data.map((group, place) => (
          <LevelOneItem
            key={group.key}
            {...groupProps(props, group)}
            style={styles.group}
            onLayout={({ nativeEvent }) => {
              boxes.current[place] = nativeEvent.layout;
            }}
          />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = CStyleSheet.create({
  row: { flexShrink: 1, flexDirection: 'row', backgroundColor: '$page_bg_color' },
  menu: { width: LEFT_MENU_WIDTH, flexGrow: 0, flexShrink: 0 },
  groups: { width: '77%', backgroundColor: '$container_bg_color' },
  // A padding, because a margin would not be part of the group's measured height.
  group: { paddingTop: 16 },
});
