import { ScrollView, Text, View } from 'react-native';
import { LabelTabBar } from '../../../../apps/supplier/src/ui/tabs/LabelTabBar';
import { ScrollableTabView } from '../../../../apps/supplier/src/ui/tabs/ScrollableTabView';
import type { GalleryEntry } from '../entry';

const pagesOf = (labels: string[]) =>
  labels.map(label => ({
    label,
    content: (
      <ScrollView>
        {Array.from({ length: 20 }, (_, index) => (
          <Text key={index} style={{ padding: 12, backgroundColor: '#FFFFFF', marginTop: 1 }}>
            {`${label} ${index + 1}`}
          </Text>
        ))}
      </ScrollView>
    ),
  }));
const few = pagesOf(['待出库', '配送中', '已完成']);
const many = pagesOf(['全部', '待提交', '审核中', '已通过', '已退回', '已作废', '已过期']);

const Demo = () => (
  <View style={{ gap: 16 }}>
    <View style={{ height: 240 }}>
      <ScrollableTabView pages={few} initialPage={1} />
    </View>
    <View style={{ height: 240 }}>
      <ScrollableTabView pages={many} drawnAhead={1} renderTabBar={bar => <LabelTabBar {...bar} />} />
    </View>
  </View>
);

export default { name: 'ScrollableTabView, LabelTabBar', kit: 'app', Demo } satisfies GalleryEntry;
