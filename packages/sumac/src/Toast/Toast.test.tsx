/*
 * Runs the same checks against the `Toast` and `PortalHost` that each of the two releases exports.
 * Time is faked, and the tests step through durations and fades with `later`. A host has to be
 * mounted for a toast to appear, and the last test shows that it must be the host of the same
 * release.
 */
import { act, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import * as older from '../index';
import * as newer from '../newer';
import { later } from '../testing';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

describe.each([
  ['older', older],
  ['newer', newer],
] as const)('Toast of the %s release', (_name, { Toast, PortalHost }) => {
  // Hidden elements count too, so a toast is gone only when it has left the tree.
  const shown = (text: string) => screen.queryByText(text, { includeHiddenElements: true }) !== null;

  // Climbs from the alert to the nearest view that sets `pointerEvents`, which is the one around
  // the bubble. 'auto' means that it takes touches, 'none' that they pass through.
  const touches = () => {
    let view: ReturnType<typeof screen.getByRole> | null = screen.getByRole('alert');
    while (view && !view.props.pointerEvents) view = view.parent;
    return view?.props.pointerEvents;
  };

  test('fades away after three seconds, or after its own time', async () => {
    render(<PortalHost />);
    Toast.msg('三秒');
    Toast.fail('一秒', 1000);
    await later();
    expect([shown('三秒'), shown('一秒')]).toEqual([true, true]);
    await later(1150);
    expect([shown('三秒'), shown('一秒')]).toEqual([true, false]);
    // The waits add up to 1150 + 1800 = 2950 ms, just short of the default 3000. The next 200
    // leave time for the fade.
    await later(1800);
    expect(shown('三秒')).toBe(true);
    await later(200);
    expect(shown('三秒')).toBe(false);
  });

  test('a loading toast blocks the screen until it is hidden, which works as soon as its key arrives', async () => {
    render(<PortalHost />);
    void Toast.loading('提交中', 0, true).then(Toast.hide);
    const stays = Toast.loading('加载中', 0, true);
    await later(200);
    expect([shown('提交中'), shown('加载中')]).toEqual([false, true]);
    expect(touches()).toBe('auto');

    const onHide = jest.fn();
    const announce = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions).mockClear();
    const key = (await stays)!;
    void Toast.update(key, { type: 'success', content: '好了', mask: false, onHide });
    // Well past the default of 3000 ms: the duration of 0 still holds after an update that names
    // none.
    await later(5000);
    expect([shown('加载中'), shown('好了')]).toEqual([false, true]);
    expect(touches()).toBe('none');
    expect(announce.mock.calls.map(([spoken]) => spoken)).toEqual(['好了']);

    // Each of the two calls reports its own end.
    act(() => Toast.hide(key));
    await later(50);
    act(() => Toast.hide(key));
    await later(200);
    expect([shown('好了'), onHide.mock.calls.length]).toEqual([false, 2]);
    expect(Toast.update(key)).toBeUndefined();
  });

  test('does not affect the toasts of the other release', async () => {
    // The cast lets two objects of different types be compared.
    const Other = Toast === (older.Toast as unknown) ? newer : older;
    render(<Other.PortalHost />);
    const key = Toast.msg('无处可去');
    await later();
    expect([await key, shown('无处可去')]).toEqual([undefined, false]);
  });
});
