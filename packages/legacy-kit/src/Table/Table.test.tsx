/*
 * Renders a small table of two rows and checks the numbered corners, the kinds of result a
 * column's `render` may give, the memoised cells and the choice of a scroll container.
 */
import { render, screen } from '@testing-library/react-native';
import { ScrollView, Text } from 'react-native';
import { Table, type TableColumn } from './Table';

const rows = [
  { id: 1, name: '土豆', sum: 0 },
  { id: 2, name: '鸡蛋', sum: 7 },
];
type Row = (typeof rows)[number];
const draw = (columns: TableColumn<Row>[]) => render(<Table dataSource={rows} columns={columns} />);

test('numbers the corners of the leading rows', () => {
  draw([{ title: '商品', dataIndex: 'name', rank: 1 }]);
  // The pattern matches a lone digit, so names and the title drop out. With `rank: 1` only index 0
  // is numbered, as 1.
  expect(screen.getAllByText(/^\d$/).map(text => text.props.children)).toEqual([1]);
});

test('draws what `render` gives: an element, a text, or the value in its styles', () => {
  draw([
    { dataIndex: 'name', render: (name: string) => <Text testID="own">{name}</Text> },
    { dataIndex: 'sum', render: (sum: number, index, row) => `${row.name}${index}:${sum}` },
    { dataIndex: 'sum', render: () => ({ cellTextStyle: { color: 'red' } }) },
  ]);
  expect(screen.getAllByTestId('own')).toHaveLength(2);
  expect(screen.getByText('土豆0:0')).toBeOnTheScreen();
  // The record changes the look only; the text is still the field's value.
  expect(screen.getByText('7')).toHaveStyle({ color: 'red' });
});

test('new rows do not redraw the others', () => {
  const drawn = jest.fn((name: string) => name);
  // Made once, outside `table`: a new column object at each render would fail the memo comparison
  // and draw the first row again. `slice` likewise keeps the same row objects.
  const columns = [{ dataIndex: 'name', render: drawn }];
  const table = (length: number) => <Table dataSource={rows.slice(0, length)} columns={columns} />;
  render(table(1));
  screen.rerender(table(2));
  expect(drawn.mock.calls.map(([name]) => name)).toEqual(['土豆', '鸡蛋']);
});

test('only columns that are not fixed scroll', () => {
  draw([{ title: '商品', dataIndex: 'name', fixed: true }]);
  expect(screen.UNSAFE_queryByType(ScrollView)).toBeNull();
});
