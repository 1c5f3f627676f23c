// Follows the finger, or the mouse as one, and hands its movement to the scroll view that it means.
import { Platform } from '../platform';
import { motionsAround, type ScrollMotion } from './ScrollMotion';
import { beginTouch, currentKeeper, endTouch, touchIsTaken } from './touchOwner';

interface Point {
  x: number;
  y: number;
  at: number;
}

interface Gesture {
  start: Point;
  around: ScrollMotion[];
  /** The touch stopped a moving scroll view and must press nothing. */
  caught: ScrollMotion | undefined;
  dragged: ScrollMotion | undefined;
  trail: Point[];
}

/** A finger trembles; only beyond this distance does it drag. */
const slop = 8;
/** The speed is taken from the last movements before the release. */
const speedWindow = 100;
const topSpeed = 5;
const stillSpeed = 0.08;

let gesture: Gesture | undefined;
/** What the last finger came down on. */
let touched: Node | undefined;
/**
 * The last releases. A busy browser sends the clicks after the next touches, where a phone would have pressed before them:
 * whether one still presses anything is asked when it comes.
 */
let releases: { at: number; touched: Node; pressesNothing: () => boolean }[] = [];

function pointOf(event: Event): Point {
  const touches = event as TouchEvent;
  const place = touches.changedTouches?.[0] ?? (event as MouseEvent);
  return { x: place.clientX, y: place.clientY, at: event.timeStamp };
}

function onDown(event: Event) {
  const extraFinger = ((event as TouchEvent).touches?.length ?? 0) > 1;
  if (extraFinger || (event as MouseEvent).button > 0) return;
  const target = event.target as Element;
  if (event.type === 'touchstart') {
    beginTouch();
    touched = target;
  } else {
    // Nobody may have heard that the finger before has lifted.
    endTouch();
  }
  // In the field that is being edited the mouse selects text.
  const editing = target === document.activeElement && target.matches('input, textarea');
  const around = editing ? [] : motionsAround(target);
  const start = pointOf(event);
  gesture = {
    start,
    around,
    caught: around.find(motion => motion.catch()),
    dragged: undefined,
    trail: [start],
  };
}

/** Those of the scroll views along a movement, the innermost first, that the system lets have the finger. */
function reached(along: ScrollMotion[]): ScrollMotion[] {
  if (Platform.OS === 'ios') return along;
  // Sideways the innermost nested one gets it, whether it can move or not, and the outermost without any.
  if (along[0]?.horizontal) return [along.find(motion => motion.nested) ?? along.at(-1)!];
  const moving = along.filter(motion => motion.overflows || motion.pull);
  return moving.slice(moving.slice(0, -1).findLastIndex(motion => !motion.nested) + 1);
}

/** The scroll view that a movement belongs to: also one that runs across it, once the finger has strayed so far. */
function meant({ around }: Gesture, dx: number, dy: number): ScrollMotion | undefined {
  for (const sideways of Math.abs(dx) > Math.abs(dy) ? [true, false] : [false, true]) {
    const moved = sideways ? dx : dy;
    if (Math.abs(moved) < slop) continue;
    const along = around.filter(motion => motion.enabled && motion.horizontal === sideways);
    const free = reached(along).filter(motion => !motion.held);
    const found = free.find(motion => motion.follows(moved)) ?? free.find(motion => motion.overflows);
    if (found) return found;
  }
}

function onFirstMoves(event: Event) {
  if (!gesture || gesture.dragged) return;
  const point = pointOf(event);
  const dx = point.x - gesture.start.x;
  const dy = point.y - gesture.start.y;
  const motion = meant(gesture, dx, dy);
  if (!motion) return;
  gesture.dragged = motion;
  // The content starts to move from here on and doesn't jump by the distance waited for.
  gesture.start = point;
  gesture.trail = [point];
  motion.beginDrag();
}

function onDragMoves(event: Event) {
  if (!gesture?.dragged) return;
  // What scrolls belongs to the scroll view alone.
  if (!touchIsTaken()) event.stopPropagation();
  const point = pointOf(event);
  gesture.trail.push(point);
  gesture.dragged.drag(distance(gesture.dragged, gesture.start, point));
}

const distance = (motion: ScrollMotion, from: Point, to: Point) =>
  motion.horizontal ? to.x - from.x : to.y - from.y;

/** How fast the content was moving when the finger left it. */
function speed({ dragged, trail }: Gesture, now: number): number {
  const recent = trail.filter(point => now - point.at < speedWindow);
  const first = recent[0];
  const last = recent.at(-1);
  if (!dragged || !first || !last || now - last.at > speedWindow / 2) return 0;
  const value = -distance(dragged, first, last) / Math.max(16, last.at - first.at);
  return Math.abs(value) < stillSpeed ? 0 : Math.min(topSpeed, Math.max(-topSpeed, value));
}

function finish({ caught }: Gesture) {
  gesture = undefined;
  caught?.settle();
}

function onUp(event: Event) {
  // What was dragged presses nothing as it is let go, whether it was a page or a view of the app's own.
  const isDrag = touchIsTaken() || gesture?.dragged || gesture?.caught;
  if (isDrag || event.type === 'touchend') {
    const pressesNothing = isDrag ? () => true : currentKeeper();
    const release = { at: event.timeStamp, touched: event.target as Node, pressesNothing };
    releases = [...releases.slice(-9), release];
  }
  endTouch();
  if (!gesture) return;
  const { dragged } = gesture;
  if (!dragged) {
    finish(gesture);
    return;
  }
  const velocity = event.type === 'touchcancel' ? 0 : speed(gesture, event.timeStamp);
  gesture = undefined;
  dragged.endDrag(velocity);
}

/** The page may have changed under a resting finger. A phone presses what was touched, never what lies there now. */
function isMeant({ target, pointerType }: PointerEvent, from = touched): boolean {
  const pressed = (target as Element).closest('[role], [tabindex]');
  return pointerType !== 'touch' || !from || !pressed || pressed.contains(from);
}

function onClick(event: PointerEvent) {
  // Clicks from the keyboard or from code have no detail.
  if (event.detail === 0) return;
  const release = releases.findLast(({ at }) => event.timeStamp >= at && event.timeStamp < at + 100);
  // The end of a touch on something that has gone by then isn't heard.
  if (isMeant(event, release?.touched) && !release?.pressesNothing()) return;
  event.preventDefault();
  event.stopPropagation();
}

for (const name of ['mousedown', 'touchstart'])
  addEventListener(name, onDown, { capture: true, passive: true });
for (const name of ['mousemove', 'touchmove']) {
  addEventListener(name, onDragMoves, { capture: true, passive: true });
  // The app's own views are asked first whether they take the finger.
  addEventListener(name, onFirstMoves, { passive: true });
}
for (const name of ['mouseup', 'touchend', 'touchcancel']) {
  addEventListener(name, onUp, { capture: true, passive: true });
}
addEventListener('click', onClick, { capture: true });
// The browser's own dragging of pictures and links would end ours.
addEventListener('dragstart', event => event.preventDefault(), { capture: true });
