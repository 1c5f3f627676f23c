import type { History } from '@zv/host';
import { Modal } from '@zv/legacy-kit';
import { useEffect, useRef } from 'react';

const bold = { fontWeight: 'bold' } as const;

export interface Leaving {
  /** For the header's arrow; the phone's own way back comes here by itself. */
  askToLeave: () => void;
  /** What comes after the user has left must change nothing. */
  isOpen: () => boolean;
  /** False also while the question is open. */
  isStaying: () => boolean;
  /** Nobody leaves while this is sent: he would not hear whether it has arrived. */
  stayDuring: <Answer>(sending: Promise<Answer>) => Promise<Answer>;
}

interface Options {
  /** Whether there is anything to lose. */
  isChanged?: () => boolean;
  /** Forgets what is kept of the form outside its screen. */
  clear?: () => void;
}

/** A form that is not lost by accident: every way back asks first. */
export function useLeaving(history: History, { isChanged, clear }: Options = {}): Leaving {
  const hasLeft = useRef(false);
  const isAsking = useRef(false);
  const isSending = useRef(false);

  function leave() {
    hasLeft.current = true;
    clear?.();
    history.goBack();
  }
  function askToLeave() {
    if (isSending.current) return;
    if (isChanged && !isChanged()) return leave();
    isAsking.current = true;
    const stay = () => {
      isAsking.current = false;
    };
    Modal.alert('信息会丢失，是否确认返回', '', [
      { text: '取消', style: { ...bold, color: '#717274' }, onPress: stay },
      { text: '确定', style: { ...bold, color: '#E02020' }, onPress: leave },
    ]);
  }
  async function stayDuring<Answer>(sending: Promise<Answer>): Promise<Answer> {
    isSending.current = true;
    try {
      return await sending;
    } finally {
      isSending.current = false;
    }
  }

  const latest = useRef(askToLeave);
  latest.current = askToLeave;
  useEffect(() => {
    history.setPreventBack(true, () => latest.current());
    return () => history.setPreventBack(false);
  }, []);
  return {
    askToLeave,
    isOpen: () => !hasLeft.current,
    isStaying: () => !hasLeft.current && !isAsking.current,
    stayDuring,
  };
}
