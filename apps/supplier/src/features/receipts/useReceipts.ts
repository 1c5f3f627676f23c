import { useEffect, useRef } from 'react';
import type { PagedRows } from '../../ui/lists/PagedRows';
import { usePages } from '../../ui/lists/usePages';
import type { Days } from './dateRanges';
import type { DateInterval } from './receiptTab';

type PagesOptions = Omit<NonNullable<Parameters<typeof usePages>[2]>, 'failureKeeps'>;

/** A page of receipts, or all of them, with what belongs to the whole range. */
export interface Received {
  rows?: readonly unknown[] | null;
}
export type RowOf<Answer extends Received> = NonNullable<Answer['rows']>[number];

/**
 * The receipts of a tab's range, and the days that they are of: after a failed request these are the days before.
 * Each range that the tab is handed loads once. The same again while it is on its way changes nothing, another one
 * takes its place.
 */
export function useReceipts<Answer extends Received>(
  interval: DateInterval,
  ask: (days: Days, page: number) => Promise<Answer | null | undefined>,
  filter: readonly unknown[] = [],
  options?: PagesOptions,
) {
  const days: Days = [interval.startingDay, interval.endingDay];
  const dateInterval = days.join('~');
  const askWithDays = async (page: number) => {
    const found = await ask(days, page);
    // The server may answer null: there is nothing then.
    return found === undefined ? undefined : { ...(found as Answer), dateInterval };
  };
  const found = usePages(askWithDays, [dateInterval, ...filter], { ...options, failureKeeps: 'former' });
  const list = found.list as typeof found.list & { pages: PagedRows<RowOf<Answer>> };

  const handed = useRef(interval);
  useEffect(() => {
    const isNew = handed.current !== interval;
    handed.current = interval;
    if (isNew && !list.pages.state.isRefreshing) void found.reload();
  }, [interval]);

  return { ...found, list, dateInterval: found.answer?.dateInterval ?? dateInterval };
}
