import { type ReactNode, useEffect, useLayoutEffect, useState } from 'react';
import { Shield } from './Shield';

const pages = new Set<() => void>();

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

/** For what goes and leaves the next of its kind under the finger, which the second of two taps would take too. */
export function shieldPage() {
  for (const shield of pages) shield();
}

/** For a layer that leaves the page bare at once: the second of two taps on what closes it doesn't reach the page. */
export function useShieldedClosing(visible: boolean) {
  // Before anything else can be touched.
  useLayoutEffect(() => {
    if (!visible) return;
    return shieldPage;
  }, [visible]);
}
