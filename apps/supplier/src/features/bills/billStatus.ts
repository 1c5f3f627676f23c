import { define } from '../../ui/menus/define';
import { color } from '../../ui/theme/color';
import { readingSupplier } from './useSupplierType';

export const pendingStatus = 1;
export const disputedStatus = 3;

const colours: Record<number, string> = {
  1: color.statusBlue,
  2: color.statusOrange,
  3: color.statusRed,
  5: color.statusGreen,
};

export const billStatusLabels = Object.fromEntries(
  define.billStatus.map(({ status, title }) => [status, { label: title, colour: colours[status] }]),
);

/** The event that takes an answered bill out of the lists, which are told its id. */
export const billAnswered = 'billAnswered';

/** Whether the supplier may confirm or dispute it. */
export const isAnswerable = (status: number, supplierType: number): boolean =>
  status === pendingStatus && supplierType !== readingSupplier;
