import { type ReactNode, useEffect, useState } from 'react';
import { type ModalProps, Modal as PlatformModal, StyleSheet, View } from 'react-native';

/** In milliseconds: the second of two taps has come by then. */
const doubleTap = 300;

/** Takes the touches of the moment. */
function Shield() {
  const [isUp, setUp] = useState(true);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    // From when it is drawn: a busy phone takes its time, and the second tap waits in line.
    const frame = requestAnimationFrame(() => {
      timer = setTimeout(() => setUp(false), doubleTap);
    });
    return () => {
      cancelAnimationFrame(frame);
      clearTimeout(timer);
    };
  }, []);
  // Android and iOS draw, and touch, no view that only places others.
  return isUp && <View testID="shield" collapsable={false} style={StyleSheet.absoluteFill} />;
}

const pages = new Set<() => void>();

/**
 * The platform's modal, for people who tap twice: the second tap on what opens it doesn't close it, and the second on what
 * closes it doesn't reach the page, which on Android is bare at once. The page stands in a `ShieldedPage`.
 */
export function Modal({ children, ...props }: ModalProps) {
  const { visible = true } = props;
  useEffect(() => {
    if (!visible) return;
    return () => {
      for (const shield of pages) shield();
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
