import { type History, shownRoute } from '@zv/host';
import { Modal } from '@zv/legacy-kit';
import { useEffect, useRef } from 'react';

const bold = { fontWeight: 'bold' } as const;

/** How the screens of the application open each other. */
export const stepParams = { _AndroidView: { fullScreen: true, isTextBlack: true } };

export interface Step {
  /** Leaves the step if the user agrees to lose what it holds. */
  askToLeave: () => void;
  /** What comes after the user has left must change nothing. */
  isOpen: () => boolean;
  /** False also while another screen or the question lies over it. */
  isShown: () => boolean;
  /** Nobody leaves while this is sent: he would not hear whether it has arrived. */
  stayDuring: <Answer>(sending: Promise<Answer>) => Promise<Answer>;
}

/** One step of the application. Every way back asks first; `clear` forgets what the step has stored. */
export function useStep(history: History, clear: () => void): Step {
  const hasLeft = useRef(false);
  const isAsking = useRef(false);
  const isSending = useRef(false);
  const route = useRef<string>(undefined);

  function leave() {
    hasLeft.current = true;
    clear();
    history.goBack();
  }
  function askToLeave() {
    if (isSending.current) return;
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

  useEffect(() => {
    route.current = shownRoute();
    history.setPreventBack(true, askToLeave);
    return () => history.setPreventBack(false);
  }, []);
  return {
    askToLeave,
    isOpen: () => !hasLeft.current,
    isShown: () => !hasLeft.current && !isAsking.current && shownRoute() === route.current,
    stayDuring,
  };
}
