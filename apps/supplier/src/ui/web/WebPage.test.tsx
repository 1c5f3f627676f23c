/*
 * Checks which addresses a page in the app may open, and when the app's back arrow is there. The
 * native view is mocked to draw nothing, so both tests work through the props that its latest
 * render received: the first hands them to the library's own request check, the second calls the
 * load and error handlers as the phone would.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { History } from '@zv/host';
import { Linking } from 'react-native';
import { WebView } from 'react-native-webview';
import { createOnShouldStartLoadWithRequest } from 'react-native-webview/lib/WebViewShared';
import { PlatformPage } from './PlatformPage';
import { WebPage } from './WebPage';

jest.mock('react-native-webview', () => ({ WebView: jest.fn(() => null) }));

test.each([
  ['https://a.cn', 'https://a.cn/next', true],
  ['https://a.cn', 'http://a.cn', false],
  ['http://a.cn', 'http://b.cn', true],
  ['http://a.cn', 'https://a.cn', true],
  ['https://a.cn', 'about:blank', true],
  ['https://a.cn', 'tel:10086', false],
  ['https://a.cn', 'otherapp://pay', false],
  ['https://a.cn', 'file:///data/user', false],
  ['https://a.cn', 'javascript:alert(1)', false],
])('%s may open %s: %p; the phone opens nothing itself', (from, url, isAllowed) => {
  const canOpen = jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  render(<WebPage url={from} />);
  const { originWhitelist, onShouldStartLoadWithRequest, ...page } = jest.mocked(WebView).mock.lastCall![0];
  const load = jest.fn();
  // The library tests the whitelist before it asks the handler. An address outside the list would
  // go to `Linking` instead, which is why the spy must stay uncalled even for `tel:10086`.
  createOnShouldStartLoadWithRequest(
    load,
    originWhitelist!,
    onShouldStartLoadWithRequest!,
  )({ nativeEvent: { url, lockIdentifier: 1 } } as never);
  expect(load).toHaveBeenCalledWith(isAllowed, url, 1);
  expect(canOpen).not.toHaveBeenCalled();
  // The app could check neither a new window nor a request for the phone's position.
  expect(page).toMatchObject({ setSupportMultipleWindows: false, geolocationEnabled: false });
});

test('the app’s back arrow shows until a page with its own has loaded', () => {
  const goBack = jest.fn();
  render(<PlatformPage history={{ goBack } as unknown as History} url="https://a.cn" />);
  const arrow = () => screen.queryByLabelText('返回');
  const happens = (event: 'onLoad' | 'onError' | 'onHttpError') =>
    act(() => jest.mocked(WebView).mock.lastCall![0][event]!({} as never));
  fireEvent.press(arrow()!);
  expect(goBack).toHaveBeenCalledTimes(1);
  happens('onLoad');
  expect(arrow()).toBeNull();
  // This failure sets the state back to 'coming', so the next load hides the arrow again. An HTTP
  // error sets 'failed', which a later load leaves as it is.
  happens('onError');
  expect(arrow()).toBeTruthy();
  // The user tries again.
  happens('onLoad');
  expect(arrow()).toBeNull();
  happens('onHttpError');
  // The error page has loaded.
  happens('onLoad');
  expect(arrow()).toBeTruthy();
});
