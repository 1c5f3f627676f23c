/*
 * Shows a popup confined to a small box by a portal host around it.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import type { GalleryEntry } from '../entry';
import { bothReleases } from './bothReleases';

/**
 * The popup has to stay inside PortalHost for this to work. The box's fixed height and hidden
 * overflow give the host its bounds and clip what goes past them.
 */
const Demo = bothReleases(({ PortalHost, Popup, Button }) => {
  const [visible, setVisible] = useState(false);
  return (
    <View style={{ height: 160, padding: 16, overflow: 'hidden', backgroundColor: '#fff' }}>
      {/* An overlay inside a host fills the host, not the screen. */}
      <PortalHost>
        <Button size="sm" onPress={() => setVisible(true)}>
          打开
        </Button>
        <Popup visible={visible} position="bottom" onClose={() => setVisible(false)}>
          <Text style={{ padding: 16, backgroundColor: '#fff' }}>在这个框里的弹层</Text>
        </Popup>
      </PortalHost>
    </View>
  );
});

export default { name: 'PortalHost', kit: 'sumac', Demo } satisfies GalleryEntry;
