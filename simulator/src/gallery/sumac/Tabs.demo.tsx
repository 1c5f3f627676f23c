/*
 * Shows tabs with panes, tabs tied to a separate carousel, a table of bar variants and a scrollspy
 * layout, in both releases. The tied pair keeps no shared state: a press on a tab moves the
 * carousel through its ref, and a change of the carousel sets the active tab through the other
 * ref.
 */
import type { CarouselHandle, TabsHandle, TabsProps } from '@zvrn/sumac/newer';
import { useRef, useState } from 'react';
import { Text, View } from 'react-native';
import type { GalleryEntry } from '../entry';
import { bothReleases } from './bothReleases';

const few = ['概览', '经营效果', '用户反馈'];
const many = [
  '全部',
  '待发货',
  '运输中',
  '已到仓',
  '部分到货',
  '已完成',
  '已取消',
  '售后中',
  '待评价',
  '待开票',
];

/**
 * The first field is the key and test ID of a bar, and also switches extras on: custom gets icons
 * and strip gets badges. In strip the badges fall on indexes 1, 4 and 7; the text 12 starts at
 * index 4, so the badge at 1 has no text.
 */
const bars: [string, string[], TabsProps][] = [
  ['full', few, { underlineWidthType: 'full' }],
  ['custom', few, { underlineWidthType: 'custom', active: 1 }],
  ['capsule', few, { type: 'capsule', active: 2 }],
  ['strip', many, { isScroll: true, autoScroll: true }],
  ['capsule strip', many, { isScroll: true, autoScroll: true, type: 'capsule', capsuleWidth: 72 }],
];

/**
 * One shade for each title in few, matched by index.
 */
const shades = ['#E6F7FF', '#FFF1F0', '#F6FFED'];

const Demo = bothReleases(({ Carousel, CarouselItem, Tabs, Tab }) => {
  // Stays undefined until the first press. The text compares with undefined because 0 is a valid
  // index.
  const [pressed, setPressed] = useState<number>();
  const titles = useRef<TabsHandle>(null);
  const pages = useRef<CarouselHandle>(null);
  // The pager uses panes 80 high. The scrollspy uses three of 150, together 450, which is more
  // than its box of 244 and so leaves something to scroll.
  const pane = (index: number, height: number) => (
    <View style={{ height, padding: 16, backgroundColor: shades[index] }}>
      <Text>{`${few[index]}的内容`}</Text>
    </View>
  );
  return (
    <View style={{ gap: 12, marginHorizontal: -16 }}>
      <View testID="pager">
        <Tabs onPressTab={setPressed}>
          {few.map((title, index) => (
            <Tab key={title} title={title} showBadge={index === 1} badgeText={3}>
              {pane(index, 80)}
            </Tab>
          ))}
        </Tabs>
      </View>
      <Text testID="pressed">{pressed === undefined ? '' : `按了 ${few[pressed]}`}</Text>
      <View testID="in step">
        <Tabs ref={titles} onPressTab={index => pages.current?.change(index)}>
          {few.map(title => (
            <Tab key={title} title={title} />
          ))}
        </Tabs>
        <Carousel
          ref={pages}
          height={80}
          autoPlay={false}
          showIndicators={false}
          onChange={index => titles.current?.setTabActive(index)}
        >
          {few.map((title, index) => (
            <CarouselItem key={title} style={{ backgroundColor: shades[index] }}>
              <Text>{`${title}页`}</Text>
            </CarouselItem>
          ))}
        </Carousel>
      </View>
      {bars.map(([name, captions, props]) => (
        <View key={name} testID={name}>
          <Tabs {...props}>
            {captions.map((title, index) => (
              <Tab
                key={title}
                title={title}
                icon={name === 'custom' ? 'icon_time_outlined' : undefined}
                showBadge={name === 'strip' && index % 3 === 1}
                badgeText={index > 3 ? 12 : undefined}
              />
            ))}
          </Tabs>
        </View>
      ))}
      <View testID="scrollspy" style={{ height: 244 }}>
        <Tabs scrollspy styles={{ childWrapper: { flex: 1 } }}>
          {few.map((title, index) => (
            <Tab key={title} title={title}>
              {pane(index, 150)}
            </Tab>
          ))}
        </Tabs>
      </View>
    </View>
  );
});

export default { name: 'Tabs, Tab', kit: 'sumac', Demo } satisfies GalleryEntry;
