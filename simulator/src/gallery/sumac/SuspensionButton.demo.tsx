/*
 * Shows four suspension buttons in a row, once for each release, covering the dark and light types
 * with and without the block size. Between them they combine icon and text, text alone, and icon
 * alone. No press handler is attached.
 */
import { View } from 'react-native';
import type { GalleryEntry } from '../entry';
import { bothReleases } from './bothReleases';

const Demo = bothReleases(({ Icon, SuspensionButton }) => (
  <View style={{ flexDirection: 'row', gap: 16 }}>
    <SuspensionButton type="dark" text="回顶部">
      <Icon icon="icon_arrow_up_outlined" color="#fff" />
    </SuspensionButton>
    <SuspensionButton type="light" text="回到顶部">
      <Icon icon="icon_arrow_up_outlined" />
    </SuspensionButton>
    <SuspensionButton type="dark" sizeType="block" text="客服" />
    <SuspensionButton type="light" sizeType="block">
      <Icon icon="icon_message_outlined" size="md" />
    </SuspensionButton>
  </View>
));

export default { name: 'SuspensionButton', kit: 'sumac', Demo } satisfies GalleryEntry;
