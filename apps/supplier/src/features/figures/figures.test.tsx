/*
 * Checks the statistics screens and the dashboard through what the user sees and what the servers
 * are asked. `answerServers` maps a path to an answer, or to a function that makes one, and
 * returns the list of recorded requests. `draw` puts an element under a store that is new for each
 * test, so a test can fill that store before or after drawing. Many cases guard against stale
 * figures: after a change of city, task or period, the old ones must not stand under the new name.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { History, LifeCycle } from '@zv/host';
import { Picker } from '@zv/legacy-kit';
import dayjs from 'dayjs';
import { runInAction } from 'mobx';
import { createRef } from 'react';
import { FlatList, PixelRatio, StyleSheet } from 'react-native';
import { answerServers } from '../../core/server/testing';
import { sessionStores } from '../../core/session/sessionStores';
import { StoreContext, type Stores } from '../../core/session/useStore';
import { readFacts } from '../../ui/testing';
import { NewCount } from './count/NewCount';
import { IndicatorsManagement } from './IndicatorsManagement';
import { NewCityDistribution } from './NewCityDistribution';
import { NewCountDetail } from './realtime/NewCountDetail';
import { NewCountMessage } from './realtime/NewCountMessage';
import { NewCountMore } from './realtime/NewCountMore';
import { StarLens } from './StarLens';
import { StarLensBusinessTab } from './StarLensBusinessTab';
import { StarLensOverviewTab } from './StarLensOverviewTab';
import { StarLensTarget } from './StarLensTarget';
import { StatisticalDetail } from './StatisticalDetail';
import { StarLensStore } from './store/StarLensStore';
import { TargetManagement } from './TargetManagement';
import { trendLabel } from './trendChart';
import { Item } from './widgets/Item';
import { RealTimeItem } from './widgets/RealTimeItem';

// Jest lifts these calls above the imports, so the screens already get the mocks when they load.
// The tracking mock offers only `click`; a screen that calls another tracking function needs it
// added here.
jest.mock('../../core/server/postMethod');
jest.mock('../../core/server/clients');
jest.mock('../../core/usage/tracking', () => ({ tracking: { click: jest.fn() } }));

const history = { push: jest.fn(), goBack: jest.fn() } as unknown as History;
let store: StarLensStore;
beforeEach(() => {
  // Clears the recorded calls of the shared `history` too, so a count such as one `goBack` belongs
  // to a single test.
  jest.clearAllMocks();
  store = new StarLensStore();
});

/**
 * Reads `store` when called, so it takes the one made for the running test. The other stores are
 * the shared session ones.
 */
const draw = (element: React.ReactNode) =>
  render(
    <StoreContext.Provider value={{ ...sessionStores, starLens: store } as Stores}>
      {element}
    </StoreContext.Provider>,
  );

// Weeks begin on Sunday and 1 January always falls in week 1. So 7 January 2017, a Saturday, is in
// week 1 and the 8th in week 2. The count restarts at New Year: 30 December 2019 is in week 53,
// though 1 January 2020, two days later, is in week 1. Keys may be numbers or strings.
test.each([
  [20191230, 2, '19年第53周'],
  ['20200101', 2, '20年第1周'],
  ['20200106', 2, '20年第2周'],
  ['20170107', 2, '17年第1周'],
  ['20170108', 2, '17年第2周'],
  ['20200106', 3, '01月'],
  ['20200106', 1, '01-06'],
] as const)('the point of %s in period %d is labelled %s', (key, period, label) => {
  expect(trendLabel(key, period)).toBe(label);
});

// No change counts as a rise. A bare '-' is not a number and gets no arrow, yet its text has the
// colour of a fall.
test.each([
  ['5%', '上升'],
  ['0', '上升'],
  ['-0.5', '下降'],
  ['-', undefined],
])('a change of %s is drawn as %s', (ratio, direction) => {
  render(<Item item={{ title: '销售数量', value: 7, ratio, ratioStr: '0.5%' }} />);
  // Collects whichever arrows are present, so drawing both would fail as well.
  expect(['上升', '下降'].filter(label => screen.queryByLabelText(label))).toEqual(
    direction ? [direction] : [],
  );
  expect(screen.getByText('0.5%')).toHaveStyle({ color: direction === '上升' ? '#0DAF52' : '#FF4E21' });
});

