/*
 * Plays a salesperson's visits to merchants, from the day's list to the recorded outcome. The
 * visits of a supplier are generated from a plan around today and then changed in place, so lists
 * and totals reflect earlier actions. A visit is signed in, then finished, and after that its
 * outcome can be recorded once, as a deal or as no deal.
 */
import { type Call, type Handlers, Refusal } from '../call';
import { day } from '../state/purchaseOrders';
import { dayText } from '../state/wireOrders';
import { supplierState } from '../World';

interface Visit {
  id: number;
  visitDate: string;
  merchantName: string;
  merchantAddress: string;
  merchantTypeName: string;
  registerContactPerson: string;
  visitSkill: string;
  /**
   * Runs from 0 for open through 1 for signed in to 2 for finished, and move raises it one step at
   * a time.
   */
  visitStatus: number;
  /**
   * Stays 0 until an outcome is recorded, then becomes 1 for a deal or 2 for none.
   */
  dealStatus: number;
  dealMoney: number | null;
  imageUrl: string;
  remark: string;
}

const merchants = [
  ['老灶台川菜馆（方庄店）', '北京市丰台区方庄芳群园三区12号楼底商', '川菜 · 日均采购2000元', '李建国'],
  ['湘里人家', '北京市丰台区蒲方路9号', '湘菜 · 新注册商户', '周敏'],
  [
    '阿布都热合曼·买买提新疆风味餐厅（大红门旗舰店）',
    '北京市丰台区大红门西路26号院3号楼1层104室',
    '清真 · 牛羊肉为主',
    '阿布都热合曼·买买提',
  ],
  ['小满食堂', '北京市东城区龙潭路甲3号', '快餐 · 两周未下单', '陈晨'],
] as const;

const skill = '该商户近期常购番茄与土豆，可介绍本周满减活动；注意避开11:00-13:30的用餐高峰。';

/** More than one page of visits for today, two for tomorrow and none for the day after. */
const visits = supplierState((supplierId): Visit[] => {
  // Each offset counts days from today, so -1 is yesterday.
  const plan: [offset: number, count: number][] = [
    [-1, 3],
    [0, 8],
    [1, 2],
  ];
  return plan.flatMap(([offset, count]) =>
    Array.from({ length: count }, (_, at) => {
      const [merchantName, merchantAddress, merchantTypeName, registerContactPerson] = merchants[at % 4]!;
      // Yesterday's visits are all done. Of today's eight, positions 2 to 4 are done, position 1
      // is signed in and the rest are open.
      const isDone = offset < 0 || (offset === 0 && at >= 2 && at <= 4);
      // Position 2 is finished but has no outcome, so there is a visit left to record. Of today's
      // other finished ones, position 3 gets 2 and position 4 gets 1.
      const dealStatus = isDone && at !== 2 ? (at % 2) + 1 : 0;
      // Each day has a block of 20 ids: for supplier 7100, today's position 3 becomes 710023. More
      // than 20 visits a day would run into the next block.
      return {
        id: supplierId * 100 + (offset + 1) * 20 + at,
        visitDate: dayText(day(offset)),
        merchantName,
        merchantAddress,
        merchantTypeName,
        registerContactPerson,
        visitSkill: at % 2 === 0 ? skill : '',
        visitStatus: isDone ? 2 : offset === 0 && at === 1 ? 1 : 0,
        dealStatus,
        dealMoney: dealStatus === 1 ? 1286.5 : null,
        imageUrl: dealStatus === 1 ? 'goods/单.svg' : '',
        remark: ['', '先订一周试试', '已有固定供应商，价格暂无优势'][dealStatus]!,
      };
    }),
  );
});

/**
 * The id is read from the body for the routes with :id in their path as well.
 */
function visitOf(call: Call): Visit {
  const visit = visits(call).find(({ id }) => id === Number(call.body.id));
  if (!visit) throw new Refusal('拜访任务不存在');
  return visit;
}

/** Changes the status of one of today's visits, if it has the status before. */
function move(call: Call, from: number, words: string): string {
  const visit = visitOf(call);
  if (visit.visitDate !== dayText(new Date())) throw new Refusal('只能处理今日的拜访任务');
  // Requiring the exact previous status means that a step can be neither skipped nor repeated.
  if (visit.visitStatus !== from) throw new Refusal('拜访状态已更新，请刷新后重试');
  visit.visitStatus += 1;
  return words;
}

/**
 * Stores the outcome and the remark together, after all checks have passed, so a refusal leaves
 * the visit unchanged. A remark of blanks is refused, but a valid one is kept as typed, with its
 * outer spaces.
 */
function record(call: Call, outcome: Partial<Visit>): null {
  const visit = visitOf(call);
  if (visit.visitStatus !== 2) throw new Refusal('请先完成拜访');
  if (visit.dealStatus !== 0) throw new Refusal('该拜访已登记，请勿重复提交');
  if (!String(call.body.remark ?? '').trim()) throw new Refusal('请输入备注信息');
  Object.assign(visit, outcome, { remark: String(call.body.remark) });
  return null;
}

/**
 * A filter that was not sent matches each visit.
 */
const wants = (value: unknown, actual: number) => value === undefined || Number(value) === actual;

export const second: Handlers = {
  'POST /visits': call => {
    const { visitDate, visitStatus, dealStatus, limit, offset } = call.body;
    // The offset counts visits and not pages: offset 5 with limit 5 gives the sixth to the tenth.
    return visits(call)
      .filter(visit => visit.visitDate === visitDate)
      .filter(visit => wants(visitStatus, visit.visitStatus) && wants(dealStatus, visit.dealStatus))
      .slice(Number(offset), Number(offset) + Number(limit));
  },

  'POST /visit/info': call => {
    // Before any changes, today has 8 visits with 3 finished, which rounds from 37.5 to "38%", and
    // one deal worth "1286.50". A day without visits gives "0%" instead of dividing by zero.
    const ofDay = visits(call).filter(({ visitDate }) => visitDate === call.body.visitDate);
    const finishedSum = ofDay.filter(({ visitStatus }) => visitStatus === 2).length;
    const deals = ofDay.filter(({ dealStatus }) => dealStatus === 1);
    return {
      sum: ofDay.length,
      finishedSum,
      complateRate: ofDay.length > 0 ? `${Math.round((100 * finishedSum) / ofDay.length)}%` : '0%',
      dealAmount: deals.reduce((total, { dealMoney }) => total + (dealMoney ?? 0), 0).toFixed(2),
      orderCount: deals.length,
    };
  },

  'GET /visitDaysTask': call => [...new Set(visits(call).map(({ visitDate }) => visitDate))],

  'GET /visit/taskSum': call => ({
    sum: visits(call).filter(({ visitStatus }) => visitStatus !== 2).length,
  }),

  'PUT /visit/:id/signIn': call => move(call, 0, '签到成功'),
  'PUT /visit/:id/finish': call => move(call, 1, '拜访已完成'),

  'POST /visit': call => {
    const { dealMoney, imageUrl } = call.body;
    // The negated comparison refuses a missing or unreadable amount as well as 0. Both checks here
    // run before record looks at the visit.
    if (!(Number(dealMoney) > 0)) throw new Refusal('成交金额不正确');
    if (!imageUrl) throw new Refusal('请上传商户下单完成页');
    return record(call, { dealStatus: 1, dealMoney: Number(dealMoney), imageUrl: String(imageUrl) });
  },
  'PUT /visit/:id/unDeal': call => record(call, { dealStatus: 2 }),

  'GET /visit/:id': visitOf,
};
