import { useEffect, useSyncExternalStore } from 'react';

/** The text of the form's button, or `true` while the user reads about a failure. */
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

/**
 * For the button of a form with pictures: `busy={useUploading()}`. The form can't be sent while one
 * of them is uploading.
 */
export const useUploading = () => useSyncExternalStore(subscribe, current);

/**
 * Keeps the buttons with `useUploading` busy while `held` is set. They are released after the render in which
 * the form gets the new picture.
 */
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
