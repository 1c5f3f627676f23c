/*
 * Checks what the components of both releases build on: themes, style merging, portals and number
 * helpers. Components are bound to a release with `bindRelease`, so that the same body can be
 * tried under either one. The portal tests run once for each entry of `releases` and take the
 * host, provider and popups from the matching kit. Those about a broken layer throw during
 * rendering on purpose and then look at what is left behind.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useContext, useState } from 'react';
import { BackHandler, Text } from 'react-native';
import * as olderKit from '../index';
import * as newerKit from '../newer';
import { newer, older } from '../releases';
import { later, releases, renderIn } from '../testing';
import { deepMerge } from './deepMerge';
import { checkValidNum, getDays, numFormat } from './kitUtils';
import { usePortal } from './portal';
import { bindRelease } from './release';
import { useThemeNew } from './styles';
import { newerTokens, olderTokens } from './tokens';

const Primary = () => <Text>{useThemeNew().primary_color}</Text>;
const OlderPrimary = bindRelease(older)(Primary);
const NewerPrimary = bindRelease(newer)(Primary);

test('a provider only changes its own release, and a nested one starts from the defaults again', () => {
  render(
    <olderKit.WithTheme value={{ primary_color: '#111111', text_color: '#222222' }}>
      <OlderPrimary />
      <NewerPrimary />
      <olderKit.WithTheme value={{ text_color: '#333333' }}>
        <OlderPrimary />
      </olderKit.WithTheme>
    </olderKit.WithTheme>,
  );
  // The texts come in drawing order. The second is the newer release's default, untouched by the
  // older provider. The third is the default again because the inner provider sets only
  // `text_color` and doesn't inherit '#111111'.
  expect(screen.getAllByText(/#/).map(text => text.props.children)).toEqual([
    '#111111',
    '#15BB5C',
    '#15BB5C',
  ]);
});

test('the releases hold 185 and 208 tokens', () => {
  expect([Object.keys(olderTokens).length, Object.keys(newerTokens).length]).toEqual([185, 208]);
});

test('overrides merge into named styles without changing either side', () => {
  const base = { wrapper: { width: 10, transform: [{ scale: 2 }] }, text: { color: 'red' } };
  const overrides = { wrapper: { width: 'auto', transform: [{ rotate: '1deg' }] }, extra: { top: 1 } };
  // Both `wrapper` values are records and merge key by key: the width is replaced, while the two
  // `transform` lists are joined, base first.
  expect(deepMerge(base, overrides)).toEqual({
    wrapper: { width: 'auto', transform: [{ scale: 2 }, { rotate: '1deg' }] },
    text: { color: 'red' },
    extra: { top: 1 },
  });
  // The merge writes into a copy of the base, so shared default styles keep their values.
  expect(base.wrapper.width).toBe(10);
});

describe.each(releases)('portal of the %s release', (_name, release) => {
  const { PortalHost } = release.name === 'older' ? olderKit : newerKit;
  const Layer = bindRelease(release)(({ text }: { text: string }) => usePortal(<Text>{text}</Text>));

  test('the host draws an element with its latest content until its component is unmounted', () => {
    const view = render(
      <PortalHost>
        <Layer text="one" />
      </PortalHost>,
    );
    // Exactly one match shows that the element isn't drawn in place as well as in the host.
    expect(screen.getAllByText('one')).toHaveLength(1);
    view.rerender(
      <PortalHost>
        <Layer text="two" />
      </PortalHost>,
    );
    expect(screen.queryByText('one')).toBeNull();
    expect(screen.getByText('two')).toBeTruthy();
    // The host itself stays mounted here, so the text can only go if the component takes its layer
    // away when it unmounts.
    view.rerender(<PortalHost>{null}</PortalHost>);
    expect(screen.queryByText('two')).toBeNull();
  });

  test('an element keeps the theme of its component', () => {
    const { WithTheme } = release.name === 'older' ? olderKit : newerKit;
    const Primary = bindRelease(release)(() => usePortal(<ThemedText />));
    const ThemedText = () => <Text>{useThemeNew().primary_color}</Text>;
    // The host stands outside the provider, so an element drawn there with nothing but the host's
    // surroundings would miss this colour. The second colour shows that a change of theme also
    // reaches a layer that is already open.
    const page = (primary_color: string) => (
      <PortalHost>
        <WithTheme value={{ primary_color }}>
          <Primary />
        </WithTheme>
      </PortalHost>
    );
    render(page('#111111'));
    expect(screen.getByText('#111111')).toBeTruthy();
    screen.rerender(page('#222222'));
    expect(screen.getByText('#222222')).toBeTruthy();
  });

  test('without a host the element is drawn in place', () => {
    renderIn(release, <Layer text="here" />);
    expect(screen.getByText('here')).toBeTruthy();
  });

  test('`PortalRef` holds the newest host that is still mounted', () => {
    const { PortalRef } = release.portals;
    const Seen = () => <Text>{String(Boolean(useContext(release.portalContext).mount))}</Text>;
    const first = render(
      <PortalHost>
        <Seen />
      </PortalHost>,
    );
    const a = PortalRef.current;
    const second = render(<PortalHost />);
    expect(PortalRef.current).not.toBe(a);
    second.unmount();
    expect(PortalRef.current).toBe(a);
    // `void` drops the key that `mount` returns, so `act` gets a callback without a result. The
    // layer is still open when its host goes, and the reference must be cleared all the same.
    act(() => void a?.mount(<Text>toast</Text>));
    first.unmount();
    expect(PortalRef.current).toBeUndefined();
  });

  describe('a layer that breaks', () => {
    const { Popup, Toast } = release.name === 'older' ? olderKit : newerKit;
    // Read at each render, so a test can repair the content between two openings without a new
    // component.
    let fault: boolean;
    const Content = () => {
      if (fault) throw new Error('nothing to draw');
      return <Text>popup</Text>;
    };
    beforeEach(() => {
      fault = true;
      jest.useFakeTimers();
      // React logs render errors to the console even when a boundary catches them; the spy keeps
      // these expected ones out of the output.
      jest.spyOn(console, 'error').mockImplementation();
    });
    afterEach(() => {
      jest.useRealTimers();
      jest.mocked(console.error).mockRestore();
    });

    test('is removed, calls `onClose`, and can be opened again', async () => {
      function Page() {
        const [visible, setVisible] = useState(false);
        return (
          <>
            <Text onPress={() => setVisible(true)}>open</Text>
            <Popup visible={visible} onClose={() => setVisible(false)}>
              <Content />
            </Popup>
          </>
        );
      }
      render(
        <PortalHost>
          <Page />
        </PortalHost>,
      );
      fireEvent.press(screen.getByText('open'));
      await later();
      expect(screen.queryByTestId('popup-mask')).toBeNull();
      fault = false;
      // This press opens the popup only if `onClose` has set `visible` back to false. Otherwise
      // the state would already be true and nothing would change.
      fireEvent.press(screen.getByText('open'));
      await later();
      expect(screen.getByText('popup')).toBeTruthy();
    });

    test('releases the back key, also when its owner does not close it', async () => {
      const remove = jest.fn();
      const listen = jest.spyOn(BackHandler, 'addEventListener').mockReturnValue({ remove });
      // Without `onClose` the owner leaves `visible` true, so the listener has to go because the
      // layer broke, not because the popup was closed.
      const page = (visible: boolean) => (
        <PortalHost>
          <Popup visible={visible}>
            <Content />
          </Popup>
        </PortalHost>
      );
      render(page(false));
      screen.rerender(page(true));
      await later(500);
      // Compares removals with registrations, so the test doesn't depend on how many listeners a
      // popup adds.
      expect(remove).toHaveBeenCalledTimes(listen.mock.calls.length);
      // The shared cleanup restores only `console.error`, so this spy is restored here.
      listen.mockRestore();
    });

    test('still gives its key to the caller of `show`', async () => {
      const onHide = jest.fn();
      render(<PortalHost />);
      // React can't draw an Error object as a child, so this content breaks the toast's layer; the
      // cast gets it past the type check.
      const shown = Toast.getInstance().show({ content: new Error('no text') as never, onHide });
      await later();
      expect(await shown).toBeTruthy();
      expect(onHide).toHaveBeenCalledTimes(1);
    });
  });
});

test.each([
  ['', ''],
  ['-', ''],
  ['.', ''],
  ['1.', '1.'],
  ['1.2.3', '1.2'],
  ['a12', '12'],
  ['-.5', '-.5'],
])('typed %j becomes %j in a number field', (typed, kept) => {
  expect(checkValidNum(typed)).toBe(kept);
  // An empty text passes because `Number('')` is 0, and '1.' reads as 1. A lone '-' or '.' would
  // be NaN, which is why neither is kept.
  expect(Number(checkValidNum(typed))).not.toBeNaN();
});

test('numbers are written without rounding errors', () => {
  // 1.005 is stored slightly below its written value, so plain `toFixed(2)` would give '1.00'. A
  // missing number is written as zero with the requested decimals.
  expect([numFormat(0.1 + 0.2, 1), numFormat(1.005, 2), numFormat(2, 0), numFormat(undefined, 1)]).toEqual([
    '0.3',
    '1.01',
    '2',
    '0.0',
  ]);
  // Months count from 1 here, unlike those of `Date`. 1900 is divisible by 100 but not by 400 and
  // so has no leap day, while 2000 has one.
  expect([getDays(2024, 2), getDays(1900, 2), getDays(2000, 2), getDays(2023, 4)]).toEqual([29, 28, 29, 30]);
});
