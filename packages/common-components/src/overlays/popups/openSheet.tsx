import { createRef, type ReactNode } from 'react';
import { popupSimple } from './popupServices';
import type { PopupHandle } from './usePopup';

/**
 * A bottom sheet whose content draws its own ground and closes it. `onClose` runs once, whether the content, the mask or
 * the phone's back key closed it.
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
