/*
 * Shows list items in three sizes beneath a custom header.
 */
import { Text } from 'react-native';
import type { GalleryEntry } from '../entry';
import { bothReleases } from './bothReleases';

/**
 * Prefix and content take either a plain string or an object with label and description. The large
 * item uses the object form and stays clickable while its arrow is turned off.
 */
const Demo = bothReleases(({ List, ListItem, Icon }) => (
  <List renderHeader={<Text style={{ padding: 16 }}>Header</Text>}>
    <ListItem prefix="Label" content="Content" />
    <ListItem size="sm" prefix="Small" content="Tap me" clickable />
    <ListItem
      size="lg"
      prefix={{ icon: <Icon icon="icon_home_outlined" />, label: 'Large', description: 'With a description' }}
      content={{ label: 'Label', description: { value: 'Red', config: { style: { color: '#F5222D' } } } }}
      clickable
      clickableWithArrow={false}
    />
  </List>
));

export default { name: 'List, ListItem', kit: 'sumac', Demo } satisfies GalleryEntry;
