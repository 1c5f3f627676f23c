/*
 * Wraps a list in `PullRefresh` and draws the strip that the pull uncovers. `PullRefresh` calls
 * `strip` with the state of the pull, which selects the title and the arrow, while `isRefreshing`
 * comes from the owner, who must set it back when the load ends. `PulledList` stands between the
 * two, so that the list's own ref and scroll callbacks survive beside those of the pull view.
 */
import { PullRefresh } from '@zvrn/sumac';
import { cloneElement, type ReactElement, type Ref, useCallback, useEffect, useRef, useState } from 'react';
import {
  ActivityIndicator,
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { formatDate } from '../../core/format/dates';

export interface PullDownViewProps {
  refreshableTitlePull?: string;
  refreshableTitleRelease?: string;
  refreshableTitleRefreshing?: string;
  /** Shows the time of the last load. */
  displayDate?: boolean;
  dateTitle?: string;
  dateFormat?: string;
  dateStyle?: StyleProp<TextStyle>;
  arrowImageSource?: ImageSourcePropType;
  arrowImageStyle?: StyleProp<ImageStyle>;
  /**
   * Replaces the arrow and both texts. If it returns `null`, the usual content is drawn.
   */
  customRefreshView?: () => ReactElement | null;
  refreshViewStyle?: StyleProp<ViewStyle>;
  /**
   * Both the height of the strip and the distance of the pull that counts as far enough. A height
   * in `refreshViewStyle` would change just the strip.
   */
  refreshViewHeight?: number;
}

interface Props extends PullDownViewProps {
  isRefreshing: boolean;
  onRefresh: () => void;
  /** The list that is pulled. */
  children: ReactElement<ListProps>;
}

/** When the user pulls the list down, a strip above it says what happens when the finger lifts. */
export function PullDownView(props: Props) {
  const {
    refreshableTitlePull = '下拉刷新',
    refreshableTitleRelease = '松开刷新',
    refreshableTitleRefreshing = '正在加载...',
    displayDate = false,
    dateTitle = '上次加载: ',
    dateFormat = 'yyyy-MM-dd hh:mm',
    dateStyle,
    arrowImageSource,
    arrowImageStyle,
    customRefreshView,
    refreshViewStyle,
    refreshViewHeight = 80,
    isRefreshing,
    onRefresh,
    children,
  } = props;

  const [lastLoad, setLastLoad] = useState<Date>();
  const wasRefreshing = useRef(false);
  useEffect(() => {
    // Only the change from refreshing to not refreshing sets the time. A list that mounts at rest
    // therefore shows no date until its first refresh has ended.
    if (wasRefreshing.current && !isRefreshing) setLastLoad(new Date());
    wasRefreshing.current = isRefreshing;
  }, [isRefreshing]);

  // A state without an entry here shows the pull title.
  const titles: Record<string, string> = {
    pullOverLimit: refreshableTitleRelease,
    refreshing: refreshableTitleRefreshing,
  };
  const arrow = (state: string) => {
    if (state === 'refreshing') return <ActivityIndicator />;
    const turned = state === 'pullOverLimit' ? styles.turned : undefined;
    // `turned` comes last, so that a transform in `arrowImageStyle` can't undo the half turn.
    if (arrowImageSource)
      return <Image source={arrowImageSource} style={[styles.arrow, arrowImageStyle, turned]} />;
    return (
      <Svg width={16} height={20} viewBox="0 0 16 20" style={turned}>
        <Path d="M8 2v15M2.5 11.5L8 17l5.5-5.5" stroke="#999999" strokeWidth={1.5} fill="none" />
      </Svg>
    );
  };

  const strip = (state: string) => (
    <View style={[styles.strip, { height: refreshViewHeight }, refreshViewStyle]}>
      {customRefreshView?.() ?? (
        <>
          {arrow(state)}
          <View style={styles.texts}>
            <Text style={styles.title}>{titles[state] ?? refreshableTitlePull}</Text>
            {displayDate && lastLoad ? (
              <Text style={[styles.date, dateStyle]}>{dateTitle + formatDate(lastLoad, dateFormat)}</Text>
            ) : null}
          </View>
        </>
      )}
    </View>
  );

  return (
    <PullRefresh
      limit={refreshViewHeight}
      headerRefreshing={isRefreshing}
      onRefreshHeader={onRefresh}
      renderHeader={strip}
    >
      <PulledList list={children} />
    </PullRefresh>
  );
}

type ListProps = ScrollViewProps & { ref?: Ref<unknown> };

/** Gives the list the props of `PullRefresh`. Where both have a ref or a callback, both are called. */
function PulledList({ list, ref, ...pullProps }: ListProps & { list: ReactElement<ListProps> }) {
  const own = list.props;
  // The callback stays the same between renders, as React would otherwise clear and set both refs
  // each time. It keeps the refs of the first render, so neither may be exchanged later. On
  // unmount both get `null`.
  const setRefs = useCallback((handle: unknown) => {
    for (const holder of [own.ref, ref]) {
      if (typeof holder === 'function') holder(handle);
      else if (holder) holder.current = handle;
    }
  }, []);
  // Props of the pull view win over the list's props of the same name. A callback that both sides
  // need must therefore be joined here, as the three below are.
  return cloneElement(list, {
    ...pullProps,
    ref: setRefs,
    onScroll(event) {
      own.onScroll?.(event);
      pullProps.onScroll?.(event);
    },
    onLayout(event) {
      own.onLayout?.(event);
      pullProps.onLayout?.(event);
    },
    onContentSizeChange(width, height) {
      own.onContentSizeChange?.(width, height);
      pullProps.onContentSizeChange?.(width, height);
    },
  });
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  texts: { marginLeft: 10 },
  title: { fontSize: 14, color: '#666666' },
  date: { fontSize: 12, color: '#999999', marginTop: 2 },
  arrow: { width: 16, height: 20 },
  turned: { transform: [{ rotate: '180deg' }] },
});
