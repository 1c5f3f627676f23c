/*
 * Opens popups through `popupSimple` and `openSheet` in a mounted `Portal`, closes them in
 * different ways, and checks what is on the screen and how often the callbacks ran. The timers are
 * fake, so an animation moves on only when `pass` advances them. That is why the tests wait 400 ms
 * after opening and again after closing.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Text } from 'react-native';
import { Portal } from '../Portal/Portal';
import { mockBackKey } from '../Portal/testing';
import { openSheet } from './openSheet';
import type { PopupHandle } from './PopupSimpleView';
import { popupSimple } from './popupServices';

let pressBack: () => boolean;
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
const mask = () => screen.getByTestId('modal-mask', { includeHiddenElements: true });

beforeEach(() => {
  jest.useFakeTimers();
  pressBack = mockBackKey();
  render(<Portal />);
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

describe('a bare sheet', () => {
  const onMaskClose = jest.fn();
  const onAnimationEnd = jest.fn();
  const ref = createRef<PopupHandle>();
  const open = (options = {}) =>
    act(() => popupSimple({ ref, content: <Text>内容</Text>, onMaskClose, onAnimationEnd, ...options }));
  beforeEach(() => jest.clearAllMocks());

  test.each([
    ['its mask', () => fireEvent.press(mask())],
    ['its reference', () => act(() => ref.current!.onClose())],
    ['the back key', () => void pressBack()],
  ])('closed by %s leaves, says so once and is gone', (_how, close) => {
    open({ isBackRemove: true });
    pass(400);
    close();
    // The second call comes while the sheet is still leaving, so its text is still found below. It
    // must not report the closing again.
    close();
    expect(screen.getByText('内容', { includeHiddenElements: true })).toBeTruthy();
    expect(onAnimationEnd.mock.calls).toEqual([[true]]);
    pass(400);
    expect(screen.queryByText('内容', { includeHiddenElements: true })).toBeNull();
    expect(onAnimationEnd.mock.calls).toEqual([[true], [false]]);
    expect(onMaskClose).toHaveBeenCalledTimes(1);
  });

  test('stays when neither mask nor back key may close it, and the page under it hears no back key', () => {
    open({ maskClosable: false });
    pass(400);
    fireEvent.press(mask());
    // Without `isBackRemove` the sheet doesn't close, but it still answers true while it is
    // visible, as `maskPointerEvents` isn't 'none'.
    expect(pressBack()).toBe(true);
    pass(400);
    expect(screen.getByText('内容')).toBeTruthy();
  });
});

test('what a sheet holds can close it; that too is told once', () => {
  const onClose = jest.fn();
  act(() => openSheet(close => <Text onPress={close}>完成</Text>, onClose));
  pass(400);
  fireEvent.press(screen.getByText('完成'));
  // This press meets a sheet that is already closing, so `onClose` must stay at one call.
  fireEvent.press(mask());
  pass(400);
  expect(screen.queryByText('完成', { includeHiddenElements: true })).toBeNull();
  expect(onClose).toHaveBeenCalledTimes(1);
});
