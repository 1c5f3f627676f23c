/*
 * Serves marketing activities with their sales and coupon figures, and takes in applications for
 * promotions. The activities are built once on loading and shared by all suppliers; only the
 * applications are kept per supplier. The activity calls look the activity up through activityOf,
 * which refuses unknown ids, and activity 3101, which hasn't begun, gets empty answers. Sales
 * figures are computed from the day's position in the activity, so repeated calls agree.
 */
import { type Handlers, list, page, Refusal } from '../call';
import { goods } from '../state/goods';
import { day } from '../state/purchaseOrders';
import { dayText } from '../state/wireOrders';
import { supplierState } from '../World';

const cities = ['北京', '上海', '成都', '杭州', '黔东南苗族侗族自治州'].map((name, at) => ({
  id: at + 1,
  name,
}));
const categories = ['蔬菜', '水果', '禽蛋', '肉类', '米面粮油'].map((name, at) => ({ id: 11 + at, name }));

/** The supplier's applications. */
const applications = supplierState((): object[] => []);

const statuses = [
  { statusName: '进行中', colorStyle: '#0DAF52' },
  { statusName: '未开始', colorStyle: '#F78E00' },
  { statusName: '已结束', colorStyle: '#999999' },
];
const names = ['番茄满减周', '叶菜尝鲜：新商户首单赠上海青一箱（每店限一次）', '鸡蛋囤货节'];

/** Two pages: one whole, one short. */
const activities = Array.from({ length: 8 }, (_, at) => {
  // With both the first and the last day counted, the span equals dayNum: entry 1 has 7 days and
  // runs from day(-19) to day(-13).
  const dayNum = [5, 7, 3][at % 3]!;
  const [start, end] = [day(-12 * at - dayNum), day(-12 * at - 1)];
  return {
    id: 900 + at,
    activityId: 3100 + at,
    activityName: names[at % names.length]!,
    startTime: Math.floor(start.getTime() / 1000),
    endTime: Math.floor(end.getTime() / 1000),
    startTimeStr: dayText(start),
    endTimeStr: dayText(end),
    dayNum,
    ...statuses[at === 0 ? 0 : at === 1 ? 1 : 2]!,
    share_expense: at === 1 ? '0.00元' : `${(1268.5 * (at + 1)).toFixed(2)}元`,
    areaNames: at % 2 === 0 ? '北京' : '北京、上海、成都、杭州、黔东南苗族侗族自治州',
  };
});

/**
 * Number() lets the id arrive as text, as it does in a query string.
 */
function activityOf(activityId: unknown) {
  const found = activities.find(activity => activity.activityId === Number(activityId));
  if (!found) throw new Refusal('活动不存在');
  return found;
}

/** The goods of an activity. The one that hasn't begun has none. */
const ssusOf = (activityId: number) =>
  activityId === 3101
    ? []
    : goods
        .slice(activityId % 4, (activityId % 4) + 4)
        .map(({ id, name }) => ({ label: name, value: String(id) }));

const columnsOf = (name: string) => [
  { title: name, dataIndex: 'name', fixed: true },
  { title: '日均', dataIndex: 'average' },
  { title: '累计', dataIndex: 'total' },
  { title: '环比', dataIndex: 'ratio' },
];

/**
 * Starting at 0 makes the sum of an empty list 0 instead of an error.
 */
const sum = (values: number[]) => values.reduce((a, b) => a + b, 0);

/**
 * The rows are one page, but the amount covers all activities. parseFloat reads the number in
 * front of 元, and the eight expenses add up to 43129.00.
 */
