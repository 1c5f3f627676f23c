import { Animated } from 'react-native';
import { trace } from '../foundation/trace';
import type { RefreshState } from '../RefreshView/RefreshView';

export type Edge = 'header' | 'footer';

/** A virtualised list has `scrollToOffset`, a scroll view has `scrollTo`. */
export interface ScrollableList {
  scrollToOffset?: (to: { offset: number; animated: boolean }) => void;
  scrollTo?: (to: { y: number; animated: boolean }) => void;
}

export interface PullerOptions {
  limit: number;
  maxDistance: number;
  threshold: number;
  faultThreshold: number;
  damping: number;
  fling: number;
  /** How far a drag into the content scrolls the list, for each point that the finger moves. */
  handScroll: number;
  /** Which edges can be pulled, and which of them refresh now. */
  enabled: Record<Edge, boolean>;
  refreshing: Record<Edge, boolean>;
  onRefresh: (edge: Edge) => void;
  onStrip: (edge: Edge, state: RefreshState) => void;
  onScrollSwitch: (enabled: boolean) => void;
}

interface ScrollReport {
  contentOffset: { y: number };
  contentSize: { height: number };
  layoutMeasurement: { height: number };
}

const other = { header: 'footer', footer: 'header' } as const;
const clamp = (value: number, low: number, high: number) => Math.max(low, Math.min(value, high));

/**
 * Handles the drags of one list. At an edge that can be pulled, the list's own scrolling is off: a drag away
 * from the content pulls the whole list, and a drag into the content scrolls it from here.
 */
export class ListPuller {
  options!: PullerOptions;
  private list: ScrollableList | null = null;
  /** How far the list is pulled from its place: down is positive. */
  readonly offset = new Animated.Value(0);
  private target = 0;
  private state: RefreshState = 'idle';
  /** Which part of the content is visible; 'fixed' when there is nothing to scroll. */
  private position: 'fixed' | 'top' | 'bottom' | 'content' = 'fixed';
  private scrollEnabled = true;
  private contentHeight = 0;
  private scrollHeight = 0;
  private scrolledTo = 0;
  private dragStart = 0;

  /** The list's `ref`. */
  readonly hold = (list: ScrollableList | null): void => {
    this.list = list;
  };

  // What the list reports

  scrolled({ contentOffset, contentSize, layoutMeasurement }: ScrollReport): void {
    const { threshold } = this.options;
    this.scrolledTo = contentOffset.y;
    const toEnd = contentOffset.y + layoutMeasurement.height - contentSize.height;
    if (Math.abs(toEnd) <= threshold) this.position = 'bottom';
    else this.position = contentOffset.y <= threshold ? 'top' : 'content';
    this.switchScroll();
  }

  measured(size: { contentHeight?: number; scrollHeight?: number }): void {
    this.contentHeight = size.contentHeight ?? this.contentHeight;
    this.scrollHeight = size.scrollHeight ?? this.scrollHeight;
    if (this.scrollHeight === 0) return;
    if (this.contentHeight <= this.scrollHeight) this.position = 'fixed';
    else if (this.scrolledTo === 0) this.position = 'top';
    else this.position = this.scrolledTo === this.furthest ? 'bottom' : 'content';
    this.switchScroll();
  }

  // What the caller says

  /** Called when an edge starts or ends its refresh, or can be pulled from now on. */
  refreshingChanged(edge: Edge): void {
    const { enabled, refreshing, limit, onStrip } = this.options;
    this.switchScroll();
    if (!enabled[edge]) return;
    onStrip(edge, refreshing[edge] ? 'refreshing' : 'finish');
    // When one edge is done, the list stays pulled if the other one still refreshes.
    const holder = [edge, other[edge]].find(side => enabled[side] && refreshing[side]);
    this.state = holder ? 'refreshing' : 'finish';
    this.springTo(holder ? { header: limit, footer: -limit }[holder] : 0);
  }

  // What the finger does

  takes(dy: number): boolean {
    this.dragStart = this.scrolledTo;
    if (this.state === 'refreshing' || Math.abs(dy) < this.options.faultThreshold) return false;
    return this.position === 'fixed' || !this.scrollEnabled;
  }

  moved(dy: number): void {
    const { damping, limit, maxDistance, handScroll, onStrip } = this.options;
    const edge = this.pulledEdge(dy);
    trace('pull', { dy, position: this.position });
    if (!edge) {
      this.springTo(0);
      this.scrollList(-dy * handScroll, false);
      return;
    }
    const pull = damping * dy;
    this.target = clamp(pull, -maxDistance, maxDistance);
    this.offset.setValue(this.target);
    this.state = Math.abs(pull) < limit ? 'pullWithinLimit' : 'pullOverLimit';
    onStrip(edge, this.state);
  }

  released(dy: number, speed: number): void {
    const { damping, limit, fling, onRefresh, onStrip } = this.options;
    const edge = this.pulledEdge(dy);
    trace('release', { dy, speed, position: this.position });
    if (!edge) {
      const inertia = Math.abs(speed) * 100;
      if (this.scrollList(-dy * fling - Math.sign(dy) * inertia, true)) this.position = 'content';
      this.switchScroll();
    } else if (Math.abs(damping * dy) < limit) {
      trace('未超过刷新临界值，恢复原位');
      this.springTo(0);
      this.state = 'idle';
      onStrip(edge, 'idle');
    } else {
      // The list stays pulled until the caller reports the refresh.
      onRefresh(edge);
    }
  }

  taken(): void {
    this.springTo(0);
    // The drag may have scrolled the list away from its edge.
    this.measured({});
  }

  private get furthest(): number {
    return this.contentHeight - this.scrollHeight;
  }

  private pulledEdge(dy: number): Edge | null {
    const { enabled } = this.options;
    if (dy > 0 && enabled.header && ['top', 'fixed'].includes(this.position)) return 'header';
    if (dy < 0 && enabled.footer && ['bottom', 'fixed'].includes(this.position)) return 'footer';
    return null;
  }

  /** Scrolls by a distance from where the drag started. Returns false if the list is already at that end. */
  private scrollList(distance: number, animated: boolean): boolean {
    const end = distance > 0 ? 'bottom' : 'top';
    if (distance === 0 || this.position === 'fixed' || this.position === end) return false;
    const offset = clamp(this.dragStart + distance, 0, this.furthest);
    if (this.list?.scrollToOffset) this.list.scrollToOffset({ offset, animated });
    else this.list?.scrollTo?.({ y: offset, animated });
    this.scrolledTo = offset;
    return true;
  }

  private springTo(target: number): void {
    if (target === this.target) return;
    this.target = target;
    Animated.spring(this.offset, { toValue: target, useNativeDriver: false }).start();
  }

  private switchScroll(): void {
    if (this.position === 'fixed') return;
    const { enabled, onScrollSwitch } = this.options;
    const pullable =
      (this.position === 'top' && enabled.header) || (this.position === 'bottom' && enabled.footer);
    this.scrollEnabled = !pullable;
    onScrollSwitch(this.scrollEnabled);
  }
}
