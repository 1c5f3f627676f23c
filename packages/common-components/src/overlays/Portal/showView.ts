import type { ReactElement } from 'react';
import { Portal } from './Portal';

/** Shows a view above the page until it reports that it has closed. */
export function showView(
  draw: (onAnimationEnd: (visible: boolean) => void) => ReactElement,
  isBackRemove?: boolean,
): void {
  const key: string | number = Portal.add(
    draw(visible => {
      if (!visible) Portal.remove(key);
    }),
    isBackRemove,
  );
}
