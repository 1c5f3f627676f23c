/*
 * Renders the statistics, the complaint list and the details against faked server answers and
 * checks what the user sees and which requests go out. Answers are given by path, as a value or as
 * a function that is called for each request, so a test can change them midway. After each action
 * that loads something the test waits for `settle` before it looks at the result.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { History } from '@zv/host';
import { Picker } from '@zv/legacy-kit';
import { createRef } from 'react';
import { FlatList, RefreshControl } from 'react-native';
import { answerServers } from '../../core/server/testing';
import { StoreContext, type Stores } from '../../core/session/useStore';
import { Chart } from '../../ui/chart';
import type { PieSeriesOption } from '../../ui/chart/options';
import { readFacts } from '../../ui/testing';
import { ComplaintStatistics } from './ComplaintStatistics';
import { datesMistake } from './list/filterRules';
import { StatisticalFeedBackDetails } from './list/StatisticalFeedBackDetails';
import { StatisticalFeedBackList } from './list/StatisticalFeedBackList';

jest.mock('../../core/server/postMethod');
// SummaryBlock reports its tap through `click`, so the stub offers just that function.
jest.mock('../../core/usage/tracking', () => ({ tracking: { click: jest.fn() } }));

/**
 * The cast hides that only two methods exist; a screen that calls another one fails with a
 * TypeError.
 */
const history = { push: jest.fn(), goBack: jest.fn() } as unknown as History;
/**
 * An empty async `act` lets resolved promises and the state updates that follow them finish.
 */
const settle = () => act(async () => {});
const none = '您暂未收到用户反馈，敬请期待';

