export type PickerValue = string | number | boolean;

export interface PickerItem {
  label: string;
  value: PickerValue;
  /** The rows of the next column while this one is chosen. */
  children?: PickerItem[] | null;
}

/** A tree, in which each choice decides the next column, or one list for each column. */
export type PickerData = PickerItem[] | PickerItem[][];

/** One entry for each column, undefined for a column without rows. */
export type Values = (PickerValue | undefined)[];
export type Items = (PickerItem | undefined)[];

export interface Choice {
  values: Values;
  items: Items;
  /** What each column shows. */
  columns: PickerItem[][];
}

export const isTree = (data: PickerData): data is PickerItem[] => data.length > 0 && !Array.isArray(data[0]);

/** Servers also send null among the rows, or in place of them. */
const rowsOf = (level?: readonly (PickerItem | null)[] | null) => (level ?? []).filter(item => item !== null);

const bare = ({ label, value }: PickerItem): PickerItem => ({ label, value });

/** Walks down the tree. When a column lacks the wanted value, its first row is chosen. */
export function chooseInTree(tree: PickerItem[], wanted: Values, cols: number): Choice {
  const choice: Choice = { values: [], items: [], columns: [] };
  let level = rowsOf(tree);
  for (let column = 0; column < cols; column += 1) {
    const item = level.find(({ value }) => value === wanted[column]) ?? level[0];
    choice.columns.push(level.map(bare));
    choice.values.push(item?.value);
    choice.items.push(item && bare(item));
    level = rowsOf(item?.children);
  }
  return choice;
}

/** Chooses in separate columns. A value that its column lacks is dropped. */
export function chooseInColumns(columns: PickerItem[][], wanted: Values, cols: number): Choice {
  const items = Array.from({ length: cols }, (_, column) => {
    const item = columns[column]?.find(({ value }) => value === wanted[column]);
    return item && bare(item);
  });
  return { values: items.map(item => item?.value), items, columns };
}
