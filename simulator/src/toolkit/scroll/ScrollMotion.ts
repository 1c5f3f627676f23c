import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewProps } from 'react-native';
import { Platform } from '../platform';
import type { Pull } from './Pull';
import { restingOffset, snaps } from './restingOffset';
import { holds, takeForScrolling } from './touchOwner';

type ScrollHandler = ((event: NativeSyntheticEvent<NativeScrollEvent>) => void) | undefined;

/** How slowly the content comes to rest, in milliseconds. Snapping is faster than free scrolling. */
const coasting = 325;
const snapping = 90;

/**
 * Below this speed, in pixels per millisecond, free scrolling ends, and a touch doesn't count as stopping it.
 */
const creeping = 0.03;

/**
 * For how many frames after a turn of the wheel a scroll event counts as caused by the wheel. Frames, because
 * a busy machine is slow.
 */
const wheelMemory = 10;

/**
 * Some browsers don't always fire `scrollend`. A scroll also counts as ended after this many milliseconds
 * without movement.
 */
const tellsEnd = 'onscrollend' in window;
const stillness = 150;

/**
 * Moves a scroll view: it follows the finger, scrolls on, snaps, and reports each step like the native one.
 */
export class ScrollMotion {
  props: ScrollViewProps = {};
  /** The refresh control's pull, where there is one. */
  pull: Pull | undefined;
  /** The value set by `setNativeProps`, which replaces the prop. */
  enabledByHand: boolean | undefined;
  private node: HTMLElement | null = null;
  private frame = 0;
  private end: ReturnType<typeof setTimeout> | undefined;
  private speed = 0;
  private dragStart = 0;
  private dragging = false;
  /** For how many more frames a turn of the wheel counts. */
  private wheelFrames = 0;
  private wheeling = false;
  private scrollingTo = false;
  /** The offset to which the finger or the app has moved the content. */
  private destination = 0;

  attach(node: HTMLElement): () => void {
    this.node = node;
    motions.set(node, this);
    node.addEventListener('wheel', this.onWheel, { passive: true });
    node.addEventListener('scroll', this.onScroll);
    node.addEventListener('scrollend', this.onScrollEnd);
    return () => {
      this.stop();
      this.node = null;
      node.removeEventListener('wheel', this.onWheel);
      node.removeEventListener('scroll', this.onScroll);
      node.removeEventListener('scrollend', this.onScrollEnd);
    };
  }

  get horizontal(): boolean {
    return this.props.horizontal === true;
  }

  get enabled(): boolean {
    return (this.enabledByHand ?? this.props.scrollEnabled) !== false;
  }

  /** Whether the view that has the touch keeps this one from scrolling. */
  get held(): boolean {
    return this.node !== null && holds(this.node);
  }

  /** Whether Android lets this view scroll inside another one. */
  get nested(): boolean {
    return this.props.nestedScrollEnabled ?? this.props.refreshControl !== undefined;
  }

  private get offset(): number {
    if (!this.node) return 0;
    return this.horizontal ? this.node.scrollLeft : this.node.scrollTop;
  }

  private set offset(offset: number) {
    if (this.horizontal) this.node!.scrollLeft = offset;
    else this.node!.scrollTop = offset;
  }

  private get length(): number {
    return this.horizontal ? this.node!.clientWidth : this.node!.clientHeight;
  }

  private get limit(): number {
    const { scrollWidth, scrollHeight } = this.node!;
    return Math.max(0, (this.horizontal ? scrollWidth : scrollHeight) - this.length);
  }

  get overflows(): boolean {
    return this.limit > 0.5;
  }

  /** Whether the content can move in the direction of this distance. */
  follows(distance: number): boolean {
    if (distance > 0) return this.offset > 0 || Boolean(this.pull?.ready);
    return this.offset < this.limit - 0.5;
  }

  /** A touch stops content that is visibly moving. Returns whether it did. */
  catch(): boolean {
    const moving = this.frame !== 0 && this.speed > creeping;
    if (moving) this.stop();
    return moving;
  }

  private stop() {
    cancelAnimationFrame(this.frame);
    this.frame = 0;
    this.speed = 0;
    this.scrollingTo = false;
  }

  beginDrag(): void {
    takeForScrolling(this.node!);
    this.stop();
    this.dragging = true;
    this.dragStart = this.offset;
    this.tell(this.props.onScrollBeginDrag);
  }

  /** Called with how far the finger is from where it went down. */
  drag(distance: number): void {
    const wanted = this.dragStart - distance;
    this.offset = Math.min(this.limit, Math.max(0, wanted));
    this.pull?.follow(Math.max(0, -wanted));
  }

  endDrag(velocity: number): void {
    this.dragging = false;
    this.pull?.release();
    this.letGo(velocity);
  }

  private letGo(velocity: number) {
    const target = this.restAfter(velocity);
    const along = (value: number) => (this.horizontal ? { x: value, y: 0 } : { x: 0, y: value });
    this.tell(this.props.onScrollEndDrag, { velocity: along(velocity), targetContentOffset: along(target) });
    this.coastTo(target);
  }

