/*
 * Defines the tabs in the order in which the bar shows them. The bar selects them by index and
 * starts at 0, so a new order also changes what a call such as `changeTab(1)` opens.
 */
import type { ComponentType } from 'react';
import { Mine } from '../features/account/Mine';
import { HomeTabPage } from '../features/home/HomeTabPage';
import { OrderTabPage } from '../features/orders/OrderTabPage';
import { PriceTabPage } from '../features/prices/PriceTabPage';
import type { TabPageProps } from '../ui/tabs/tabPage';
import { HomeIcon, MineIcon, OrderIcon, PriceIcon } from './icons';

interface MainTab {
  /** Sent with the event `ZV_ROUTE_CHANDED` when the user opens the tab. */
  path: string;
  title: string;
  Icon: ComponentType<{ checked?: boolean }>;
  Page: ComponentType<TabPageProps>;
  /**
   * Reported as a click when the tab opens. Without it, as for home, only the event is sent.
   */
  spm?: string;
}

/**
 * Each `path` must be unique, as the bar uses it as the React key.
 */
export const mainTabs: MainTab[] = [
  { path: 'Home', title: '首页', Icon: HomeIcon, Page: HomeTabPage },
  { path: 'Price', title: '报价', Icon: PriceIcon, Page: PriceTabPage, spm: 'n.4101.8209.0' },
  { path: 'Order', title: '订单', Icon: OrderIcon, Page: OrderTabPage, spm: 'n.4101.8210.0' },
  { path: 'Mine', title: '我的', Icon: MineIcon, Page: Mine, spm: 'n.4101.8212.0' },
];
