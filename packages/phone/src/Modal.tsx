import { type ModalProps, Modal as PlatformModal } from 'react-native';
import { InFront } from './InFront';
import { useCountedModal } from './openModals';
import { userActed } from './touches';

/** React Native's modal. While it is open, screen readers skip the page below it. */
export function Modal({ children, ...props }: ModalProps) {
  const { visible = true, onRequestClose } = props;
  useCountedModal(visible);
  return (
    <PlatformModal
      {...props}
      onRequestClose={event => {
        // Android's back key. No other listener hears it while the modal is open.
        userActed();
        onRequestClose?.(event);
      }}
    >
      {children}
      {visible && <InFront />}
    </PlatformModal>
  );
}
