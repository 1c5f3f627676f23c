import type { ReactNode } from 'react';
import { Portal, type PortalKey } from '../Portal/Portal';
import { ToastView } from './ToastView';

/** Shows a short text over everything else; 1800 milliseconds unless told otherwise. */
export function toast(content: ReactNode, duration?: number): void {
  const key: PortalKey = Portal.add(
    <ToastView content={content} duration={duration} onClose={() => Portal.remove(key)} />,
  );
}
