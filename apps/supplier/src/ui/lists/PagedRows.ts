import { countSent } from '../../core/server/records';
import type { OnFailure } from '../useAnswer';

export type PaginationStatus = 'firstLoad' | 'waiting' | 'allLoaded';

/** Hands over one page: its rows, the size of a full page, and the whole answer. */
export type Deliver<Row> = (rows?: readonly Row[] | null, pageSize?: number, answer?: unknown) => void;
/** Fetches one page. It calls `endFetch` when the request was refused or has failed. */
export type FetchPage<Row> = (page: number, deliver: Deliver<Row>, endFetch: () => void) => unknown;

export interface PagedState<Row> {
  /** The last loaded page. */
  page: number;
  rows: readonly Row[];
  /** The whole answer with the first page, for example with totals. */
  answer?: unknown;
  status: PaginationStatus;
  isRefreshing: boolean;
  /** The next page is being fetched. */
  isPaging: boolean;
  /** The last request was refused or failed. */
  failed: boolean;
}

interface Options {
  /** A short later page ends the list too. Otherwise only an empty one does. */
  endsShort?: boolean;
  /** No page ends the list. Its owner knows the end. */
  isEndless?: boolean;
  /** The default is 'keep'. */
  onFailure?: OnFailure;
}

const nothing = { page: 1, rows: [], status: 'firstLoad', isRefreshing: false, isPaging: false } as const;

/**
 * The rows of a list that is fetched page by page. Answers to requests before the newest reload are ignored.
 */
export class PagedRows<Row> {
  state: PagedState<Row> = { ...nothing, failed: false };
  /** Finds duplicates: when the server's list grows, the next page can bring a loaded row again. */
  keyOf: (row: Row, at: number) => unknown = (_row, at) => at;
  /** Counts pages that brought no new row. A page with a new row sets it back to 0. */
  pagesWithoutNews = 0;
  private loads = 0;
  /** The server's list may have changed since the last load. Its next page could then skip rows. */
  private isOutdated = false;
  /**
   * Whether `fetchPage` still runs. `isPaging` stays true if an `onFetch` of `RefreshList` forgets to call
   * `endFetch`.
   */
  private isFetchingNext = false;
  private readonly listeners = new Set<() => void>();

  constructor(
    private readonly fetchPage: FetchPage<Row>,
    private readonly options: Options = {},
  ) {}

  subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };

  snapshot = () => this.state;

  /** Nothing has been fetched yet. */
  get isFresh(): boolean {
    return this.loads === 0;
  }

  private set(change: Partial<PagedState<Row>>) {
    this.state = { ...this.state, ...change };
    for (const listener of this.listeners) listener();
  }

  /** Fetches the first page. When it arrives, the other pages are removed. */
  refresh = () => this.load(1);

  /** Fetches all loaded pages again, in parallel. The rows change only when all have arrived. */
  reload = () => this.load(this.state.page);

  private load(count: number) {
    this.loads += 1;
    const ifNewest = this.onlyWhileNewest();
    this.set({ isRefreshing: true, isPaging: false, failed: false });
    const arrived = new Map<number, Parameters<Deliver<Row>>>();
    const fetch = (page: number) => {
      const deliver: Deliver<Row> = (...delivered) => {
        arrived.set(page, delivered);
        if (arrived.size < count) return;
        this.postRefresh(...arrived.get(1)!);
        for (let next = 2; next <= count; next += 1) this.postPaginate(...arrived.get(next)!);
      };
      return this.fetchPage(page, ifNewest(deliver), ifNewest(this.endFetch));
    };
    return Promise.all(Array.from({ length: count }, (_, at) => fetch(at + 1)));
  }

  /** Fetches the next page. */
  paginate = async () => {
    const { status, isRefreshing, isPaging, page } = this.state;
    if (status === 'allLoaded' || isRefreshing || (isPaging && this.isFetchingNext)) return;
    if (this.isOutdated) return void this.reload();
    const next = page + 1;
    const ifNewest = this.onlyWhileNewest(next);
    this.set({ status: 'waiting', isPaging: true, failed: false });
    this.isFetchingNext = true;
    try {
      await this.fetchPage(next, ifNewest(this.postPaginate), ifNewest(this.endFetch));
    } finally {
      this.isFetchingNext = false;
    }
  };

  /** Called when the user has scrolled to the end. */
  reachEnd = () => {
    if (this.state.status === 'waiting') void this.paginate();
  };

  /**
   * Wraps a callback so that it does nothing after a newer reload, or when its `page` has arrived already.
   */
  private onlyWhileNewest(page?: number) {
    const load = this.loads;
    return <A extends unknown[]>(callback: (...args: A) => void) =>
      (...args: A) => {
        const isNext = page === undefined || page === this.state.page + 1;
        if (load === this.loads && isNext) callback(...args);
      };
  }

  /** Takes the first page. It is empty without `rows`. If `rows` is not an array, the request has failed. */
  postRefresh: Deliver<Row> = (rows = [], pageSize, answer) => {
    if (!Array.isArray(rows)) return this.endFetch();
    this.isOutdated = false;
    const isLast = !this.options.isEndless && pageSize !== undefined && countSent(rows) < pageSize;
    this.set({ ...nothing, rows, answer, status: isLast ? 'allLoaded' : 'waiting' });
  };

  /** Takes the next page. */
  postPaginate: Deliver<Row> = (rows, pageSize = 0) => {
    const more = Array.isArray(rows) ? rows : [];
    const all = this.onceEach([...this.state.rows, ...more]);
    this.pagesWithoutNews = all.length > this.state.rows.length ? 0 : this.pagesWithoutNews + 1;
    const { isEndless, endsShort } = this.options;
    const isLast = !isEndless && (more.length === 0 || (endsShort && countSent(more) < pageSize));
    this.set({
      page: this.state.page + 1,
      rows: more.length > 0 ? all : this.state.rows,
      status: isLast ? 'allLoaded' : 'waiting',
      isRefreshing: false,
      isPaging: false,
      failed: false,
    });
  };

  /** Removes duplicates. The newest row with a key takes the place of the first one. */
  private onceEach(rows: readonly Row[]): Row[] {
    return [...new Map(rows.map((row, at) => [this.keyOf(row, at), row])).values()];
  }

  /** Ends a request that was refused or has failed. */
  endFetch = () => {
    const { isRefreshing, isPaging } = this.state;
    // An `onFetch` may call it after a successful request too.
    if (!isRefreshing && !isPaging) return;
    if (isRefreshing) this.isOutdated = true;
    const cleared = this.options.onFailure === 'clear' ? { ...nothing, answer: undefined } : undefined;
    this.set({ ...cleared, isRefreshing: false, isPaging: false, failed: true });
  };

  updateDataSource = (rows: readonly Row[] = []) => this.set({ rows });

  /** Changes rows that the user has answered, without waiting for the next load. */
  change(edit: (row: Row) => Row) {
    this.updateDataSource(this.state.rows.map(edit));
  }

  /** Removes rows that the user has answered, without waiting for the next load. */
  takeAway(isGone: (row: Row) => boolean) {
    this.isOutdated = true;
    const rows = this.state.rows.filter(row => !isGone(row));
    // The server may have more rows. Until the next load, an empty list waits as before its first one.
    this.set(rows.length > 0 ? { rows } : { rows, status: 'firstLoad' });
  }
}
