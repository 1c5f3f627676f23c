import type { GestureResponderEvent, HostInstance } from 'react-native';

// What was tapped takes the next tap there, but not the second of two, which would undo the first. A sign, such as + or a digit,
// takes that too. What has come under the finger since takes none for 0.9 s from that tap, nor while the finger taps on.

/** In milliseconds: what has come can be read so long after the tap. */
const reading = 900;
/** A finger that taps on comes again within this time. */
const tappingOn = 600;
/** Two taps that come closer are one that was meant. */
const twice = 300;
/** Rows have slid, and who aimed at one of them aims anew. */
const rest = 500;
/** Two touches that come closer than this, in points, are in one place. */
const samePlace = 30;
/** In points: what is wider is no button with a sign, but the page around it or what covers it. */
const widestSign = 200;

type Thing = Pick<HostInstance, 'textContent' | 'parentElement' | 'getBoundingClientRect'> | null | undefined;
/** Figures may count on by themselves, and those of a stepper by its + and −. */
const wordsOf = (thing: Thing) => thing?.textContent.replace(/[\d+−-]+/g, '');

/** Of all that a button holds: an icon beside words is no sign without any. */
function buttonWords(thing: Thing): string | undefined {
  if (!thing || thing.getBoundingClientRect().width > widestSign) return undefined;
  return buttonWords(thing.parentElement) ?? wordsOf(thing);
}

/** What a tap meets, its button, which takes the next tap as well, and what holds that, such as a row of tabs. */
const look = (thing?: HostInstance) =>
  [thing, thing?.parentElement, thing?.parentElement?.parentElement].map(seen => ({
    seen,
    words: wordsOf(seen),
  }));

/** The last tap that counted. Where it was moves with the touches there since: a finger that taps on wanders. */
let tap = { x: Number.NaN, y: 0, time: 0, touchedAt: 0, met: look() };
let touch = { x: 0, y: 0, time: Number.NaN, isMistaken: false };
let rests: { until: number; list?: HostInstance }[] = [];

/** Rows have slid under a finger that may aim at another one: in the `list` alone, if one is given. */
export function moved(list?: HostInstance) {
  const now = performance.now();
  rests = [...rests.filter(({ until }) => until > now), { until: now + rest, list }];
}

/** Whether this takes no tap yet where the last one was. */
function waits(thing: HostInstance, time: number): boolean {
  const known = tap.met.findIndex(({ seen, words }) => seen?.contains(thing) && wordsOf(seen) === words);
  if (known === 0 || known === 1)
    return (buttonWords(thing) ?? wordsOf(thing)) !== '' && time - tap.touchedAt < twice;
  // A sign needs no reading, such as the next page's arrow back.
  if (!tap.met[0]?.words && buttonWords(thing) === '') return time - tap.touchedAt < twice;
  // The next tab had been read before its row slid.
  if (known === 2) return time - tap.touchedAt < rest;
  return time - tap.time < reading || time - tap.touchedAt < tappingOn;
}

/** Whether a touch that begins was meant for something that no longer lies there. */
export function isMistaken({ target, nativeEvent }: GestureResponderEvent): boolean {
  // By the phone's clock: on a busy one a touch waits in line.
  const { pageX: x, pageY: y, timestamp: time } = nativeEvent;
  // It is asked about twice.
  if (time === touch.time) return touch.isMistaken;
  const thing = typeof target?.contains === 'function' ? target : undefined;
  const now = performance.now();
  const isResting = rests.some(
    ({ until, list }) => now < until && (!list || (thing && list.contains(thing))),
  );
  const isThere = Math.hypot(x - tap.x, y - tap.y) < samePlace;
  const isMistaken = isResting || (isThere && thing !== undefined && waits(thing, time));
  touch = { x, y, time, isMistaken };
  if (!isMistaken) tap = { x, y, time, touchedAt: time, met: look(thing) };
  else if (isThere) Object.assign(tap, { x, y, touchedAt: time });
  return isMistaken;
}

/** Who drags something this far has looked at it. */
const hasLooked = (distance: number) => (event: GestureResponderEvent) => {
  const { pageX, pageY } = event.nativeEvent;
  if (Math.hypot(pageX - touch.x, pageY - touch.y) >= distance) tap.x = Number.NaN;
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
  onTouchMove: hasLooked(20),
  // Once a list scrolls, Android tells no more of the finger.
  onTouchCancel: hasLooked(5),
};
