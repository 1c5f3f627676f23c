/*
 * Checks the table at three levels: the model on plain strings, the numbers that `Table` hands to
 * `renderItem`, and the sortable table through presses and flattened styles. The model tests write
 * rows as words and cells as letters, so that an expected table fits into one string.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import { SortableTable } from './SortableTable';
import { Table } from './Table';
import { TableBean } from './TableBean';

/**
 * "ab cd" becomes the rows [a, b] and [c, d]. `joined` turns rows back into such a string and
 * shows a missing cell as "-".
 */
const letters = (rows: string) => rows.split(' ').map(row => [...row]);
const joined = (rows: unknown[][]) => rows.map(row => row.map(cell => cell ?? '-').join('')).join(' ');

describe('the model', () => {
  // The end of a range is included: with 2, the rows 1 and 2 change places and "wz" stays last. An
  // end before the start, which is 1 by default, leaves the order alone.
  test.each([
    [{}, 'ta wz xc yb'],
    [{ sortEndRowIndex: 2 }, 'ta xc yb wz'],
    [{ sortStartRowIndex: 0 }, 'ta wz xc yb'],
    [{ sortEndRowIndex: 0 }, 'ta yb xc wz'],
    [{ sortStartRowIndex: 3, sortEndRowIndex: -3 }, 'ta yb xc wz'],
  ])('sorts only the rows of a range: %j', (range, sorted) => {
    const data = letters('ta yb xc wz');
    const bean = new TableBean({ data, ...range });
    bean.sort((a, b) => a[0]!.localeCompare(b[0]!));
    expect(joined(bean.rows)).toBe(sorted);
    expect(joined(data)).toBe('ta yb xc wz');
  });

  // For one fixed column, "abc 123 x" gives the column a, 1, x. The last row has nothing left for
  // the others, hence the dashes.
  test.each([
    [0, '', 'a1x b2- c3-'],
    [1, 'a1x', 'b2- c3-'],
    [3, 'a1x b2- c3-', ''],
  ])('separates %p columns from the others, and fills up short rows', (leftColumnNum, left, right) => {
    const bean = new TableBean({ data: letters('abc 123 x'), leftColumnNum });
    expect([joined(bean.transposedColumnTitle), joined(bean.transposedRightAll)]).toEqual([left, right]);
  });
});

test('the numbers of the scrolling columns continue after the fixed ones', () => {
  const renderItem = jest.fn(({ item }) => <Text>{item}</Text>);
  render(<Table data={letters('ab cd')} renderItem={renderItem} />);
  expect(renderItem.mock.calls.map(([{ item, x, y }]) => `${item}${x}${y}`)).toEqual([
    'a00',
    'c01',
    'b10',
    'd11',
  ]);
});

describe('a table that sorts', () => {
  const data = [
    [{ content: '货品' }, { content: '销量', sort_type: 'number' }, { content: '日期', sort_type: 'date' }],
    [{ content: 'a' }, { content: '9' }, { content: '2026-12-01' }],
    [{ content: 'b' }, { content: '100' }, {}],
    [{ content: 'c' }, { content: '20' }, { content: '2026-12-09' }],
  ];
  const order = () => screen.getAllByText(/^[abc]$/).map(({ props }) => props.children);

  test('the first press sorts descending, the second ascending, and all columns share this order', () => {
    render(<SortableTable data={data} />);
    // The order carries over between columns: after the third press on the numbers it is
    // descending, so the first press on the dates sorts ascending. The row without a date then
    // comes first. The last title has no `sort_type`, so the rows return to the order of the data.
    const seen = ['', '销量', '销量', '销量', '日期', '日期', '货品'].map(title => {
      if (title) fireEvent.press(screen.getByText(title));
      return order().join('');
    });
    expect(seen).toEqual(['abc', 'bca', 'acb', 'bca', 'bac', 'cab', 'abc']);
  });

  test.each([
    [{ width: 375 }, 125],
    [{ width: 300, columns: 4 }, 75],
    [{ data: [Array(6).fill({ content: '货品' })] }, undefined],
  ])('up to four columns, or as many as columns says, share its width: %#', (props, width) => {
    render(<SortableTable data={data} renderItemBoxStyle={() => ({ zIndex: 1 })} {...props} />);
    // The `zIndex` of 1 serves only to find the boxes of the cells among all views.
    const boxes = screen.UNSAFE_root.findAll(({ type }: { type: unknown }) => type === 'View')
      .map(({ props }: { props: { style?: object } }) => StyleSheet.flatten(props.style))
      .filter((style: { zIndex?: number } | undefined) => style?.zIndex === 1);
    expect([boxes[0].width, boxes[0].minWidth]).toEqual([width, width ? 0 : 100]);
  });

  test('draws nothing without rows', () => {
    render(<SortableTable data={[]} />);
    expect(screen.toJSON()).toBeNull();
  });
});
