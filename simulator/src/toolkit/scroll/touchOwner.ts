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
  // The responder system names the new owner once the grant has returned.
  if (blocksScrolling === true)
    queueMicrotask(() => {
      blocker = getResponderNode();
    });
}

const nobody = () => false;
/** The view around that may keep the touch from all others, and whether it did as the touch began. */
let keeper = nobody;
let isKept = false;

export function askKeeper(keeps: () => boolean): void {
  keeper = keeps;
  isKept = keeps();
}

/** To ask it again. */
export const currentKeeper = () => keeper;

const isBlocked = () => blocker !== null && blocker === getResponderNode();

/** Whether somebody else than a button has this finger. */
export const touchIsTaken = () => isKept || isBlocked();

/** What has the touch keeps the scroll views in it from moving. Only Android lets a drag hold those around it too. */
export function holds(scroller: HTMLElement): boolean {
  const owner = getResponderNode();
  const isAround = owner !== null && owner !== scroller && owner.contains(scroller);
  return isAround || (Platform.OS === 'android' && isBlocked());
}

/** Whatever was pressed is let go. */
const takeTouch = () => terminateResponder();

export function endTouch(): void {
  isKept = false;
}

export function beginTouch(): void {
  // Nobody hears that a finger has lifted whose view has gone from under it.
  terminateResponder();
  keeper = nobody;
  endTouch();
}

/** Scrolling begins. A view that is being dragged is asked for the touch, and may go on beside it. */
export function takeForScrolling(scroller: HTMLElement): void {
  if (touchIsTaken()) scroller.dispatchEvent(new Event('scroll'));
  else takeTouch();
}
