/*
 * Lists the glyphs in the registry in rows of three, each above its name. The component is
 * imported from the package's source and bound to the newer release by hand, as this demo doesn't
 * go through bothReleases.
 */
import { Text, View } from 'react-native';
import { bindRelease } from '../../../../packages/sumac/src/foundation/release';
import { GlyphIcon as GlyphIconBase } from '../../../../packages/sumac/src/GlyphIcon/GlyphIcon';
import { type GlyphName, GlyphRegistry } from '../../../../packages/sumac/src/GlyphIcon/registry';
import { newer } from '../../../../packages/sumac/src/releases';
import type { GalleryEntry } from '../entry';

// The kit doesn't export its glyphs. They are shown here for developers of the kit.
const GlyphIcon = bindRelease(newer)(GlyphIconBase);
/**
 * Object.keys is typed as string[], so the cast restores the names that the icon prop accepts. New
 * registry entries show up without a change here.
 */
const names = Object.keys(GlyphRegistry) as GlyphName[];

function Demo() {
  return (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', backgroundColor: '#fff' }}>
      {names.map(icon => (
        <View key={icon} style={{ width: '33.3%', alignItems: 'center', paddingVertical: 8 }}>
          <GlyphIcon icon={icon} size="lg" />
          <Text style={{ fontSize: 9, textAlign: 'center', color: '#595959' }}>{icon.slice(5)}</Text>
        </View>
      ))}
    </View>
  );
}

export default { name: 'GlyphIcon', kit: 'sumac', Demo } satisfies GalleryEntry;
