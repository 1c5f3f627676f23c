/*
 * Shows search bars with a clear button, centred input, icon slots and a disabled state.
 */
import { Icon } from '@zvrn/sumac';
import { useState } from 'react';
import { View } from 'react-native';
import type { GalleryEntry } from '../entry';
import { bothReleases } from './bothReleases';

const Demo = bothReleases(({ SearchBar }) => {
  // Drives the first bar alone. The middle two get no value, and the disabled one has a fixed text
  // and no handler.
  const [value, setValue] = useState('土豆');
  return (
    <View style={{ gap: 8 }}>
      <SearchBar value={value} onChange={setValue} clearable showRightTextButton />
      <SearchBar inputAlign="center" />
      <SearchBar
        leftSlot={<Icon icon="icon_left_outlined" size="md" />}
        rightSlot={[<Icon key="scan" icon="icon_camera_outlined" size="md" />]}
        placeholder="单号"
      />
      <SearchBar disabled value="不可编辑" clearable />
    </View>
  );
});

export default { name: 'SearchBar', kit: 'sumac', Demo } satisfies GalleryEntry;
