import { useEffect, useRef } from 'react';
import type { PagedRows } from '../../ui/lists/PagedRows';
import { usePages } from '../../ui/lists/usePages';
import type { Days } from './dateRanges';
import type { DateInterval } from './receiptTab';

/** A page of receipts, or all of them, with what belongs to the whole range. */
export interface Received {
  rows?: readonly unknown[] | null;
}
export type RowOf<Answer extends Received> = NonNullable<Answer['rows']>[number];

/**
 * The receipts of a tab's range. Each range that the tab is handed loads once. The same again while it is on its way changes
 * nothing, another one takes its place.
 */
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
    // The server may answer null: there is nothing then.
    return found === null ? ({} as Answer) : found;
  };
  const found = usePages(askForRange, [dateInterval, today, ...filter], options);
  const list = found.list as typeof found.list & { pages: PagedRows<RowOf<Answer>> };

  const handed = useRef(interval);
  useEffect(() => {
    const isNew = handed.current !== interval;
    handed.current = interval;
    if (isNew && !list.pages.state.isRefreshing) void found.reload();
  }, [interval]);

  return { ...found, list, dateInterval };
}
