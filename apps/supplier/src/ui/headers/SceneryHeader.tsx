import { history } from '@zv/host';
import { type ReactNode, useId } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import Svg, { Circle, Defs, LinearGradient, Path, Rect, Stop } from 'react-native-svg';
import { barHeight } from './barHeights';
import { HeaderBackButton } from './HeaderBackButton';

interface Props {
  title: string;
  /** Goes back one screen by default; `null` for a tab's page, which has no way back. */
  onPressLeft?: (() => void) | null;
  /** On the picture, under the title. */
  children?: ReactNode;
}

/** The green header of the supplier's account pages. A panel of the page may overlap its lower edge. */
export const SceneryHeader = ({ title, onPressLeft = () => history.goBack(), children }: Props) => (
  <View style={styles.header}>
    <Scenery />
    <View style={styles.bar}>
      <View style={styles.side}>
        {onPressLeft && <HeaderBackButton color="#FFFFFF" onPress={onPressLeft} />}
      </View>
      <Text style={styles.title} accessibilityRole="header">
        {title}
      </Text>
      <View style={styles.side} />
    </View>
    {children}
  </View>
);

/** Keeps the green picture behind an iPhone's status bar while the header scrolls away. */
export const SceneryBehindClock = () =>
  bar.paddingTop > 0 && (
    <View style={styles.clock} pointerEvents="none">
      <View style={styles.header}>
        <Scenery />
      </View>
    </View>
  );

/** Fields under a low sun, stretched to the header's size. */
function Scenery() {
  const id = `scenery-${useId()}`;
  return (
    <View style={StyleSheet.absoluteFill} pointerEvents="none">
      <Svg width="100%" height="100%" viewBox="0 0 375 200" preserveAspectRatio="none">
        <Defs>
          <LinearGradient id={id} x1="0" y1="0" x2="1" y2="1">
            <Stop offset="0" stopColor="#0A8F43" />
            <Stop offset="1" stopColor="#12A854" />
          </LinearGradient>
        </Defs>
        <Rect width={375} height={200} fill={`url(#${id})`} />
        <Circle cx={318} cy={44} r={58} fill="#FFFFFF" fillOpacity={0.07} />
        <Path d="M0 150c80-46 170-30 240-4s110 12 135-4v58H0z" fill="#FFFFFF" fillOpacity={0.07} />
        <Path d="M0 178c90-30 150-22 220-8s120 4 155-10v40H0z" fill="#FFFFFF" fillOpacity={0.08} />
      </Svg>
    </View>
  );
}

const bar = barHeight(
  { paddingTop: 40, height: 85 },
  { paddingTop: 20, height: 65 },
  { paddingTop: 0, height: 50 },
);

const styles = StyleSheet.create({
  header: { minHeight: 200 },
  clock: { position: 'absolute', top: 0, left: 0, right: 0, height: bar.paddingTop, overflow: 'hidden' },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 15,
    ...bar,
  },
  side: { width: 44 },
  title: { flex: 1, textAlign: 'center', fontSize: 18, fontWeight: '600', color: '#FFFFFF' },
});
