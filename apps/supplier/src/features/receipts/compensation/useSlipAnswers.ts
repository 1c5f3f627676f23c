import type { History } from '@zv/host';
import { Modal, Toast } from '@zv/legacy-kit';
import { loadingToast } from '@zv/toasts';
import { isUnanswered, reasonOf } from '../../../core/server/refusals';
import { useSubmit } from '../../../ui/useSubmit';
import { billsDeductionConfirm, billsDeductionReject, type CompensationSlip } from './api';

const ask = (question: string, onYes: () => void) =>
  Modal.alert(question, undefined, [{ text: '取消' }, { text: '确定', onPress: onYes }]);

/** Shows a refusal. A lost answer is left to `useSubmit`, which says that it may have arrived. */
function tellRefusal(title: string, failure: unknown) {
  if (isUnanswered(failure)) throw failure;
  Modal.alert(title, reasonOf(failure));
}

const pause = (milliseconds: number) => new Promise<void>(resolve => setTimeout(resolve, milliseconds));

/** The supplier's two answers to a slip. After an answer `callback` runs and the page closes. */
export function useSlipAnswers({ deductionNo }: CompensationSlip, history: History, callback?: () => void) {
  function leave() {
    callback?.();
    history.goBack();
  }

  const [confirm] = useSubmit(async () => {
    try {
      await loadingToast.during(billsDeductionConfirm(deductionNo));
    } catch (failure) {
      return tellRefusal('确认失败', failure);
    }
    Modal.alert('单据确认成功', '请在【单据管理-费用管理】中，查看已确认的进价补偿单。', [
      { text: '确定', onPress: leave },
    ]);
  });

  const [dispute] = useSubmit(async () => {
    try {
      await loadingToast.during(billsDeductionReject(deductionNo));
    } catch (failure) {
      return tellRefusal('申诉失败', failure);
    }
    // A timer closes the page: the toast's own callback never runs if another toast replaces this one.
    Toast.success('账单申诉成功', 1);
    await pause(1000);
    leave();
  });

  return {
    confirm: () => ask('是否确认此进价补偿单？', confirm),
    dispute: () => ask('确定要对此补偿单进行申诉吗？', dispute),
  };
}
