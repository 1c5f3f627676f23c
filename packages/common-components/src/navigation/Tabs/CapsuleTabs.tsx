/*
 * Draws tabs as capsules by giving `ScrollTabs` its own `renderTab`. Selection, presses and
 * scrolling stay in `ScrollTabs`, which calls `drawCapsule` with the tab, its index and whether it
 * is chosen. The underline is switched off and scrolling is switched on, whatever the caller
 * passes.
 */
import { useState } from 'react';
import { CStyleSheet, Text, View } from '../../primitivesIndex';
import { mergeStyles } from '../../theme/resolve';
import { ScrollTabs } from './ScrollTabs';
import type { CapsuleTabsProps, Tab } from './types';

/** Tabs as rounded capsules in a row that scrolls. */
export function CapsuleTabs<Item extends Tab>(props: CapsuleTabsProps<Item>) {
  // These props are kept out of `rest` because they mean something else in `ScrollTabs`: there
  // `renderTextStyle` takes other arguments, `seperator` is the line under the bar, and
  // `backgroundColor` fills the bar instead of a capsule.
  const { itemHeight = 24, backgroundColor, renderTextStyle, seperator, ...rest } = props;
  const { activeTextColor, inactiveTextColor, renderExtra, renderTabStyle } = rest;
  // Merged on the first render only, so a later `styles` object does not change the capsules.
  const [parts] = useState(() => mergeStyles(looks, props.styles));

  function drawCapsule(tab: Item, index: number, active: boolean) {
    const color = active ? activeTextColor : inactiveTextColor;
    return (
      <View style={styles.item}>
        <View
          style={[
            { height: itemHeight, borderRadius: itemHeight / 2 },
            parts.defaultItemBoxStyle,
            backgroundColor && { backgroundColor },
            color && { borderColor: color },
            active ? parts.activeItemBoxStyle : parts.inactiveItemBoxStyle,
            renderTabStyle?.(index, tab, active),
          ]}
        >
          <Text
            numberOfLines={1}
            ellipsizeMode="tail"
            style={[
              parts.defaultItemTextStyle,
              color && { color },
              active ? parts.activeItemTextStyle : parts.inactiveItemTextStyle,
              renderTextStyle?.(index, tab, active),
            ]}
          >
            {typeof tab === 'string' ? tab : tab.label}
          </Text>
          {renderExtra?.(index, tab, active)}
        </View>
        {index < (rest.tabs?.length ?? 0) - 1 && (seperator ?? <View style={styles.gap} />)}
      </View>
    );
  }

  // A caller's `renderTab` replaces the capsule altogether. The props after it stand behind the
  // spread, so values from the caller cannot override them.
  return (
    <ScrollTabs
      {...rest}
      renderTab={rest.renderTab ?? drawCapsule}
      backgroundColor="transparent"
      hideUnderLine
      scrollEnable
    />
  );
}

const looks = CStyleSheet.create({
  defaultItemBoxStyle: {
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: '$container_bg_color',
    paddingHorizontal: 12,
    borderWidth: 1,
  },
  activeItemBoxStyle: { borderColor: '$primary_color' },
  inactiveItemBoxStyle: { borderColor: '$border_color' },
  defaultItemTextStyle: { fontSize: 14 },
  activeItemTextStyle: { color: '$primary_color' },
  inactiveItemTextStyle: { color: '$text_color' },
});

/**
 * The gap, or the caller's separator, follows each capsule but the last: three tabs get it after
 * index 0 and 1.
 */
const styles = CStyleSheet.create({
  item: { flexDirection: 'row', alignItems: 'center' },
  gap: { width: 8 },
});
