/*
 * Serves a supplier's messages and feedback. Messages live in the message state, where this code
 * only sets their read marks; feedback is kept here per supplier, begins with sample entries and
 * grows at the front. Marking messages as read affects later calls for forced messages and for the
 * red point, since both count unread ones.
 */
import { type Handlers, list, page, Refusal } from '../call';
import { messages, unreadMessages, urlOf } from '../state/messages';
import { day } from '../state/purchaseOrders';
import { supplierState } from '../World';

interface Feedback {
  id: number;
  opinion: string;
  userSolution: string;
  cT: number;
  status: number;
  remark: string;
}

const secondsOf = (date: Date) => Math.floor(date.getTime() / 1000);

const samples = [
  ['司机在新发地一号仓排队超过两小时，叶菜失水严重。', '高峰时段增加一个收货口。'],
  ['账单里的退货金额与仓库签字单不一致，已经三周没有人处理。', ''],
  ['系统下单时间太晚，来不及采摘。', '把确认时间提前到前一日16:00。'],
] as const;

/** More than one page of them, in every state. */
const feedback = supplierState((supplierId): Feedback[] =>
  Array.from({ length: 23 }, (_, at) => {
    // Samples and states repeat in cycles of 3 and 4, so their pairing changes from entry to
    // entry.
    const [opinion, userSolution] = samples[at % samples.length]!;
    const status = (at % 4) + 1;
    return {
      id: supplierId * 100 + at,
      opinion,
      userSolution,
      cT: secondsOf(day(-3 * at - 1)),
      status,
      remark: status === 3 ? '感谢反馈，已与仓库确认，自下周起5:00至7:00增开叶菜专用收货口。' : '',
    };
  }),
);

export const supplier: Handlers = {
  '/message/forceMsgList': call => ({
    forceMsgList: unreadMessages(call)
      .filter(({ isForced }) => isForced)
      .map(message => ({ id: message.id, content: message.content, url: urlOf(message, call) })),
    redPointSize: unreadMessages(call).length,
  }),

  '/message/mapListMsgWithPage': call =>
    page(
      messages(call).map(message => ({
        id: message.id,
        title: message.title,
        content: message.content,
        publishDateStr: message.publishDateStr,
        url: urlOf(message, call),
        passportId: message.isRead ? 9001 : null,
      })),
      call.body,
    ),

  '/message/batchReadMsg': call => {
    const read = new Set(list(call.body.msgIds).map(Number));
    // ||= keeps a message read once it is, even if its id isn't sent this time. Ids that match no
    // message are ignored.
    for (const message of messages(call)) message.isRead ||= read.has(message.id);
    return null;
  },

  '/feedback/insertFeedback': call => {
    const [opinion, userSolution] = [String(call.body.opinion ?? ''), String(call.body.userSolution ?? '')];
    // Only the opinion is required. Blank text is refused, but the length below is measured with
    // the spaces included.
    if (!opinion.trim()) throw new Refusal('请描述问题发生场景及意见');
    if (opinion.length > 500 || userSolution.length > 500) throw new Refusal('请输入不超过500字内容');
    const rows = feedback(call);
    // One above the highest id: supplier 7200 starts with 720000 to 720022, so the first new entry
    // gets 720023. Math.max needs at least one row, which the samples provide.
    const id = Math.max(...rows.map(row => row.id)) + 1;
    // Goes to the front, because the list is sent in stored order with the newest first.
    rows.unshift({ id, opinion, userSolution, cT: secondsOf(new Date()), status: 1, remark: '' });
    return { msg: '提交成功，我们会尽快处理' };
  },

  '/feedback/queryFeedbackList': call => page(feedback(call), call.body).rows,
};
