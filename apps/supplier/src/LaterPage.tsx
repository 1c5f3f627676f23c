import type { ScreenProps } from '@zv/host';
import { StyleSheet, Text, View } from 'react-native';
import { ZVHeader } from './ui/headers/ZVHeader';

/** Stands in for a feature that is still to come, and says which. It goes with the last of them. */
export function later(feature: string) {
  return function LaterPage({ changeTab }: Partial<ScreenProps> & { changeTab?: unknown }) {
    return (
      <View style={styles.page}>
        {/* A tab has nowhere to go back to. */}
        <ZVHeader title={feature} left={changeTab ? <View /> : undefined} />
        <Text style={styles.line}>{`“${feature}”将在后续版本开放`}</Text>
      </View>
    );
  };
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#F5F6F7' },
  line: { marginTop: 120, textAlign: 'center', fontSize: 15, color: '#717274' },
});
