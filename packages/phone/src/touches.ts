import { useLayoutEffect } from 'react';
import type { GestureResponderEvent } from 'react-native';

// People tap twice, and go on tapping while an answer is slow. No touch counts while something moves, nor one where the last tap
// was before the user has paused and looked.

/**
 * In milliseconds: for as long as this a phone's own pages take no touch while they move, rows after an answer, and a list that has
 * moved by itself.
 */
const moving = { page: 300, rows: 500, list: 300 };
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

const movedAt = { page: 0, rows: 0, list: 0 };
let tappedAt = 0;
/** Rises with each page and layer that opens over the others, and falls with each that closes. */
let height = 0;

interface Place {
  x: number;
  y: number;
  /** Of the last touch there. From then on it asks for this pause: none until something has changed. */
  time: number;
  pause: number;
  /** A touch there did nothing. */
  isIdle: boolean;
  /** Something was sent and answered since. */
  hasSent: boolean;
}
const untouched = () => ({ places: [] as Place[], height });
/** Where the last touch was that did something, and where others did nothing since. What was tapped has closed once less lies there. */
let tap = untouched();
let tapBefore = tap;
const at = ({ x, y }: Pick<Place, 'x' | 'y'>) =>
  tap.places.filter(place => Math.hypot(x - place.x, y - place.y) < samePlace);

function isWithin(period: number, start: number, time = Date.now()) {
  const passed = time - start;
  // The phone's clock may have been set back.
  return passed >= 0 && passed < period;
}

/**
 * Whatever opens, closes or moves something under the fingers says so, in the call that does it. `rows` have moved up after an
 * answer: the next one lies where the last touch was. In a `list` that has loaded again others lie where some stood.
 */
export function moved(what: keyof typeof moving = 'page') {
  movedAt[what] = what === 'page' && isWithin(withTap, tappedAt) ? tappedAt : Date.now();
  for (const place of tap.places) {
    place.pause = Math.max(place.pause, place.isIdle ? pauseOfWaiting : pause);
    if (what === 'rows') place.hasSent = true;
  }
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
  const [place] = tap.places;
  const isWayBack = place?.pause === 0 && Math.max(place.x, place.y) < head;
  closed();
  if (isWayBack) tap = untouched();
}

/**
 * What was waited for is there, where nothing stood. It stops nobody elsewhere, nor who goes on with a button that stands where it
 * did.
 */
export function arrived() {
  for (const place of tap.places)
    if (place.y > head && (place.isIdle || place.pause > 0))
      place.pause = Math.max(place.pause, pauseOfWaiting);
}

/** What was sent has changed the row in its place: its next step lies where the last one was. */
export function replaced() {
  for (const place of tap.places) place.pause = pauseOfSending;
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
  const there = at({ x, y });
  const hasClosed = height < tap.height;
  const isTooSoon = there.some(place =>
    isWithin(place.hasSent && hasClosed ? pauseOfSending : place.pause, place.time, time),
  );
  const isMoving =
    isWithin(moving.page, movedAt.page) ||
    isWithin(moving.rows, movedAt.rows) ||
    (y > head && isWithin(moving.list, movedAt.list));
  const isMistaken = isMoving || isTooSoon;
  if (!isMistaken) {
    tapBefore = tap;
    tap = { places: [{ x, y, time, pause: 0, isIdle: false, hasSent: false }], height };
    tappedAt = Date.now();
  } else {
    // A finger that taps on wanders.
    for (const place of there) Object.assign(place, { x, y, time, isIdle: !isMoving });
  }
  heard = { x, y, time, isMistaken };
  return isMistaken;
}

/** Who drags something this far has looked at it. */
const hasLooked = (least: number) => (event: GestureResponderEvent) => {
  const { pageX, pageY } = event.nativeEvent;
  if (Math.hypot(pageX - heard.x, pageY - heard.y) > least) tap = untouched();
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
  /** Asked last: nothing that the touch has reached wanted it. It makes nobody forget the one before. */
  onStartShouldSetResponder() {
    const { x, y, time } = heard;
    const idle = { x, y, time, pause: 0, isIdle: true };
    tap = tapBefore;
    const there = at(idle);
    for (const place of there) Object.assign(place, idle);
    if (there.length === 0) tap.places.push({ ...idle, hasSent: false });
    return false;
  },
  onTouchMove: hasLooked(samePlace),
  // Once a list scrolls, Android tells no more of the finger.
  onTouchCancel: hasLooked(5),
};
