import type { Action } from './Footer';
import { ModalView, type ModalViewProps } from './ModalView';
import { modalStyles } from './modalStyles';
import { useDialog } from './useDialog';

export interface OperationMenuProps extends Pick<ModalViewProps, 'onAnimationEnd'> {
  actions: readonly Action[];
  /** Called at the phone's back key, which the screen below then doesn't get. True closes the menu. */
  onBackHandler?: () => unknown;
}

/** Actions one below the other. */
export function OperationMenu({ actions, onAnimationEnd, onBackHandler }: OperationMenuProps) {
  const { visible, close, footerOf } = useDialog(
    onBackHandler &&
      (leave => {
        if (onBackHandler()) leave();
        return true;
      }),
  );
  return (
    <ModalView
      operation
      transparent
      maskClosable
      visible={visible}
      footer={footerOf(actions)}
      style={modalStyles.operationContainer}
      bodyStyle={modalStyles.operationBody}
      onClose={close}
      onAnimationEnd={onAnimationEnd}
    />
  );
}
