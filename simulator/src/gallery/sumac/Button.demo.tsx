/*
 * Shows each button type in each size, twelve in all, and below them single buttons for the other
 * props, such as loading, disabled, colours, radius and width.
 */
import { View } from 'react-native';
import type { GalleryEntry } from '../entry';
import { bothReleases } from './bothReleases';

/**
 * as const keeps the literal names, so the values fit the button's type and size props instead of
 * widening to string.
 */
const types = ['primary', 'secondary', 'forbidden', 'secondary_forbidden'] as const;
const sizes = ['lg', 'md', 'sm'] as const;

/**
 * color comes in three forms: one colour, a list of two, and an object that adds a direction.
 * loading appears with and without a text.
 */
const Demo = bothReleases(({ Button }) => (
  <View style={{ gap: 8 }}>
    {sizes.map(size => (
      <View key={size} style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
        {types.map(type => (
          <Button key={type} type={type} size={size} icon="icon_plus_outlined">
            确定
          </Button>
        ))}
      </View>
    ))}
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
      <Button loading>提交中</Button>
      <Button loading />
      <Button disabled>不可用</Button>
      <Button color="#0DAF52">纯色</Button>
      <Button color={['#005BFF', '#15BB5C']}>渐变</Button>
      <Button color={{ colors: ['#005BFF', '#15BB5C'], direction: 'column' }}>渐变</Button>
      <Button flexable type="secondary" radius={4}>
        按内容宽
      </Button>
      <Button>一个很长很长很长的按钮文字</Button>
      <Button size="sm" loading type="secondary">
        加载
      </Button>
    </View>
    <Button radius={0} width="100%">
      整行
    </Button>
  </View>
));

export default { name: 'Button', kit: 'sumac', Demo } satisfies GalleryEntry;
