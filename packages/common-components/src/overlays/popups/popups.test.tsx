/*
 * Opens popups through their service functions inside a rendered `Portal` and checks how they
 * close and how often they report it. Timers are faked, so a sheet stays in the tree during its
 * closing animation until `pass` moves the time on.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Text } from 'react-native';
import { Portal } from '../Portal/Portal';
import { mockBackKey } from '../Portal/testing';
import { openSheet } from './openSheet';
import { popup, popupM, popupSimple } from './popupServices';
import type { PopupHandle } from './usePopup';

let pressBack: () => boolean;
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
/**
 * Hidden elements are included because the tests also press the mask of a sheet that is already
 * closing.
 */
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

describe('a sheet without a header', () => {
  const onMaskClose = jest.fn();
  const onAnimationEnd = jest.fn();
  const ref = createRef<PopupHandle>();
  const open = (options = {}) =>
    act(() => popupSimple({ ref, content: <Text>内容</Text>, onMaskClose, onAnimationEnd, ...options }));
  // The mocks are shared by the tests of this group, so their calls must be cleared before each
  // one.
  beforeEach(() => jest.clearAllMocks());

  test.each([
    ['its mask', () => fireEvent.press(mask())],
    ['its reference', () => act(() => ref.current!.onClose())],
    ['the back key', () => void pressBack()],
  ])('closed by %s disappears and reports it once', (_how, close) => {
    // The back key closes the sheet only with this option. The other two ways work without it.
    open({ isBackRemove: true });
    pass(500);
    close();
    // The second attempt comes during the closing animation and must not cause another report.
    close();
    // The sheet is still drawn at this point, and the end of the closing isn't reported before the
    // animation is over.
    expect(screen.getByText('内容', { includeHiddenElements: true })).toBeTruthy();
    expect(onAnimationEnd.mock.calls).toEqual([[true]]);
    pass(500);
    expect(screen.queryByText('内容', { includeHiddenElements: true })).toBeNull();
    expect(onAnimationEnd.mock.calls).toEqual([[true], [false]]);
    expect(onMaskClose).toHaveBeenCalledTimes(1);
  });

  test('stays open if neither mask nor back key may close it, and the page below doesn’t get the back key', () => {
    open({ maskClosable: false });
    pass(500);
    fireEvent.press(mask());
    // True means that the key was taken, although the sheet stays open.
    expect(pressBack()).toBe(true);
    pass(500);
    expect(screen.getByText('内容')).toBeTruthy();
  });
});

test('the content of a sheet can close it, and that is reported once', () => {
  const onClose = jest.fn();
  act(() => openSheet(close => <Text onPress={close}>完成</Text>, onClose));
  pass(500);
  fireEvent.press(screen.getByText('完成'));
  // The content has already closed the sheet, so this press must not call `onClose` again.
  fireEvent.press(mask());
  pass(500);
  expect(screen.queryByText('完成', { includeHiddenElements: true })).toBeNull();
  expect(onClose).toHaveBeenCalledTimes(1);
});

describe('a sheet with a header row', () => {
  const button = (text: string) => screen.getByRole('button', { name: text });

  test('reacts only to the first press', () => {
    const rightAction = jest.fn();
    const leftAction = jest.fn();
    act(() => popup({ left: '取消', content: '内容', leftAction, rightAction }));
    pass(500);
    fireEvent.press(button('确定'));
    // The sheet is closing after 确定, so its left button is hidden and no longer reacts.
    fireEvent.press(screen.getByText('取消', { includeHiddenElements: true }));
    pass(500);
    expect([rightAction.mock.calls.length, leftAction.mock.calls.length]).toEqual([1, 0]);
    // No title was given, so the default 标题 stands for the whole header here.
    expect(screen.queryByText('标题', { includeHiddenElements: true })).toBeNull();
  });

  test.each([
    ['has no label', {}, ''],
    ['is disabled', { left: '取消', leftDisable: true }, '取消'],
  ])('keeps the place of a left button that %s', (_why, options, name) => {
    act(() => popup(options));
    // The first match comes before the header's buttons in the tree and is skipped.
    const [, left, right] = screen.getAllByRole('button');
    expect([left, right].map(button => button!.props.accessibilityState?.disabled)).toEqual([
      true,
      undefined,
    ]);
    // An empty name finds the empty label, which shows that the button is still drawn and holds
    // its column.
    expect(screen.getByText(name)).toBeTruthy();
  });
});

test('a card closes immediately after its button is pressed; without a label there is no button', () => {
  const onButtonClick = jest.fn();
  act(() => popupM({ content: '新品上架', buttonText: '去看看', onButtonClick }));
  fireEvent.press(screen.getByText('去看看'));
  expect(onButtonClick).toHaveBeenCalledTimes(1);
  // No time has passed since the press, so the card can't have waited for an animation.
  expect(screen.queryByText('新品上架', { includeHiddenElements: true })).toBeNull();
  pass(500);
  act(() => popupM({ content: '新品上架' }));
  expect(screen.getByRole('button', { name: '关闭' })).toBeTruthy();
  fireEvent.press(mask());
  expect(screen.queryByText('新品上架', { includeHiddenElements: true })).toBeNull();
});
