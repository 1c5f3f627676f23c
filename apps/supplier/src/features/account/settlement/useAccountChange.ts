import { useEffect, useRef, useState } from 'react';
import { useLatest } from '../../../ui/useLatest';
import { useLoadingToast } from '../../../ui/useLoadingToast';
import { accountOf, branchOf, type Entered, hasBranch } from './accountChange';
import { type AccountCity, fetchBankBranch, fetchCityAccount } from './api';

const everywhere: AccountCity = { cityId: 0, cityName: '全国', supplierId: '' };
const start: Entered = { target: everywhere, ...accountOf(), changeLetterPic: '', changeApprovedPic: '' };

/**
 * What is entered for a change. Two answers fill it in, each only as long as it is about what stands there: the
 * account of the chosen city, and the branch of the typed number.
 */
export function useAccountChange() {
  const [entered, setEntered] = useState(start);
  /** Ahead of what is drawn, for work that goes on after an answer. */
  const current = useRef(start);
  const [loadedName, setLoadedName] = useState('');
  const [banNoError, setBanNoError] = useState(false);
  const latestCity = useLatest();
  const loading = useLoadingToast();
  const lookup = useRef<{ bankNo: string; work: Promise<void> }>(undefined);

  function change(part: Partial<Entered>) {
    current.current = { ...current.current, ...part };
    setEntered(current.current);
  }

  /** Nothing of the former city's account stays under the new one's name. */
  async function loadDataByCity(target: AccountCity) {
    change({ target, ...accountOf() });
    setLoadedName('');
    setBanNoError(false);
    await latestCity(loading(fetchCityAccount(target), '请求中'), answer => {
      const account = accountOf(answer);
      change(account);
      setLoadedName(account.accountName);
    }).catch(() => {});
  }

  useEffect(() => void loadDataByCity(everywhere), []);

  function changeBankNo(bankNo: string) {
    setBanNoError(false);
    change({ bankNo, ...branchOf() });
  }

  async function findBranch(bankNo: string) {
    // A failure leaves what is known of the number; the user has been told.
    const found = bankNo ? await fetchBankBranch(bankNo).catch(() => current.current) : undefined;
    if (current.current.bankNo !== bankNo) return;
    change(branchOf(found));
    setBanNoError(!hasBranch(current.current));
  }

  /** Leaving the field and sending the form ask once for the same number. */
  function getBankInfo(): Promise<void> {
    const { bankNo } = current.current;
    if (lookup.current?.bankNo === bankNo) return lookup.current.work;
    const work = findBranch(bankNo).finally(() => {
      if (lookup.current?.work === work) lookup.current = undefined;
    });
    lookup.current = { bankNo, work };
    return work;
  }

  /** What would be sent now, once the branch of the number is known. */
  async function complete(): Promise<Entered> {
    if (!hasBranch(current.current)) await loading(getBankInfo(), '加载中');
    return current.current;
  }

  return { entered, loadedName, banNoError, change, loadDataByCity, changeBankNo, getBankInfo, complete };
}
