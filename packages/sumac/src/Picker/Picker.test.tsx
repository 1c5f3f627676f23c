/*
 * Tests the picker by firing native scroll events at its wheels and reading what the callbacks
 * get. The helpers imitate a finger: a drag has to begin before a momentum end counts, since a
 * wheel ignores scrolls that it didn't see the user start. Most cases run once per release, and
 * where the releases differ the expectation depends on the name. The last two tests cover separate
 * columns and empty data.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { newer, older } from '../releases';
import { releases, renderIn } from '../testing';
import { Picker, type PickerProps } from './Picker';
import { nearestRow } from './PickerColumn';

const tree = [
  {
    label: 'A',
    value: 1,
    children: [
      { label: 'A1', value: 11 },
      { label: 'A2', value: 12 },
    ],
  },
  { label: 'B', value: 2, children: [{ label: 'B1', value: 21 }] },
];
/**
 * Offsets in the tests are multiples of this, so it has to equal the picker_item_height token that
 * the wheels use.
 */
const rowHeight = 44;

/**
 * Ends a scroll without starting a drag, so on its own it stands for a scroll made by code.
 */
const rest = (column: number, offset: number) =>
  fireEvent(screen.getAllByTestId('pickCol')[column]!, 'momentumScrollEnd', {
    nativeEvent: { contentOffset: { x: 0, y: offset } },
  });
const turn = (column: number, offset: number) => {
  fireEvent(screen.getAllByTestId('pickCol')[column]!, 'scrollBeginDrag', {});
  rest(column, offset);
};
const labels = (items: ({ label: string } | undefined)[]) => items.map(item => item?.label);

// Halfway goes to the upper row: ceil(2.5 - 0.5) is 2, while one unit more gives ceil(2.02), so 3.
// Offsets outside the list are clamped to rows 0 and 4.
test.each([
  [-10, 0],
  [2.5 * rowHeight, 2],
  [2.5 * rowHeight + 1, 3],
  [99 * rowHeight, 4],
])('an offset of %p rests on row %p', (offset, row) => {
  expect(nearestRow(offset, rowHeight, 5)).toBe(row);
});

