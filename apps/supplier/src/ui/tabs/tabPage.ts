import type { History, LifeCycle } from '@zv/host';
import type { Ref } from 'react';

/** The props that the tab bar passes to each of its pages. */
export interface TabPageProps {
  ref?: Ref<LifeCycle>;
  history: History;
  /** Opens the choice of the passport's supplier accounts. */
  showCityView: () => void;
  /** Switches to another tab. Its page gets the params in `componentDidAppear`. */
  changeTab: (tabIndex: number, params?: Record<string, unknown>) => void;
}
