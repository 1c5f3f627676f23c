import type { ReactNode } from 'react';
import { createRoot } from 'react-dom/client';

/** Shows content above the whole app, as the system does. Returns a function that removes it. */
export function showLayer(content: ReactNode, zIndex: number): () => void {
  const element = document.createElement('div');
  element.style.cssText = `position: fixed; inset: 0; z-index: ${zIndex}; display: flex; pointer-events: none`;
  const shownAt = performance.now();
  // Ignores the second tap of a double tap that opened the layer, as a phone does.
  element.addEventListener('touchend', event => {
    if (performance.now() - shownAt < 600) event.preventDefault();
  });
  document.body.append(element);
  const root = createRoot(element);
  root.render(content);
  return () => {
    // A layer may close itself during its own render.
    setTimeout(() => root.unmount(), 0);
    element.remove();
  };
}
