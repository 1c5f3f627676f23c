import { type ModalProps, Modal as PlatformModal } from 'react-native';
import { useCountedModal } from './openModals';
import { ReaderFocus } from './ReaderFocus';
import { useOpening } from './touches';

/**
 * The platform's modal, for people who tap twice: the second tap on what opens it doesn't close it, and the second on what
 * closes it doesn't reach the page, which on Android is bare at once.
 */
export function Modal({ children, ...props }: ModalProps) {
  const { visible = true } = props;
  useOpening(visible);
  useCountedModal(visible);
  return (
    <PlatformModal {...props}>
      {children}
      {visible && <ReaderFocus />}
    </PlatformModal>
  );
}