describe('the statistics', () => {
  // The figures are a mix of numbers and a string, and two are equal, to cover both the conversion
  // and the order of equal slices. Together they make 10.
  const classes = [
    { typeId: 1, typeName: '包装破损', total: 2 },
    { typeId: 2, typeName: '品质问题特别多', total: '6' },
    { typeId: 3, typeName: '错发', total: 2 },
  ];
  // One object for all tests of this group. It is changed in place, as the store would be, so
  // `open` has to reset it.
  const starLens = { supplierId: '' as number | '' };

  // The given answers are spread last and so replace the defaults for the same path.
  async function open(answers: Record<string, unknown> = {}) {
    starLens.supplierId = '';
    const calls = answerServers({
      '/complaint/summary': [
        { title: '昨日客诉', num: 12, trendTitle: '较前日', trendNum: null },
        { title: '本周客诉', num: 34, trendTitle: '较上周', trendNum: '5' },
      ],
      '/complaint/fetchComplaintTrend': [{ dayKey: '03-01', total: 2 }],
      '/complaint/fetchSkuRanking': Array.from({ length: 6 }, (_, at) => ({
        typeName: `商品${at}`,
        total: 90 - at,
      })),
      '/complaint/fetchSubClassTotal': ({ typeId }: { typeId?: number }) =>
        typeId ? [{ typeName: `第${typeId}类之一`, total: 1 }] : classes,
      ...answers,
    });
    // Stands in for the dashboard, which calls `loadData` through this ref.
    const page = createRef<{ loadData: () => void }>();
    render(
      <StoreContext.Provider value={{ starLens } as unknown as Stores}>
        <ComplaintStatistics ref={page} history={history} />
      </StoreContext.Provider>,
    );
    await settle();
    return { calls, page };
  }
  // The ring is the last chart on the page; the trend comes before it.
  const ring = () => screen.UNSAFE_getAllByType(Chart).at(-1)!;
  // The index is a place on the ring, as the chart reports it, not an index into `classes`.
  const pressSlice = async (index: number) => {
    act(() => ring().props.onPress?.({ index }));
    await settle();
  };
  // Calls the label functions directly, with the slice of 6 and the total of 10, and returns both
  // lines of the middle.
  const centre = () => {
    const { data, label } = ring().props.option.series[0] as PieSeriesOption;
    const largest = data.find(({ value }) => value === 6)!;
    return label?.map(text => text?.(largest, 10));
  };

  test('a tap on a slice chooses its class, whatever its place in the list', async () => {
    await open();
    // The first class is chosen from the start, though no slice is highlighted and the middle
    // shows the total.
    expect(screen.getByText('第1类之一')).toBeOnTheScreen();
    expect(centre()).toEqual(['客诉总数', 10]);
    // Place 0 belongs to the largest slice, which is the second class in the list.
    await pressSlice(0);
    expect(screen.getByRole('radio', { name: '品质问题特别多(6)' })).toBeChecked();
    expect(screen.getByText('第2类之一')).toBeOnTheScreen();
    // 6 of 10 is 60.00%, and the name is cut after five characters.
    expect(centre()).toEqual(['60.00%', '品质问题特...']);
    // The same slice again: the highlight goes, but the class stays chosen and its subclasses stay
    // visible.
    await pressSlice(0);
    expect(centre()).toEqual(['客诉总数', 10]);
    expect(screen.getByText('第2类之一')).toBeOnTheScreen();
    // Of equal slices the later class comes first.
    await pressSlice(1);
    expect(screen.getByText('第3类之一')).toBeOnTheScreen();
  });

  test('a class without a figure counts as 0, and one without an id has no subclasses', async () => {
    // The answer has no `total` at all and a null `typeId`, and it would be given to a request for
    // subclasses too.
    const { calls } = await open({ '/complaint/fetchSubClassTotal': [{ typeName: '错发', typeId: null }] });
    expect(screen.getByRole('radio', { name: '错发(0)' })).toBeChecked();
    // Without an id the server would return the classes again.
    expect(calls.filter(({ path }) => path.endsWith('fetchSubClassTotal'))).toHaveLength(1);
    expect(screen.getByText('错发分类排行')).toBeOnTheScreen();
  });

  test('a single day is a level line, and a change that is no number counts as a fall of 0', async () => {
    await open();
    const [trend] = screen.UNSAFE_getAllByType(Chart);
    expect(trend!.props.option).toMatchObject({
      xAxis: { data: ['03-01', ''] },
      series: [{ data: [2, 2] }],
    });
    // The null change yields the only arrow for a fall; the '5' of the other card counts as
    // rising, or this query would find two.
    expect(screen.getByLabelText('下降')).toBeOnTheScreen();
    // Counts run down from 90, so the second product has 89.
    expect(readFacts()).toMatchObject({
      昨日客诉: '12',
      较前日: '0',
      本周客诉: '34',
      较上周: '5',
      商品1: '89',
    });
    // The sixth product, beyond the five rows shown at first.
    expect(screen.queryByText('商品5')).toBeNull();
    fireEvent.press(screen.getByRole('button', { name: '查看更多' }));
    expect(screen.getByText('商品5')).toBeOnTheScreen();
  });

  test('a refused reload keeps the figures, another period doesn’t; only an empty answer says that there are none', async () => {
    // The answer is read through a function, so that a later assignment reaches the next request.
    let trend: unknown = [{ dayKey: '03-01', total: 2 }];
    await open({ '/complaint/fetchComplaintTrend': () => trend });
    const choose = async (period: string) => {
      // The trend's header comes first among those with this period, so [0] picks its button.
      fireEvent.press(screen.getAllByRole('radio', { name: period })[0]!);
      await settle();
    };
    // In order: the trend has a chart (the ring is always the other one), a failure is shown, the
    // notice of no complaints is shown.
    const shown = () => [
      screen.UNSAFE_getAllByType(Chart).length > 1,
      screen.queryByText('加载失败，点击重试') !== null,
      screen.queryByText(none) !== null,
    ];
    trend = { ret: 0 };
    // This period is already chosen, so the tap is a reload of the same figures and the old ones
    // may stay.
    await choose('本月');
    expect(shown()).toEqual([true, false, false]);
    // Here the old figures would belong to the wrong period, so the failure takes their place.
    await choose('本周');
    expect(shown()).toEqual([false, true, false]);
    // An accepted answer without rows, unlike the refusal above.
    trend = [];
    await choose('昨日');
    expect(shown()).toEqual([false, false, true]);
  });

  test('no block keeps yesterday’s figures once another day has begun, even if nothing can be loaded', async () => {
    // Months count from 0. The page opens late in the evening, and the clock is then moved to the
    // next morning.
    jest.useFakeTimers({ now: new Date(2026, 11, 22, 22) });
    await open();
    const paths = ['summary', 'fetchComplaintTrend', 'fetchSkuRanking', 'fetchSubClassTotal'];
    // From here on every request is refused, so figures still on the page could only be
    // yesterday's.
    answerServers(Object.fromEntries(paths.map(path => [`/complaint/${path}`, { ret: 0 }])));
    jest.setSystemTime(new Date(2026, 11, 23, 7));
    fireEvent.press(screen.getAllByRole('radio', { name: '本月' })[0]!);
    await settle();
    // Only the trend was tapped, yet all four blocks fail: they share one `today`.
    expect(screen.getAllByText('加载失败，点击重试')).toHaveLength(4);
    // Fake timers outlast the test that installs them.
    jest.useRealTimers();
  });

  test('another city reloads every block once', async () => {
    const { calls, page } = await open();
    // Empties the array in place, because later requests are added to this same array.
    calls.splice(0);
    // Changing the store alone loads nothing; the page takes the city over in `loadData`.
    starLens.supplierId = 72;
    act(() => page.current?.loadData());
    await settle();
    // Five requests and no repeats. The one for the subclasses comes last, since its `typeId` is
    // known only once the classes have arrived.
    expect(calls.map(({ path, typeId }) => `${path.split('/')[2]} ${typeId ?? ''}`)).toEqual([
      'summary ',
      'fetchComplaintTrend ',
      'fetchSkuRanking ',
      'fetchSubClassTotal ',
      'fetchSubClassTotal 1',
    ]);
    expect(calls.every(({ supplierId }) => supplierId === 72)).toBe(true);
  });
});

