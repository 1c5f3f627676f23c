/*
 * Shows one switch that can be operated beside three that only display a value.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { GalleryEntry } from '../entry';
import { bothReleases } from './bothReleases';

const Demo = bothReleases(({ Switch }) => {
  // Only the first switch changes this; the second shows its opposite, so the two flip together.
  // Each release keeps its own copy.
  const [status, setStatus] = useState(true);
  return (
    <View
      style={{ flexDirection: 'row', alignItems: 'center', gap: 16, padding: 12, backgroundColor: '#fff' }}
    >
      <Switch status={status} onChange={() => setStatus(!status)} testID="switch" />
      <Switch status={!status} size={20} />
      <Switch disabled />
      <Switch disabled status />
    </View>
  );
});

export default { name: 'Switch', kit: 'sumac', Demo } satisfies GalleryEntry;
