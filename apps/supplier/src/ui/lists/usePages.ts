import { useCallback, useEffect, useMemo, useRef, useSyncExternalStore } from 'react';
import { serversWords } from '../../core/server/refusals';
import { tellFailure } from '../../core/server/telling';
import { blocks } from '../theme/blocks';
import type { OnFailure } from '../useAnswer';
import { isOfAnotherDay } from '../useToday';
import { type FetchPage, PagedRows } from './PagedRows';

/** One page of a server's list: its rows, or a record with the rows and, for example, their totals. */
type Page = readonly unknown[] | { rows?: readonly unknown[] | null };
type RowOf<Answer> = Answer extends readonly (infer Row)[]
  ? Row
  : Answer extends { rows?: readonly (infer Row)[] | null }
    ? Row
    : never;

/** The texts at the end of some lists: `<RefreshList {...list} {...pullForMore} />`. */
export const pullForMore = { moreText: '上拉加载更多', allLoadedText: '没有更多啦' };

interface Options {
  /** How many rows the server sends with a full page. A shorter first page is also the last one. */
  pageSize?: number;
  /** The server sends all rows at once. */
  whole?: boolean;
  /** A short later page ends the list too. Otherwise only an empty one does. */
  endsShort?: boolean;
  /** No page ends the list. The screen knows the end, and fetches more with `list.pages.paginate()`. */
  isEndless?: boolean;
  /** Sends nothing before the first `reload`, which a tab calls when it is shown. */
  waits?: boolean;
  /** The default is 'keep'. */
  onFailure?: OnFailure;
}

/**
 * The rows of a paged list:
 *
 *     const { list, answer, reload } = usePages(page => fetchBills({ month, page }), [month]);
 *     <RefreshList {...list} item={…} />
 *
 * When a value in `[month]` changes, the old rows are removed and the first page is fetched. `ask` resolves
 * with `undefined` after a refusal. `answer` is the whole answer with the first page.
 */
export function usePages<Answer extends Page>(
  ask: (page: number) => Promise<Answer | null | undefined>,
  filter: readonly unknown[],
  options: Options = {},
) {
  const { pageSize = 20, whole = false, endsShort, isEndless, onFailure, waits = false } = options;
  type Row = RowOf<Answer>;
  const latestAsk = useRef(ask);
  latestAsk.current = ask;
  const waitsForReload = useRef(waits);
  const newestModel = useRef<PagedRows<Row>>(undefined);

  // Each filter gets a new model, so a late answer for the old filter changes nothing on the page.
  const pages = useMemo(() => {
    const fetchPage: FetchPage<Row> = async (page, deliver, endFetch) => {
      // After midnight the page renders again with the new day, which starts its own load.
      if (model.state.isRefreshing && isOfAnotherDay(filter)) return;
      try {
        const answer = await latestAsk.current(page);
        if (answer === undefined) return endFetch();
        const rows =
          (Array.isArray(answer) ? answer : (answer as { rows?: Row[] | null } | null)?.rows) ?? [];
        const size = whole ? Number.POSITIVE_INFINITY : pageSize;
        deliver(rows, size, answer ?? undefined);
      } catch (failure) {
        const before = model.state;
        endFetch();
        // A newer request has replaced this one, so `endFetch` has changed nothing.
        if (model.state === before || model !== newestModel.current) return;
        // Where rows are missing, the list shows 加载失败，点击重试, but not the server's reason.
        const offersTry = before.isPaging || model.state.rows.length === 0;
        tellFailure(failure, { isShown: offersTry && !serversWords(failure) });
      }
    };
    const model = new PagedRows(fetchPage, { endsShort, isEndless, onFailure });
    newestModel.current = model;
    return model;
  }, filter);

  useEffect(() => {
    if (!waitsForReload.current && pages.isFresh) void pages.refresh();
  }, [pages]);

  const reload = useCallback(async () => {
    waitsForReload.current = false;
    await pages.reload();
  }, [pages]);

  const answer = useSyncExternalStore(pages.subscribe, () => pages.state.answer) as Answer | undefined;
  return { list: { pages, style: blocks.page }, answer, reload };
}
