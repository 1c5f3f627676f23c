// A phone calls `onLayout` also when a neighbour has moved the view, the web toolkit only when its size
// changes.
const reported = '__reactLayoutHandler';

const places = new WeakMap<Element, string>();

/** Whether the view's position in its parent has changed since the last call. */
function hasMoved(view: HTMLElement): boolean {
  const before = places.get(view);
  const now = `${view.offsetLeft} ${view.offsetTop}`;
  places.set(view, now);
  return before !== undefined && before !== now;
}

/** The parents that may grow with a view, up to the first one with its own `onLayout`. */
function* around(view: Element) {
  let parent = view.parentElement;
  while (parent) {
    yield parent;
    parent = reported in parent ? null : parent.parentElement;
  }
}

/** The views that have moved because others changed their size. */
function movedBy(resized: ResizeObserverEntry[]): ResizeObserverEntry[] {
  const parents = new Set(resized.flatMap(({ target }) => (reported in target ? [...around(target)] : [])));
  const told = new Set(resized.map(({ target }) => target));
  return [...parents].flatMap(parent =>
    ([...parent.children] as HTMLElement[])
      .filter(view => reported in view && hasMoved(view) && !told.has(view))
      .map(target => ({ target }) as Partial<ResizeObserverEntry> as ResizeObserverEntry),
  );
}

window.ResizeObserver = class extends ResizeObserver {
  constructor(report: ResizeObserverCallback) {
    super((resized, observer) => report([...resized, ...movedBy(resized)], observer));
  }

  /** Measures with padding and borders, as a phone does. */
  override observe(target: Element) {
    super.observe(target, { box: 'border-box' });
  }
};
