/*
 * Tests the place of the menu as plain arithmetic through `placeMenu`, and then a whole visit to
 * `Popup`, from opening to choosing a row. The second test notes the callbacks with their
 * arguments, so their order is checked too.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import { Popup } from './Popup';
import { placeMenu } from './placement';

// Stands in for the native measurement, which has no real window to ask in a test.
jest.mock('@zvrn/sumac/kitUtils', () => ({
  measureInWindow: async () => ({ x: 600, y: 100, w: 50, h: 30 }),
}));

const shape = { itemHeight: 44, maxHeight: 132, position: 'down', align: 'right' } as const;

// The window of the tests is 750 wide and 1334 high.
test.each([
  ['below its trigger', 100, 2, 'down', false, 130],
  ['above where there is no room below', 1250, 2, 'down', true, 1250 - 102],
  ['above if the caller wants that', 800, 5, 'up', true, 800 - 146],
  ['below where there is no room above', 100, 5, 'up', false, 130],
] as const)('a menu stands %s', (_, y, count, position, isAbove, top) => {
  // Below, the top is 100 + 30 = 130. Above, the rows and 14 more are taken off y: two rows give
  // 88 + 14 = 102, and five are capped at 132, which gives 146. The right edge is 750 - 600 - 50 =
  // 100.
  const placed = placeMenu({ x: 600, y, w: 50, h: 30 }, count, { ...shape, position });
  expect(placed).toEqual({ isAbove, box: { top, right: 100 } });
});

test('a press on a row closes the menu, and is reported before the closing', async () => {
  const heard: unknown[] = [];
  const note =
    (name: string) =>
    (...given: unknown[]) =>
      void heard.push([name, ...given]);
  const data = [
    { label: '编辑', id: 1 },
    { label: '删除', id: 2 },
  ];
  const menu = (rows: typeof data | null) => (
    <Popup
      data={rows}
      index={1}
      onShow={note('show')}
      onClick={note('click')}
      onClose={note('close')}
      activeTextStyle={{ color: 'red' }}
    >
      <Text>更多</Text>
    </Popup>
  );
  render(menu([]));
  // The async `act` lets the awaited measurement finish before the test goes on.
  const press = (text: string) => act(async () => void fireEvent.press(screen.getByText(text)));
  await press('更多');
  screen.rerender(menu(null));
  await press('更多');
  expect(heard).toEqual([]);
  screen.rerender(menu([...data, null as never]));
  await press('更多');
  expect(StyleSheet.flatten(screen.getByText('删除').props.style).color).toBe('red');
  await press('编辑');
  // The empty list and null have left no trace here, as neither opens the menu.
  expect(heard).toEqual([['show'], ['click', data[0], 0], ['close']]);
  expect(screen.queryByText('编辑')).toBeNull();
});
