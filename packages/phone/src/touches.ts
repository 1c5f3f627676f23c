import { useLayoutEffect } from 'react';
import type { GestureResponderEvent } from 'react-native';

// Who taps twice means the first tap alone: the second one must answer nothing that has only just come to lie there.

/** In milliseconds: for as long as this a phone's own pages take no touch while they move. */
const moving = 300;
/** What comes so soon after a tap came with it. Who taps on knows where it leads: his time runs from the tap. */
const withTap = 150;
/** So long people go on tapping where a row was, once the next one has taken its place. */
const rowsElsewhere = 500;
const rowsThere = 1300;
/** Two taps that come closer than this in time, and in points, are a double tap. */
const doubleTap = 600;
const samePlace = 30;
/** Who taps on there sooner than this has not looked up. */
const tapping = 500;

let movedAt = 0;
let rowsMovedAt = 0;

function since(time: number) {
  const passed = Date.now() - time;
  // The phone's clock may have been set back.
  return passed < 0 ? Number.POSITIVE_INFINITY : passed;
}

/**
 * Whatever opens, closes or moves something under the fingers says so, in the call that does it. `rows` have moved up
 * after an answer or a deletion: the next one lies where the last touch was.
 */
export function moved(what: 'page' | 'rows' = 'page') {
  if (what === 'rows') rowsMovedAt = Date.now();
  else movedAt = since(meant.heardAt) < withTap ? meant.heardAt : Date.now();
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

interface Touch {
  x: number;
  y: number;
  /** By the phone's clock: on a busy one a touch waits in line. */
  time: number;
}
const never = Number.NEGATIVE_INFINITY;
const none: Touch = { x: never, y: never, time: never };
let previous = { ...none, isMistaken: false };
let meant = { ...none, heardAt: 0 };

/** Whether a touch that begins was meant for something that no longer lies there. */
export function isMistaken({ nativeEvent }: GestureResponderEvent): boolean {
  const { pageX: x, pageY: y, timestamp: time } = nativeEvent;
  // Layers within layers ask about the same touch.
  if (time !== previous.time) previous = { x, y, time, isMistaken: judge({ x, y, time }) };
  return previous.isMistaken;
}

/** For the view around all others: it is the first to hear of a touch, in the platform's modals too. */
export const keepsMistakes = {
  onStartShouldSetResponderCapture: isMistaken,
  // Some only listen and never ask for the touch.
  onTouchStartCapture(event: GestureResponderEvent) {
    if (isMistaken(event)) event.stopPropagation();
  },
};

function judge(touch: Touch): boolean {
  const isAt = ({ x, y }: Touch) => Math.hypot(touch.x - x, touch.y - y) < samePlace;
  const isThere = isAt(meant);
  const hasSeen = (change: number) => change < meant.heardAt;
  const tapsOn = previous.isMistaken && isAt(previous) && touch.time - previous.time < tapping;
  const isMistake =
    since(movedAt) < moving ||
    since(rowsMovedAt) < rowsElsewhere ||
    (isThere && !hasSeen(rowsMovedAt) && since(rowsMovedAt) < rowsThere) ||
    (isThere && !hasSeen(Math.max(movedAt, rowsMovedAt)) && (tapsOn || touch.time - meant.time < doubleTap));
  if (!isMistake) meant = { ...touch, heardAt: Date.now() };
  return isMistake;
}
