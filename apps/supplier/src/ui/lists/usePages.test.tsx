/*
 * Runs `usePages` and `RefreshList` together on small screens, with a fake server whose requests
 * stay open until the test ends them. A screen fetches through `ask`, which adds each request to
 * `requests`; the test then presses a text, pulls, or reports the end of the list, and answers or
 * fails a request by hand. `last()` looks up the newest request at each call, so a test that needs
 * an older one has to keep it in a variable before the next begins. The order in which requests
 * are settled is thus free, which the tests of late and overtaken answers rely on.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { loadingToast } from '@zv/toasts';
import { useState } from 'react';
import { FlatList, RefreshControl, Text } from 'react-native';
import { GetDateStr } from '../../core/format/dates';
import { useToday } from '../useToday';
import { RefreshList } from './RefreshList';
import { pullForMore, usePages } from './usePages';

interface Asked {
  month: string;
  page: number;
  /**
   * `undefined` plays a refusal, after which the list offers another try. `null` plays an answer
   * without rows, after which the list counts as empty.
   */
  answer: (answer: unknown) => Promise<void>;
  fail: () => Promise<void>;
}

/**
 * Stands for the message of a failed request. Tests count its calls to see whether the user was
 * told.
 */
const told = jest.fn();
let requests: Asked[];
beforeEach(() => {
  jest.useFakeTimers();
  requests = [];
  told.mockClear();
});
afterEach(() => jest.useRealTimers());

const ask = (month: string, page: number) =>
  new Promise<{ rows?: string[]; total?: string } | undefined>((resolve, reject) => {
    requests.push({
      month,
      page,
      // `act` lets React finish the resulting updates before the next expectation. The cast allows
      // answers outside the declared type, such as `null` or a plain array.
      answer: answer => act(async () => resolve(answer as never)),
      fail: () => act(async () => reject({ isUnanswered: true, tell: told })),
    });
  });

type Options = Parameters<typeof usePages>[2];

/** Bills of a month, whose header names the month and its total. */
function Bills(options: NonNullable<Options>) {
  const [month, setMonth] = useState('十一月');
  // `ask` gets the month of the current render, and `[month]` tells `usePages` when the rows
  // belong to another filter.
  const { list, answer, reload } = usePages(page => ask(month, page), [month], options);
  return (
    <>
      <Text onPress={() => setMonth('十二月')}>{`${month} ${answer?.total ?? '–'}`}</Text>
      <Text onPress={reload}>重新加载</Text>
      <RefreshList {...list} {...pullForMore} keyExtractor={row => row} item={row => <Text>{row}</Text>} />
    </>
  );
}

const press = (text: string) => act(async () => void fireEvent.press(screen.getByText(text)));
/**
 * Calls the control's handler directly, since no gesture exists here. It is another path than
 * pressing 重新加载: a pull fetches the first page only, a reload all loaded pages.
 */
