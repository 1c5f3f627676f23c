import { host } from '@zv/host';
import { useState } from 'react';
import { settings } from '../../core/config/environment';
import { tellFailure } from '../../core/server/telling';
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

/** The data of the account tab. Each request updates its own part, and a failed one changes nothing. */
export function useMineData() {
  const [data, setData] = useState(start);
  const change = (part: Partial<MineData>) => setData(before => ({ ...before, ...part }));

  async function loadStatus() {
    const answer = await fetchSupplierStatus();
    if (answer !== null) change({ suplierStatus: answer?.status ?? -1 });
  }
  async function loadAccountState() {
    const answer = await fetchAccountState();
    change({ accountEditStatus: answer === null ? 0 : answer?.approveStatus });
  }
  async function loadMoney() {
    try {
      change({ money: (await fetchMoney()) ?? {} });
    } finally {
      setTimeout(() => host.SplashScreen?.hide(), 0);
    }
  }
  async function loadServicePhone() {
    const phone = await fetchServicePhone().catch(() => {});
    const isKnown = typeof phone === 'string' && phone !== '';
    change({ servicePhoneNumber: isKnown ? phone : settings.servicePhone });
  }

  function refresh() {
    for (const load of [loadStatus(), loadAccountState(), loadMoney()])
      load.catch(failure => tellFailure(failure));
  }
  return { ...data, refresh, loadServicePhone };
}
