/*
 * Shows tags in three rows: the types, the corner radii, and a mix of icons, a fixed width and
 * custom styles. The first two rows are mapped from literal lists whose values also serve as keys
 * and captions.
 */
import { View } from 'react-native';
import type { GalleryEntry } from '../entry';
import { bothReleases } from './bothReleases';

/**
 * Without the const assertion, row and wrap would widen to string and no longer fit the style
 * type.
 */
const row = { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginBottom: 12 } as const;

const Demo = bothReleases(({ Tag }) => (
  <>
    <View style={row}>
      {(['default', 'light', 'plain', 'pure'] as const).map(type => (
        <Tag key={type} type={type}>
          {type}
        </Tag>
      ))}
    </View>
    <View style={row}>
      {(['full', 'left', 'right', 'none', 6] as const).map(radius => (
        <Tag key={radius} radius={radius} type="light">
          {`圆角 ${radius}`}
        </Tag>
      ))}
    </View>
    <View style={row}>
      <Tag icon="icon_time_outlined" type="plain">
        限时
      </Tag>
      <Tag icon="icon_time_outlined" type="plain" />
      <Tag width={64}>很长很长的标签</Tag>
      <Tag
        type="light"
        styles={{ wrapperLight: { backgroundColor: '#E6F7FF' }, textLight: { color: '#1890FF' } }}
      >
        自定义
      </Tag>
    </View>
  </>
));

export default { name: 'Tag', kit: 'sumac', Demo } satisfies GalleryEntry;