const pull = () => act(async () => void screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
/**
 * Nothing is laid out in a test, so the end must be reported by hand. `RefreshList` then remembers
 * that the end is in view, as no scroll event follows to reset it.
 */
const toTheEnd = () => act(async () => void screen.UNSAFE_getByType(FlatList).props.onEndReached());
const last = () => requests.at(-1)!;

test('a new filter removes rows and totals at once, and ignores late answers for the old one', async () => {
  render(<Bills pageSize={1} />);
  await last().answer({ rows: ['旧账单'], total: '10.00' });
  expect(screen.getByText('十一月 10.00')).toBeTruthy();
  await press('重新加载');
  const late = last();
  await press('十一月 10.00');
  // The dash shows that the old total went with the filter, before the new month has an answer.
  expect(screen.getByText('十二月 –')).toBeTruthy();
  expect(screen.queryByText('旧账单')).toBeNull();
  expect(screen.getByText('加载中…')).toBeTruthy();
  expect(last()).toMatchObject({ month: '十二月', page: 1 });
  await last().answer({ rows: ['新账单'], total: '7.00' });
  // The old month's answer comes last on purpose: if the latest arrival won, 旧账单 would be back.
  await late.answer({ rows: ['旧账单'], total: '10.00' });
  expect(screen.getByText('十二月 7.00')).toBeTruthy();
  expect(screen.getByText('新账单')).toBeTruthy();
  expect(screen.queryByText('旧账单')).toBeNull();
});

test('a failure or a refusal never shows 暂无数据', async () => {
  render(<Bills />);
  await last().fail();
  expect(screen.queryByText('暂无数据')).toBeNull();
  await press('加载失败，点击重试');
  await last().answer(undefined);
  expect(screen.queryByText('暂无数据')).toBeNull();
  await press('加载失败，点击重试');
  await last().answer(null);
  expect(screen.getByText('暂无数据')).toBeTruthy();
  await press('重新加载');
  await last().answer({ rows: ['账单'] });
  await press('重新加载');
  await last().fail();
  expect(screen.getByText('账单')).toBeTruthy();
});

test.each([
  ['keep', '十一月 5.00', true],
  ['clear', '十一月 –', false],
] as const)('a failed reload with onFailure %s leaves %s', async (onFailure, header, hasRows) => {
  render(<Bills onFailure={onFailure} />);
  // Both ways to fail run on the same screen, so the second round starts from what the first has
  // left: the old rows with `keep`, an empty list with `clear`.
  for (const end of [() => last().answer(undefined), () => last().fail()]) {
    await press('重新加载');
    await last().answer({ rows: ['账单'], total: '5.00' });
    await press('重新加载');
    await end();
    expect(screen.getByText(header)).toBeTruthy();
    expect(screen.queryByText('账单') !== null).toBe(hasRows);
  }
});

test('a failed reload of shown rows has a message, unless a newer request has replaced it', async () => {
  render(<Bills />);
  await last().answer({ rows: ['账单'] });
  await press('重新加载');
  const overtaken = last();
  await press('重新加载');
  const ofOtherMonth = last();
  await overtaken.fail();
  await press('十一月 –');
  await last().answer({ rows: ['新账单'] });
  // This request was the newest of its month, but the change of month has replaced it too.
  await ofOtherMonth.fail();
  expect(told).not.toHaveBeenCalled();
  await press('重新加载');
  await last().fail();
  expect(told).toHaveBeenCalledTimes(1);
});

test('a failed reload right after something was sent has a message only after a pull', async () => {
  render(<Bills />);
  await last().answer({ rows: ['账单'] });
  await act(() => loadingToast.during(Promise.resolve()));
  // `told` isn't cleared between the rounds, so the counts add up: 0 after the button, then 1
  // after the pull.
  for (const [load, times] of [[() => press('重新加载'), 0] as const, [pull, 1] as const]) {
    await load();
    await last().fail();
    expect(told).toHaveBeenCalledTimes(times);
  }
});

test('with `waits` the first request is the first reload, for the newest filter', async () => {
  render(<Bills waits />);
  await press('十一月 –');
  expect(requests).toHaveLength(0);
  await press('重新加载');
  expect(requests.map(({ month }) => month)).toEqual(['十二月']);
});

test('with `endsShort`, a short later page ends the list', async () => {
  render(<Bills pageSize={2} endsShort />);
  await last().answer({ rows: ['1', '2'] });
  expect(screen.getByText('上拉加载更多')).toBeTruthy();
  await toTheEnd();
  // The text gives way to the spinner while page 2 is being fetched.
  expect(screen.queryByText('上拉加载更多')).toBeNull();
  await last().answer({ rows: ['3'] });
  expect(screen.getByText('没有更多啦')).toBeTruthy();
  // Page 2 had one row where two make a full page, so reaching the end again must not ask for page
  // 3.
  await toTheEnd();
  expect(requests.map(({ page }) => page)).toEqual([1, 2]);
});

test.each([
  [
    'reloaded while its next page is being fetched',
    async () => {
      await toTheEnd();
      await press('重新加载');
    },
  ],
  [
    'scrolled to its end during a reload',
    async () => {
      await press('重新加载');
      await toTheEnd();
    },
  ],
  // The rows are as high as before: React Native doesn't report the end again.
  [
    'reloaded after its last page',
    async () => {
      await toTheEnd();
      await last().answer({ rows: [] });
      await pull();
    },
  ],
])('a list %s still fetches its next page', async (_, happens) => {
  render(<Bills pageSize={1} />);
  await last().answer({ rows: ['1'] });
  await happens();
  await last().answer({ rows: ['1'] });
  // The test reports no further end after the reload's answer: the list has to ask for page 2 by
  // itself.
  expect(last().page).toBe(2);
  await last().answer({ rows: ['2'] });
  expect(screen.getByText('2')).toBeTruthy();
});

/**
 * Matches single digits only, which leaves out the header and the footers.
 */
const rows = () => screen.queryAllByText(/^\d$/).map(({ props }) => props.children);

test('a reload replaces all loaded pages or none; a pull fetches only the first page', async () => {
  render(<Bills pageSize={2} />);
  await last().answer({ rows: ['1', '2'], total: '10.00' });
  await toTheEnd();
  await last().answer({ rows: ['3', '4'] });
  for (const [failing, total, shown] of [
    [true, '10.00', ['1', '2', '3', '4']],
    [false, '7.00', ['0', '2', '3', '4']],
  ] as const) {
    await press('重新加载');
    const [first, second] = requests.slice(-2);
    expect([first!.page, second!.page]).toEqual([1, 2]);
    // Page 2 arrives first and must not show yet, or new rows would stand below old ones.
    await second!.answer({ rows: ['3', '4'] });
    expect(rows()).toEqual(['1', '2', '3', '4']);
    await (failing ? first!.answer(undefined) : first!.answer({ rows: ['0', '2'], total: '7.00' }));
    expect([screen.getByText(`十一月 ${total}`), rows()]).toEqual([expect.anything(), shown]);
  }
  requests = [];
  await pull();
  expect(requests.map(({ page }) => page)).toEqual([1]);
  await last().answer({ rows: ['0', '2'] });
  expect(rows()).toEqual(['0', '2']);
});

test('no row is skipped when the reload after a removed row has failed', async () => {
  render(<Bills pageSize={2} />);
  await last().answer({ rows: ['1', '2'] });
  act(() => screen.UNSAFE_getByType(RefreshList).props.pages.takeAway((row: string) => row === '1'));
  await press('重新加载');
  await last().fail();
  requests = [];
  await toTheEnd();
  // With row 1 gone, the server's first page is 2 and 3. Asking for page 2 straight away would
  // skip row 3, so the list starts again at page 1.
  await last().answer({ rows: ['2', '3'] });
  expect(requests.map(({ page }) => page)).toEqual([1, 2]);
});

test('after the last row was removed, the list is not called empty before the reload has ended', async () => {
  render(<Bills pageSize={1} />);
  await last().answer({ rows: ['1'] });
  act(() => screen.UNSAFE_getByType(RefreshList).props.pages.takeAway(() => true));
  await press('重新加载');
  expect(screen.queryByText('暂无数据')).not.toBeOnTheScreen();
  await last().answer({ rows: ['2'] });
  expect(rows()).toEqual(['2']);
});

test('a row that comes again with the next page is shown once, and the list fetches more', async () => {
  render(<Bills pageSize={2} />);
  await last().answer({ rows: ['1', '2'] });
  await toTheEnd();
  await last().answer({ rows: ['1', '2'] });
  // Page 2 brought nothing new, so the row count stays at 2 and the list goes on without another
  // report of the end.
  expect(last().page).toBe(3);
  await last().answer({ rows: ['2', '3'] });
  expect(rows()).toEqual(['1', '2', '3']);
});

test('a refused later page doesn’t end the list', async () => {
  render(<Bills pageSize={1} />);
  await last().answer({ rows: ['一'], total: '10.00' });
  await toTheEnd();
  await last().answer(undefined);
  expect(screen.getByText('一')).toBeTruthy();
  expect(screen.queryByText('没有更多啦')).toBeNull();
  await press('加载失败，点击重试');
  expect(last().page).toBe(2);
});

test('with onFailure clear a failed later page empties the list, and scrolling fetches nothing', async () => {
  render(<Bills pageSize={1} onFailure="clear" />);
  await last().answer({ rows: ['一'], total: '10.00' });
  await toTheEnd();
  await last().fail();
  expect(screen.queryByText('一')).toBeNull();
  // Without rows, `RefreshList` doesn't count the end as in view, so the number of requests stays
  // at two.
  await toTheEnd();
  expect(requests).toHaveLength(2);
  await press('加载失败，点击重试');
  expect(last().page).toBe(1);
});

/** Today's bills, until the user chooses another day. */
function BillsOfDay() {
  const [chosen, choose] = useState<string>();
  const today = useToday();
  const day = chosen ?? GetDateStr(0, today.now);
  // Until a day is chosen, the filter is the `today` object itself; afterwards it is the chosen
  // text, which a new day doesn't change.
  const { list } = usePages(page => ask(day, page), [chosen ?? today], { pageSize: 1 });
  return (
    <>
      <Text onPress={() => choose('2026-12-01')}>{day}</Text>
      <RefreshList {...list} item={row => <Text>{row}</Text>} />
    </>
  );
}

test('after midnight a reload shows the new day, a later page still the old one; a chosen day stays', async () => {
  const asked = () => requests.map(({ month, page }) => [month, page]);
  jest.setSystemTime(new Date('2026-12-22T23:00:00'));
  render(<BillsOfDay />);
  await last().answer(['旧账单']);
  jest.setSystemTime(new Date('2026-12-23T07:00:00'));
  // The clock has passed midnight, but the rows on screen are the old day's, so their next page
  // must be too.
  await toTheEnd();
  expect(screen.getByText('2026-12-22')).toBeTruthy();
  await pull();
  expect(asked().slice(1)).toEqual([
    ['2026-12-22', 2],
    ['2026-12-23', 1],
  ]);
  expect([screen.getByText('2026-12-23'), screen.queryByText('旧账单')]).toEqual([expect.anything(), null]);
  await press('2026-12-23');
  jest.setSystemTime(new Date('2026-12-24T07:00:00'));
  await last().answer(['账单']);
  await pull();
  // One request comes from choosing the day, the other from the pull.
  expect(asked().slice(3)).toEqual(Array(2).fill(['2026-12-01', 1]));
  expect(screen.getByText('账单')).toBeTruthy();
});
