/*
 * Shows five types of tag twice: at the default size, then larger and closeable. The tags have no
 * handlers.
 */
import { Tag } from '@zv/legacy-kit';
import { View } from 'react-native';
import type { GalleryEntry } from '../entry';

const types = ['primary', 'primary-reverse', 'important', 'important-reverse', 'message'];
/**
 * Without `as const`, 'row' and 'wrap' would widen to `string`, which the style types reject.
 */
const row = { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } as const;

const Demo = () => (
  <View style={{ gap: 12, padding: 16, backgroundColor: 'white' }}>
    <View style={row}>
      {types.map(type => (
        <Tag key={type} type={type} text="待送货" />
      ))}
    </View>
    <View style={row}>
      {types.map(type => (
        <Tag key={type} type={type} text="已收货 12" size={14} closeable />
      ))}
    </View>
  </View>
);

export default { name: 'Tag', kit: 'legacy kit', Demo } satisfies GalleryEntry;
