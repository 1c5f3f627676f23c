import { homeBarHeight } from '@zv/app-theme';
import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { blocks } from './theme/blocks';

/** A row of equally wide buttons at the foot of a page. */
export const StepBar = ({ children }: { children: ReactNode }) => (
  <View style={[styles.bar, blocks.ruleAbove]}>
    {Children.map(children, button => button && <View style={styles.step}>{button}</View>)}
  </View>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    gap: 12,
    paddingHorizontal: 15,
    paddingTop: 8,
    paddingBottom: Math.max(8, homeBarHeight),
    backgroundColor: '#FFFFFF',
  },
  step: { flex: 1 },
});
