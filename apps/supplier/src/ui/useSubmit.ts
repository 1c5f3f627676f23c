import { Modal, Toast } from '@zv/legacy-kit';
import { shortToast } from '@zv/toasts';
import { useCallback, useRef, useState } from 'react';
import { isUnanswered, unansweredWords } from '../core/server/refusals';

/** So long a message of two lines can be read. */
const readingTime = 4000;

/** The older client's own words go before they can be read, and a tap that only reads leaves nothing else to see. */
const tellFailure = (failure: unknown) => isUnanswered(failure) && shortToast('请求失败');

/**
 * Guards work: taps that come while it runs do nothing. `busy` says so to the button. Its failure ends here, and the
 * user has been told.
 */
export function useGuarded<Args extends unknown[]>(
  work: (...args: Args) => Promise<unknown>,
  onFailure: (failure: unknown) => void = tellFailure,
) {
  const latest = useRef({ work, onFailure });
  latest.current = { work, onFailure };
  const running = useRef(false);
  const [busy, setBusy] = useState(false);

  const run = useCallback(async (...args: Args): Promise<void> => {
    if (running.current) return;
    running.current = true;
    setBusy(true);
    try {
      await latest.current.work(...args);
    } catch (failure) {
      latest.current.onFailure(failure);
    } finally {
      running.current = false;
      setBusy(false);
    }
  }, []);
  return [run, busy] as const;
}

interface Options {
  /** The server takes the same thing twice: after a lost answer the next tap asks before it sends again. */
  asksAgain?: boolean;
  /** Loads what shows whether something sent has arrived: after a lost answer the user looks before he sends again. */
  reload?: () => Promise<unknown>;
}

const tellUnanswered = () => void shortToast(unansweredWords, { duration: readingTime });

/**
 * `useGuarded` for what is sent to a server. When no answer comes the user hears that it may have arrived: work that
 * catches failures to tell a refusal in its own way throws the others on.
 */
export function useSubmit<Args extends unknown[]>(
  work: (...args: Args) => Promise<unknown>,
  { asksAgain = false, reload }: Options = {},
) {
  const mayHaveArrived = useRef(false);
  const [send, busy] = useGuarded(
    async (...args: Args) => {
      mayHaveArrived.current = false;
      await work(...args);
    },
    failure => {
      if (!isUnanswered(failure)) return;
      mayHaveArrived.current = true;
      // In place of the client's shorter words.
      Toast.hide();
      tellUnanswered();
      const toldAt = Date.now();
      // One that fails at once puts its own words in the place of these.
      const tellAgain = () => Date.now() - toldAt < readingTime && tellUnanswered();
      reload?.().then(tellAgain, tellAgain);
    },
  );

  const submit = useCallback(async (...args: Args): Promise<void> => {
    if (!asksAgain || !mayHaveArrived.current) return send(...args);
    Modal.alert('可能已经提交，是否再次提交？', '', [
      { text: '取消' },
      { text: '确定', onPress: () => void send(...args) },
    ]);
  }, []);
  return [submit, busy] as const;
}
