import type { History } from '@zv/host';
import { loadingToast } from '@zv/toasts';
import { useEffect, useRef } from 'react';
import type { FineParams } from './api';

/**
 * Every way back from a fine, the phone's own too, has the list ask for it again. Nobody leaves while something is
 * sent: the list would show the fine as it was before.
 */
export function useWayBack(history: History, { index }: FineParams) {
  const isSending = useRef(false);
  const goBack = () => {
    if (!isSending.current) history.goBack({ index });
  };
  useEffect(() => {
    history.setPreventBack(true, goBack);
    return () => history.setPreventBack(false);
  }, []);

  async function send<Answer>(work: Promise<Answer>): Promise<Answer> {
    isSending.current = true;
    try {
      return await loadingToast.during(work);
    } finally {
      isSending.current = false;
    }
  }
  return { goBack, send };
}
