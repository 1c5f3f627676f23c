import { alert } from './alert';
import { ModalView, type ModalViewProps } from './ModalView';

/** The layer that the kit's sheets stand on, and the dialogs that plain code opens. */
export function Modal(props: ModalViewProps) {
  return <ModalView {...props} />;
}
Modal.alert = alert;
