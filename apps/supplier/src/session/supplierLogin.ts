import { storage } from '@zv/host';
import { reporter } from '../reporter';
import { api } from '../server/api';
import { tracking } from '../usage/tracking';
import type { SupplierSession } from './SupplierSession';
import { stores } from './stores';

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

export const fetchSupplierGroups = (ticket: string) => api.getSupInfoByPassport<SupplierGroup[]>({ ticket });

/** Writes are not waited for: a value that could not be kept is asked for again at the next start. */
const keep = (key: string, value: unknown) => void storage.setItem(key, value).catch(() => {});

/**
 * Logs in to one supplier account. Gives whether it succeeded; a refusal has been shown by then.
 * `fingerprint` is read when the answer is there, since the host may have answered in the meantime.
 */
export async function logInToSupplier(
  params: LoginParams,
  fingerprint: () => string,
  onLoggedIn: () => void,
) {
  const { supplierId, ticket } = params;
  const { supInfo, token } =
    (await api.getInfoWithBankInfo<LoginAnswer | null>({ supplierId, ticket })) ?? {};
  if (!supInfo) return false;
  const session: SupplierSession = { ...supInfo, token, ticket, fingerPrintDevice: fingerprint() };
  keep('LoginPara', { supplierId, ticket });
  keep('supplier', session);
  if (session.passportPhone) keep(session.passportPhone, '0');
  stores.userInfo.syncUserInfo(session);
  onLoggedIn();
  const { id, cityId, fSupplierBasic, passportId, passportPhone, supplierNo, sourceFromStr } = session;
  keep('amp_hint', { id, cityId, fSupplierBasic, passportPhone, supplierNo });
  reportLogin();
  return true;

  function reportLogin() {
    tracking.updateParam({
      uid: id,
      city_id: cityId,
      passport_id: passportId,
      tid: session.fingerPrintDevice,
    });
    tracking.setPublicParam({
      sapp_supplier_no: supplierNo,
      sapp_supplier_id: String(id),
      sapp_passport_phone: passportPhone,
      sapp_source_from_str: sourceFromStr,
    });
    tracking.fetchClassList();
    tracking.launch();
    reporter.setCustomInfo({ id: passportPhone, userName: supplierNo });
  }
}
