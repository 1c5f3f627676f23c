import { type ReactNode, type Ref, useImperativeHandle } from 'react';
import { useDeepMerge } from '../common/commonHooks';
import { useBackAnswer } from '../Portal/backKey';
import { Label } from '../ZVModal/Label';
import { ModalView, type ModalViewProps } from '../ZVModal/ModalView';
import { useClosing } from '../ZVModal/useClosing';
import { popupStyles } from './popupStyles';

/** What a popup's `ref` offers. */
export interface PopupHandle {
  /** Closes it as a tap on its mask does. */
  onClose: () => void;
}

export interface PopupSimpleProps extends Omit<ModalViewProps, 'onClose'> {
  ref?: Ref<PopupHandle>;
  content?: ReactNode;
  onMaskClose?: () => void;
}

/** A bare sheet, by default at the window's top edge. */
export function PopupSimpleView(props: PopupSimpleProps) {
  const { ref, content, maskClosable = true, animationType = 'slide-down', onMaskClose, ...rest } = props;
  const parts = useDeepMerge(popupStyles, props.styles);
  const { visible, close } = useClosing();
  const onClose = () => close(onMaskClose);
  useImperativeHandle(ref, () => ({ onClose }), []);
  useBackAnswer(isBackRemove => {
    if (visible && isBackRemove) onClose();
    // What leaves the page to the fingers leaves it the back key too.
    return visible && (isBackRemove || rest.maskPointerEvents !== 'none');
  });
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
