/*
 * Queues tasks until no interaction handle is open. Scheduling a task and clearing a handle each
 * set a zero timeout that flushes the queue. A flush that finds a handle still open leaves the
 * queue as it is, for a later clear to start.
 */
import type { InteractionManager as NativeManager } from 'react-native';

type Task = (() => unknown) | { gen?: () => Promise<unknown>; run?: () => unknown };

const run = (task?: Task) => (typeof task === 'function' ? task() : (task?.gen ?? task?.run)?.());

const open = new Set<number>();
let waiting: (() => void)[] = [];
let lastHandle = 0;

function runWaiting() {
  if (open.size > 0) return;
  const ready = waiting;
  // Emptied before the loop, so that each task starts once even when several timeouts are pending.
  waiting = [];
  for (const start of ready) start();
}

/** Runs tasks after the current event, when no interaction is active. */
export const InteractionManager = {
  Events: { interactionStart: 'interactionStart', interactionComplete: 'interactionComplete' },
  addListener: () => ({ remove: () => undefined }),
  setDeadline: () => undefined,
  createInteractionHandle() {
    lastHandle += 1;
    open.add(lastHandle);
    return lastHandle;
  },
  clearInteractionHandle(handle: number) {
    open.delete(handle);
    setTimeout(runWaiting, 0);
  },
  runAfterInteractions(task?: Task) {
    let cancelled = false;
    const done = new Promise((resolve, reject) => {
      waiting.push(() => {
        // Checked when the queue is flushed: cancelling after that has no effect, and the promise
        // of a cancelled task never settles.
        if (!cancelled)
          Promise.resolve()
            .then(() => run(task))
            .then(resolve, reject);
      });
    });
    setTimeout(runWaiting, 0);
    return {
      // biome-ignore lint/suspicious/noThenProperty: the phone's own handle can be awaited
      then: done.then.bind(done),
      done: done.then.bind(done),
      cancel: () => {
        cancelled = true;
      },
    };
  },
} as unknown as typeof NativeManager;
