import { type Ref, useImperativeHandle } from 'react';
import { useBackAnswer } from '../Portal/backKey';
import { useClosing } from '../ZVModal/useClosing';

/** What a popup's `ref` offers: both close it as a tap on its mask does. */
export interface PopupHandle {
  onClose: () => void;
  onCloseRef: () => void;
}

/**
 * A popup's life: its mask, its `ref` and, where its caller allows it, the phone's back key close it once; `onClosed` runs
 * then. While it is open the back key never reaches the page under it, unless the page stays in use.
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
