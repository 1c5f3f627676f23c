import { Modal } from '@zv/legacy-kit';
import { readingTime, shortToast } from '@zv/toasts';
import { useCallback, useRef, useState } from 'react';
import { inTime } from '../core/inTime';
import { isUnanswered } from '../core/server/refusals';
import { tellFailure } from '../core/server/telling';

/**
 * Runs `work` for a tap, and ignores further taps until it has ended. `busy` is for the button. If `work`
 * throws, the user reads why. `whenBusy` is called for an ignored tap.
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
      // A busy phone delivers the last typed letters together with the tap. React renders them during this
      // pause, so that `work` sends them too.
      await null;
      await latest.current.work(...args);
    } catch (failure) {
      tellFailure(failure, { awaits: true });
    } finally {
      running.current = false;
      setBusy(false);
    }
  }, []);
  return [run, busy] as const;
}

/** For a request that got no answer: the server may have taken it. */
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
   * For requests that the server would carry out twice. After a lost answer each tap asks the user first,
   * until `work` gives `true`.
   */
  asksAgain?: boolean;
  /** Called after a refusal or a lost answer, so that the page shows what the server has now. */
  reload?: () => Promise<unknown>;
}

/**
 * `useGuarded` for work that sends something. The work gives `false` or throws when the server refuses it.
 * When no answer comes, a message says that the request may have arrived. Taps only repeat this message until
 * the user has had time to read it and `reload` has ended.
 */
export function useSubmit<Args extends unknown[]>(
  work: (...args: Args) => Promise<unknown>,
  { asksAgain = false, reload }: Options = {},
) {
  const mayHaveArrived = useRef(false);
  /** Set for a while after a lost answer: taps then only repeat the message. */
  const mustCheckFirst = useRef(false);
  return useGuarded(
    async (...args: Args) => {
      if (asksAgain && mayHaveArrived.current && !(await askToSendAgain())) return;
      const reloadPage = () => void reload?.().catch(() => {});
      try {
        const outcome = await work(...args);
        if (outcome === true) mayHaveArrived.current = false;
        if (outcome === false) reloadPage();
      } catch (failure) {
        if (!isUnanswered(failure)) {
          reloadPage();
          throw failure;
        }
        mayHaveArrived.current = true;
        tellUnanswered();
        mustCheckFirst.current = true;
        const isRead = new Promise<void>(resolve => setTimeout(resolve, readingTime));
        await inTime(Promise.allSettled([isRead, reload?.()])).catch(() => {});
        mustCheckFirst.current = false;
      }
    },
    () => mustCheckFirst.current && tellUnanswered(),
  );
}
