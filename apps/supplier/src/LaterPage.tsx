import type { History } from '@zv/host';
import { StyleSheet, Text, View } from 'react-native';
import { ZVHeader } from './ui/headers/ZVHeader';

/** Stands in for a feature that is still to come, and says which. It goes with the last of them. */
export function later(feature: string) {
  return function LaterPage({ history }: { history?: History }) {
    return (
      <View style={styles.page}>
        <ZVHeader title={feature} onPressLeft={() => history?.goBack()} />
        <Text style={styles.line}>{`“${feature}”将在后续版本开放`}</Text>
      </View>
    );
  };
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#F5F6F7' },
  line: { marginTop: 120, textAlign: 'center', fontSize: 15, color: '#717274' },
});
