/*
 * Shows a list of 30 rows that reloads when pulled down. A refresh keeps the indicator on for 800
 * ms and then raises the load number, which each row prints, so a finished refresh is visible in
 * the rows.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, Text } from 'react-native';
import type { GalleryEntry } from '../entry';

function Demo() {
  const [loads, setLoads] = useState(1);
  const [refreshing, setRefreshing] = useState(false);
  const refresh = () => {
    setRefreshing(true);
    setTimeout(() => {
      // Counts from the latest value, not from the one that was current when the timer started.
      setLoads(count => count + 1);
      setRefreshing(false);
    }, 800);
  };
  return (
    <FlatList
      testID="refreshed"
      style={styles.list}
      data={Array.from({ length: 30 }, (_, index) => index)}
      keyExtractor={String}
      refreshing={refreshing}
      onRefresh={refresh}
      renderItem={({ item }) => <Text style={styles.row}>{`row ${item} of load ${loads}`}</Text>}
    />
  );
}

const styles = StyleSheet.create({
  list: { height: 400, backgroundColor: '#FFFFFF' },
  row: { padding: 14 },
});

export default { name: 'RefreshControl', kit: 'phone', Demo } satisfies GalleryEntry;
