import { ActivityIndicator, Pressable, StyleSheet, Text, View } from 'react-native';
import { EmptyView } from '../EmptyView';

/** The states of a paged list besides its rows. */

export const FirstLoad = ({ text, height }: { text: string; height: number }) => (
  <View style={[styles.body, { height }]}>
    <Text style={styles.text}>{text}</Text>
  </View>
);

/** In place of the rows, or of a further page when it has no height. */
export const TryAgain = ({ height, onPress }: { height?: number; onPress: () => void }) => (
  <Pressable
    accessibilityRole="button"
    style={height === undefined ? styles.foot : [styles.body, { height }]}
    onPress={onPress}
  >
    <Text style={styles.text}>加载失败，点击重试</Text>
  </Pressable>
);

export const EmptyBody = ({ height }: { height: number }) => <EmptyView style={{ height }} />;

interface WaitingProps {
  text: string;
  color?: string;
  size: 'small' | 'large';
}

export const Waiting = ({ text, color, size }: WaitingProps) => (
  <View style={styles.foot}>
    <ActivityIndicator color={color} size={size} />
    <Text style={[styles.text, styles.waiting]}>{text}</Text>
  </View>
);

export const AllLoaded = ({ text }: { text: string }) => (
  <View style={styles.foot}>
    <Text style={styles.allLoaded}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  body: { width: '100%', minHeight: 120, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 16, color: '#666666' },
  foot: { width: '100%', height: 55, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  waiting: { marginLeft: 5 },
  allLoaded: { color: '#BFBFBF' },
});
