import { ActivityIndicator, type DimensionValue, Pressable, StyleSheet, Text, View } from 'react-native';
import { EmptyView } from '../EmptyView';
import { Loading } from '../Loading';
import { color } from '../theme/color';

/** What a list shows instead of its rows, or below them. */

export const FirstLoad = ({ text, height }: { text: string; height: number }) => (
  <View style={[styles.body, { height }]}>
    <Text style={styles.text}>{text}</Text>
  </View>
);

export const LoadingBody = ({ height }: { height: number }) => (
  <View style={[styles.body, { height }]}>
    <Loading />
  </View>
);

interface TryAgainProps {
  /** For use in place of the rows. Without a height it is a footer below them. */
  height?: DimensionValue;
  /** The server's reason for the failure. */
  words?: string;
  onPress: () => void;
}

export const TryAgain = ({ height, words, onPress }: TryAgainProps) => (
  <Pressable
    accessibilityRole="button"
    style={({ pressed }) => [
      styles.body,
      height === undefined ? styles.atFoot : { height },
      pressed && styles.pressed,
    ]}
    onPress={onPress}
  >
    {/* Larger letters would make it higher than the other footers, and the list would fetch in a loop. */}
    <Text style={styles.again} maxFontSizeMultiplier={1.6}>
      加载失败，点击重试
    </Text>
    {words ? <Text style={styles.words}>{words}</Text> : null}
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

export const AllLoaded = ({ text }: { text?: string }) => (
  <View style={styles.foot}>
    <Text style={text ? styles.end : styles.allLoaded}>{text ?? '已加载全部'}</Text>
  </View>
);

const styles = StyleSheet.create({
  body: { width: '100%', minHeight: 180, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 16, color: '#666666' },
  again: {
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: color.theme,
    backgroundColor: '#FFFFFF',
    fontSize: 16,
    lineHeight: 22,
    textAlign: 'center',
    color: color.theme,
  },
  words: { marginTop: 6, fontSize: 13, color: '#999999' },
  atFoot: { minHeight: 55 },
  foot: { width: '100%', height: 55, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  waiting: { marginLeft: 5 },
  pressed: { opacity: 0.6 },
  end: { color: '#717274' },
  allLoaded: { color: '#BFBFBF' },
});
