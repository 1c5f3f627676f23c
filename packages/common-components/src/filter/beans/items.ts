/*
 * Helpers without state that the beans and views share for lists of items and for records of such
 * lists. Some lead from items to keys or labels, and `itemsOf` leads back from keys to items.
 * `hasKey` and `itemsOf` compare keys as texts, so 3 and "3" match.
 */
import { entriesOf, isEmpty, transArrayToStringArray } from '../../common/commonUtils';
import type { Figure, Item, ItemsByKey, Key, Keyed } from './types';

/** Copies of the records, without null. A record without a key gets one from its index. */
export const withKeys = <Data extends { key?: string }>(
  records?: readonly (Data | null)[] | null,
): Keyed<Data>[] =>
  (records ?? []).flatMap((record, index) =>
    record ? [{ ...record, key: record.key ?? `index${index}` }] : [],
  );

export const keysOf = (items?: readonly Item[] | null): Key[] => entriesOf(items).map(({ key }) => key);

/** Servers also send figures as texts. */
export function figureOf(value?: Figure): number | undefined {
  const figure = Number(value);
  // The value itself is tested for emptiness, because `Number(null)` and `Number('')` are 0 and
  // would pass for a real figure. "0.5" gives 0.5, and "abc" gives undefined.
  return isEmpty(value) || Number.isNaN(figure) ? undefined : figure;
}

/**
 * Empty texts go before the joining, so no separator is doubled: "a", undefined and "b" with "/"
 * give "a/b".
 */
export const joinTexts = (texts: readonly (string | undefined)[], separator: string): string =>
  texts.filter(text => !isEmpty(text)).join(separator);

export const labelsOf = (items: readonly Item[] | null | undefined, separator: string): string =>
  joinTexts(
    entriesOf(items).map(({ label }) => label),
    separator,
  );

export const defaultsOf = (menu?: readonly Item[] | null): Item[] =>
  entriesOf(menu).filter(({ isDefault }) => isDefault);

/** Servers may return a numeric key as a text. */
export const hasKey = (item: Item | null | undefined, key: Key): boolean => String(item?.key) === String(key);

export function itemsOf(menu: readonly Item[] | undefined, keys?: readonly unknown[] | null): Item[] {
  // The result follows the menu's order, not that of the keys: with items 1, 2 and 3, the keys
  // ["3", 1] give items 1 and 3.
  const texts = transArrayToStringArray(keys);
  return entriesOf(menu).filter(({ key }) => texts.includes(String(key)));
}

/** How many are chosen in all groups together. */
export const countOf = (groups: ItemsByKey): number =>
  Object.values(groups).reduce((count, items) => count + (items?.length ?? 0), 0);

/**
 * Commas join the labels in a group and slashes join the groups, as in "水果,冻品/望京店".
 */
export const describe = (groups: ItemsByKey): string =>
  joinTexts(
    Object.values(groups).map(items => labelsOf(items, ',')),
    '/',
  );

export const mapValues = <Value, Result>(
  record: { [key: string]: Value },
  change: (value: Value, key: string) => Result,
): { [key: string]: Result } =>
  Object.fromEntries(Object.entries(record).map(([key, value]) => [key, change(value, key)]));
