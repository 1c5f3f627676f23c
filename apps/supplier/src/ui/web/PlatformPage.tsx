import { homeBarHeight, iPhoneStatusBarHeight } from '@zv/app-theme';
import type { History } from '@zv/host';
import { useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { ZVHeader } from '../headers/ZVHeader';
import { untilLoaded, WebPage } from './WebPage';

/** The platform's pages recognise the app by this name. */
export const appUserAgent = 'zelvoSupplierIOS';

interface Props {
  history: History;
  url: string;
  /** The header's title. A page without one has its own back button. */
  title?: string;
  userAgent?: string;
}

/** A full-screen page of the platform. Any message that it posts closes the screen. */
export function PlatformPage({ history, url, title, userAgent }: Props) {
  const [state, setState] = useState<'coming' | 'there' | 'failed'>('coming');
  // The page's own back button appears only when the page has loaded.
  const isBare = !title && state === 'there';
  return (
    <View style={[styles.screen, isBare && styles.bare]}>
      {isBare ? null : <ZVHeader title={title || ' '} onPressLeft={() => history.goBack()} />}
      <WebPage
        {...untilLoaded}
        url={url}
        userAgent={userAgent}
        onLoad={() => setState(before => (before === 'failed' ? before : 'there'))}
        // `WebPage` offers to try again.
        onError={() => setState('coming')}
        onHttpError={() => setState('failed')}
        onMessage={() => history.goBack()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#FFFFFF' },
  // Leaves room for the status bar and the home indicator.
  bare: { paddingTop: Platform.OS === 'ios' ? iPhoneStatusBarHeight : 0, paddingBottom: homeBarHeight },
});
