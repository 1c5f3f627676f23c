import { Pressable, StyleSheet, Text, View } from 'react-native';
import '../host';
import '@supplier/shell';
import { Containers, hasOpened, startApp, useContainers } from '../host/containers';
import { HostOverlays } from '../host/overlays';
import { openByAddress, signInByAddress } from './addressRoute';
import { PhoneScreen } from './PhoneScreen';
import { showTextMessages } from './textMessages';

/** Opens the app's first screen, so that the phone's first drawing shows it already. */
export async function switchOn() {
  showTextMessages();
  await signInByAddress();
  await startApp();
  void openByAddress();
}

/** The phone's screen: the app's containers, what the host draws over them, and the home screen behind. */
export function AppInPhone() {
  return (
    <PhoneScreen>
      <HomeScreen />
      <Containers />
      <HostOverlays />
    </PhoneScreen>
  );
}

/** What remains when the app has closed all its screens. */
function HomeScreen() {
  const isClosed = useContainers().length === 0 && hasOpened();
  if (!isClosed) return null;
  return (
    <Pressable accessibilityRole="button" style={styles.home} onPress={() => void startApp()}>
      <View style={styles.icon}>
        <Text style={styles.sign}>泽</Text>
      </View>
      <Text style={styles.name}>供应商</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  home: { flex: 1, alignItems: 'flex-start', paddingLeft: 28, paddingTop: 72, backgroundColor: '#DCE6EA' },
  icon: {
    width: 60,
    height: 60,
    borderRadius: 14,
    backgroundColor: '#0DAF52',
    alignItems: 'center',
    justifyContent: 'center',
  },
  sign: { color: '#FFFFFF', fontSize: 30, fontWeight: '600' },
  name: { fontSize: 12, color: '#1F2023', marginTop: 6 },
});
