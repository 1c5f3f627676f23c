/*
 * Describes the sub-tabs of the order tab as data: which list each one renders, how that list is
 * loaded and what the icon in the title bar does. The code that draws the tabs picks an entry and
 * passes the list's handle to `load` or `rightAction`. The functions on a handle are optional, so
 * an entry must name one that its own list offers: `?.()` skips a missing one without an error.
 */
import type { History } from '@zv/host';
import type { ComponentType } from 'react';
import { tracking } from '../../core/usage/tracking';
import { CalendarIcon, ExplanationIcon, ExportIcon, SearchIcon } from '../../ui/pictures/lineIcons';
import { AbNormalList } from './AbNormalList';
import { AlreadyToWareHouse } from './AlreadyToWareHouse';
import { OrderGoodsList } from './booking/OrderGoodsList';
import type { SubListHandle, SubListProps } from './subList';
import { WaitConfirmList } from './WaitConfirmList';
import { WaitToWareHouseList } from './WaitToWareHouseList';

interface SubTab {
  label: string;
  List: ComponentType<SubListProps>;
  /** The page name in usage reports. The booking list has two views and tells their names itself. */
  pageName?: string;
  /** Reported when the sub-tab is chosen. */
  clickId: string;
  /**
   * Only the first entry passes `again` on. The others drop it, so their lists can't tell a return
   * from a first visit.
   */
  load: (list: SubListHandle, again?: boolean) => void;
  /** The icon at the right of the title bar. */
  RightIcon?: ComponentType;
  rightLabel?: string;
  /**
   * The list may be null, so an action has to cope without it. `history` is for an action that
   * opens a page instead of calling the list.
   */
  rightAction?: (list: SubListHandle | null, history: History) => void;
}

/** The tabs inside the order tab. */
export const subTabs: SubTab[] = [
  {
    label: '待确认',
    List: WaitConfirmList,
    pageName: 'ToBeConfirmed',
    clickId: 'n.4012.8632.0',
    load: (list, again) => list.querypoitemtoconfirm?.(again),
    RightIcon: ExplanationIcon,
    rightLabel: '规则说明',
    rightAction(list) {
      tracking.click('n.4279.8216.0');
      list?.showRule?.();
    },
  },
  {
    label: '预约送货',
    List: OrderGoodsList,
    clickId: 'n.4012.8633.0',
    load: list => list.initAndRefresh?.(),
    RightIcon: SearchIcon,
    rightLabel: '搜索',
    // Works without the list, since searching has a page of its own.
    rightAction: (_list, history) => history.push('SearchOrderGoods'),
  },
  {
    label: '待入库',
    List: WaitToWareHouseList,
    pageName: 'Storage',
    clickId: 'n.4012.8634.0',
    load: list => list.loadData?.(),
    RightIcon: ExportIcon,
    rightLabel: '导出',
    rightAction(list) {
      tracking.click('n.4282.8279.0');
      list?.showExportModal?.();
    },
  },
  {
    label: '已入库',
    List: AlreadyToWareHouse,
    pageName: 'InStorage',
    clickId: 'n.4012.8635.0',
    load: list => list.refresh?.(),
    RightIcon: CalendarIcon,
    rightLabel: '选择日期',
    rightAction(list) {
      tracking.click('n.4283.8280.0');
      list?.showDateModal?.();
    },
  },
  {
    label: '异常订单',
    List: AbNormalList,
    pageName: 'AbnormalOrder',
    clickId: 'n.4012.8636.0',
    load: list => list.querypoitemtoconfirm?.(),
  },
];
