import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native-web';
import type { WebViewProps } from 'react-native-webview';

interface PageWindow extends Window {
  ReactNativeWebView?: { postMessage(data: string): void };
  eval(script: string): unknown;
}

interface WebViewHandle {
  reload(): void;
  goBack(): void;
  goForward(): void;
  stopLoading(): void;
  injectJavaScript(script: string): void;
  postMessage(data: string): void;
}

/** Only real pages are opened: a `javascript:` address would run inside the app's own page. */
const isPage = (uri: string | undefined): uri is string =>
  uri !== undefined && /^https?:$/.test(URL.canParse(uri) ? new URL(uri).protocol : '');

/** The web view of the phone as a frame. Pages of other origins keep their title and their scripts to themselves. */
export function WebView({ ref, ...props }: WebViewProps & { ref?: Ref<WebViewHandle> }) {
  const { source, style, containerStyle, injectedJavaScript, testID } = props;
  const frame = useRef<HTMLIFrameElement>(null);
  const latest = useRef(props);
  latest.current = props;
  const [loading, setLoading] = useState(true);
  const wanted = source && 'uri' in source ? source.uri : undefined;
  const html = source && 'html' in source ? source.html : undefined;
  const address = isPage(wanted) ? wanted : undefined;

  /** The page's own window, where it may be touched. */
  const page = () => {
    try {
      const window = frame.current?.contentWindow as PageWindow | null;
      return window?.document ? window : undefined;
    } catch {
      return undefined;
    }
  };

  const state = (isLoading: boolean) => ({
    url: page()?.location.href ?? address ?? '',
    title: page()?.document.title ?? '',
    loading: isLoading,
    canGoBack: false,
    canGoForward: false,
    lockIdentifier: 0,
  });
  const event = (more: object) => ({ nativeEvent: { ...state(false), ...more } }) as never;

  useEffect(() => {
    setLoading(true);
    latest.current.onLoadStart?.(event({ loading: true }));
    latest.current.onNavigationStateChange?.({ ...state(true), navigationType: 'other' } as never);
  }, [address, html]);

  useEffect(() => {
    const hear = (message: MessageEvent) => {
      if (message.source !== frame.current?.contentWindow || typeof message.data !== 'string') return;
      latest.current.onMessage?.(event({ data: message.data }));
    };
    addEventListener('message', hear);
    return () => removeEventListener('message', hear);
  }, []);

  useImperativeHandle(ref, () => ({
    reload: () => frame.current?.setAttribute('src', frame.current.src),
    goBack: () => page()?.history.back(),
    goForward: () => page()?.history.forward(),
    stopLoading: () => page()?.stop(),
    injectJavaScript: script => void page()?.eval(script),
    postMessage: data => frame.current?.contentWindow?.postMessage(data, '*'),
  }));

  const onLoad = () => {
    const window = page();
    if (window) {
      window.ReactNativeWebView = { postMessage: data => latest.current.onMessage?.(event({ data })) };
      if (injectedJavaScript) window.eval(injectedJavaScript);
    }
    setLoading(false);
    latest.current.onLoad?.(event({}));
    latest.current.onLoadEnd?.(event({}));
    latest.current.onNavigationStateChange?.({ ...state(false), navigationType: 'other' } as never);
  };

  return (
    <View style={[styles.container, containerStyle]} testID={testID}>
      {(address || html) && (
        <iframe
          ref={frame}
          src={address}
          srcDoc={html}
          // A page handed over as text must not act as the app's own.
          sandbox={html ? 'allow-scripts allow-forms allow-popups' : undefined}
          title={wanted ?? 'page'}
          onLoad={onLoad}
          style={{ ...frameStyle, ...(StyleSheet.flatten(style) as object) }}
        />
      )}
      {loading && address && props.startInLoadingState ? props.renderLoading?.() : null}
    </View>
  );
}

export default WebView;

const frameStyle = { flex: 1, border: 0, width: '100%', backgroundColor: '#FFFFFF' };

const styles = StyleSheet.create({ container: { flex: 1, overflow: 'hidden' } });
