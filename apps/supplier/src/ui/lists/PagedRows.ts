export type PaginationStatus = 'firstLoad' | 'waiting' | 'allLoaded';

/** Delivers the rows of one page, with the page size that the server was asked for. */
export type Deliver<Row> = (rows?: readonly Row[] | null, pageSize?: number) => void;
export type FetchPage<Row> = (page: number, deliver: Deliver<Row>, endFetch: () => void) => unknown;

export interface PagedState<Row> {
  /** The last page that `rows` holds. It goes back to 1 with the new rows, so that a failed refresh skips none. */
  page: number;
  rows: readonly Row[];
  status: PaginationStatus;
  isRefreshing: boolean;
  /** The last request brought nothing. */
  failed: boolean;
}

/**
 * The rows that a list has received page by page. Every request is numbered: once a newer refresh has
 * begun, an answer to an older one changes nothing, and each later page is accepted once.
 */
export class PagedRows<Row> {
  state: PagedState<Row> = { page: 1, rows: [], status: 'firstLoad', isRefreshing: false, failed: false };
  private refreshes = 0;
  private readonly listeners = new Set<() => void>();

  constructor(private readonly fetchPage: FetchPage<Row>) {}

  subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };

  snapshot = () => this.state;

  private set(change: Partial<PagedState<Row>>) {
    this.state = { ...this.state, ...change };
    for (const listener of this.listeners) listener();
  }

  refresh = () => {
    this.refreshes += 1;
    const current = this.onlyWhileNewest();
    this.set({ isRefreshing: true, failed: false });
    this.fetchPage(1, current(this.postRefresh), current(this.endFetch));
  };

  paginate = () => {
    const { status, isRefreshing, page } = this.state;
    if (status === 'allLoaded' || isRefreshing) return;
    const current = this.onlyWhileNewest();
    const next = page + 1;
    const deliver: Deliver<Row> = rows => {
      if (this.state.page + 1 === next) this.postPaginate(rows);
    };
    this.set({ status: 'waiting', failed: false });
    this.fetchPage(next, current(deliver), current(this.endFetch));
  };

  private onlyWhileNewest() {
    const number = this.refreshes;
    return <A extends unknown[]>(operation: (...args: A) => void) =>
      (...args: A) => {
        if (number === this.refreshes) operation(...args);
      };
  }

  /** The first page: a short one ends the list. Missing rows are an empty page, anything else no answer. */
  postRefresh: Deliver<Row> = (rows = [], pageSize) => {
    if (!Array.isArray(rows)) return this.endFetch();
    const isLast = pageSize !== undefined && rows.length < pageSize;
    this.set({ page: 1, rows, status: isLast ? 'allLoaded' : 'waiting', isRefreshing: false });
  };

  /** A later page ends the list only when it is empty. */
  postPaginate: Deliver<Row> = rows => {
    const more = Array.isArray(rows) ? rows : [];
    this.set({
      page: this.state.page + 1,
      rows: more.length > 0 ? [...this.state.rows, ...more] : this.state.rows,
      status: more.length > 0 ? 'waiting' : 'allLoaded',
      isRefreshing: false,
    });
  };

  endFetch = () => this.set({ isRefreshing: false, failed: true });

  updateDataSource = (rows: readonly Row[] = []) => this.set({ rows, failed: false });
}
