/*
 * Shows a tab bar with four tabs, each with its own content. Pressing a tab stores its title, and
 * the tab whose title equals the stored one is drawn as selected.
 */
import { TabBar } from '@zv/legacy-kit';
import { useState } from 'react';
import { Text, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import type { GalleryEntry } from '../entry';

const icon = (color: string) => (
  <Svg width={24} height={24} viewBox="0 0 24 24">
    <Circle cx={12} cy={12} r={9} stroke={color} strokeWidth={1.6} fill="none" />
    <Path d="M8 13h8" stroke={color} strokeWidth={1.6} />
  </Svg>
);
/**
 * Titles serve as React keys and as the selection, so they must be unique. The badges cover a
 * missing one, a number, a string and zero.
 */
const tabs = [
  { title: '首页' },
  { title: '报价', badge: 3 },
  { title: '订单', badge: '99+' },
  { title: '我的', badge: 0 },
];

function Demo() {
  // Has to equal one of the titles in `tabs`, or no tab would start out selected.
  const [current, setCurrent] = useState('首页');
  return (
    <View style={{ height: 220 }}>
      <TabBar tintColor="#0091ff" styles={{ barItemTitle: { fontSize: 11, marginTop: 5 } }}>
        {tabs.map(tab => (
          <TabBar.Item
            key={tab.title}
            {...tab}
            selected={tab.title === current}
            icon={icon('#888888')}
            selectedIcon={icon('#0091ff')}
            onPress={() => setCurrent(tab.title)}
          >
            <Text style={{ padding: 24 }}>{`${tab.title}的内容`}</Text>
          </TabBar.Item>
        ))}
      </TabBar>
    </View>
  );
}

export default { name: 'TabBar', kit: 'legacy kit', Demo } satisfies GalleryEntry;
