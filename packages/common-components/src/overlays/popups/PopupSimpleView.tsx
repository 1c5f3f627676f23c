/*
 * Wraps `ModalView` as a sheet whose content is one label and whose open state comes from
 * `usePopup`. The caller's remaining props are spread last, so for example a `wrapStyle` replaces
 * the placing done here.
 */
import type { ReactNode, Ref } from 'react';
import { useDeepMerge } from '../../common/commonHooks';
import { Label } from '../ZVModal/Label';
import { ModalView, type ModalViewProps } from '../ZVModal/ModalView';
import { popupStyles } from './popupStyles';
import { type PopupHandle, usePopup } from './usePopup';

export interface PopupSimpleProps extends Omit<ModalViewProps, 'onClose'> {
  ref?: Ref<PopupHandle>;
  content?: ReactNode;
  onMaskClose?: () => void;
}

/** A sheet without a header, by default at the window's top edge. */
export function PopupSimpleView(props: PopupSimpleProps) {
  const { ref, content, maskClosable = true, animationType = 'slide-down', onMaskClose, ...rest } = props;
  // `styles` also stays in `rest`, so `ModalView` merges the same overrides into its own parts. A
  // key found in both sets, such as `header`, changes both.
  const parts = useDeepMerge(popupStyles, props.styles);
  const { visible, onClose } = usePopup(ref, onMaskClose, rest.maskPointerEvents === 'none');
  return (
    <ModalView
      popup
      maskClosable={maskClosable}
      animationType={animationType}
      visible={visible}
      wrapStyle={[parts.modal, animationType === 'slide-down' && parts.slideDown]}
      onClose={onClose}
      {...rest}
    >
      <Label style={[parts.actionText, parts.dismissText]}>{content}</Label>
    </ModalView>
  );
}
