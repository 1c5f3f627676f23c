/*
 * Checks the rules for what a slider's thumbs and a press on an item stand for. The first tests
 * take thumb positions through `rangeOf` and `labelAt`, then back through `thumbsOf`. The others
 * cover `chooseInCategory` and `pressSubItem`. These are plain functions, so nothing is rendered.
 */
import type { Item, ItemsByKey } from '../beans/types';
import { chooseInCategory, pressSubItem } from './choices';
import { labelAt, rangeOf, thumbsOf } from './dragTrack';

const price = { type: 'drag', min: 0, max: 100, stepLength: 10, unit: '元' } as const;
/**
 * Each open end adds one step to the track, which therefore runs from -10 to 110. Without a
 * `minLabel`, the lower end falls back to a text made from the bound, `<0元`.
 */
const openPrice = { ...price, releaseMin: true, releaseMax: true, maxLabel: '不限' };

// A row holds the data, the raw thumb positions, the expected range and the expected labels. In
// the first, 14 is 1.4 steps, which rounds to 1 and gives 10, and 87 is 8.7 steps and gives 90.
// Steps count from `min`: with a `min` of 1 and steps of 5, the position 5 is 0.8 steps and gives
// 6.
test.each([
  ['the nearest step', price, { start: 14, end: 87 }, { start: 10, end: 90 }, ['10元', '90元']],
  [
    'an open end',
    openPrice,
    { start: -10, end: 110 },
    { start: 0, end: 100, releaseMin: true, releaseMax: true },
    ['<0元', '不限'],
  ],
  [
    'the bound, with both on the upper open end',
    openPrice,
    { start: 110, end: 110 },
    { start: 100, end: 100, releaseMax: true },
    ['不限', '不限'],
  ],
  [
    'the bound, with both on the lower open end',
    { ...openPrice, min: 20 },
    { start: 10, end: 10 },
    { start: 20, end: 20, releaseMin: true },
    ['<20元', '<20元'],
  ],
  [
    'a step without rounding errors',
    { type: 'drag', min: 0, max: 1, stepLength: 0.1, toFixed: 1 } as const,
    { start: 0.3, end: 0.7 },
    { start: 0.3, end: 0.7 },
    ['0.3', '0.7'],
  ],
  [
    'a step where the figures are texts',
    { type: 'drag', min: '0', max: '100', stepLength: '10', releaseMax: true } as const,
    { start: 14, end: 110 },
    { start: 10, end: 100, releaseMax: true },
    ['10', '>100'],
  ],
  [
    'the bound where the last step lies beyond it',
    { type: 'drag', min: 1, max: 100, stepLength: 5, releaseMax: true } as const,
    { start: 5, end: 100 },
    { start: 6, end: 100 },
    ['6', '100'],
  ],
  [
    'the bound where the last step ends before it',
    { type: 'drag', min: 0, max: 7, stepLength: 5, unit: null } as never,
    { start: 4, end: 7 },
    { start: 5, end: 7, unit: null },
    ['5', '7'],
  ],
])('a thumb that is let go stands for %s', (_, data, thumbs, range, labels) => {
  // Both flags are expected to be false unless the row says otherwise. `toEqual` takes an
  // undefined `unit` for a missing one, but a null has to come through as null.
  expect(rangeOf(data, thumbs)).toEqual({
    releaseMin: false,
    releaseMax: false,
    ...('unit' in data && { unit: data.unit }),
    ...range,
  });
  // The labels are made from the raw positions, since `labelAt` does its own rounding.
  expect([labelAt(thumbs.start, data), labelAt(thumbs.end, data)]).toEqual(labels);
});

test('the thumbs come back to where a choice left them', () => {
  // The range stores the bound 0 for the start, so it is `releaseMin` that brings the thumb back
  // to -10.
  expect(thumbsOf(openPrice, rangeOf(openPrice, { start: -10, end: 50 }))).toEqual({ start: -10, end: 50 });
  expect(thumbsOf(openPrice)).toEqual({ start: -10, end: 110 });
});

test('a choice clears the first other category with the same mutexKey', () => {
  // The first three are rivals of one another, while 'd' has no `mutexKey` and so clears nothing.
  const categories = ['a', 'b', 'c', 'd'].map(key => ({ key, mutexKey: key === 'd' ? undefined : 'one' }));
  const choices = { a: 1, b: 2, c: 3, d: 4 };
  // Only 'b' goes, being the first rival found; 'c' keeps its choice.
  expect(chooseInCategory(categories, choices, categories[0]!, 9)).toEqual({ a: 9, c: 3, d: 4 });
  expect(chooseInCategory(categories, choices, categories[3]!, 9)).toEqual({ ...choices, d: 9 });
});

const [one, two, alone]: Item[] = [{ key: 1 }, { key: 2 }, { key: 3, unique: true }];
const shops = { key: 'shops' };
const all = { key: 'all', unique: true };
/**
 * `pressSubItem` finds the exclusive lists to clear in this menu, so `all` has to be part of it.
 */
const menu = [shops, { key: 'hotels' }, all];
const chosen: ItemsByKey = { shops: [one!], hotels: [two!] };

// The boolean is `multi`. Without it, a press replaces everything and a second press keeps the
// item. With it, a second press removes the item but leaves its key with an empty list.
test.each<[string, boolean, ItemsByKey, typeof all | typeof shops, Item, ItemsByKey]>([
  ['only one item in the whole panel', false, chosen, shops, two!, { shops: [two!] }],
  ['the same item at a second press', false, { shops: [one!] }, shops, one!, { shops: [one!] }],
  ['several, in the order of choosing', true, chosen, shops, two!, { shops: [one!, two!], hotels: [two!] }],
  ['one item less at a second press', true, chosen, shops, one!, { shops: [], hotels: [two!] }],
  ['an exclusive item alone in its list', true, chosen, shops, alone!, { shops: [alone!], hotels: [two!] }],
  ['another item in place of an exclusive one', true, { shops: [alone!] }, shops, one!, { shops: [one!] }],
  ['an exclusive list alone', true, chosen, all, one!, { all: [one!] }],
  ['another list in place of an exclusive one', true, { all: [one!] }, shops, one!, { shops: [one!] }],
])('pressing an item of a sub-category chooses %s', (_, multi, choices, sub, item, expected) => {
  expect(pressSubItem({ multi, menu }, choices, sub, item)).toEqual(expected);
});
