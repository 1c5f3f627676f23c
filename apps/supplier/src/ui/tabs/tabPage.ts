import type { History, LifeCycle } from '@zv/host';
import type { Ref } from 'react';

/** What the tab bar gives each of its pages. */
export interface TabPageProps {
  ref?: Ref<LifeCycle>;
  history: History;
  /** Opens the choice of the passport's supplier accounts. */
  showCityView: () => void;
  /** Switches tab; the params reach the new page's `componentDidAppear`. */
  changeTab: (tabIndex: number, params?: Record<string, unknown>) => void;
}
