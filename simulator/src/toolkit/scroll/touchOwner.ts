import {
  getResponderNode,
  terminateResponder,
} from 'react-native-web/dist/modules/useResponderEvents/ResponderSystem.js';
import { Platform } from '../platform';

// A view that takes the touch may keep scroll views from moving (every `PanResponder` does, a button doesn't).
let blocker: HTMLElement | null = null;

/** Called when a view takes the touch; native code reads the same answer of `onResponderGrant`. */
export function noteGrant(blocksScrolling: unknown): void {
  blocker = null;
  // The responder system sets the new owner only after this call.
  if (blocksScrolling === true)
    queueMicrotask(() => {
      blocker = getResponderNode();
    });
}

const nobody = () => false;
/**
 * Asks the outer view that may keep a touch from all others. `isKept` is its answer at the start of the
 * touch.
 */
let keeper = nobody;
let isKept = false;

export function askKeeper(keeps: () => boolean): void {
  keeper = keeps;
  isKept = keeps();
}

/** Returned so that a caller can ask again later. */
export const currentKeeper = () => keeper;

const isBlocked = () => blocker !== null && blocker === getResponderNode();

/** Whether a view other than a button has taken this touch. */
export const touchIsTaken = () => isKept || isBlocked();

/**
 * The view that has the touch stops scroll views inside it. On Android, a drag also stops those around it.
 */
export function holds(scroller: HTMLElement): boolean {
  const owner = getResponderNode();
  const isAround = owner !== null && owner !== scroller && owner.contains(scroller);
  return isAround || (Platform.OS === 'android' && isBlocked());
}

/** Cancels the current press. */
const takeTouch = () => terminateResponder();

export function endTouch(): void {
  isKept = false;
}

export function beginTouch(): void {
  // If a touched view was removed, its touch has never ended for the responder system.
  terminateResponder();
  keeper = nobody;
  endTouch();
}

/** Called when scrolling begins. A dragged view is asked to give up the touch, and may keep it. */
export function takeForScrolling(scroller: HTMLElement): void {
  if (touchIsTaken()) scroller.dispatchEvent(new Event('scroll'));
  else takeTouch();
}
