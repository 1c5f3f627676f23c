/*
 * Drives the dashboard store through its methods and compares its state, or the requests recorded
 * in `calls`, with what is expected. Tests set the server's answers by path with `answerServers`,
 * which has to happen before the store asks. The clock starts at 23 December 2026, so yesterday is
 * 2026-12-22 and the month is 202612. Storage is a map in memory, and supplier 7101 is signed in
 * before each test. Races are staged with `later`, which holds an answer back, and `settled`,
 * which lets the work waiting on promises finish.
 */
import { host } from '@zv/host';
import { shortToast } from '@zv/toasts';
import { runInAction } from 'mobx';
import { answerServers } from '../../../core/server/testing';
import { sessionStores } from '../../../core/session/sessionStores';
import type { IndicatorGroup, SaleTask, TargetSet } from '../api';
import { StarLensStore } from './StarLensStore';

jest.mock('../../../core/server/postMethod');
jest.mock('../../../core/server/clients');
// The rest of the toast module stays real; `shortToast` alone is replaced, so that its calls can
// be counted.
jest.mock('@zv/toasts', () => ({ ...jest.requireActual('@zv/toasts'), shortToast: jest.fn() }));

const kept = new Map<string, string>();
const task = (activityId: number): SaleTask => ({ activityId, activityName: `任务${activityId}` });
/**
 * One set with one series under measure 9, the measure that the month and year summaries read.
 * `days` maps YYYYMMDD to a plain number.
 */
const targets = (target: number, days: Record<string, number>): TargetSet[] => [
  { targets: { 9: { target, dateValue: days } } },
];
const classes = [{ id: 5, name: '蔬菜', class2List: [{ id: 51, name: '叶菜' }] }];
const beijing = { cityId: 1, cityName: '北京', supplierId: 7101 };

const stats = '/salestask/stats';
const taskTargets = '/fetchSalesTargetsList';
const summary = '/fetchSummaryV2';
const usual = {
  [summary]: [] as unknown,
  '/classlist': classes,
  [stats]: [task(7), task(8)],
  [taskTargets]: targets(100, { 20261202: 20, 20261201: 5 }),
};

/** A request that the test answers itself, with `give`. */
function later<Answer>() {
  // The promise runs its callback at once, so both placeholders are replaced before `later`
  // returns.
  let resolve: (answer: Answer) => void = () => {};
  let reject: (failure: Error) => void = () => {};
  const promise = new Promise<Answer>((take, fail) => {
    resolve = take;
    reject = fail;
  });
  // Waits after resolving, so the store has handled the answer when `give` returns. `reject`
  // doesn't wait; a test that uses it must await `settled` itself.
  const give = async (answer: Answer) => {
    resolve(answer);
    await settled();
  };
  return { promise, reject, give };
}
/**
 * An immediate runs after the queue of promise callbacks is empty, so whole chains of `await` get
 * done, not just their first step.
 */
const settled = () => new Promise(resolve => setImmediate(resolve));

beforeEach(() => {
  // Months count from 0, so 11 is December. `setImmediate` has to stay real, or `settled` would
  // never resolve.
  jest.useFakeTimers({
    now: new Date(2026, 11, 23, 10),
    doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'],
  });
  // The map is shared by the tests, so what one of them stored must not reach the next.
  kept.clear();
  host.ZVRNStorage = {
    setItem: async (key, value) => void kept.set(key, value),
    getItem: async key => kept.get(key) ?? null,
    getItems: async keys => keys.map(key => kept.get(key) ?? null),
  };
  // Signs in 7101 anew each time, because the test of a supplier change leaves the session at
  // 7202.
  runInAction(() => sessionStores.userInfo.syncUserInfo({ token: 't', passportId: 1, id: 7101 }));
});
afterEach(() => jest.useRealTimers());

/**
 * Loading the classes is the first request here, which is why a test that looks at later requests
 * skips one entry of `calls`.
 */
async function storeWithClasses() {
  const store = new StarLensStore();
  await store.fetchClassification();
  return store;
}

