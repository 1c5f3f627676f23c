/*
 * Lists the registered icons, three to a row, with their names beneath.
 */
import { Icon } from '@zvrn/sumac';
import { Text, View } from 'react-native';
import { type IconName, IconRegistry } from '../../../../packages/sumac/src/Icon/registry';
import type { GalleryEntry } from '../entry';

/**
 * Read from the registry itself, so the list can't fall behind it.
 */
const names = Object.keys(IconRegistry) as IconName[];

/**
 * slice(5) drops the "icon_" prefix: icon_time_outlined is labelled time_outlined.
 */
function Demo() {
  return (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', backgroundColor: '#fff' }}>
      {names.map(icon => (
        <View key={icon} style={{ width: '33.3%', alignItems: 'center', paddingVertical: 8 }}>
          <Icon icon={icon} size="lg" />
          <Text style={{ fontSize: 9, textAlign: 'center', color: '#595959' }}>{icon.slice(5)}</Text>
        </View>
      ))}
    </View>
  );
}

export default { name: 'Icon', kit: 'sumac', Demo } satisfies GalleryEntry;
