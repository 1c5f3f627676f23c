import type { History } from '@zv/host';
import { Modal } from '@zv/legacy-kit';
import { useEffect, useRef } from 'react';

const bold = { fontWeight: 'bold' } as const;

export interface Leaving {
  /** For the header's arrow. The phone's back key calls it by itself. */
  askToLeave: () => void;
}

interface Options {
  /** Whether the user would lose changes. */
  isChanged?: () => boolean;
  /** Deletes the form's values that are stored outside its screen. */
  clear?: () => void;
  /** Passed to the screen below. */
  result?: unknown;
}

/** Asks the user before leaving a form, on every way back. */
export function useLeaving(history: History, { isChanged, clear, result }: Options = {}): Leaving {
  function leave() {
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
  return { askToLeave };
}
