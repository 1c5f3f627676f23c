import { homeBarHeight, iPhoneStatusBarHeight } from '@zv/app-theme';
import type { History } from '@zv/host';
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
export const PlatformPage = ({ history, url, title, userAgent }: Props) => (
  <View style={[styles.screen, !title && styles.bare]}>
    {title ? <ZVHeader title={title} onPressLeft={() => history.goBack()} /> : null}
    <WebPage {...untilLoaded} url={url} userAgent={userAgent} onMessage={() => history.goBack()} />
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#FFFFFF' },
  // Clear of what the phone draws over the screen.
  bare: { paddingTop: Platform.OS === 'ios' ? iPhoneStatusBarHeight : 0, paddingBottom: homeBarHeight },
});
