import { loadingToast } from '@zv/toasts';
import { useRef, useState } from 'react';
import { inTime } from '../../../core/inTime';
import { useAnswer } from '../../../ui/useAnswer';
import { accountOf, branchOf, type Entered, hasBranch } from './accountChange';
import { type AccountCity, fetchBankBranch, fetchCityAccount } from './api';

const everywhere: AccountCity = { cityId: 0, cityName: '全国', supplierId: '' };
const start: Entered = { target: everywhere, ...accountOf(), changeLetterPic: '', changeApprovedPic: '' };

export const notAsked = '开户行信息查询失败，请稍后再试';

/**
 * The form's values. The server fills in the account of the chosen city and the branch of the typed number. A
 * late answer for another city or number is ignored.
 */
export function useAccountChange() {
  const [entered, setEntered] = useState(start);
  /** The newest values, even before React has rendered them. Code after an `await` reads them here. */
  const current = useRef(start);
  const [bankNoMistake, setBankNoMistake] = useState('');
  const lookup = useRef<{ bankNo: string; work: Promise<boolean> }>(undefined);
  const [asksFor, setAsksFor] = useState('');

  function change(part: Partial<Entered>) {
    current.current = { ...current.current, ...part };
    setEntered(current.current);
  }

  const account = useAnswer(() => fetchCityAccount(current.current.target), [entered.target.cityId], {
    onAnswer: answer => change(accountOf(answer)),
  });

  /** Clears the old city's account, so that it never shows under the new city. */
  function changeCity(target: AccountCity) {
    setBankNoMistake('');
    change({ target, ...accountOf() });
  }

  function changeBankNo(bankNo: string) {
    setBankNoMistake('');
    change({ bankNo, ...branchOf() });
  }

  /** Returns false if the request failed. */
  async function findBranch(bankNo: string): Promise<boolean> {
    const isStill = () => current.current.bankNo === bankNo;
    try {
      const found = bankNo ? await inTime(fetchBankBranch(bankNo)) : undefined;
      if (isStill()) {
        change(branchOf(found));
        setBankNoMistake(hasBranch(current.current) ? '' : '请输入正确的开户行行号');
      }
      return true;
    } catch {
      // A branch that is already known stays.
      if (isStill() && !hasBranch(current.current)) setBankNoMistake(notAsked);
      return false;
    }
  }

  /** Leaving the field and submitting the form share one request for the same number. */
  function getBankInfo(): Promise<boolean> {
    const { bankNo } = current.current;
    if (lookup.current?.bankNo === bankNo) return lookup.current.work;
    setAsksFor(bankNo);
    const work = findBranch(bankNo).finally(() => {
      if (lookup.current?.work !== work) return;
      lookup.current = undefined;
      setAsksFor('');
    });
    lookup.current = { bankNo, work };
    return work;
  }

  /** The values to submit, with the number's branch. `undefined` if the branch could not be looked up. */
  async function complete(): Promise<Entered | undefined> {
    if (hasBranch(current.current) || (await loadingToast.during(getBankInfo()))) return current.current;
  }

  return {
    entered,
    account,
    bankNoMistake,
    isAsking: asksFor !== '' && asksFor === entered.bankNo,
    change,
    changeCity,
    changeBankNo,
    getBankInfo,
    complete,
  };
}