export const second: Handlers = {
  'GET /selfMarketing/list': ({ body }) => ({
    rows: page(activities, body).rows,
    amount: sum(activities.map(({ share_expense }) => Number.parseFloat(share_expense))).toFixed(2),
  }),

  'GET /selfMarketing/ssu/activityId': ({ body }) => ssusOf(activityOf(body.activityId).activityId),

  'GET /selfMarketing/merchantData/activityId': ({ body }) => {
    const { activityId, dayNum, startTime } = activityOf(body.activityId);
    if (activityId === 3101) return {};
    const ssus = ssusOf(activityId);
    // Without an ssuId the figures stand for all goods of the activity. With one, it must match a
    // value as text, and the figures shrink to 0.3 of the whole.
    if (body.ssuId && !ssus.some(({ value }) => value === body.ssuId)) throw new Refusal('商品未参加活动');
    const share = body.ssuId ? 0.3 : 1;
    // Three phases of dayNum days each: before, during and after the activity. The slices taken in
    // rows rely on this order and on their equal length.
    const days = Array.from({ length: 3 * dayNum }, (_, at) => at);
    // Picks the phase's factor: with dayNum 5, day 7 lies in phase 1 and gets 1.8.
    const lift = (at: number) => [1, 1.8, 1.25][Math.floor(at / dayNum)]!;
    // The last factor varies the days by up to a quarter without randomness. For base 64, share 1
    // and day 1, 37 % 11 = 4 gives 64 * 1.1 = 70.4, rounded to 70.
    const series = (base: number) =>
      days.map(at => Math.round(base * share * lift(at) * (1 + ((at * 37) % 11) / 40)));
    // The dates begin dayNum days before the start, so index dayNum is the activity's first day.
    const chartData = {
      xList: days.map(at =>
        dayText(new Date((startTime + (at - dayNum) * 86_400) * 1000)).replaceAll('-', '.'),
      ),
      yMoneyList: series(18_600),
      yWeightList: series(5200),
      yCompanyList: series(64),
    };
    // Builds one table row per kind from the days of a single phase. Phase 0 has no earlier phase
    // to compare with, hence its '--'.
    const rows = (phase: number, ...kinds: [string, number[]][]) =>
      kinds.map(([name, values]) => {
        const total = sum(values.slice(phase * dayNum, (phase + 1) * dayNum));
        return {
          name,
          average: Math.round(total / dayNum),
          total,
          ratio: phase === 0 ? '--' : `${(lift(phase * dayNum) * 10).toFixed(1)}%`,
        };
      });
    const business = (phase: number) =>
      rows(phase, ['流水(元)', chartData.yMoneyList], ['销售数量(斤)', chartData.yWeightList]);
    const merchants = (phase: number) => rows(phase, ['活跃商户', chartData.yCompanyList]);
    return {
      chartData,
      before: business(0),
      now: business(1),
      after: business(2),
      beforeColumns: columnsOf('指标'),
      nowColumns: columnsOf('指标'),
      afterColumns: columnsOf('指标'),
      storeBefore: merchants(0),
      storeNow: merchants(1),
      storeAfter: merchants(2),
    };
  },

  'GET /selfMarketing/activityCouponUse/activityId': ({ body }) => {
    const { activityId, dayNum, startTime, endTime } = activityOf(body.activityId);
    // The caller must send back the start and end in seconds exactly as the list gave them.
    if (Number(body.startTime) !== startTime || Number(body.endTime) !== endTime)
      throw new Refusal('活动时间不正确');
    if (activityId === 3101) return {};
    // The rates follow from the counts: 463 of 800 is 57.9%, and 21 of 800 is 2.6%.
    return {
      couponData: [
        { name: '发放张数', before: '--', now: 800, after: '--' },
        { name: '使用张数', before: '--', now: 463, after: 21 },
        { name: '使用率', before: '--', now: '57.9%', after: '2.6%' },
      ],
      chargeTotalData: [
        { name: '补贴金额', before: '0.00', now: '1268.50', after: '57.50' },
        { name: '费比', before: '--', now: '1.4%', after: '0.1%' },
      ],
      chargeSingleDayData: Array.from({ length: dayNum }, (_, at) => ({
        dateKey: dayText(new Date((startTime + at * 86_400) * 1000)),
        used: (210.5 + at * 21).toFixed(2),
        ratio: `${(1.1 + at * 0.1).toFixed(1)}%`,
      })),
    };
  },
};

export const supplier: Handlers = {
  '/supplierRelative/listCityBySupplierBasicId': () => cities,
  '/supplierRelative/listSupperClass': () => categories,

  '/supplierPromotion/addSupplierPromotion': call => {
    const { promotionType, cityIds, class1Id, contactTel } = call.body;
    const chosen = list(cityIds).map(Number);
    // includes compares strictly, so the type must be a number; '1' as text is refused.
    if (![1, 2].includes(promotionType)) throw new Refusal('活动类型不正确');
    // every() is true for an empty list, so having no city must be tested separately.
    if (chosen.length === 0 || !chosen.every(id => cities.some(city => city.id === id)))
      throw new Refusal('活动城市不正确');
    if (!categories.some(({ id }) => id === Number(class1Id))) throw new Refusal('推广品类不正确');
    // Each type has its own pair of fields, and only the pair of the chosen type is checked and
    // stored.
    const figures =
      promotionType === 1
        ? [call.body.promotion1Purpose, call.body.promotion1Num]
        : [call.body.promotion2Budget, call.body.promotion2Num];
    // A number 0 passes, as it becomes '0'; null, a missing field and blank text don't.
    if (figures.some(text => !String(text ?? '').trim())) throw new Refusal('请完整填写活动信息');
    // Stored only after all checks, so a refused application leaves no trace in the list.
    applications(call).push({ promotionType, chosen, class1Id, contactTel, figures });
    return null;
  },

  '/supplierPromotion/listSupplierPromotion': call => applications(call),
};
