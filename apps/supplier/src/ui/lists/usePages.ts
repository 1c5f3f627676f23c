import { useCallback, useEffect, useMemo, useRef, useSyncExternalStore } from 'react';
import { serversWords } from '../../core/server/refusals';
import { tellFailure } from '../../core/server/telling';
import { blocks } from '../theme/blocks';
import type { OnFailure } from '../useAnswer';
import { isOfAnotherDay } from '../useToday';
import { type FetchPage, PagedRows } from './PagedRows';

/** One page as the servers give it: the rows alone, or with what belongs to all of them, such as totals. */
type Page = readonly unknown[] | { rows?: readonly unknown[] | null };
type RowOf<Answer> = Answer extends readonly (infer Row)[]
  ? Row
  : Answer extends { rows?: readonly (infer Row)[] | null }
    ? Row
    : never;

/** For lists that end like this: `<RefreshList {...list} {...pullForMore} />`. */
export const pullForMore = { moreText: '上拉加载更多', allLoadedText: '没有更多啦' };

interface Options {
  /** As the server is asked for it: a shorter first page is the last one. */
  pageSize?: number;
  /** One answer brings all rows. */
  whole?: boolean;
  /** A short later page ends the list too; otherwise only an empty one does. */
  endsShort?: boolean;
  /** Neither does a page tell the end: the screen knows it, and asks for more with `list.pages.paginate()`. */
  isEndless?: boolean;
  /** Nothing is asked for before the first `reload`, as by the tab that shows the list. */
  waits?: boolean;
  /** 'keep' if not given. */
  onFailure?: OnFailure;
}

/**
 * The rows of a list and what came with them:
 * `const { list, answer, reload } = usePages(page => fetchBills({ month, page }), [month])` goes with
 * `<RefreshList {...list} item={…} />`. A change of what stands in the brackets takes the old rows away and
 * asks for the first page; of several requests the newest wins. After a refusal
 * (`undefined`) or a failure the list offers another try.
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
  const isAwaited = useRef(waits);
  const newest = useRef<PagedRows<Row>>(undefined);

  // Each filter has rows of its own: what comes late for the one before finds nobody.
  const pages = useMemo(() => {
    const fetchPage: FetchPage<Row> = async (page, deliver, endFetch) => {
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
        // A newer request has overtaken it.
        if (model.state === before || model !== newest.current) return;
        // In the place of the missing rows the list offers another try. It has no room for the server's words.
        const offersTry = before.isPaging || model.state.rows.length === 0;
        tellFailure(failure, { isShown: offersTry && !serversWords(failure) });
      }
    };
    const model = new PagedRows(fetchPage, { endsShort, isEndless, onFailure });
    newest.current = model;
    return model;
  }, filter);

  useEffect(() => {
    if (!isAwaited.current && pages.isFresh) void pages.refresh();
  }, [pages]);

  const reload = useCallback(async () => {
    isAwaited.current = false;
    await pages.reload();
  }, [pages]);

  const answer = useSyncExternalStore(pages.subscribe, () => pages.state.answer) as Answer | undefined;
  return { list: { pages, style: blocks.page }, answer, reload };
}
