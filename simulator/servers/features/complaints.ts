/*
 * Reports customer complaints as summary cards, a trend, rankings and a paged list. Most calls
 * first turn a period name into a number of days, fetch the complaints since then and narrow them
 * to the city of the chosen account. Counting and paging work on that result. Nothing here changes
 * the complaints.
 */
import { type Call, type Handlers, Refusal } from '../call';
import { type Complaint, complaintKinds, complaintsSince } from '../state/complaints';
import { goods, pictureOf } from '../state/goods';
import { cities } from '../state/sales';
import { dayText } from '../state/wireOrders';

const halfYear = 182;

/** How many days before today a period began. */
const beginnings: Record<string, () => number> = {
  day: () => 1,
  // Weeks begin on Monday. getDay gives 0 for Sunday, so the shift makes Monday 0 and Sunday 6. On
  // a Monday, no earlier day belongs to the week yet.
  week: () => (new Date().getDay() + 6) % 7,
  month: () => new Date().getDate() - 1,
  year: () => halfYear,
};

/** Each city has its own account. Without one, all cities are included. */
function inCityOf({ body, supplierId }: Call, found: Complaint[]) {
  // Account ids follow the supplier's own id in the order of `cities`: for supplier 500, account
  // 502 means cities[2]. An id outside that range finds no city and is refused.
  const city = body.supplierId ? cities[Number(body.supplierId) - supplierId] : undefined;
  if (body.supplierId && !city) throw new Refusal('没有该供应商的权限');
  return city ? found.filter(complaint => complaint.city === city) : found;
}

function ofPeriod(call: Call) {
  const beginning = beginnings[call.body.dateType];
  if (!beginning) throw new Refusal('统计周期有误');
  return inCityOf(call, complaintsSince(beginning()));
}

/** How often each name comes up, the most frequent first. */
function counted(found: Complaint[], nameOf: (complaint: Complaint) => { id: number; name: string }) {
  // Keyed by id, so two entries with the same name but different ids stay apart. Equal totals keep
  // the order in which they first came up, since the sort is stable.
  const counts = new Map<number, { typeId: number; typeName: string; total: number }>();
  for (const complaint of found) {
    const { id, name } = nameOf(complaint);
    const row = counts.get(id) ?? { typeId: id, typeName: name, total: 0 };
    counts.set(id, { ...row, total: row.total + 1 });
  }
  return [...counts.values()].sort((a, b) => b.total - a.total);
}

/**
 * Counts complaints from `first` days ago to `last` days ago, both included. By default the range
 * ends yesterday.
 */
const since = (found: Complaint[], first: number, last = 1) =>
  found.filter(({ ago }) => ago <= first && ago >= last).length;

function summary(call: Call) {
  // The longest comparison, 30 days against the 30 before, reaches back 60 days, well inside this
  // range.
  const found = inCityOf(call, complaintsSince(2 * halfYear));
  const card = (title: string, trendTitle: string, days: number) => {
    const num = since(found, days);
    // The card for 7 days compares days 1 to 7 with days 8 to 14. With 9 complaints now and 12
    // before, trendNum is -3.
    return { title, num, trendTitle, trendNum: num - since(found, 2 * days, days + 1) };
  };
  return [card('昨日客诉', '较前日', 1), card('近7日客诉', '较前7日', 7), card('近30日客诉', '较前30日', 30)];
}

/** A point for each day, or for each month of the half year. */
function trend(call: Call) {
  const found = ofPeriod(call);
  const length = call.body.dateType === 'year' ? 7 : 10;
  // The period was already checked by ofPeriod, which must run first for the `!` to hold. The days
  // run backwards from yesterday.
  const days = Array.from({ length: beginnings[call.body.dateType]!() }, (_, at) => {
    const date = new Date();
    date.setDate(date.getDate() - 1 - at);
    return dayText(date).slice(0, length);
  });
  // Cut to YYYY-MM, the days of a half year repeat, and the Set leaves one key per month.
  // Reversing puts the oldest first. A day key such as 2024-05-03 is shown as 05-03, a month key
  // in full.
  return [...new Set(days)].reverse().map(key => ({
    dayKey: length === 7 ? key : key.slice(5),
    total: found.filter(({ date }) => dayText(date).startsWith(key)).length,
  }));
}

/**
 * In seconds, unlike the day counts above.
 */
const day = 86_400;

function listed(call: Call) {
  const { dateType, startTime, endTime, skuId, lawClass2Id, page, pageSize } = call.body;
  if (!dateType && !(startTime && endTime)) throw new Refusal('请选择起止时间');
  const inTime = ({ date }: Complaint) => {
    const time = date.getTime() / 1000;
    // Times are Unix seconds. The range opens one day before startTime, that moment excluded, and
    // closes at endTime, included.
    return time > startTime - day && time <= endTime;
  };
  // A named period wins over start and end times. A free range can't reach further back than the
  // half year fetched here.
  const found = dateType ? ofPeriod(call) : inCityOf(call, complaintsSince(halfYear)).filter(inTime);
  // Pages count from 0: page 2 of size 10 begins at the 21st complaint. The ids 0 of the "all"
  // options are falsy and so switch their filter off.
  const start = Number(page) * Number(pageSize);
  return found
    .filter(({ goods, kind }) => (!skuId || goods.id === skuId) && (!lawClass2Id || kind.id === lawClass2Id))
    .slice(start, start + Number(pageSize));
}

export const supplier: Handlers = {
  '/complaint/summary': summary,
  '/complaint/fetchComplaintTrend': trend,
  '/complaint/fetchSkuRanking': call => counted(ofPeriod(call), complaint => complaint.goods),
  '/complaint/fetchSubClassTotal': call => {
    const { typeId } = call.body;
    const found = ofPeriod(call);
    // Without a type the kinds are counted, with one the parts within that kind.
    if (!typeId) return counted(found, ({ kind }) => kind);
    return counted(
      found.filter(({ kind }) => kind.id === typeId),
      ({ part }) => part,
    );
  },
  '/complaint/fetchListOptions': call => {
    // Only goods with a complaint in the last half year are offered, the most frequent first. The
    // kinds are listed in full.
    const sold = counted(inCityOf(call, complaintsSince(halfYear)), complaint => complaint.goods);
    return {
      skus: [
        { id: 0, name: '全部商品' },
        ...sold.map(({ typeId, typeName }) => ({ id: typeId, name: typeName })),
      ],
      types: [{ id: 0, name: '全部类型' }, ...complaintKinds.map(({ id, name }) => ({ id, name }))],
    };
  },
  '/complaint/fetchComplaintList': call =>
    listed(call).map(complaint => ({
      id: complaint.id,
      skuName: complaint.goods.name,
      caseHappenedDateStr: dayText(complaint.date),
      lawClass2Name: complaint.kind.name,
      lawClass3Name: complaint.part.name,
      content: complaint.text,
      imgs: Array.from(
        { length: complaint.id % 6 },
        (_, at) =>
          `${call.origin}/images/${encodeURIComponent(pictureOf(goods[(complaint.id + at) % goods.length]!))}`,
      ),
      merchantName: complaint.merchant,
      supplierName: '本地基地直采',
      wareName: complaint.warehouse.name,
      cityName: complaint.city.cityName,
      deliveryTimeStr: dayText(complaint.date),
    })),
};
