import { type ModalProps, Modal as PlatformModal } from 'react-native';
import { useCountedModal } from './openModals';
import { ReaderFocus } from './ReaderFocus';

/** React Native's modal. While it is open, screen readers skip the page below it. */
export function Modal({ children, ...props }: ModalProps) {
  const { visible = true } = props;
  useCountedModal(visible);
  return (
    <PlatformModal {...props}>
      {children}
      {visible && <ReaderFocus />}
    </PlatformModal>
  );
}
