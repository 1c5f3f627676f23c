import { type ReactNode, useEffect, useState } from 'react';
import { type ModalProps, Modal as PlatformModal } from 'react-native';
import { Shield } from './Shield';

const pages = new Set<() => void>();

/** For a layer that leaves the page bare at once: the second of two taps on what closes it doesn't reach the page. */
export function useShieldedClosing(visible: boolean) {
  useEffect(() => {
    if (!visible) return;
    return () => {
      for (const shield of pages) shield();
    };
  }, [visible]);
}

/**
 * The platform's modal, for people who tap twice: the second tap on what opens it doesn't close it, and the second on what
 * closes it doesn't reach the page, which on Android is bare at once. The page stands in a `ShieldedPage`.
 */
export function Modal({ children, ...props }: ModalProps) {
  const { visible = true } = props;
  useShieldedClosing(visible);
  return (
    <PlatformModal {...props}>
      {/* Another one may open above it. */}
      <ShieldedPage>{children}</ShieldedPage>
      {visible && <Shield />}
    </PlatformModal>
  );
}

/** What lies below the modals. An app has one around its screens. */
export function ShieldedPage({ children }: { children?: ReactNode }) {
  const [closings, setClosings] = useState(0);
  useEffect(() => {
    const shield = () => setClosings(count => count + 1);
    pages.add(shield);
    return () => void pages.delete(shield);
  }, []);
  return (
    <>
      {children}
      {closings > 0 && <Shield key={closings} />}
    </>
  );
}
