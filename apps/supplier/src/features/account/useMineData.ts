import { host } from '@zv/host';
import { useState } from 'react';
import { settings } from '../../core/config/environment';
import { tellFailure } from '../../core/server/telling';
import { useLatest } from '../../ui/useLatest';
import {
  fetchAccountState,
  fetchMoney,
  fetchServicePhone,
  fetchSupplierStatus,
  type SupplierMoney,
} from './api';

interface MineData {
  suplierStatus: number;
  /**
   * 0: a change of the settlement account waits for the supplier's answer. `undefined` while it is unknown.
   */
  accountEditStatus?: number;
  money?: SupplierMoney;
  servicePhoneNumber: string;
}

const start: MineData = {
  suplierStatus: -1,
  servicePhoneNumber: settings.servicePhone,
};

/**
 * The data of the account tab. Each request updates its own part, and a failed one changes nothing. Only the
 * newest request for each part counts.
 */
export function useMineData() {
  const [data, setData] = useState(start);
  const change = (part: Partial<MineData>) => setData(before => ({ ...before, ...part }));

  const latestStatus = useLatest();
  const latestAccountState = useLatest();
  const latestMoney = useLatest();
  const latestServicePhone = useLatest();

  const loadStatus = () =>
    latestStatus(fetchSupplierStatus(), answer => {
      if (answer !== null) change({ suplierStatus: answer?.status ?? -1 });
    });
  const loadAccountState = () =>
    latestAccountState(fetchAccountState(), answer =>
      change({ accountEditStatus: answer === null ? 0 : answer?.approveStatus }),
    );
  const loadMoney = () =>
    latestMoney(fetchMoney(), answer => change({ money: answer ?? {} })).finally(() => {
      setTimeout(() => host.SplashScreen?.hide(), 0);
    });
  const loadServicePhone = () =>
    latestServicePhone(
      fetchServicePhone().catch(() => {}),
      phone => {
        const isKnown = typeof phone === 'string' && phone !== '';
        change({ servicePhoneNumber: isKnown ? phone : settings.servicePhone });
      },
    );

  function refresh() {
    for (const load of [loadStatus(), loadAccountState(), loadMoney()])
      load.catch(failure => tellFailure(failure));
  }
  return { ...data, refresh, loadServicePhone };
}
