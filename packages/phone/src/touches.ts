import type { GestureResponderEvent, HostInstance } from 'react-native';

// A quick second tap often hits something that the first tap has just brought up, such as the next row's
// button or a dialog's 确定. These rules hold back such a tap, and let every tap through that the user meant.

/** All times are in milliseconds. After this one the user has seen what has changed under the finger. */
const reading = 900;
/** The pause between the taps of a finger that taps on without looking. */
const tappingOn = 600;
/** Two taps within this time are a double tap, which was meant as one. */
const doubleTap = 300;
/** What has moved or appeared takes no touch for this time. */
const rest = 500;
/** Two touches that are less than this apart, in points, are in the same place. */
const samePlace = 30;
/** A button with a sign is never wider than this, in points. What is wider is a page or a dimmed ground. */
const widestSign = 200;

type Element = Pick<HostInstance, 'textContent' | 'parentElement' | 'contains' | 'getBoundingClientRect'>;
/** Without the digits, since a countdown and a stepper change theirs. */
const wordsOf = (element?: Element | null) => element?.textContent.replace(/[\d+−-]+/g, '');

/** The words of the whole button around an element: an icon beside words is no sign of its own. */
function buttonWords(element?: Element | null): string | undefined {
  if (!element || element.getBoundingClientRect().width > widestSign) return undefined;
  return buttonWords(element.parentElement) ?? wordsOf(element);
}

const remember = (element?: Element | null) => ({ element, words: wordsOf(element) });
type Remembered = ReturnType<typeof remember>;

/** What a tap has hit: the touched part, its button, and what holds the button, such as a row of tabs. */
const hitBy = (part?: HostInstance) => ({
  part: remember(part),
  button: remember(part?.parentElement),
  holder: remember(part?.parentElement?.parentElement),
});

/**
 * The last tap that counted. `touchedAt`, `x` and `y` follow the later touches in its place, which may
 * wander.
 */
let tap = { x: Number.NaN, y: 0, time: 0, touchedAt: 0, hit: hitBy() };
let touch = { x: 0, y: 0, time: Number.NaN, isMistaken: false };
/** Runs while a change may still follow from what the user has just done. */
let answering: ReturnType<typeof setTimeout> | undefined;
let rests: { until: number; list?: HostInstance | null }[] = [];

/**
 * Something has moved or appeared under the finger: for a moment nothing takes a touch, or only the `list`
 * takes none.
 */
export function moved(list?: HostInstance | null) {
  const now = performance.now();
  rests = [...rests.filter(({ until }) => until > now), { until: now + rest, list }];
}

/** The user has tapped, swiped or pressed the back key: what changes at once doesn't change by itself. */
export function userActed() {
  clearTimeout(answering);
  // No timer ends while React draws, so even a page that is slow to draw follows from its tap.
  answering = setTimeout(() => {
    answering = undefined;
  }, doubleTap);
}

/** Like `moved()`, for what can also follow from a tap. After a tap the rules for taps are enough. */
export function movedByItself(part?: HostInstance | null) {
  if (answering === undefined) moved(part);
}

/** Whether an element that lies in the place of the last tap takes no tap yet. */
function isTooSoon(element: HostInstance, time: number): boolean {
  const isStillIn = ({ element: before, words }: Remembered) =>
    before?.contains(element) === true && wordsOf(before) === words;
  const { part, button, holder } = tap.hit;
  const sinceTouch = time - tap.touchedAt;
  const words = buttonWords(element);

  // The same button again: a sign, such as + or a digit, takes every tap.
  if (isStillIn(part) || isStillIn(button))
    return (words ?? wordsOf(element)) !== '' && sinceTouch < doubleTap;
  // Another sign where a sign was, such as the next page's back arrow: the user knows it without reading.
  if (!part.words && words === '') return sinceTouch < doubleTap;
  // Another tab of the same row: the user had read it before the row slid.
  if (isStillIn(holder)) return sinceTouch < rest;
  return time - tap.time < reading || sinceTouch < tappingOn;
}

/** Whether a touch that begins now was meant for something else, which no longer lies there. */
export function isMistaken({ target, nativeEvent }: GestureResponderEvent): boolean {
  // The phone's own time of the touch: while the app is busy, touches wait in a queue.
  const { pageX: x, pageY: y, timestamp: time } = nativeEvent;
  // Two handlers ask about each touch.
  if (time === touch.time) return touch.isMistaken;
  const element = typeof target?.contains === 'function' ? target : undefined;
  const now = performance.now();
  const isResting = rests.some(
    ({ until, list }) => now < until && (!list || (element && list.contains(element))),
  );
  const isSamePlace = Math.hypot(x - tap.x, y - tap.y) < samePlace;
  const isMistaken = isResting || (isSamePlace && element !== undefined && isTooSoon(element, time));
  touch = { x, y, time, isMistaken };
  userActed();
  if (!isMistaken) tap = { x, y, time, touchedAt: time, hit: hitBy(element) };
  else if (isSamePlace) Object.assign(tap, { x, y, touchedAt: time });
  return isMistaken;
}

/** A user who drags the page this far looks at it: the next tap counts wherever it lands. */
const forgetTapAfter = (distance: number) => (event: GestureResponderEvent) => {
  const { pageX, pageY } = event.nativeEvent;
  if (Math.hypot(pageX - touch.x, pageY - touch.y) >= distance) tap.x = Number.NaN;
};

/**
 * Hides a mistaken touch from all views inside. It returns false, since a list can't scroll while another
 * view holds the finger.
 */
function hideMistaken(event: GestureResponderEvent) {
  if (isMistaken(event)) event.stopPropagation();
  return false;
}

/**
 * Props for the view around all others, which hears of each touch first, also of those in the platform's
 * modals.
 */
export const keepsMistakes = {
  onStartShouldSetResponderCapture: hideMistaken,
  // Some views only listen to touches and never ask to be the responder.
  onTouchStartCapture: hideMistaken,
  // Others ask for it when the finger moves.
  onMoveShouldSetResponderCapture(event: GestureResponderEvent) {
    if (touch.isMistaken) event.stopPropagation();
    return false;
  },
  onTouchMove: forgetTapAfter(20),
  // Android cancels the touch as soon as a list scrolls, and tells no further moves.
  onTouchCancel: forgetTapAfter(5),
};
