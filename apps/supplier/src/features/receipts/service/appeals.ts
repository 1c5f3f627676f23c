import { DeviceEventEmitter } from 'react-native';
import { type Appealed, type DayOfOrder, fetchBillsChargesByDay } from './api';
import type { OlderReceipt } from './olderReceipt';

/** The event that shows an appeal where its receipt is shown. */
export const receiptAppealed = 'serviceReceiptAppealed';
/** The event that hands the list its newest receipts. Without any, it loads them itself. */
export const receiptsFound = 'serviceReceiptsFound';

export type ReceiptAppeal = Pick<OlderReceipt, 'bmsItemId' | 'gradeFee'>;

export const withAppeal = (receipt: OlderReceipt, { bmsItemId, gradeFee }: ReceiptAppeal): OlderReceipt =>
  receipt.bmsItemId === bmsItemId ? { ...receipt, gradeFee } : receipt;

/** After a refused or lost appeal, shows the present receipts, and the appeal if it has arrived after all. */
export async function findAppeal(day: DayOfOrder, { bmsItemId }: Appealed) {
  const goods = await fetchBillsChargesByDay(day).catch(() => undefined);
  DeviceEventEmitter.emit(receiptsFound, goods);
  const now = goods?.flatMap(({ feeList }) => feeList ?? []).find(one => one.bmsItemId === bmsItemId);
  if (now?.gradeFee?.billStatus != null) DeviceEventEmitter.emit(receiptAppealed, now);
}
