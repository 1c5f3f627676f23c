/*
 * Shows a complete table that the previous screen hands over in the params; nothing is fetched
 * here. The titles are the list's header, which is item 0 for stickyHeaderIndices and so stays in
 * view while the rows scroll. Without titles only the screen's header appears, and without data
 * the titles stand alone.
 */
import { homeBarHeight } from '@zv/app-theme';
import type { ScreenProps } from '@zv/host';
import { FlatList, StyleSheet, View } from 'react-native';
import { SCMHeader } from '../../ui/headers/SCMHeader';
import { blocks } from '../../ui/theme/blocks';
import type { StatTable } from './api';
import { TableHead, TableRow } from './StatTableView';

declare module '@zv/host' {
  interface ScreenParams {
    /**
     * Every field of StatTable is optional, so the screen has to cope with each of them missing.
     */
    StatisticalDetailRank: StatTable;
  }
}

/** All rows of one of an indicator's tables. */
export const StatisticalDetailRank = ({
  history,
  params: { title, titles, data },
}: ScreenProps<'StatisticalDetailRank'>) => (
  <View style={blocks.page}>
    <SCMHeader title={title} onPressLeft={() => history.goBack()} />
    {titles ? (
      <FlatList
        style={styles.table}
        contentContainerStyle={styles.rows}
        data={data ?? []}
        keyExtractor={(_row, at) => String(at)}
        stickyHeaderIndices={[0]}
        ListHeaderComponent={<TableHead titles={titles} />}
        renderItem={({ item }) => <TableRow titles={titles} row={item} />}
      />
    ) : null}
  </View>
);

const styles = StyleSheet.create({ table: { marginTop: 10 }, rows: { paddingBottom: homeBarHeight } });
