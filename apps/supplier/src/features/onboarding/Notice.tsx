/*
 * Draws a band with an exclamation sign on the left and the given text beside it. It keeps no
 * state.
 */
import { StyleSheet, Text, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';

/**
 * Shared by the sign and the text, so that they stay the same colour.
 */
const colour = '#C2500A';

/** What to do on the page, on its pale orange band. */
export const Notice = ({ text }: { text: string }) => (
  <View style={styles.band}>
    <Svg width={16} height={16} viewBox="0 0 16 16" style={styles.sign}>
      <Circle cx={8} cy={8} r={7} fill="none" stroke={colour} strokeWidth={1.4} />
      <Path d="M8 4.300v4.600M8 11.300v.2" stroke={colour} strokeWidth={1.6} strokeLinecap="round" />
    </Svg>
    <Text style={styles.text}>{text}</Text>
  </View>
);

/**
 * The sign is 16 high and a line of text 18, so a top margin of (18 - 16) / 2 = 1 centres it on
 * the first line, also when the text wraps.
 */
const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    gap: 8,
    paddingHorizontal: 15,
    paddingVertical: 9,
    backgroundColor: '#FFF4E8',
  },
  sign: { marginTop: 1 },
  text: { flex: 1, fontSize: 13, lineHeight: 18, color: colour },
});
