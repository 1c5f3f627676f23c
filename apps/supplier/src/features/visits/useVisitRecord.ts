import type { History } from '@zv/host';
import { Toast } from '@zv/legacy-kit';
import { loadingToast } from '@zv/toasts';
import { DeviceEventEmitter } from 'react-native';
import { tellMistake } from '../../ui/form/tellMistake';
import { useSubmit } from '../../ui/useSubmit';
import type { VisitTask } from './api';
import { visitRecorded } from './states';

const second = 1000;

/** What changes in the visit's row. */
export type Outcome = Pick<VisitTask, 'id'> & Partial<VisitTask>;

/** Checks and sends the outcome of a visit. After a success it shows a message and closes the screen. */
export const useVisitRecord = (
  history: History,
  mistakeIn: () => string | undefined,
  outcome: Outcome,
  send: () => Promise<unknown>,
) =>
  useSubmit(async () => {
    const mistake = mistakeIn();
    if (mistake) return tellMistake(mistake, 1);
    await loadingToast.during(send(), '提交中');
    DeviceEventEmitter.emit(visitRecorded, outcome);
    Toast.success('提交成功', 1);
    // Not the toast's own callback: it never runs if another toast replaces this one.
    await new Promise<void>(resolve => setTimeout(resolve, second));
    history.goBack();
  });
