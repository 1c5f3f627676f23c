import { iPhoneStatusBarHeight } from '@zv/app-theme';
import type { ScreenProps } from '@zv/host';
import { Platform, StatusBar, StyleSheet, View } from 'react-native';
import { ComplaintStatistics } from './ComplaintStatistics';

/**
 * The dashboard's page 用户反馈 as its own screen. It has no title bar, so it leaves room for the status bar
 * itself.
 */
export const StatisticalFeedBack = ({ history }: ScreenProps) => (
  <View style={styles.page}>
    <ComplaintStatistics history={history} />
  </View>
);

const styles = StyleSheet.create({
  page: {
    flex: 1,
    paddingTop: Platform.OS === 'ios' ? iPhoneStatusBarHeight : StatusBar.currentHeight,
    backgroundColor: '#FFFFFF',
  },
});