// An explanation is a plain text or an object with `desc`; an object with only a title counts as
// none. The pair of call counts also proves that one tap never runs both handlers.
test.each([
  ['an explanation', '含税', true],
  ['an explanation with its own heading', { title: '口径', desc: '含税' }, true],
  ['no explanation', null, false],
  ['an explanation without text', { title: '口径' }, false],
  ['an empty explanation', '', false],
])('a tap on a title with %s opens the explanation, or else the figures', (_name, info, isExplained) => {
  const [onInfoClick, onClick] = [jest.fn(), jest.fn()];
  render(<Item item={{ title: '入库金额', info }} onInfoClick={onInfoClick} onClick={onClick} />);
  fireEvent.press(screen.getByText('入库金额'));
  expect([onInfoClick.mock.calls.length, onClick.mock.calls.length]).toEqual(isExplained ? [1, 0] : [0, 1]);
});

// Each rendering uses up one mocked font scale. Font size times scale is the size on the screen,
// and that must stay about equal for the 40 characters. Rounding to whole points may add almost
// one point, hence the margin.
test('a long figure is no wider when the phone’s text size is large', () => {
  const value = '2216744.49'.repeat(4);
  const [usual, large] = [1, 1.3].map(scale => {
    jest.spyOn(PixelRatio, 'getFontScale').mockReturnValueOnce(scale);
    render(<Item item={{ title: '入库金额', value }} />);
    return StyleSheet.flatten(screen.getByText(value).props.style).fontSize * scale;
  });
  // Sizes are whole points.
  expect(large).toBeLessThan(usual! + 1);
});

describe('the configuration of the overview', () => {
  const titles = Array.from({ length: 11 }, (_, at) => `指标${at + 1}`);
  // Sets the available and the chosen indicators in one MobX action, so observers never see one
  // without the other. Eleven titles are enough to go past the limit of nine.
  const fill = (chosen: string[]) =>
    runInAction(() =>
      Object.assign(store, {
        dataIndicators: [{ title: '销售', rows: titles.map(title => ({ title })) }],
        overviewIndicatorsName: chosen,
      }),
    );

  test('can’t be edited before the indicators have loaded, so that saving never wipes the choice', async () => {
    draw(<IndicatorsManagement history={history} params={{}} />);
    // With nothing loaded the press has no effect: the button still reads 编辑 and not 保存.
    fireEvent.press(screen.getByText('编辑'));
    expect(screen.getByText('编辑')).toBeOnTheScreen();
    await waitFor(() => fill(['指标2']));
    fireEvent.press(screen.getByText('编辑'));
    fireEvent.press(screen.getByRole('checkbox', { name: '指标1', checked: false }));
    fireEvent.press(screen.getByText('保存'));
    // A new choice goes to the end, so the saved order is the order of choosing and not that of
    // the group.
    expect([...store.overviewIndicatorsName]).toEqual(['指标2', '指标1']);
    expect(history.goBack).toHaveBeenCalledTimes(1);
  });

  // Nine are chosen, so the press on 指标10 is ignored. Dropping 指标3 leaves eight, and the same
  // press then works.
  test('a tenth indicator can’t be chosen', () => {
    fill(titles.slice(0, 9));
    draw(<IndicatorsManagement history={history} params={{}} />);
    fireEvent.press(screen.getByText('编辑'));
    // A function, so that each use finds the checkbox as it is after the last redraw.
    const tenth = () => screen.getByRole('checkbox', { name: '指标10' });
    fireEvent.press(tenth());
    expect(tenth()).not.toBeChecked();
    // A chosen indicator has more than one checkbox, hence the first match here and the two
    // checked ones expected below.
    fireEvent.press(screen.getAllByRole('checkbox', { name: '指标3' })[0]!);
    fireEvent.press(tenth());
    expect(screen.getAllByRole('checkbox', { name: '指标10', checked: true })).toHaveLength(2);
  });
});

