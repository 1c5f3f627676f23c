import { shownRoute } from '@zv/host';
import { useLayoutEffect } from 'react';

const fields = new Set<{ page?: string; tell: () => void }>();

/** Of a field: as long as its text is too long, nothing is sent from its page. `tell` says why. */
export function useTooLong(isTooLong: boolean, tell: () => void) {
  useLayoutEffect(() => {
    if (!isTooLong) return;
    const field = { page: shownRoute(), tell };
    fields.add(field);
    return () => void fields.delete(field);
  }, [isTooLong]);
}

/** Whether a text on this page is too long to be sent. The user has been told then. */
export function isTooLong(): boolean {
  const field = [...fields].find(({ page }) => page === shownRoute());
  field?.tell();
  return field !== undefined;
}
