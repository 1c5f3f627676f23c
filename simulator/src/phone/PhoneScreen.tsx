import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import './phone.css';
import { SystemBars } from './SystemBars';

/** All that the glass of the phone shows: the app, and over it the system's own bars. */
export function PhoneScreen({ children }: { children: ReactNode }) {
  return (
    <View style={styles.screen}>
      {children}
      <SystemBars />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#FFFFFF', overflow: 'hidden' },
});
