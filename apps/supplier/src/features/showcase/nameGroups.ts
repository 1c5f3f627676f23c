export interface Contact {
  id: number;
  name: string;
}

export interface HeaderRow {
  index: number;
  label: string;
}

export type Row = HeaderRow | (Contact & { index: number });

const letters = 'abcdefghjklmnopqrstwxyz';
/** The first character that sorts under each letter. With it no dictionary is needed. */
const boundaries = '阿八嚓哒妸发旮哈讥咔垃痳拏噢妑七呥扨它穵夕丫帀';

const { compare } = new Intl.Collator('zh');

/** Groups names under the Latin initial of their reading; a group without members is left out. */
export function groupByInitial(entries: Contact[]): { label: string; members: Contact[] }[] {
  return [...letters].flatMap((letter, at) => {
    const next = boundaries[at + 1];
    const members = entries.filter(
      ({ name }) => compare(name, boundaries[at]!) >= 0 && (!next || compare(name, next) < 0),
    );
    if (members.length === 0) return [];
    return [{ label: letter.toUpperCase(), members: members.sort((a, b) => compare(a.name, b.name)) }];
  });
}

/** All groups as rows, each headed by its letter and numbered in list order. */
export function toRows(groups: ReturnType<typeof groupByInitial>): Row[] {
  return groups
    .flatMap(({ label, members }): (Omit<HeaderRow, 'index'> | Contact)[] => [{ label }, ...members])
    .map((row, index) => ({ ...row, index }));
}

const names =
  '安宁 白雪 陈晨 丁一 方圆 高远 何欢 江河 康乐 林青 马跃 宁静 彭程 秦朗 孙悦 王晓 杨光 周舟'.split(' ');

export const sampleContacts: Contact[] = Array.from({ length: 324 }, (_, at) => ({
  id: 101 + (at % 9),
  name: names[at % names.length]!,
}));
