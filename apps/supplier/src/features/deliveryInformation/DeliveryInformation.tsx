/*
 * Lists the supplier's delivery terms by warehouse, page by page, and opens the edit form for a
 * new entry or for the pressed row. The rows come from the server through `usePages`. After that
 * they change in two ways: a reload when the screen becomes active with a `returned` value, and
 * the two events that the form emits, which alter the loaded rows without a request. The header
 * and the rows share `Cells`, so their columns line up.
 */
import { type ScreenProps, useLifeCycle } from '@zv/host';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { words } from '../../core/format/words';
import { Arrow } from '../../ui/Arrow';
import { RefreshList } from '../../ui/lists/RefreshList';
import { usePages } from '../../ui/lists/usePages';
import { NavBar } from '../../ui/page/NavBar';
import { blocks, fitted } from '../../ui/theme/blocks';
import { useDeviceEvent } from '../../ui/useDeviceEvent';
import { type DeliveryLimit, fetchDeliveryLimits } from './api';
import { termsDeleted, termsSaved } from './deliveryTerms';

/**
 * The order of the columns. `cellsOf` must return its texts in the same order, since `Cells`
 * matches them by index and takes its keys from here.
 */
const titles = ['仓库名称', '送货时长', '起送量', '起送金额'];

/**
 * Only the name, at index 0, may wrap to a second line. The other cells stay on one line and
 * shrink their text to fit.
 */
const Cells = ({ texts }: { texts: string[] }) =>
  texts.map((text, at) => (
    <Text
      key={titles[at]}
      style={[blocks.grey, styles.cell, at === 0 && styles.name]}
      numberOfLines={at === 0 ? 2 : 1}
      adjustsFontSizeToFit={at > 0}
    >
      {text}
    </Text>
  ));

const Head = () => (
  <View style={[styles.row, styles.head]}>
    <Cells texts={titles} />
    <View style={styles.arrow} />
  </View>
);

/**
 * An entry of 一号仓 with 2, 5, 斤 and 800 becomes 一号仓, 2天, 5斤 and 800元.
 */
const cellsOf = (entry: DeliveryLimit) => [
  words`${entry.warehouseName}`,
  words`${entry.deliveryDuration}天`,
  words`${entry.minimumNum}${entry.minimumUnit}`,
  words`${entry.minimumMoney}元`,
];

/** The supplier's delivery terms for each warehouse. */
export function DeliveryInformation({ ref, history }: ScreenProps) {
  const { list, reload } = usePages(fetchDeliveryLimits, []);
  useLifeCycle(ref, {
    componentDidActive(_route, returned) {
      if (returned) void reload();
    },
  });
  // The form sends no id when the user has picked a warehouse, so the row is then found by name.
  // `id` is kept out of `saved`, otherwise an undefined one would overwrite the row's own. Rows
  // are only mapped here, so a warehouse that isn't in the list yet isn't added.
  useDeviceEvent(termsSaved, ({ id, ...saved }: DeliveryLimit) =>
    list.pages.change(row =>
      (id === undefined ? row.warehouseName === saved.warehouseName : row.id === id)
        ? { ...row, ...saved }
        : row,
    ),
  );
  // The form offers deletion only for an entry with an id, so this never compares with undefined,
  // which would match rows that have no id.
  useDeviceEvent(termsDeleted, (id: DeliveryLimit['id']) => list.pages.takeAway(row => row.id === id));
  return (
    <View style={blocks.page}>
      <NavBar
        title="配送信息维护"
        leftEvent={() => history.goBack()}
        rightBtn="新增"
        rightBtnStyle={styles.add}
        rightEvent={() => history.push('DeliveryInformationEdit')}
      />
      <RefreshList
        {...list}
        header={Head}
        keyExtractor={({ id, warehouseName }) => String(id ?? warehouseName)}
        item={item => (
          <Pressable
            accessibilityRole="button"
            style={({ pressed }) => [styles.row, styles.entry, pressed && blocks.pressed]}
            onPress={() => history.push('DeliveryInformationEdit', { item })}
          >
            <Cells texts={cellsOf(item)} />
            <View style={styles.arrow}>
              <Arrow size={8} color="#999999" />
            </View>
          </Pressable>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  add: { fontSize: 15, color: '#333333' },
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 6 },
  head: { height: 40, marginTop: 10, backgroundColor: '#F6F7F8' },
  entry: {
    minHeight: 48,
    paddingVertical: 6,
    borderBottomWidth: 1,
    borderBottomColor: '#EEEEEE',
    backgroundColor: '#FFFFFF',
  },
  cell: { ...fitted(14), flex: 1, paddingHorizontal: 2, textAlign: 'center' },
  // Wider, because the names of a city's warehouses differ only at the end.
  name: { flex: 1.2 },
  arrow: { width: 16, alignItems: 'center' },
});
