/*
 * Tests the filter bar as a user meets it: they press entries by their visible names and read what
 * `onSelect` gets. Time is faked throughout, because the bar ignores presses that follow too soon;
 * `press` does the waiting, and `pressText` presses inside an open panel without waiting. The
 * shared `data` holds filters of six types over the same two-item menu, so one label can stand for
 * items of several filters.
 */
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { type ComponentProps, useState } from 'react';
import { Text } from 'react-native';
import { logUtils } from '../common/logUtils';
import { Portal } from '../overlays/Portal/Portal';
import { mockBackKey } from '../overlays/Portal/testing';
import type { FilterRecord } from './beans/filterTypes';
import { Filter } from './Filter';

type Props = ComponentProps<typeof Filter>;

const menu = [
  { key: 'a', label: '蔬菜', isDefault: true },
  { key: 'b', label: '水果' },
];
/**
 * An entry with `needQuery` brings no items of its own; they are asked for through
 * `getQueryItems`.
 */
const sub = (key: string) => ({ key, label: key, needQuery: true });
const data: FilterRecord[] = [
  { key: 'kind', type: 'multi_filter', label: '品类', data: { key: 'kind', menu } },
  { key: 'order', type: 'select_filter', label: '价格', data: { key: 'order', menu } },
  { key: 'more', type: 'level_one', label: '更多', data: [{ key: 'more', menu }] },
  { key: 'area', type: 'level_two', label: '区域', data: [{ key: 'g', category: [{ key: 'area', menu }] }] },
  { key: 'day', type: 'date_filter', label: '日期', data: { key: 'day' } },
  {
    key: 'store',
    type: 'level_zero',
    label: '门店',
    data: { key: 'store', type: 'sort', menu: [sub('餐厅'), sub('食堂')] },
  },
];
/**
 * One object for all renders, so that `activeSelect` keeps its identity when a test renders again.
 * Being given but empty, it also keeps the default items from being chosen at the start.
 */
const none = {};

const onSelect = jest.fn();
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
/** Waits until the bar takes presses again, and presses an entry. */
async function press(name: string | RegExp) {
  await pass(2000);
  // While a panel is open the header is drawn twice, on the page and in the modal, so a name can
  // match more than once.
  fireEvent.press(screen.getAllByRole('button', { name })[0]!);
  await pass(0);
}
const pressText = (text: string) => fireEvent.press(screen.getByText(text));
/**
 * Tells an open panel by its confirm button, so it says nothing about the calendar.
 */
const isOpen = () => screen.queryByText('确认筛选') !== null;
const chosen = () =>
  screen.queryAllByRole('checkbox', { checked: true }).map(({ props }) => props.accessibilityLabel);

beforeEach(() => {
  // Months count from 0: this is 20 December 2026. The calendar test relies on it when it presses
  // a day of that month.
  jest.useFakeTimers({ now: new Date(2026, 11, 20) });
  logUtils.setLogOpen(false);
  onSelect.mockClear();
});
afterEach(() => jest.useRealTimers());

const show = (props: Props = {}) =>
  render(<Filter data={data} activeSelect={none} onSelect={onSelect} {...props} />);

test('the bar takes one press in two seconds', async () => {
  show();
  await press('品类');
  // Comes right after the first press without a wait, so it must be ignored and the panel stays
  // open.
  fireEvent.press(screen.getAllByRole('button', { name: '品类' })[0]!);
  expect(isOpen()).toBe(true);
  await press('品类');
  expect(isOpen()).toBe(false);
  await press('品类');
  // A press on a toggle closes the open panel, and doesn't switch the toggle.
  await press('价格');
  expect([isOpen(), onSelect.mock.calls.length]).toEqual([false, 0]);
});

test('a press on a toggle switches between the first two items and doesn’t change the host’s record', async () => {
  const given = { itemIndex: -1, item: null };
  show({ activeSelect: { order: given } });
  // The entry takes the name of the chosen item, so every press has to look for the label left by
  // the press before: 价格, then 蔬菜, then 水果. The index goes from -1 to 0, 1 and back to 0.
  for (const name of ['价格', '蔬菜', '水果']) await press(name);
  expect(onSelect.mock.calls.map(([{ selectFilterItem }]) => selectFilterItem.itemIndex)).toEqual([0, 1, 0]);
  expect(given).toEqual({ itemIndex: -1, item: null });
});

