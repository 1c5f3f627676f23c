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

/** The server's answer when the account was removed. */
export const removed = '删除账号成功';

export const removeAccount = (id: number) =>
  agreed(api.removePassportAccount({ id }), answer => answer === removed);

/** Advice by error code. The server's own reason has already been shown. */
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

/** Both lists, or `undefined` if one was refused. An answer that is not a list counts as empty. */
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

/**
 * This answer has its own `ret` and reason. The reason of a refused call, an `error`, has already been shown.
 */
export async function addPassportAccount(account: NewAccount): Promise<boolean> {
  const answer = (await api.addPassportAccount({ ...account })) as NewAccountAnswer | null;
  if (Number(answer?.ret) === 1) return true;
  if (!answer?.error) shortToast(answer?.errMsg || refusedWords);
  return false;
}
