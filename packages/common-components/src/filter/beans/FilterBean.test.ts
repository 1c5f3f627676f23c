import { FilterBean } from './FilterBean';
import type { FilterRecord } from './filterTypes';
import type { Item } from './types';

const menu: Item[] = [
  { key: 'a', label: '甲', isDefault: true },
  { key: 'b', label: '乙' },
];
const [first, second] = menu as [Item, Item];
const group = { key: 'area', label: '区域', menu };
const data: FilterRecord[] = [
  { key: 'base', type: 'base_filter', label: '筛选', data: [group, { key: 'none', menu: [] }] },
  { key: 'sort', type: 'sort_filter', data: [group, { ...group, key: 'gmv', label: '销售额' }] },
  { key: 'order', type: 'select_filter', data: { key: 'order', menu } },
  { key: 'multi', type: 'multi_filter', data: { key: 'kind', multi: true, menu } },
  { key: 'flat', type: 'flat_filter', data: { key: 'state', menu } },
  {
    key: 'two',
    type: 'level_two',
    data: [null as never, { key: 'g', category: [{ key: 'kind', menu }, { type: 'sort' }] }],
  },
  { key: 'one', type: 'level_one', data: [{ key: 'price', type: 'drag', min: 0, max: 9 }] },
  { key: 'zero', type: 'level_zero', data: { key: 'level', menu } },
  { key: 'date', type: 'date_filter', data: { key: 'day' } },
  { key: 'map', type: 'map_filter' } as never,
];
const nothing = { itemIndex: -1, item: null };

let log: jest.SpyInstance;
beforeEach(() => {
  log = jest.spyOn(console, 'log').mockImplementation();
});

test('a bar begins with its defaults', () => {
  const bean = new FilterBean({ data });
  expect(bean.active).toEqual({
    base: { area: [first] },
    sort: { category: expect.objectContaining({ key: 'gmv' }), item: first },
    order: { itemIndex: 0, item: first },
    multi: [first],
    flat: [first],
    two: { g: { active: { kind: [first], index1: { active: {} } } } },
    one: { price: { start: undefined, end: undefined, releaseMin: false, releaseMax: false } },
    zero: [first],
    date: [],
  });
  expect(Object.values(bean.headerStatus).map(({ name, status }) => [name, status])).toEqual([
    ['甲', 'close'],
    ['按销售额甲排序', 'close'],
    ['甲', 'sortDown'],
    ['甲', 'close'],
    ['甲', 'close'],
    ['甲', 'close'],
    ['', 'close'],
    ['甲', 'close'],
    ['', 'close'],
    ['', 'close'],
  ]);
  // Both "multi" and "two" send "kind"; a day that isn't chosen is sent, a group's items are not.
  const sent = { gmv: ['a'], order: ['a'], kind: ['a'], state: ['a'], level: ['a'], day: [] };
  expect(bean.serverActive).toEqual(sent);
  expect(Object.keys(bean.deepestActive)).toEqual(data.slice(1, 9).map(({ key }) => key));
  expect(Object.keys(bean.clickParams)).toEqual(['sort', 'two', 'one', 'zero', 'date']);
  expect(log).not.toHaveBeenCalled();
  // A filter of an unknown type is ignored.
  expect(bean.handledActive.map(({ key }) => key)).toEqual(data.slice(0, 9).map(({ key }) => key));
});

test.each<[string, ConstructorParameters<typeof FilterBean>[0], object]>([
  ['the server’s parameters, even none', { serverActive: {}, active: { zero: [second] } }, { zero: [] }],
  [
    'parameters of each filter',
    { deepestActive: { zero: { level: ['b'] } }, active: { multi: [first] } },
    { zero: [second] },
  ],
  ['a choice', { active: { zero: [second] } }, { zero: [second] }],
])('if a choice is given in several formats, %s count', (_, given, expected) => {
  const bean = new FilterBean({ data, ...given });
  expect(bean.active).toMatchObject(expected);
  // A filter whose choice isn't given begins empty, not with its default.
  expect(bean.getActiveSelect('multi')).toBeUndefined();
  expect(bean.headerStatus.multi).toMatchObject({ name: '', activeCount: 0 });
});

test('a change updates every format of the choice, and leaves the records handed out before unchanged', () => {
  const bean = new FilterBean({ data, active: { order: nothing } });
  const { headerStatus, active } = bean;
  expect(headerStatus.order!.status).toBe('close');
  expect(bean.updateActive('multi', [first, second])).toBe(bean);
  expect(bean.serverActive.kind).toEqual(['a', 'b']);
  expect([headerStatus.multi!.activeCount, bean.headerStatus.multi!.activeCount]).toEqual([0, 2]);
  expect(active).toEqual({ order: nothing });
  const copy = bean.clone();
  copy.resetTargetTabActiveToDefault('multi').updateActive('order', { itemIndex: 1, item: second });
  expect(copy.headerStatus.multi!.activeCount).toBe(2);
  expect(copy.defaultHeaderStatus).toMatchObject({ multi: { activeCount: 1 }, order: { status: 'sortUp' } });
  expect(bean.getActiveSelect('multi')).toEqual([first, second]);
});

test('categories are found by their type', () => {
  const bean = new FilterBean({ data });
  expect(bean.allCategoryKeysMap).toEqual({
    sort: ['index1'],
    default: ['kind', 'level'],
    date: [],
    step: [],
    drag: ['price'],
  });
  expect(bean.getTargetCategoryServerActive('default')).toEqual({ kind: ['a'], level: ['a'] });
  expect(bean.getTargetCategoryClickParams('drag')).toEqual({ price: '' });
  expect(bean.getCategoryListInTab('two', 'default')).toEqual([{ key: 'kind', menu }]);
  expect(bean.getCategoryListInTab('gone', 'sort')).toEqual([]);
});

test('of two filters with the same key the later one counts, and a bar may be empty', () => {
  const same = [data[3]!, { ...data[4]!, key: 'multi' }];
  expect(new FilterBean({ data: same }).headerStatus.multi!.type).toBe('flat_filter');
  expect([new FilterBean().isEmpty, new FilterBean({ data }).isEmpty]).toEqual([true, false]);
});
