/*
 * Shows segmented controls with defaults, a preset second segment, and custom sizes.
 */
import { View } from 'react-native';
import type { GalleryEntry } from '../entry';
import { bothReleases } from './bothReleases';

const periods = ['日累计', '周累计', '月累计'];

/**
 * selectedIndex counts from zero, so 1 starts on 销售数量. No handler is passed, so nothing here
 * follows the selection.
 */
const Demo = bothReleases(({ SegmentedControl }) => (
  <View style={{ gap: 12 }}>
    <SegmentedControl data={periods} />
    <SegmentedControl data={['流水', '销售数量']} selectedIndex={1} radius={16} />
    <SegmentedControl
      data={periods}
      style={{ width: 200 }}
      styles={{ sizeMd: { height: 20 }, itemTextStyle: { fontSize: 12 } }}
    />
  </View>
));

export default { name: 'SegmentedControl', kit: 'sumac', Demo } satisfies GalleryEntry;
