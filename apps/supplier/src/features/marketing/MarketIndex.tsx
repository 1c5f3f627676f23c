/*
 * Introduces the promotions with pictures in a scroll view, above a button that stays in place and
 * opens `MarketApply`. The heights are fixed shares of the window's width, so the pictures keep
 * their proportions: at a width of 400 the first is 204 high. There is no navigation bar; the way
 * back lies over the first picture and scrolls with it.
 */
import { iPhoneStatusBarHeight } from '@zv/app-theme';
import type { ScreenProps } from '@zv/host';
import { Platform, Pressable, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { FootButton } from '../../ui/FootButton';
import { BackArrow } from '../../ui/pictures/BackArrow';
import { HeadPicture, StepsPicture, WaysPicture } from './pictures';

/** What the platform's promotions are, and the way to apply for one. */
export function MarketIndex({ history }: ScreenProps) {
  const { width } = useWindowDimensions();
  return (
    <View style={styles.page}>
      <ScrollView bounces={false}>
        <HeadPicture width={width} height={0.51 * width} />
        <WaysPicture width={width} height={0.774 * width} />
        <View style={styles.strip} />
        <StepsPicture width={width} height={0.307 * width} />
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="返回"
          style={styles.back}
          onPress={() => history.goBack()}
        >
          <BackArrow width={14} height={22} />
        </Pressable>
      </ScrollView>
      <FootButton title="营销活动申请" onPress={() => history.push('MarketApply')} />
    </View>
  );
}

/** The picture begins behind the status bar of an iPhone. */
const top = Platform.OS === 'ios' ? iPhoneStatusBarHeight + 10 : 30;

/**
 * `top` counts as padding inside the button's height, which leaves 40 for the arrow: outside iOS
 * that is 70 in all, 30 of it padding.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#FFFFFF' },
  strip: { height: 10, backgroundColor: '#F0F0F2' },
  back: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: 85,
    height: top + 40,
    paddingLeft: 15,
    paddingTop: top,
  },
});
