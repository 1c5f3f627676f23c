/*
 * Tests the picker in three layers: the adapter's tabs and completeness for given paths, the
 * initial path built by `getInitializedConfig`, and the drawn panel with presses and delayed
 * answers. The panel tests share `draw`, which records the callbacks as texts in `heard`, and
 * `tabs`, which reads the row of tabs back as one string with a star after the selected one.
 * Timers are fake, so an answer to a request is seen only after `answered` has been awaited.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type CascadeEntry, FlatPickerAdapter } from './FlatPickerAdapter';
import { FlatPickerView, type FlatPickerViewProps } from './FlatPickerView';
import { getInitializedConfig } from './getInitializedConfig';

const entry = (value: string, children?: CascadeEntry[]): CascadeEntry => ({ label: value, value, children });
/**
 * Builds new entries on each call, because the picker writes requested children into the tree it
 * is given, and the tests must not share such changes.
 */
const tree = () => [
  entry('蔬菜', [entry('叶菜', [entry('菠菜'), entry('生菜')]), entry('根茎')]),
  entry('鸡蛋'),
];
const lazy = (value: string): CascadeEntry => ({ ...entry(value), needQuery: true });

interface Node {
  type: unknown;
  props: { role?: string; children?: unknown };
}

let log: jest.SpyInstance;
beforeEach(() => {
  jest.useFakeTimers();
  // Keeps the messages for developers out of the output and lets the tests check whether one was
  // logged.
  log = jest.spyOn(console, 'error').mockImplementation(() => {});
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test.each([
  [[], '请选择', false],
  [['蔬菜'], '蔬菜 请选择', false],
  [['蔬菜', '根茎'], '蔬菜 根茎', true],
  [['蔬菜', '叶菜', '菠菜'], '蔬菜 叶菜 菠菜', true],
])('the tabs of the path %j', (value, tabs, isChooseAll) => {
  const adapter = new FlatPickerAdapter({ data: tree(), value });
  expect(adapter.tabs.map(({ label }) => label).join(' ')).toBe(tabs);
  expect(adapter.isChooseAll).toBe(isChooseAll);
  // With titles for all levels, the number of tabs must be the same as with labels: one for each
  // chosen value, and one more while the path isn't complete.
  const titled = new FlatPickerAdapter({ data: tree(), value, defaultTabLabel: ['一', '二', '三'] });
  expect(titled.tabs).toHaveLength(adapter.tabs.length);
  expect(log).not.toHaveBeenCalled();
});

test('a path that goes on after a leaf logs a message for the developer', () => {
  const adapter = new FlatPickerAdapter({ data: tree(), value: ['鸡蛋', '菠菜'] });
  // 菠菜 isn't found below 鸡蛋, so it has no entry and gets no tab.
  expect(adapter.tabs.map(({ label }) => label)).toEqual(['鸡蛋']);
  expect(log).toHaveBeenCalledWith('FlatPicker value长度 和数据级联层级不匹配，请检查');
});

test('the first entry of each level is chosen, also on levels that must be requested', async () => {
  const data = [lazy('北京市')];
  const ask = async () => [entry('朝阳区'), entry('海淀区')];
  const config = await getInitializedConfig(data, ask);
  expect(config.value).toEqual(['北京市', '朝阳区']);
  // The same array comes back, since nothing in it is frozen or null. The answer was written into
  // its entry.
  expect(config.data).toBe(data);
  // A request without a result leaves the level empty.
  const empty = await getInitializedConfig([lazy('三沙市')], async () => null);
  // The level is an empty array here, not a missing one, so there are two lists for a path of one
  // value and the path isn't complete.
  expect(new FlatPickerAdapter({ data: empty.data, value: empty.value }).isChooseAll).toBe(false);
});

describe('the panel', () => {
  const heard: unknown[] = [];
  // Empties the array in place, because the handlers in `draw` push to this very array.
  beforeEach(() => void heard.splice(0));
  const draw = (props: FlatPickerViewProps) => {
    render(
      <FlatPickerView
        onPickerChange={(value, _entry, level) => heard.push(`${level} ${value}`)}
        onChange={path => heard.push(path.join('/'))}
        onOk={path => heard.push(`确定 ${path.join('/')}`)}
        {...props}
      />,
    );
    // The bar draws its tabs once it knows its width.
    const bar = screen.UNSAFE_root.find(
      ({ type, props }: Node) => typeof type === 'string' && props.role === 'tablist',
    );
    fireEvent(bar, 'layout', { nativeEvent: { layout: { width: 300 } } });
  };
  const tabs = () =>
    screen
      .getAllByRole('tab')
      .map(tab => {
        const label = tab.findAll(({ type, props }: Node) => type === 'Text' && props.children)[0];
        return `${label?.props.children}${tab.props.accessibilityState.selected ? '*' : ''}`;
      })
      .join(' ');
  const row = (name: string) => screen.getByRole('button', { name });
  const press = (name: string) => fireEvent.press(row(name));
  // Moves the fake clock in its asynchronous form, so that promises settle as well. Ten
  // milliseconds are less than the 100 that a scroll waits.
  const answered = () => act(() => jest.advanceTimersByTimeAsync(10));

  test('leads down to a leaf, and only a leaf can be confirmed; another choice shortens the path', () => {
    draw({ data: tree() });
    press('蔬菜');
    press('蔬菜');
    expect(tabs()).toBe('蔬菜 请选择*');
    // 蔬菜 has children, so this press adds nothing to `heard`. The second press on 蔬菜 above isn't
    // reported either.
    press('确定');
    press('根茎');
    expect(tabs()).toBe('蔬菜 根茎*');
    press('确定');
    // A choice at level 0 keeps nothing of the old path 蔬菜/根茎.
    press('鸡蛋');
    expect(tabs()).toBe('鸡蛋*');
    expect(heard).toEqual(['0 蔬菜', '蔬菜', '1 根茎', '蔬菜/根茎', '确定 蔬菜/根茎', '0 鸡蛋', '鸡蛋']);
  });

  test('a level is requested once; an entry becomes a leaf if the answer is empty', async () => {
    const getQueryItems = jest.fn(async ({ label }: CascadeEntry) =>
      label === '北京市' ? [entry('朝阳区')] : [],
    );
    draw({ data: [lazy('北京市'), lazy('三沙市')], getQueryItems });
    press('北京市');
    // The first answer comes when another city is chosen.
    press('三沙市');
    await answered();
    expect(tabs()).toBe('三沙市*');
    // The children were written into this entry although 三沙市 was chosen by then, so no third
    // request is needed.
    press('北京市');
    await answered();
    press('朝阳区');
    expect(tabs()).toBe('北京市 朝阳区*');
    expect(getQueryItems).toHaveBeenCalledTimes(2);
  });

  test('the chosen path stays when the caller renders again with the same tree and initial value', () => {
    // Gives new objects with equal content on each call, so the path stays only if the hook
    // compares content and not identity.
    const begin = () => ({ data: tree(), initialValue: ['鸡蛋'] });
    draw(begin());
    press('蔬菜');
    screen.rerender(<FlatPickerView {...begin()} />);
    expect(tabs()).toBe('蔬菜 请选择*');
    screen.rerender(<FlatPickerView {...begin()} initialValue={['蔬菜', '根茎']} />);
    expect(tabs()).toBe('蔬菜 根茎*');
  });

  test('requested levels can also be added to a frozen tree', async () => {
    const data = [null, Object.freeze(lazy('北京市'))] as CascadeEntry[];
    draw({ data: Object.freeze(data) as CascadeEntry[], getQueryItems: async () => [entry('朝阳区')] });
    press('北京市');
    await answered();
    press('朝阳区');
    expect(tabs()).toBe('北京市 朝阳区*');
    // The source entry still has `needQuery`, because the panel wrote its answer into a copy, so
    // the same tree can be used again here.
    const config = await getInitializedConfig(data, async () => [entry('朝阳区')]);
    expect(config.value).toEqual(['北京市', '朝阳区']);
  });

  test('after a failed request, another press on the same entry repeats it', async () => {
    const getQueryItems = jest
      .fn()
      .mockRejectedValueOnce(new Error('offline'))
      .mockResolvedValue([entry('朝阳区')]);
    draw({ data: [lazy('北京市')], getQueryItems });
    press('北京市');
    await answered();
    // The failure leads back from the empty second page to the list with 北京市, where it can be
    // pressed again.
    expect(tabs()).toBe('北京市* 请选择');
    press('北京市');
    await answered();
    expect(row('朝阳区')).toBeTruthy();
    // The repeated press requests the children but isn't reported, since the path stays the same.
    expect(heard).toEqual(['0 北京市', '北京市']);
  });

  test('an initial path may end at a missing level or go through it', async () => {
    draw({
      data: [lazy('北京市')],
      initialValue: ['北京市', '朝阳区'],
      // 朝阳区 can be found in the tree only after this answer is written, and it then brings a third
      // level with it.
      getQueryItems: async () => [entry('朝阳区', [entry('三里屯')])],
    });
    await answered();
    expect(tabs()).toBe('北京市 朝阳区 请选择*');
    expect(row('三里屯')).toBeTruthy();
  });
});
