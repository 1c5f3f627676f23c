/*
 * Shows navigation bars with various titles, arrows, side texts, colours and slots.
 */
import { Text, View } from 'react-native';
import type { GalleryEntry } from '../entry';
import { bothReleases } from './bothReleases';

/**
 * Stands in for handlers whose effect doesn't matter here.
 */
const ignore = () => {};

/**
 * The negative margin of 16 widens the bars on both sides. The last bar replaces its title and
 * right side with slots.
 */
const Demo = bothReleases(({ NavBar }) => (
  <View style={{ gap: 8, marginHorizontal: -16 }}>
    <NavBar title="订单详情" onPressLeft={ignore} onPressRight={ignore} />
    <NavBar title="订单详情" subTitle="今天 12:30" leftArrow leftText="返回" rightText="编辑" rightEllipsis />
    <NavBar title="很长很长很长很长的标题文字" leftArrow rightEllipsis={false} border />
    <NavBar title="深色背景" subTitle="副标题" leftArrow rightEllipsis bgColor="#15BB5C" />
    <NavBar
      leftArrow
      titleSlot={<Text style={{ fontWeight: 'bold' }}>自定义标题</Text>}
      rightSlot={<Text style={{ paddingRight: 12, color: '#15BB5C' }}>记录</Text>}
    />
  </View>
));

export default { name: 'NavBar', kit: 'sumac', Demo } satisfies GalleryEntry;
