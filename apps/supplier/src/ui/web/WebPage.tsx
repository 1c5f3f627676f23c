import { StyleSheet, Text } from 'react-native';
import { WebView, type WebViewProps } from 'react-native-webview';

interface Props extends Omit<WebViewProps, 'source'> {
  url?: string;
}

/** Addresses come from banners and messages: only pages of the web are opened, never scripts or local files. */
export const isWebAddress = (url: unknown): url is string =>
  typeof url === 'string' && /^https?:\/\//i.test(url);

/** A page of the web inside the app. */
export function WebPage({ url, ...props }: Props) {
  if (!isWebAddress(url)) return <Text style={styles.refused}>无法打开此页面</Text>;
  return (
    <WebView
      source={{ uri: url }}
      style={styles.page}
      automaticallyAdjustContentInsets={false}
      scalesPageToFit
      originWhitelist={['http://*', 'https://*']}
      onShouldStartLoadWithRequest={({ url: next }) => isWebAddress(next) || next === 'about:blank'}
      {...props}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#FFFFFF' },
  refused: { marginTop: 120, textAlign: 'center', color: '#999999' },
});
