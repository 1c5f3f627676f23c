import { hasKey } from '../beans/items';
import type { Category, CategoryChoices, Item, ItemsByKey, Keyed, SubCategory } from '../beans/types';

/**
 * A list's choices after a change in one category. It clears the first other one with the same `mutexKey`.
 */
export function chooseInCategory(
  categories: readonly Keyed<Category>[],
  choices: CategoryChoices,
  { key, mutexKey }: Keyed<Category>,
  choice: unknown,
): CategoryChoices {
  const rival = mutexKey && categories.find(other => other.key !== key && other.mutexKey === mutexKey);
  const changed = { ...choices, [key]: choice };
  if (rival) delete changed[rival.key];
  return changed;
}

interface SortMenu {
  multi?: boolean | null;
  menu?: readonly Keyed<SubCategory>[];
}

/** What is chosen in the sub-categories after a press on an item of one of them. */
export function pressSubItem(
  { multi, menu = [] }: SortMenu,
  choices: ItemsByKey,
  { key, unique }: Keyed<SubCategory>,
  item: Item,
): ItemsByKey {
  if (!multi) return { [key]: [item] };
  const chosen = choices[key] ?? [];
  const others = chosen.filter(other => !hasKey(other, item.key));
  let items = [...others.filter(other => !other.unique), item];
  if (others.length < chosen.length) items = others;
  else if (item.unique) items = [item];
  if (unique) return { [key]: items };
  const changed = { ...choices, [key]: items };
  for (const sub of menu) if (sub.unique) delete changed[sub.key];
  return changed;
}
