import { useLayoutEffect } from 'react';
import type { GestureResponderEvent } from 'react-native';

// People tap twice, and go on tapping while an answer is slow. No touch counts while something moves, nor one where the last tap
// was before the user has paused and looked.

/** In milliseconds: for as long as this a phone's own pages take no touch while they move, and rows after an answer. */
const moving = { page: 300, rows: 500 };
/** What comes so soon after a tap came with it. Who taps on knows where it leads: his time runs from the tap. */
const withTap = 150;
/** Who taps there again sooner has not looked. Where nothing had come of the last tap yet people tap on more slowly. */
const pause = 580;
const pauseAfterWaiting = 900;
/** Two taps that come closer than this, in points, are in one place. */
const samePlace = 30;
/** So close to its upper left corner every page has its way back. */
const corner = 100;

const movedAt = { page: 0, rows: 0 };
let tappedAt = 0;
const nowhere = { x: Number.NaN, y: Number.NaN, time: 0, pause: 0, isWaiting: false };
/** The last touch that counted. It carries the pause that it asks for, from the last touch there on. */
let tap = { ...nowhere };

function isWithin(period: number, start: number, time = Date.now()) {
  const passed = time - start;
  // The phone's clock may have been set back.
  return passed >= 0 && passed < period;
}

/**
 * Whatever opens, closes or moves something under the fingers says so, in the call that does it. `rows` have moved up after an
 * answer: the next one lies where the last touch was.
 */
export function moved(what: keyof typeof moving = 'page') {
  movedAt[what] = what === 'page' && isWithin(withTap, tappedAt) ? tappedAt : Date.now();
  tap.pause = Math.max(tap.pause, what === 'rows' && tap.isWaiting ? pauseAfterWaiting : pause);
  tap.isWaiting = false;
}

/** To a page with a way back of its own. Who goes on with that one means it, unless something else came of his tap first. */
export function wentBack() {
  const isWayBack = tap.isWaiting && Math.max(tap.x, tap.y) < corner;
  moved();
  if (isWayBack) tap = { ...nowhere };
}

/** A list that was taken away is there again. It stops nobody elsewhere. */
export function cameAgain() {
  tap.pause = pauseAfterWaiting;
}

/** For what lies open while it is `visible`. */
export function useOpening(visible: boolean) {
  // Before anything else can be touched.
  useLayoutEffect(() => {
    if (!visible) return;
    moved();
    return () => moved();
  }, [visible]);
}

let heard = { x: 0, y: 0, time: Number.NaN, isMistaken: false };

/** Whether a touch that begins was meant for something that no longer lies there. */
export function isMistaken({ nativeEvent }: GestureResponderEvent): boolean {
  // By the phone's clock: on a busy one a touch waits in line.
  const { pageX: x, pageY: y, timestamp: time } = nativeEvent;
  // Layers within layers ask about the same touch.
  if (time === heard.time) return heard.isMistaken;
  const isThere = Math.hypot(x - tap.x, y - tap.y) < samePlace;
  const isMistaken =
    isWithin(moving.page, movedAt.page) ||
    isWithin(moving.rows, movedAt.rows) ||
    (isThere && isWithin(tap.pause, tap.time, time));
  if (!isMistaken) {
    tap = { ...nowhere, x, y };
    tappedAt = Date.now();
  }
  if (isThere || !isMistaken) Object.assign(tap, { time, isWaiting: true });
  heard = { x, y, time, isMistaken };
  return isMistaken;
}

/** For the view around all others: it is the first to hear of a touch, in the platform's modals too. */
export const keepsMistakes = {
  onStartShouldSetResponderCapture: isMistaken,
  // Some only listen and never ask for the touch.
  onTouchStartCapture(event: GestureResponderEvent) {
    if (isMistaken(event)) event.stopPropagation();
  },
  // Who drags has looked.
  onResponderMove({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
    if (Math.hypot(pageX - heard.x, pageY - heard.y) > samePlace) tap = { ...nowhere };
  },
};
