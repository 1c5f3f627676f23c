import { type Ref, useImperativeHandle } from 'react';
import { useBackAnswer } from '../Portal/backKey';
import { useClosing } from '../ZVModal/useClosing';

/** The functions on a popup's `ref`. Both close it like a tap on its mask. */
export interface PopupHandle {
  onClose: () => void;
  onCloseRef: () => void;
}

/**
 * Closes a popup once: by its mask, by its `ref` or, if allowed, by the phone's back key. The page below gets
 * that key only with `leavesPageInUse`.
 */
export function usePopup(ref?: Ref<PopupHandle>, onClosed?: () => void, leavesPageInUse = false) {
  const { visible, close } = useClosing();
  const onClose = () => close(onClosed);
  useImperativeHandle(ref, () => ({ onClose, onCloseRef: onClose }), []);
  useBackAnswer(isBackRemove => {
    if (visible && isBackRemove) onClose();
    return visible && (isBackRemove || !leavesPageInUse);
  });
  return { visible, close, onClose };
}
