/*
 * Shows notice bars in four types with pressable parts, then one long text with default scrolling
 * and again wrapped and still, and last a list of notices with vertical scrolling.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import type { GalleryEntry } from '../entry';
import { bothReleases } from './bothReleases';

/**
 * Used by two bars, so that scrolling and wrapping can be compared on the same text.
 */
const long = '受台风影响，华东区域部分仓库今日暂停收货，已预约的车辆请改约明天上午到仓。';

const Demo = bothReleases(({ NoticeBar }) => {
  // Shared by the four typed bars: it tells which part was pressed last, not on which bar.
  const [pressed, setPressed] = useState('');
  return (
    <View style={{ gap: 8, marginHorizontal: -16 }}>
      {(['waiting', 'error', 'warning', 'success'] as const).map(type => (
        <NoticeBar
          key={type}
          type={type}
          text={`${type} 的通知`}
          leftIcon="icon_time_outlined"
          rightIcon="icon_right_outlined"
          onPressLeft={() => setPressed('左')}
          onPressText={() => setPressed('文字')}
          onPressRight={() => setPressed('右')}
        />
      ))}
      <Text testID="pressed" style={{ marginHorizontal: 16 }}>
        {pressed}
      </Text>
      <View testID="marquee">
        <NoticeBar text={long} leftIcon="icon_time_outlined" />
      </View>
      <NoticeBar text={long} scrollable={false} wrapable type="error" />
      <View testID="turning">
        <NoticeBar
          text={['第一条：今日到货三车', '第二条：账单已生成', '第三条：报价即将截止']}
          scrollDirection="vertical"
          type="success"
        />
      </View>
    </View>
  );
});

export default { name: 'NoticeBar', kit: 'sumac', Demo } satisfies GalleryEntry;
