import { useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { WebView, type WebViewProps } from 'react-native-webview';
import { isWebAddress } from '../../core/config/addresses';
import { Loading } from '../Loading';
import { TryAgain } from '../lists/listParts';

interface Props extends Omit<WebViewProps, 'source'> {
  url?: string | null;
}

/** Shows that the page is on its way: `<WebPage {...untilLoaded} url={url} />`. */
export const untilLoaded: Partial<Props> = { startInLoadingState: true };

const isEncrypted = (url: string) => /^https:/i.test(url);

/** A page of the web inside the app. One that came encrypted, perhaps with the session's ticket, stays so. */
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
      // Whatever this list leaves out is handed to the phone before anybody asks us.
      originWhitelist={['*']}
      // So is, on Android, what a link opens in a window of its own: it stays in this one.
      setSupportMultipleWindows={false}
      onShouldStartLoadWithRequest={({ url: next }) =>
        next === 'about:blank' || (isWebAddress(next) && (isEncrypted(next) || !isEncrypted(url)))
      }
      // Android would give every page the phone's position, without a question.
      geolocationEnabled={false}
      // Unheard, a failure is logged together with the address, which may hold a ticket.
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
  // Under it lies what the phone itself says of a failure.
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#FFFFFF',
  },
  refused: { marginTop: 120, textAlign: 'center', color: '#999999' },
});
