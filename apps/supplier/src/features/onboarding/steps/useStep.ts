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
  /** False also while a choice lies over it. */
  isShown: () => boolean;
}

/** One step of the application. Every way back asks first; `clear` forgets what the step has stored. */
export function useStep(history: History, clear: () => void): Step {
  const hasLeft = useRef(false);
  const route = useRef<string>(undefined);

  function leave() {
    hasLeft.current = true;
    clear();
    history.goBack();
  }
  const askToLeave = () =>
    Modal.alert('信息会丢失，是否确认返回', '', [
      { text: '取消', style: { ...bold, color: '#717274' } },
      { text: '确定', style: { ...bold, color: '#E02020' }, onPress: leave },
    ]);

  useEffect(() => {
    route.current = shownRoute();
    history.setPreventBack(true, askToLeave);
    return () => history.setPreventBack(false);
  }, []);
  return {
    askToLeave,
    isOpen: () => !hasLeft.current,
    isShown: () => !hasLeft.current && shownRoute() === route.current,
  };
}
