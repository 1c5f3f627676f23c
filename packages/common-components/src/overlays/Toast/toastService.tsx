import type { ReactNode } from 'react';
import { Portal, type PortalKey } from '../Portal/Portal';
import { ToastView } from './ToastView';

/** Shows a short text above everything else, by default for 1800 milliseconds. */
export function toast(content: ReactNode, duration?: number): void {
  const key: PortalKey = Portal.add(
    <ToastView content={content} duration={duration} onClose={() => Portal.remove(key)} />,
  );
}
