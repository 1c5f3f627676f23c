import { homeBarHeight, iPhoneStatusBarHeight } from '@zv/app-theme';
import type { History } from '@zv/host';
import { useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { ZVHeader } from '../headers/ZVHeader';
import { untilLoaded, WebPage } from './WebPage';

/** By this name the platform's pages know that they stand in the app. */
export const appUserAgent = 'zelvoSupplierIOS';

interface Props {
  history: History;
  url: string;
  /** Of the header; a page without one brings its own way back. */
  title?: string;
  userAgent?: string;
}

/** A page of the platform's own, filling the screen: any message that it posts closes the screen. */
export function PlatformPage({ history, url, title, userAgent }: Props) {
  const [state, setState] = useState<'coming' | 'there' | 'failed'>('coming');
  // Its own way back is there when the page is.
  const isBare = !title && state === 'there';
  return (
    <View style={[styles.screen, isBare && styles.bare]}>
      {isBare ? null : <ZVHeader title={title || ' '} onPressLeft={() => history.goBack()} />}
      <WebPage
        {...untilLoaded}
        url={url}
        userAgent={userAgent}
        onLoad={() => setState(before => (before === 'failed' ? before : 'there'))}
        // It offers another try.
        onError={() => setState('coming')}
        onHttpError={() => setState('failed')}
        onMessage={() => history.goBack()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#FFFFFF' },
  // Clear of what the phone draws over the screen.
  bare: { paddingTop: Platform.OS === 'ios' ? iPhoneStatusBarHeight : 0, paddingBottom: homeBarHeight },
});
