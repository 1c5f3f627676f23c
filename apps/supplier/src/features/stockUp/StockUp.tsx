/*
 * Lays out the stock cards under two drop-downs that decide which cards are loaded. The hook holds
 * the data and the choice, while this component only tracks which drop-down is open. A header
 * press goes through switchDropDownSelectList to the handles of the lists, and a picked option
 * goes to choose, which changes the request. Without isFilterShow neither the header nor the lists
 * are rendered.
 */
import { type ScreenProps, useLifeCycle } from '@zv/host';
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { DropDownSelectList, type DropDownSelectListHandle } from '../../ui/DropDownSelectList';
import { NavBar } from '../../ui/headers/NavBar';
import { RefreshList } from '../../ui/lists/RefreshList';
import { blocks } from '../../ui/theme/blocks';
import { type ListKind, StockUpHeader, sortKind, warehouseKind } from './StockUpHeader';
import { StockUpItem } from './StockUpItem';
import { useStockReference } from './useStockReference';

/** How much of its goods the supplier should keep ready for each warehouse. */
export function StockUp({ history, ref }: ScreenProps) {
  const { list, reload, isFilterShow, warehouseData, sortData, checked, choose } = useStockReference();
  // Reloads only on a return to the screen that reports wasAway; the first load is left to the
  // hook.
  useLifeCycle(ref, { componentDidAppear: params => void (params?.wasAway && reload()) });
  const [openList, setOpenList] = useState<ListKind>();
  // React sets an entry to null when its list unmounts, hence the optional calls below.
  const dropDowns = useRef<Partial<Record<ListKind, DropDownSelectListHandle | null>>>({});

  // Closes the other list before toggling this one, so the two don't overlap. With the warehouses
  // open, a press on the sort order closes them and sets openList to 2; a second press sets it to
  // undefined.
  function switchDropDownSelectList(kind: ListKind) {
    dropDowns.current[kind === warehouseKind ? sortKind : warehouseKind]?.closeModal();
    dropDowns.current[kind]?.switchModal();
    setOpenList(openList === kind ? undefined : kind);
  }
  const dropDown = (kind: ListKind) => ({
    ref: (handle: DropDownSelectListHandle | null) => {
      dropDowns.current[kind] = handle;
    },
    visible: openList === kind,
    // Keeps openList in step when the list closes by itself, or the header would still show it as
    // open.
    closeModal: () => setOpenList(undefined),
  });

  return (
    <View style={blocks.page}>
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
      <View style={blocks.page}>
        {isFilterShow && (
          <>
            <DropDownSelectList
              {...dropDown(warehouseKind)}
              data={warehouseData}
              checkedId={checked.warehouse?.id}
              handlePress={warehouse => choose({ warehouse })}
            />
            <DropDownSelectList
              {...dropDown(sortKind)}
              data={sortData}
              checkedId={checked.sort.id}
              handlePress={sort => choose({ sort })}
            />
          </>
        )}
        <RefreshList
          {...list}
          keyExtractor={(_row, index) => String(index)}
          item={row => <StockUpItem item={row} isFilterShow={isFilterShow} />}
        />
      </View>
    </View>
  );
}
