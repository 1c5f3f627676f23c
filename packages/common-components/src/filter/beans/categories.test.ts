/*
 * Checks the category beans through `AllCategoryBean`, then lists of categories and groups of
 * them. The tables cover the header text and server parameters, the way back from those
 * parameters, and the defaults. The cases share the fixtures below, except for the sort category,
 * which is built anew for each use.
 */
import { AllCategoryBean } from './AllCategoryBean';
import { LevelOneBean } from './LevelOneBean';
import { LevelTwoBean } from './LevelTwoBean';
import type { Category, Item } from './types';

/**
 * Only the first item is marked as a default, so the tests of `defaultActive` can tell a marked
 * item from the rest.
 */
const items: Item[] = [
  { key: 1, label: '蔬菜', isDefault: true },
  { key: 2, label: '水果' },
  { key: 3, label: '冻品' },
];
const [vegetables, fruit, frozen] = items as [Item, Item, Item];
const kinds: Category = { key: 'kind', menu: items };
/**
 * The start and end keys are numbers like the item keys, since steps find their items by strict
 * comparison.
 */
const steps: Category = { key: 'step', type: 'step', menu: items, startKey: 1, endKey: 3 };
const price: Category = { key: 'price', type: 'drag', min: 10, max: 100, unit: '元' };
const openPrice: Category = { ...price, releaseMin: true, releaseMax: true, maxLabel: '不限' };
const days: Category = { key: 'day', type: 'date', dates: ['2024-03-01'] };
/**
 * A function, because `SortBean` may write the keyed menu into the record it is given, and a
 * shared record would carry that into other tests. The four entries stand for a plain menu, items
 * that are loaded later, a missing key, which becomes `index2`, and a numeric key.
 */
const sorts = (): Category => ({
  key: 'sort',
  type: 'sort',
  menu: [
    { key: 'brand', menu: items },
    { key: 'store', needQuery: true },
    { label: 'without a key', menu: items },
    { key: 7 as never, menu: items },
  ],
});

/**
 * Gives the three results in the order in which the table below lists them: count, header text,
 * server parameters.
 */
const desc = (data: Category, active: unknown) => {
  const { activeCount, activeHeaderDesc, deepestActive } = new AllCategoryBean({ data, active });
  return [activeCount, activeHeaderDesc, deepestActive];
};

// Each row has a name, the category, the choice and the expected results. A range at its bounds or
// with an end of 0 has no count or text but is still sent, whereas a range without both ends gives
// null. An open end is marked in the parameter, as in "10-" and "100+". In the sub-category row,
// key 7 comes first although it is written last, because JavaScript lists integer-like keys before
// other names; the count of 4 is one item from each sub-category, as item 9 of `brand` is dropped.
test.each<[string, Category, unknown, unknown[]]>([
  ['items in the order of choosing', kinds, [fruit, vegetables], [2, '水果/蔬菜', { kind: [2, 1] }]],
  ['no items', kinds, undefined, [0, '', {}]],
  ['steps with one end', steps, { endItem: frozen }, [1, '到冻品', { step: [null, 3] }]],
  ['a range at its bounds', price, { start: 10, end: 100 }, [0, '', { price: ['10', '100'] }]],
  [
    'a range at its bounds, in texts',
    { ...price, min: '10', max: '100' },
    { start: '10', end: 100 },
    [0, '', { price: ['10', '100'] }],
  ],
  ['a range of 0', price, { start: 0, end: 0 }, [0, '', { price: ['0', '0'] }]],
  ['a range with one end', price, { end: 50 }, [1, '10元到50元', { price: ['10', '50'] }]],
  ['a range with only an end, which is 0', price, { end: 0 }, [0, '', { price: ['10', '0'] }]],
  [
    'a range whose unit comes as null',
    { ...price, unit: null } as never,
    { start: 20, end: 50 },
    [1, '20到50', { price: ['20', '50'] }],
  ],
  ['a range without ends', price, { start: null, end: null }, [0, '', null]],
  [
    'a range open below',
    openPrice,
    { start: 10, end: 50, releaseMin: true },
    [1, '<10到50元', { price: ['10-', '50'] }],
  ],
  [
    'a range open above',
    openPrice,
    { start: 10, end: 100, releaseMax: true },
    [1, '10元到不限', { price: ['10', '100+'] }],
  ],
  [
    'a range open at both ends',
    openPrice,
    { start: 10, end: 100, releaseMin: true, releaseMax: true },
    [0, '', { price: ['10-', '100+'] }],
  ],
  [
    'days with the latest first',
    days,
    ['2024-03-09', '2024-03-01'],
    [1, '2024年03月01日 - 2024年03月09日', { day: ['2024-03-01', '2024-03-09'] }],
  ],
  [
    'the same day twice',
    days,
    ['2024-03-01', '2024-03-01'],
    [1, '2024年03月01日', { day: ['2024-03-01', '2024-03-01'] }],
  ],
  ['something that is no list of days', days, {}, [0, '', { day: [] }]],
  [
    'items of sub-categories, without the item that its menu lacks',
    sorts(),
    {
      active: {
        brand: [{ key: 9, label: '?' }, fruit],
        store: [{ key: 9, label: '望京店' }],
        index2: [frozen],
        7: [vegetables],
      },
    },
    [4, '蔬菜/水果/望京店/冻品', { 7: [1], brand: [2], store: [9], index2: [3] }],
  ],
  ['an unknown type', { key: 'map', type: 'map' } as never, [fruit], [0, '', null]],
])('the header text and the server parameters of %s', (_, category, active, told) => {
  expect(desc(category, active)).toEqual(told);
});

