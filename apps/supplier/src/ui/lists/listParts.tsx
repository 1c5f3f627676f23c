import { ActivityIndicator, Pressable, StyleSheet, Text, View } from 'react-native';
import { EmptyView } from '../EmptyView';

/** The states of a paged list besides its rows. */

export function FirstLoad({ text, height, onPress }: { text: string; height: number; onPress?: () => void }) {
  return (
    <Pressable style={[styles.body, { height }]} disabled={!onPress} onPress={onPress}>
      <Text style={styles.firstLoad}>{text}</Text>
    </Pressable>
  );
}

export const EmptyBody = ({ height }: { height: number }) => <EmptyView style={{ height }} />;

interface WaitingProps {
  text: string;
  color?: string;
  size: 'small' | 'large';
}

export const Waiting = ({ text, color, size }: WaitingProps) => (
  <View style={styles.foot}>
    <ActivityIndicator color={color} size={size} />
    <Text style={styles.waiting}>{text}</Text>
  </View>
);

export const AllLoaded = ({ text }: { text: string }) => (
  <View style={styles.foot}>
    <Text style={styles.allLoaded}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  body: { width: '100%', minHeight: 120, alignItems: 'center', justifyContent: 'center' },
  firstLoad: { fontSize: 16, color: '#666666' },
  foot: { width: '100%', height: 55, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  waiting: { fontSize: 16, marginLeft: 5, color: '#666666' },
  allLoaded: { color: '#BFBFBF' },
});