  /** The finger only stopped a movement: the content goes on to its resting place. */
  settle(): void {
    this.coastTo(this.restAfter(0));
  }

  private restAfter(velocity: number): number {
    const { offset, limit, length } = this;
    return restingOffset({ offset, velocity, limit, length, os: Platform.OS }, this.props);
  }

  private coastTo(target: number) {
    this.destination = target;
    const from = this.offset;
    const moves = Math.abs(target - from) >= 1;
    // Android reports a momentum after every drag, iOS only where the content goes on moving.
    if (!moves && Platform.OS === 'ios') return;
    this.tell(this.props.onMomentumScrollBegin);
    const exact = snaps(this.props);
    const slowness = exact ? snapping : coasting;
    const start = performance.now();
    const step = (now: number) => {
      const left = (target - from) * Math.exp(-Math.max(0, now - start) / slowness);
      this.speed = Math.abs(left) / slowness;
      if (moves && (exact ? Math.abs(left) >= 0.5 : this.speed > creeping)) {
        this.offset = target - left;
        this.frame = requestAnimationFrame(step);
        return;
      }
      if (exact) this.offset = target;
      // The last scroll event comes with the next frame, and the end after it.
      this.frame = requestAnimationFrame(() => {
        this.frame = 0;
        this.tell(this.props.onMomentumScrollEnd);
      });
    };
    this.frame = requestAnimationFrame(step);
  }

  /** Called before the app itself scrolls, to an offset or to the end. */
  programmed(animated: boolean, to: { x?: number; y?: number } = {}): void {
    this.stop();
    this.destination = Math.min(this.limit, (this.horizontal ? to.x : to.y) ?? this.limit);
    this.scrollingTo = this.strays;
    // A drag continues from the new place.
    if (!animated) this.dragStart += this.destination - this.offset;
  }

  private onWheel = () => {
    if (!this.enabled) return;
    this.stop();
    const remembered = this.wheelFrames > 0;
    this.wheelFrames = wheelMemory;
    if (!remembered) this.forgetWheel();
  };

  private forgetWheel() {
    requestAnimationFrame(() => {
      this.wheelFrames -= 1;
      if (this.wheelFrames > 0) this.forgetWheel();
    });
  }

  /** Whether the content isn't at its destination. */
  private get strays(): boolean {
    return Math.abs(this.offset - Math.min(this.limit, this.destination)) > 1;
  }

  /**
   * Ends a scroll by the app, unless a newer one has replaced it. iOS reports it even without an animation.
   */
  private arrive = () => {
    if (!this.scrollingTo || this.dragging || this.strays) return;
    this.scrollingTo = false;
    if (Platform.OS === 'ios') this.tell(this.props.onMomentumScrollEnd);
  };

  private onScroll = (event: Event) => {
    const { target } = event;
    clearTimeout(this.end);
    this.end = setTimeout(tellsEnd ? this.arrive : this.onScrollEnd, stillness, event);
    const turned = this.wheelFrames > 0;
    if (target !== this.node || !turned || this.wheeling || this.dragging || this.frame) return;
    this.wheeling = true;
    this.tell(this.props.onScrollBeginDrag);
  };

  private onScrollEnd = ({ target }: Event) => {
    if (target !== this.node) return;
    if (this.wheeling) {
      this.wheeling = false;
      this.letGo(0);
    } else this.arrive();
    // A browser scrolls to a focused element by itself. Pages must only move by the finger and the app.
    if (this.props.pagingEnabled && this.strays && !this.dragging && !this.frame)
      this.offset = this.destination;
  };

  private tell(handler: ScrollHandler, more: Partial<NativeScrollEvent> = {}) {
    const { node } = this;
    if (!handler || !node) return;
    const nativeEvent: NativeScrollEvent = {
      contentInset: { top: 0, left: 0, bottom: 0, right: 0 },
      contentOffset: { x: node.scrollLeft, y: node.scrollTop },
      contentSize: { width: node.scrollWidth, height: node.scrollHeight },
      layoutMeasurement: { width: node.clientWidth, height: node.clientHeight },
      zoomScale: 1,
      ...more,
    };
    handler({
      nativeEvent,
      target: node,
      currentTarget: node,
      timeStamp: Date.now(),
      persist: () => undefined,
      preventDefault: () => undefined,
      stopPropagation: () => undefined,
    } as unknown as NativeSyntheticEvent<NativeScrollEvent>);
  }
}

const motions = new WeakMap<Element, ScrollMotion>();

export const motionOf = (element: Element) => motions.get(element);

/** The scroll views around an element, the innermost first. */
export function motionsAround(element: Element | null): ScrollMotion[] {
  const found: ScrollMotion[] = [];
  for (let node = element; node; node = node.parentElement) {
    const motion = motions.get(node);
    if (motion) found.push(motion);
  }
  return found;
}
