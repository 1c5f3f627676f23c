/*
 * Shows two showcase screens of the supplier app, one below the other.
 */
import { StyleSheet, View } from 'react-native';
import { Test } from '../../../../apps/supplier/src/features/showcase/Test';
import { ZVSelectionList } from '../../../../apps/supplier/src/features/showcase/ZVSelectionList';
import type { GalleryEntry } from '../entry';

const Demo = () => (
  <View style={styles.page}>
    <View style={styles.screen}>
      <Test />
    </View>
    <View style={styles.screen}>
      <ZVSelectionList />
    </View>
  </View>
);

/**
 * Both screens get a fixed height of 560, as the gallery's page doesn't limit them to a phone's
 * screen.
 */
const styles = StyleSheet.create({ page: { gap: 24, marginHorizontal: -16 }, screen: { height: 560 } });

export default {
  name: 'Test, ZVSelectionList',
  kit: 'app',
  Demo,
} satisfies GalleryEntry;
