/*
 * Tests the drop-down, a checkable row on its own and the list of such rows through what can be
 * seen from outside: texts, accessibility states and the arguments of the handlers. The list tests
 * share one mock handler and one ref, with small helpers that press a row by its position and read
 * all marks as one string. The handler is cleared before each of them, because they look at its
 * last call.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Text } from 'react-native';
import { AutoUIListAdapter } from '../StateFlatList/AutoUIListAdapter';
import { ListAdapter } from '../StateFlatList/ListAdapter';
import { CheckedFlatItem } from './CheckedFlatItem';
import { CheckedFlatList, type CheckedFlatListHandle } from './CheckedFlatList';
import { DropDownList } from './DropDownList';

// The drop-down opens only with a measured place, so a fixed one is given here. Its lower edge is
// at 100 + 30 = 130.
jest.mock('@zvrn/sumac/kitUtils', () => ({ measureInWindow: async () => ({ x: 0, y: 100, w: 50, h: 30 }) }));

test('a drop-down marks the chosen option, reports a new choice and then its closing', async () => {
  const heard: unknown[] = [];
  const data = [
    { label: '全部', key: 'a' },
    { label: '待入库', key: 'b' },
    { label: '已入库', key: 'c' },
  ];
  render(
    <DropDownList
      data={data}
      value="b"
      onItemPress={(item, index) => heard.push([item, index])}
      onClose={() => heard.push('closed')}
    >
      <Text>状态</Text>
    </DropDownList>,
  );
  // Opening waits for the measurement, so an async `act` is needed before the rows can be found.
  await act(async () => void fireEvent.press(screen.getByText('状态')));
  expect(screen.getByRole('button', { selected: true })).toHaveTextContent('待入库');
  fireEvent.press(screen.getByText('已入库'));
  expect(heard).toEqual([[data[2], 2], 'closed']);
  expect(screen.queryByText('已入库')).toBeNull();
});

test('a row on its own changes its mark, whatever onSelect returns', () => {
  let chosen = true;
  // The assignment also returns its value, so `onSelect` returns `false` here, and the mark must
  // change all the same.
  render(<CheckedFlatItem selected onSelect={isOn => (chosen = isOn)} />);
  fireEvent.press(screen.getByRole('checkbox'));
  expect([chosen, screen.getByRole('checkbox').props.accessibilityState.checked]).toEqual([false, false]);
});

describe('CheckedFlatList', () => {
  const onSelected = jest.fn();
  const ref = createRef<CheckedFlatListHandle>();
  beforeEach(() => onSelected.mockClear());
  const list = (adapter: ListAdapter<string>, more = {}) => (
    <CheckedFlatList
      ref={ref}
      adapter={adapter}
      renderItem={({ item }) => <Text>{item}</Text>}
      onSelected={onSelected}
      {...more}
    />
  );
  // Without a `keyExtractor` the expected keys are the row indexes as strings, '0' to '3'.
  const full = () => new ListAdapter({ list: ['a', 'b', 'c', 'd'] });
  const press = (row: number) => fireEvent.press(screen.getAllByRole('checkbox')[row]!);
  // One digit for each row from the top: with only the third of four chosen, '0010'.
  const marks = () =>
    screen
      .getAllByRole('checkbox')
      .map(row => (row.props.accessibilityState.checked ? 1 : 0))
      .join('');
  // Throws if the handler has not been called since it was last cleared.
  const keys = () => onSelected.mock.lastCall[0].selectedKeys;

  test('several rows are chosen one by one and all at once', () => {
    render(list(full()));
    press(2);
    press(0);
    // Row 2 was pressed before row 0, but keys and items are expected in the order of the rows.
    expect([keys(), onSelected.mock.lastCall[0].selectedItems]).toEqual([
      ['0', '2'],
      ['a', 'c'],
    ]);
    press(0);
    expect([keys(), marks()]).toEqual([['2'], '0010']);
    act(() => ref.current?.selectAll());
    expect(onSelected.mock.lastCall[0]).toMatchObject({
      itemKey: '',
      selected: false,
      selectedKeys: ['0', '1', '2', '3'],
    });
    expect(marks()).toBe('1111');
    act(() => ref.current?.disSelectAll());
    expect([keys(), marks()]).toEqual([[], '0000']);
  });

  test('a single choice moves to the pressed row, and can’t be removed if one is required', () => {
    render(list(full(), { multi: false }));
    press(1);
    press(3);
    expect([keys(), marks()]).toEqual([['3'], '0001']);
    press(3);
    expect(keys()).toEqual([]);
    // Nothing is chosen at this point, so the first press below chooses row 3 and the second one
    // must leave it chosen.
    screen.rerender(list(full(), { multi: false, allowDeselected: false }));
    press(3);
    press(3);
    expect([keys(), marks()]).toEqual([['3'], '0001']);
  });

  test('rows that arrive later get the initial choice', () => {
    const adapter = new ListAdapter<string>();
    // 'b' has no row yet and is marked once its row arrives. 'z' never gets one and must not
    // disturb the others.
    const more = { defaultSelectedKeys: ['b', 'z'], keyExtractor: (item: string) => item };
    render(list(adapter, more));
    // The adapter changes in place while the list shows it.
    screen.rerender(list(adapter.appendList(['a', 'b']), more));
    expect(marks()).toBe('01');
  });

  test('rows that arrive without a new render can be chosen immediately', () => {
    const adapter = new AutoUIListAdapter<string>();
    render(list(adapter, { defaultSelectedKeys: ['3'] }));
    // There is no rerender here: the adapter itself passes a copy with the new rows to the mounted
    // list.
    act(() => void adapter.appendList(['a', 'b', 'c', 'd']));
    expect(marks()).toBe('0001');
    press(0);
    press(2);
    // The initial '3' stays chosen beside the two pressed rows.
    expect([keys(), marks()]).toEqual([['0', '2', '3'], '1011']);
    // The second half needs a newly mounted list, without the initial choice of the first.
    screen.unmount();
    const other = new AutoUIListAdapter<string>();
    render(list(other));
    act(() => void other.appendList(['a', 'b']));
    act(() => ref.current?.selectAll());
    expect([keys(), marks()]).toEqual([['0', '1'], '11']);
  });
});
