import { api } from '../../core/server/api';
import { type ApiEnvelope, accepted, isFailure } from '../../core/server/envelope';
import type { SupplierSession } from '../../core/session/SupplierSession';

export interface SupplierChoice {
  fSupplier: number;
  fCity: number;
  cityStr: string;
}

export interface SupplierGroup {
  name: string;
  supList: SupplierChoice[];
}

export interface LoginParams {
  supplierId: number | string;
  ticket: string;
}

interface LoginAnswer {
  supInfo?: SupplierSession;
  token?: string;
}

/** The passport's accounts by company, or the server's refusal. */
export async function fetchSupplierGroups(ticket: string): Promise<SupplierGroup[] | ApiEnvelope> {
  const answer = await api.getSupInfoByPassport<Partial<SupplierGroup>[] | null>({ ticket });
  if (isFailure(answer)) return answer;
  const groups = Array.isArray(answer) ? answer : [];
  return groups.flatMap(({ name = '', supList }) => (supList?.length ? [{ name, supList }] : []));
}

/** Logs in to one supplier account. `undefined` without a token, or after a refusal: the user has seen it. */
export async function fetchSession({
  supplierId,
  ticket,
}: LoginParams): Promise<SupplierSession | undefined> {
  const answer = await accepted(api.getInfoWithBankInfo<LoginAnswer>({ supplierId, ticket }));
  if (!answer?.supInfo || !answer.token) return undefined;
  return { ...answer.supInfo, token: answer.token, ticket };
}
