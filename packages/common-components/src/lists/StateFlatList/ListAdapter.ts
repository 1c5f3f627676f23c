export type LoadStatus =
  'normal' | 'emptyLoading' | 'addLoading' | 'reloading' | 'loadAll' | 'emptyLoadFail' | 'addLoadFail';

export type StatusListener = (status: LoadStatus, before: LoadStatus) => void;

export interface ListOptions<Row> {
  list?: Row[];
  pageSize?: number;
  loadStatus?: LoadStatus;
  /** The listeners by their ids. */
  loadStatusChangeCallbacks?: Record<number, StatusListener>;
}

/**
 * The rows and the loading status of a paged list. Each change is made in place and also returns a copy,
 * which a screen stores in its state to render the list again. All copies share the rows and the listeners.
 */
export class ListAdapter<Row = unknown> {
  private rows: Row[];
  private status: LoadStatus;
  private listeners: Record<number, StatusListener>;
  readonly pageSize: number;

  constructor(options: ListOptions<Row> = {}) {
    this.rows = options.list ?? [];
    this.pageSize = options.pageSize ?? 10;
    this.status = options.loadStatus ?? 'normal';
    this.listeners = options.loadStatusChangeCallbacks ?? {};
  }

  get list(): Row[] {
    return this.rows;
  }
  get loadStatus(): LoadStatus {
    return this.status;
  }
  get loadStatusChangeCallbacks() {
    return this.listeners;
  }
  /** The next page to request, counted from 1. */
  get pageNum(): number {
    return Math.ceil(this.rows.length / this.pageSize) + 1;
  }
  get pageOffset(): number {
    return this.rows.length;
  }
  get isEmpty(): boolean {
    return this.rows.length === 0;
  }
  get isLoading(): boolean {
    return ['emptyLoading', 'addLoading', 'reloading'].includes(this.status);
  }

  /** Returns the listener's id. */
  addLoadStatusChangeListener(listener: StatusListener): number {
    const id = (Math.max(0, ...Object.keys(this.listeners).map(Number)) || 1) + 1;
    this.listeners[id] = listener;
    return id;
  }

  updateLoadStatusChangeListener(listener: StatusListener, id: number): void {
    this.listeners[id] = listener;
  }

  removeLoadStatusChangeListener(id: number): void {
    delete this.listeners[id];
  }

  /** Copies made before this call keep their listeners. */
  removeAllLoadStatusChangeListener(): void {
    this.listeners = {};
  }

  /** A page that is not full is the last one. Without a page (`null`) only the loading ends. */
  appendList(page: Row[] | null = []): ListAdapter<Row> {
    this._changeLoadStatus('normal');
    if (page) {
      if (page.length < this.pageSize) this._changeLoadStatus('loadAll');
      this.updateList([...this.rows, ...page]);
    }
    return new ListAdapter(this);
  }

  updateList(rows?: Row[] | null): ListAdapter<Row> {
    this.rows = rows ?? [];
    return new ListAdapter(this);
  }

  reset(): ListAdapter<Row> {
    this.rows = [];
    return this.changed('normal');
  }

  /** Also takes a status by its name, such as "reloading" while the whole list is loaded again. */
  setLoading(loading: boolean | LoadStatus = true): ListAdapter<Row> {
    if (typeof loading !== 'boolean') return this.changed(loading);
    return this.changed(!loading ? 'normal' : this.isEmpty ? 'emptyLoading' : 'addLoading');
  }

  setLoadFail(failed = true): ListAdapter<Row> {
    return this.changed(!failed ? 'normal' : this.isEmpty ? 'emptyLoadFail' : 'addLoadFail');
  }

  setLoadAll(all = true): ListAdapter<Row> {
    return this.changed(all ? 'loadAll' : 'normal');
  }

  /** Listeners are called first, while `loadStatus` is still the old one. */
  _changeLoadStatus(status: LoadStatus): void {
    if (status !== this.status) {
      for (const listener of Object.values(this.listeners)) listener?.(status, this.status);
    }
    this.status = status;
  }

  private changed(status: LoadStatus): ListAdapter<Row> {
    this._changeLoadStatus(status);
    return new ListAdapter(this);
  }
}

const none = new ListAdapter<never>();

/** The adapter of a list. All lists without one share an empty adapter. */
export const adapterOf = <Row>(given?: ListAdapter<Row> | null): ListAdapter<Row> =>
  given ?? (none as unknown as ListAdapter<Row>);
