import type { GestureResponderEvent, HostInstance } from 'react-native';

// A quick second tap often hits something that the first tap has just brought up, such as the next row's
// button or a dialog's 确定. These rules ignore such a tap, and let every tap through that the user meant.
// A "sign" below is a button without words: an icon, a + or a digit.

// Times are in milliseconds, distances in points.

/** The user needs this long to see that something new lies under the finger. */
const noticeTime = 900;
/** A finger that taps again within this time is still tapping without looking. */
const repeatTime = 600;
/** Two taps within this time are a double tap, which the user meant as one tap. */
const doubleTapTime = 300;
/** Something that has moved or appeared takes no touches for this long. */
const restTime = 500;
/** Two touches that are less than this apart are in the same place. */
const samePlaceRadius = 30;
/** No sign is wider than this. A wider element is a page or the dimmed background of a dialog. */
const widestSign = 200;

type Element = Pick<HostInstance, 'textContent' | 'parentElement' | 'contains' | 'getBoundingClientRect'>;
/** An element's text without its digits, which a countdown or a stepper changes. Empty for a sign. */
const wordsOf = (element?: Element | null) => element?.textContent.replace(/[\d+−-]+/g, '');

/**
 * The words of the whole button around an element, since an icon may stand beside words. Undefined if the
 * element is too wide for a button.
 */
function buttonWords(element?: Element | null): string | undefined {
  if (!element || element.getBoundingClientRect().width > widestSign) return undefined;
  return buttonWords(element.parentElement) ?? wordsOf(element);
}

const remember = (element?: Element | null) => ({ element, words: wordsOf(element) });
type Remembered = ReturnType<typeof remember>;

/** What a tap has hit: the touched part, its button, and the view around that, such as a row of tabs. */
const hitBy = (part?: HostInstance) => ({
  part: remember(part),
  button: remember(part?.parentElement),
  holder: remember(part?.parentElement?.parentElement),
});

/** The last tap that counted. An ignored touch in the same place changes only `x`, `y` and `touchedAt`. */
let tap = { x: Number.NaN, y: 0, time: 0, touchedAt: 0, hit: hitBy() };
/** The last touch, ignored or not. */
let touch = { x: 0, y: 0, time: Number.NaN, isMistaken: false };
/** Runs for a moment after each action of the user. A change on the page then follows from that action. */
let actionTimer: ReturnType<typeof setTimeout> | undefined;
/** A view, or anything else that can tell whether it contains an element. */
type Part = Pick<HostInstance, 'contains'>;
/** Where touches are ignored for a moment: in a `part`, or everywhere. */
let rests: { until: number; part?: Part | null }[] = [];

/**
 * Call it when something has moved or appeared under the finger. The app then ignores touches for half a
 * second, or only this `part` does.
 */
export function restTouches(part?: Part | null) {
  const now = performance.now();
  rests = [...rests.filter(({ until }) => until > now), { until: now + restTime, part }];
}

const watchers = new Set<() => void>();

/** Calls `run` whenever the user touches the app or presses the back key, until the returned function is called. */
export function watchUser(run: () => void): () => void {
  watchers.add(run);
  return () => void watchers.delete(run);
}

/** Call it when the user has done something that is no touch inside the app, such as a press of the back key. */
export function userActed() {
  for (const run of watchers) run();
  clearTimeout(actionTimer);
  // No timer ends while React renders, so the time of a slow page doesn't count.
  actionTimer = setTimeout(() => {
    actionTimer = undefined;
  }, doubleTapTime);
}

/** Like `restTouches()`, but does nothing if the user has just caused the change: `isTooSoon` covers that case. */
export function movedByItself(part?: Part | null) {
  if (actionTimer === undefined) restTouches(part);
}

/** Whether it is too early for a tap on this element, which lies in the place of the last tap. */
function isTooSoon(element: HostInstance, time: number): boolean {
  /** The element lies in this part of what the last tap hit, and the part still says the same. */
  const isInUnchanged = ({ element: before, words }: Remembered) =>
    before?.contains(element) === true && wordsOf(before) === words;
  const { part, button, holder } = tap.hit;
  const sinceTouch = time - tap.touchedAt;
  const words = buttonWords(element);

  // The same button again. A sign takes every tap; a button with words ignores the second of a double tap.
  if (isInUnchanged(part) || isInUnchanged(button))
    return (words ?? wordsOf(element)) !== '' && sinceTouch < doubleTapTime;
  // Another sign in its place, such as the next page's back arrow: the user knows it without reading.
  if (!part.words && words === '') return sinceTouch < doubleTapTime;
  // Another tab of the same row: the user read it before the row slid.
  if (isInUnchanged(holder)) return sinceTouch < restTime;
  // Something new: the user must have had time to see it, and must have stopped tapping.
  return time - tap.time < noticeTime || sinceTouch < repeatTime;
}

/** Whether a new touch was meant for something that no longer lies under the finger. */
export function isMistaken({ target, nativeEvent }: GestureResponderEvent): boolean {
  // The phone's own time for the touch: while the app is busy, touches wait in a queue.
  const { pageX: x, pageY: y, timestamp: time } = nativeEvent;
  // Two handlers ask about each touch.
  if (time === touch.time) return touch.isMistaken;
  const element = typeof target?.contains === 'function' ? target : undefined;
  const now = performance.now();
  const isResting = rests.some(
    ({ until, part }) => now < until && (!part || (element && part.contains(element))),
  );
  const isSamePlace = Math.hypot(x - tap.x, y - tap.y) < samePlaceRadius;
  const isMistaken = isResting || (isSamePlace && element !== undefined && isTooSoon(element, time));
  touch = { x, y, time, isMistaken };
  userActed();
  if (!isMistaken) tap = { x, y, time, touchedAt: time, hit: hitBy(element) };
  else if (isSamePlace) Object.assign(tap, { x, y, touchedAt: time });
  return isMistaken;
}

/** A user who drags the page this far is looking at it, so the next tap counts, wherever it lands. */
const forgetTapAfter = (distance: number) => (event: GestureResponderEvent) => {
  const { pageX, pageY } = event.nativeEvent;
  if (Math.hypot(pageX - touch.x, pageY - touch.y) >= distance) tap.x = Number.NaN;
};

/** Hides a mistaken touch from all views inside. It never becomes the responder, so lists still scroll. */
function hideMistaken(event: GestureResponderEvent) {
  if (isMistaken(event)) event.stopPropagation();
  return false;
}

/** Props for the root view. It gets each touch before all other views, also a touch in a platform modal. */
export const hideMistakenTouches = {
  onStartShouldSetResponderCapture: hideMistaken,
  // Some views only listen to touches and never ask to be the responder.
  onTouchStartCapture: hideMistaken,
  // Others ask for it when the finger moves.
  onMoveShouldSetResponderCapture(event: GestureResponderEvent) {
    if (touch.isMistaken) event.stopPropagation();
    return false;
  },
  onTouchMove: forgetTapAfter(20),
  onTouchEnd({ nativeEvent }: GestureResponderEvent) {
    // After a drag, `forgetTapAfter` has removed the tap.
    if (touch.isMistaken || Number.isNaN(tap.x)) return;
    // A button acts when the finger lifts, so a slow press changes the page only now.
    userActed();
    // The user hasn't seen yet what it brings, so at most this much of the press counts as time to look.
    const time = nativeEvent.timestamp - doubleTapTime;
    if (time > tap.time) Object.assign(tap, { time, touchedAt: time });
  },
  // Android cancels the touch as soon as a list scrolls, and reports no further moves.
  onTouchCancel: forgetTapAfter(5),
};
