/*
 * Shows four headers: a plain title, a long title with text on both sides, elements in place of
 * the texts, and one with content as its child. Only the first leaves `statusBar` at its default
 * and handles a press on the left.
 */
import { Header, Toast } from '@zv/legacy-kit';
import { Text, View } from 'react-native';
import type { GalleryEntry } from '../entry';

const back = () => Toast.show('返回');

const Demo = () => (
  <View style={{ gap: 12 }}>
    <Header title="对账单" onPressLeft={back} />
    <Header title="一个很长很长很长很长的页面标题会被截断" left="返回" right="保存" statusBar={false} />
    <Header
      title={<Text style={{ textAlign: 'center', lineHeight: 44, color: '#0091ff' }}>自定义标题</Text>}
      left={<Text>取消</Text>}
      right={<Text>完成</Text>}
      statusBar={false}
    />
    <Header title="送货预约" statusBar={false}>
      <Text style={{ padding: 16 }}>标题栏下的内容</Text>
    </Header>
  </View>
);

export default { name: 'Header', kit: 'legacy kit', Demo } satisfies GalleryEntry;
