import type { History } from '@zv/host';
import type { Ref } from 'react';

/** What the order tab calls on its sub-lists; each offers those that its entry below names. */
export interface SubListHandle {
  /** `again` for whoever comes back to what he has ticked. */
  querypoitemtoconfirm?(again?: boolean): void;
  showRule?(): void;
  initAndRefresh?(): void;
  showBooked?(): void;
  loadData?(): void;
  showExportModal?(): void;
  refresh?(): void;
  showDateModal?(): void;
  /** The page name that the list holds for its shown view. */
  currentPagePath?: string;
}

/** What a screen above the tabs gives back so that the order tab shows the booked deliveries. */
export const toBooked = { showsBooked: true };

export interface SubListProps {
  ref?: Ref<SubListHandle>;
  history: History;
  /** The list has left one of its views: its page name. */
  changeTab?: (pagePath: string) => void;
}