describe('the list', () => {
  // Ten rows fill a page, as `pageSize` is 10. Page 1 starts at id 10.
  const rows = (from: number) =>
    Array.from({ length: 10 }, (_, at) => ({ id: from + at, skuName: `菜${from + at}` }));
  // Includes an id of 0 and a null entry, which the screen has to cope with.
  const options = {
    skus: [{ id: 0, name: '全部商品' }, null, { id: 7, name: '红富士苹果一级果' }],
    types: [{ id: 21, name: '包装破损' }],
  };

  test('a failed page is asked for again, and a filter chosen while it loads wins', async () => {
    let answer: () => unknown = () => rows(0);
    const calls = answerServers({
      '/complaint/fetchListOptions': options,
      '/complaint/fetchComplaintList': () => answer(),
    });
    // Leaves out the request for the options, whose path ends in 'Options'.
    const asked = () => calls.filter(({ path }) => path.endsWith('List'));
    render(<StatisticalFeedBackList history={history} params={{ supplierId: 5 }} />);
    await settle();
    // The list starts with this month and no product chosen.
    expect(asked()).toEqual([
      expect.objectContaining({ page: 0, pageSize: 10, dateType: 'month', skuId: '' }),
    ]);

    const reachEnd = () => fireEvent(screen.UNSAFE_getByType(FlatList), 'endReached', {});
    answer = () => Promise.reject(new Error('offline'));
    reachEnd();
    await settle();
    fireEvent.press(screen.getByText('加载失败，点击重试'));
    // Page 1 twice: the retry repeats the failed page and neither skips it nor starts again at 0.
    // This retry fails as well, which leaves the button for the next step.
    expect(asked().map(({ page }) => page)).toEqual([0, 1, 1]);
    await settle();

    let deliver = (_rows: unknown) => {};
    // This promise stays open until `deliver` is called, so the old page can arrive after the new
    // filter's rows.
    answer = () => new Promise(resolve => (deliver = resolve));
    fireEvent.press(screen.getByText('加载失败，点击重试'));
    fireEvent.press(screen.getByRole('button', { name: '全部商品' }));
    // Set while page 1 is still pending; only the request for the new filter gets this answer.
    answer = () => [{ id: 99, skuName: '苹果' }];
    fireEvent.press(screen.getByRole('radio', { name: '红富士苹果一级果' }));
    await settle();
    // The late rows 10 to 19 belong to the former filter and must be dropped.
    await act(async () => deliver(rows(10)));
    expect(asked().at(-1)).toMatchObject({ page: 0, skuId: 7, lawClass2Id: '' });
    expect(screen.getByRole('button', { name: '红富士苹果一级果' })).toBeOnTheScreen();
    // The new row is there; neither the old first page nor the late second one is.
    expect([screen.queryByText('苹果'), screen.queryByText('菜0'), screen.queryByText('菜10')]).toEqual([
      expect.anything(),
      null,
      null,
    ]);
    fireEvent.press(screen.getByRole('button', { name: '全部类型' }));
    fireEvent.press(screen.getByRole('radio', { name: '包装破损' }));
    await settle();
    // The second filter is added to the first, and the list starts again at page 0.
    expect(asked().at(-1)).toMatchObject({ page: 0, skuId: 7, lawClass2Id: 21 });
    expect(screen.getByRole('button', { name: '包装破损' })).toBeOnTheScreen();
  });

  test('a reset in the panel changes neither the rows nor the period shown above them', async () => {
    const calls = answerServers({
      '/complaint/fetchListOptions': options,
      '/complaint/fetchComplaintList': ({ page }: { page: number }) => rows(10 * page),
    });
    render(<StatisticalFeedBackList history={history} params={{ supplierId: 5 }} />);
    await settle();
    fireEvent.press(screen.getByRole('button', { name: '本月' }));
    fireEvent.press(screen.getByRole('radio', { name: '近半年' }));
    await settle();
    fireEvent.press(screen.getByRole('button', { name: '近半年' }));
    fireEvent.press(screen.getByRole('button', { name: '重置' }));
    // The reset shows in the panel only; it has not been confirmed.
    expect(screen.getByRole('radio', { name: '本月' })).toBeChecked();
    // Loading on and refreshing both have to use the applied filter, so the requests below still
    // say 'year'.
    fireEvent(screen.UNSAFE_getByType(FlatList), 'endReached', {});
    await settle();
    fireEvent(screen.UNSAFE_getByType(RefreshControl), 'refresh');
    await settle();
    // The end of the list is visible, so the next page loads as well.
    expect(calls.slice(-4)).toMatchObject([0, 1, 0, 1].map(page => ({ dateType: 'year', page })));
    // The button above the rows still names the applied period, and pressing it again closes the
    // panel.
    fireEvent.press(screen.getByRole('button', { name: '近半年' }));
    expect(screen.queryByText('确定')).toBeNull();
  });

  test('chosen dates are sent in seconds instead of the period', async () => {
    const calls = answerServers({
      '/complaint/fetchListOptions': options,
      '/complaint/fetchComplaintList': rows(0),
    });
    render(<StatisticalFeedBackList history={history} params={{ supplierId: 5 }} />);
    await settle();
    fireEvent.press(screen.getByRole('button', { name: '本月' }));
    // Local midnights, the first for the start and the second for the end.
    const days = [new Date(2026, 11, 1), new Date(2026, 11, 5)];
    // The pickers are looked up again for each day, so the second call uses the handler from after
    // the first update.
    for (const [at, day] of days.entries())
      act(() => screen.UNSAFE_getAllByType(Picker.DatePicker)[at]!.props.onOk(day));
    expect(screen.getByText('2026-12-05')).toBeOnTheScreen();
    fireEvent.press(screen.getByRole('button', { name: '确定' }));
    await settle();
    // A Date counts in milliseconds, the request in seconds.
    const [startTime, endTime] = days.map(day => +day / 1000);
    expect(calls.at(-1)).toMatchObject({ dateType: '', startTime, endTime, page: 0 });
  });

  test('options that failed to load can be loaded again in their panel', async () => {
    // Only the options fail; the list itself loads, and the filter buttons keep their general
    // names.
    let answer: () => unknown = () => Promise.reject(new Error('offline'));
    answerServers({
      '/complaint/fetchListOptions': () => answer(),
      '/complaint/fetchComplaintList': rows(0),
    });
    render(<StatisticalFeedBackList history={history} params={{ supplierId: 5 }} />);
    await settle();
    expect(screen.getByRole('button', { name: '全部类型' })).toBeOnTheScreen();
    fireEvent.press(screen.getByRole('button', { name: '全部商品' }));
    // Set before the tap, because the retry sends its request at once.
    answer = () => options;
    fireEvent.press(screen.getByText('加载失败，点击重试'));
    await settle();
    expect(screen.getByRole('radio', { name: '红富士苹果一级果' })).toBeOnTheScreen();
  });

  // Each row holds the expected message, the start and the end. Equal times are accepted, so a
  // range may be a single day.
  test.each([
    ['请选择起止时间', '', 5],
    ['请选择起止时间', 5, ''],
    ['请选择正确的结束时间', 6, 5],
    [undefined, 5, 5],
  ])('%s: from %s to %s', (mistake, startTime, endTime) => {
    expect(datesMistake({ skuId: '', lawClass2Id: '', dateType: '', startTime, endTime })).toBe(mistake);
  });

  test('the details show everything except the shop’s name', () => {
    const item = {
      id: 1,
      skuName: '番茄',
      merchantName: '小巷面馆',
      supplierName: '绿源',
      wareName: '一号仓',
      cityName: '北京',
      deliveryTimeStr: '2026-12-20',
      lawClass2Name: '品质',
      lawClass3Name: '压伤',
      content: '箱底压坏',
    };
    // The record comes in through `params`, and no server answers are set up.
    render(<StatisticalFeedBackDetails history={history} params={{ item }} />);
    // The two levels of the type are joined by a hyphen, and the shop's name is masked.
    expect(readFacts()).toMatchObject({
      问题类型: '品质-压伤',
      用户描述: '箱底压坏',
      商户名称: '****',
      商品名称: '番茄',
      商品来源: '绿源',
      仓库: '一号仓',
      城市: '北京',
      配送日期: '2026-12-20',
    });
    // The mask alone proves little: the name must not appear anywhere else on the screen either.
    expect(screen.queryByText('小巷面馆')).toBeNull();
  });
});
