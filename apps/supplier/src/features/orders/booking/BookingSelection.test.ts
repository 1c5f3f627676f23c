/*
 * Checks the rules of a delivery's selection without any interface: one warehouse at a time, whole
 * typed amounts within what can be booked, no mix of order types or of goods, and what a reload
 * keeps. The tests tick and type through the same methods in turn and then read the totals, the
 * refusal and the delivery. Ticking methods return a message when they refuse and `undefined` when
 * they accept.
 */
import type { BookingOrderItem, WaitBookingOrder } from './api';
import { BookingSelection } from './BookingSelection';

const line = (id: number, bookingWeight: number, more: Partial<BookingOrderItem> = {}) =>
  ({
    fProcurementOrder: Math.floor(id / 10),
    fProcurementItem: id,
    skuId: 100 + id,
    skuName: `商品${id}`,
    bookingWeight,
    isWeight: 1,
    ...more,
  }) as BookingOrderItem;

const order = (id: number, bType: number, globalWarehouse: number, ...lines: BookingOrderItem[]) =>
  ({
    fProcurementOrder: id,
    bType,
    globalWarehouse,
    warehouseName: `${globalWarehouse}号仓`,
    procurementOrderItemList: lines,
  }) as WaitBookingOrder;

test('only lines of one warehouse can be selected, until the last of them is unselected', () => {
  const first = order(1, 1, 8, line(11, 2.5), line(12, 3));
  const second = order(2, 1, 9, line(21, 4));
  const selection = new BookingSelection([first, second]);
  // The boolean is the box's value before the tap, so `false` ticks the line and `true` unticks
  // it.
  expect(selection.poiCheckBoxChecked(1, 11, false, 8)).toBeUndefined();
  expect(selection.poCheckBoxChecked(2, false, 9)).toBe('请选择同一仓库的订单');
  expect(selection.poiCheckBoxChecked(2, 21, false, 9)).toBe('请选择同一仓库的sku');
  expect(selection.allCheckBoxChecked(false)).toBe('请选择同一仓库的订单');
  // One of two lines doesn't make the order selected, and the total drops the decimals of 2.5. The
  // refused ticks have left no trace.
  expect([selection.hasOrder(first), selection.totalReservation()]).toEqual([false, 2]);
  // Unticking the last line frees the selection from warehouse 8, so the order of warehouse 9 is
  // accepted next.
  selection.poiCheckBoxChecked(1, 11, true, 8);
  expect(selection.poCheckBoxChecked(2, false, 9)).toBeUndefined();
  expect(selection.delivery).toEqual({
    globalWarehouseId: 9,
    warehouseName: '9号仓',
    amount: 4,
    skuList: [{ poiId: 21, skuId: 121, amount: 4, oriReservations: 4, isWeight: 1 }],
  });
});

test('全选 accepts a warehouse id as a number and as text; unedited amounts keep their decimals', () => {
  const selection = new BookingSelection([
    order(1, 1, 8, line(11, 2.5)),
    order(2, 1, '8' as never, line(21, 3)),
  ]);
  selection.allCheckBoxChecked(false);
  expect([selection.hasAll(), selection.refusal()]).toEqual([true, undefined]);
  // The total is whole, 5 for 2.5 and 3, while the delivery still carries 2.5.
  expect([selection.totalReservation(), selection.delivery.skuList.map(({ amount }) => amount)]).toEqual([
    5,
    [2.5, 3],
  ]);
  selection.allCheckBoxChecked(true);
  expect([selection.hasAll(), selection.currentWarehouse]).toEqual([false, '']);
});

// The columns are the typed text, the amount kept for the field, the total and the refusal. The
// line allows 10: '12.7' is read as 12 and is too much, '007' becomes 7 and passes, and text
// without digits counts as 0.
test.each([
  ['12.7', '12', 12, '实际预约量不能超过订单可预约量'],
  ['007', '7', 7, undefined],
  ['abc', '', 0, 'sku预约量必须大于0'],
  ['-3', '-3', -3, 'sku预约量必须大于0'],
])('typing %s books "%s"', (text, reservations, total, refusal) => {
  const only = line(11, 10);
  const selection = new BookingSelection([order(1, 1, 8, only)]);
  selection.allCheckBoxChecked(false);
  selection.chkLast(text, 1, 11);
  expect(selection.statusOf(only)).toMatchObject({ reservations, selected: true });
  expect([selection.totalReservation(), selection.refusal()]).toEqual([total, refusal]);
});