test('the goods of one city never show under the name of another', async () => {
  // One answer for each request in turn: data with null entries in its lists, which the page must
  // skip, then a refusal, then no data at all. The refusal leads to the retry text and the null to
  // 暂无数据.
  const answers = [
    {
      trendList: [null, { dateKey: 20261222, dataVal: 3 }],
      cityData: { title: '城市分布', titles: ['城市'], data: [{ col0: '北京' }] },
      skuData: { title: '商品分布', titles: ['商品'], data: [null, { col0: '番茄' }] },
    },
    { ret: 0 },
    null,
  ];
  const calls = answerServers({ '/fetchDetailV2': () => answers.shift() });
  runInAction(() => Object.assign(store, { citiesList: [{ cityId: 2, cityName: '上海', supplierId: 72 }] }));
  const params = {
    item: { title: '销售数量', reportType: 1 },
    datekeyStr: '2026-12',
    periodType: 3 as const,
  };
  draw(<StatisticalDetail history={history} params={params} />);
  expect(await screen.findByText('番茄')).toBeOnTheScreen();
  act(() => screen.UNSAFE_getByType(Picker).props.onOk([2]));
  // Checked right after the choice, before the next answer: the old goods may still be mounted,
  // but must be hidden. After the failure they must be gone altogether.
  expect(screen.getByText('番茄')).not.toBeVisible();
  const again = await screen.findByText('加载失败，点击重试');
  // The rest of the page stays, and the user can still choose another city.
  const expectTheRest = () => {
    expect(screen.queryByText('番茄')).toBeNull();
    expect(screen.getByText('北京')).toBeVisible();
    expect(screen.UNSAFE_getByType(Picker)).toBeTruthy();
  };
  expectTheRest();
  fireEvent.press(again);
  expect(await screen.findByText('暂无数据')).toBeOnTheScreen();
  expectTheRest();
  // The month '2026-12' is sent as its first day. Choosing 上海 changes `skuCityId` and
  // `supplierId`, while `cityId` stays empty, so the city table keeps its scope. The list also has
  // to match in length, so there are exactly three requests.
  const common = { datekey: '2026-12-01', dateType: 3, cityId: '', reportType: 1 };
  expect(calls).toMatchObject([
    { ...common, supplierId: '', skuCityId: '' },
    { ...common, supplierId: 72, skuCityId: 2 },
    {},
  ]);
});

test('cities that failed to load can be reloaded, and 全部 can be chosen meanwhile', async () => {
  // Read anew at each request, so assigning another function later brings the server back.
  let answer: () => unknown = () => Promise.reject(new Error('offline'));
  answerServers({ '/getCity': () => answer() });
  // Starts the failing load before the page is drawn, as the page then shows the state that the
  // store holds.
  void store.fetchCityList();
  draw(<NewCityDistribution history={history} params={{}} />);
  const again = await screen.findByText('加载失败，点击重试');
  expect(screen.getByRole('radio', { name: '全部' })).toBeOnTheScreen();
  answer = () => ({ cityList: [{ cityId: 2, cityName: '上海' }] });
  fireEvent.press(again);
  fireEvent.press(await screen.findByRole('radio', { name: '上海' }));
  expect(store.selectedCityId).toBe(2);
});

test('a long list of shops draws more rows as the user scrolls, down to the last', () => {
  const company = Array.from({ length: 50 }, (_, id) => ({ id, name: `商户${id + 1}` }));
  render(<NewCountMore history={history} params={{ title: '商户下单', company }} />);
  // The digit in the pattern keeps the heading 商户下单 out of the count.
  const shown = () => screen.getAllByText(/^商户\d/).length;
  const counts = [shown()];
  // Rows come in steps of 15 and the last step adds only 5. The limit of nine counts ends the loop
  // if the list stops growing.
  while (counts.at(-1)! < 50 && counts.length < 9) {
    fireEvent(screen.UNSAFE_getByType(FlatList), 'endReached');
    counts.push(shown());
  }
  expect(counts).toEqual([15, 30, 45, 50]);
});

// 9 December 2026 is a Wednesday. The request carries Saturday the 12th, the last day of its week.
test('the details of a week’s indicator are for the same week, whichever day was chosen', async () => {
  const calls = answerServers({ '/fetchDetailV2': {} });
  const params = { item: { title: '销售数量' }, datekeyStr: '2026-12-09', periodType: 2 as const };
  draw(<StatisticalDetail history={history} params={params} />);
  expect(await screen.findByText('暂无数据')).toBeOnTheScreen();
  expect(calls).toMatchObject([{ datekey: '2026-12-12', dateType: 2 }]);
});

