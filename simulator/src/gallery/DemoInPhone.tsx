/*
 * Finds the demos that the query string asks for and draws them one under another inside the
 * simulated phone. The query is read once, when the module loads, and `findDemos` answers later,
 * so the first render has an empty page. The hosts for overlays wrap the page from outside in,
 * with the chosen library theme between them.
 */
import { appTheme } from '@zv/app-theme';
import { PortalHost as LegacyPortalHost, ThemeProvider } from '@zv/legacy-kit';
import { Layers } from '@zv/phone';
import { PortalHost } from '@zvrn/sumac';
import { PortalHost as NewerPortalHost } from '@zvrn/sumac/newer';
import { Portal } from 'common-components/Portal';
import { Fragment, lazy, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import '../host';
import { HostOverlays } from '../host/overlays';
import { PhoneScreen } from '../phone/PhoneScreen';
import { statusBarHeight } from '../toolkit/statusBar';
import { findDemos } from './demos';
import type { GalleryEntry } from './entry';

const address = new URLSearchParams(location.search);
/**
 * The theme module is fetched only when the address has `theme`, whatever its value. Otherwise a
 * `Fragment` takes its place and adds nothing to the tree.
 */
const LibraryTheme = address.has('theme') ? lazy(() => import('./library/ChosenTheme')) : Fragment;

/** Shows only the demos that the page's address names, on the phone's screen. */
export function DemoInPhone() {
  // Undefined while the search runs, which shows nothing. An empty array means that it found
  // nothing, and only then does the message appear.
  const [entries, setEntries] = useState<GalleryEntry[]>();
  useEffect(() => {
    // Runs once per mount, so another name or kit needs a new page load. Without `kit` in the
    // address the second argument is null.
    void findDemos(address.get('name') ?? '', address.get('kit')).then(setEntries);
  }, []);
  return (
    <PhoneScreen>
      {/* Overlays of each kit find their own host, as in the app; the legacy kit shows in the app's colours. */}
      <ThemeProvider value={appTheme}>
        <Layers>
          <NewerPortalHost>
            <PortalHost>
              <LibraryTheme>
                <Portal>
                  <LegacyPortalHost>
                    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
                      {entries?.length === 0 && <Text>No component has this name.</Text>}
                      {entries?.map(({ kit, name, Demo }) => (
                        <View key={`${kit} ${name}`} testID={`gallery-${name}`} style={styles.demo}>
                          <Text style={styles.title}>{`${name} · ${kit}`}</Text>
                          <Demo />
                        </View>
                      ))}
                    </ScrollView>
                  </LegacyPortalHost>
                </Portal>
              </LibraryTheme>
            </PortalHost>
          </NewerPortalHost>
        </Layers>
      </ThemeProvider>
      <HostOverlays />
    </PhoneScreen>
  );
}

/**
 * The top margin keeps the page below the phone's status bar. Demos that reach the screen's edges
 * undo the padding of 16 with a margin of -16.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#F5F5F5', marginTop: statusBarHeight },
  content: { padding: 16, paddingBottom: 40 },
  demo: { marginBottom: 24 },
  title: { fontWeight: '600', marginBottom: 8 },
});
