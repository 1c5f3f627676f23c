/*
 * Loads the changed prices of a range in pages and draws them under a line with the days and the
 * total. `useReceipts` supplies the list, the answer, the shown range and the reload. A decision
 * made on the detail page arrives as a device event and changes the one row in place, without
 * waiting for the server.
 */
import type { History } from '@zv/host';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { slashed } from '../../../core/format/dates';
import { figure } from '../../../core/format/words';
import { EmptyView } from '../../../ui/EmptyView';
import { RefreshList } from '../../../ui/lists/RefreshList';
import { pullForMore } from '../../../ui/lists/usePages';
import { LabelIcon } from '../../../ui/pictures/lineIcons';
import { blocks } from '../../../ui/theme/blocks';
import { useDeviceEvent } from '../../../ui/useDeviceEvent';
import type { DateInterval } from '../receiptTab';
import { useReceipts } from '../useReceipts';
import { fetchPriceAdjustments, type PriceAdjustInfo, pageSize } from './api';
import { PriceAdjustItem, priceDecided } from './PriceAdjustItem';

interface Props {
  /** A value of `AdjustStatusFilter`. */
  status: number;
  interval: DateInterval;
  /**
   * True while the interval is still the one from before the tab was opened. It holds back the
   * first load.
   */
  waits: boolean;
  history: History;
}

/** The changed prices of a range, page by page. */
export function PriceAdjustList({ status, interval, waits, history }: Props) {
  // `status` doesn't change during the life of this list, since the parent uses it as the key. The
  // size passed here must be the one that `fetchPriceAdjustments` requests.
  const { list, answer, dateInterval, reload } = useReceipts(
    interval,
    (days, page) => fetchPriceAdjustments(status, days, page),
    [],
    { pageSize, endsShort: true, waits },
  );
  // Only the state of the matching row is replaced. The row stays even if it no longer fits the
  // filter: under 待确认, an accepted price stays with the stamp 生效 until the list is loaded again.
  useDeviceEvent(priceDecided, ({ id, status }: PriceAdjustInfo) =>
    list.pages.change(row => (row.id === id ? { ...row, status } : row)),
  );
  // A missing total in an answer counts as 0, while without an answer `figure` gets the empty
  // value itself, so the two can be told apart.
  return (
    <View style={blocks.page}>
      <View style={styles.header}>
        <LabelIcon />
        <Text style={[styles.text, styles.days]}>{slashed(dateInterval)}</Text>
        <Text style={styles.text}>共计{figure(answer && (answer.total ?? 0))}单</Text>
      </View>
      <RefreshList
        {...list}
        {...pullForMore}
        onEndReachedThreshold={0.5}
        contentContainerStyle={styles.rows}
        keyExtractor={({ id }) => String(id)}
        emptyView={() => (
          <Pressable accessibilityRole="button" style={styles.empty} onPress={reload}>
            <EmptyView />
          </Pressable>
        )}
        item={item => <PriceAdjustItem item={item} history={history} />}
      />
    </View>
  );
}

/**
 * `flexGrow` lets the content fill the list's height when there are few rows or none, so the empty
 * view has the space to centre itself.
 */
const styles = StyleSheet.create({
  header: { minHeight: 40, flexDirection: 'row', alignItems: 'center', gap: 6, paddingHorizontal: 15 },
  text: { fontSize: 13, lineHeight: 18, color: '#515254', fontVariant: ['tabular-nums'] },
  days: { flex: 1 },
  rows: { flexGrow: 1 },
  // A tap anywhere reloads the list.
  empty: { flex: 1, justifyContent: 'center' },
});
