/*
 * Supplies sample data for a filter bar: filter definitions, store names that are looked up on
 * demand, a list of goods, and a search over those goods. Menus and goods share their kind and
 * state labels, and toItems uses each label as its key, so a chosen key compares directly with a
 * field of a good. The parameter names that findGoods reads are also keys in the filters' data, so
 * a rename has to happen in both places. Other filters, such as the tags or the day, leave its
 * result as it is.
 */
import type { FilterRecord } from 'common-components';

// Goods, and a bar's filters as the platform sends them.

const toItems = (labels: string) => labels.split(' ').map(label => ({ key: label, label }));
const orders = [
  { key: 'desc', label: '从高到低' },
  { key: 'asc', label: '从低到高' },
];

const kinds = toItems('蔬菜 水果 肉禽蛋 水产冻品 米面粮油 调味品 餐厨用品');
const cities = { 华北: '北京 天津 石家庄', 华东: '上海 杭州 南京 苏州 宁波', 西南: '成都 重庆 昆明' };
/**
 * The index keeps the keys distinct between areas, as in city0 and city1. Only the first area
 * can't fold. Three filters below hold this same array.
 */
const areas = Object.entries(cities).map(([label, names], index) => ({
  key: label,
  label,
  canFold: index > 0,
  category: [
    { key: `city${index}`, label: '城市', menu: toItems(names) },
    { key: `level${index}`, label: '门店等级', multi: false, menu: toItems('A级 B级 C级') },
    { key: `rate${index}`, label: '到货率', type: 'drag' as const, min: 60, max: 100, unit: '%' },
  ],
}));

/**
 * toReversed returns a copy, so the price menu starts with 从低到高 while the shared orders keep their
 * order for sales and stock.
 */
export const simpleFilters: FilterRecord[] = [
  {
    key: 'order',
    type: 'sort_filter',
    label: '排序',
    data: [
      { key: 'sales', label: '销量', menu: orders },
      { key: 'stock', label: '库存', menu: orders },
    ],
  },
  {
    key: 'by_price',
    type: 'select_filter',
    label: '价格',
    data: { key: 'price_order', menu: orders.toReversed() },
  },
  { key: 'kind', type: 'multi_filter', label: '品类', data: { key: 'kind', menu: kinds } },
  {
    key: 'state',
    type: 'flat_filter',
    label: '状态',
    data: { key: 'state', menu: toItems('在售 缺货 已下架') },
  },
  {
    key: 'tags',
    type: 'base_filter',
    label: '标签',
    data: [
      { key: 'service', label: '服务', multi: true, menu: toItems('次日达 免费退换 产地直发') },
      { key: 'promotion', label: '活动', multi: false, menu: toItems('满减 秒杀 新品') },
    ],
  },
];

/**
 * The store entries with needQuery have no menu; apart from hotel, their keys are those of the
 * stores record, where queryStores looks them up.
 */
export const filters: FilterRecord[] = [
  ...simpleFilters,
  {
    key: 'price',
    type: 'level_zero',
    label: '结算价',
    data: {
      key: 'price',
      type: 'drag',
      label: '结算价',
      min: 0,
      max: 100,
      stepLength: 5,
      releaseMax: true,
      unit: '元',
    },
  },
  {
    key: 'more',
    type: 'level_one',
    label: '更多',
    data: [
      { key: 'storage', label: '温层', required: true, multi: false, menu: toItems('常温 冷藏 冷冻') },
      { key: 'size', type: 'step', label: '规格', menu: toItems('1斤 2斤 5斤 10斤 20斤') },
      {
        key: 'discount',
        type: 'drag',
        label: '折扣',
        min: 0.1,
        max: 1,
        stepLength: 0.1,
        toFixed: 1,
        unit: '折',
      },
      { key: 'brand', label: '品牌（与产地二选一）', mutexKey: 'source', menu: toItems('绿源 田园 鲜达') },
      { key: 'origin', label: '产地', mutexKey: 'source', menu: toItems('山东 云南 海南') },
    ],
  },
  {
    key: 'store',
    type: 'level_zero',
    label: '供应门店',
    data: {
      key: 'store',
      type: 'sort',
      multi: true,
      menu: [
        { key: 'restaurant', label: '餐厅', needQuery: true },
        { key: 'canteen', label: '食堂', needQuery: true },
        { key: 'hotel', label: '酒店', needQuery: true },
        { key: 'all', label: '不限', unique: true, menu: toItems('全部门店') },
      ],
    },
  },
  { key: 'area_tabs', type: 'level_two', label: '区域', displayType: 'tab', data: areas },
  { key: 'area_menu', type: 'level_two', label: '区域导航', displayType: 'navigate', data: areas },
  { key: 'area_list', type: 'level_two', label: '全部区域', displayType: 'flat', data: areas },
  {
    key: 'day',
    type: 'date_filter',
    label: '上架日期',
    data: { key: 'day', dateType: 'range', maxRange: 31 },
  },
];

