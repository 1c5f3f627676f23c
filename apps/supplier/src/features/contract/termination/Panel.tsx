import { homeBarHeight } from '@zv/app-theme';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** The white lower part of a page, which overlaps the picture above it. */
export const Panel = ({ children }: { children: ReactNode }) => <View style={styles.panel}>{children}</View>;

const styles = StyleSheet.create({
  panel: {
    flex: 1,
    marginTop: -20,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    overflow: 'hidden',
    paddingTop: 12,
    paddingBottom: homeBarHeight,
    backgroundColor: '#FFFFFF',
  },
});
