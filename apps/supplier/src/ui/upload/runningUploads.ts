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

/** Until none is on its way any more. */
async function uploadsEnd() {
  while (running.size > 0) await Promise.all(running);
}

/**
 * `useSubmit` for a form with pictures: it waits for those on their way, and then sends what stood there at the tap. Who
 * touches the form in the meantime, opens something else or leaves has taken the tap back, and can tap again at once; so
 * has a picture that fails, since the form would go without it. `watch` is what tells: its `fields` belong to a view
 * around the fields but not around the button, its `page` to the `ScrollView`. `isStaying` is that of `useLeaving`. Work
 * that awaits an answer before it sends asks `isMeant` again.
 */
export function useFormSubmit(work: (isMeant: () => boolean) => unknown, isStaying = () => true) {
  const latest = useRef(work);
  latest.current = work;
  const isOpen = useIsOpen();
  const isTakenBack = useRef(false);
  const wasTakenBack = useRef(false);
  const lostAtTap = useRef(0);
  /** The pictures are there. */
  const isWorking = useRef(false);
  /** The pictures that are awaited are for no tap: the button takes another. */
  const [isFree, setFree] = useState(false);

  const [send, isBusy] = useSubmit(async () => {
    const route = shownRoute();
    const isMeant = () => !isTakenBack.current && isOpen() && isStaying() && shownRoute() === route;
    await uploadsEnd();
    if (lost !== lostAtTap.current || !isMeant()) return;
    isWorking.current = true;
    try {
      await latest.current(isMeant);
    } finally {
      isWorking.current = false;
    }
  });

  function takeBack(isBack: boolean) {
    isTakenBack.current = isBack;
    if (!isWorking.current) setFree(isBack);
  }
  async function submit() {
    if (isWorking.current) return;
    // A field that keeps the keyboard would go on being typed in.
    Keyboard.dismiss();
    lostAtTap.current = lost;
    takeBack(false);
    await send();
  }

  const watch = {
    fields: {
      // Hears of every touch, and takes none.
      onStartShouldSetResponderCapture() {
        wasTakenBack.current = isTakenBack.current;
        takeBack(true);
        return false;
      },
    },
    page: {
      // Whoever only looks on still wants it sent.
      onScrollBeginDrag: () => takeBack(wasTakenBack.current),
    },
  };
  return [submit, isBusy && !isFree, watch] as const;
}
