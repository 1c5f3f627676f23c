/*
 * Draws the home screen that stays behind when no container is open, with one icon that calls
 * startApp to bring the app back.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { startApp } from '../host/containers';

/** Visible when the app has closed all its screens. */
export const HomeScreen = () => (
  <Pressable accessibilityRole="button" style={styles.home} onPress={() => void startApp()}>
    <View style={styles.icon}>
      <Text style={styles.sign}>泽</Text>
    </View>
    <Text style={styles.name}>供应商</Text>
  </Pressable>
);

/**
 * The flex of 1 belongs to the Pressable, so a press anywhere on the screen starts the app, not
 * only one on the icon.
 */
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