test('onSelect gets a confirmed choice in every format, together with the choices in the other filters', async () => {
  show({ activeSelect: { order: { itemIndex: 1, item: menu[1] } } });
  await press('品类');
  pressText('蔬菜');
  // Marking an item in the panel isn't a choice yet; only confirming reports it.
  expect(onSelect).not.toHaveBeenCalled();
  pressText('确认筛选');
  expect(isOpen()).toBe(false);
  expect(screen.getByRole('button', { name: '蔬菜' })).toBeTruthy();
  // The same choice is expected in each format: whole records in `selectFilter`, keys with the
  // filter's type in `handledSelect`, and lists of keys in `serverActive`. There a single choice
  // is a list too (`order: ['b']`), and the untouched date filter gives an empty one.
  expect(onSelect.mock.calls).toEqual([
    [
      expect.objectContaining({
        activeFilterKey: 'kind',
        selectFilterItem: [menu[0]],
        selectFilter: { kind: [menu[0]], order: expect.anything() },
        handledSelectItem: { key: 'kind', filterType: 'multi_filter', data: ['a'] },
        handledSelect: expect.arrayContaining([{ key: 'order', filterType: 'select_filter', data: 'b' }]),
        serverActive: { kind: ['a'], order: ['b'], day: [] },
      }),
    ],
  ]);
});

test('a reset clears the panel, or brings back the default', async () => {
  const onReset = jest.fn();
  show({ onReset });
  await press('品类');
  pressText('水果');
  pressText('重置筛选');
  expect(chosen()).toEqual([]);
  // Rendered again with the panel still open, so the new `resetType` must work without opening it
  // anew.
  screen.rerender(<Filter {...{ data, onSelect, onReset }} activeSelect={none} resetType="default" />);
  pressText('水果');
  pressText('重置筛选');
  // 蔬菜 is the item with `isDefault`; 水果, pressed just before, must be gone.
  expect(chosen()).toEqual(['蔬菜']);
  expect(onReset.mock.calls).toEqual([[{ activeFilterKey: 'kind' }], [{ activeFilterKey: 'kind' }]]);
  // The bar shows the reset after the panel is closed.
  expect(screen.queryByRole('button', { name: '蔬菜' })).toBeNull();
  await press('品类');
  expect(screen.getByRole('button', { name: '蔬菜' })).toBeTruthy();
});

test.each(['更多', '区域'])('in “%s” a choice stays when the host renders at every onChange', async name => {
  let drawn = 0;
  function Host() {
    const [, setCount] = useState(0);
    drawn += 1;
    // The copy gives every record a new identity at each render, as a host does that builds its
    // filters inline.
    const fresh = JSON.parse(JSON.stringify(data));
    return <Filter data={fresh} activeSelect={none} onChange={() => setCount(count => count + 1)} />;
  }
  render(<Host />);
  await press(name);
  pressText('水果');
  screen.rerender(<Host />);
  expect(chosen()).toEqual(['水果']);
  // Guards against a loop in which `onChange` renders the host, and the new records set off
  // `onChange` again.
  expect(drawn).toBeLessThan(5);
});

// The host passes no `activeSelect`, so the filters start with their defaults and the bar itself
// must keep the choices while `data` is a new array at every render.
test('a choice stays when the host creates its filters at each render', async () => {
  function Host() {
    const [params, setParams] = useState({});
    const filters = [
      { key: 'kind', type: 'multi_filter', label: '品类', data: { key: 'kind', menu } },
      { key: 'order', type: 'select_filter', label: '价格', data: { key: 'order', menu } },
    ] as const;
    return (
      <>
        <Filter data={filters} onSelect={({ serverActive }) => setParams(serverActive)} />
        <Text>{JSON.stringify(params)}</Text>
      </>
    );
  }
  render(<Host />);
  // Both entries are called 蔬菜 at first, and the first one is the grid.
  await press('蔬菜');
  pressText('水果');
  pressText('确认筛选');
  // The grid now holds two items and no longer has exactly this name, so the press reaches the
  // toggle and moves it from `a` to `b`.
  await press('蔬菜');
  expect(screen.getByText('{"kind":["a","b"],"order":["b"]}')).toBeTruthy();
});

const kinds = [
  { key: 1, label: '蔬菜' },
  { key: 2, label: '水果' },
];
/**
 * The record as it may come back from a host that stored it: the same item, with the key '1'
 * instead of 1.
 */
const returned = { key: '1', label: '蔬菜' };
test.each<[string, object, unknown]>([
  ['a grid', { type: 'multi_filter', data: { menu: kinds } }, [returned]],
  ['rows', { type: 'flat_filter', data: { menu: kinds } }, [returned]],
  [
    'sorted rows',
    { type: 'sort_filter', data: [{ key: 'by', menu: kinds }] },
    { category: { key: 'by' }, item: returned },
  ],
  [
    'sub-categories',
    { type: 'level_zero', data: { type: 'sort', menu: [{ key: 'by', menu: kinds }] } },
    { active: { by: [returned] } },
  ],
])('%s show a choice whose key came back as a text', async (_, filter, choice) => {
  show({ data: [{ key: 'kind', label: '品类', ...filter } as FilterRecord], activeSelect: { kind: choice } });
  // A pattern, because the entry's name may hold more than the item's label.
  await press(/蔬菜/);
  const marked = [
    ...screen.queryAllByRole('checkbox', { checked: true }),
    ...screen.queryAllByRole('button', { selected: true }),
  ];
  // Panels mark a choice either as a checked checkbox or as a selected button, so both are
  // gathered. Exactly one may be marked.
  expect(marked.map(entry => within(entry).getByText(/./).props.children)).toEqual(['蔬菜']);
});

