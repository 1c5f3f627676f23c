/*
 * Checks what the empty page draws from its props: the picture or its replacement, the raised
 * message and the optional button. No real layout happens here, so the height is supplied by a
 * hand-made layout event.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { newer } from '../releases';
import { renderIn } from '../testing';
import { drawnStyles, styleOf, viewAround } from '../testingStyles';
import { DefaultPage } from './DefaultPage';

const picture = { uri: 'https://example.com/empty.png' };
/**
 * The picture is recognised by its default size of 120 by 120, so these tests must not pass
 * `imgSize`.
 */
const hasPicture = () => drawnStyles().some(({ width, height }) => width === 120 && height === 120);

test('shows a picture, or what is given in its place', () => {
  renderIn(newer, <DefaultPage imgSource={picture} />);
  expect(hasPicture()).toBe(true);
  screen.rerender(<DefaultPage imgSource={picture} img={<Text>图</Text>} />);
  expect(hasPicture()).toBe(false);
  expect(screen.getByText('图')).toBeOnTheScreen();
});

test('stands a little above the middle', () => {
  renderIn(newer, <DefaultPage message="暂无数据" />);
  // A tenth of 600 becomes the bottom margin of 60 expected below.
  fireEvent(screen.root, 'layout', { nativeEvent: { layout: { height: 600 } } });
  const message = screen.getByText('暂无数据');
  expect(styleOf(viewAround(message))).toMatchObject({ width: 280, marginBottom: 60 });
  expect(message.props.numberOfLines).toBe(1);
});

test('has a button only when asked to', () => {
  const onButtonPress = jest.fn();
  const props = { buttonText: '重新加载', onButtonPress };
  renderIn(newer, <DefaultPage {...props} />);
  expect(screen.queryByRole('button')).toBeNull();
  screen.rerender(<DefaultPage {...props} showButton />);
  fireEvent.press(screen.getByRole('button', { name: '重新加载' }));
  // One call with an empty argument list: the press event must not reach the handler.
  expect(onButtonPress.mock.calls).toEqual([[]]);
});
