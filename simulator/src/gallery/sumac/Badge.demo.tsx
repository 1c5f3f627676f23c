/*
 * Draws a grey card for each set of badge props and pins a badge to its top right corner.
 */
import { View } from 'react-native';
import type { GalleryEntry } from '../entry';
import { bothReleases } from './bothReleases';

/**
 * The number 120 appears with a limit of 99 and without one, which shows the kit's own default.
 */
const badges = [
  {},
  { border: false },
  { text: 7 },
  { text: 12 },
  { text: 120, overflowCount: 99 },
  { text: 120 },
  { text: '新品' },
  { text: 5, borderColor: '#15BB5C' },
];

/**
 * At a width of 32, left 24 starts the badge 8 before the right edge. The row's top padding of 8
 * makes room for the part that sticks out above.
 */
const card = { width: 32, height: 32, borderRadius: 4, backgroundColor: '#E5E5E5' };

const Demo = bothReleases(({ Badge }) => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 32, paddingTop: 8 }}>
    {badges.map((badge, index) => (
      <View key={index} style={card}>
        <Badge {...badge} style={{ position: 'absolute', top: -8, left: 24 }} />
      </View>
    ))}
  </View>
));

export default { name: 'Badge', kit: 'sumac', Demo } satisfies GalleryEntry;
