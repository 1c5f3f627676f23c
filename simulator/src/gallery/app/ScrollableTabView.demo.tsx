/*
 * Shows the app's tab view with its usual bar and with `LabelTabBar`, then the bar and a single
 * tab item alone. `pagesOf` turns labels into pages, and `renderTabBar` receives the props of the
 * bar and hands them on to the one drawn instead.
 */
import { ScrollView, Text } from 'react-native';
import { LabelTabBar } from '../../../../apps/supplier/src/ui/tabs/LabelTabBar';
import { ScrollableTabView } from '../../../../apps/supplier/src/ui/tabs/ScrollableTabView';
import { ScrollTabBar } from '../../../../apps/supplier/src/ui/tabs/ScrollTabBar';
import { TabBarItem } from '../../../../apps/supplier/src/ui/tabs/TabBarItem';
import type { GalleryEntry } from '../entry';
import { Piece } from '../Piece';

/**
 * Twenty numbered rows make a page taller than its piece of 240, so it scrolls, and the label in
 * each row tells which page is showing.
 */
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
const tomato = { uri: `${location.origin}/images/goods/番茄.svg` };
/**
 * Built once outside the component, so a new render passes the same pages.
 */
const few = pagesOf(['待出库', '配送中', '已完成']);
const many = pagesOf(['全部', '待提交', '审核中', '已通过', '已退回', '已作废', '已过期']);

const Demo = () => (
  <>
    <Piece name="ScrollableTabView" style={{ height: 240 }}>
      <ScrollableTabView pages={few} initialPage={1} />
    </Piece>
    <Piece name="LabelTabBar" about="for more tabs than fit" style={{ height: 240 }}>
      <ScrollableTabView pages={many} drawnAhead={1} renderTabBar={bar => <LabelTabBar {...bar} />} />
    </Piece>
    <Piece name="ScrollTabBar" about="alone">
      <ScrollTabBar tabs={['待出库', '配送中', '已完成']} activeTab={1} />
    </Piece>
    <Piece name="TabBarItem" style={{ flexDirection: 'row', gap: 16 }}>
      <TabBarItem normalImage={tomato} />
      <TabBarItem focused normalImage={tomato} />
    </Piece>
  </>
);

/**
 * Lists the names given to each `Piece`, which compares its own with the one in the address.
 */
export default {
  name: 'ScrollableTabView, LabelTabBar, ScrollTabBar, TabBarItem',
  kit: 'app',
  Demo,
} satisfies GalleryEntry;