test('a page of the dashboard loads its data when it is first shown, unless another page has loaded them', async () => {
  const calls = answerServers({
    '/querySupplierDeductionMoney': 0,
    '/classlist': [],
    '/getCity': { cityList: [] },
    '/fetchSummaryV2': [{ title: '销售', rows: [{ title: '销售数量', value: 7 }] }],
  });
  // A mock component, so its calls tell whether the page has been rendered at all.
  const Complaints = jest.fn(() => null);
  draw(<StarLens history={history} params={{}} Complaints={Complaints} />);
  expect(await screen.findByText('销售数量')).toBeOnTheScreen();
  // The second tab shows the same indicators, so the number of requests must not rise when it
  // opens. The complaints page must not render before its own tab is pressed.
  const asked = calls.length;
  fireEvent.press(screen.getByRole('tab', { name: '经营效果' }));
  expect(screen.getByText('销售数量')).toBeOnTheScreen();
  expect([calls.length, Complaints.mock.calls.length]).toEqual([asked, 0]);
  fireEvent.press(screen.getByRole('tab', { name: '用户反馈' }));
  expect(Complaints).toHaveBeenCalled();
});

test('a user who has chosen no indicators isn’t told that there are none', async () => {
  const rows = [{ title: '销售数量', value: 7 }];
  answerServers({
    '/querySupplierDeductionMoney': 0,
    '/classlist': [],
    '/fetchSummaryV2': [{ title: '销售', rows }],
  });
  draw(<StarLensOverviewTab history={history} />);
  expect(await screen.findByText('销售数量')).toBeOnTheScreen();
  // Emptying the choice must remove the indicator without bringing up 暂无数据, since the data are
  // there. The pattern looks for both texts at once.
  act(() => store.setOverviewIndicatorsName([]));
  expect(screen.queryAllByText(/^(销售数量|暂无数据)$/).length).toBe(0);
});

// At 22:00 on the 23rd, yesterday is the 22nd, and coming back on the same day must ask for
// nothing. At 7:00 on the 24th yesterday is the 23rd, so the week is loaded again up to that day
// and not to its Saturday.
test('on the next morning the dashboard loads the week up to the new yesterday, whichever screen was open', async () => {
  jest.useFakeTimers({ now: new Date(2026, 11, 23, 22) });
  const calls = answerServers({
    '/querySupplierDeductionMoney': 0,
    '/classlist': [],
    '/getCity': { cityList: [] },
    '/fetchSummaryV2': [],
  });
  store.setPeriodType(2);
  const ref = createRef<LifeCycle>();
  draw(<StarLens ref={ref} history={history} params={{}} Complaints={() => null} />);
  // Lets the answers of the first load arrive before the requests are counted.
  await act(async () => {});
  // Empties the array in place, because the fake server keeps adding to this same one.
  calls.length = 0;
  const comeBack = () => act(async () => ref.current?.componentDidAppear?.());
  await comeBack();
  expect(calls).toEqual([]);
  jest.setSystemTime(new Date(2026, 11, 24, 7));
  await comeBack();
  expect(calls).toContainEqual(expect.objectContaining({ dateType: 2, datekey: '2026-12-23' }));
  jest.useRealTimers();
});

// 库存 is the second tab, and the next period has only one group. The selection must fall back to 销售
// and not point past the end.
test('the first group shows when the next period lacks the chosen one', async () => {
  const groups = ['销售', '库存'].map(title => ({ title, rows: [{ title: `${title}数量` }] }));
  answerServers({ '/fetchSummaryV2': () => groups });
  draw(<StarLensBusinessTab history={history} />);
  const chosen = () => screen.getByRole('tab', { selected: true });
  fireEvent.press(await screen.findByRole('tab', { name: '库存' }));
  expect(chosen()).toHaveTextContent('库存');
  // Replaces the earlier answer for this path, and the new period then sets off the load.
  answerServers({ '/fetchSummaryV2': () => groups.slice(0, 1) });
  act(() => store.setPeriodType(3));
  await waitFor(() => expect(chosen()).toHaveTextContent('销售'));
});

test('the dashboard tells how far each target is reached, and by which measure', () => {
  // Taken from today's date, because the headings name the current year and month.
  const [year, month] = [dayjs().format('YYYY'), dayjs().format('MM')];
  // A year's figures lie under `dateValue` by year, while a month's stand directly on the target.
  const reached = (sum: number, activityIndexStr: string) => ({ sum, target: 500, activityIndexStr });
  runInAction(() => {
    store.salesTargetByYear = [{ targets: { 9: { dateValue: { [year]: reached(30, '年销售') } } } }];
    store.salesTargetByMonth = [{ targets: { 9: reached(4, '月销售') } }];
    // 178 of 600 would be 29.67%, so the expected 35.60% can only come from `complateRate`.
    const task = { activityId: 1, activityName: '任务', factSaleMonth: 178, predictSaleMonth: 600 };
    store.saleTaskList = [{ ...task, complateRate: 0.356, activityIndexStr: '配送商户数' }];
  });
  draw(<TargetManagement history={history} />);
  expect(readFacts(`${year}年目标达成`)).toMatchObject({ '30.00/500.00': '年销售' });
  expect(readFacts(`${month}月目标达成`)).toMatchObject({ '4.00/500.00': '月销售' });
  expect(readFacts('任务')).toMatchObject({
    '(已完成35.60%)': '178.00/600.00',
    '178.00/600.00': '配送商户数',
  });
});

