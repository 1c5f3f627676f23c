import { useState } from 'react';

/** Refers to the first view that takes it: a guide draws an element once more, and takes that copy away again. */
export function useFirstRef<View>() {
  const [ref] = useState(() => ({
    current: null as View | null,
    take: (view: View) => {
      ref.current ??= view;
      return () => {
        if (ref.current === view) ref.current = null;
      };
    },
  }));
  return ref;
}
