import type { ReactElement } from 'react';
import { RefreshControl, StyleSheet, View } from 'react-native';
import { EmptyView } from '../EmptyView';
import { Loading } from '../Loading';
import type { Asked } from '../useAnswer';
import { TryAgain } from './listParts';
import { useRefreshAtTop } from './useRefreshAtTop';

interface Options {
  /** What an empty list says, and after a failure the line under it. */
  words?: string;
  /** While nothing has come; `null` where a toast says so. */
  waiting?: ReactElement | null;
}

/**
 * For a list that shows one whole answer, spread onto `FlatList` or `CollapsibleSectionList`: what stands in
 * the place of rows that are on their way, have failed or don't exist, and a pull that asks again.
 */
export function useListStates(
  { answer, isWaiting, hasFailed, reason, reload }: Asked<unknown>,
  { words = '暂无数据', waiting = <Loading /> }: Options = {},
) {
  // Without rows the place of the rows says that they are on their way.
  const { refreshing, onScroll } = useRefreshAtTop(isWaiting && answer !== undefined);
  const state = () => {
    if (isWaiting) return waiting;
    // After a refusal nobody knows whether there is nothing.
    if (hasFailed || answer === undefined)
      return <TryAgain height={placeHeight} words={reason ?? words} onPress={reload} />;
    return <EmptyView text={words} />;
  };
  return {
    ListEmptyComponent: <View style={styles.place}>{state()}</View>,
    refreshControl: <RefreshControl refreshing={refreshing} onRefresh={reload} />,
    onScroll,
    scrollEventThrottle: 100,
  };
}

/** The middle of the list's part of the screen, wherever it begins. */
const placeHeight = 360;

const styles = StyleSheet.create({
  place: { minHeight: placeHeight, justifyContent: 'center' },
});
