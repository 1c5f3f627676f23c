/*
 * Shows the empty-state page twice, once with picture and button and once with a long message
 * alone.
 */
import { DefaultPage, Icon } from '@zvrn/sumac/newer';
import { View } from 'react-native';
import type { GalleryEntry } from '../entry';

/**
 * Both pages share this fixed height, which gives each a bounded area to lay itself out in.
 */
const page = { height: 320, marginBottom: 16, backgroundColor: '#FFFFFF' };

const Demo = () => (
  <View testID="release-newer">
    <View style={page}>
      <DefaultPage
        img={<Icon icon="icon_time_outlined" size={80} color="#D9D9D9" />}
        message="暂无数据"
        showButton
        buttonText="重新加载"
      />
    </View>
    <View style={page}>
      <DefaultPage message="只有一行文字，长了就会在末尾省略，除非允许它占用更多的行" />
    </View>
  </View>
);

export default { name: 'DefaultPage', kit: 'sumac', Demo } satisfies GalleryEntry;
