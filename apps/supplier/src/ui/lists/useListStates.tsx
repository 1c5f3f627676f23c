import { RefreshControl, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { EmptyView } from '../EmptyView';
import { Loading } from '../Loading';
import type { Asked } from '../useAnswer';
import { TryAgain } from './listParts';
import { useRefreshAtTop } from './useRefreshAtTop';

interface Options {
  /** What an empty list says. */
  words?: string;
  /** The list's own. What stands in the place of the rows fills the list. */
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/**
 * For a list that shows one whole answer, spread onto `FlatList` or `CollapsibleSectionList`: what stands in
 * the place of rows that are on their way, have failed or don't exist, and a pull that asks again.
 */
export function useListStates(
  { answer, isWaiting, hasFailed, reason, reload }: Asked<unknown>,
  { words = '暂无数据', contentContainerStyle }: Options = {},
) {
  // Without rows the place of the rows says that they are on their way.
  const { onScroll, ...refresh } = useRefreshAtTop(isWaiting && answer !== undefined, reload);
  const state = () => {
    if (isWaiting) return <Loading />;
    // After a refusal nobody knows whether there is nothing.
    if (hasFailed || answer === undefined)
      return <TryAgain height={leastHeight} words={reason} onPress={reload} />;
    return <EmptyView text={words} />;
  };
  // The room under the rows is none of theirs: on every list they stand at the same height.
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
