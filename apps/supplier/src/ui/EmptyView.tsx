import { useEffect, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import Svg, { Ellipse, Path, Rect } from 'react-native-svg';

interface Props {
  text?: string;
  style?: StyleProp<ViewStyle>;
}

/** Lists are empty until they load. The delay keeps this from flashing up before a quick answer. */
const settling = { delay: 200, duration: 200 };

/** The picture of an empty crate and a text: there is nothing to show. */
export function EmptyView({ text = '暂无数据', style }: Props) {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const appearance = Animated.timing(opacity, { toValue: 1, ...settling, useNativeDriver: true });
    appearance.start();
    return () => appearance.stop();
  }, []);
  return (
    <Animated.View style={[styles.wrapper, style, { opacity }]}>
      <Svg width={120} height={92} viewBox="0 0 120 92">
        <Ellipse cx={60} cy={82} rx={46} ry={6} fill="#E6EAED" />
        <Path d="M24 34l12-14h48l12 14z" fill="#DCE2E6" />
        <Path d="M34 34l7-9h38l7 9z" fill="#C3CCD2" />
        <Rect x={22} y={34} width={76} height={44} rx={4} fill="#F4F6F8" stroke="#CBD3D8" strokeWidth={1.5} />
        <Path d="M22 48h76M22 63h76" stroke="#DCE2E6" strokeWidth={1.5} />
        <Path d="M97 14c-1-6 3-10 9-10 1 6-3 10-9 10z" fill="#BFE3CC" />
      </Svg>
      <Text style={styles.text}>{text}</Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  wrapper: { width: '100%', alignItems: 'center', justifyContent: 'center' },
  text: { marginTop: 10, fontSize: 14, color: '#999999' },
});
