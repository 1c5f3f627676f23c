import { Modal } from '@zv/legacy-kit';
import { shortToast } from '@zv/toasts';
import { useCallback, useRef, useState } from 'react';
import { isUnanswered } from '../core/server/refusals';
import { forgetUnanswered, silence, tellUnanswered, thisPage } from '../core/server/telling';

/** A tap that only reads leaves nothing else to see; its page may have been left. */
function tellFailure(failure: unknown, isShown: () => boolean) {
  if (!isUnanswered(failure)) return;
  silence(failure);
  if (isShown()) shortToast('请求失败');
}

/**
 * Guards work: taps that come while it runs do nothing. `busy` says so to the button. Its failure ends here, and the
 * user has been told.
 */
export function useGuarded<Args extends unknown[]>(
  work: (...args: Args) => Promise<unknown>,
  onFailure: (failure: unknown, isShown: () => boolean) => unknown = tellFailure,
) {
  const latest = useRef({ work, onFailure });
  latest.current = { work, onFailure };
  const running = useRef(false);
  const [busy, setBusy] = useState(false);

  const run = useCallback(async (...args: Args): Promise<void> => {
    if (running.current) return;
    running.current = true;
    setBusy(true);
    const { isShown } = thisPage();
    try {
      await latest.current.work(...args);
    } catch (failure) {
      await latest.current.onFailure(failure, isShown);
    } finally {
      running.current = false;
      setBusy(false);
    }
  }, []);
  return [run, busy] as const;
}

interface Options {
  /**
   * The server takes the same thing twice: after a lost answer each tap asks before it sends again, until the work gives
   * `true` because the server has taken one.
   */
  asksAgain?: boolean;
  /**
   * Loads what shows whether something sent has arrived. After a lost answer the user looks before he sends again: until
   * it has come and the message could be read, another tap only shows the message once more.
   */
  reload?: () => Promise<unknown>;
}

/**
 * `useGuarded` for what is sent to a server. When no answer comes the user hears that it may have arrived: work that
 * catches failures to tell a refusal in its own way throws the others on.
 */
export function useSubmit<Args extends unknown[]>(
  work: (...args: Args) => Promise<unknown>,
  { asksAgain = false, reload }: Options = {},
) {
  const mayHaveArrived = useRef(false);
  const isLooking = useRef(false);
  const [send, busy] = useGuarded(
    async (...args: Args) => {
      forgetUnanswered();
      if ((await work(...args)) === true) mayHaveArrived.current = false;
    },
    async failure => {
      if (!isUnanswered(failure)) return;
      mayHaveArrived.current = true;
      silence(failure);
      const isRead = tellUnanswered();
      if (!reload) return;
      isLooking.current = true;
      await Promise.allSettled([isRead, reload()]);
      isLooking.current = false;
    },
  );

  const submit = useCallback(async (...args: Args): Promise<void> => {
    if (isLooking.current) return void tellUnanswered();
    if (!asksAgain || !mayHaveArrived.current) return send(...args);
    Modal.alert('可能已经提交，是否再次提交？', '', [
      { text: '取消' },
      { text: '确定', onPress: () => void send(...args) },
    ]);
  }, []);
  return [submit, busy] as const;
}
