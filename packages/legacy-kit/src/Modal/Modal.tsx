import { alert } from './alert';
import { ModalView, type ModalViewProps } from './ModalView';

/** The layer that holds the kit's sheets. `Modal.alert` opens a dialog from code outside components. */
export function Modal(props: ModalViewProps) {
  return <ModalView {...props} />;
}
Modal.alert = alert;
