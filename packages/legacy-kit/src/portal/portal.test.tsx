/*
 * Tests the layers through what is on the screen, from adding and removing them to hosts, themes
 * and elements that throw. Several tests list all texts in tree order, which shows both what is
 * drawn and where it is mounted. Changes made from outside components are wrapped in `act`, so
 * that the host has drawn them before the check.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Layer } from '@zv/phone';
import { useContext, useEffect, useState } from 'react';
import { BackHandler, Text, View } from 'react-native';
import { ModalView, Portal, PortalHost, portal, ThemeProvider, withModal } from '../index';
import { ThemeContext } from '../theme';

test('`portal` adds elements and removes them by key or by mode', () => {
  render(
    <PortalHost>
      <Text>page</Text>
    </PortalHost>,
  );
  let key = '';
  act(() => {
    // Only the first key is kept. A second layer of the same mode does not push out the first; a
    // caller that wants this calls `removeByMode` before it adds.
    key = portal.add(<Text>one</Text>, 'singleton');
    portal.add(<Text>two</Text>, 'singleton');
    portal.add(<Text>three</Text>, 'other');
  });
  const shown = () => screen.getAllByText(/./).map(text => text.props.children);
  expect(shown()).toEqual(['page', 'one', 'two', 'three']);
  act(() => portal.remove(key));
  expect(shown()).toEqual(['page', 'two', 'three']);
  act(() => portal.removeByMode('singleton'));
  expect(shown()).toEqual(['page', 'three']);
  screen.unmount();
  // With no host mounted the element is not stored, so the host that comes next has nothing to
  // draw.
  act(() => void portal.add(<Text>lost</Text>));
  render(<PortalHost />);
  expect(screen.queryByText('lost')).toBeNull();
});

test('the outer host draws a `Portal` in its own theme until its component is unmounted', () => {
  // Reads the theme at the place where it is drawn. The host is outside the provider, so the
  // colour arrives only because `Portal` wraps its children in its own tokens.
  const Colour = () => <Text>{useContext(ThemeContext).$global_base}</Text>;
  const Screen = withModal(({ text }: { text: string }) => (
    <ThemeProvider value={{ $global_base: '#123456' }}>
      <Portal>
        <Text>{text}</Text>
        <Colour />
      </Portal>
    </ThemeProvider>
  ));
  const page = (text?: string) => (
    <PortalHost>
      {text && <Screen text={text} />}
      <Text>last of the page</Text>
    </PortalHost>
  );
  const view = render(page('first'));
  // The layer keeps its key, so the new text replaces the old one instead of adding a second
  // layer.
  view.rerender(page('second'));
  expect(screen.getAllByText(/./).map(text => text.props.children)).toEqual([
    'last of the page',
    'second',
    '#123456',
  ]);
  view.rerender(page());
  expect(screen.queryByText('second')).toBeNull();
});

test('a screen in another kit’s sheet adds its layers to the host below, and keeps those that are there', () => {
  const onGone = jest.fn();
  const Toast = () => {
    // The effect returns `onGone` as its cleanup, so a toast that is unmounted or mounted anew
    // would call it.
    useEffect(() => onGone, []);
    return <Text>toast</Text>;
  };
  const Screen = withModal(() => <Portal>{<Text>picker</Text>}</Portal>);
  const app = (isOpen: boolean) => (
    <View>
      <PortalHost>
        <Text>page</Text>
      </PortalHost>
      {isOpen && (
        <Layer>
          <Text>sheet</Text>
          <Screen />
        </Layer>
      )}
    </View>
  );
  render(app(false));
  act(() => void portal.add(<Toast />));
  screen.rerender(app(true));
  expect(onGone).not.toHaveBeenCalled();
  // The toast stays before the picker although its level is higher, 1999 against 999: the tree
  // keeps the order of opening, and `level` is passed separately.
  expect(screen.getAllByText(/./).map(text => text.props.children)).toEqual([
    'page',
    'toast',
    'picker',
    'sheet',
  ]);
});

test('without a host a layer is drawn in place', () => {
  render(
    <Portal>
      <Text>here</Text>
    </Portal>,
  );
  expect(screen.getByText('here')).toBeTruthy();
});

describe('a layer that breaks', () => {
  const Broken = (): never => {
    throw new Error('nothing to draw');
  };
  // React logs errors thrown while drawing, which would fill the test output.
  beforeEach(() => void jest.spyOn(console, 'error').mockImplementation());
  afterEach(() => jest.mocked(console.error).mockRestore());

  test('is removed, while the page and the other layers stay', () => {
    render(
      <PortalHost>
        <Text>page</Text>
      </PortalHost>,
    );
    act(() => {
      portal.add(<Broken />);
      portal.add(<Text>toast</Text>);
    });
    expect(screen.getAllByText(/./)).toHaveLength(2);
  });

  test('calls `onClose`, releases the back key, and can be opened again', () => {
    const remove = jest.fn();
    // All subscriptions share one `remove`, so comparing the two call counts tells how many are
    // still open.
    const listen = jest.spyOn(BackHandler, 'addEventListener').mockReturnValue({ remove });
    // Read each time `Page` is drawn, so a change takes effect with the next press.
    let fault = true;
    function Page() {
      const [visible, setVisible] = useState(false);
      return (
        <>
          <Text onPress={() => setVisible(true)}>open</Text>
          <ModalView visible={visible} onClose={() => setVisible(false)}>
            {fault ? <Broken /> : <Text>dialog</Text>}
          </ModalView>
        </>
      );
    }
    render(
      <PortalHost>
        <Page />
      </PortalHost>,
    );
    fireEvent.press(screen.getByText('open'));
    expect(screen.queryByRole('dialog')).toBeNull();
    expect(remove).toHaveBeenCalledTimes(listen.mock.calls.length);
    fault = false;
    // This press opens the dialog only because `onClose` has set `visible` back to false;
    // otherwise the state would not change.
    fireEvent.press(screen.getByText('open'));
    expect(screen.getByText('dialog')).toBeTruthy();
    // One subscription more than removals: the open dialog is listening.
    expect(listen.mock.calls.length).toBe(remove.mock.calls.length + 1);
    listen.mockRestore();
  });
});
