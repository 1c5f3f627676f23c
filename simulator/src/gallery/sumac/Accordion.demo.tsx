/*
 * Renders the same three panels twice, with accordion off and then on, for the kit that
 * bothReleases hands in. Both start with activeKeys [0], and the panels hold plain texts as well
 * as an element with its own padding and background.
 */
import { Text, View } from 'react-native';
import type { GalleryEntry } from '../entry';
import { bothReleases } from './bothReleases';

const Demo = bothReleases(({ Accordion }) => (
  <View style={{ gap: 12 }}>
    {[false, true].map(accordion => (
      <Accordion key={String(accordion)} accordion={accordion} activeKeys={[0]}>
        <Accordion.Panel header={accordion ? 'One at a time' : 'Any number'}>A text body</Accordion.Panel>
        <Accordion.Panel header="Second">
          <Text style={{ padding: 16, backgroundColor: '#E6F7FF' }}>An element as it is</Text>
        </Accordion.Panel>
        <Accordion.Panel header="Third">Last</Accordion.Panel>
      </Accordion>
    ))}
  </View>
));

export default { name: 'Accordion', kit: 'sumac', Demo } satisfies GalleryEntry;