// Each row holds the name, the city, the two chosen class ids, the expected title and the class
// ids expected in the requests. An empty last list means that no request may follow. A class that
// the list lacks has an empty title but is still asked for.
test.each([
  ['no city', undefined, [5, 51], '蔬菜/叶菜', []],
  ['a city and all classes', beijing, [0, 0], '全部分类', []],
  ['a first-level class', beijing, [5, 0], '蔬菜', [5, 0]],
  ['a second-level class', beijing, [5, 51], '蔬菜/叶菜', [5, 51]],
  ['a class that the list lacks', beijing, [9, 0], '', [9, 0]],
])(
  'choosing a class loads its tasks and the targets of the first task: %s',
  async (_name, city, ids, title, asked) => {
    const calls = answerServers(usual);
    const store = await storeWithClasses();
    store.setSelectedCity(city);
    store.setSalesTargetClass(...(ids as [number, number]));
    await settled();
    const [class1Id, class2Id] = asked;
    expect(store.salesTargetTitle).toBe(title);
    // The order counts: the tasks come first, then the targets of task 7, the first in the answer.
    expect(calls.slice(1)).toEqual(
      asked.length === 0
        ? []
        : [
            { path: stats, class1Id, class2Id, supplierId: 7101, cityId: 1 },
            expect.objectContaining({
              path: taskTargets,
              bizType: 1,
              activity: 7,
              class1Id,
              class2Ids: String(class2Id),
              year: '2026',
              month: '202612',
              targetTypes: '9,19',
            }),
          ],
    );
    // With no task chosen, `selectedTask` is an empty object, not undefined, so reading its id is
    // possible.
    expect(store.selectedTask.activityId).toBe(asked.length === 0 ? undefined : 7);
  },
);

test('a year and month chosen for other targets don’t change the tasks, whose targets are always for today', async () => {
  const calls = answerServers(usual);
  const store = new StarLensStore();
  store.setSelectedCity(beijing);
  await store.getSalesTask();
  store.setTaskDate('2025', '03', true);
  expect(store.saleTaskList).toHaveLength(2);
  store.setSelectedTask(8);
  // Nothing is awaited after the choice, so the request must be recorded by the time
  // `setSelectedTask` returns. It asks for 202612, not for the chosen 202503.
  expect(calls.at(-1)).toMatchObject({ activity: 8, year: '2026', month: '202612' });
});

test('late targets of a task that is no longer chosen are ignored', async () => {
  const [first, second, third] = [later<TargetSet[]>(), later<TargetSet[]>(), later<TargetSet[]>()];
  const answers = [first, second, third];
  // Requests for targets take the held answers in turn: `first` goes to task 7, chosen by default,
  // `second` to task 8, and `third` to task 7 when it is chosen again.
  answerServers({ ...usual, [taskTargets]: () => answers.shift()!.promise });
  const store = await storeWithClasses();
  store.setSelectedCity(beijing);
  store.setSalesTargetClass(5);
  await settled();
  store.setSelectedTask(8);
  // The newer answer comes first. The 70 that arrives after it belongs to task 7 and must not
  // replace the 80 of task 8.
  await second.give(targets(80, {}));
  await first.give(targets(70, {}));
  expect(store.selectedTaskDetail).toEqual(targets(80, {}));
  store.setSelectedTask(7);
  // Choosing another task empties the targets at once, so those of task 8 never show under task 7.
  expect(store.selectedTaskDetail).toEqual([]);
  // Going back to all classes clears the tasks while `third` is still open; its answer must not
  // bring anything back.
  store.setSalesTargetClass(0, 0);
  await third.give(targets(70, {}));
  expect([store.saleTaskList, store.selectedTask, store.selectedTaskDetail]).toEqual([[], {}, []]);
});

