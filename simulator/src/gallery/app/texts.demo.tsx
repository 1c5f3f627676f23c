import { View } from 'react-native';
import { Arrow } from '../../../../apps/supplier/src/ui/Arrow';
import { CornerBadge } from '../../../../apps/supplier/src/ui/CornerBadge';
import { ScrollTabBar } from '../../../../apps/supplier/src/ui/tabs/ScrollTabBar';
import * as texts from '../../../../apps/supplier/src/ui/texts';
import type { GalleryEntry } from '../entry';

const Box = () => <View style={{ width: 32, height: 32, borderRadius: 4, backgroundColor: '#DDDDDD' }} />;

const Demo = () => (
  <View style={{ gap: 12 }}>
    {Object.entries(texts).map(([name, Look]) => (
      <Look key={name}>{`${name} 128.00`}</Look>
    ))}
    <View style={{ flexDirection: 'row', gap: 32, padding: 12, alignItems: 'center' }}>
      {[3, 0, '99+'].map(text => (
        <CornerBadge key={text} text={text}>
          <Box />
        </CornerBadge>
      ))}
      <CornerBadge dot>
        <Box />
      </CornerBadge>
      <Arrow size={10} />
    </View>
    <ScrollTabBar tabs={['待出库', '配送中', '已完成']} activeTab={1} />
    <ScrollTabBar tabs={['全部', '待付款', '付款中', '已付款', '已退回']} activeTab={0} />
  </View>
);

export default {
  name: 'HeadingBig, Paragraph, PriceTextRed, CornerBadge, Arrow, ScrollTabBar',
  kit: 'app',
  Demo,
} satisfies GalleryEntry;
