/*
 * Connects the account and contract routes to the settlement state, which does the work.
 * Confirming and rejecting a prepared change share one function and differ in the flag they pass.
 */
import type { Handlers } from '../call';
import {
  accountInfo,
  answerPrepared,
  cities,
  findBranch,
  preparedChange,
  submitChange,
} from '../state/settlement';

export const supplier: Handlers = {
  '/node/queryAccountInfo': accountInfo,
  '/node/fetchCities': () => cities,
  '/node/queryBankBranch': findBranch,
  '/node/submitAccountInfo': submitChange,
  '/supplierContract/getAccountEditInfo': preparedChange,
  '/supplierContract/confirmAccountEdit': call => answerPrepared(call, true),
  '/supplierContract/rejectAccountEdit': call => answerPrepared(call, false),
};

/**
 * These two answer null and leave the settlement state untouched.
 */
export const second: Handlers = {
  'GET /mgt/settle/confirm': () => null,
  'GET /mgt/settle/reject': () => null,
};
