import { Modal } from '@zv/legacy-kit';
import { movedByItself } from '@zv/phone';
import { readingTime, shortToast } from '@zv/toasts';
import { useCallback, useRef, useState } from 'react';
import { inTime } from '../core/inTime';
import { isUnanswered } from '../core/server/refusals';
import { tellFailure } from '../core/server/telling';

/**
 * Guards work: taps that come while it runs do nothing but `whenBusy`. `busy` says so to the button. Its failure ends
 * here, and the user is told. A busy phone hands over the last keys together with the tap: the work knows what they typed.
 */
export function useGuarded<Args extends unknown[]>(
  work: (...args: Args) => Promise<unknown>,
  whenBusy?: () => void,
) {
  const latest = useRef({ work, whenBusy });
  latest.current = { work, whenBusy };
  const running = useRef(false);
  const [busy, setBusy] = useState(false);

  const run = useCallback(async (...args: Args): Promise<void> => {
    if (running.current) return latest.current.whenBusy?.();
    running.current = true;
    setBusy(true);
    try {
      // React draws `busy` first, and with it all that was typed.
      await null;
      await latest.current.work(...args);
    } catch (failure) {
      tellFailure(failure, { awaits: true });
    } finally {
      running.current = false;
      setBusy(false);
      // The page may show other buttons now.
      movedByItself();
    }
  }, []);
  return [run, busy] as const;
}

/** What people read about something sent of which nobody knows whether it has arrived. */
export const unansweredWords = '网络中断，可能已经提交，请核对后再试';
const tellUnanswered = () => void shortToast(unansweredWords, { duration: readingTime });

const askToSendAgain = () =>
  new Promise<boolean>(resolve =>
    Modal.alert('可能已经提交，是否再次提交？', '', [
      { text: '取消', onPress: () => resolve(false) },
      { text: '确定', onPress: () => resolve(true) },
    ]),
  );

interface Options {
  /**
   * The server takes the same thing twice: after a lost answer each tap asks before it sends again, until the work gives
   * `true` because the server has taken one.
   */
  asksAgain?: boolean;
  /** Loads what shows whether something sent has arrived, and after a refusal what has changed: a colleague may have been quicker. */
  reload?: () => Promise<unknown>;
}

/**
 * `useGuarded` for what is sent to a server. When no answer comes the user hears that it may have arrived, and looks before
 * he sends again: until the message could be read and what he looks at has come, another tap only shows it once more.
 * Work that has been refused throws, or gives `false`; one that catches failures to tell a refusal in its own way throws the
 * others on.
 */
export function useSubmit<Args extends unknown[]>(
  work: (...args: Args) => Promise<unknown>,
  { asksAgain = false, reload }: Options = {},
) {
  const mayHaveArrived = useRef(false);
  const isLooking = useRef(false);
  return useGuarded(
    async (...args: Args) => {
      if (asksAgain && mayHaveArrived.current && !(await askToSendAgain())) return;
      const showChange = () => void reload?.().catch(() => {});
      try {
        const outcome = await work(...args);
        if (outcome === true) mayHaveArrived.current = false;
        if (outcome === false) showChange();
      } catch (failure) {
        if (!isUnanswered(failure)) {
          showChange();
          throw failure;
        }
        mayHaveArrived.current = true;
        tellUnanswered();
        isLooking.current = true;
        const isRead = new Promise<void>(resolve => setTimeout(resolve, readingTime));
        await inTime(Promise.allSettled([isRead, reload?.()])).catch(() => {});
        isLooking.current = false;
      }
    },
    () => isLooking.current && tellUnanswered(),
  );
}
