/*
 * Drives the popup with fake time for its opening and closing, and with hand-made layout and
 * keyboard events for its lift above the keyboard. The first group runs for each release; its
 * callbacks write into one shared array, so a test checks the order of the reports as well as
 * their number. Visibility belongs to the caller: a tap on the mask or the back key only reports
 * `close`, and the test has to rerender with `visible: false` before the popup closes. The
 * keyboard tests use the newer release alone.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { BackHandler, DeviceEventEmitter, Platform, Text } from 'react-native';
import { PortalHost } from '../foundation/portal';
import { newer } from '../releases';
import { later, releases, renderIn } from '../testing';
import { styleOf, viewAround } from '../testingStyles';
import { Popup, type PopupProps } from './Popup';

describe.each(releases)('Popup of the %s release', (_name, release) => {
  const calls: string[] = [];
  const popup = (props: PopupProps) => (
    <PortalHost>
      <Popup
        onOpen={() => calls.push('open')}
        onOpened={() => calls.push('opened')}
        onClose={() => calls.push('close')}
        onClosed={() => calls.push(screen.queryByText('sheet') ? 'closed' : 'closed after removal')}
        {...props}
      >
        <Text onPress={() => calls.push('chosen')}>sheet</Text>
      </Popup>
    </PortalHost>
  );

  beforeEach(() => {
    jest.useFakeTimers();
    // Emptied in place, because the callbacks in `popup` push to this same array.
    calls.length = 0;
  });
  afterEach(() => jest.useRealTimers());

  test('takes the phone’s back key for as long as it is open', () => {
    const pressBack = () => jest.mocked(BackHandler.addEventListener).mock.lastCall![1](undefined as never);
    const remove = jest.fn();
    jest.spyOn(BackHandler, 'addEventListener').mockReturnValue({ remove });
    const view = renderIn(release, popup({ visible: true, maskClosable: false }));
    // The back key asks to close even with `maskClosable` off; `true` tells React Native that the
    // press was handled.
    expect(pressBack()).toBe(true);
    expect(calls).toEqual(['open', 'close']);
    view.rerender(popup({ visible: false, maskClosable: false }));
    expect(remove).toHaveBeenCalledTimes(1);
    jest.mocked(BackHandler.addEventListener).mockRestore();
  });

  test('opens, reports a tap on the mask, and is removed only after its closing animation', async () => {
    const view = renderIn(release, popup({ visible: false }));
    await later(1000);
    expect([calls, screen.queryByText('sheet')]).toEqual([[], null]);

    view.rerender(popup({ visible: true, position: 'bottom' }));
    expect(calls).toEqual(['open']);
    await later(700);
    expect(calls).toEqual(['open', 'opened']);

    fireEvent.press(screen.getByTestId('popup-mask', { includeHiddenElements: true }));
    expect(calls.splice(0)).toEqual(['open', 'opened', 'close']);
    expect(screen.getByText('sheet')).toBeTruthy();

    view.rerender(popup({ visible: false, position: 'bottom' }));
    // 300 of the 400 ms that a closing takes by default; the 150 ms further down go past its end.
    await later(300);
    // Taps do nothing while it closes.
    fireEvent.press(screen.getByText('sheet'));
    fireEvent.press(screen.getByTestId('popup-mask', { includeHiddenElements: true }));
    expect(calls).toEqual([]);
    await later(150);
    // The `onClosed` callback looks for the sheet itself, so 'closed' instead of 'closed after
    // removal' proves that it ran while the content was still drawn.
    expect([calls, screen.queryByText('sheet')]).toEqual([['closed'], null]);
  });

  test('an invisible mask takes taps on an iPhone too, so its opacity is not 0', async () => {
    renderIn(release, popup({ visible: true, mask: false }));
    await later(500);
    expect(screen.getByTestId('popup-mask', { includeHiddenElements: true })).toHaveStyle({
      opacity: 1,
      backgroundColor: 'transparent',
    });
  });

  test('stays when it is opened again while it closes', async () => {
    const view = renderIn(release, popup({ visible: true }));
    await later(500);
    view.rerender(popup({ visible: false }));
    // Only 100 ms into the closing. When that closing ends, `openAt` holds a position again, so
    // the content isn't removed.
    await later(100);
    view.rerender(popup({ visible: true }));
    await later(1000);
    expect(screen.getByText('sheet')).toBeTruthy();
  });

  test('opens again at a new position, and reports nothing when it is unmounted while open', async () => {
    const view = renderIn(release, popup({ visible: true }));
    await later(500);
    view.rerender(popup({ visible: true, position: 'left' }));
    await later(500);
    // The new position differs from `openAt`, so the popup opens again without a close in between.
    expect(calls.splice(0)).toEqual(['open', 'opened', 'open', 'opened']);
    view.rerender(<PortalHost />);
    await later(1000);
    expect([calls, screen.queryByText('sheet')]).toEqual([[], null]);
  });
});

describe('on an iPhone a sheet of the newer release moves above the keyboard', () => {
  const [windowHeight, keyboardTop] = [800, 500];
  // With the 'position' behaviour, KeyboardAvoidingView puts its children in an inner view and
  // raises that one through `bottom`.
  const lifted = () => viewAround(screen.getByText('sheet'));

  /** Reports layouts as a phone does: the outer view first, and again after the first report. */
  async function layOut(height: number) {
    const avoiding = viewAround(lifted());
    const report = (view: object, layout: object) =>
      fireEvent(view as typeof screen.root, 'layout', { persist() {}, nativeEvent: { layout } });
    // The second pass sees the padding that the first one caused. For a height of 200, the first
    // reports y 600, so padding becomes 600 and margin -600; the second then reports an inner
    // height of 800, which reaches 300 below the keyboard's top at 500.
    for (const _time of ['first', 'then']) {
      await act(async () => {
        const { paddingBottom, marginBottom } = styleOf(avoiding) as Record<string, number>;
        const inner = height + Math.max(0, paddingBottom!);
        const outer = inner + marginBottom!;
        report(viewAround(avoiding), { y: windowHeight - outer, height: outer });
        report(avoiding, { y: 0, height: inner });
      });
    }
  }
  const openKeyboard = () =>
    act(async () => {
      DeviceEventEmitter.emit('keyboardWillShow', { endCoordinates: { screenY: keyboardTop } });
    });

  test.each([
    ['comes later', [() => layOut(200), openKeyboard]],
    ['comes with it', [openKeyboard, () => layOut(200)]],
    ['stays while it grows', [() => layOut(200), openKeyboard, () => layOut(250)]],
    ['comes under one that is taller than the screen', [() => layOut(900), openKeyboard]],
  ])('that %s', async (_when, steps) => {
    renderIn(
      newer,
      <PortalHost>
        <Popup visible position="bottom">
          <Text>sheet</Text>
        </Popup>
      </PortalHost>,
    );
    await act(async () => {});
    for (const step of steps) await step();
    expect(styleOf(lifted()).bottom).toBe(windowHeight - keyboardTop);
  });
});

test('on Android, which moves the page above the keyboard itself, the newer release adds no view for that', () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  renderIn(
    newer,
    <Popup visible>
      <Text>sheet</Text>
    </Popup>,
  );
  const avoiding = viewAround(screen.getByText('sheet'));
  // On an iPhone this y of 300 would become padding. Here `setTop` isn't called, so `top` stays 0.
  fireEvent(viewAround(avoiding) as typeof screen.root, 'layout', { nativeEvent: { layout: { y: 300 } } });
  expect(styleOf(avoiding).paddingBottom).toBe(0);
  jest.restoreAllMocks();
});
