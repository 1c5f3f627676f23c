/*
 * Makes the message list of a supplier: forced notices first, then 26 ordinary messages that
 * repeat four texts. Ids and dates follow from the position in the joined list, so forced notices
 * are also the newest.
 */
import type { Call } from '../call';
import { supplierState } from '../World';
import { day } from './purchaseOrders';
import { timeText } from './wireOrders';

export interface Message {
  id: number;
  title: string;
  content: string;
  /** The path of the page with the details, without the host. */
  path: string;
  publishDateStr: string;
  isRead: boolean;
  /** The home shows it until it has been read. */
  isForced: boolean;
}

const forced = [
  {
    title: '新发地一号仓冷库检修',
    content: '明日（周三）5:00-6:30新发地一号仓进行冷库检修，请错峰预约送货。',
    path: '/richText/1000901',
  },
  { title: '订单确认时间调整', content: '春节期间订单确认时间调整为每日18:00前，请及时确认。', path: '' },
];

const others = [
  {
    title: '年货节备货与送货安排',
    content:
      '年货节期间（1月20日至2月8日）各仓收货时间提前至4:00。请按备货参考提前备足叶菜、鸡蛋与根茎类商品；冷链商品须随车携带温度记录，温度超标的批次将整车拒收。',
    path: '/richText/1000902',
  },
  { title: '账单已生成', content: '您本周的账单已生成，请在3日内确认。', path: '' },
  {
    title: '关于农残检测报告上传方式变更的通知：自下月起，所有叶菜类商品须随货上传当日检测报告',
    content: '未上传检测报告的批次不予收货。',
    path: '/richText/1000903',
  },
  { title: '发票开具提醒', content: '您有3张发票尚未开具，请尽快处理。', path: '' },
];

/** Newest first, and more than one page. */
export const messages = supplierState((supplierId): Message[] => {
  // Suppliers from 7200 on get both forced notices, the others just the first.
  const shown = forced.slice(0, supplierId >= 7200 ? 2 : 1).map(notice => ({ ...notice, isForced: true }));
  const rest = Array.from({ length: 26 }, (_, at) => ({ ...others[at % others.length]!, isForced: false }));
  return [...shown, ...rest].map((message, at) => ({
    ...message,
    id: 501 + at,
    publishDateStr: timeText(day(-at)),
    isRead: at >= shown.length + 3,
  }));
});

/**
 * Returns the message objects of the list itself, not copies, so a change to isRead here shows
 * there too.
 */
export const unreadMessages = (call: Call) => messages(call).filter(({ isRead }) => !isRead);

/**
 * Stays empty for a message without a details page, instead of becoming the bare origin.
 */
export const urlOf = ({ path }: Message, { origin }: Call) => path && origin + path;
