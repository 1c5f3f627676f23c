import { createRef, type ReactNode } from 'react';
import { popupSimple } from './popupServices';
import type { PopupHandle } from './usePopup';

/**
 * Opens a bottom sheet without a background of its own. `onClose` is called once, whether the content, the
 * mask or the phone's back key closed it.
 */
export function openSheet(draw: (close: () => void) => ReactNode, onClose?: () => void): void {
  const sheet = createRef<PopupHandle>();
  popupSimple({
    ref: sheet,
    isBackRemove: true,
    animationType: 'slide-up',
    style: { backgroundColor: 'transparent' },
    content: draw(() => sheet.current?.onClose()),
    onMaskClose: onClose,
  });
}
