/*
 * Connects the contract termination routes directly to the functions that hold their state.
 */
import type { Handlers } from '../call';
import { applyQuit, quitApplyInfo } from '../state/terminations';

export const supplier: Handlers = {
  '/supplierContract/getSupplierQuitApplyList': quitApplyInfo,
  '/supplierContract/supplierApplyQuit': applyQuit,
};
