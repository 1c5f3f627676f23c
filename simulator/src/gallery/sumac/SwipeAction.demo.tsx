/*
 * Puts two swipeable rows above a line of text that reports the latest event. Button presses,
 * openings and closings write to the same state, so a later event replaces the earlier one.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import type { GalleryEntry } from '../entry';
import { bothReleases } from './bothReleases';

const content = { padding: 16, backgroundColor: '#fff' };

const Demo = bothReleases(({ SwipeAction }) => {
  const [last, setLast] = useState('');
  // Both rows share these buttons, so pressing Pin in either one shows Pin in the text below.
  const actions = ['Pin', 'Delete'].map(text => ({ text, onPress: () => setLast(text) }));
  return (
    <View style={{ gap: 8 }}>
      <SwipeAction
        left={[{ text: 'Read', onPress: () => setLast('Read'), style: { backgroundColor: '#15BB5C' } }]}
        right={actions}
        onOpen={side => setLast(`open ${side}`)}
        onClose={side => setLast(`closed ${side}`)}
      >
        <Text style={content}>Drag me to either side</Text>
      </SwipeAction>
      <SwipeAction right={actions} autoClose={false}>
        <Text style={content}>Right actions only, stays open</Text>
      </SwipeAction>
      <Text testID="swipe-last">{last}</Text>
    </View>
  );
});

export default { name: 'SwipeAction', kit: 'sumac', Demo } satisfies GalleryEntry;
