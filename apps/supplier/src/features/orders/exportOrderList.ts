import { Platform } from 'react-native';
import { settings } from '../../core/config/environment';
import { words } from '../../core/format/words';
import { sessionStores } from '../../core/session/sessionStores';
import type { ProcurementOrder } from './records';

/** The orders as a message to drivers and partners. */
export function exportOrderList(orders: ProcurementOrder[]): string {
  const { name = '' } = sessionStores.userInfo.userInfo;
  const { phone, mailbox, wechat } = settings.reportContacts;
  const texts = orders.map(({ items, fProcurementOrder }) => {
    const lines = items.map(
      ({ warehouseName, fLuStandardItem, skuName, doubleUnitAmountView }) =>
        words`${warehouseName}\nSIID:${fLuStandardItem}${skuName}【${doubleUnitAmountView}】\n`,
    );
    return words`下单时间:${items[0]?.cTStr}\n${name}\n\n订单号:${fProcurementOrder}${lines.join('')}`;
  });
  const contacts = `\n举报途径：\n举报电话：${phone}\n举报邮箱：${mailbox}\n举报微信：${wechat}`;
  return texts.join('') + '='.repeat(36) + contacts;
}

/** Servers cut long names, sometimes in the middle of an emoji. An address can't contain half of one. */
const withoutHalfEmoji = (text: string) =>
  text.replace(/([\uD800-\uDBFF][\uDC00-\uDFFF])|[\uD800-\uDFFF]/g, '$1');

/** Opens the phone's message composer with a text. */
export const messageAddress = (text: string): string =>
  `${Platform.OS === 'ios' ? 'sms:&body=' : 'sms:?body='}${encodeURIComponent(withoutHalfEmoji(text))}`;
