import {
  getResponderNode,
  terminateResponder,
} from 'react-native-web/dist/modules/useResponderEvents/ResponderSystem.js';

// A view that takes the touch may keep scroll views from moving (every `PanResponder` does, a button doesn't).
let blocker: HTMLElement | null = null;

/** Called when a view takes the touch; native code reads the same answer of `onResponderGrant`. */
export function noteGrant(blocksScrolling: unknown): void {
  blocker = null;
  // The responder system names the new owner once the grant has returned.
  if (blocksScrolling === true)
    queueMicrotask(() => {
      blocker = getResponderNode();
    });
}

/** A view takes the touch as it begins, to keep it from all others: as a drag, it presses nothing. */
export function keepTouch(): true {
  noteGrant(true);
  return true;
}

/** Whether a view of the app's own is following this finger, so that nothing may scroll. */
export const touchIsTaken = () => blocker !== null && blocker === getResponderNode();

/** Scrolling begins: whatever was pressed is let go. */
export const takeTouch = () => terminateResponder();
