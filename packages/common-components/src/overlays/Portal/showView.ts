import type { ReactElement } from 'react';
import { Portal } from './Portal';

/** Opens a view above the page until it reports that it has gone. */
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
