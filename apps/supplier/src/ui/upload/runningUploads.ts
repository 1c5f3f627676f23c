import { useRef } from 'react';
import { useIsOpen } from '../useIsOpen';
import { useSubmit } from '../useSubmit';

const running = new Set<Promise<void>>();

/** Notes an upload; gives what says that it has ended, or that nobody waits for its picture any more. */
export function beginUpload(): () => void {
  let end = () => {};
  const upload = new Promise<void>(resolve => {
    end = resolve;
  });
  running.add(upload);
  return () => {
    running.delete(upload);
    end();
  };
}

async function uploadsEnded() {
  while (running.size > 0) await Promise.all(running);
}

/**
 * `useSubmit` for a form with pictures: people go on typing while one is uploaded, and the work begins, with what
 * stands in the form by then, once none is on its way. A form that has been left meanwhile sends nothing.
 */
export function useFormSubmit<Args extends unknown[]>(work: (...args: Args) => unknown) {
  const latest = useRef(work);
  latest.current = work;
  const isOpen = useIsOpen();
  return useSubmit(async (...args: Args) => {
    await uploadsEnded();
    if (isOpen()) await latest.current(...args);
  });
}
