/*
 * Opens one popup at any of five positions, chosen by the button pressed.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import type { GalleryEntry } from '../entry';
import { bothReleases } from './bothReleases';

const positions = ['center', 'top', 'bottom', 'left', 'right'] as const;

const Demo = bothReleases(({ Popup, Button }) => {
  // The type is derived from the list, so adding a position there extends both the buttons and
  // this state.
  const [position, setPosition] = useState<(typeof positions)[number]>('center');
  const [visible, setVisible] = useState(false);
  return (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
      {positions.map(at => (
        <Button
          key={at}
          size="sm"
          onPress={() => {
            // Both updates come from one press and are rendered together, so the popup appears at
            // the new position. Closing leaves the position as it was.
            setPosition(at);
            setVisible(true);
          }}
        >
          {at}
        </Button>
      ))}
      <Popup visible={visible} position={position} onClose={() => setVisible(false)}>
        <View style={{ padding: 32, backgroundColor: '#fff' }}>
          <Text>{`弹层 ${position}`}</Text>
        </View>
      </Popup>
    </View>
  );
});

export default { name: 'Popup', kit: 'sumac', Demo } satisfies GalleryEntry;