test('a task that is opened while the tasks reload stays chosen', async () => {
  answerServers(usual);
  const store = new StarLensStore();
  store.setSelectedCity(beijing);
  await store.getSalesTask();
  // Not awaited on purpose: task 8 has to be chosen while this reload is open. Falling back to the
  // first task would give 7.
  const again = store.getSalesTask();
  store.setSelectedTask(8);
  await again;
  expect(store.selectedTask.activityId).toBe(8);
});

test('a late answer or failure never replaces the figures of a newer period', async () => {
  const day = later<IndicatorGroup[]>();
  const week: IndicatorGroup[] = [{ title: '销售', rows: [{ title: '销售数量', value: 7 }] }];
  const calls = answerServers({
    ...usual,
    // The answer depends on the request: period 1 hangs until the test ends it, any other period
    // gets its figures right away.
    [summary]: ({ dateType }: { dateType?: unknown }) => (dateType === 1 ? day.promise : week),
  });
  const store = new StarLensStore();
  store.setPeriodType(1);
  expect(store.hasCurrentIndicators).toBe(false);
  store.setPeriodType(2);
  await settled();
  // The older request fails after the newer one has succeeded. Its failure must leave the week's
  // figures current.
  day.reject(new Error('offline'));
  await settled();
  expect(calls.map(({ dateType, datekey }) => [dateType, datekey])).toEqual([
    [1, '2026-12-22'],
    [2, '2026-12-22'],
  ]);
  expect(store.hasCurrentIndicators).toBe(true);
  // Until the user chooses, the usual indicators show.
  expect(store.overviewIndicators).toEqual([{ title: '销售数量', value: 7 }]);
});

test('a storage that answers too late doesn’t lose the chosen indicators', async () => {
  kept.set('OverviewIndicators', '["订单满足率"]');
  const { getItem } = host.ZVRNStorage;
  // This promise never settles, so the store can go on only through its own time limit, which
  // passes when the fake clock moves 3000 ms.
  host.ZVRNStorage.getItem = () => new Promise(() => {});
  answerServers(usual);
  const store = new StarLensStore();
  store.fetchSelectedSurvey();
  await jest.advanceTimersByTimeAsync(3000);
  expect(store.overviewIndicatorsName).toContain('销售数量');
  // With a working storage the saved choice is read again, which shows that the usual indicators
  // were not saved over it.
  host.ZVRNStorage.getItem = getItem;
  store.fetchSelectedSurvey();
  await settled();
  expect(store.overviewIndicatorsName).toEqual(['订单满足率']);
});

test('a failed reload is told if the old figures stay, since the page then offers no other try', async () => {
  const tell = jest.fn();
  // Calls counted in an earlier test would spoil the totals below.
  jest.mocked(shortToast).mockClear();
  const lost = () => Promise.reject({ isUnanswered: true, tell });
  const store = new StarLensStore();
  // One store goes through all the answers in order, and `times` is the running total of messages.
  // The first failure is silent as there are no figures, and an empty list counts as none. After
  // the fourth answer brings an indicator, the next failure raises the total to 1; the refusal
  // that follows adds nothing.
  for (const [answer, times] of [
    [lost, 0],
    [[], 0],
    [lost, 0],
    [[{ title: '销售', rows: [{ title: '销售数量', value: 7 }] }], 0],
    [lost, 1],
    // `postMethod` has shown the reason itself.
    [{ ret: 0, error: { msg: '系统繁忙' } }, 1],
  ] as const) {
    answerServers({ ...usual, [summary]: answer });
    await store.fetchSelectedSurvey();
    expect(tell.mock.calls.length + jest.mocked(shortToast).mock.calls.length).toBe(times);
  }
  expect(store.allIndicators).toHaveLength(1);
});

test('when midnight passes during the request, the current week loads again, up to the new yesterday', async () => {
  const week = later<IndicatorGroup[]>();
  const answers: unknown[] = [week.promise, []];
  const calls = answerServers({ ...usual, [summary]: () => answers.shift() });
  const store = new StarLensStore();
  store.setPeriodType(2);
  // The clock must move before the answer arrives: the request began on the 23rd and ends on the
  // 24th, so its last day, the 22nd, is no longer yesterday.
  jest.setSystemTime(new Date(2026, 11, 24, 0, 1));
  await week.give([]);
  expect(calls.map(({ datekey }) => datekey)).toEqual(['2026-12-22', '2026-12-23']);
  expect(store.hasCurrentIndicators).toBe(true);
});

