import { useEffect } from 'react';
import { type ModalProps, Modal as PlatformModal } from 'react-native';
import { Shield } from './Shield';
import { ShieldedPage, useShieldedClosing } from './ShieldedPage';

let modals = 0;

/** It stands over all screens, and yet the one that holds it hears of every touch in it. */
export const isModalOpen = () => modals > 0;

/**
 * The platform's modal, for people who tap twice: the second tap on what opens it doesn't close it, and the second on what
 * closes it doesn't reach the page, which on Android is bare at once. The page stands in a `ShieldedPage`.
 */
export function Modal({ children, ...props }: ModalProps) {
  const { visible = true } = props;
  useShieldedClosing(visible);
  useEffect(() => {
    if (!visible) return;
    modals += 1;
    return () => {
      modals -= 1;
    };
  }, [visible]);
  return (
    <PlatformModal {...props}>
      {/* Another one may open above it. */}
      <ShieldedPage>{children}</ShieldedPage>
      {visible && <Shield />}
    </PlatformModal>
  );
}
