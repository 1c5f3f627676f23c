import { StyleSheet, View } from 'react-native';
import { arrowOf, type Placement } from './placements';

/** A turned square with one corner outside the bubble. */
export const Arrow = ({ placement, color }: { placement: Placement; color: string }) => (
  <View style={[styles.square, { backgroundColor: color }, arrowOf(placement)]}>
    <View style={[styles.cover, { backgroundColor: color }]} />
  </View>
);

const styles = StyleSheet.create({
  square: {
    position: 'absolute',
    width: 5,
    height: 5,
    elevation: 2,
    shadowColor: '#000000',
    shadowOpacity: 0.12,
    shadowOffset: { width: 0, height: 0 },
  },
  // Hides the square's shadow where it lies on the bubble.
  cover: {
    position: 'absolute',
    bottom: 1.5,
    left: -5,
    width: 8,
    height: 8,
    transform: [{ rotate: '-45deg' }],
  },
});
