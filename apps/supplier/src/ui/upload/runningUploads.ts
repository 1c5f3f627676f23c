import { shownRoute } from '@zv/host';
import { useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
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
 * `useSubmit` for a form with pictures: it waits for those on their way, and then sends what stood there at the tap. Who
 * touches the form in the meantime, opens something else or leaves has taken the tap back; so has a picture that fails,
 * since the form would go without it. `watch` is what tells: its `fields` belong to a view around the fields but not
 * around the button, its `page` to the `ScrollView`. `isStaying` is that of `useLeaving`. Work that awaits an answer before it sends asks `isMeant` again.
 */
export function useFormSubmit(work: (isMeant: () => boolean) => unknown, isStaying = () => true) {
  const latest = useRef(work);
  latest.current = work;
  const isOpen = useIsOpen();
  const isTakenBack = useRef(false);
  const wasTakenBack = useRef(false);

  const [submit, busy] = useSubmit(async () => {
    // A field that keeps the keyboard would go on being typed in.
    Keyboard.dismiss();
    isTakenBack.current = false;
    const route = shownRoute();
    const isMeant = () => !isTakenBack.current && isOpen() && isStaying() && shownRoute() === route;
    if ((await uploadsCame()) && isMeant()) await latest.current(isMeant);
  });

  const watch = {
    fields: {
      // Hears of every touch, and takes none.
      onStartShouldSetResponderCapture() {
        wasTakenBack.current = isTakenBack.current;
        isTakenBack.current = true;
        return false;
      },
    },
    page: {
      // Whoever only looks on still wants it sent.
      onScrollBeginDrag() {
        isTakenBack.current = wasTakenBack.current;
      },
    },
  };
  return [submit, busy, watch] as const;
}