test('a delivery can’t mix order types, nor standard and fresh goods; the first reason is told', () => {
  const mixed = [order(1, 1, 8, line(11, 5)), order(2, 2, 8, line(21, 5, { isWeight: 0 }))];
  const selection = new BookingSelection(mixed);
  selection.allCheckBoxChecked(false);
  // Now two rules are broken, as 99 is also more than the 5 that can be booked. The mix of order
  // types is reported first.
  selection.chkLast('99', 1, 11);
  expect(selection.refusal()).toBe('仅可预约同一类型预约单');
  const alike = new BookingSelection([
    order(1, 1, 8, line(11, 5), line(12, 5, { isWeight: '1' }), line(13, 5, { isWeight: 0 })),
  ]);
  alike.allCheckBoxChecked(false);
  expect(alike.refusal()).toBe('标品、生鲜不能同时预约');
  alike.poiCheckBoxChecked(1, 13, true, 8);
  expect(alike.refusal()).toBeUndefined();
});

test('a reload keeps ticks and typed amounts, unless less can be booked now', () => {
  const before = new BookingSelection([
    order(1, 1, 8, line(11, 10), line(12, 5), line(13, 9), line(14, 9)),
    order(2, 1, 8, line(21, 7)),
  ]);
  before.allCheckBoxChecked(false);
  before.chkLast('4', 1, 11);
  before.chkLast('8', 1, 13);
  before.poiCheckBoxChecked(1, 14, true, 8);
  const loaded = [line(11, 7), line(12, 2), line(13, 7), line(14, 8)];
  const after = new BookingSelection([order(1, 1, 8, ...loaded), order(3, 1, 9, line(31, 3))], before);
  expect(after.delivery.skuList).toMatchObject([{ poiId: 11, amount: '4', oriReservations: 7 }]);
  expect(loaded.map(one => after.statusOf(one)?.reservations)).toEqual(['4', 2, 7, 8]);
  expect(after.outdated).toEqual(['商品12', '商品13']);
  expect(after.poCheckBoxChecked(3, false, 9)).toBe('请选择同一仓库的订单');
});

test('what has been booked meanwhile is no longer selected, although as much could be booked again', () => {
  const before = new BookingSelection([order(1, 1, 8, line(11, 20.35), line(12, 5))]);
  before.chkLast('4', 1, 11);
  before.allCheckBoxChecked(false);
  const booked = new BookingSelection([order(1, 1, 8, line(11, 16.35), line(12, 5))], before);
  expect([booked.delivery.skuList, booked.outdated]).toMatchObject([[{ poiId: 12 }], []]);
});

test('a line without an amount doesn’t disturb the others', () => {
  const lines = [line(11, undefined as never), line(12, 3)];
  // Run without a former selection and with an empty one, since a missing amount has to survive
  // both ways of building.
  for (const former of [undefined, new BookingSelection([])]) {
    const selection = new BookingSelection([order(1, 1, 8, ...lines)], former);
    selection.poiCheckBoxChecked(1, 12, false, 8);
    expect([selection.totalReservation(), selection.statusOf(lines[0]!)?.reservations]).toEqual([3, '']);
  }
});

test('an order without lines is never selected, and 全选 can still be', () => {
  const empty = order(3, 1, 8);
  const selection = new BookingSelection([order(1, 1, 8, line(11, 5)), empty]);
  selection.allCheckBoxChecked(false);
  // An order without lines doesn't stand in the way of 全选, but a list of nothing else never counts
  // as fully selected.
  expect([selection.hasOrder(empty), selection.hasAll()]).toEqual([false, true]);
  expect(new BookingSelection([empty]).hasAll()).toBe(false);
});
