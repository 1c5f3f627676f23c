/*
 * Shows stock reference cards for a chosen warehouse and sort order. The warehouses are fetched
 * first, with a spinner in place of the list; their arrival mounts the list and sets the choice,
 * and each new choice object refreshes the cards. The answer with the cards also decides whether
 * the header and its two drop-downs appear, so they are hidden until a first answer asks for them.
 * At most one drop-down is marked as open, through openList.
 */
import type { ScreenProps } from '@zv/host';
import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { isFailure } from '../server/envelope';
import { DropDownSelectList, type DropDownSelectListHandle, type Option } from '../ui/DropDownSelectList';
import { NavBar } from '../ui/headers/NavBar';
import { RefreshList, type RefreshListHandle, type RefreshListProps } from '../ui/lists/RefreshList';
import { useLatest } from '../ui/useLatest';
import { fetchSortOrders, fetchStockReference, fetchWarehouses, type StockReferenceItem } from './api';
import { type ListKind, StockUpHeader, sortKind, warehouseKind } from './StockUpHeader';
import { StockUpItem } from './StockUpItem';

/**
 * Used until the server's sort orders arrive, and kept if that request fails or brings nothing.
 * The first entry is the starting choice, so the first cards are asked for with sort id 1.
 */
const builtInSorts: Option[] = [
  { id: 1, name: '历史平均销量降序' },
  { id: 2, name: '历史平均销量升序' },
];
const withFilter = 2;
/** One answer brings all cards: whatever their number, no further page follows. */
const endless = Number.POSITIVE_INFINITY;

/**
 * Both choices sit in one object, so that picking either makes a new reference and reruns the
 * effect that refreshes. Picking the same option again therefore loads the cards anew.
 */
interface Choice {
  warehouse?: Option;
  sort: Option;
}

/** How much of its goods the supplier should keep ready for each warehouse. */
export function StockUp({ history }: ScreenProps) {
  // Undefined means still waiting and shows the spinner; an empty array counts as answered and
  // shows the list.
  const [warehouseData, setWarehouseData] = useState<Option[]>();
  const [sortData, setSortData] = useState(builtInSorts);
  const [checked, setChecked] = useState<Choice>({ sort: builtInSorts[0]! });
  const [openList, setOpenList] = useState<ListKind>();
  const [isFilterShow, setIsFilterShow] = useState(false);
  const list = useRef<RefreshListHandle<StockReferenceItem>>(null);
  const dropDowns = useRef<Partial<Record<ListKind, DropDownSelectListHandle | null>>>({});
  const latest = useLatest();

  useEffect(() => {
    fetchWarehouses().then(
      warehouses => {
        // React batches this with the next update, so the list is mounted and its ref set by the
        // time the effect on checked runs.
        setWarehouseData(warehouses);
        // With no warehouses this is still a new object, so the cards are requested without a
        // warehouse id.
        setChecked(before => ({ ...before, warehouse: warehouses[0] }));
      },
      // The cards then wait for a pull.
      () => setWarehouseData([]),
    );
    fetchSortOrders().then(
      sorts => sorts && setSortData(sorts),
      () => {},
    );
  }, []);
  // Every choice loads the cards, the first warehouse too; before it there is no list.
  useEffect(() => list.current?.refresh(), [checked]);

  const fetchCards: RefreshListProps<StockReferenceItem>['onFetch'] = async (_page, deliver, endFetch) => {
    try {
      await latest(fetchStockReference(checked.sort.id, checked.warehouse?.id), answer => {
        const found = isFailure(answer) ? null : answer;
        // An answer without rows leaves the filter as it was, so a failed refresh doesn't take the
        // header away.
        if (found?.rows) setIsFilterShow(found.type === withFilter);
        // A failure envelope ends up here as an empty list, unlike a rejected request, which
        // delivers nothing.
        deliver(found?.rows ?? [], endless);
      });
    } catch {
      // Without this the list would not learn that a rejected fetch is over.
      endFetch();
    }
  };

  // Closes the other list before toggling the asked one. With the sort list open, a press on the
  // warehouse closes sort, switches warehouse and sets openList to warehouseKind; a second press
  // sets it back to undefined.
  function switchDropDownSelectList(kind: ListKind) {
    dropDowns.current[kind === warehouseKind ? sortKind : warehouseKind]?.closeModal();
    dropDowns.current[kind]?.switchModal();
    setOpenList(openList === kind ? undefined : kind);
  }
  const dropDown = (kind: ListKind) => ({
    ref: (handle: DropDownSelectListHandle | null) => {
      // React passes null when the drop-down unmounts with the filter, hence the optional calls on
      // these handles.
      dropDowns.current[kind] = handle;
    },
    visible: openList === kind,
    closeModal: () => setOpenList(undefined),
  });

  return (
    <View style={styles.page}>
      <NavBar navTitle="备货参考" onLeftPress={() => history.goBack()} />
      {isFilterShow && (
        <StockUpHeader
          checkedWarehouseData={checked.warehouse}
          checkedSortData={checked.sort}
          isWarehouseListOpen={openList === warehouseKind}
          isSortListOpen={openList === sortKind}
          switchDropDownSelectList={switchDropDownSelectList}
        />
      )}
      <View style={styles.page}>
        {isFilterShow && (
          <>
            <DropDownSelectList
              {...dropDown(warehouseKind)}
              data={warehouseData}
              checkedId={checked.warehouse?.id}
              handlePress={warehouse => setChecked({ ...checked, warehouse })}
            />
            <DropDownSelectList
              {...dropDown(sortKind)}
              data={sortData}
              checkedId={checked.sort.id}
              handlePress={sort => setChecked({ ...checked, sort })}
            />
          </>
        )}
        {warehouseData ? (
          <RefreshList
            ref={list}
            firstLoader={false}
            keyExtractor={(_row, index) => String(index)}
            onFetch={fetchCards}
            item={row => <StockUpItem item={row} isFilterShow={isFilterShow} />}
          />
        ) : (
          <ActivityIndicator style={styles.waiting} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#F2F2F2' },
  waiting: { flex: 1 },
});
