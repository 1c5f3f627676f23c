/*
 * Paints a grid of three colours by four opacities, so the twelve cells show what the conversion
 * returns.
 */
import { Text, View } from 'react-native';
import type { GalleryEntry } from '../entry';
import { bothReleases } from './bothReleases';

/**
 * Covers upper case, lower case and the short three-digit form of a hex colour.
 */
const colours = ['#15BB5C', '#ff5c00', '#000'];
const opacities = [0.15, 0.4, 0.75, 1];

const Demo = bothReleases(({ hexToRgba }) =>
  colours.map(colour => (
    <View key={colour} style={{ flexDirection: 'row', marginBottom: 8 }}>
      {opacities.map(opacity => (
        <View key={opacity} style={{ flex: 1, padding: 8, backgroundColor: hexToRgba(colour, opacity) }}>
          <Text style={{ fontSize: 11 }}>{`${colour} ${opacity}`}</Text>
        </View>
      ))}
    </View>
  )),
);

export default { name: 'hexToRgba', kit: 'sumac', Demo } satisfies GalleryEntry;
