import { api } from '../../../core/server/api';
import { nodeRequest } from '../../../core/server/clients';
import { accepted, taken } from '../../../core/server/envelope';

type Text = string | null;

export interface BankBranch {
  province?: Text;
  city?: Text;
  bankName?: Text;
  bankBranch?: Text;
}

export interface BankAccount extends BankBranch {
  /** The branch's number. */
  bankNo?: Text;
  /** The company that holds the account. */
  accountName?: Text;
  account?: Text;
  /** The picture of the account's opening licence. */
  accountPic?: Text;
}

/** The new values of a pending or rejected change. */
type WantedAccount = { [Field in keyof BankAccount as `${Field}New`]?: Text };

export interface SettlementAccountInfo extends BankAccount, WantedAccount {
  id?: number;
  approveStatus?: number;
  basicInfo?: {
    nature?: number;
    balanceType?: number;
    ensureMoneyType?: number;
    payWay?: number;
  } | null;
  cityId?: number;
  cityIdName?: Text;
  changeLetterPic?: Text;
  changeApprovedPic?: Text;
  rejectReason?: Text;
}

export interface AccountCity {
  /** 0 stands for all cities. */
  cityId: number;
  cityName: string;
  supplierId?: number | string;
}

export interface AccountChange extends BankAccount {
  cityId: number;
  changeLetterPic: string;
  changeApprovedPic: string;
}

export const fetchAccountInfo = () => accepted(api.queryAccountInfo<SettlementAccountInfo>());
export const fetchCityAccount = ({ cityId, supplierId }: AccountCity) =>
  accepted(api.queryAccountInfo<BankAccount>({ supplierId, selectedId: cityId }));
export const fetchCities = () => accepted(api.fetchCities<AccountCity[]>());
export const fetchBankBranch = (bankNo: string) => accepted(api.queryBankBranch<BankBranch>({ bankNo }));
export const submitAccountInfo = (change: AccountChange) => taken(api.submitAccountInfo({ ...change }));

/** Accepts or refuses a change that the platform has prepared. */
export const settleConfirmService = {
  confirm: () => nodeRequest({ url: '/mgt/settle/confirm' }),
  reject: () => nodeRequest({ url: '/mgt/settle/reject' }),
};
