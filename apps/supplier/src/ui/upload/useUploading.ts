import { useEffect, useSyncExternalStore } from 'react';

/** What a form's button says; `true` while a failure is still being read. */
export type Held = '图片上传中…' | boolean;

const fields = new Set<{ held: Held }>();
const listeners = new Set<() => void>();
const tell = () => {
  for (const listener of listeners) listener();
};
function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
const current = (): Held => [...fields][0]?.held ?? false;

/** For the button of a form with pictures: `busy={useUploading()}`. It takes no tap that would send the form without one. */
export const useUploading = () => useSyncExternalStore(subscribe, current);

/** Of a field: holds those buttons from one drawing to the next, so that the form has by then what the field has brought. */
export function useHoldForms(held: Held) {
  useEffect(() => {
    if (!held) return;
    const field = { held };
    fields.add(field);
    tell();
    return () => {
      fields.delete(field);
      tell();
    };
  }, [held]);
}
