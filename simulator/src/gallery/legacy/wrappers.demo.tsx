/*
 * Shows one plain note wrapped in three ways, with a left bar and with two kinds of shadow, and
 * once inside a swipe action that reveals a delete button.
 */
import { SwipeAction, Toast, withLeftBar, withShadow } from '@zv/legacy-kit';
import { Text, View } from 'react-native';
import type { GalleryEntry } from '../entry';

const Note = ({ text }: { text: string }) => (
  <View style={{ padding: 16, backgroundColor: 'white' }}>
    <Text>{text}</Text>
  </View>
);
const Marked = withLeftBar(Note);
/**
 * `withShadow` takes its options first and returns the function that wraps the component.
 */
const Raised = withShadow({ useImg: false })(Note);
const RaisedByPicture = withShadow({ useImg: true })(Note);

const Demo = () => (
  <View style={{ gap: 16 }}>
    <Marked text="今日待送货 12 单" />
    <Marked text="3 单已超时" barColor="important" barRadius={false} />
    <Raised text="平台阴影" />
    <RaisedByPicture text="图片阴影" />
    <SwipeAction right={[{ text: '删除', onPress: () => Toast.success('已删除') }]}>
      <Note text="向左滑动" />
    </SwipeAction>
  </View>
);

/**
 * The list's pattern allows line breaks before `name`, so this layout is still found.
 */
export default {
  name: 'withLeftBar, withShadow, SwipeAction',
  kit: 'legacy kit',
  Demo,
} satisfies GalleryEntry;
