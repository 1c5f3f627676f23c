import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import './phone.css';
import { SystemBars } from './SystemBars';

/** The phone's whole screen: the app, and the system bars above it and its modals. */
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
