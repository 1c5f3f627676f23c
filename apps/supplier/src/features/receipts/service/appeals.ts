import { DeviceEventEmitter } from 'react-native';
import { type Appealed, type DayOfOrder, fetchBillsChargesByDay } from './api';
import type { OlderReceipt } from './olderReceipt';

/** The event that shows an appeal where its receipt is shown. */
export const receiptAppealed = 'serviceReceiptAppealed';
/** The event that loads the list again, after a refused or lost appeal. */
export const appealFailed = 'serviceAppealFailed';

export type ReceiptAppeal = Pick<OlderReceipt, 'bmsItemId' | 'gradeFee'>;

export const withAppeal = (receipt: OlderReceipt, { bmsItemId, gradeFee }: ReceiptAppeal): OlderReceipt =>
  receipt.bmsItemId === bmsItemId ? { ...receipt, gradeFee } : receipt;

/** After a refused or lost appeal, shows the present receipts, and the appeal if it has arrived after all. */
export async function findAppeal(day: DayOfOrder, { bmsItemId }: Appealed) {
  DeviceEventEmitter.emit(appealFailed);
  const goods = await fetchBillsChargesByDay(day).catch(() => undefined);
  const now = goods?.flatMap(({ feeList }) => feeList ?? []).find(one => one.bmsItemId === bmsItemId);
  if (now?.gradeFee?.billStatus != null) DeviceEventEmitter.emit(receiptAppealed, now);
}
