import type { ComponentType } from 'react';
import { HomeTabPage } from '../home/HomeTabPage';
import { later } from '../LaterPage';
import { OrderTabPage } from '../orders/OrderTabPage';
import { PriceTabPage } from '../prices/PriceTabPage';
import { HomeIcon, MineIcon, OrderIcon, PriceIcon } from './icons';
import type { TabPageProps } from './MainTabBar';

interface MainTab {
  /** The value of the event that announces a switch. */
  path: string;
  title: string;
  Icon: ComponentType<{ checked?: boolean }>;
  Page: ComponentType<TabPageProps>;
  spm?: string;
}

export const mainTabs: MainTab[] = [
  { path: 'Home', title: '首页', Icon: HomeIcon, Page: HomeTabPage },
  { path: 'Price', title: '报价', Icon: PriceIcon, Page: PriceTabPage, spm: 'n.4101.8209.0' },
  { path: 'Order', title: '订单', Icon: OrderIcon, Page: OrderTabPage, spm: 'n.4101.8210.0' },
  { path: 'Mine', title: '我的', Icon: MineIcon, Page: later('我的'), spm: 'n.4101.8212.0' },
];
