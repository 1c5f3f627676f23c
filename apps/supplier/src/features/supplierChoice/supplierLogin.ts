import { storage } from '@zv/host';
import type { SupplierSession } from '../../core/session/SupplierSession';
import { sessionStores } from '../../core/session/sessionStores';
import { reporter } from '../../core/usage/reporter';
import { tracking } from '../../core/usage/tracking';
import type { LoginParams } from './api';

/** Doesn't wait: a value that can't be stored is requested again at the next start. */
const keep = (key: string, value: unknown) => void storage.setItem(key, value).catch(() => {});

/** Makes a session the current one, for the screens, the next start and the usage reports. */
export function enterSession(params: LoginParams, session: SupplierSession, closeChoice: () => void): void {
  const { id, cityId, fSupplierBasic, passportId, passportPhone, supplierNo, sourceFromStr } = session;
  keep('LoginPara', params);
  keep('supplier', session);
  if (passportPhone) keep(passportPhone, '0');
  sessionStores.userInfo.syncUserInfo(session);
  closeChoice();
  keep('amp_hint', { id, cityId, fSupplierBasic, passportPhone, supplierNo });

  const tid = session.fingerPrintDevice;
  tracking.updateParam({ uid: id, city_id: cityId, passport_id: passportId, tid });
  tracking.setPublicParam({
    sapp_supplier_no: supplierNo,
    sapp_supplier_id: String(id),
    sapp_passport_phone: passportPhone,
    sapp_source_from_str: sourceFromStr,
  });
  void tracking.fetchClassList();
  void tracking.launch();
  reporter.setCustomInfo({ id: passportPhone, userName: supplierNo });
}
