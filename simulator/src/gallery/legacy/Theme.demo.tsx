/*
 * Draws the same sample under three sets of theme values, then opens banners above the page in two
 * ways. One way adds an element from code and removes it by key; the other draws it from a
 * component for as long as its state says so.
 */
import { Button, List, Portal, portal, Tag, ThemeProvider, theme, withModal } from '@zv/legacy-kit';
import { useState } from 'react';
import { Text, View } from 'react-native';
import type { GalleryEntry } from '../entry';

/**
 * `undefined` means the sample is drawn with no provider of its own around it. The last entry sets
 * just two values.
 */
const tables = { 应用: undefined, 默认: theme, 绿色: { $global_base: '#0DAF52', $fill_base: '#FFFFFF' } };

const Sample = () => (
  <List renderHeader="企业信息">
    <List.Item extra={<Tag text="已认证" />}>绿源农产品有限公司</List.Item>
  </List>
);

const Banner = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <View style={{ marginTop: 100, marginHorizontal: 24, padding: 16, backgroundColor: '#1F2023' }}>
    <Text style={{ color: 'white' }} onPress={onPress}>
      {text}
    </Text>
  </View>
);

/**
 * The handler reads `key` only when the banner is pressed, by which time `add` has returned and
 * the constant is set.
 */
const showBanner = () => {
  const key = portal.add(<Banner text="由代码添加，点击关闭" onPress={() => portal.remove(key)} />);
};

const Layers = withModal(() => {
  // Controls the second banner: setting it to false unmounts the `Portal`, so no key is needed
  // here.
  const [open, setOpen] = useState(false);
  return (
    <View style={{ gap: 8 }}>
      <Button type="primary" onPress={showBanner}>
        portal
      </Button>
      <Button type="primary" onPress={() => setOpen(true)}>
        Portal
      </Button>
      {open && (
        <Portal>
          <Banner text="由组件绘制，点击关闭" onPress={() => setOpen(false)} />
        </Portal>
      )}
    </View>
  );
});

const Demo = () => (
  <View style={{ gap: 16 }}>
    {Object.entries(tables).map(([name, value]) => (
      <View key={name}>
        <Text style={{ marginBottom: 4 }}>{name}</Text>
        {value ? (
          <ThemeProvider value={value}>
            <Sample />
          </ThemeProvider>
        ) : (
          <Sample />
        )}
      </View>
    ))}
    <Layers />
  </View>
);

export default { name: 'ThemeProvider, Portal, withModal', kit: 'legacy kit', Demo } satisfies GalleryEntry;
