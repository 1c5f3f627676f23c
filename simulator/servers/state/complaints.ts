import { type Goods, goods } from './goods';
import { day } from './purchaseOrders';
import { type City, cities, dayNumber } from './sales';
import { type Warehouse, warehouses } from './warehouses';

export interface ComplaintKind {
  id: number;
  name: string;
  parts: { id: number; name: string }[];
}

/** The complaints of shops, the most frequent first. */
export const complaintKinds: ComplaintKind[] = [
  ['品质问题', '腐烂变质', '有异味', '口感差', '冻伤'],
  ['重量不足', '缺斤少两', '规格偏小'],
  ['包装破损', '外箱破损', '漏气漏液'],
  ['错发漏发', '发错商品', '少发'],
  ['配送晚点', '晚于约定时间'],
  ['与图片描述不符', '颜色不符', '产地不符'],
  ['有异物', '头发', '虫子'],
  ['临期商品', '剩余保质期不足三分之一'],
  ['其他', '服务态度'],
].map(([name, ...parts], at) => ({
  id: 410 + at,
  name: name!,
  parts: parts.map((part, partAt) => ({ id: 4100 + 10 * at + partAt, name: part })),
}));

export interface Complaint {
  id: number;
  /** Days ago. */
  ago: number;
  date: Date;
  city: City;
  goods: Goods;
  kind: ComplaintKind;
  part: ComplaintKind['parts'][number];
  warehouse: Warehouse;
  text: string;
  merchant: string;
}

const merchants = ['老灶台家常菜（望京店）', '小巷面馆', '渝味晓宇火锅', '福满楼'];
const texts = [
  '早上开箱发现底层已经出水发黑，能用的不到一半，影响了中午备菜，希望尽快补货',
  '称了一下少了两斤',
  '箱子破了',
  '',
];

/** Some days are calm, and after a bad delivery many complain. */
const countOf = (number: number) =>
  Math.round(Math.abs(Math.sin(number * 1.7) * 2 + Math.sin(number / 3) * 2));

function complaintsOf(ago: number): Complaint[] {
  const date = day(-ago);
  const number = dayNumber(date);
  return Array.from({ length: countOf(number) }, (_, at): Complaint => {
    const seed = number * 13 + at * 5;
    // The first kinds come up far more often than the last.
    const kind = complaintKinds[Math.floor(((seed % 17) / 17) ** 2 * complaintKinds.length)]!;
    return {
      id: number * 10 + at,
      ago,
      date,
      city: cities[seed % cities.length]!,
      goods: goods[(seed % 5) * (seed % 4)]!,
      kind,
      part: kind.parts[seed % kind.parts.length]!,
      warehouse: warehouses[seed % warehouses.length]!,
      text: texts[seed % texts.length]!,
      merchant: merchants[seed % merchants.length]!,
    };
  });
}

/** The complaints of the days until yesterday, the newest first. All figures are calculated from them. */
export const complaintsSince = (oldest: number): Complaint[] =>
  Array.from({ length: Math.max(0, oldest) }, (_, at) => complaintsOf(at + 1)).flat();
