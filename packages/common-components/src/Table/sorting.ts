import dayjs from 'dayjs';

export interface SortableCell {
  content?: string | number;
  /** In the title row: how its column sorts. */
  sort_type?: 'number' | 'date' | (string & {}) | null;
}

export type SortStatus = 'default' | 'sortUp' | 'sortDown';

export const nextStatus = (status: SortStatus): SortStatus => (status === 'sortUp' ? 'sortDown' : 'sortUp');

export const canSort = (title?: SortableCell) => title?.sort_type === 'number' || title?.sort_type === 'date';

/** Compares rows by one column: "sortUp" puts the largest number and the latest date first. */
export function comparisonBy(column: number, title: SortableCell | undefined, status: SortStatus) {
  const contentOf = (row: readonly SortableCell[]) => row[column]?.content ?? '';
  const turn = status === 'sortDown' ? -1 : 1;
  return (a: readonly SortableCell[], b: readonly SortableCell[]): number => {
    if (status === 'default') return 0;
    if (title?.sort_type === 'number') return turn * (Number(contentOf(b)) - Number(contentOf(a)));
    if (title?.sort_type === 'date') return dayjs(contentOf(b)).isAfter(contentOf(a)) ? turn : -turn;
    return 0;
  };
}
