import { useEffect, useState } from 'react';
import { Platform, StyleSheet, Text, View } from 'react-native';
import Svg, { Path, Rect } from 'react-native-svg';
import { hasNotch, statusBarHeight, useStatusBarLook } from '../toolkit/statusBar';

const isIOS = Platform.OS === 'ios';

function useClock(): string {
  const [now, setNow] = useState(() => new Date());
  useEffect(() => {
    const timer = setInterval(() => setNow(new Date()), 10_000);
    return () => clearInterval(timer);
  }, []);
  return `${now.getHours()}:${String(now.getMinutes()).padStart(2, '0')}`;
}

const Reception = ({ colour }: { colour: string }) => (
  <Svg width={46} height={12} viewBox="0 0 46 12" fill={colour}>
    <Path d="M0 8h3v4H0zM4.5 5.5h3V12h-3zM9 3h3v9H9zM13.5 0h3v12h-3z" />
    <Rect x={22.5} y={1} width={19} height={10} rx={3} fill="none" stroke={colour} opacity={0.5} />
    <Rect x={24} y={2.5} width={14} height={7} rx={1.5} />
    <Path d="M43 4v4c1-.3 1.6-1 1.6-2S44 4.300 43 4z" opacity={0.5} />
  </Svg>
);

/** Time, reception and battery over the top edge; on iOS also the notch and the home indicator. */
export function SystemBars() {
  const time = useClock();
  const { barStyle, backgroundColor, hidden } = useStatusBarLook();
  const colour = barStyle === 'light-content' ? '#FFFFFF' : '#1F2023';
  return (
    <View style={styles.layer} pointerEvents="none" aria-hidden testID="system-bars">
      {hasNotch && <View style={styles.notch} />}
      {!hidden && (
        <View style={[styles.bar, !isIOS && { backgroundColor }]}>
          <Text style={[styles.time, { color: colour }]}>{time}</Text>
          <Reception colour={colour} />
        </View>
      )}
      {hasNotch && <View style={styles.homeIndicator} />}
    </View>
  );
}

const styles = StyleSheet.create({
  // Above the modals, which stand beside the app in the page.
  layer: { ...StyleSheet.absoluteFill, position: 'fixed' as 'absolute', zIndex: 10_000 },
  bar: {
    height: statusBarHeight,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: hasNotch ? 26 : 16,
  },
  time: { fontSize: hasNotch ? 15 : 13, fontWeight: '600' },
  notch: {
    position: 'absolute',
    top: 0,
    alignSelf: 'center',
    width: 164,
    height: 30,
    borderBottomLeftRadius: 20,
    borderBottomRightRadius: 20,
    backgroundColor: '#000000',
  },
  homeIndicator: {
    position: 'absolute',
    bottom: 8,
    alignSelf: 'center',
    width: 134,
    height: 5,
    borderRadius: 3,
    backgroundColor: '#000000',
  },
});
