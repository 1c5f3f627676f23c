import { fireEvent, render, screen } from '@testing-library/react-native';
import { draggedView, finger } from '@zv/phone/src/testingDrag';
import { StyleSheet, Text } from 'react-native';
import { RedDot } from '../display/RedDot/RedDot';
import { Tip } from '../display/Tip/Tip';
import { Draggable } from './Draggable/Draggable';
import { Grid } from './Grid/Grid';
import { Header } from './Header/Header';
import { NavigationBar } from './NavigationBar/NavigationBar';

const lookOf = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style);
const has = (look: object) =>
  screen.UNSAFE_root.findAll(({ type, props }: { type: unknown; props: { style?: object } }) => {
    const style = StyleSheet.flatten(props.style) ?? {};
    return (
      typeof type === 'string' && Object.entries(look).every(([key, value]) => style[key as never] === value)
    );
  }).length;

test('a grid fills up its last row, and only real cells can be pressed', () => {
  const onPress = jest.fn();
  const data = ['a', 'b', 'c', 'd', 'e', 'f'];
  render(<Grid data={data} onPress={onPress} renderItem={item => <Text>{item}</Text>} />);
  expect([screen.getAllByRole('button').length, has({ flex: 1 })]).toEqual([6, 8]);
  expect([has({ flex: 1, marginRight: 0 }), has({ flex: 1, marginTop: 12 })]).toEqual([2, 4]);
  fireEvent.press(screen.getByText('f'));
  expect(onPress.mock.calls).toEqual([['f', 5]]);
  for (const missing of [undefined, null, { message: '无权限' } as never]) {
    screen.rerender(<Grid<string> data={missing} renderItem={item => <Text>{item}</Text>} />);
    expect(screen.queryAllByRole('button')).toEqual([]);
  }
});

test('a slight movement taps a floating element, a longer one drags it', () => {
  render(
    <Draggable>
      <Text>客服</Text>
    </Draggable>,
  );
  const takes = (distance: number) => finger(draggedView(screen.getByText('客服'))).start(distance, 0);
  expect([takes(1.5), takes(10)]).toEqual([false, true]);
});

test('a title bar has a look for each type, and the caller can style its parts', () => {
  const onPressLeft = jest.fn();
  render(
    <NavigationBar title="订单" type="primary" onPressLeft={onPressLeft} titleStyle={{ fontSize: 20 }} />,
  );
  expect(lookOf('订单')).toMatchObject({ fontSize: 20, fontWeight: 'bold', color: '#FFFFFF' });
  expect(has({ backgroundColor: '#3072F6' })).toBe(1);
  fireEvent.press(screen.getByRole('button', { name: '返回' }));
  expect(onPressLeft).toHaveBeenCalledTimes(1);
  screen.rerender(<NavigationBar title="订单" type="other" showLeft={false} right="编辑" />);
  expect([lookOf('订单').color, lookOf('编辑').color]).toEqual(['#333333', '#3072F6']);
  expect(screen.getAllByRole('button')).toHaveLength(1);
});

test('the icon of a section has its own press, or belongs to the row', () => {
  const [onPress, onIconPress] = [jest.fn(), jest.fn()];
  const icon = <Text>icon</Text>;
  render(<Header title="门店" icon={icon} onPress={onPress} onIconPress={onIconPress} />);
  fireEvent.press(screen.getByText('icon'));
  expect([onPress.mock.calls.length, onIconPress.mock.calls.length]).toEqual([0, 1]);
  screen.rerender(<Header title="门店" icon={icon} onPress={onPress} arrow="left" arrowText="更多" />);
  fireEvent.press(screen.getByText('icon'));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect([lookOf('更多').color, has({ justifyContent: 'flex-start' })]).toEqual(['#CCCCCC', 1]);
});

test.each([
  [5, '5', 14],
  [42, '42', 17],
  [100, '99+', 24],
  ['1234', '99+', 24],
  [0, '0', 0],
  [undefined, '0', 0],
])('a count of %p shows %p on a dot %p wide', (value, text, width) => {
  render(<RedDot value={value} />);
  expect([screen.getByText(text).props.children, has({ width, height: 14, overflow: 'hidden' })]).toEqual([
    text,
    1,
  ]);
  screen.rerender(<RedDot value={value} showWithoutValueText />);
  expect([screen.queryByText(text), has({ width: 14, height: 14 })]).toEqual([null, 1]);
});

test('a tip has a pale background in its own colour', () => {
  render(<Tip title="请核对" type="waiting" />);
  expect([lookOf('请核对').color, has({ backgroundColor: '#FF960033' })]).toEqual(['#FF9600', 1]);
});
