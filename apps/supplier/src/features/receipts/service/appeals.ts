import { DeviceEventEmitter } from 'react-native';
import { type Appealed, type DayOfOrder, fetchBillsChargesByDay } from './api';
import type { OlderReceipt } from './olderReceipt';

/** The event that shows an appeal where its receipt is shown. */
export const receiptAppealed = 'serviceReceiptAppealed';
/** The event that loads the list again, when nobody knows whether an appeal has arrived. */
export const receiptUnclear = 'serviceReceiptUnclear';

export type ReceiptAppeal = Pick<OlderReceipt, 'bmsItemId' | 'gradeFee'>;

export const withAppeal = (receipt: OlderReceipt, { bmsItemId, gradeFee }: ReceiptAppeal): OlderReceipt =>
  receipt.bmsItemId === bmsItemId ? { ...receipt, gradeFee } : receipt;

/** After a lost answer, finds out whether the appeal has arrived, and then shows it. */
export async function findAppeal(day: DayOfOrder, { bmsItemId }: Appealed) {
  const goods = await fetchBillsChargesByDay(day).catch(() => void DeviceEventEmitter.emit(receiptUnclear));
  const now = goods?.flatMap(({ feeList }) => feeList ?? []).find(one => one.bmsItemId === bmsItemId);
  if (now?.gradeFee?.billStatus != null) DeviceEventEmitter.emit(receiptAppealed, now);
}
