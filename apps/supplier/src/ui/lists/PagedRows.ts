import { countSent } from '../../core/server/records';
import type { OnFailure } from '../useAnswer';

export type PaginationStatus = 'firstLoad' | 'waiting' | 'allLoaded';

/** Delivers the rows of one page, the page size that the server was asked for, and what came with the rows. */
export type Deliver<Row> = (rows?: readonly Row[] | null, pageSize?: number, answer?: unknown) => void;
/** Fetches one page. It calls `endFetch` when the request was refused or has failed. */
export type FetchPage<Row> = (page: number, deliver: Deliver<Row>, endFetch: () => void) => unknown;

export interface PagedState<Row> {
  /** The last page that `rows` holds. It goes back to 1 with the new rows, so that a failed refresh skips none. */
  page: number;
  rows: readonly Row[];
  /** What came with the first page, such as totals. */
  answer?: unknown;
  status: PaginationStatus;
  isRefreshing: boolean;
  /** A later page is on its way. */
  isPaging: boolean;
  /** The last request brought nothing. */
  failed: boolean;
}

interface Options {
  /** A later page also ends the list when it is short; otherwise only an empty one does. */
  endsShort?: boolean;
  /** No page tells the end: the list's owner knows it from elsewhere and asks no further. */
  isEndless?: boolean;
  /** 'keep' if not given. */
  onFailure?: OnFailure;
}

const nothing = { page: 1, rows: [], status: 'firstLoad', isRefreshing: false, isPaging: false } as const;

/**
 * The rows that a list has received page by page. Every request is numbered: once a newer refresh has
 * begun, an answer to an older one changes nothing, and each later page is accepted once.
 */
export class PagedRows<Row> {
  state: PagedState<Row> = { ...nothing, failed: false };
  /** What a row is known by. New ones above push others on to the next page, which then come a second time. */
  keyOf: (row: Row, at: number) => unknown = (_row, at) => at;
  /** How many pages in a row have brought nothing new. */
  barren = 0;
  private refreshes = 0;
  /** Rows have gone since the last load: the next page would begin too late. */
  private isOutdated = false;
  /** A later page is surely on its way. Once its request has returned, the screen may have forgotten to end it. */
  private isAwaited = false;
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

  /** Nothing has been asked for yet. */
  get isFresh(): boolean {
    return this.refreshes === 0;
  }

  private set(change: Partial<PagedState<Row>>) {
    this.state = { ...this.state, ...change };
    for (const listener of this.listeners) listener();
  }

  /** Begins anew with the first page. */
  refresh = () => this.load(1);

  /** Asks for as many pages as stand there, side by side, and takes them all or none: nobody loses his place. */
  reload = () => this.load(this.state.page);

  private load(count: number) {
    this.refreshes += 1;
    const current = this.onlyWhileNewest();
    this.set({ isRefreshing: true, isPaging: false, failed: false });
    const come = new Map<number, Parameters<Deliver<Row>>>();
    const fetch = (page: number) => {
      const deliver: Deliver<Row> = (...delivered) => {
        come.set(page, delivered);
        if (come.size < count) return;
        this.postRefresh(...come.get(1)!);
        for (let next = 2; next <= count; next += 1) this.postPaginate(...come.get(next)!);
      };
      return this.fetchPage(page, current(deliver), current(this.endFetch));
    };
    return Promise.all(Array.from({ length: count }, (_, at) => fetch(at + 1)));
  }

  paginate = async () => {
    const { status, isRefreshing, isPaging, page } = this.state;
    if (status === 'allLoaded' || isRefreshing || (isPaging && this.isAwaited)) return;
    if (this.isOutdated) return void this.reload();
    const next = page + 1;
    const current = this.onlyWhileNewest(next);
    this.set({ status: 'waiting', isPaging: true, failed: false });
    this.isAwaited = true;
    try {
      await this.fetchPage(next, current(this.postPaginate), current(this.endFetch));
    } finally {
      this.isAwaited = false;
    }
  };

  /** The end of the rows has come into view. */
  reachEnd = () => {
    if (this.state.status === 'waiting') void this.paginate();
  };

  /** Of a later page also only while it is the next one. */
  private onlyWhileNewest(page?: number) {
    const number = this.refreshes;
    return <A extends unknown[]>(operation: (...args: A) => void) =>
      (...args: A) => {
        const isNext = page === undefined || page === this.state.page + 1;
        if (number === this.refreshes && isNext) operation(...args);
      };
  }

  /** The first page: a short one ends the list. Missing rows are an empty page, anything else no answer. */
  postRefresh: Deliver<Row> = (rows = [], pageSize, answer) => {
    if (!Array.isArray(rows)) return this.endFetch();
    this.isOutdated = false;
    const isLast = !this.options.isEndless && pageSize !== undefined && countSent(rows) < pageSize;
    this.set({ ...nothing, rows, answer, status: isLast ? 'allLoaded' : 'waiting' });
  };

  postPaginate: Deliver<Row> = (rows, pageSize = 0) => {
    const more = Array.isArray(rows) ? rows : [];
    const all = this.onceEach([...this.state.rows, ...more]);
    this.barren = all.length > this.state.rows.length ? 0 : this.barren + 1;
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

  /** Each in its first place, as it came last. */
  private onceEach(rows: readonly Row[]): Row[] {
    return [...new Map(rows.map((row, at) => [this.keyOf(row, at), row])).values()];
  }

  endFetch = () => {
    const { isRefreshing, isPaging } = this.state;
    // Some screens end every request, also one that has brought rows.
    if (!isRefreshing && !isPaging) return;
    // The server's list may have changed since the rows on the page were loaded.
    if (isRefreshing) this.isOutdated = true;
    const cleared = this.options.onFailure === 'clear' ? { ...nothing, answer: undefined } : undefined;
    this.set({ ...cleared, isRefreshing: false, isPaging: false, failed: true });
  };

  updateDataSource = (rows: readonly Row[] = []) => this.set({ rows });

  /** For what has been answered, until the next load shows what has become of it. */
  takeAway(isGone: (row: Row) => boolean) {
    this.isOutdated = true;
    this.updateDataSource(this.state.rows.filter(row => !isGone(row)));
  }
}
