export type PickerValue = string | number | boolean;

export interface PickerItem {
  label: string;
  value: PickerValue;
  /** The rows of the next column while this one is chosen. */
  children?: PickerItem[] | null;
}

/** A tree, whose columns follow from one another, or one list a column. */
export type PickerData = PickerItem[] | PickerItem[][];

/** One entry a column; a column without rows has none. */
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

/** Walks down the tree: a value that is not among a column's rows gives way to the first row. */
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

/** Columns on their own: a value that is not among its column's rows is dropped. */
export function chooseInColumns(columns: PickerItem[][], wanted: Values, cols: number): Choice {
  const items = Array.from({ length: cols }, (_, column) => {
    const item = columns[column]?.find(({ value }) => value === wanted[column]);
    return item && bare(item);
  });
  return { values: items.map(item => item?.value), items, columns };
}
