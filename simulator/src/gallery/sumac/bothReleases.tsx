import * as older from '@zvrn/sumac';
import * as newer from '@zvrn/sumac/newer';
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';

type Kit = typeof newer;

const releases: [string, Kit][] = [
  // The older release lacks a few components of the newer one: a demo of both uses the shared ones.
  ['older', older as unknown as Kit],
  ['newer', newer],
];

const label = { fontSize: 12, color: '#8C8C8C', marginBottom: 8 };

/** A demo that shows the same content in both releases, one above the other. */
export function bothReleases(draw: (kit: Kit) => ReactNode) {
  // A component of its own, so that the demo can use state.
  const Drawn = ({ kit }: { kit: Kit }) => draw(kit);
  return function Demo() {
    return releases.map(([name, kit]) => (
      <View key={name} testID={`release-${name}`} style={{ marginBottom: 16 }}>
        <Text style={label}>{name}</Text>
        <Drawn kit={kit} />
      </View>
    ));
  };
}
