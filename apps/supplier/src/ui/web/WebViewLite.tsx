import type { ScreenProps } from '@zv/host';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SCMHeader } from '../headers/SCMHeader';
import { WebPage } from './WebPage';

declare module '@zv/host' {
  interface ScreenParams {
    WebViewLite: { url?: string; title?: string };
  }
}

/**
 * A web page under a fixed title. The back arrow closes the screen, even after the user has followed links.
 */
export function WebViewLite({ history, params }: ScreenProps<'WebViewLite'>) {
  const [{ url, title }] = useState(params);
  return (
    <View style={styles.page}>
      <SCMHeader title={title} onPressLeft={() => history.goBack()} />
      <WebPage url={url} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: '#FFFFFF' } });
