/*
 * Shows the orders with item status 2, grouped by warehouse and day or order by order, and with
 * `haveSignIn` lets the user report ticked lines as sent or as arrived. Each load works out the
 * orders' sign-in marks afresh and clears the ticks. Both reports take the same path: check the
 * ticks, ask the server, mark the accepted lines in the shown answer, then load again. An arrival
 * first needs the distance to the warehouse, whose place is fetched beside the orders.
 */
import { loadingToast, shortToast } from '@zv/toasts';
import { useImperativeHandle, useMemo, useRef, useState } from 'react';
import { Linking, StyleSheet, View } from 'react-native';
import { nativeSupport } from '../../core/device/nativeSupport';
import { useGoodsStandard } from '../../ui/goods/useGoodsStandard';
import { useListStates } from '../../ui/lists/useListStates';
import { SwitchButtons } from '../../ui/SwitchButtons';
import { CollapsibleSectionList } from '../../ui/sections/CollapsibleSectionList';
import type { Asked } from '../../ui/useAnswer';
import { useSubmit } from '../../ui/useSubmit';
import {
  type ArrivalSelection,
  hasLine,
  hasOrder,
  nothingSelected,
  toggleLine,
  toggleOrder,
} from './ArrivalSelection';
import { fetchWarehousePlaces, reportDelivery, signInLines, type WareHouseCoords } from './api';
import { ButtonSheet } from './ButtonSheet';
import { DeliverySignInFooter } from './DeliverySignInFooter';
import { exportOrderList, messageAddress } from './exportOrderList';
import {
  OrderFooter,
  OrderHeader,
  OrderItem,
  type WareDimensionGroup,
  WareDimensionOrderHeader,
  WareDimensionOrderItem,
} from './OrderRows';
import { OrderSections } from './OrderSections';
import type { ProcurementOrder, ProcurementOrderItem } from './records';
import type { SubListProps } from './subList';
import { useOrders } from './useOrders';
import { handleOriginData } from './warehouseGroups';

interface Props extends SubListProps {
  /** Shows checkboxes and the two buttons of a delivery. Without it the list is read-only. */
  haveSignIn?: boolean;
}

/**
 * The position in this list is the value of `type`: 0 shows the groups, 1 the orders. Reordering
 * the labels means changing the condition in the render too.
 */
const views = ['按（仓+日期）查看', '按订单查看'];
/**
 * The greatest distance at which a sign-in is accepted, in the unit of `getDistance`. Exactly 3000
 * still passes, 3001 is refused.
 */
const reach = 3000;

/** An order is signed in when all its lines are. */
function markSignedIn(orders: ProcurementOrder[]) {
  // Writes the mark into the given orders. Lines marked 1 and '1' give the order 1; lines marked 1
  // and 0 give 0. The length is checked because `every` is true for an empty list, which would
  // mark an order without lines as signed in.
  for (const order of orders) {
    order.supplierSignin = Number(
      order.items.length > 0 && order.items.every(line => Number(line.supplierSignin) === 1),
    );
  }
  return orders;
}

