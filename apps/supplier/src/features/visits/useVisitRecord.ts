import type { History } from '@zv/host';
import { Toast } from '@zv/legacy-kit';
import { loadingToast } from '@zv/toasts';
import { tellMistake } from '../../ui/form/tellMistake';
import { useSubmit } from '../../ui/useSubmit';

const second = 1000;

/** Checks and sends what came of a visit, and leaves the screen once its success has been read. */
export const useVisitRecord = (
  history: History,
  mistakeIn: () => string | undefined,
  send: () => Promise<unknown>,
) =>
  useSubmit(async () => {
    const mistake = mistakeIn();
    if (mistake) return tellMistake(mistake, 1);
    await loadingToast.during(send(), '提交中');
    Toast.success('提交成功', 1);
    // Another message may take the toast away, and with it what would follow.
    await new Promise<void>(resolve => setTimeout(resolve, second));
    history.goBack();
  });
