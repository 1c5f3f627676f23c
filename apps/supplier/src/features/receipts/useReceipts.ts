import { useEffect, useRef } from 'react';
import type { PagedRows } from '../../ui/lists/PagedRows';
import { usePages } from '../../ui/lists/usePages';
import type { Days } from './dateRanges';
import type { DateInterval } from './receiptTab';

/** An answer with one page of receipts, or with all of them. It may also hold the range's totals. */
export interface Received {
  rows?: readonly unknown[] | null;
}
export type RowOf<Answer extends Received> = NonNullable<Answer['rows']>[number];

/** The receipts of a tab's range. Setting a range loads it, even if it is the same range. */
export function useReceipts<Answer extends Received>(
  interval: DateInterval,
  ask: (days: Days, page: number) => Promise<Answer | null | undefined>,
  filter: readonly unknown[] = [],
  options?: Parameters<typeof usePages>[2],
) {
  const { startingDay, endingDay, today } = interval;
  const dateInterval = `${startingDay}~${endingDay}`;
  const askForRange = async (page: number) => {
    const found = await ask([startingDay, endingDay], page);
    // `null` means that there are no receipts.
    return found === null ? ({} as Answer) : found;
  };
  const found = usePages(askForRange, [dateInterval, today, ...filter], options);
  const list = found.list as typeof found.list & { pages: PagedRows<RowOf<Answer>> };

  const handed = useRef(interval);
  useEffect(() => {
    const isNew = handed.current !== interval;
    handed.current = interval;
    // The first rows of this range are on their way, unless the tab has never been opened.
    const { status, isRefreshing } = list.pages.state;
    const isLoading = status === 'firstLoad' && isRefreshing;
    if (isNew && !isLoading) void found.reload();
  }, [interval]);

  return { ...found, list, dateInterval };
}
