import type { History } from '@zv/host';
import { Modal } from '@zv/legacy-kit';
import { useEffect, useRef } from 'react';

const bold = { fontWeight: 'bold' } as const;

export interface Leaving {
  /** For the header's arrow; the phone's own way back comes here by itself. */
  askToLeave: () => void;
  /** What comes after the user has left must change nothing. */
  isOpen: () => boolean;
}

interface Options {
  /** Whether there is anything to lose. */
  isChanged?: () => boolean;
  /** Forgets what is kept of the form outside its screen. */
  clear?: () => void;
  /** For the screen below. */
  result?: unknown;
}

/** A form that is not lost by accident: every way back asks first. */
export function useLeaving(history: History, { isChanged, clear, result }: Options = {}): Leaving {
  const hasLeft = useRef(false);

  function leave() {
    hasLeft.current = true;
    clear?.();
    history.goBack(result);
  }
  function askToLeave() {
    if (isChanged && !isChanged()) return leave();
    Modal.alert('信息会丢失，是否确认返回', '', [
      { text: '取消', style: { ...bold, color: '#717274' } },
      { text: '确定', style: { ...bold, color: '#E02020' }, onPress: leave },
    ]);
  }

  const latest = useRef(askToLeave);
  latest.current = askToLeave;
  useEffect(() => {
    history.setPreventBack(true, () => latest.current());
    return () => history.setPreventBack(false);
  }, []);
  return { askToLeave, isOpen: () => !hasLeft.current };
}
