/*
 * Builds 140 sample fines for each supplier and moves them on as time passes. sampleFine derives
 * every fine from its position in the list and hands those with a decided appeal to review, which
 * settles amount and points. No timer runs: fines confirms overdue waiting fines when it is
 * called, so callers have to read through it to see current states. Times are whole seconds,
 * unlike the milliseconds of Date.
 */
import { supplierState } from '../World';
import { type Goods, goods, pictureOf } from './goods';
import { day } from './purchaseOrders';
import { type Warehouse, warehouses } from './warehouses';

export const seconds = (date: Date) => Math.floor(date.getTime() / 1000);
const now = () => seconds(new Date());
const hour = 3600;

/** The result of a fine. The records of past months have it too. */
export type FineState = 'waiting' | 'appealing' | 'revoked' | 'reduced' | 'upheld' | 'confirmed';

export interface FineAppeal {
  no: string;
  /** 1 revoke the fine, 2 keep the points and change the amount. */
  type: 1 | 2;
  reason: string;
  pictures: string;
  /**
   * Stays 0 when the appeal asks for revocation, as only type 2 proposes an amount.
   */
  modifyMoney: number;
  createdAt: number;
  reviewedAt?: number;
}

export interface Fine {
  no: string;
  id: number;
  state: FineState;
  money: number;
  points: number;
  /** The amount and the points before an appeal. */
  formerMoney: number;
  formerPoints: number;
  kind: FineKind;
  source: string;
  goods: Goods;
  warehouse: Warehouse;
  happenedAt: number;
  createdAt: number;
  deadline: number;
  /**
   * Also set when a review ends in revoked, reduced or upheld, so it doesn't imply the state
   * 'confirmed'.
   */
  confirmedAt?: number;
  pictures: string;
  appeal?: FineAppeal;
}

interface FineKind {
  name: string;
  /** The kind of breach: 1 delivery, 2 papers, 4 quality. */
  type: number;
  groupId: number;
  groupName: string;
  money: number;
  points: number;
  reason: string;
}

const kinds: FineKind[] = [
  {
    name: '晚点送货',
    type: 1,
    groupId: 1,
    groupName: '履约时效',
    money: 200,
    points: 2,
    reason: '预约06:00送达，实际07:42签到，晚点102分钟',
  },
  {
    name: '品质不合格（腐烂、变质、异味）',
    type: 4,
    groupId: 3,
    groupName: '商品品质',
    money: 588.5,
    points: 5,
    reason: '到仓抽检腐烂率12%，超过标准5%；商户当日反馈3单，均已退款',
  },
  {
    name: '缺少检测报告',
    type: 2,
    groupId: 2,
    groupName: '送货单据',
    money: 100,
    points: 1,
    reason: '送货时未随货提供当批次农残检测报告',
  },
  { name: '缺货', type: 3, groupId: 4, groupName: '订单满足', money: 0, points: 1, reason: '' },
];

/**
 * A fine stores its source as an index into this list, written as text, or as an empty string.
 */
export const sources = ['手动罚单', '客户体验法（自动）', '资质造假', '进价补偿'];

/** Waiting fines come first: one with days left, one with two minutes left, and an expired one. */
const states: FineState[] = ['waiting', 'waiting', 'waiting', 'appealing', 'revoked', 'upheld', 'confirmed'];
/**
 * Used from position 7 on, where states has run out: position 8 gives 8 % 5 = 3, 'upheld'.
 */
const laterStates: FineState[] = ['confirmed', 'reduced', 'confirmed', 'upheld', 'revoked'];
/**
 * Counted from the moment the samples are made: 0.03 hours are 108 seconds. The third deadline has
 * already passed, so the first call of fines turns that fine from waiting to confirmed.
 */
const hoursLeft = [52.4, 0.03, -5];

function sampleFine(supplierId: number, at: number): Fine {
  const kind = kinds[at % kinds.length]!;
  const item = goods[(at * 7) % goods.length]!;
  const state = states[at] ?? laterStates[at % laterStates.length]!;
  // The factor 1.3 puts each fine on an earlier day than the one before, which keeps the list
  // newest first. Position 3 gives 3 days ago at 10:51.
  const createdAt = seconds(day(-Math.floor(at * 1.3), 10, (at * 17) % 60));
  const fine: Fine = {
    no: `FK${supplierId}${93_000 - at}`,
    id: 880_000 + at,
    state,
    money: kind.money,
    points: kind.points,
    formerMoney: kind.money,
    formerPoints: kind.points,
    kind,
    source: at % 5 === 4 ? '' : String(at % sources.length),
    goods: item,
    warehouse: warehouses[at % warehouses.length]!,
    happenedAt: createdAt - 20 * hour,
    createdAt,
    deadline: hoursLeft[at] === undefined ? createdAt + 72 * hour : now() + Math.round(hoursLeft[at]! * hour),
    pictures: at % 3 === 2 ? '' : `${pictureOf(item)};${pictureOf(goods[(at + 3) % goods.length]!)};`,
  };
  if (state === 'confirmed') fine.confirmedAt = fine.deadline;
  if (state !== 'waiting' && state !== 'confirmed') {
    fine.appeal = {
      no: `SS${supplierId}${52_000 - at}`,
      type: state === 'reduced' ? 2 : 1,
      reason: '当日高速封路，司机已提前报备并上传现场照片，请核实后撤销',
      pictures: pictureOf(item),
      modifyMoney: state === 'reduced' ? 60 : 0,
      createdAt: createdAt + 5 * hour,
    };
    // The appeal must be attached before this call, because review counts from its creation time.
    if (state !== 'appealing') review(fine, state);
  }
  return fine;
}

/**
 * Dates the decision 26 hours after the appeal. An upheld fine keeps its amount and points.
 */
function review(fine: Fine, state: FineState) {
  const reviewedAt = fine.appeal!.createdAt + 26 * hour;
  fine.appeal!.reviewedAt = reviewedAt;
  fine.confirmedAt = reviewedAt;
  if (state === 'revoked') Object.assign(fine, { money: 0, points: 0 });
  // The minimum keeps a fine of 0 yuan, such as the one at position 11, from rising to 60. The
  // points stay.
  if (state === 'reduced') fine.money = Math.min(fine.money, 60);
}

const kept = supplierState(supplierId => Array.from({ length: 140 }, (_, at) => sampleFine(supplierId, at)));

/** The newest first. A fine is confirmed when its deadline passes. */
export function fines(call: Parameters<typeof kept>[0]): Fine[] {
  const all = kept(call);
  for (const fine of all) {
    if (fine.state === 'waiting' && fine.deadline <= now()) confirm(fine);
  }
  return all;
}

/**
 * Changes the fine in place. A fine confirmed early gets the current time, one noticed late gets
 * its deadline.
 */
export const confirm = (fine: Fine) =>
  Object.assign(fine, { state: 'confirmed', confirmedAt: Math.min(now(), fine.deadline) });
