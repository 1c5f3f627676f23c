/*
 * Draws a bar with two equally wide buttons and hands each tap to the caller; it has no state, so
 * both can be pressed at any time and in any order.
 */
import { Flex } from '@zv/legacy-kit';
import { StyleSheet, Text, View } from 'react-native';
import { color } from '../../ui/theme/color';

interface Props {
  startDeliver: () => void;
  /**
   * Runs on a tap on '到货签到', the arrival button.
   */
  getLocation: () => void;
}

/** The two steps of a delivery: on the way, and arrived. */
export const DeliverySignInFooter = ({ startDeliver, getLocation }: Props) => (
  <View style={styles.bar}>
    <Flex flex={1} justify="center" style={styles.start} onPress={startDeliver}>
      <Text style={styles.text}>开始送货</Text>
    </Flex>
    <Flex flex={1} justify="center" style={styles.arrive} onPress={getLocation}>
      <Text style={styles.text}>到货签到</Text>
    </Flex>
  </View>
);

const styles = StyleSheet.create({
  bar: { height: 50, flexDirection: 'row' },
  start: { backgroundColor: color.theme },
  arrive: { backgroundColor: color.statusOrange },
  text: { fontSize: 16, color: '#FFFFFF' },
});
