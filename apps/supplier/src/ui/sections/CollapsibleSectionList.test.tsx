/*
 * Checks the collapsible list through the texts it shows, in their order on the screen. `list`
 * builds it from three small sections with default renderers, and a test passes only the props it
 * is about. Presses, new data and calls through the ref then change it, and `shown` reads the
 * result. For scrolling, the methods of `FlatList` are replaced, so the tests check the requested
 * target and no real movement.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Button, FlatList, Text } from 'react-native';
import { isReached } from '../testing';
import {
  CollapsibleSectionList,
  type CollapsibleSectionListHandle,
  type CollapsibleSectionListProps,
} from './CollapsibleSectionList';

interface Order {
  header: string;
  /**
   * Section C has none, which covers a section with a header but neither rows nor footer.
   */
  member?: string[];
}
const orders: Order[] = [
  { header: 'A', member: ['a1', 'a2'] },
  { header: 'B', member: ['b1'] },
  { header: 'C' },
];

const list = (props: Partial<CollapsibleSectionListProps<Order, string, string>> = {}) => (
  <CollapsibleSectionList<Order, string, string>
    dataSource={orders}
    renderSectionHeaderX={header => <Text>{header}</Text>}
    renderRow={row => <Text>{row}</Text>}
    renderSectionFooterX={order => <Text>{`${order.header} foot`}</Text>}
    {...props}
  />
);
/**
 * Compares `children` directly, so each renderer must give its `Text` one string. That is why the
 * footer uses a template: text beside an expression would make an array.
 */
const shown = () => screen.getAllByText(/./).map(text => text.props.children);

test('a press on a header opens its rows and reports the new state', () => {
  const headerOnPress = jest.fn();
  render(list({ headerOnPress, openOptions: [1] }));
  expect(shown()).toEqual(['A', 'B', 'b1', 'B foot', 'C']);
  for (const header of ['A', 'B', 'C']) fireEvent.press(screen.getByText(header));
  expect(headerOnPress.mock.calls).toEqual([
    [0, true],
    [1, false],
    [2, true],
  ]);
  // C is open now too, but without rows it gets no footer.
  expect(shown()).toEqual(['A', 'a1', 'a2', 'A foot', 'B', 'C']);
});

test('a tap on a header renders only its own section again', () => {
  // Both mocks are made once and passed unchanged, because a section is drawn again when its
  // render functions change.
  const renderSectionHeaderX = jest.fn(header => <Text>{header}</Text>);
  const renderRow = jest.fn(row => <Text>{row}</Text>);
  render(list({ renderSectionHeaderX, renderRow, openOptions: [0] }));
  // Drops the calls of the first rendering, so only those caused by the tap are counted.
  for (const draw of [renderSectionHeaderX, renderRow]) draw.mockClear();
  fireEvent.press(screen.getByText('B'));
  const drawn = [renderSectionHeaderX, renderRow].map(draw => draw.mock.calls.map(([record]) => record));
  expect(drawn).toEqual([['B'], ['b1']]);
});

test('screen readers can reach a button in a header', () => {
  render(list({ renderSectionHeaderX: header => <Button title={`${header}签到`} onPress={jest.fn()} /> }));
  expect(isReached(screen.getByRole('button', { name: 'A签到' }))).toBe(true);
});

test('`isOpen` opens all sections when their number changes, not before', () => {
  render(list({ isOpen: true }));
  // At first only `openOptions` counts, and it is empty here, so all sections are closed in spite
  // of `isOpen`.
  expect(shown()).toEqual(['A', 'B', 'C']);
  screen.rerender(list({ isOpen: true, dataSource: orders.slice(0, 2) }));
  expect(shown()).toEqual(['A', 'a1', 'a2', 'A foot', 'B', 'b1', 'B foot']);
});

test('after a reload each section is still open or closed, wherever it is now', () => {
  const [a, b, c] = orders as [Order, Order, Order];
  // The open state belongs to this key. With the default, the index, it would stay at the position
  // when sections swap places.
  const keyExtractor = ({ header }: Order) => header;
  render(list({ keyExtractor, isOpen: true, openOptions: [0, 1], dataSource: [a, b] }));
  fireEvent.press(screen.getByText('A'));
  // Still two sections, so A stays closed although it has moved from index 0 to 1.
  screen.rerender(list({ keyExtractor, isOpen: true, dataSource: [b, a] }));
  expect(shown()).toEqual(['B', 'b1', 'B foot', 'A']);
  // C is new and therefore opens, while B keeps its state.
  screen.rerender(list({ keyExtractor, isOpen: true, dataSource: [{ ...c, member: ['c1'] }, b] }));
  expect(shown()).toEqual(['C', 'c1', 'C foot', 'B', 'b1', 'B foot']);
});

test('a closed section still shows its first rows', () => {
  render(list({ rowNumberCloseMode: 1 }));
  expect(shown()).toEqual(['A', 'a1', 'A foot', 'B', 'b1', 'B foot', 'C']);
});

test('the rows of a long section are rendered when they become visible', () => {
  const member = Array.from({ length: 500 }, (_, at) => `row ${at}`);
  render(list({ dataSource: [{ header: 'A', member }], openOptions: [0], initialNumToRender: 8 }));
  // The header is an entry of its own and takes one of the 8, which leaves 7 rows.
  expect(shown()).toEqual(['A', ...member.slice(0, 7)]);
});

test('scrolls to a section by the present heights of the sections above it', () => {
  const ref = createRef<CollapsibleSectionListHandle<Order>>();
  const scroll = jest.spyOn(FlatList.prototype, 'scrollToOffset').mockImplementation(() => {});
  render(list({ ref }));
  for (const [index, header] of ['A', 'B', 'C'].entries()) {
    // Heights of 1, 10 and 100 make each sum show which sections went into it. Section 2 starts at
    // 1 + 10 = 11.
    fireEvent(screen.getByText(header), 'layout', { nativeEvent: { layout: { height: 10 ** index } } });
  }
  act(() => ref.current?.scrollToSection({ section: 2, animated: true }));
  // Now only A is left. The height measured for B must no longer count, so the offset is 1.
  screen.rerender(list({ ref, dataSource: orders.slice(0, 1) }));
  act(() => ref.current?.scrollToSection({ section: 2 }));
  expect(scroll.mock.calls.map(([to]) => to.offset)).toEqual([11, 1]);
});

test('scrolls to a section by its record, and doesn’t scroll if that is gone', () => {
  const ref = createRef<CollapsibleSectionListHandle<Order>>();
  const scroll = jest.spyOn(FlatList.prototype, 'scrollToIndex').mockImplementation(() => {});
  render(list({ ref, openOptions: [0] }));
  ref.current?.scrollToItem({ item: orders[1]! });
  // Looks the same as the first section but is another object, and records are found by identity.
  ref.current?.scrollToItem({ item: { header: 'A' } });
  // A is open and fills entries 0 to 3 with its header, two rows and footer, so the header of B is
  // entry 4.
  expect(scroll.mock.calls).toEqual([[{ index: 4 }]]);
});
