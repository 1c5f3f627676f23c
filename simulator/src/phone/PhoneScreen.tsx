import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import './phone.css';
import { SystemBars } from './SystemBars';

/** All that the glass of the phone shows: the app, and over it and its modals the system's own bars. */
export function PhoneScreen({ children }: { children: ReactNode }) {
  return (
    <>
      <View style={styles.screen}>{children}</View>
      <SystemBars />
    </>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#FFFFFF', overflow: 'hidden' },
});
