/*
 * Shows a web page under a title that changes with it: empty at first, then 加载中, then the page's
 * own title once loading has ended. An empty page title leaves 加载中 in place.
 */
import type { ScreenProps } from '@zv/host';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { NavBar } from '../headers/NavBar';
import { WebPage } from './WebPage';

declare module '@zv/host' {
  interface ScreenParams {
    WebScene: { url?: string };
  }
}

/** A web page under its own title, loaded once the screen is drawn. */
export function WebScene({ history, params }: ScreenProps<'WebScene'>) {
  const [page, setPage] = useState<{ url?: string; title: string }>({ title: '' });
  useEffect(() => {
    // The timeout lets the bar be drawn before the web view is created. When the address changes,
    // the cleanup cancels a timer that hasn't fired yet.
    const waiting = setTimeout(() => setPage({ url: params.url, title: '加载中' }), 0);
    return () => clearTimeout(waiting);
  }, [params.url]);
  return (
    <View style={styles.page}>
      <NavBar navTitle={page.title} onLeftPress={() => history.goBack()} />
      {page.url ? (
        <WebPage
          url={page.url}
          onLoadEnd={({ nativeEvent: { title } }) => title && setPage(current => ({ ...current, title }))}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: '#2c3e50' } });
