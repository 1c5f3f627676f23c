/*
 * Tests dragging first as plain arithmetic on cell frames and then through rendered grids. As the
 * test renderer computes no layout, the frames are sent in by hand before touch events are fired.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { DragSortable } from './DragSortable';
import { clampDrag, placesWhile, targetOf } from './grid';

const perRow = 4;
/**
 * Ten cells in rows of four: two full rows, and a last one with the indexes 8 and 9.
 */
const frames = Array.from({ length: 10 }, (_, index) => ({
  x: (index % perRow) * 90,
  y: Math.floor(index / perRow) * 60,
  width: 90,
  height: 60,
}));

test.each([
  ['swap', 1, 6, [0, 6, 2, 3, 4, 5, 1, 7]],
  ['shift', 1, 6, [0, 6, 1, 2, 3, 4, 5, 7]],
  ['shift', 6, 1, [0, 2, 3, 4, 5, 6, 1, 7]],
  ['shift', 3, 3, [0, 1, 2, 3, 4, 5, 6, 7]],
])('%s of %d to %d', (way, from, to, places) => {
  // The position in the list is the item and the number there is its place. Shifting 1 to 6 puts
  // item 1 at place 6 and moves the items 2 to 6 back by one.
  expect(placesWhile(from, to, 8, way)).toEqual(places);
});

test('finds the cell under the finger and stays inside the grid', () => {
  // Cell 1 starts at x 90, y 0. Moved by 90 and 60 it lies at 180, 60, which is column 2 of row 1:
  // index 1 * 4 + 2 = 6.
  expect(targetOf(frames, 1, { x: 90, y: 60 }, perRow)).toBe(6);
  expect(targetOf(frames, 1, { x: 0, y: 0 }, perRow)).toBe(1);
  // Cell 5 is in column 1 of row 1, so it can go at most two cells right (180) and one row up
  // (-60).
  expect(clampDrag({ x: 999, y: -999 }, frames[5], 5, perRow, 3)).toEqual({ x: 180, y: -60 });
  // The last row holds two items: a drop into its empty part takes the last place.
  expect(targetOf(frames, 3, { x: 0, y: 120 }, perRow)).toBe(9);
});

const touch = (pageX: number, pageY: number) => ({ nativeEvent: { pageX, pageY } });

/**
 * Two levels above the item's text is the view with the touch handlers, whose props the last test
 * calls directly.
 */
const handle = (name: string) => screen.getByTestId(name).parent!.parent!;

/** Lays the items out as the platform does: as many in a row as fit into the window, which is 750 wide. */
function layOut(names: string[], width: number) {
  // Widths of 150 and 125.5 both give five cells in a row, although the second leaves part of the
  // window empty. Eleven items then fill three rows.
  const fitting = Math.floor(750 / width);
  for (const [index, name] of names.entries()) {
    const layout = { x: (index % fitting) * width, y: Math.floor(index / fitting) * 50, width, height: 50 };
    fireEvent(handle(name), 'layout', { nativeEvent: { layout } });
  }
}

test.each([150, 125.5])('cells that are %d wide can be dragged to the last row', width => {
  const onDrop = jest.fn();
  const names = [...'abcdefghijk'];
  render(
    <DragSortable
      dataSource={names}
      renderItem={name => <Text testID={name}>{name}</Text>}
      onDrop={onDrop}
    />,
  );
  layOut(names, width);
  fireEvent(handle('a'), 'responderGrant', touch(10, 10));
  // 100 down is two rows of 50, from index 0 to index 10, the one item of the last row.
  fireEvent(handle('a'), 'responderMove', touch(10, 110));
  fireEvent(handle('a'), 'responderRelease', touch(10, 110));
  expect(onDrop).toHaveBeenCalledWith({ originIndex: 0, targetIndex: 10 });
});

test('reports a move once, and ignores touches until `onDrop` has finished', async () => {
  const width = 250;
  // Holds the promise's `resolve` once `onDrop` has been called, so that the test decides when the
  // drop is finished.
  let settle = () => {};
  const onDrop = jest.fn(() => new Promise<void>(resolve => (settle = resolve)));
  render(
    <DragSortable
      dataSource={['a', 'b', 'c']}
      renderItem={name => <Text testID={name}>{name}</Text>}
      onDrop={onDrop}
    />,
  );
  layOut(['a', 'b', 'c'], width);
  fireEvent(handle('a'), 'responderGrant', touch(10, 10));
  fireEvent(handle('a'), 'responderMove', touch(10 + width, 12));
  fireEvent(handle('a'), 'responderRelease', touch(10 + width, 12));
  expect(onDrop).toHaveBeenCalledWith({ originIndex: 0, targetIndex: 1 });
  expect(handle('b').props.onStartShouldSetResponder()).toBe(false);
  // Inside `act`, so that the state change after the awaited promise is applied before the next
  // check.
  await act(async () => settle());
  expect(handle('b').props.onStartShouldSetResponder()).toBe(true);
});
