import type { ReactNode } from 'react';
import { CStyleSheet } from '../../primitivesIndex';
import { showView } from '../Portal/showView';
import { type PopupMProps, PopupMView } from './PopupMView';
import { type PopupSimpleProps, PopupSimpleView } from './PopupSimpleView';
import { type PopupProps, PopupView } from './PopupView';

interface Removable {
  /** Whether the phone's back key closes it, as a tap on its mask does. */
  isBackRemove?: boolean;
}

export interface PopupOptions
  extends Removable,
    Pick<
      PopupProps,
      'ref' | 'title' | 'content' | 'leftDisable' | 'maskClosable' | 'onMaskClose' | 'styles'
    > {
  /** The header's buttons. */
  left?: ReactNode;
  right?: ReactNode;
  leftAction?: () => void;
  rightAction?: () => void;
  /** Replaces the header row. */
  header?: ReactNode;
}

/** Opens a bottom sheet with a header row: cancel, title and confirm. */
export function popup(options: PopupOptions): void {
  const { isBackRemove, left, right, leftAction, rightAction, header, ...same } = options;
  const renamed = {
    dismissText: left,
    okText: right,
    onDismiss: leftAction,
    onOk: rightAction,
    headerEl: header,
  };
  showView(ended => <PopupView {...same} {...renamed} onAnimationEnd={ended} />, isBackRemove);
}

/** A card in the middle with one button and a close mark. */
export function popupM({ isBackRemove, ...options }: Omit<PopupMProps, 'onAnimationEnd'> & Removable): void {
  showView(ended => <PopupMView {...options} onAnimationEnd={ended} />, isBackRemove);
}

export type PopupSimpleOptions = PopupSimpleProps & Removable;

/** Opens a sheet without a header at the top edge or, with "slide-up", at the bottom edge. */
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

/** Opens a sheet without a header in the middle, whatever its animation. */
export function popupCenter(options: PopupSimpleOptions): void {
  popupSimple({ offset: 0, ...options, styles: { ...centred, ...options.styles } });
}

const centred = CStyleSheet.create({
  modal: { flex: 1, flexDirection: 'column', alignItems: 'center', justifyContent: 'center' },
  slideDown: { justifyContent: 'center' },
});
