import { type CascadeEntry, type CascadeValue, writableTree } from './FlatPickerAdapter';

export type QueryItems = (entry: CascadeEntry) => Promise<CascadeEntry[] | null | undefined>;

/** The path through the first entry of each level, as an initial choice. Missing levels are requested. */
export async function getInitializedConfig(tree: CascadeEntry[] | undefined, getQueryItems: QueryItems) {
  const data = tree && writableTree(tree);
  const value: CascadeValue[] = [];
  const valueItems: CascadeEntry[] = [];
  let entry = data?.[0];
  while (entry) {
    value.push(entry.value);
    valueItems.push(entry);
    if (entry.needQuery) {
      entry.children = writableTree((await getQueryItems(entry)) ?? []);
      entry.needQuery = false;
    }
    entry = entry.children?.[0];
  }
  return { data, value, valueItems };
}
