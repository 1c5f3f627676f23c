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
 * What is entered for a change. Two answers fill it in, each only as long as it is about what stands there: the
 * account of the chosen city, and the branch of the typed number.
 */
export function useAccountChange() {
  const [entered, setEntered] = useState(start);
  /** Ahead of what is drawn, for work that goes on after an answer. */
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

  /** Nothing of the former city's account stays under the new one's name. */
  function changeCity(target: AccountCity) {
    setBankNoMistake('');
    change({ target, ...accountOf() });
  }

  function changeBankNo(bankNo: string) {
    setBankNoMistake('');
    change({ bankNo, ...branchOf() });
  }

  /** Whether the server has said what there is to know. */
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
      // A failure leaves what is known of the number.
      if (isStill() && !hasBranch(current.current)) setBankNoMistake(notAsked);
      return false;
    }
  }

  /** Leaving the field and sending the form ask once for the same number. */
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

  /** What would be sent now, once the branch of the number is known; nothing where it could not be asked for. */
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
