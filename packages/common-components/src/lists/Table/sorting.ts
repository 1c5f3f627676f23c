import dayjs from 'dayjs';

type Content = string | number;

export interface SortableCell {
  content?: Content;
  /** Only in the title row: how the column is sorted, "number" or "date". */
  sort_type?: string | null;
}

export type SortStatus = 'default' | 'sortUp' | 'sortDown';

export const nextStatus = (status: SortStatus): SortStatus => (status === 'sortUp' ? 'sortDown' : 'sortUp');

const weights = new Map<unknown, (content: Content) => number>([
  ['number', Number],
  ['date', content => dayjs(content).valueOf()],
]);

export const canSort = (title?: SortableCell) => weights.has(title?.sort_type);

/** Compares rows by one column: "sortUp" puts the largest number and the latest date first. */
export function comparisonBy(column: number, title: SortableCell | undefined, status: SortStatus) {
  const weightOf = weights.get(title?.sort_type);
  if (status === 'default' || !weightOf) return () => 0;
  const turn = status === 'sortDown' ? -1 : 1;
  const weigh = (row: readonly SortableCell[]) => {
    const weight = weightOf(row[column]?.content ?? '');
    // NaN can't be compared, so a dash among numbers would break the sorting.
    return Number.isNaN(weight) ? -Infinity : weight;
  };
  return (a: readonly SortableCell[], b: readonly SortableCell[]): number => {
    const [first, second] = [weigh(a), weigh(b)];
    return first === second ? 0 : turn * (second - first);
  };
}
