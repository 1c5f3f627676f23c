/*
 * Pages through the breaches of a fixed period and opens the tapped one on its own screen. The
 * period is set once for the life of the page, so each page of the list, and each reload, asks for
 * the same span.
 */
import type { ScreenProps } from '@zv/host';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { EmptyView } from '../../../ui/EmptyView';
import { NavBar } from '../../../ui/headers/NavBar';
import { RefreshList } from '../../../ui/lists/RefreshList';
import { usePages } from '../../../ui/lists/usePages';
import { blocks } from '../../../ui/theme/blocks';
import { type BreachRecord, fetchBreaches, lastHalfYear } from './api';
import { BreachCard } from './BreachCard';

/** 违约记录: what the platform deducted in the six months before the page was opened. */
export function StatisticalFine({ history }: ScreenProps) {
  // `lastHalfYear` is passed, not called, so React runs it on the first render only. A new value
  // at each render would keep changing the dependency of `usePages`.
  const [window] = useState(lastHalfYear);
  const { list, reload } = usePages(page => fetchBreaches(window, page), [window], { endsShort: true });
  const open = (breach: BreachRecord) =>
    history.push('StatisticalFineOrder', {
      ...breach,
      _AndroidView: { fullScreen: true, isTextBlack: true },
    });
  return (
    <View style={blocks.page}>
      <NavBar navTitle="违约记录" onLeftPress={() => history.goBack()} />
      <RefreshList
        {...list}
        contentContainerStyle={styles.content}
        keyExtractor={({ id }) => String(id)}
        item={breach => <BreachCard breach={breach} onOpen={open} />}
        emptyView={() => (
          <Pressable accessibilityRole="button" style={styles.empty} onPress={reload}>
            <EmptyView text="暂无数据,请点击重新加载" />
          </Pressable>
        )}
      />
    </View>
  );
}

/**
 * `flexGrow` stretches the content to the height of the list; without it the `flex: 1` of `empty`
 * would have no spare height to fill.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  /** A tap anywhere reloads the list. */
  empty: { flex: 1, justifyContent: 'center' },
});
