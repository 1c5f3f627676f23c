import { Button, CalendarAlert } from '@zvrn/sumac/newer';
import { useState } from 'react';
import { Text, View } from 'react-native';
import type { GalleryEntry } from '../entry';

const days = (chosen: Date | Date[] | undefined) =>
  [chosen ?? []]
    .flat()
    .map(date => date.toLocaleDateString('zh-CN'))
    .join(' – ');

function Newer() {
  const [visible, setVisible] = useState(false);
  const [chosen, setChosen] = useState('');
  return (
    <View testID="release-newer">
      <Button onPress={() => setVisible(true)}>Range</Button>
      <Text testID="newer-chosen">{chosen}</Text>
      <CalendarAlert
        type="range"
        visible={visible}
        onVisibleChange={setVisible}
        maskClosable
        onConfirm={(selection, close) => {
          setChosen(days(selection));
          close();
        }}
      />
      <CalendarAlert poppable={false} showConfirmButton={false} />
    </View>
  );
}

const Demo = () => <Newer />;

export default { name: 'CalendarAlert', kit: 'sumac', Demo } satisfies GalleryEntry;
