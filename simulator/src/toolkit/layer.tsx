import type { ReactNode } from 'react';
import { createRoot } from 'react-dom/client';

/** Shows something above everything the app draws, as the system does. Gives the function that takes it away. */
export function showLayer(content: ReactNode, zIndex: number): () => void {
  const element = document.createElement('div');
  element.style.cssText = `position: fixed; inset: 0; z-index: ${zIndex}; display: flex; pointer-events: none`;
  document.body.append(element);
  const root = createRoot(element);
  root.render(content);
  return () => {
    // A layer may close itself while it is being drawn.
    setTimeout(() => root.unmount(), 0);
    element.remove();
  };
}
