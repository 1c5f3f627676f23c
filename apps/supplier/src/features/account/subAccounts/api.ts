import { shortToast } from '@zv/toasts';
import { api } from '../../../core/server/api';
import { type ApiEnvelope, accepted, agreed, isFailure } from '../../../core/server/envelope';
import { refusedWords } from '../../../core/server/refusals';

export interface PassportAccount {
  id: number;
  cityId?: number;
  cityName?: string;
  phone?: string;
  roleIdName?: string;
  /** 1 is the company's main account. */
  accountType?: number;
}

export interface AccountRole {
  id: number;
  value: string;
}

export interface ServeCity {
  id: number;
  name: string;
}

export const fetchAccounts = () =>
  accepted(api.listPassportAccountPage<{ rows?: PassportAccount[] }>({ page: 1, pageSize: 10_000 }));

/** The server's word for it, when the account is gone. */
export const removed = '删除账号成功';

export const removeAccount = (id: number) =>
  agreed(api.removePassportAccount({ id }), answer => answer === removed);

/** What to do about a phone that can't be added; the server has said why. */
const advice: Record<number, string> = {
  8: '该账户尚未注册passport，请先注册passport',
  11: '该账户尚未注册passport，请联系供应商',
  45: '外部注册供应商，请到ops-center的【合作管理-外部注册】删除该供应商信息后，再进行操作',
};

/** Whether the phone may be added. */
export async function checkPassportPhone(phone: string): Promise<boolean> {
  const answer = await api.checkPassportPhone({ phone });
  if (!isFailure(answer)) return true;
  shortToast(advice[Number(answer.error?.code)] ?? '');
  return false;
}

/** Both or, after a refusal, neither. Answers that are no lists offer nothing. */
export async function fetchRolesAndCities(): Promise<[AccountRole[], ServeCity[]] | undefined> {
  const [roles, cities] = await Promise.all([
    accepted(api.getPassprotAccountRole<AccountRole[]>()),
    accepted(api.getSupServeCitys<ServeCity[]>()),
  ]);
  if (roles === undefined || cities === undefined) return undefined;
  return [Array.isArray(roles) ? roles : [], Array.isArray(cities) ? cities : []];
}

type NewAccountAnswer = Partial<ApiEnvelope> & { errMsg?: string };

interface NewAccount {
  phone: string;
  roleId: number;
  cityIds: string;
}

/** The answer has a `ret` of its own. Nobody has shown its reason; that of a refused call, which is an `error`, has been. */
export async function addPassportAccount(account: NewAccount): Promise<boolean> {
  const answer = (await api.addPassportAccount({ ...account })) as NewAccountAnswer | null;
  if (Number(answer?.ret) === 1) return true;
  if (!answer?.error) shortToast(answer?.errMsg || refusedWords);
  return false;
}
