/*
 * Tests the dialog, the action sheet and the layer beneath them by what a user sees and which
 * callbacks run. The dialog and the sheet are opened by plain function calls and appear in a
 * rendered `PortalHost`, while `ModalView` is rendered directly and steered by its `visible`. Fake
 * timers move the animations on, so a test can look at a layer before, during and after its
 * closing.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { BackHandler, Text, TextInput } from 'react-native';
import { ActionSheet, Modal, ModalView, PortalHost } from '../index';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * `act` applies the state changes that the end of an animation causes before the next check.
 */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

describe('a dialog', () => {
  // `void` drops the result of `render`, because Jest accepts only a promise or undefined from a
  // hook.
  beforeEach(() => void render(<PortalHost />));

  test('closes at a press on any button and runs its code once', () => {
    const confirm = jest.fn();
    act(() =>
      Modal.alert('确定取消预约?', '取消后需要重新预约', [
        { text: '取消' },
        { text: '确定', onPress: confirm },
      ]),
    );
    expect(screen.getByText('取消后需要重新预约')).toBeTruthy();
    const button = screen.getByText('确定');
    // React draws nothing between the two taps.
    act(() => {
      // Both presses reach the same drawn button while the dialog's state still says visible, so a
      // check of that state alone would run the code twice.
      fireEvent.press(button);
      fireEvent.press(button);
    });
    pass(500);
    expect(confirm).toHaveBeenCalledTimes(1);
    expect(screen.queryByText('确定取消预约?')).toBeNull();
  });

  test('without any arguments has one button, which closes it', () => {
    act(() => Modal.alert());
    fireEvent.press(screen.getByRole('button'));
    pass(500);
    expect(screen.queryByRole('button')).toBeNull();
  });

  test('can hold a text field, and stays open when the user taps beside it', () => {
    // The field keeps its text in its own state, so typing must draw it again inside the open
    // dialog.
    const Reason = () => {
      const [text, setText] = useState('');
      return <TextInput placeholder="原因" value={text} onChangeText={setText} />;
    };
    // Null instead of a list of buttons gives the default button.
    act(() => Modal.alert('', <Reason />, null, { cancelable: false, styles: { header: { color: 'red' } } }));
    fireEvent.changeText(screen.getByPlaceholderText('原因'), '缺货');
    const mask = screen.getByTestId('modal-mask', { includeHiddenElements: true });
    // A screen reader must not stop at a mask that does nothing.
    expect(mask).toHaveProp('focusable', false);
    fireEvent.press(mask);
    pass(500);
    expect(screen.getByDisplayValue('缺货')).toBeTruthy();
  });
});

test('an action sheet reports the index of the pressed label, and a tap beside it counts as cancel', () => {
  render(<PortalHost />);
  const answer = jest.fn();
  // Cancel is the first option but is drawn last. The reported index still counts in the given
  // order, so the third option answers 2.
  const options = { title: '选择图片', options: ['取消', '拍照', '从相册选择'], cancelButtonIndex: 0 };
  const open = () => act(() => ActionSheet.showActionSheetWithOptions(options, answer));
  open();
  expect(screen.getAllByText(/./).map(text => text.props.children)).toEqual([
    '选择图片',
    '拍照',
    '从相册选择',
    '取消',
  ]);
  fireEvent.press(screen.getByText('从相册选择'));
  pass(500);
  expect(screen.queryByText('拍照')).toBeNull();
  open();
  pass(500);
  // Without this action an iPhone's screen reader taps the middle of the mask, which the sheet may cover.
  fireEvent(screen.getByRole('button', { name: '关闭' }), 'accessibilityTap');
  // The second answer is 0, the `cancelButtonIndex`, and comes from the mask.
  expect(answer.mock.calls).toEqual([[2], [0]]);
});

test('only `visible` opens and closes a layer, and `onAnimationEnd` is called after each change', () => {
  const [onChoose, onClose, onAnimationEnd] = [jest.fn(), jest.fn(), jest.fn()];
  const layer = (visible: boolean, maskClosable = true) => (
    <ModalView {...{ visible, maskClosable, onClose, onAnimationEnd }} animationDuration={200}>
      <Text onPress={onChoose}>城市</Text>
    </ModalView>
  );
  render(layer(true));
  pass(500);
  fireEvent.press(screen.getByTestId('modal-mask'));
  pass(300);
  expect(onClose).toHaveBeenCalledTimes(1);
  // The press on the mask only told the owner. `visible` is still true, so the layer stays.
  expect(screen.getByText('城市')).toBeTruthy();
  screen.rerender(layer(false));
  // Half of the 200 milliseconds are over, so the layer is still drawn.
  pass(100);
  expect(screen.getByText('城市')).toBeTruthy();
  // The second of two taps must do nothing while the layer closes.
  fireEvent.press(screen.getByText('城市'));
  fireEvent.press(screen.getByTestId('modal-mask'));
  expect([onChoose, onClose].map(({ mock }) => mock.calls.length)).toEqual([0, 1]);
  // The layer is opened again before it has closed.
  screen.rerender(layer(true, false));
  // This time `maskClosable` is false, so the next press on the mask must leave the count at 1.
  pass(300);
  fireEvent.press(screen.getByTestId('modal-mask'));
  expect(onClose).toHaveBeenCalledTimes(1);
  screen.rerender(layer(false));
  pass(300);
  expect(screen.queryByText('城市')).toBeNull();
  // The closing that was interrupted after 100 milliseconds reports nothing. The calls belong to
  // the first opening, the second opening and the last closing.
  expect(onAnimationEnd.mock.calls).toEqual([[true], [true], [false]]);
});

test('the back key calls `onClose` for as long as the layer is visible', () => {
  const remove = jest.fn();
  const added = jest.spyOn(BackHandler, 'addEventListener').mockReturnValue({ remove });
  const onClose = jest.fn();
  render(<ModalView visible onClose={onClose} />);
  // The handler is the second argument of the first `addEventListener` call.
  const [[, pressBack]] = added.mock.calls;
  // True tells React Native that the press is handled, so the app doesn't also go back.
  expect(pressBack({} as never)).toBe(true);
  expect(onClose).toHaveBeenCalledTimes(1);
  screen.rerender(<ModalView visible={false} onClose={onClose} />);
  // No time has passed since `visible` changed: the listener goes at once, not after the
  // animation.
  expect(remove).toHaveBeenCalledTimes(1);
});
