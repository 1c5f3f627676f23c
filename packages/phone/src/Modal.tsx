import { type ModalProps, Modal as PlatformModal } from 'react-native';
import { useCountedModal } from './openModals';
import { Shield } from './Shield';
import { ShieldedPage, useShieldedClosing } from './ShieldedPage';

/**
 * The platform's modal, for people who tap twice: the second tap on what opens it doesn't close it, and the second on what
 * closes it doesn't reach the page, which on Android is bare at once. The page stands in a `ShieldedPage`.
 */
export function Modal({ children, ...props }: ModalProps) {
  const { visible = true } = props;
  useShieldedClosing(visible);
  useCountedModal(visible);
  return (
    <PlatformModal {...props}>
      {/* Another one may open above it. */}
      <ShieldedPage>{children}</ShieldedPage>
      {visible && <Shield />}
    </PlatformModal>
  );
}
