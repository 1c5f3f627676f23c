export interface FieldNames {
  label: string;
  value: string;
  /** The field of a cascade's sub-items. */
  children?: string;
}

/** An item of a wheel. `FieldNames` says which fields hold its label and value. */
export type Item = Record<string, unknown>;

export interface Source {
  /** One list of items for each column. With `cascade` only the first, and the choices decide the others. */
  data: readonly (readonly object[])[];
  cols: number;
  cascade: boolean;
  fieldNames: FieldNames;
}

const asNumber = (value: unknown) =>
  typeof value === 'string' && value.trim() !== '' ? Number(value) : value;

/** A number matches its decimal text; undefined matches nothing. */
export const matches = (a: unknown, b: unknown) =>
  a !== undefined && (a === b || (typeof a !== typeof b && asNumber(a) === asNumber(b)));

export const indexOfValue = (column: readonly Item[], value: unknown, { value: field }: FieldNames) =>
  column.findIndex(item => matches(value, item[field]));

const chosenItem = (column: readonly Item[], value: unknown, fieldNames: FieldNames): Item | undefined =>
  column[Math.max(0, indexOfValue(column, value, fieldNames))];

/** The items of each column while `values` are chosen. */
export function columnsOf({ data, cols, cascade, fieldNames }: Source, values: readonly unknown[]): Item[][] {
  if (!cascade) return data as unknown as Item[][];
  const columns = [(data[0] ?? []) as Item[]];
  const blank = [{ [fieldNames.label]: '', [fieldNames.value]: '' }];
  while (columns.length < cols) {
    const parent = chosenItem(columns.at(-1)!, values[columns.length - 1], fieldNames);
    columns.push((parent?.[fieldNames.children ?? 'children'] as Item[] | undefined) ?? blank);
  }
  return columns;
}

/** The chosen item of each column, the first where none was chosen, without its `children`. */
export function optionsOf(source: Source, values: readonly unknown[]): Item[] {
  return columnsOf(source, values).map((column, position) => {
    const option = { ...chosenItem(column, values[position], source.fieldNames) };
    delete option.children;
    return option;
  });
}
