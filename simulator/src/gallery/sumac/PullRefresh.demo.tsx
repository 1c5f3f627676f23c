/*
 * Shows pull-to-refresh on a long list with both edges and on a short scroll view with a header
 * only, plus a bare refresh view. Pulling calls load, which marks an edge busy, waits, then sets
 * the row count and clears the mark.
 */
import { useState } from 'react';
import { FlatList, ScrollView, Text, View } from 'react-native';
import type { GalleryEntry } from '../entry';
import { bothReleases } from './bothReleases';

const row = { padding: 16, borderBottomWidth: 0.5, borderColor: '#E5E5E5' };
/**
 * Keyed by the state passed to headerHint; a state not listed gives an empty hint.
 */
const hints: Record<string, string> = {
  pullWithinLimit: 'Pull further',
  pullOverLimit: 'Let go to refresh',
  refreshing: 'Refreshing…',
};

const Demo = bothReleases(({ PullRefresh, RefreshView }) => {
  const [rows, setRows] = useState(20);
  // Both panels read the header flag, so refreshing one shows the other refreshing too.
  const [busy, setBusy] = useState({ header: false, footer: false });
  // The count is fixed when the pull happens: with 20 rows a footer pull loads 30, while a header
  // pull goes back to 20.
  const load = (edge: 'header' | 'footer', count: number) => {
    setBusy(now => ({ ...now, [edge]: true }));
    setTimeout(() => {
      setRows(count);
      // Updates from the current value, since the other edge may have changed during the wait;
      // spreading the captured state would undo that.
      setBusy(now => ({ ...now, [edge]: false }));
    }, 1200);
  };
  return (
    <View style={{ gap: 12 }}>
      <View style={{ height: 320 }} testID="pull-both">
        <PullRefresh
          headerRefreshing={busy.header}
          footerRefreshing={busy.footer}
          onRefreshHeader={() => load('header', 20)}
          onRefreshFooter={() => load('footer', rows + 10)}
          headerHint={state => hints[state] ?? ''}
        >
          <FlatList
            data={Array.from({ length: rows }, (_, at) => `Row ${at + 1}`)}
            keyExtractor={item => item}
            renderItem={({ item }) => <Text style={row}>{item}</Text>}
          />
        </PullRefresh>
      </View>
      <View style={{ height: 160 }} testID="pull-short">
        <PullRefresh headerRefreshing={busy.header} onRefreshHeader={() => load('header', 20)}>
          <ScrollView>
            <Text style={row}>Shorter than its view</Text>
          </ScrollView>
        </PullRefresh>
      </View>
      <RefreshView height={48} hintPosition="bottom" background={() => 'icon_down_filled'} />
    </View>
  );
});

export default { name: 'PullRefresh, RefreshView', kit: 'sumac', Demo } satisfies GalleryEntry;
