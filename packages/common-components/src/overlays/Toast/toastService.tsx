import type { ReactNode } from 'react';
import { showView } from '../Portal/showView';
import { ToastView } from './ToastView';

/** Shows a short text over everything else; 1800 milliseconds unless told otherwise. */
export function toast(content: ReactNode, duration?: number): void {
  showView(ended => <ToastView content={content} duration={duration} onClose={() => ended(false)} />);
}
