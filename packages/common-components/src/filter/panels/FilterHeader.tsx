/*
 * Draws a bar of filter buttons that scrolls sideways. Each entry of `data` becomes a button
 * around an Entry, which shows a text and then either a count badge or the icons of its status.
 * The bar keeps no state: a press is handed to `onItemPress`, and what is open, sorted or chosen
 * is read from `data`.
 */
import type { Ref } from 'react';
import type {
  NativeScrollEvent,
  NativeSyntheticEvent,
  ScrollView as PlatformScrollView,
  View as PlatformView,
  StyleProp,
  ViewStyle,
} from 'react-native';
import { isEmpty } from '../../common/commonUtils';
import { DEVICE_WIDTH } from '../../device';
import { CommonIcon } from '../../display/CommonIcon/CommonIcon';
import { useGuide } from '../../guide/guideContext';
import { CStyleSheet, SideScroll, Text, TouchableOpacity, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';
import type { HeaderEntry, HeaderStatus } from '../beans/filterTypes';
import { CountBadge } from '../categories/CountBadge';

type BoxStyle = StyleProp<Themed<ViewStyle>>;

export interface FilterHeaderProps {
  type?: 'default' | 'ellipse';
  /**
   * Drawn in the order of `Object.entries`, which puts integer-like keys first, in ascending
   * order, wherever they were added.
   */
  data?: HeaderStatus;
  onItemPress?: (entry: HeaderEntry, key: string) => void;
  itemStyle?: BoxStyle;
  /**
   * Asked for each entry at each render, and applied after `itemStyle`, so its values win.
   */
  renderHeaderItemsStyle?: (entry: HeaderEntry, key: string) => BoxStyle;
  wrapperRef?: Ref<PlatformView>;
  scrollBoxRef?: Ref<PlatformScrollView>;
  /**
   * May be called very often during a scroll, as the scroll box sets its throttle to 1, so the
   * handler should be quick.
   */
  onBoxScroll?: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
  scrollBoxContentOffset?: { x: number; y: number };
  style?: BoxStyle;
}

/** The row of a bar's filters, each with its choice or its name. */
export function FilterHeader(props: FilterHeaderProps) {
  const { type = 'default', data = {}, onItemPress, itemStyle, renderHeaderItemsStyle } = props;
  // In the default type their number sets the width: three entries take a third of the device
  // width each, while six take a quarter each and the bar scrolls.
  const entries = Object.entries(data);
  // A guide shows a copy of the bar. The ref belongs to the original on the page.
  const { isCopy } = useGuide();
  const look = looks[type];
  // A `type` outside the two known ones, which can come from unchecked data, draws nothing instead
  // of failing at `look.bar`.
  if (!look) return null;
  return (
    <View ref={isCopy ? undefined : props.wrapperRef} collapsable={false} style={[look.bar, props.style]}>
      <SideScroll
        ref={isCopy ? undefined : props.scrollBoxRef}
        bounces={false}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={1}
        onScroll={props.onBoxScroll}
        contentOffset={props.scrollBoxContentOffset}
      >
        {entries.map(([key, entry], index) => (
          <TouchableOpacity
            key={key}
            accessibilityRole="button"
            accessibilityState={{ expanded: entry.status === 'open' }}
            style={[
              styles.entry,
              look.entry,
              type === 'default' && { width: DEVICE_WIDTH / Math.min(entries.length, 4) },
              type === 'ellipse' && index < entries.length - 1 && { marginRight: 12 },
              itemStyle,
              renderHeaderItemsStyle?.(entry, key),
            ]}
            onPress={() => onItemPress?.(entry, key)}
          >
            <Entry {...entry} />
          </TouchableOpacity>
        ))}
      </SideScroll>
    </View>
  );
}

/**
 * From two choices on, the badge takes the place of the icons, except while the filter is open: a
 * count of 3 shows the badge when closed and the fold icon when open.
 */
function Entry({ title, name, status, activeCount }: HeaderEntry) {
  // An open or sorted entry has the primary colour even without a name, and a closed one only once
  // it has a name.
  const isIdle = status === 'close' && isEmpty(name);
  return (
    <>
      <Text
        numberOfLines={1}
        ellipsizeMode="tail"
        style={[styles.name, { color: isIdle ? '$text_color' : '$primary_color' }]}
      >
        {isEmpty(name) ? title : name}
      </Text>
      {activeCount > 1 && status !== 'open' ? (
        <CountBadge count={activeCount} style={styles.count} />
      ) : (
        <View style={styles.icons}>
          {icons[status].map(([icon, color, opacity]) => (
            <CommonIcon key={icon} name={icon} size={8} color={color} style={{ opacity }} />
          ))}
        </View>
      )}
    </>
  );
}

/** In a sorted list, the arrow of the other direction is pale. */
const icons: Record<HeaderEntry['status'], [name: string, color: string, opacity: number][]> = {
  close: [['ic_spread', '$text_color_hint', 1]],
  open: [['ic_fold', '$primary_color', 1]],
  sortDown: [
    ['ic_fold', '$primary_color', 0.3],
    ['ic_spread', '$primary_color', 1],
  ],
  sortUp: [
    ['ic_fold', '$primary_color', 1],
    ['ic_spread', '$primary_color', 0.3],
  ],
};

/**
 * A button takes `styles.entry` first, then the entry from here, then the width or gap worked out
 * in the render, and the host's styles last. An ellipse is as wide as its content, up to a third
 * of the device.
 */
const looks = {
  default: CStyleSheet.create({
    bar: { height: 44, backgroundColor: '$container_bg_color' },
    entry: { height: '100%', paddingHorizontal: 4, justifyContent: 'center' },
  }),
  ellipse: CStyleSheet.create({
    bar: {},
    entry: {
      height: 28,
      borderRadius: 14,
      paddingHorizontal: 12,
      maxWidth: DEVICE_WIDTH / 3,
      backgroundColor: '$container_bg_color',
    },
  }),
};

/**
 * `flexShrink` on the name lets a long text be cut with an ellipsis, so the icons or the badge
 * keep their room.
 */
const styles = CStyleSheet.create({
  entry: { flexDirection: 'row', alignItems: 'center' },
  name: { flexShrink: 1, marginRight: 4, fontSize: '$font_size_hint', textAlign: 'right' },
  icons: { minWidth: 12, alignItems: 'center' },
  count: { paddingHorizontal: 3 },
});
