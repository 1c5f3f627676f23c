/*
 * Sends one code for a whole group of order lines, or cancels the group's codes after a question.
 * `startCheck` stores the group that `checkVerify` later sends, while `cancelVerify` is handed its
 * group directly. After a success both pass the ids of the lines to `showAnswered`.
 */
import { Modal } from '@zv/legacy-kit';
import { loadingToast, shortToast } from '@zv/toasts';
import { useState } from 'react';
import { useSubmit } from '../../ui/useSubmit';
import { cancelCodes, checkCodes, codeLength, type DistributionOrderItem, type Id } from './api';

type Group = DistributionOrderItem[];
const idsOf = (group: Group) => group.map(({ omcOrderItemId }) => omcOrderItemId);

/** One code is checked, or taken back, for all lines of its group. */
export function useCodeCheck(showAnswered: (ids: Id[]) => void, reload: () => Promise<void>) {
  /** The group whose code is being entered. */
  const [checkList, setCheckList] = useState<Group>([]);
  const closeCheck = () => setCheckList([]);

  const [confirmCancel] = useSubmit(
    async (group: Group) => {
      const lines = group.map(({ omcOrderItemId, orderId }) => ({
        fOmcOrderItem: omcOrderItemId,
        fMallOrder: orderId,
      }));
      if (!(await loadingToast.during(cancelCodes(lines)))) return false;
      shortToast('取消成功');
      showAnswered(idsOf(group));
    },
    { reload },
  );

  const [checkVerify] = useSubmit(
    async (verifyCode: string) => {
      // A code of any other length sends nothing and leaves the entry open.
      if (verifyCode.length !== codeLength) return;
      const checks = checkList.map(({ omcOrderItemId }) => ({ fOmcOrderItem: omcOrderItemId, verifyCode }));
      // Without a success the group stays, so that a code can be entered again.
      if (!(await loadingToast.during(checkCodes(checks)))) return;
      shortToast('校验成功');
      closeCheck();
      // `checkList` is still the group of this drawing, although `closeCheck` has just emptied the
      // state.
      showAnswered(idsOf(checkList));
    },
    {
      reload() {
        closeCheck();
        return reload();
      },
    },
  );

  return {
    checkList,
    startCheck: setCheckList,
    closeCheck,
    checkVerify,
    cancelVerify: (group: Group) =>
      Modal.alert(
        '提示',
        '确定取消验证码？',
        [{ text: '取消' }, { text: '确定', onPress: () => void confirmCancel(group) }],
        { cancelable: false },
      ),
  };
}
