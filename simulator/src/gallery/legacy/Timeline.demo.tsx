/*
 * Shows a timeline of three rows with the first one, index 0, active.
 */
import { Timeline } from '@zv/legacy-kit';
import { View } from 'react-native';
import type { GalleryEntry } from '../entry';

/**
 * The last row has a single line on each side, where the others have two.
 */
const rows = [
  { left: ['09:30', '6月12日'], right: ['仓库已收货', '亦庄仓 3号月台'] },
  { left: ['07:05', '6月12日'], right: ['司机已签到', '王师傅 京A·12345'] },
  { left: ['昨天 18:20'], right: ['已预约送货'] },
];

const Demo = () => (
  <View style={{ padding: 16, backgroundColor: 'white' }}>
    <Timeline rows={rows} activeIndex={0} />
  </View>
);

export default { name: 'Timeline', kit: 'legacy kit', Demo } satisfies GalleryEntry;