const stores: Record<string, string> = {
  restaurant: '望京烤肉店 国贸小馆 西单面馆',
  canteen: '海淀一小食堂',
};

/** Answers after a moment; no hotel is supplied. */
export const queryStores = async ({ item }: { item: { key?: string } }) => {
  await new Promise(resolve => setTimeout(resolve, 600));
  // Splitting an empty text still yields one entry with an empty label. The filter drops it, so a
  // key without stores gets an empty list.
  return toItems(stores[item.key ?? ''] ?? '').filter(({ label }) => label);
};

const names = '西兰花 番茄 小白菜 苹果 香蕉 五花肉 鸡蛋 带鱼 虾仁 东北大米 面粉 生抽 陈醋 一次性餐盒'.split(
  ' ',
);
/**
 * The position in kinds for the name at the same position, so a new name needs an entry here too;
 * without one, reading the key would throw.
 */
const kindOf = [0, 0, 0, 1, 1, 2, 2, 3, 3, 4, 4, 5, 5, 6];

/**
 * Remainders give scattered numbers that are the same on each run. Index 6, 鸡蛋, gets price 4 + 102
 * % 97 = 9, sales 222 % 101 = 20 and stock 318 % 89 = 51. Indexes 4 and 9 are out of stock.
 */
export const goods = names.map((name, index) => ({
  name,
  kind: kinds[kindOf[index]!]!.key,
  state: index % 5 === 4 ? '缺货' : '在售',
  price: 4 + ((index * 17) % 97),
  sales: (index * 37) % 101,
  stock: (index * 53) % 89,
}));

type Params = { [param: string]: readonly unknown[] | undefined };

/** The answer of a server to these parameters. */
export function findGoods({ kind = [], state = [], price = [], sales, stock, price_order }: Params) {
  // A plus at the end of the upper bound means no limit, so without a price everything from 0
  // passes. 20 and 50 keep prices from 20 to 50, both included; 20 and 100+ keep all from 20 up.
  const [from = '0', to = '0+'] = price.map(String);
  // filter makes a new array, so the sort below, which works in place, doesn't reorder the
  // exported goods.
  const found = goods.filter(
    good =>
      (kind.length === 0 || kind.includes(good.kind)) &&
      (state.length === 0 || state.includes(good.state)) &&
      good.price >= Number.parseFloat(from) &&
      (to.endsWith('+') || good.price <= Number.parseFloat(to)),
  );
  // One order applies at a time: sales goes before stock, and stock before price_order.
  const [field, order] = sales ? ['sales', sales] : stock ? ['stock', stock] : ['price', price_order];
  // The cast only satisfies the type checker; at run time the field may also be stock or price,
  // which are numbers too.
  const by = field as 'sales';
  // Anything other than asc sorts downwards. Without an order the goods stay as they are listed.
  return order ? found.sort((a, b) => (order[0] === 'asc' ? a[by] - b[by] : b[by] - a[by])) : found;
}
