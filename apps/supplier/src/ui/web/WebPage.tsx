import { StyleSheet, Text, View } from 'react-native';
import { WebView, type WebViewProps } from 'react-native-webview';
import { isWebAddress } from '../../core/config/addresses';
import { Loading } from '../Loading';

interface Props extends Omit<WebViewProps, 'source'> {
  url?: string | null;
}

/** Shows that the page is on its way: `<WebPage {...untilLoaded} url={url} />`. */
export const untilLoaded: Partial<Props> = {
  startInLoadingState: true,
  renderLoading: () => (
    <View style={styles.loading}>
      <Loading />
    </View>
  ),
};

const isEncrypted = (url: string) => /^https:/i.test(url);

/** A page of the web inside the app. One that came encrypted, perhaps with the session's ticket, stays so. */
export function WebPage({ url, ...props }: Props) {
  if (!isWebAddress(url)) return <Text style={styles.refused}>无法打开此页面</Text>;
  return (
    <WebView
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
      {...props}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#FFFFFF' },
  loading: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  refused: { marginTop: 120, textAlign: 'center', color: '#999999' },
});