test('a grid reports its own keys', async () => {
  const data: FilterRecord[] = [{ key: 'kind', type: 'multi_filter', data: { key: 'kind', menu: kinds } }];
  show({ data, activeSelect: { kind: [returned] } });
  await press('蔬菜');
  pressText('水果');
  pressText('确认筛选');
  // The item was handed in with the key '1', but the answer must carry the menu's own number 1.
  expect(onSelect.mock.calls[0][0].serverActive).toEqual({ kind: [1, 2] });
});

test('null entries and frozen records break no panel', async () => {
  // The reviver runs from the innermost value outwards, so every array, however deep, gets a null
  // in front and every object is frozen. A panel that writes to its records would throw.
  const damaged = JSON.parse(JSON.stringify(data), (_, value) =>
    Object.freeze(Array.isArray(value) ? [null, ...value] : value),
  );
  show({ data: damaged, getQueryItems: async () => [null, ...menu] as never });
  for (const name of ['品类', '更多', '区域', '门店']) {
    await press(name);
    expect(screen.getByText('水果')).toBeTruthy();
    await press(name);
  }
  await press('价格');
  // The toggle must skip the null in front: its first item is still `a`.
  expect(onSelect.mock.calls[0][0].serverActive).toEqual({ order: ['a'], day: [] });
});

test('a choice stays when its categories arrive while the filter is open', async () => {
  const more = data[2]!;
  const activeSelect = { more: { more: [menu[1]] } };
  // The panel opens without categories, when the given choice matches no item yet. It must not be
  // dropped before the second render brings them.
  render(<Filter data={[{ ...more, data: [] } as FilterRecord]} activeSelect={activeSelect} />);
  await press('更多');
  screen.rerender(<Filter data={[more]} activeSelect={activeSelect} />);
  expect(chosen()).toEqual(['水果']);
});

test('a filter that is removed while it is open comes back closed', async () => {
  show();
  await press('品类');
  // The first round takes the open filter away and the second brings it back; it must be closed in
  // both.
  for (const filters of [data.slice(1), data]) {
    screen.rerender(<Filter data={filters} activeSelect={none} />);
    expect(isOpen()).toBe(false);
  }
});

test('the phone’s back key closes the calendar and its filter together', async () => {
  const pressBack = mockBackKey();
  render(
    <Portal>
      <Filter data={data} activeSelect={none} onSelect={onSelect} />
    </Portal>,
  );
  // The calendar has no 确认筛选 button for `isOpen` to find, so its state is read from the entry in
  // the bar.
  const isExpanded = () => screen.getByRole('button', { name: '日期' }).props.accessibilityState.expanded;
  await press('日期');
  await pass(1000);
  expect(isExpanded()).toBe(true);
  // True means that the key was handled, so the phone doesn't act on it as well.
  expect(pressBack()).toBe(true);
  await pass(1000);
  expect(isExpanded()).toBe(false);
  await press('日期');
  await pass(1000);
  fireEvent.press(screen.getByRole('button', { name: '2026年12月3日' }));
  pressText('确认');
  // A single pressed day is both the start and the end of the range.
  expect(onSelect.mock.calls[0][0].serverActive.day).toEqual(['2026-12-03', '2026-12-03']);
  await pass(1000);
  expect(screen.getByRole('button', { name: '2026年12月03日' })).toBeTruthy();
});

test('requested items are shown under their own entry, however late they arrive; a failed request is repeated', async () => {
  // Keeps the function that settles each request under its item's key, so the test decides when
  // and in which order the answers arrive.
  const answers: Record<string, (items: typeof menu | Error) => void> = {};
  const getQueryItems = jest.fn(
    ({ item }) =>
      new Promise<typeof menu>((resolve, reject) => {
        answers[item.key] = items => (items instanceof Error ? reject(items) : resolve(items));
      }),
  );
  show({ getQueryItems, renderEmpty: () => <Text>暂无门店</Text> });
  const answer = (key: string, items: typeof menu | Error) => act(async () => answers[key]!(items));
  const entry = (name: string) => fireEvent.press(screen.getByRole('tab', { name }));
  await press('门店');
  entry('食堂');
  // This answer arrives while 食堂 is selected, so its items must be kept but not shown there.
  await answer('餐厅', menu);
  expect(screen.queryByText('蔬菜')).toBeNull();
  await answer('食堂', new Error('offline'));
  expect(screen.getByText('暂无门店')).toBeTruthy();
  entry('餐厅');
  expect(screen.getByText('蔬菜')).toBeTruthy();
  entry('食堂');
  // Returning to the failed entry asks again, and while that request is running the empty view
  // must not be shown.
  expect(screen.queryByText('暂无门店')).toBeNull();
  // 餐厅 is asked for once, as its answer was kept; 食堂 twice, as the first request failed.
  expect(getQueryItems.mock.calls.map(([{ item }]) => item.key)).toEqual(['餐厅', '食堂', '食堂']);
});
