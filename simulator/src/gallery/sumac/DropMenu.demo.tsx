/*
 * Shows a group of three menus opening the default way and a second group whose menu opens
 * upwards, with a wide gap between them for the opened lists.
 */
import { View } from 'react-native';
import type { GalleryEntry } from '../entry';
import { bothReleases } from './bothReleases';

/**
 * Values are the list positions as strings: '0' is 全部来源. In goods, '1' is 水果, which the
 * multi-choice menu starts with. Reordering a list therefore changes what a value means.
 */
const sources = ['全部来源', '平台订单', '门店订单'].map((text, at) => ({ value: `${at}`, text }));
const goods = ['蔬菜', '水果', '肉禽蛋', '水产'].map((text, at) => ({ value: `${at}`, text }));

const Demo = bothReleases(({ DropMenu, DropMenuGroup }) => (
  <View style={{ gap: 280, marginHorizontal: -16 }}>
    <DropMenuGroup>
      <DropMenu name="source" options={sources} defaultTitle="来源" showActions={false} />
      <DropMenu name="goods" options={goods} defaultTitle="品类" mutiple value={['1']} />
      <DropMenu name="status" options={sources} defaultTitle="状态" icon="icon_down_outlined" />
    </DropMenuGroup>
    <DropMenuGroup>
      <DropMenu name="up" options={goods} direction="up" defaultTitle="向上" />
    </DropMenuGroup>
  </View>
));

export default { name: 'DropMenu, DropMenuGroup', kit: 'sumac', Demo } satisfies GalleryEntry;
