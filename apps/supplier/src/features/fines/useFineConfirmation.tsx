import { loadingToast } from '@zv/toasts';
import { DialogView, Toast } from '@zvrn/sumac';
import { useState } from 'react';
import { color } from '../../ui/theme/color';
import { useSubmit } from '../../ui/useSubmit';
import { confirmFine, type FineRecord } from './api';
import { confirmed } from './fineStates';
import { showAnswered } from './useFines';

/** The main button of the fines' dialogs is green, as on their pages. */
export const dialogStyles = { primaryOptionStyle: { color: color.theme } };

/**
 * `ask(fine)` opens a dialog, which the page draws, to confirm the fine. After a lost answer `reload` shows
 * whether the fine was confirmed.
 */
export function useFineConfirmation(onConfirmed: () => void, reload: () => Promise<void>) {
  const [fine, setFine] = useState<FineRecord>();
  const cancel = () => setFine(undefined);
  const [confirm] = useSubmit(
    async () => {
      if (!fine) return;
      const isConfirmed = await loadingToast.during(confirmFine(fine.deductionNo)).finally(cancel);
      if (!isConfirmed) return false;
      void Toast.success('确认成功');
      showAnswered(confirmed(fine));
      onConfirmed();
    },
    { reload },
  );
  const dialog = (
    <DialogView
      visible={fine !== undefined}
      maskClosable={false}
      content="确认罚款后，将不能进行申诉，是否仍要确认？"
      options="cancel&confirm"
      styles={dialogStyles}
      onCancel={cancel}
      onClose={cancel}
      onConfirm={confirm}
    />
  );
  return { ask: setFine, dialog };
}
