import { render } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { WebView } from 'react-native-webview';
import { createOnShouldStartLoadWithRequest } from 'react-native-webview/lib/WebViewShared';
import { WebPage } from './WebPage';

jest.mock('react-native-webview', () => ({ WebView: jest.fn(() => null) }));

test.each([
  ['https://a.cn/next', true],
  ['http://a.cn', true],
  ['about:blank', true],
  ['tel:10086', false],
  ['otherapp://pay', false],
  ['file:///data/user', false],
  ['javascript:alert(1)', false],
])('a page that leads to %s may do so: %p; the phone is asked to open nothing', (url, isAllowed) => {
  const canOpen = jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  render(<WebPage url="https://a.cn" />);
  const { originWhitelist, onShouldStartLoadWithRequest, setSupportMultipleWindows } =
    jest.mocked(WebView).mock.lastCall![0];
  const load = jest.fn();
  createOnShouldStartLoadWithRequest(
    load,
    originWhitelist!,
    onShouldStartLoadWithRequest!,
  )({ nativeEvent: { url, lockIdentifier: 1 } } as never);
  expect(load).toHaveBeenCalledWith(isAllowed, url, 1);
  expect(canOpen).not.toHaveBeenCalled();
  // Another window would ask nobody.
  expect(setSupportMultipleWindows).toBe(false);
});