/** 待入库: confirmed lines on their way into the warehouses' stock. */
export function WaitToWareHouseList({ ref, haveSignIn = false }: Props) {
  const [type, setType] = useState(0);
  const [selection, setSelection] = useState<ArrivalSelection>(nothingSelected);
  const [sheetVisible, setSheetVisible] = useState(false);
  // A ref, since nothing on the screen depends on the places: they are read when the user signs
  // in.
  const places = useRef<WareHouseCoords[]>([]);
  const { open, sheet } = useGoodsStandard('n.4282.9052.0');
  // The marks are written into `fresh` itself, so the result of `markSignedIn` isn't needed. Ticks
  // are dropped because their lines may be gone or changed in the new answer.
  const { reload, change, ...loaded } = useOrders({ itemStatus: 2 }, fresh => {
    markSignedIn(fresh);
    setSelection(nothingSelected);
  });
  // Replaces the plain reload, so that a reload started from the list fetches the warehouse places
  // as well.
  const asked = { ...loaded, reload: loadData };
  const orders = asked.answer ?? [];

  async function loadData() {
    // Not awaited: the orders appear without waiting for the places. When this request fails, the
    // places found earlier stay in use.
    fetchWarehousePlaces().then(
      found => {
        places.current = found;
      },
      () => {},
    );
    await reload();
  }

  const sendMessage = () => void Linking.openURL(messageAddress(exportOrderList(orders))).catch(() => {});
  function showExportModal() {
    if (orders.length > 0) return sendMessage();
    // Used only when there is no answer at all. An answer with no orders gets its own message, so
    // the user can tell an empty list from a failed one.
    const unknown = asked.isWaiting ? '加载中…' : '加载失败';
    shortToast(asked.answer ? '没有要导出的订单' : unknown);
  }
  // Built anew on each render, so an export through the ref takes the orders that are shown now.
  const handle = { loadData, showExportModal };
  useImperativeHandle(ref, () => handle);

  // The toggles return `undefined` for a tick that would mix warehouses. The selection then stays
  // as it was and the user is told why.
  const choose = (next: ArrivalSelection | undefined) =>
    next ? setSelection(next) : shortToast('不能跨仓签到');
  const ids = selection.lines.map(({ id }) => id);

  /** Shows what the server has accepted, so that the user doesn't send it again when the reload fails. */
  function markSelected(taken: Partial<ProcurementOrderItem>) {
    // Copies each order and each marked line instead of writing into the shown ones.
    // `markSignedIn` then changes only the copies, and the new array makes `GroupSections` group
    // again. If one of two lines was signed in and the other is marked now, the order becomes
    // signed in too.
    const marked = (line: ProcurementOrderItem) => (ids.includes(line.id) ? { ...line, ...taken } : line);
    change(all => markSignedIn(all.map(order => ({ ...order, items: order.items.map(marked) }))));
    setSelection(nothingSelected);
  }

  const [startDeliver] = useSubmit(async () => {
    if (ids.length === 0) return shortToast('请选择要送货的订单');
    if (await loadingToast.during(reportDelivery(ids))) markSelected({ supplierDeliverFlag: 1 });
    // Loads after a refusal as well; `arrive` returns before its load in that case.
    void loadData();
  });

  const [arrive] = useSubmit(async () => {
    if (ids.length === 0) return shortToast('请选择要签到的订单');
    const { warehouseId } = selection;
    // Compared as text, because an id may be a number in one answer and a string in the other.
    const place = places.current.find(one => String(one.warehouseId) === String(warehouseId));
    const search = nativeSupport.getDistance(place?.lat as number, place?.lng as number);
    const distance = await loadingToast.during(search).then(
      // An answer without a distance counts as within reach.
      answer => answer?.distance ?? 0,
      () => undefined,
    );
    // Only a failed search gives `undefined`. A distance of 0 is a valid result, so the test must
    // not be for a falsy value.
    if (distance === undefined) return shortToast('定位失败，请重试');
    if (distance > reach) return shortToast('您距离仓库位置有点远，请到仓库再签到');
    // One warehouse id is enough for all lines, since a selection can't span warehouses.
    if (!(await loadingToast.during(signInLines(ids, warehouseId)))) return;
    markSelected({ supplierSignin: 1 });
    void loadData();
  });

  return (
    <View style={styles.page}>
      <SwitchButtons labels={views} active={type} onPress={setType} />
      {type === 0 ? (
        <GroupSections asked={asked} />
      ) : (
        <OrderSections
          asked={asked}
          renderHeader={order => (
            <OrderHeader
              sectionData={order}
              haveCheckBox={haveSignIn}
              checked={hasOrder(selection, order)}
              onChange={(before, one) => choose(toggleOrder(selection, before, one))}
            />
          )}
          renderItem={line => (
            <OrderItem
              rowItem={line}
              haveCheckBox={haveSignIn}
              checked={hasLine(selection, line)}
              onChange={(before, one) => choose(toggleLine(selection, before, one))}
              onPressSku={open}
            />
          )}
          renderFooter={order => <OrderFooter amount={order.amount} />}
        />
      )}
      {haveSignIn && orders.length > 0 ? (
        <DeliverySignInFooter startDeliver={startDeliver} getLocation={arrive} />
      ) : null}
      <ButtonSheet
        visible={sheetVisible}
        btnList={['短信', '微信']}
        cancelBtnText="取消"
        onClose={() => setSheetVisible(false)}
        onPress={sendMessage}
      />
      {sheet}
    </View>
  );
}

function GroupSections({ asked }: { asked: Asked<ProcurementOrder[]> }) {
  const { answer } = asked;
  // Grouped again only when the answer changes. The list's section index points into this same
  // array, which is why the header can look up its group by it, and listing every index in
  // `openOptions` opens all groups.
  const groups = useMemo(() => handleOriginData(answer ?? []), [answer]);
  return (
    <CollapsibleSectionList<WareDimensionGroup, unknown, ProcurementOrderItem>
      {...useListStates(asked)}
      style={styles.page}
      dataSource={groups}
      memberKey="items"
      isOpen
      openOptions={groups.map((_group, index) => index)}
      keyExtractor={({ key }) => key}
      rowKeyExtractor={({ id }) => String(id)}
      initialNumToRender={3}
      renderSectionHeaderX={(_header, index, openFlag) => (
        <WareDimensionOrderHeader sectionData={{ ...groups[index]!, openFlag }} />
      )}
      renderRow={line => <WareDimensionOrderItem rowItem={line} />}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
