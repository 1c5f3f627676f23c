/*
 * Shows pickers over a province and city tree, over two independent columns, and in a loading
 * state without a toolbar. The tree picker reports what happened in a text below it; the others
 * keep no state here.
 */
import type { PickerItem } from '@zvrn/sumac';
import * as newer from '@zvrn/sumac/newer';
import { useState } from 'react';
import { Text, View } from 'react-native';
import type { GalleryEntry } from '../entry';
import { bothReleases } from './bothReleases';

/**
 * Turns each pair into a parent with children. The casts are needed because TypeScript sees a pair
 * as an array mixing strings and string arrays.
 */
const regions: PickerItem[] = [
  ['广东', ['广州', '深圳', '佛山', '东莞', '珠海', '惠州']],
  ['湖南', ['长沙', '株洲', '湘潭']],
  ['四川', ['成都', '绵阳']],
  ['浙江', ['杭州', '宁波', '温州', '绍兴']],
].map(([province, cities]) => ({
  label: province as string,
  value: province as string,
  children: (cities as string[]).map(city => ({ label: city, value: city })),
}));

const sizes = ['大', '中', '小'].map(label => ({ label, value: label }));
/**
 * Values are the numbers 1 to 20, so the initial 5 below selects 5箱, at index 4.
 */
const amounts = Array.from({ length: 20 }, (_, at) => ({ label: `${at + 1}箱`, value: at + 1 }));

const Tree = bothReleases(({ Picker }) => {
  // Change, confirm and cancel overwrite the same text with different words, so it shows the
  // latest event.
  const [chosen, setChosen] = useState('');
  return (
    <View>
      <Picker
        data={regions}
        cols={2}
        initialValue={['湖南', '株洲']}
        title="选择城市"
        onChange={values => setChosen(`停在 ${values.join(' ')}`)}
        onOk={values => setChosen(`完成 ${values.join(' ')}`)}
        onDismiss={() => setChosen('取消')}
      />
      <Text testID="chosen">{chosen}</Text>
    </View>
  );
});

function Demo() {
  return (
    <View>
      <Tree />
      <newer.Picker data={[sizes, amounts]} cols={2} initialValue={['中', 5]} visibleItemCount={4} />
      <newer.Picker data={regions} showToolbar={false} visibleItemCount={3} loading />
    </View>
  );
}

export default { name: 'Picker', kit: 'sumac', Demo } satisfies GalleryEntry;
