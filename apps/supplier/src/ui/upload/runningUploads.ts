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

let lost = 0;
/** Notes that an upload has brought no picture. */
export const loseUpload = () => {
  lost += 1;
};

/** Whether all that were on their way have brought their pictures. */
async function uploadsCame() {
  const lostBefore = lost;
  while (running.size > 0) await Promise.all(running);
  return lost === lostBefore;
}

/**
 * `useSubmit` for a form with pictures: people go on typing while one is uploaded, and the work begins, with what
 * stands in the form by then, once none is on its way. A form that has been left meanwhile sends nothing, nor does one
 * whose picture has failed: it would go without what was meant to be in it.
 */
export function useFormSubmit<Args extends unknown[]>(work: (...args: Args) => unknown) {
  const latest = useRef(work);
  latest.current = work;
  const isOpen = useIsOpen();
  return useSubmit(async (...args: Args) => {
    if ((await uploadsCame()) && isOpen()) await latest.current(...args);
  });
}
