import type { Id, SalesClass } from './api';

const wholeOfSecond = '全部二级分类';

/** Shown in the pickers until the supplier's classes have loaded. */
export const classesToCome: SalesClass[] = [
  { id: -1, name: '全部一级分类', class2List: [{ id: -1, name: wholeOfSecond }] },
];

/** Adds 全部二级分类 to each first-level class. */
export const withWholeClasses = (classes: SalesClass[], wholeId = 0): SalesClass[] =>
  classes.map(one => ({
    ...one,
    class2List: [{ id: wholeId, name: wholeOfSecond }, ...(one.class2List ?? [])],
  }));

/** The text of the chosen classes. `wholeId` is the id of "all" on both levels. */
export function classTitle(classes: SalesClass[], first: Id, second: Id, wholeId = 0): string {
  if (first === wholeId) return '全部分类';
  const class1 = classes.find(({ id }) => id === first);
  const class2 = class1?.class2List?.find(({ id }) => id === second);
  const name = class1?.name ?? '';
  return second === wholeId ? name : `${name}/${class2?.name ?? ''}`;
}
