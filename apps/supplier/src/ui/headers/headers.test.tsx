/*
 * Checks the back action, the order of parts, the screen reader stops and the right side of the
 * headers. The tests share one spy in place of `history.goBack`, so no press really navigates, and
 * its calls are cleared before each test.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { history } from '@zv/host';
import { Text } from 'react-native';
import { NavBar as PageNavBar } from '../page/NavBar';
import { type Drawn, isStop } from '../testing';
import { NavBar } from './NavBar';
import { SCMHeader } from './SCMHeader';
import { SCMImageHeader } from './SCMImageHeader';
import { ZVHeader } from './ZVHeader';

const back = jest.spyOn(history, 'goBack').mockImplementation(() => {});
// `mockClear` forgets the calls but keeps the empty implementation.
beforeEach(() => back.mockClear());

// An explicit `undefined` must still give the default action. With `left="关闭"` the text replaces
// `HeaderBackButton`, so the 返回 button pressed there is one that the kit draws.
test.each([
  ['NavBar', () => <NavBar navTitle="标题" onLeftPress={undefined} />],
  ['NavBar of the page frame', () => <PageNavBar title="标题" leftEvent={undefined} />],
  ['SCMHeader', () => <SCMHeader title="标题" />],
  ['SCMHeader without a title', () => <SCMHeader title={null} />],
  ['SCMHeader with a text beside its arrow', () => <SCMHeader title="标题" left="关闭" />],
  ['ZVHeader', () => <ZVHeader title="标题" onPressLeft={undefined} />],
  ['SCMImageHeader', () => <SCMImageHeader title="标题" />],
])('%s goes back one screen by default', (_, draw) => {
  render(draw());
  fireEvent.press(screen.getByLabelText('返回'));
  // One call with an empty argument list: a press event handed on to `goBack` would fail here.
  expect(back.mock.calls).toEqual([[]]);
});

test('a screen’s own back action replaces the default', () => {
  const own = jest.fn();
  render(<SCMHeader title="标题" onPressLeft={own} />);
  fireEvent.press(screen.getByLabelText('返回'));
  expect([own.mock.calls.length, back.mock.calls.length]).toEqual([1, 0]);
});

test('the left text stands before the arrow, unless exchanged', () => {
  render(<NavBar leftTitle="关闭" leftIcon={<Text>icon</Text>} />);
  const order = () => screen.getAllByText(/关闭|icon/).map(text => text.props.children);
  expect(order()).toEqual(['关闭', 'icon']);
  screen.rerender(<NavBar leftTitle="关闭" leftIcon={<Text>icon</Text>} LeftExchange />);
  expect(order()).toEqual(['icon', '关闭']);
});

test('a screen reader stops only at the parts of the bar that can be pressed', () => {
  const stops = () =>
    screen.root
      .findAll(isStop)
      .map(({ props }: Drawn) => props.accessibilityLabel ?? props.accessibilityRole);
  render(<NavBar navTitle="标题" />);
  // Without `titlePress` and `onRightPress` the title and the right side are no stops.
  expect(stops()).toEqual(['返回']);
  screen.rerender(
    <NavBar navTitle="标题" showLeftIcon={false} rightTitle="报价周期" onRightPress={jest.fn()} />,
  );
  // The left side is now empty and no longer a stop. The right side has a role but no label of its
  // own, so `stops` gives its role.
  expect(stops()).toEqual(['button']);
});

test('a tap on the right side also works with the screen’s own element', () => {
  const onRightPress = jest.fn();
  render(<NavBar rightTitle="hidden" rightPart={<Text>筛选</Text>} onRightPress={onRightPress} />);
  expect(screen.queryByText('hidden')).toBeNull();
  fireEvent.press(screen.getByText('筛选'));
  expect(onRightPress).toHaveBeenCalledTimes(1);
});
