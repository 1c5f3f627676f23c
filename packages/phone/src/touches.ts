import { useLayoutEffect } from 'react';
import type { GestureResponderEvent } from 'react-native';

// People tap twice, and go on tapping while an answer is slow. No touch counts while something moves, nor one where the last tap
// was before the user has paused and looked.

/** In milliseconds: for as long as this a phone's own pages take no touch while they move, and rows after an answer. */
const moving = { page: 300, rows: 500 };
/** What comes so soon after a tap came with it. Who taps on knows where it leads: his time runs from the tap. */
const withTap = 250;
/** Who taps there again sooner has not looked. Who has to wait for something taps on more slowly. */
const pause = 580;
const pauseOfWaiting = 900;
/** Who has sent something expects its answer there, and not what now lies in its place. */
const pauseOfSending = 1300;
/** Two taps that come closer than this, in points, are in one place. */
const samePlace = 30;
/** The head of a page, in points: its way back stands in the corner there, and no list or button that comes later. */
const head = 130;

const movedAt = { page: 0, rows: 0 };
let tappedAt = 0;
/** How many pages and layers lie over each other. */
let height = 0;
const nowhere = {
  x: Number.NaN,
  y: Number.NaN,
  time: 0,
  pause: 0,
  isIdle: false,
  /** Of what was tapped, or before an idle touch: it has closed once less than that lies there. */
  height: 0,
  heightBefore: 0,
  /** Something was sent and answered since. */
  hasSent: false,
};
/**
 * Where the last touch that counted was. It carries the pause that it asks for, from the last touch there on: none until something
 * has changed. An idle one did nothing.
 */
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
  tap.pause = Math.max(tap.pause, tap.isIdle ? pauseOfWaiting : pause);
  if (what === 'rows') tap.hasSent = true;
}

/** A page or layer over all that lay there. Whatever came of the last touch, this is next. */
export function opened() {
  height += 1;
  tap.height = Math.min(tap.height, height);
  moved();
}

export function closed() {
  height -= 1;
  moved();
}

/** To a page with a way back of its own. Who goes on with that one means it, unless something else came of his tap first. */
export function wentBack() {
  const isWayBack = tap.pause === 0 && Math.max(tap.x, tap.y) < head;
  closed();
  if (isWayBack) tap = { ...nowhere };
}

/**
 * What was waited for is there, where nothing stood. It stops nobody elsewhere, nor who goes on with a button that stands where it
 * did.
 */
export function arrived() {
  if (tap.y > head && (tap.isIdle || tap.pause > 0)) tap.pause = Math.max(tap.pause, pauseOfWaiting);
}

/** What was sent has changed the row in its place: its next step lies where the last one was. */
export function replaced() {
  tap.pause = pauseOfSending;
}

/** For what lies open while it is `visible`. */
export function useOpening(visible: boolean) {
  // Before anything else can be touched.
  useLayoutEffect(() => {
    if (!visible) return;
    opened();
    return closed;
  }, [visible]);
}

/** For a question while it is `asked`: the button that sends may lie where the last tap was. */
export function useQuestion(asked: boolean) {
  useLayoutEffect(() => {
    if (asked) arrived();
  }, [asked]);
}

let heard = { x: 0, y: 0, time: Number.NaN, isMistaken: false };

/** Whether a touch that begins was meant for something that no longer lies there. */
export function isMistaken({ nativeEvent }: GestureResponderEvent): boolean {
  // By the phone's clock: on a busy one a touch waits in line.
  const { pageX: x, pageY: y, timestamp: time } = nativeEvent;
  // Layers within layers ask about the same touch.
  if (time === heard.time) return heard.isMistaken;
  const isThere = Math.hypot(x - tap.x, y - tap.y) < samePlace;
  const isMoving = isWithin(moving.page, movedAt.page) || isWithin(moving.rows, movedAt.rows);
  const pauseThere = tap.hasSent && height < tap.height ? pauseOfSending : tap.pause;
  const isMistaken = isMoving || (isThere && isWithin(pauseThere, tap.time, time));
  if (!isMistaken) {
    tap = { ...nowhere, x, y, time, height, heightBefore: tap.height };
    tappedAt = Date.now();
  } else if (isThere) {
    // A finger that taps on wanders.
    tap = { ...tap, x, y, time, isIdle: !isMoving };
  }
  heard = { x, y, time, isMistaken };
  return isMistaken;
}

/** Who drags something this far has looked at it. */
const hasLooked = (least: number) => (event: GestureResponderEvent) => {
  const { pageX, pageY } = event.nativeEvent;
  if (Math.hypot(pageX - heard.x, pageY - heard.y) > least) tap = { ...nowhere };
};

/** Nobody else hears of a mistaken touch. It isn't taken either: under a view that has the finger no list scrolls. */
function keep(event: GestureResponderEvent) {
  if (isMistaken(event)) event.stopPropagation();
  return false;
}

/** For the view around all others: it is the first to hear of a touch, in the platform's modals too. */
export const keepsMistakes = {
  onStartShouldSetResponderCapture: keep,
  // Some only listen and never ask for the touch.
  onTouchStartCapture: keep,
  // Others ask for it once it moves.
  onMoveShouldSetResponderCapture(event: GestureResponderEvent) {
    if (heard.isMistaken) event.stopPropagation();
    return false;
  },
  /** Asked last: nothing that the touch has reached wanted it. */
  onStartShouldSetResponder() {
    tap.isIdle = true;
    tap.height = Math.max(tap.height, tap.heightBefore);
    return false;
  },
  onTouchMove: hasLooked(samePlace),
  // Once a list scrolls, Android tells no more of the finger.
  onTouchCancel: hasLooked(5),
};
