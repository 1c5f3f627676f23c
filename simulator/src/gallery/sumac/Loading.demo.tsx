/*
 * Shows the spinner in several sizes, stopped, and replaced by a custom icon. That icon is
 * imported directly, so it doesn't come from the components that bothReleases passes in.
 */
import { Icon } from '@zvrn/sumac';
import { View } from 'react-native';
import type { GalleryEntry } from '../entry';
import { bothReleases } from './bothReleases';

const Demo = bothReleases(({ Loading }) => (
  <View style={{ flexDirection: 'row', alignItems: 'center', gap: 16 }}>
    <Loading size={16} indicatorWidth={1} />
    <Loading />
    <Loading size={48} indicatorWidth={4} foregroundColor="#FF5C00" duration={1600} />
    <Loading animating={false} />
    <Loading renderLoading={() => <Icon icon="icon_loading_outlined" size={36} />} />
  </View>
));

export default { name: 'Loading', kit: 'sumac', Demo } satisfies GalleryEntry;
