import { homeBarHeight } from '@zv/app-theme';
import { movedByItself } from '@zv/phone';
import { Children, type ReactNode, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { blocks } from './theme/blocks';

/** A row of equally wide buttons at the foot of a page. */
export function StepBar({ children }: { children: ReactNode }) {
  const bar = useRef<View>(null);
  // It often appears with the server's answer, where the user was about to tap something else.
  useLayoutEffect(() => movedByItself(bar.current), []);
  return (
    <View ref={bar} style={[styles.bar, blocks.ruleAbove]}>
      {Children.map(children, button => button && <View style={styles.step}>{button}</View>)}
    </View>
  );
}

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
