/*
 * Draws two tab bars that differ only in their active colour, the first leaving it undefined. Both
 * are controlled by one value, so choosing an item in either bar moves the selection in both.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { GalleryEntry } from '../entry';
import { bothReleases } from './bothReleases';

const Demo = bothReleases(({ Icon, Tabbar, TabbarItem }) => {
  // Must match the name of an item; home selects the first one at the start. The third item picks
  // its icon by a function of its active state.
  const [value, setValue] = useState<string | undefined>('home');
  return (
    <View style={{ gap: 8, marginHorizontal: -16 }}>
      {[undefined, '#FF5C00'].map(activeColor => (
        <Tabbar key={String(activeColor)} value={value} activeColor={activeColor} onChange={setValue}>
          <TabbarItem name="home" icon="icon_home_filled">
            首页
          </TabbarItem>
          <TabbarItem name="orders" icon="icon_file_filled">
            订单
          </TabbarItem>
          <TabbarItem
            name="me"
            icon={active => (
              <Icon icon={active ? 'icon_user_filled' : 'icon_user_outlined'} size={22} color="#55A6EB" />
            )}
          >
            我的
          </TabbarItem>
        </Tabbar>
      ))}
    </View>
  );
});

export default { name: 'Tabbar, TabbarItem', kit: 'sumac', Demo } satisfies GalleryEntry;