describe.each(releases)('%s release', (name, release) => {
  const draw = (props: Partial<PickerProps>) =>
    renderIn(release, <Picker data={tree} cols={2} initialValue={[2, 21]} {...props} />);

  test('完成 takes the middle row of a wheel that still turns', () => {
    const onOk = jest.fn();
    draw({ onOk });
    const wheel = screen.getAllByTestId('pickCol')[0]!;
    fireEvent(wheel, 'scrollBeginDrag', {});
    // No momentum end follows, so the button itself must stop the wheel. At 0.4 of a row the
    // nearest is row 0, A; 21 isn't among its children, so the second column falls back to 11.
    fireEvent.scroll(wheel, { nativeEvent: { contentOffset: { x: 0, y: 0.4 * rowHeight } } });
    fireEvent.press(screen.getByText('完成'));
    expect(onOk.mock.lastCall[0]).toEqual([1, 11]);
  });

  test('turning a wheel updates the wheels after it', () => {
    const calls: unknown[] = [];
    draw({
      onPickerChange: (value, item, column) => calls.push([value, item.label, column]),
      onChange: (values, items) => calls.push([values, labels(items)]),
      onOk: (values, items) => calls.push([values, labels(items)]),
    });
    expect(screen.queryByText('A1')).toBeNull();
    turn(0, 0);
    expect(calls).toEqual([
      [1, 'A', 0],
      [
        [1, 11],
        ['A', 'A1'],
      ],
    ]);
    expect(screen.getByText('A2')).toBeTruthy();
    fireEvent.press(screen.getByText('完成'));
    expect(calls.at(-1)).toEqual([
      [1, 11],
      ['A', 'A1'],
    ]);
  });

  test('an untouched picker reports the values that it was given', () => {
    const onOk = jest.fn();
    draw({ initialValue: [2, 21, 5], onOk });
    fireEvent.press(screen.getByTestId('confirm'));
    const [values, items] = onOk.mock.calls[0];
    // Nothing was turned, so even the surplus 5 comes back although there are two columns. Only
    // the newer release looks up the items at mount.
    expect([values, labels(items)]).toEqual([[2, 21, 5], name === 'newer' ? ['B', 'B1'] : []]);
  });

  test('a column without a value reports the row that it shows', () => {
    const onOk = jest.fn();
    const { rerender } = draw({ initialValue: [], onOk });
    const marked = screen.getAllByRole('adjustable').map(wheel => wheel.props.accessibilityValue.text);
    expect(marked).toEqual(['A', 'A1']);
    expect(screen.getByText('A')).toHaveStyle({ fontWeight: '600' });
    fireEvent.press(screen.getByText('完成'));
    // The new key forces a remount, because initialValue is read only once. The third column has
    // no rows, hence the undefined.
    rerender(<Picker key="given" data={tree} cols={3} initialValue={[2]} onOk={onOk} />);
    fireEvent.press(screen.getByText('完成'));
    expect(onOk.mock.calls.map(([values, items]) => [values, labels(items)])).toEqual([
      [
        [1, 11],
        ['A', 'A1'],
      ],
      [
        [2, 21, undefined],
        ['B', 'B1', undefined],
      ],
    ]);
  });

  test('a wheel that stops between rows moves to the nearest one and reports it once', () => {
    const onChange = jest.fn();
    draw({ initialValue: [1, 11], onChange });
    rest(0, 0);
    // 30 / 44 is nearest to row 1, which is reported at once while the wheel glides on to 44. The
    // rest that follows is the end of that glide and must add no second call.
    turn(1, 30);
    rest(1, rowHeight);
    expect(onChange.mock.calls.map(([values]) => values)).toEqual([[1, 12]]);
  });

  test('a scroll that the code started doesn’t end a drag when it ends', () => {
    const onChange = jest.fn();
    draw({ initialValue: [1, 11], onChange });
    const wheel = screen.getAllByTestId('pickCol')[1]!;
    fireEvent(wheel, 'scrollBeginDrag', {});
    // This end arrives during the drag and clears the wheel's turning state. The end of the drag
    // has to set it again, or the final rest on row 1 would be ignored.
    rest(1, 0);
    fireEvent(wheel, 'scrollEndDrag', {
      nativeEvent: { contentOffset: { x: 0, y: 30 }, targetContentOffset: { x: 0, y: rowHeight } },
    });
    rest(1, rowHeight);
    expect(onChange.mock.lastCall[0]).toEqual([1, 12]);
  });

  test('a wheel scrolls to a row of a longer list once the list has grown', () => {
    // Lists the days from `first` to 30. Day 20 is row 5 of the list from 15 but row 19 of the
    // list from 1, so the wheel must move although its value stays.
    const days = (first: number) =>
      Array.from({ length: 31 - first }, (_, at) => ({ label: `${first + at}日`, value: first + at }));
    const months = [
      { label: '6月', value: 6, children: days(15) },
      { label: '7月', value: 7, children: days(1) },
    ];
    draw({ data: months, initialValue: [6, 20] });
    turn(0, rowHeight);
    const { scrollTo } = screen.UNSAFE_getAllByType(ScrollView)[1]!.instance;
    // Drops the scroll made when the rows changed, so that only the repeat after the layout is
    // counted. The 34 rows of height are 30 days and two spacers of two rows.
    scrollTo.mockClear();
    fireEvent(screen.getAllByTestId('pickCol')[1]!, 'contentSizeChange', 100, 34 * rowHeight);
    expect(scrollTo.mock.calls).toEqual([[{ y: 19 * rowHeight, animated: false }]]);
  });

  test('only strictly equal values match', () => {
    const onChange = jest.fn();
    // The string '2' doesn't match the number 2, so the first column falls back to A, where 12
    // does exist.
    draw({ initialValue: ['2', 12], onChange });
    turn(1, 0);
    expect(onChange.mock.calls[0][0]).toEqual([1, 11]);
  });
});

test('separate columns do not influence each other', () => {
  const onChange = jest.fn();
  const columns = [tree, [{ label: '大', value: 'L' }]];
  renderIn(newer, <Picker data={columns} initialValue={[1, 'L']} onChange={onChange} />);
  turn(0, rowHeight);
  const [values, items] = onChange.mock.calls[0];
  expect([values, labels(items)]).toEqual([
    [2, 'L', undefined],
    ['B', '大', undefined],
  ]);
});

test('without data the older release keeps its wheels', () => {
  renderIn(older, <Picker data={[]} />);
  // The older release reads the empty list as a tree and makes one empty wheel for each of the
  // three default columns; the newer one reads it as no columns.
  expect(screen.getAllByTestId('pickCol')).toHaveLength(3);
  screen.unmount();
  renderIn(newer, <Picker data={[]} />);
  expect(screen.queryAllByTestId('pickCol')).toHaveLength(0);
});
