/*
 * Drives the drop-down menu as a user does: press the trigger, choose an entry, then let the
 * closing animation run out. The timers are fake, because the entries leave the tree only after
 * that animation.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import type { MenuOptions } from './config';
import { Menu, type MenuBuilder } from './Menu';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const Screen = Menu(({ menu, options }: { menu: MenuBuilder; options: MenuOptions }) =>
  menu.getMenuDecorator(options)(<Text>筛选</Text>),
);

test('a press on the trigger opens the menu, a choice closes it and reports its own entry', () => {
  const calls: unknown[] = [];
  // The first two texts have the same length, so the keys are 2, 2 and 3. Entries with equal keys
  // must still be drawn and chosen separately.
  const options = ['全部', '成交', '未成交'].map(text => ({
    text,
    key: text.length,
    onSelect: (entry: object) => calls.push(entry),
  }));
  const onOpen = () => calls.push('open');
  const onClose = () => calls.push('close');
  render(<Screen options={{ type: 'SlideMenu', options, onOpen, onClose }} />);
  expect(screen.queryByText('成交')).toBeNull();
  fireEvent.press(screen.getByText('筛选'));

  const borders = screen
    .getAllByRole('menuitem')
    .map(item => 'borderBottomWidth' in StyleSheet.flatten(item.props.style));
  expect(borders).toEqual([true, true, false]);
  fireEvent.press(screen.getByText('成交'));
  // The second of two taps hits a menu that is closing.
  fireEvent.press(screen.getByText('未成交'));
  // `onClose` comes before the entry's own callback, and the tap on the third entry adds nothing.
  expect(calls).toEqual(['open', 'close', options[1]]);
  act(() => jest.runAllTimers());
  expect(screen.queryByText('成交')).toBeNull();
});

test('an option that is given as undefined keeps its default', () => {
  const none = undefined;
  // The keys exist with the value undefined, so spreading these options over an object of defaults
  // would erase the defaults.
  const given = { type: none, onOpen: none, onClose: none, touchableComponent: { trigger: none } };
  render(<Screen options={{ ...given, options: none }} />);
  fireEvent.press(screen.getByText('筛选'));
  // The menu opened with no entries. It stays open and shows the entry that arrives with new
  // options.
  screen.rerender(<Screen options={{ ...given, options: [{ text: '成交' }] }} />);
  fireEvent.press(screen.getByText('成交'));
  act(() => jest.runAllTimers());
  expect(screen.queryByText('成交')).toBeNull();
});
