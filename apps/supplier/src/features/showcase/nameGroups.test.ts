/*
 * Checks the grouping with a few unsorted names and with the whole sample.
 */
import { groupByInitial, sampleContacts, toRows } from './nameGroups';

test('names stand under their initials, letters without names are left out', () => {
  const groups = groupByInitial(['周舟', '阿明', '白雪', '张三'].map((name, id) => ({ id, name })));
  expect(groups.map(({ label, members }) => label + members.map(({ name }) => name))).toEqual([
    'A阿明',
    'B白雪',
    'Z张三,周舟',
  ]);
  // Three headers and four names make seven rows.
  expect(toRows(groups).map(({ index }) => index)).toEqual([0, 1, 2, 3, 4, 5, 6]);
});

test('no sample name is lost', () => {
  // A name that sorts before the first boundary would fall out here.
  expect(groupByInitial(sampleContacts).flatMap(({ members }) => members)).toHaveLength(324);
});
