import { useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { WebView, type WebViewProps } from 'react-native-webview';
import { isWebAddress } from '../../core/config/addresses';
import { Loading } from '../Loading';
import { TryAgain } from '../lists/listParts';

interface Props extends Omit<WebViewProps, 'source'> {
  url?: string | null;
}

/** Shows a spinner while the page loads: `<WebPage {...untilLoaded} url={url} />`. */
export const untilLoaded: Partial<Props> = { startInLoadingState: true };

const isEncrypted = (url: string) => /^https:/i.test(url);

/** A web page inside the app. An encrypted page may hold a ticket, so its links open only encrypted pages. */
export function WebPage({ url, ...props }: Props) {
  const page = useRef<WebView>(null);
  if (!isWebAddress(url)) return <Text style={styles.refused}>无法打开此页面</Text>;
  return (
    <WebView
      ref={page}
      source={{ uri: url }}
      style={styles.page}
      automaticallyAdjustContentInsets={false}
      scalesPageToFit
      // The phone would open addresses outside this list by itself, without the check below.
      originWhitelist={['*']}
      // Otherwise Android opens some links in a new window, also without the check.
      setSupportMultipleWindows={false}
      onShouldStartLoadWithRequest={({ url: next }) =>
        next === 'about:blank' || (isWebAddress(next) && (isEncrypted(next) || !isEncrypted(url)))
      }
      // Otherwise Android tells every page the phone's position without asking the user.
      geolocationEnabled={false}
      // Without a handler, a failure is logged together with the address, which may hold a ticket.
      onError={() => {}}
      renderLoading={() => (
        <View style={styles.cover}>
          <Loading />
        </View>
      )}
      renderError={() => (
        <View style={styles.cover}>
          <TryAgain height={180} onPress={() => page.current?.reload()} />
        </View>
      )}
      {...props}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#FFFFFF' },
  // Hides the phone's own error page.
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#FFFFFF',
  },
  refused: { marginTop: 120, textAlign: 'center', color: '#999999' },
});
