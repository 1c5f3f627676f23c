/*
 * Runs the dialogs of both releases through the same cases, first through the `Dialog` object that
 * is called from code, then through `DialogView` as a component. Fake timers drive the fades and
 * durations, so a check made between two `later` calls sees a dialog halfway through closing.
 * Differences between the releases are passed in as table columns.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Dimensions, ScrollView, StyleSheet } from 'react-native';
import * as older from '../index';
import * as newer from '../newer';
import { later } from '../testing';
import { drawnStyles } from '../testingStyles';

/**
 * The mask may be hidden from accessibility, and the query would skip it without this option.
 */
const mask = () => screen.getByTestId('popup-mask', { includeHiddenElements: true });

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

describe.each([
  ['older', older, false],
  ['newer', newer, true],
] as const)('Dialog of the %s release', (_name, { Dialog, PortalHost }, maskCloses) => {
  /** Shows a dialog and returns its key once it is on screen. */
  async function show(config: Parameters<typeof Dialog.show>[0]) {
    // `show` gives a promise of the key, and nothing is drawn synchronously. Time has to move on
    // before the title can be found.
    const key = Dialog.show(config);
    expect(screen.queryByText(config.title!)).toBeNull();
    await later();
    return (await key)!;
  }

  test('is updated in place, and calls `onHide` once it has faded', async () => {
    const onShow = jest.fn();
    const onHide = jest.fn();
    render(<PortalHost />);
    const key = await show({ title: '通知', content: '旧', options: 'cancel&confirm', onShow, onHide });
    // Just `content` is passed, yet the title and both buttons must stay. Finding each text
    // exactly once also proves that no second dialog was opened beside the first.
    Dialog.update(key, { content: '新' });
    await later(500);
    expect(screen.queryByText('旧')).toBeNull();
    expect(['通知', '新', '取消', '确定'].map(text => screen.getAllByText(text).length)).toEqual([
      1, 1, 1, 1,
    ]);

    act(() => Dialog.hide(key));
    await later(200);
    // 200 ms into the closing the title is still drawn and `onHide` has not been called. Both have
    // changed when 500 ms have passed.
    expect([screen.queryByText('通知') === null, onHide.mock.calls.length]).toEqual([false, 0]);
    await later(300);
    expect(screen.queryByText('通知')).toBeNull();
    expect([onShow.mock.calls.length, onHide.mock.calls.length]).toEqual([1, 1]);
    // A closed dialog must leave no ref behind in the manager.
    expect(Dialog.getInstance().componentRefMap.size).toBe(0);
  });

  test('a button can close every dialog; a duration closes one by itself', async () => {
    render(<PortalHost />);
    await show({ title: '一', duration: 1000 });
    await show({ title: '二', onConfirm: Dialog.hideAll });
    await show({ title: '三' });
    await later(1500);
    // After 1500 ms the dialog with a duration of 1000 is gone, and the two without a duration
    // remain.
    expect(['一', '二', '三'].filter(title => screen.queryByText(title))).toEqual(['二', '三']);
    // The first remaining button belongs to the second dialog, whose `onConfirm` is `hideAll`. The
    // third one must go with it.
    fireEvent.press(screen.getAllByText('确定')[0]!);
    await later(500);
    expect(screen.queryByRole('button')).toBeNull();
  });

  test('a tap beside it closes it in the newer release only', async () => {
    render(<PortalHost />);
    await show({ title: '通知' });
    await later(500);
    fireEvent.press(mask());
    await later(500);
    expect(screen.queryByText('通知') === null).toBe(maskCloses);
    // Clears the dialog that the older release still shows at this point.
    act(Dialog.hideAll);
    await later(500);
  });

  test('without a host nothing is shown and there is no key', async () => {
    const onShow = jest.fn();
    const key = Dialog.show({ title: '通知', onShow });
    await later();
    // The promise still settles without a host, with undefined for the key, so callers that await
    // it do not hang.
    expect([await key, onShow.mock.calls.length]).toEqual([undefined, 0]);
  });

  test('a dialog can be hidden after a newer host has been mounted', async () => {
    render(<PortalHost />);
    const key = await show({ title: '通知' });
    // The dialog was drawn by the first host. Hiding it must still work when a second host has
    // been mounted since.
    render(<PortalHost />);
    act(() => Dialog.hide(key));
    await later(500);
    expect(Dialog.getInstance().componentRefMap.size).toBe(0);
  });
});

describe.each([
  ['older', older],
  ['newer', newer],
] as const)('DialogView of the %s release', (_name, { DialogView }) => {
  const buttons = () => screen.queryAllByRole('button').length;

  // Undefined falls back to the single confirm button, whereas null and an empty list mean no
  // buttons.
  test.each([
    [undefined, 1],
    ['cancel&confirm', 2],
    [[{ title: '甲' }, { title: '乙' }, { title: '丙' }], 3],
    [[], 0],
    [null, 0],
  ] as const)('options %j give %i buttons', (options, count) => {
    render(<DialogView visible title="标题" options={options as never} />);
    expect(buttons()).toBe(count);
  });

  test('keeps its buttons in a window that has become smaller before it opens', () => {
    Dimensions.set({ window: { width: 375, height: 400 } });
    render(<DialogView visible title="标题" />);
    // 0.8 of the window height of 400 is 320.
    expect(screen.getByLabelText('标题')).toHaveStyle({ maxHeight: 320 });
  });

  test('its content can be aligned, although it is in a scroll view', () => {
    const aligned = { alignItems: 'center' } as const;
    render(<DialogView visible content="内容" styles={{ contentWrapper: aligned }} />);
    const views = screen.UNSAFE_getAllByType(ScrollView);
    // React Native does not accept the alignment of children in a scroll view's own style. The
    // override must land on a view inside it, which the next check looks for.
    expect(views.map(view => StyleSheet.flatten(view.props.style).alignItems)).toEqual([undefined]);
    expect(drawnStyles()).toContainEqual(expect.objectContaining(aligned));
  });

  test('the mask and the close button only call `onClose`, and its owner closes it', async () => {
    const onClose = jest.fn();
    const view = render(<DialogView visible showClose title="标题" onClose={onClose} />);
    await later(500);
    fireEvent.press(screen.getByRole('button', { name: '关闭' }));
    fireEvent.press(mask());
    await later(500);
    // One call came from the close button and one from the mask. Two buttons remain, confirm and
    // close, because `visible` is still set.
    expect([onClose.mock.calls.length, buttons()]).toEqual([2, 2]);
    view.rerender(<DialogView showClose title="标题" />);
    await later(500);
    expect(buttons()).toBe(0);
  });
});
