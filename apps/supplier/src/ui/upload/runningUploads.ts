import { useEffect, useRef, useState } from 'react';
import { useIsOpen } from '../useIsOpen';
import { useSubmit } from '../useSubmit';

const running = new Set<Promise<void>>();

/** Notes a picture on its way; gives what says that it has come, or that nobody waits for it any more. */
function beginUpload(): () => void {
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

/**
 * Lets forms wait for what `pick` brings: from the choice of a picture, which the phone first has to hand over, until the
 * field has drawn it, so that the form then holds it.
 */
export function usePicking<Args extends unknown[]>(pick: (...args: Args) => Promise<unknown>) {
  const [isPicking, setPicking] = useState(false);
  useEffect(() => (isPicking ? beginUpload() : undefined), [isPicking]);
  return async (...args: Args) => {
    setPicking(true);
    await pick(...args).finally(() => setPicking(false));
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