test('the figures of one sales task never show under the name of another, even if that one fails to load', async () => {
  const targets = [{ targets: { 9: { sum: 90, target: 200, rate: 0.45, dateValue: { 20261201: 70 } } } }];
  answerServers({
    '/salestask/stats': [1, 2].map(activityId => ({ activityId, activityName: `任务${activityId}` })),
    '/fetchSalesTargetsList': ({ activity }: { activity?: unknown }) =>
      activity === 1 ? targets : Promise.reject(new Error('offline')),
  });
  // The city, the kind of target and the task list are set before drawing, so the page opens on
  // the first task.
  store.setSelectedCity({ cityId: 1, cityName: '北京', supplierId: 7101 });
  store.setTargetType(3);
  await store.getSalesTask();
  draw(<StarLensTarget history={history} params={{}} />);
  expect(await screen.findByText('20261201')).toBeOnTheScreen();
  // The total shows 90 of 200 as 45.00%. The single day is measured against the same target: 70 of
  // 200 is 35.00%.
  expect(readFacts()).toMatchObject({
    销售流水: '任务1',
    '(已完成45.00%)': '90.00/200.00',
    20261201: '70.00',
    '70.00': '35.00%',
  });
  act(() => store.setSelectedTask(2));
  // Runs before the failed answer arrives, so the old day must vanish with the choice itself. The
  // pattern further down covers both 90.00 and 70.00.
  expect(screen.queryByText('20261201')).toBeNull();
  expect(await screen.findByText('加载失败，点击重试')).toBeOnTheScreen();
  expect(screen.queryByText(/^[79]0.00/)).toBeNull();
  // After the failure the user can still move to a month's target, and the heading follows.
  act(() => {
    store.setTargetType(2);
    store.setTaskDate('2026', '03');
  });
  expect(screen.getByText('2026年03月目标达成')).toBeOnTheScreen();
});

test('today’s orders are sorted anew at each press, largest first', async () => {
  const calls = answerServers({
    '/supplierRealtimeDataDetail': { city: [{ id: 1, name: '北京', shopNum: 2 }] },
  });
  draw(<NewCountDetail history={history} params={{ cityId: 1, supplierId: 7101 }} />);
  await screen.findByText('城市分布');
  for (const title of ['下单数量', '下单数量', '下单金额']) {
    // Matches only the start of the name, so the button may carry more text after its title.
    fireEvent.press(screen.getByRole('button', { name: new RegExp(`^${title}`) }));
    await waitFor(() => expect(screen.getByText('北京')).toBeOnTheScreen());
  }
  // The first request comes from opening the page. A newly pressed column starts with the largest;
  // pressing it again turns the order round, and the next column starts with the largest again.
  expect(calls.map(({ orderBy, ascDesc }) => `${orderBy} ${ascDesc}`)).toEqual([
    '4 desc',
    '5 desc',
    '5 asc',
    '6 desc',
  ]);
  // The answer holds cities only, so the table of goods must be left out.
  expect(screen.queryByText('下单明细')).toBeNull();
});

// All three lists are passed each time and `title` picks one. Their names differ, so drawing the
// wrong list would fail.
test.each([
  ['城市分布', { 城市名称: '北京', 下单商户数: '2' }],
  ['下单明细', { 商品名称: '番茄' }],
  ['商户下单', { 商户名称: '小满面馆', 商户地址: '南街1号' }],
])('today’s orders by %s show the ordered quantity and amount', (title, own) => {
  const figures = { id: 9, shopNum: 2, orderNum: 30, amountNum: 400, shopAddress: '南街1号' };
  const [city, sku, company] = ['北京', '番茄', '小满面馆'].map(name => [{ ...figures, name }]);
  draw(<NewCountMore history={history} params={{ title, city, sku, company }} />);
  expect(readFacts()).toMatchObject({ ...own, 下单数量: '30', 下单金额: '400' });
});

