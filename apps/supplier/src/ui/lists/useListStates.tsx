import { RefreshControl, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { EmptyView } from '../EmptyView';
import { Loading } from '../Loading';
import type { Asked } from '../useAnswer';
import { TryAgain } from './listParts';
import { useRefreshAtTop } from './useRefreshAtTop';

interface Options {
  /** What an empty list says. */
  words?: string;
  /** The list's own content style. Pass it here, since the result contains one too. */
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/**
 * Props for a `FlatList` or `CollapsibleSectionList` that shows an answer of `useAnswer`. In place of missing
 * rows there is a spinner, a button to try again or `words`. A pull reloads the list.
 */
export function useListStates(
  { answer, isWaiting, hasFailed, reason, reload }: Asked<unknown>,
  { words = '暂无数据', contentContainerStyle }: Options = {},
) {
  // Before the first answer there is already a spinner in place of the rows.
  const { onScroll, ...refresh } = useRefreshAtTop(isWaiting && answer !== undefined, reload);
  const state = () => {
    if (isWaiting) return <Loading />;
    // After a failure the app doesn't know whether the list is empty.
    if (hasFailed) return <TryAgain height={leastHeight} words={reason} onPress={reload} />;
    return <EmptyView text={words} />;
  };
  // Without the padding below the rows, the message stands at the same height on every list.
  const { paddingBottom } = StyleSheet.flatten(contentContainerStyle) ?? {};
  return {
    ListEmptyComponent: (
      <View style={[styles.place, { marginBottom: -Number(paddingBottom ?? 0) }]}>{state()}</View>
    ),
    contentContainerStyle: [styles.filled, contentContainerStyle],
    refreshControl: <RefreshControl {...refresh} />,
    onScroll,
    scrollEventThrottle: 100,
  };
}

const leastHeight = 180;

const styles = StyleSheet.create({
  filled: { flexGrow: 1 },
  place: { flexGrow: 1, minHeight: leastHeight, justifyContent: 'center' },
});
