/*
 * Shows one inline picture under several resize modes, followed by an image with a different
 * source.
 */
import { View } from 'react-native';
import type { GalleryEntry } from '../entry';
import { bothReleases } from './bothReleases';

/**
 * The SVG must be encoded, because a raw # in its colours would start a URL fragment and cut the
 * picture off there.
 */
const picture = {
  uri: `data:image/svg+xml,${encodeURIComponent(
    '<svg xmlns="http://www.w3.org/2000/svg" width="400" height="300"><rect width="400" height="300" fill="#BAE7FF"/><circle cx="300" cy="90" r="40" fill="#FF9D21"/><path d="M0 300l140-170 90 110 60-60 110 120z" fill="#15BB5C"/></svg>',
  )}`,
};

/**
 * The picture is 4:3, so a width of 120 goes with a height of 90, and a height of 60 with a width
 * of 80.
 */
const Demo = bothReleases(({ Image }) => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start', gap: 12 }}>
    <Image source={picture} style={{ width: 80, height: 80 }} />
    <Image source={picture} resizeMode="contain" style={{ width: 80, height: 80, backgroundColor: '#fff' }} />
    <Image source={picture} resizeMode="fitWidth" style={{ width: 120, borderRadius: 8 }} />
    <Image source={picture} resizeMode="fitHeight" style={{ height: 60 }} />
    <Image source={{ uri: '/missing.png' }} style={{ width: 80, height: 80 }} />
  </View>
));

export default { name: 'Image', kit: 'sumac', Demo } satisfies GalleryEntry;
