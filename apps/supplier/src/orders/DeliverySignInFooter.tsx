/*
 * Draws a bar with two buttons and hands each press to its own callback. It keeps no state and
 * imposes no order: both buttons can be pressed at any time, so which step is due is for the
 * parent to decide.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { color } from '../ui/theme/color';

interface Props {
  startDeliver: () => void;
  getLocation: () => void;
}

/** The two steps of a delivery: on the way, and arrived. */
export const DeliverySignInFooter = ({ startDeliver, getLocation }: Props) => (
  <View style={styles.bar}>
    <Pressable accessibilityRole="button" style={[styles.button, styles.start]} onPress={startDeliver}>
      <Text style={styles.text}>开始送货</Text>
    </Pressable>
    <Pressable accessibilityRole="button" style={[styles.button, styles.arrive]} onPress={getLocation}>
      <Text style={styles.text}>到货签到</Text>
    </Pressable>
  </View>
);

/**
 * Both buttons have flex 1 and so share the width equally; they stretch to the bar's height of 50.
 */
const styles = StyleSheet.create({
  bar: { height: 50, flexDirection: 'row' },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  start: { backgroundColor: color.theme },
  arrive: { backgroundColor: color.statusOrange },
  text: { fontSize: 16, color: '#FFFFFF' },
});
