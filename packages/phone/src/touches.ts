import type { GestureResponderEvent, HostInstance } from 'react-native';

// People tap twice, and go on tapping while an answer is slow. Where the last tap was, the thing that was tapped takes the next one
// at once; whatever else lies there now only once its user has had the time to read it.

/** In milliseconds: nobody can have aimed anew for as long as `rest`, nor read what has come where he tapped for as long as `pause`. */
const usual = { rest: 300, pause: 900 };
/** The next one lies where the last one was. */
const afterAnswer = { rest: 500, pause: 1300 };
/** For the same words on another thing, and for what has moved without telling. */
const leastPause = 580;
/** Who taps there again so soon has not lifted his eyes. */
const again = 300;
/** What opens so soon after a tap came with it: who knows the way goes on at his pace. */
const withTap = 250;
/** Two touches that come closer than this, in points, are in one place. */
const samePlace = 30;

interface Place {
  x: number;
  y: number;
  /** Of the last touch there. */
  time: number;
  /** What was touched, its words then, and where it stood. */
  thing?: HostInstance;
  words?: string;
  corner?: string;
  /** It took no notice. */
  isIdle?: boolean;
  isWayBack?: boolean;
  /** How long it takes to read what lies there now: none until something has moved. */
  pause: number;
}
/** Of the last tap, and of the touches since that did nothing. */
let places: Place[] = [];
let placesBefore = places;
let tappedAt = Number.NEGATIVE_INFINITY;
let rests: { until: number; list?: HostInstance }[] = [];

type Move =
  /** A dialog, sheet or menu has opened or closed. */
  | 'layer'
  | 'page'
  /** The page below, which has a way back of its own. */
  | 'back'
  /** A list has loaded again: others lie where some stood. */
  | 'list'
  /** An answer has come. */
  | 'rows';

/** Something has moved under the fingers: in the `list` alone, if one is given. */
export function moved(what: Move = 'page', list?: HostInstance) {
  const { rest, pause } = what === 'rows' ? afterAnswer : usual;
  const now = performance.now();
  const isAnswer = what === 'list' || what === 'rows';
  const start = !isAnswer && now - tappedAt < withTap ? tappedAt : now;
  rests = [...rests.filter(({ until }) => until > now), { until: start + rest, list }];
  for (const place of places) {
    place.pause = Math.max(place.pause, pause);
    if (what === 'back') place.isWayBack = place.words === '';
    // Elsewhere the same words say something else.
    if (what === 'back' || what === 'page') place.words = undefined;
    // The next step may stand on the same button.
    if (what === 'rows') place.thing = undefined;
  }
}

/** Nothing has moved, but a button that was busy takes taps again: who has tapped on all the time hasn't read why. */
export function readyAgain() {
  for (const place of places) Object.assign(place, { thing: undefined, pause: afterAnswer.pause });
}

const isWithin = (one?: HostInstance, other?: HostInstance) =>
  one !== undefined && other !== undefined && one.contains(other);

/** Figures may count on by themselves. */
const wordsOf = (thing?: HostInstance) => thing?.textContent.replace(/\d+/g, '');

function cornerOf(thing?: HostInstance) {
  const { x, y } = thing?.getBoundingClientRect() ?? {};
  return `${x} ${y}`;
}

/** How long after the last touch there this thing takes one. */
function pauseOf({ thing, words, corner, isIdle, isWayBack, pause }: Place, next?: HostInstance): number {
  const nextWords = wordsOf(next);
  // What stands beside it stood there before.
  const stands = pause === 0 && cornerOf(thing) === corner;
  // Its button may have been busy.
  const isReady =
    pause === 0 && (isWithin(next, thing) || (isWithin(thing, next) && wordsOf(thing) === nextWords));
  if (isIdle) return isReady || (stands && wordsOf(thing) === words) ? 0 : afterAnswer.pause;
  if (stands || isWithin(thing, next) || isWithin(next, thing)) return nextWords ? again : 0;
  // The next way back lies where the last one did, and a tick is drawn anew.
  if (!nextWords && (isWayBack || (pause === 0 && words === ''))) return again;
  return nextWords === words ? leastPause : Math.max(pause, leastPause);
}

let touch = { x: 0, y: 0, time: Number.NaN, isMistaken: false };

/** Whether a touch that begins was meant for something that no longer lies there. */
export function isMistaken({ target, nativeEvent }: GestureResponderEvent): boolean {
  // By the phone's clock: on a busy one a touch waits in line.
  const { pageX: x, pageY: y, timestamp: time } = nativeEvent;
  // It is asked about twice.
  if (time === touch.time) return touch.isMistaken;
  const thing = typeof target?.contains === 'function' ? target : undefined;
  const now = performance.now();
  const isResting = rests.some(({ until, list }) => now < until && (!list || isWithin(list, thing)));
  const there = places.filter(place => Math.hypot(x - place.x, y - place.y) < samePlace);
  const isMistaken = isResting || there.some(place => time - place.time < pauseOf(place, thing));
  touch = { x, y, time, isMistaken };
  if (isMistaken) {
    for (const place of there) {
      // A finger that taps on wanders.
      Object.assign(place, { x, y, time });
      // Who taps on so soon has read nothing, not even the same words.
      if (!isResting) place.words = undefined;
    }
  } else {
    placesBefore = places;
    places = [{ x, y, time, thing, words: wordsOf(thing), corner: cornerOf(thing), pause: 0 }];
    tappedAt = now;
  }
  return isMistaken;
}

/** Who drags something this far has looked at it. */
const hasLooked = (distance: number) => (event: GestureResponderEvent) => {
  const { pageX, pageY } = event.nativeEvent;
  if (Math.hypot(pageX - touch.x, pageY - touch.y) >= distance) places = [];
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
    if (touch.isMistaken) event.stopPropagation();
    return false;
  },
  /** Asked last: nothing that the touch has reached wanted it. It makes nobody forget the one before. */
  onStartShouldSetResponder() {
    places = [...placesBefore, { ...places.at(-1)!, isIdle: true }];
    return false;
  },
  onTouchMove: hasLooked(20),
  // Once a list scrolls, Android tells no more of the finger.
  onTouchCancel: hasLooked(5),
};
