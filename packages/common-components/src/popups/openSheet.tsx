import { createRef, type ReactNode } from 'react';
import type { PopupHandle } from './PopupSimpleView';
import { popupSimple } from './popupServices';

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
