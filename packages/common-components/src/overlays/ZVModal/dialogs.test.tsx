/*
 * Opens dialogs through `ZVModal` inside a rendered `Portal` and checks when they close and what
 * their callbacks receive. Time is faked, so animations and toasts advance only when a test calls
 * `pass`, and the back key is simulated by `pressBack`, whose result tells whether a dialog took
 * the key.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ZVModal } from '../../ZVModal';
import { Portal } from '../Portal/Portal';
import { mockBackKey } from '../Portal/testing';

let pressBack: () => boolean;
/**
 * The async `act` also lets promise callbacks run, which the tests with promises depend on.
 */
const pass = (milliseconds: number) => act(async () => jest.advanceTimersByTime(milliseconds));
const press = (text: string) => fireEvent.press(screen.getByText(text));
const isOpen = (text: string) => screen.queryByText(text) !== null;

beforeEach(() => {
  jest.useFakeTimers();
  pressBack = mockBackKey();
  render(<Portal />);
});
// Restoring the mocks also brings back `console.error`, which some tests silence.
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('a button with a promise keeps the dialog open until it is fulfilled; after a failure the buttons work again', async () => {
  const answers: { keep: () => void; fail: () => void }[] = [];
  // Each call adds a new pair of functions, so `answers[0]` settles the first accepted press and
  // `answers[1]` the second.
  const onPress = jest.fn(() => new Promise<void>((keep, fail) => answers.push({ keep, fail })));
  act(() => ZVModal.alert('删除订单?', '删除后不能恢复', [{ text: '取消' }, { text: '删除', onPress }]));
  await pass(400);
  press('删除');
  // The first press is still waiting for its promise, so this one and the press on 取消 are ignored.
  press('删除');
  press('取消');
  await pass(1000);
  expect([isOpen('删除订单?'), onPress.mock.calls.length]).toEqual([true, 1]);
  // The rejection makes the buttons work again. In all, 删除 is pressed three times but its action
  // runs twice.
  await act(async () => answers[0]!.fail());
  press('删除');
  await act(async () => answers[1]!.keep());
  await pass(400);
  expect([isOpen('删除订单?'), onPress.mock.calls.length]).toEqual([false, 2]);
});

// The last column is what `pressBack` returns when the caller's handler returns false: an alert
// lets the key pass on, whereas a menu keeps it and stays open.
describe.each([
  ['an alert', (onBackHandler?: () => boolean) => ZVModal.alert('标题', '', [], { onBackHandler }), false],
  [
    'a menu',
    (onBackHandler?: () => boolean) => ZVModal.operation([{ text: '标题' }], { onBackHandler }),
    true,
  ],
])('the back key on %s', (_name, open, keepsKey) => {
  test('closes only the topmost dialog, and reaches the next one while that is closing', async () => {
    act(() => ZVModal.alert('下面', '', []));
    act(() => open());
    await pass(400);
    expect(pressBack()).toBe(true);
    await pass(400);
    expect([isOpen('标题'), isOpen('下面')]).toEqual([false, true]);
    // The first press closes the lower dialog. The second finds it already closing and nothing
    // beneath it, so the key isn't taken.
    expect([pressBack(), pressBack()]).toEqual([true, false]);
  });

  test('can be handled by the caller', async () => {
    const onBackHandler = jest.fn(() => false);
    act(() => open(onBackHandler));
    await pass(400);
    expect(pressBack()).toBe(keepsKey);
    await pass(400);
    expect(isOpen('标题')).toBe(true);
    onBackHandler.mockReturnValue(true);
    expect(pressBack()).toBe(true);
    await pass(400);
    expect(isOpen('标题')).toBe(false);
  });
});

test('a dialog with an error in its content closes', async () => {
  // React reports an error thrown while rendering through `console.error`, which would clutter the
  // test output.
  jest.spyOn(console, 'error').mockImplementation();
  const Broken = (): never => {
    throw new Error('nothing to draw');
  };
  act(() => ZVModal.alert('标题', <Broken />, [{ text: '确定' }]));
  await pass(400);
  expect(isOpen('标题')).toBe(false);
});

describe('a prompt', () => {
  test('passes the typed text to its callback', async () => {
    const done = jest.fn();
    act(() => ZVModal.prompt('备注', '给司机', done, 'default', '放门口', ['备注']));
    // The field is found by its initial text, which proves that `defaultValue` was shown before it
    // is replaced.
    fireEvent.changeText(screen.getByDisplayValue('放门口'), '放冷库');
    press('确定');
    await pass(400);
    expect(done.mock.calls).toEqual([['放冷库']]);
    expect(isOpen('备注')).toBe(false);
  });

  test('asks for a name and a password', () => {
    const done = jest.fn();
    act(() =>
      ZVModal.prompt('登录', '', [{ text: '登录司机端', onPress: done }], 'login-password', '', [
        '账号',
        '密码',
      ]),
    );
    fireEvent.changeText(screen.getByPlaceholderText('账号'), '老王');
    fireEvent.changeText(screen.getByPlaceholderText('密码'), '123');
    expect(screen.getByPlaceholderText('密码').props.secureTextEntry).toBe(true);
    press('登录司机端');
    expect(done).toHaveBeenCalledWith({ login: '老王', password: '123' });
  });

  test('without a callback shows nothing and logs an error for the developer', () => {
    const error = jest.spyOn(console, 'error').mockImplementation();
    act(() => ZVModal.prompt('备注', '给司机'));
    expect(error.mock.calls).toEqual([['Must specify callbackOrActions']]);
    expect(isOpen('备注')).toBe(false);
  });
});

test('a toast opened from a sheet lies above it and disappears after its time', async () => {
  act(() => ZVModal.popupSimple({ content: <Text>内容</Text> }));
  act(() => ZVModal.toast('已保存', 600));
  // The pattern matches any text that isn't empty. The toast comes later in the tree, so it is
  // drawn above the sheet.
  expect(screen.getAllByText(/./).map(text => text.props.children)).toEqual(['内容', '已保存']);
  await pass(590);
  expect(isOpen('已保存')).toBe(true);
  // 590 ms have passed, so this step reaches 630 ms, just beyond the toast's 600.
  await pass(40);
  expect(isOpen('已保存')).toBe(false);
});