// The third column is both the choice put in and the result expected back, so the range must spell
// out its flags and unit.
test.each<[string, Category, unknown]>([
  ['items', kinds, [vegetables, frozen]],
  ['steps', steps, { startItem: vegetables, endItem: frozen }],
  ['a range', openPrice, { start: 0, end: 50.5, releaseMin: true, releaseMax: false, unit: '元' }],
  ['days', days, ['2024-03-01', '2024-03-09']],
  ['items of sub-categories', sorts(), { active: { brand: [fruit], index2: [frozen] } }],
])('%s come back from the parameters that were sent', (_, data, active) => {
  // The same bean writes and reads the parameters, so a change to just one direction shows up
  // here.
  const bean = new AllCategoryBean({ data, active });
  expect(bean.getActiveFromDeepestActive(bean.deepestActive!)).toEqual(active);
});

test('a server may return keys as texts, but the keys of steps must keep their type', () => {
  // Builds the bean without a choice, so the result can come only from the data and the
  // parameters.
  const rebuilt = (data: Category, params: object) =>
    new AllCategoryBean({ data }).getActiveFromDeepestActive(params as never);
  expect(rebuilt(kinds, { kind: ['3'] })).toEqual([frozen]);
  // The text "3" finds no step, but the number 3 does. `toEqual` would also accept a result that
  // lacks `startItem`.
  expect(rebuilt(steps, { step: ['3', 3] })).toEqual({ startItem: undefined, endItem: frozen });
  // Without its parameter, a plain category gives an empty list, but a date category gives null.
  expect(rebuilt(kinds, {})).toEqual([]);
  expect(rebuilt(days, {})).toBeNull();
});

// The third column is the expected default. In the last row `store` is absent, because it has no
// menu and `gather` leaves out sub-categories without items.
test.each<[string, Category, unknown]>([
  ['marked items', kinds, [vegetables]],
  ['the named steps', steps, { startItem: vegetables, endItem: frozen }],
  ['open ends, if the data give none', openPrice, { releaseMin: true, releaseMax: true, unit: '元' }],
  [
    'closed ends, if the range can’t be left open',
    { ...price, start: 10, end: 100 },
    { start: 10, end: 100, releaseMin: false, releaseMax: false, unit: '元' },
  ],
  [
    'marked items of sub-categories',
    sorts(),
    { active: { brand: [vegetables], index2: [vegetables], 7: [vegetables] } },
  ],
])('a category begins with %s', (_, data, active) => {
  expect(new AllCategoryBean({ data }).defaultActive).toEqual(active);
});

test('a list joins its categories, uses the index for a missing key and drops unknown types', () => {
  const unknown = { key: 'map', type: 'map' } as never;
  const same = { key: 'kind', type: 'date' } as const;
  const active = { index0: [fruit], gone: [fruit], kind: ['2024-03-01'], map: [1] };
  const bean = new LevelOneBean({ data: [{ menu: items }, kinds, same, unknown], active });
  // `gone` names no category and is dropped. `map` stays in the choice, although its unknown type
  // adds no text and no parameter below.
  expect(Object.keys(bean.active)).toEqual(['index0', 'kind', 'map']);
  expect(bean.activeHeaderDesc).toBe('水果/2024年03月01日');
  // Two categories use the parameter "kind": the later one wins.
  expect(bean.deepestActive).toEqual({ index0: [2], kind: ['2024-03-01'] });
  // Four categories give two entries: one for `index0` and one for the shared key `kind`.
  expect(bean.handledActiveItems).toHaveLength(2);
  // Replacing an entry in the bean must leave the caller's record as it was, so the bean needs a
  // record of its own.
  bean.active.index0 = [];
  expect(active.index0).toEqual([fruit]);
});

test('groups stay folded, and the choices in all of them are restored from a server’s parameters', () => {
  const data = [
    { key: 'goods', category: [kinds], canFold: true, isFold: true },
    { key: 'other', category: [price] },
  ];
  // `gone` matches no group and must disappear, while `other` has no choice here and must get an
  // empty one.
  const active = { gone: {}, goods: { isFold: true, active: { kind: [fruit] } } };
  const bean = new LevelTwoBean({ data, active });
  expect(bean.active).toEqual({ goods: active.goods, other: { active: {} } });
  // Only `goods` appears, as nothing is chosen in `other`.
  expect(bean.handledActiveItems).toEqual([
    { key: 'goods', isFold: true, active: [{ type: 'default', key: 'kind', active: [2] }] },
  ]);
  // `toMatchObject` checks only the named properties, so the defaults of `other` are left open
  // here.
  expect(bean.defaultActive).toMatchObject({ goods: { isFold: true, active: { kind: [vegetables] } } });
  // The parameters say nothing about folding: both groups come back with `isFold: false`, even
  // though the data fold `goods`.
  expect(bean.getActiveFromDeepestActive({ kind: [2] })).toEqual({
    goods: { isFold: false, active: { kind: [fruit] } },
    other: { isFold: false, active: {} },
  });
});
