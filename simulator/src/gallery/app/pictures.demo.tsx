import { useState } from 'react';
import { Text, View } from 'react-native';
import { PicturePreview } from '../../../../apps/supplier/src/ui/pictures/PicturePreview';
import { SCMImage } from '../../../../apps/supplier/src/ui/SCMImage';
import type { GalleryEntry } from '../entry';

const names = ['番茄', '黄瓜', '香蕉'];
const whole = (name: string) => `${location.origin}/images/goods/${name}.svg`;

function Demo() {
  const [pictures, setPictures] = useState<string[]>([]);
  return (
    <View style={{ gap: 12 }}>
      <View style={{ flexDirection: 'row', gap: 12 }}>
        {names.map(name => (
          <SCMImage key={name} imageURL={`goods/${name}.svg`} style={{ width: 80, height: 80 }} />
        ))}
      </View>
      <Text onPress={() => setPictures(names.map(whole))}>All of them, side by side</Text>
      <PicturePreview pictures={pictures} onClose={() => setPictures([])} />
    </View>
  );
}

export default { name: 'SCMImage, PicturePreview', kit: 'app', Demo } satisfies GalleryEntry;
