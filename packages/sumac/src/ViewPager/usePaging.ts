import { isValidElement, type ReactElement, type ReactNode, useMemo, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useUpdate } from '../foundation/hooks';
import { useScrollRest } from '../foundation/scrollRest';

export interface PagerHandle {
  setPage(page: number): void;
  setPageWithoutAnimation(page: number): void;
}

interface PageRecord {
  key: string;
  page: number;
  element: ReactElement;
  /** Hides the copies in an endless pager from screen readers and touches. */
  beyondReach?: typeof beyondReach;
}

const beyondReach = { 'aria-hidden': true, pointerEvents: 'none' } as const;

interface Paging {
  children?: ReactNode;
  initialPage: number;
  infinity: boolean;
  axis: 'x' | 'y';
  /** How long a page is along the axis. */
  length: number;
  /** Gives the index of the entry at an offset, which is measured in pages. */
  entryAt: (position: number) => number;
  scrollTo: (offset: number, animated: boolean) => void;
  onPageSelected?: (page: number) => void;
}

/** The pages. In endless mode a copy of the last one comes before them, and one of the first after them. */
export function pageRecords(children: ReactNode, infinity: boolean): PageRecord[] {
  const elements = [children].flat(Number.POSITIVE_INFINITY).filter(child => isValidElement(child));
  const pages = elements.map((element, page) => ({ key: element.key ?? String(page), page, element }));
  const [first] = pages;
  const last = pages.at(-1);
  if (!infinity || !first || !last) return pages;
  return [
    { ...last, key: `${last.key}b`, beyondReach },
    ...pages,
    { ...first, key: `${first.key}e`, beyondReach },
  ];
}

const clamp = (value: number, last: number) => Math.max(0, Math.min(value, last));

/** What horizontal and vertical pagers share: their entries, where they stop and how they move to a page. */
export function usePaging(paging: Paging) {
  const { children, initialPage, infinity, axis, length, entryAt, scrollTo, onPageSelected } = paging;
  const records = useMemo(() => pageRecords(children, infinity), [children, infinity]);
  const lead = infinity ? 1 : 0;
  const lastPage = records.length - 1 - 2 * lead;
  const [page, setPage] = useState(initialPage);
  const entry = clamp(page, lastPage) + lead;

  const { listeners, comesTo } = useScrollRest(axis, offset => {
    const index = clamp(entryAt(offset / length), records.length - 1);
    const record = records[index];
    if (!record) return;
    onPageSelected?.(record.page);
    setPage(record.page);
    // Shows the page itself instead of its copy.
    if (record.beyondReach) scrollTo((record.page + lead) * length, false);
  });

  /** A drag may start on a copy. It goes on from the page itself, since no page follows the copy. */
  const beginDrag = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    listeners.onScrollBeginDrag();
    const offset = nativeEvent.contentOffset[axis];
    const index = Math.round(offset / length);
    const record = records[index];
    if (record?.beyondReach) scrollTo(offset + (record.page + lead - index) * length, false);
  };

  const goTo = (target: number, animated: boolean) => {
    const index = target + lead;
    if (!records[index]) return;
    scrollTo(index * length, animated);
    comesTo(index * length, !animated);
  };
  const handle: PagerHandle = {
    setPage: target => goTo(target, true),
    setPageWithoutAnimation: target => goTo(target, false),
  };

  // The page's offset changes when the window turns, the pager becomes endless or pages are removed.
  const missing = Math.max(page - lastPage, 0);
  useUpdate(() => scrollTo(entry * length, false), [length, lead, missing]);

  return { records, entry, listeners: { ...listeners, onScrollBeginDrag: beginDrag }, handle };
}
