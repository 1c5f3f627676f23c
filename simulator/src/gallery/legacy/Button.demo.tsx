/*
 * Draws one row of buttons per size and one column per type, and pressing one shows a toast naming
 * its pair, such as "large primary". Below the grid are two disabled buttons and one with its own
 * width, height and font size.
 */
import { Button, Toast } from '@zv/legacy-kit';
import { View } from 'react-native';
import type { GalleryEntry } from '../entry';

const types = ['primary', 'important', 'default'] as const;
const sizes = ['large', 'normal', 'small'] as const;

const Demo = () => (
  <View style={{ gap: 12 }}>
    {sizes.map(size => (
      <View key={size} style={{ flexDirection: 'row', gap: 8 }}>
        {types.map(type => (
          <Button
            key={type}
            size={size}
            type={type}
            style={{ flex: 1 }}
            onPress={() => Toast.show(`${size} ${type}`)}
          >
            提交
          </Button>
        ))}
      </View>
    ))}
    <Button type="primary" disabled>
      不可用
    </Button>
    <Button disabled disabledStyle={{ backgroundColor: '#DDDDDD' }} disabledTextStyle={{ color: '#999999' }}>
      不可用，自定义样式
    </Button>
    <Button type="primary" radius={false} width={160} height={36} fontSize={13}>
      160 × 36，直角
    </Button>
  </View>
);

/**
 * The gallery list finds this name by matching the source text, so `name` has to stay the first
 * property and a literal in single quotes.
 */
export default { name: 'Button', kit: 'legacy kit', Demo } satisfies GalleryEntry;
