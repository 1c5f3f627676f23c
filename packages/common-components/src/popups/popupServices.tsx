import { showView } from '../Portal/showView';
import { type PopupSimpleProps, PopupSimpleView } from './PopupSimpleView';

export interface PopupSimpleOptions extends PopupSimpleProps {
  /** Whether the phone's back key closes it, as a tap on its mask does. */
  isBackRemove?: boolean;
}

/** A bare sheet at the top or, with "slide-up", at the bottom edge. */
export function popupSimple({ isBackRemove, onAnimationEnd, ...options }: PopupSimpleOptions): void {
  showView(
    ended => (
      <PopupSimpleView
        {...options}
        onAnimationEnd={visible => {
          ended(visible);
          onAnimationEnd?.(visible);
        }}
      />
    ),
    isBackRemove,
  );
}
