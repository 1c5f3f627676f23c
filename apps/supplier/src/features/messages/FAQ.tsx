/*
 * Draws a static page: a header whose left button goes back, a white strip with a grey hint, and
 * below it one card in a scroll view. It keeps no state and loads nothing, so the only input it
 * uses is the history for going back.
 */
import type { ScreenProps } from '@zv/host';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { ZVHeader } from '../../ui/headers/ZVHeader';
import { blocks } from '../../ui/theme/blocks';

/** A page for the questions that suppliers ask most. */
export const FAQ = ({ history }: ScreenProps) => (
  <View style={blocks.page}>
    <ZVHeader title="常见问题" onPressLeft={() => history.goBack()} />
    <View style={styles.strip}>
      <View style={styles.field}>
        <Text style={styles.hint}>请输入问题关键词</Text>
      </View>
    </View>
    <ScrollView>
      <View style={[blocks.block, styles.card]}>
        <Text style={blocks.text}>WE</Text>
      </View>
    </ScrollView>
  </View>
);

/**
 * The field's radius of 14 is half its height of 28, which gives it round ends; change both
 * together.
 */
const styles = StyleSheet.create({
  strip: { height: 50, justifyContent: 'center', paddingHorizontal: 15, backgroundColor: '#FFFFFF' },
  field: {
    height: 28,
    justifyContent: 'center',
    paddingLeft: 14,
    borderRadius: 14,
    backgroundColor: '#F2F2F2',
  },
  hint: { fontSize: 13, color: '#999999' },
  card: { paddingVertical: 14 },
});
