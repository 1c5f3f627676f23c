/*
 * Shows a web page or an HTML text in an iframe and reports its life through the callbacks of the
 * native web view. A new source fires the start callbacks and, for an address, sends a separate
 * request to learn whether it can be reached. The frame's load event and that request's answer
 * then decide together between success and the failure cover. Title, script injection and history
 * work only where the browser grants access to the frame's window.
 */
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native-web';
import type { WebViewProps } from 'react-native-webview';
import { Platform } from './platform';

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

/** Android's web view downloads a PDF and stays white. */
const isDrawn = (uri: string) => Platform.OS !== 'android' || !/\.pdf$/i.test(new URL(uri).pathname);

/** Frames don't report failures: Chrome shows a page without access, and Firefox fires no event at all. */
const isThere = (uri: string) =>
  fetch(uri, { mode: 'no-cors' }).then(
    () => true,
    () => false,
  );

/** The phone's web view as a frame. The browser allows no access to titles and scripts of other origins. */
export function WebView({ ref, ...props }: WebViewProps & { ref?: Ref<WebViewHandle> }) {
  const { source, style, containerStyle, injectedJavaScript, testID } = props;
  const frame = useRef<HTMLIFrameElement>(null);
  // Effects and listeners outlive a render, so they read the callbacks from here and reach the
  // newest ones without subscribing again.
  const latest = useRef(props);
  latest.current = props;
  const [cover, setCover] = useState<'loading' | 'failure' | undefined>(
    props.startInLoadingState ? 'loading' : undefined,
  );
  const wanted = source && 'uri' in source ? source.uri : undefined;
  const html = source && 'html' in source ? source.html : undefined;
  // Stays undefined for a relative path such as /help, which has no protocol to check, and for a
  // PDF on Android. Without an address or HTML no frame is drawn.
  const address = isPage(wanted) && isDrawn(wanted) ? wanted : undefined;

  /** The page's own window, if the browser allows access to it. */
  const page = () => {
    // Reading the document of another origin throws, so the catch turns a refused access into
    // undefined.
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
  // The given fields come last and win, which is how onLoadStart reports loading as true over the
  // false from state.
  const event = (more: object) => ({ nativeEvent: { ...state(false), ...more } }) as never;

  // Holds the newest request, so that the answer to an older one can be recognised and dropped.
  const asked = useRef<Promise<boolean>>(undefined);
  const ask = async () => {
    if (!address) return;
    const answer = isThere(address);
    asked.current = answer;
    // Goes on only if the address failed and is still the current one. A new source, a reload or
    // an unmount has replaced the stored promise by then.
    if ((await answer) || asked.current !== answer) return;
    const failure = event({ code: -2, description: 'net::ERR_FAILED' });
    latest.current.onError?.(failure);
    latest.current.onLoadEnd?.(failure);
    setCover('failure');
  };

  useEffect(() => {
    latest.current.onLoadStart?.(event({ loading: true }));
    latest.current.onNavigationStateChange?.({ ...state(true), navigationType: 'other' } as never);
    void ask();
    return () => {
      asked.current = undefined;
    };
  }, [address, html]);

  useEffect(() => {
    const hear = (message: MessageEvent) => {
      // Other frames and scripts also post to this window, so only strings from this very frame
      // count as messages.
      if (message.source !== frame.current?.contentWindow || typeof message.data !== 'string') return;
      latest.current.onMessage?.(event({ data: message.data }));
    };
    addEventListener('message', hear);
    return () => removeEventListener('message', hear);
  }, []);

  useImperativeHandle(ref, () => ({
    reload() {
      setCover('loading');
      void ask();
      // Setting the same src again makes the browser load the frame anew, also for another origin.
      frame.current?.setAttribute('src', frame.current.src);
    },
    goBack: () => page()?.history.back(),
    goForward: () => page()?.history.forward(),
    stopLoading: () => page()?.stop(),
    injectJavaScript: script => void page()?.eval(script),
    postMessage: data => frame.current?.contentWindow?.postMessage(data, '*'),
  }));

  const onLoad = async () => {
    const window = page();
    // Browsers fire load for their own error page too. When the window is out of reach, the
    // request's answer decides, and after a failure ask has already called onError and onLoadEnd.
    if (!window && address && !(await asked.current)) return;
    if (window) {
      // Each load brings a new window, so the bridge is set again here, before the injected script
      // that may use it.
      window.ReactNativeWebView = { postMessage: data => latest.current.onMessage?.(event({ data })) };
      if (injectedJavaScript) window.eval(injectedJavaScript);
    }
    setCover(undefined);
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
          // A page given as text must not run with the app's own rights.
          sandbox={html ? 'allow-scripts allow-forms allow-popups' : undefined}
          title={wanted ?? 'page'}
          onLoad={onLoad}
          style={{ ...frameStyle, ...(StyleSheet.flatten(style) as object) }}
        />
      )}
      {address && cover === 'loading' && props.renderLoading?.()}
      {cover === 'failure' &&
        (props.renderError?.(undefined, -2, 'net::ERR_FAILED') ?? <Text>Error loading page</Text>)}
    </View>
  );
}

export default WebView;

const frameStyle = { flex: 1, border: 0, width: '100%', backgroundColor: '#FFFFFF' };

const styles = StyleSheet.create({ container: { flex: 1, overflow: 'hidden' } });
