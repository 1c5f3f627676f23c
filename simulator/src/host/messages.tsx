/*
 * Draws two host views, a centred spinner and a short text near the bottom edge, which fill their
 * parent yet let touches through to whatever lies beneath.
 */
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';

export const HostLoading = () => (
  <View style={styles.loading} pointerEvents="none" testID="host-loading">
    <ActivityIndicator size="large" color="#0DAF52" />
  </View>
);

export const HostToast = ({ message }: { message: string }) => (
  <View style={styles.toastPlace} pointerEvents="none">
    <Text style={styles.toast}>{message}</Text>
  </View>
);

/**
 * The bottom padding of 72 lifts the text off the lower edge, and 32 at each side keeps a long
 * message from touching the borders.
 */
const styles = StyleSheet.create({
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  toastPlace: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingBottom: 72,
    paddingHorizontal: 32,
  },
  toast: {
    color: '#FFFFFF',
    backgroundColor: 'rgba(0, 0, 0, 0.8)',
    borderRadius: 20,
    overflow: 'hidden',
    paddingHorizontal: 18,
    paddingVertical: 10,
  },
});
