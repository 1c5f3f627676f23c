import { StyleSheet, Text, View } from 'react-native';
import { PinIcon } from '../../../ui/pictures/lineIcons';

/** The city, at the left end of a navigation bar. */
export const LeftNavItem = ({ cityName }: { cityName: string }) => (
  <View style={styles.row}>
    <PinIcon />
    <Text numberOfLines={1} style={styles.name}>
      {cityName}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  name: { flexShrink: 1, fontSize: 15, color: '#333333' },
});
