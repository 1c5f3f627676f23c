import type { SCMMapMarker } from '@zv/host';
import { Text } from 'react-native';
import { setOverlay } from './overlays';
import { Sheet } from './Sheet';

/** The host's map with a marked place. Here it only shows the arguments. */
export const mapMarker: SCMMapMarker = {
  markLocation: (...place) =>
    setOverlay(
      'map',
      <Sheet title="地图" onClose={() => setOverlay('map', null)}>
        <Text>{place.join(' · ')}</Text>
      </Sheet>,
    ),
};
