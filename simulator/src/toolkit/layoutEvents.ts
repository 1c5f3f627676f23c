// A phone reports a view's layout also when a neighbour has only moved it, the web toolkit when its size changes.
const reported = '__reactLayoutHandler';

const places = new WeakMap<Element, string>();

/** Whether the view stands elsewhere in its parent than when it was last asked about. */
function hasMoved(view: HTMLElement): boolean {
  const before = places.get(view);
  const now = `${view.offsetLeft} ${view.offsetTop}`;
  places.set(view, now);
  return before !== undefined && before !== now;
}

/** What grows with a view: the elements around it, as far as none of them reports for itself. */
function* around(view: Element) {
  let parent = view.parentElement;
  while (parent) {
    yield parent;
    parent = reported in parent ? null : parent.parentElement;
  }
}

/** The views that follow others of a new size and gave way to them. */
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

  /** With its padding and borders, as a phone measures a view. */
  override observe(target: Element) {
    super.observe(target, { box: 'border-box' });
  }
};
