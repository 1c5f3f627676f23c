import { minus } from '../../core/format/decimals';
import { words } from '../../core/format/words';
import { color } from '../../ui/theme/color';
import type { AppealRecord, FineRecord } from './api';

export type FineState =
  'isWaitConfirm' | 'isAppealing' | 'isAppealSuccess' | 'isAppealFail' | 'isAlreadyConfirm';

/** By `deductionStatus` and `itemStatus`. */
const states: Record<string, FineState> = {
  '2 1': 'isWaitConfirm',
  '7 1': 'isAppealing',
  '4 5': 'isAppealSuccess',
  '5 5': 'isAppealSuccess',
  '6 5': 'isAppealFail',
  '2 5': 'isAlreadyConfirm',
};

/** `undefined` for codes that this version doesn't know. Such a fine has no buttons. */
export const fineState = ({ deductionStatus, itemStatus }: FineRecord): FineState | undefined =>
  states[`${deductionStatus} ${itemStatus}`];

// How a fine looks after the supplier's answer, until the list has reloaded.
export const confirmed = (fine: FineRecord): FineRecord => ({ ...fine, itemStatus: 5 });
export const appealed = (fine: FineRecord): FineRecord => ({
  ...fine,
  deductionStatus: 7,
  // The fine may still have the number of an appeal that was withdrawn.
  appealNo: null,
  appealCt: Math.floor(Date.now() / 1000),
});
export const withdrawn = (fine: FineRecord): FineRecord => ({ ...fine, deductionStatus: 2, appealNo: null });

export const badges: Record<FineState, { text: string; colour: string }> = {
  isWaitConfirm: { text: '待确认', colour: color.statusOrange },
  isAppealing: { text: '申诉中', colour: color.statusTColorBlue },
  isAppealSuccess: { text: '申诉成功', colour: color.statusGreen },
  isAppealFail: { text: '申诉失败', colour: color.statusTColorRed },
  isAlreadyConfirm: { text: '已确认', colour: '#757575' },
};

interface AppealState {
  text: string;
  colour: string;
  ground: string;
  isReviewed: boolean;
}

const appealing = { text: '申诉中', colour: '#61A0F5', ground: 'rgba(84,149,247,0.15)', isReviewed: false };
const succeeded = { text: '申诉成功', colour: '#29BE68', ground: 'rgba(41,190,104,0.15)', isReviewed: true };
const failed = { text: '申诉失败', colour: '#FC6464', ground: 'rgba(255,232,232,0.15)', isReviewed: true };
const appealStates: Record<string, AppealState> = {
  1: appealing,
  2: succeeded,
  3: succeeded,
  4: failed,
  9: failed,
};

export const appealState = (appeal?: AppealRecord): AppealState | undefined =>
  appealStates[String(appeal?.status)];
export const hasSucceeded = (appeal?: AppealRecord) => appealState(appeal) === succeeded;

/** What a fine costs in money and points. */
export const penalty = (money: unknown, points: unknown) => words`罚款${money}元，扣${points}分`;

/** How much a review has changed a fine's amount; 0.00元 when one of the two amounts is missing. */
export function adjustment(appeal: AppealRecord) {
  const { afterApprovalDeductionMoney: after, beforeApprovalDeductionMoney: before } = appeal;
  const isKnown = [after, before].every(amount => amount !== undefined && amount !== null);
  return `${isKnown ? minus(after, before) : '0.00'}元`;
}
