/*
 * Draws a centred message with a retry control and, unless no screen lies below, one that goes
 * back through the broken screen's own history. The router falls back on it when `Route` gets no
 * `BrokenScreen`.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { BrokenScreenProps } from './types';

/** Replaces a broken screen when the app has no page of its own for that. */
export const PlainBrokenScreen = ({ retry, history, isLowest }: BrokenScreenProps) => (
  <View style={styles.page}>
    <Text style={styles.text}>页面出错了</Text>
    <Step title="重试" onPress={retry} />
    {!isLowest && <Step title="返回" onPress={() => history.goBack()} />}
  </View>
);

const Step = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Pressable accessibilityRole="button" style={styles.step} onPress={onPress}>
    <Text style={[styles.text, styles.stepText]}>{title}</Text>
  </Pressable>
);

/**
 * Both labels are narrower than 120, so the minimum width makes the controls equally wide.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12 },
  text: { fontSize: 16, color: '#333333' },
  step: { minWidth: 120, height: 44, alignItems: 'center', justifyContent: 'center' },
  stepText: { color: '#0068C8' },
});
