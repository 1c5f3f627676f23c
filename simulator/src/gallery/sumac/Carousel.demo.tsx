/*
 * Shows one carousel driven by hand and one that is left to play by itself, both filled by the
 * same page builder. The first reports its page changes and presses into two text fields, and the
 * two buttons move it through a ref.
 */
import type { CarouselHandle } from '@zvrn/sumac/newer';
import { useRef, useState } from 'react';
import { Text, View } from 'react-native';
import type { GalleryEntry } from '../entry';
import { bothReleases } from './bothReleases';

const shades = ['#15BB5C', '#55A6EB', '#FF9D21'];

const Demo = bothReleases(({ Button, Carousel, CarouselItem }) => {
  // Null until the carousel mounts, hence the optional calls in the button handlers.
  const carousel = useRef<CarouselHandle>(null);
  const [told, setTold] = useState('');
  const [pressed, setPressed] = useState('');
  // Builds fresh pages for either carousel. The index counts from zero while the label adds one,
  // so pressing 第 2 页 reports 1. Without a handler, as in the second carousel, a press does
  // nothing.
  const pages = (onPress?: (index: number) => void) =>
    shades.map((backgroundColor, index) => (
      <CarouselItem key={index} style={{ backgroundColor }} onPress={() => onPress?.(index)}>
        <Text style={{ color: '#FFFFFF', fontSize: 24 }}>{`第 ${index + 1} 页`}</Text>
      </CarouselItem>
    ));
  return (
    <View style={{ gap: 12, marginHorizontal: -16 }}>
      <View testID="endless">
        <Carousel
          ref={carousel}
          height={120}
          autoPlay={false}
          loop
          onChange={index => setTold(`停在 ${index}`)}
        >
          {pages(index => setPressed(`按了 ${index}`))}
        </Carousel>
      </View>
      <View style={{ flexDirection: 'row', gap: 8, alignItems: 'center', marginHorizontal: 16 }}>
        <Button size="sm" onPress={() => carousel.current?.prev()}>
          上一页
        </Button>
        <Button size="sm" onPress={() => carousel.current?.next()}>
          下一页
        </Button>
        <Text testID="told">{told}</Text>
        <Text testID="pressed">{pressed}</Text>
      </View>
      <View testID="playing">
        <Carousel height={80} autoplayTimeout={1500} indicatorsType="dots" indicatorsPosition="bottom-right">
          {pages()}
        </Carousel>
      </View>
    </View>
  );
});

export default { name: 'Carousel, CarouselItem', kit: 'sumac', Demo } satisfies GalleryEntry;
