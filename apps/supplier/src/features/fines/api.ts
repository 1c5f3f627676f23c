import dayjs from 'dayjs';
import { api } from '../../core/server/api';
import { accepted, taken } from '../../core/server/envelope';

type Id = number | string;
type Value = Id | null;

/** A fine that the platform has imposed on the supplier. Times are Unix seconds, amounts are in yuan. */
export interface FineRecord {
  deductionNo: Id;
  fineId?: Value;
  /** Only set once the fine has been appealed. */
  appealNo?: Value;
  /** Both codes together tell the state: see `fineStates`. */
  deductionStatus?: Value;
  itemStatus?: Value;
  deductionMoney?: Value;
  /** Points. */
  deductionNum?: Value;
  sourceFromStr?: string | null;
  typeName?: string | null;
  groupId?: Value;
  groupName?: string | null;
  skuName?: string | null;
  globalWareName?: string | null;
  cT?: Value;
  /** When the fault happened. */
  deductionDate?: Value;
  /** At this time the platform confirms an open fine automatically. */
  appealDeadline?: Value;
  appealCt?: Value;
  creator?: string | null;
  deductionDesc?: string | null;
  /** Pictures joined by ";". */
  picPath?: string | null;
  approvalDate?: Value;
  gatherTypeStr?: string | null;
  cityName?: string | null;
}

/** What the pages of one fine are opened with: the fine itself and its place in the list. */
export interface FineParams extends FineRecord {
  index?: number;
}

export interface AppealRecord {
  /** 1 revoke the fine, 2 keep the points and change the amount. */
  appealType?: Value;
  appealTypeName?: string | null;
  /** See `appealStates`. */
  status?: Value;
  picPath?: string | null;
  deductionNo?: Value;
  beforeApprovalDeductionMoney?: Value;
  beforeApprovalDeductionScore?: Value;
  afterApprovalDeductionMoney?: Value;
  afterApprovalDeductionScore?: Value;
  createName?: string | null;
  cT?: Value;
  appealReason?: string | null;
  approvalDate?: Value;
  modifyMoney?: Value;
}

/** First and last day as YYYY-MM-DD. */
export type Days = [first: string, last: string];

const startOf = (day: string) => dayjs(day).startOf('day').unix();

/** `endTime` is the start of the last day: the server includes the whole day. An empty source means all. */
export const fetchFines = ([first, last]: Days, sourceFrom: string, page: number) =>
  accepted(
    api.queryDeductionList<{ rows?: FineRecord[] | null }>({
      page,
      pageSize: 20,
      startTime: startOf(first),
      endTime: startOf(last),
      sourceFrom,
      deductionStatusList: '2,4,5,6,7',
      itemStatus: '',
    }),
  );

export const confirmFine = (deductionNo: Id) => taken(api.confirmDeduction({ deductionNo }));

export interface Appeal {
  deductionNo: Id;
  deductionId?: Value;
  picPath: string;
  appealReason: string;
  modifyMoney: string;
  appealType: 1 | 2;
}

export const submitAppeal = (appeal: Appeal) => taken(api.submitAppeal({ ...appeal }));

export const fetchAppeal = async (appealNo: Id) =>
  (await accepted(api.getAppealDetail<AppealRecord>({ appealNo }))) ?? undefined;

export const withdrawAppeal = (appealNo: Id) => taken(api.revertAppeal({ appealNo }));
