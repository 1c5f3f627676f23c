/*
 * Shows a pager with three coloured pages in both releases, starting at page index 1 with the
 * infinity option on. The colours are also the keys, so they must differ.
 */
import { View } from 'react-native';
import type { GalleryEntry } from '../entry';
import { bothReleases } from './bothReleases';

const shades = ['#E6F7FF', '#FFF1F0', '#F6FFED'];

const Demo = bothReleases(({ ViewPager }) => (
  <View style={{ marginHorizontal: -16 }}>
    <ViewPager height={100} pageMargin={12} initialPage={1} infinity>
      {shades.map(backgroundColor => (
        <View key={backgroundColor} style={{ height: 76, borderRadius: 8, backgroundColor }} />
      ))}
    </ViewPager>
  </View>
));

export default { name: 'ViewPager', kit: 'sumac', Demo } satisfies GalleryEntry;