test('the page says that there are no activities only once a city, and a class if there are any, is chosen', async () => {
  answerServers({ ...usual, [stats]: [] });
  const store = await storeWithClasses();
  const said = [store.noTasksWords];
  store.setSelectedCity(beijing);
  await store.getSalesTask();
  said.push(store.noTasksWords);
  store.setSalesTargetClass(5);
  await settled();
  // With classes in the list, the words ask for a city, then for a class, and only then say that
  // there is nothing.
  expect([...said, store.noTasksWords]).toEqual([
    '请选择城市后查看活动',
    '请先选择分类',
    '暂无活动，敬请期待',
  ]);
  answerServers({ ...usual, '/classlist': [], [stats]: [] });
  const withoutClasses = await storeWithClasses();
  withoutClasses.setSelectedCity(beijing);
  expect(withoutClasses.noTasksWords).toBe('暂无活动，敬请期待');
});

test('a change of supplier resets the store and ignores late answers for the former one', async () => {
  const cities = later<unknown>();
  answerServers({ ...usual, '/getCity': () => cities.promise });
  const store = await storeWithClasses();
  store.setSelectedCity(beijing);
  store.setSalesTargetClass(5);
  store.setDatekeyStr('2026-12-09');
  store.setPeriodType(3);
  // Left open, so that the cities arrive after the supplier has changed.
  store.fetchCityList();
  const { userInfo } = sessionStores;
  // An expired session is not a change of supplier yet.
  userInfo.syncUserInfo({});
  expect(store.selectedCityName).toBe('北京');
  userInfo.syncUserInfo({ token: 'u', passportId: 1, id: 7202 });
  await cities.give({ cityList: [beijing] });
  // The period and its date survive the change. `supplierId` is empty again, not 7202, and the
  // late city list is dropped.
  expect(store).toMatchObject({
    selectedCityId: '',
    selectedCityName: '全国',
    supplierId: '',
    salesTargetClass1: 0,
    citiesList: [],
    saleTaskList: [],
    periodType: 3,
    datekeyStr: '2026-12-09',
  });
});

test('days are measured against the whole target, and a target of 0 is never reached', async () => {
  const store = new StarLensStore();
  store.setTargetType(3);
  runInAction(() => Object.assign(store, { selectedTaskDetail: usual[taskTargets] }));
  // Each day is divided by the full 100, not by a daily share: 5 / 100 is 0.05 and 20 / 100 is
  // 0.2.
  expect(store.salesTaskProgressList).toEqual([
    { date: '20261201', sum: 5, target: 100, rate: 0.05 },
    { date: '20261202', sum: 20, target: 100, rate: 0.2 },
  ]);
  runInAction(() => Object.assign(store, { selectedTaskDetail: targets(0, { 20261201: 5 }) }));
  // Dividing 5 by a target of 0 would give Infinity; the rate is 0 instead.
  expect(store.salesTaskProgressList[0]?.rate).toBe(0);
  store.setTargetType(1);
  expect(store.salesTaskChartsKeys).toHaveLength(12);
});

test('classes that failed to load can be reloaded, and stay when a later request fails', async () => {
  const refusal = { '/classlist': { ret: 0, error: { message: '系统维护中' } } };
  answerServers(refusal);
  const store = await storeWithClasses();
  const state = () => [store.taskClassification[0]?.name, store.areClassesMissing];
  expect(state()).toEqual(['全部一级分类', true]);
  // The first round repairs the failed load. The second is refused again, and the classes from the
  // first must remain.
  for (const answers of [usual, refusal]) {
    answerServers(answers);
    await store.fetchClassification();
    expect(state()).toEqual(['蔬菜', false]);
  }
});
