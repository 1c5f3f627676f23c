/*
 * Pins how stored class choices are matched with the server's class list, and when a company's
 * capital or age rules a class out. One state is carried through the helpers first; the tables
 * then feed companies to `checkQualification` and expect its exact message or `undefined`. The age
 * table also fixes the clock, since the check reads the current time itself.
 */
import { checkQualification, currentLinesType, selectedStateOf, selectionsOf, toggled } from './classChoice';

const classes = [
  { id: 1, name: '餐具', type: null, class2List: [{ id: 11, name: '一次性餐具' }] },
  {
    id: 2,
    name: '蔬菜',
    type: '生鲜',
    class2List: [
      { id: 22, name: '根茎类' },
      { id: 21, name: '叶菜类' },
    ],
  },
];

test('a choice keeps the order of the classes and drops what the server no longer lists', () => {
  const before = [
    { class1Id: 9, class1Name: '旧分类', class2Ids: ['91'] },
    { class1Id: 2, class1Name: '蔬菜', class2Ids: ['22', '29'] },
  ];
  // Integer-like object keys are iterated in ascending order, so 21 comes before 22 although the
  // server lists 22 first.
  const state = toggled(toggled(selectedStateOf(before), 2, 21), 1, 11);
  expect(selectionsOf(classes, state)).toEqual([
    { class1Id: 1, class1Name: '餐具', class2Ids: ['11'] },
    { class1Id: 2, class1Name: '蔬菜', class2Ids: ['21', '22'] },
  ]);
  expect(currentLinesType(classes, state)).toBe('生鲜');
  // 29 is still marked as chosen, but counts for nothing because it is unlisted. That leaves only
  // 餐具, which has no type.
  const without = toggled(toggled(state, 2, 21), 2, 22);
  expect([selectionsOf(classes, without).length, currentLinesType(classes, without)]).toEqual([1, '']);
});

describe('a company', () => {
  afterEach(() => jest.useRealTimers());
  const meat = { registeredCapital: 100, registrationTime: 3 };
  const money = (least: number) => `牛肉注册资金需要大于${least}万`;
  const time = (months: number) => `牛肉注册时长需要大于${months}个月`;

  // The least capital itself is enough, and an empty field counts as 0.
  test.each([
    ['50', undefined, undefined],
    ['49.9', undefined, money(50)],
    ['', undefined, money(50)],
    ['-5', meat, money(100)],
    ['100', meat, undefined],
  ])('with a capital of %j', (registeredCapital, requirement, lack) => {
    const company = { registeredCapital, registrationDate: '', isFixedTerm: false };
    expect(checkQualification('牛肉', requirement, company)).toBe(lack);
  });

  // `Date` months start at 0, so (2026, 8, 1) is 1 September, six months after 1 March and the
  // first day that passes.
  test.each([
    ['2026-3-1', new Date(2026, 7, 31, 23), undefined, true, time(6)],
    ['2026-3-1', new Date(2026, 8, 1), undefined, true, undefined],
    // February has no 31st.
    ['2025-8-31', new Date(2026, 1, 27, 23), undefined, true, time(6)],
    ['2025-8-31', new Date(2026, 1, 28), undefined, true, undefined],
    ['2026-3-1', new Date(2026, 3, 1), meat, true, time(3)],
    ['2026-3-1', new Date(2026, 3, 1), meat, false, undefined],
  ])('registered on %s, at %s', (registrationDate, now, requirement, isFixedTerm, lack) => {
    jest.useFakeTimers({ now });
    const company = { registeredCapital: '100', registrationDate, isFixedTerm };
    expect(checkQualification('牛肉', requirement, company)).toBe(lack);
  });
});
