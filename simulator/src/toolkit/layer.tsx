import type { ReactNode } from 'react';
import { createRoot } from 'react-dom/client';

/** Shows content above the whole app, as the system does. Returns a function that removes it. */
export function showLayer(content: ReactNode, zIndex: number): () => void {
  const element = document.createElement('div');
  element.style.cssText = `position: fixed; inset: 0; z-index: ${zIndex}; display: flex; pointer-events: none`;
  document.body.append(element);
  const root = createRoot(element);
  root.render(content);
  return () => {
    // A layer may close itself during its own render.
    setTimeout(() => root.unmount(), 0);
    element.remove();
  };
}
