/*
 * Opens a mask from a button and closes it when the mask asks to.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import type { GalleryEntry } from '../entry';
import { bothReleases } from './bothReleases';

const Demo = bothReleases(({ Mask, Button }) => {
  // The mask is controlled: without onClose resetting this, it would stay open.
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Button onPress={() => setOpen(true)}>打开</Button>
      <Mask isOpen={isOpen} onClose={() => setOpen(false)}>
        <View style={{ margin: 'auto', padding: 32, backgroundColor: '#fff' }}>
          <Text>点击旁边关闭</Text>
        </View>
      </Mask>
    </>
  );
});

export default { name: 'Mask', kit: 'sumac', Demo } satisfies GalleryEntry;