// The id names cross over: row 9 is sent as `companyId` when a sku was tapped, and as `skuId` when
// a company was. A sku leads to shops, a company to goods.
test.each([
  ['sku', '/supplierRealtimeDataShopDetail', 'companyId', { 商户名称: '小满面馆', 商户地址: '南街1号' }],
  ['company', '/supplierRealtimeDataSkuDetail', 'skuId', { 商品名称: '番茄' }],
] as const)('a tapped %s shows only its own orders of today', async (type, path, id, others) => {
  const figures = { orderNum: 30, amountNum: 400 };
  const company = [{ ...figures, id: 1, name: '小满面馆', shopAddress: '南街1号' }];
  const calls = answerServers({ [path]: { company, sku: [{ ...figures, id: 2, name: '番茄' }] } });
  draw(<NewCountMessage history={history} params={{ value: '甲', row: { id: 9, name: '甲' }, type }} />);
  // Both lists in the answer contain a 30, and `findByText` fails on two matches. It therefore
  // also proves that only one list is drawn.
  await screen.findByText('30');
  expect(readFacts()).toMatchObject({ ...others, 下单数量: '30', 下单金额: '400' });
  expect(calls).toMatchObject([{ [id]: 9 }]);
});

test('a figure of today stands beside its change against yesterday’s', () => {
  render(<RealTimeItem item={{ title: '下单金额', value: 400, percent: 12 }} />);
  expect(readFacts()).toMatchObject({ 下单金额: '400', 环比昨日: '12%' });
});

test('when the server refuses today’s orders the page offers another try, not 暂无数据', async () => {
  // The refusal must offer the retry, and only the null after it counts as no data.
  const answers = [{ ret: 0 }, null];
  answerServers({ '/supplierRealtimeDataDetail': () => answers.shift() });
  draw(<NewCountDetail history={history} params={{}} />);
  fireEvent.press(await screen.findByText('加载失败，点击重试'));
  expect(await screen.findByText('暂无数据')).toBeOnTheScreen();
});

test('the older statistics screen reloads everything each time it appears, and begins with the first class', async () => {
  // Times are in seconds. The end in 2099 keeps the task 进行中 for as long as these tests are likely
  // to run.
  const task = (activityId: number) => ({
    activityId,
    activityName: `任务${activityId}`,
    complateRate: 0.356,
    beginTime: new Date(2026, 2, 1).getTime() / 1000,
    endTime: new Date(2099, 2, 31).getTime() / 1000,
    predictSaleMonth: 500,
    factSaleMonth: 178,
  });
  const calls = answerServers({
    '/monthstats': { saleMoney: 200, realSaleMoney: 301 },
    '/querySupplierDeductionMoney': 80,
    '/fetchSummaryV2': [{ title: '销售', rows: [{ title: '销售数量', value: 7 }] }],
    '/classlist': [{ id: 5, name: '蔬菜' }],
    '/salestask/stats': [task(1), task(2), task(3)],
  });
  const ref = { current: null as import('@zv/host').LifeCycle | null };
  draw(<NewCount ref={ref} history={history} />);
  // Appearing calls `loadAll`, which starts the requests; the mount alone asks the server for
  // nothing.
  await waitFor(() => ref.current?.componentDidAppear?.());
  expect(await screen.findByText('任务2')).toBeOnTheScreen();
  // 301 of 200 is 150.5%, shown as 150.00%, so the fraction is dropped.
  for (const text of ['150.00%', '总目标200', '罚款 80']) expect(screen.getByText(text)).toBeOnTheScreen();
  // Three tasks were sent but two are drawn, so each text stands there twice until 查看更多 is
  // pressed.
  for (const text of ['35.60%', '总目标500']) expect(screen.getAllByText(text)).toHaveLength(2);
  expect(readFacts()).toMatchObject({
    供应商销售目标: '蔬菜',
    任务1: '进行中',
    活动有效期: '2026/03/01-2099/03/31',
  });
  fireEvent.press(screen.getByText('查看更多 '));
  expect(screen.getByText('任务3')).toBeOnTheScreen();
  // Four requests go out together, and the tasks follow once 蔬菜 has become the chosen class.
  // Comparing the whole list also rules out repeated requests.
  expect(calls.map(({ path }) => path)).toEqual([
    '/monthstats',
    '/querySupplierDeductionMoney',
    '/fetchSummaryV2',
    '/classlist',
    '/salestask/stats',
  ]);
  expect(calls[4]).toMatchObject({ class1Id: 5, class2Id: -1 });
});
