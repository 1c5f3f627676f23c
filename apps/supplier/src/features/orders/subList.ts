import type { History } from '@zv/host';
import type { Ref } from 'react';

/** What the order tab calls on its lists. `subTabs.ts` shows which list has which function. */
export interface SubListHandle {
  /** `again`: the user comes back to the list, so what is selected stays. */
  querypoitemtoconfirm?(again?: boolean): void;
  showRule?(): void;
  initAndRefresh?(): void;
  showBooked?(): void;
  loadData?(): void;
  showExportModal?(): void;
  refresh?(): void;
  showDateModal?(): void;
  /** The page name of the view that is shown, for usage reports. */
  currentPagePath?: string;
}

/** A screen above the tabs closes with this result to make the order tab show the booked deliveries. */
export const toBooked = { showsBooked: true };

export interface SubListProps {
  ref?: Ref<SubListHandle>;
  history: History;
  /** Called with the page name of the view that the user has just left. */
  changeTab?: (pagePath: string) => void;
}
